import type { Random } from '#engine/seams/random';

/** When the lucky box may come, and when an advert may come with it: seconds of the day, and chances from 0 to 1. */
export interface LuckyAdWindow {
  beginDayTimeShow: number;
  endDayTimeShow: number;
  showOdds: number;
  beginDayTimeAd: number;
  endDayTimeAd: number;
  adOdds: number;
}

const closedWindow = readWindow(['0,0', '0', '0,0', '0']);

/** What the operator may change without a new build. */
export class CommonConfig {
  /** Seconds that a page hides its plain button, by page number. */
  readonly configCommon = new Map<number, { page: number; value: number }>();
  /** Seconds between two adverts that come by themselves. */
  interAdCD = 60;
  airBonusLuckyAdConfig = closedWindow;
  finishPageLuckyAdConfig = closedWindow;
  /** Chance that a gift box turns straight into its gun. */
  parkBonusGunOdds = 0;
  bannerRecreateAfterShowCnt = 0;
  mainBuyLackCoinShowBannerOdds = 0;

  /** Takes over "res/config/config.txt". A setting is found by its row number; the rows between are captions. */
  read(text: string): void {
    for (const [index, row] of text.split('\n').entries()) {
      const cells = row.split('\t');
      if (index > 0 && cells[0]?.trim()) this.readRow(index, cells);
    }
  }

  /** Milliseconds that the page hides its plain button. */
  getPageValue(page: number): number {
    return (this.configCommon.get(page)?.value ?? 0) * 1000;
  }

  private readRow(index: number, cells: string[]): void {
    const [first, second] = cells.map(Number);
    if (index <= 4) this.configCommon.set(first!, { page: first!, value: second! });
    if (index === 6) this.interAdCD = first!;
    if (index === 8) this.airBonusLuckyAdConfig = readWindow(cells);
    if (index === 10) this.finishPageLuckyAdConfig = readWindow(cells);
    if (index === 12) this.parkBonusGunOdds = first!;
    if (index === 14) this.bannerRecreateAfterShowCnt = first!;
    if (index === 16) this.mainBuyLackCoinShowBannerOdds = first!;
  }
}

function readWindow([show = '', showOdds, ad = '', adOdds]: string[]): LuckyAdWindow {
  const [beginDayTimeShow, endDayTimeShow] = daySeconds(show);
  const [beginDayTimeAd, endDayTimeAd] = daySeconds(ad);
  return {
    beginDayTimeShow,
    endDayTimeShow,
    showOdds: Number(showOdds),
    beginDayTimeAd,
    endDayTimeAd,
    adOdds: Number(adOdds),
  };
}

/** "1.5,24" is from half past one until midnight. */
function daySeconds(hours: string): [begin: number, end: number] {
  const [begin, end] = hours.split(',');
  return [Number(begin) * 3600, Number(end) * 3600];
}

/** One draw: does it come at this second of the day? */
export function drawInWindow(random: Random, now: number, begin: number, end: number, odds: number): boolean {
  return begin < now && now < end && odds > 0 && random() <= odds;
}
