import type { GBattle } from '../rules/g-battle';
import type { World } from '../rules/world';
import { Setting } from '../tables/game-value';
import { FIRING } from '../tables/places';
import type { SD_PrivilegesLv } from '../tables/sd-rows';
import type { Offers } from './offers';
import type { TankShop } from './tank-shop';

/** How a plant can be had: for sunshine, a video or diamonds, or not yet. */
export type Way = 'money' | 'video' | 'star' | 'locked';

export interface Ware {
  readonly level: number;
  readonly way: Way;
}

/** One level of a card that lasts for ever. */
export interface Card {
  readonly id: number;
  readonly row: SD_PrivilegesLv;
  readonly state: 'owned' | 'next' | 'locked';
}

const BELOW_BEST = 5;
const FOR_STARS = 3;
const LOCKED = 4;
const LOCKED_CARDS = 2;
/** Without a better plant there is none for a video. */
const VIDEO_ABOVE = 4;
const LEAST_PAUSE_S = 30;
const PAUSE_KEY = 'shop_videobuy_cdTick';

/** What the shop sells. */
export class Goods {
  constructor(
    private readonly world: Pick<World, 'data' | 'util' | 'ui'>,
    private readonly field: GBattle,
    private readonly offers: Offers,
    private readonly button: TankShop,
  ) {}

  /** All levels up to the last one for sunshine. */
  get cheap(): number {
    return Math.max(this.world.data.role.highestTank - BELOW_BEST, 1);
  }

  /** One of the three for diamonds can be had for a video. Another one each time. */
  wares(hasVideos: boolean): Ware[] {
    const { cheap, world } = this;
    const free = world.util.RandomRangeInt(cheap + 1, cheap + 1 + FOR_STARS);
    const last = Math.min(cheap + FOR_STARS + LOCKED, world.data.allSeeds.MaxTankLv);
    return Array.from({ length: last }, (_, index) => {
      const level = index + 1;
      if (level <= cheap) return { level, way: 'money' };
      if (level > cheap + FOR_STARS) return { level, way: 'locked' };
      return { level, way: hasVideos && level === free ? 'video' : 'star' };
    });
  }

  /** The road by video is open. No plant on show keeps it closed for longer than its own time. */
  isVideoReady(level: number): boolean {
    const { data } = this.world;
    const latest = this.now + this.pause(level);
    if (data.GetCustomData(PAUSE_KEY) > latest) data.SetCustomData(PAUSE_KEY, latest);
    return this.hasFree;
  }

  /** Something waits for a video. */
  get hasFree(): boolean {
    const { data } = this.world;
    return data.role.highestTank > VIDEO_ABOVE && this.now >= data.GetCustomData(PAUSE_KEY);
  }

  /** The player is told when the bench is full. */
  get hasRoom(): boolean {
    if (this.field.GetEmptySlotIdx(FIRING) >= 0) return true;
    this.world.ui.UIPopTips.ShowTips('没有空位了');
    return false;
  }

  buyForMoney(level: number): void {
    const { data } = this.world;
    if (!this.hasRoom) return;
    const cost = data.GetTankCost(level);
    if (data.role.money < cost) {
      data.Alert_NotEnoughMoney();
      return;
    }
    data.role.money -= cost;
    this.deliver(level);
  }

  buyForStars(level: number): void {
    if (this.hasRoom && this.offers.payWithStars(this.world.data.allSeeds.tanks[level]!.priceStars))
      this.deliver(level);
  }

  /** After the video. */
  giveForVideo(level: number): void {
    this.world.data.SetCustomData(PAUSE_KEY, this.now + this.pause(level));
    this.deliver(level);
  }

  /** Each card shows what the player has, the next level, and two more; cards take turns. */
  get cards(): Card[] {
    const { data } = this.world;
    const cards = Object.values(data.allSeeds.privilegs);
    const most = Math.max(...cards.map(({ id }) => data.GetPrivilegesLv(id))) + 1 + LOCKED_CARDS;
    return Array.from({ length: most }, (_, index) => index + 1).flatMap((level) =>
      cards.flatMap(({ id, lvs }): Card[] => {
        const above = level - data.GetPrivilegesLv(id);
        const row = lvs[level];
        if (!row || above > 1 + LOCKED_CARDS) return [];
        return [{ id, row, state: above <= 0 ? 'owned' : above === 1 ? 'next' : 'locked' }];
      }),
    );
  }

  buyCard({ id, row }: Card): void {
    const { data, ui } = this.world;
    if (row.lv !== data.GetPrivilegesLv(id) + 1 || !this.offers.payWithStars(Math.floor(row.cost))) return;
    data.role.privileges[id] = row.lv;
    this.button.UpdateCurrBuyTankID();
    ui.UIPopTips.ShowTips('购买成功!');
  }

  private get now(): number {
    return this.world.util.SystemMillionSecond();
  }

  private pause(level: number): number {
    return 1000 * Math.max(level * this.world.data.GameValue(Setting.shopVideoSeconds), LEAST_PAUSE_S);
  }

  private deliver(level: number): void {
    this.field.GiveTank(level);
    this.world.ui.UIPopTips.ShowTips('购买成功!');
  }
}
