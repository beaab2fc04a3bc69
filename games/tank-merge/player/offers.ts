import type { Flights } from './flights';
import type { MainData } from './main-data';
import { Prize } from './prize';

const SUN_VIDEOS = 5;
/** Above this rank each one brings another diamond. */
const MORE_ABOVE = 5;

/** What can be had when a purse is empty: the piggy bank, sunshine, diamonds. */
export class Offers {
  readonly bank: Prize<number>;

  constructor(
    private readonly data: MainData,
    flights: Pick<Flights, 'FlyMoneys'>,
  ) {
    const { role } = data;
    this.bank = new Prize(
      () => {
        // It may have filled further since the page closed.
        const sum = this.openBank();
        role.money2 = 0;
        return sum;
      },
      (sum, times, from) => flights.FlyMoneys(from, sum * times),
    );
  }

  /** What doesn't fit is lost as the player looks inside. */
  openBank(): number {
    const { data } = this;
    data.role.money2 = Math.min(data.role.money2, data.GetBankMaxValue());
    return data.role.money2;
  }

  /** Diamonds for the next video; none once the day's videos are over. */
  get diamonds(): { readonly stars: number; readonly seen: number; readonly count: number } | undefined {
    const { lv, count: seen } = this.data.GetBuyDiamondData();
    const row = this.data.allSeeds.buyStarLvs[lv];
    return row && { stars: row.starNum + Math.max(this.data.role.lv - MORE_ABOVE, 0), seen, count: row.count };
  }

  /** A video was watched for this many diamonds. */
  payDiamonds(stars: number): void {
    const { data } = this;
    data.role.star += stars;
    data.AddRefreshDataValue('BuyDiamond_Count', 1);
    const { diamonds } = this;
    if (!diamonds || diamonds.seen < diamonds.count) return;
    data.SetRefreshData('BuyDiamond_Count', 0);
    data.AddRefreshDataValue('BuyDiamond_Lv', 1);
  }

  /** Counted as the video begins, also when it isn't watched to its end. */
  startSunVideo(): boolean {
    if (this.data.GetVideoBuySunCount() >= SUN_VIDEOS) return false;
    this.data.AddRefreshDataValue('BuySunCount', 1);
    return true;
  }

  /** False when there are too few, and the player hears why. */
  payWithStars(price: number): boolean {
    const { role } = this.data;
    if (role.star < price) {
      this.data.Alert_NotEnoughStar();
      return false;
    }
    role.star -= price;
    return true;
  }
}
