import type { GBattle } from '../rules/g-battle';
import { Setting } from '../tables/game-value';
import type { MainData } from './main-data';

/** Diamonds of the first elite bags; all later ones are like the last. */
const ELITE_STARS = [100, 200, 300, 400] as const;
/** The best plant with which the first bag is offered. */
const PROUD_AT = 4;

/** One bag after the first lessons, and another one each day. Both hold boxes. */
export class GiftBags {
  constructor(
    private readonly data: MainData,
    private readonly field: Pick<GBattle, 'boxes'>,
  ) {}

  get hasLucky(): boolean {
    return this.data.GetCustomData('isGetLuckyBag') === 0;
  }

  /** It comes to the player by itself once. */
  get isLuckyOffered(): boolean {
    const { data } = this;
    return this.hasLucky && data.role.highestTank === PROUD_AT && data.GetCustomData('GameOnEnterGuide_Step') >= 1;
  }

  get hasElite(): boolean {
    return this.data.GetRefreshData('isEliteBag') === 0;
  }

  /** Diamonds in the next elite bag. */
  get eliteStars(): number {
    return ELITE_STARS[this.data.GetCustomData('limitBagDay')] ?? ELITE_STARS[3];
  }

  /** Milliseconds of play until today's elite bag needs no video any more. */
  get untilFree(): number {
    return Math.max(0, 60_000 * this.data.GameValue(Setting.eliteBagMinutes) - this.data.GetDayOnlineTime());
  }

  /** False if it was taken before. */
  takeLucky(): boolean {
    if (!this.hasLucky) return false;
    this.data.SetCustomData('isGetLuckyBag', 1);
    this.field.boxes.addForVideo();
    return true;
  }

  /** The diamonds in it; none if it was taken before. */
  takeElite(): number {
    const { data, eliteStars: stars } = this;
    if (!this.hasElite) return 0;
    data.SetRefreshData('isEliteBag', 1);
    data.AddCustomDataValue('limitBagDay', 1);
    data.role.star += stars;
    this.field.boxes.addForVideo();
    return stars;
  }
}
