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

const closedWindow: LuckyAdWindow = {
  beginDayTimeShow: 0,
  endDayTimeShow: 0,
  showOdds: 0,
  beginDayTimeAd: 0,
  endDayTimeAd: 0,
  adOdds: 0,
};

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

  /** Milliseconds that the page hides its plain button. */
  getPageValue(page: number): number {
    return (this.configCommon.get(page)?.value ?? 0) * 1000;
  }
}

/** Reads "res/config/config.txt". A setting is found by its row number; the rows between are captions. */
export function readCommonConfig(text: string): CommonConfig {
  const config = new CommonConfig();
  const rows = text.split('\n').map((row) => row.split('\t'));
  const first = (cells: string[]) => Number(cells[0]);

  const readers: Record<number, (cells: string[]) => void> = {
    6: (cells) => (config.interAdCD = first(cells)),
    8: (cells) => (config.airBonusLuckyAdConfig = readWindow(cells)),
    10: (cells) => (config.finishPageLuckyAdConfig = readWindow(cells)),
    12: (cells) => (config.parkBonusGunOdds = first(cells)),
    14: (cells) => (config.bannerRecreateAfterShowCnt = first(cells)),
    16: (cells) => (config.mainBuyLackCoinShowBannerOdds = first(cells)),
  };
  const readPage = ([page, value]: string[]) =>
    config.configCommon.set(Number(page), { page: Number(page), value: Number(value) });

  for (const [index, cells] of rows.entries()) {
    if (index === 0 || !cells[0]?.trim()) continue;
    if (index <= 4) readPage(cells);
    else readers[index]?.(cells);
  }
  return config;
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
