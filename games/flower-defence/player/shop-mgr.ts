/*
 * Decides how each plant can be had, sells it, and runs the offers that come and go with time. The
 * sheet row for the player's best plant sets the types of the plants just below it; `_refreshSort`
 * turns that row into a list, and prices and purchases are worked out from it. `init` has to run
 * first, since it loads the plants, takes up the stored state and starts a one-second timer. Each
 * tick moves the video offer on by at most one state and then looks at the discount. Both are kept
 * in the player's record, so their pauses go on after a restart.
 */
import { GameDef } from '../shell/game-def';
import { Getweight } from '../shell/math-utils';
import { EGEM_CONSUME } from '../shell/report-def';
import { TimeBindType } from '../shell/time-mgr';
import { PlantsConfigConfig, ShopSortConfig } from '../tables/records';
import type { BuyType, PlantsConfigRow } from '../tables/rows';
import type { Household } from './household';
import type { ShopDiscount } from './player-data';

/** "MASK": higher than the best plant so far; only its shape is seen. */
export type ShopType = BuyType | 'MASK';

const MASK = 'MASK';
const LOCK = 'U';
const GOLD = 'M';
const GEM = 'G';
const AD = 'AD';

/** How long a plant for a video stays away, and how long there is a discount and then none. */
const REFRESHINTERVAL = 180_000;
const DISCOUNT_MS = 180_000;
const showDiscountLevel = 10;

/**
 * The states of the video offer: on sale, just taken, away, and due for a new draw. The numbers
 * are stored in the player's record, so changing them would give old saves another meaning.
 */
const CLICKBEFORE = 0;
const CLICKSTAY = 1;
const TIMEOVER = 2;
const REFRESHSORT = 3;

interface ShopSortState {
  state: number;
  /** When the state last changed. */
  last: number;
  config: Record<string, unknown>;
}

/**
 * Level 0 stands for no discount. The time is still needed, because the pause until the next one
 * is counted from it.
 */
const noDiscount = (refreshTime: number): ShopDiscount => ({ plantLevel: 0, discount: 0, refreshTime });

/** How each plant is to be had: for coins, for gems, for a video, or not yet. */
export class ShopMgr {
  shopList: readonly PlantsConfigRow[] = [];
  /** By the place in the list, for all that is not as a matter of course. */
  private types: ShopType[] = [];
  private sort: ShopSortState = { state: REFRESHSORT, last: 0, config: {} };
  private config: ShopSortConfig | undefined;

  constructor(private readonly parts: Household) {}

  init(): void {
    const { config, events, own, timer } = this.parts;
    this.shopList = [...config.GetDataList(PlantsConfigConfig)];
    // A stored state is taken over as the same object, so changes to `sort` reach the record too.
    // A new player begins with a draw at the first tick.
    this.sort = own.shop ?? { state: REFRESHSORT, last: this.parts.now, config: {} };
    this.catchUp();
    this._refreshSort();
    timer.addTimeEvent(1000, TimeBindType.Loop, this._update, this);
    events.on('UNLOCK_NEW_PLANT', this, this._resetSort);
  }

  /** After a time with the clock ahead, what waits for it waits from now on. */
  private catchUp(): void {
    const { now } = this.parts;
    const discount = this.getShop_Discount();
    // With a stored time a year ahead, `now - last` would stay negative for that year and the 180
    // s would not be over until then. Cutting it to now leaves one ordinary pause.
    this.sort.last = Math.min(this.sort.last, now);
    discount.refreshTime = Math.min(discount.refreshTime, now);
  }

  // What is sold.

  getPlantsByLevel(level: number): PlantsConfigRow | undefined {
    return this.shopList.find(({ Level }) => Level === level);
  }

  getShopSort(level: number): ShopSortConfig | undefined {
    return this.parts.config.GetData(ShopSortConfig, level);
  }

  getBuyType({ Level }: PlantsConfigRow): ShopType {
    // The level of the row from the last refresh, not the player's present best. A plant just
    // unlocked therefore stays masked until the next tick has refreshed the list. Without a row,
    // everything above plant 1 is masked.
    const best = this.config?.level ?? 1;
    if (Level > best) return MASK;
    if (Level === best) return this.config?.MAX ?? LOCK;
    return this.types[Level - 1] ?? GOLD;
  }

  /** Where the list begins: at the plant for a video. */
  getListIndex(): number {
    const index = this.getADIndex();
    return index >= 0 ? index : this.best - 5;
  }

  getADIndex(): number {
    return this.shopList.findIndex((row) => this.getBuyType(row) === AD);
  }

  /** The same by the sheet, also while it is away; else the best one for coins. */
  getADPlantLevel(): number {
    const { config } = this;
    if (!config) return 1;
    // Gives how far below the best the type first appears, or 0 when it doesn't, so that `||` can
    // go on to coins. With 10 as the best and the video at `MAX_2`, the answer is 8.
    const below = (type: BuyType): number => [1, 2, 3, 4, 5, 6, 7].find((n) => config[`MAX_${n}`] === type) ?? 0;
    return this.best - (below(AD) || below(GOLD));
  }

  getMaxGoldPlant(): PlantsConfigRow | undefined {
    const isSold = (row: PlantsConfigRow): boolean => [AD, GOLD].includes(this.getBuyType(row));
    // Ends at the first plant that is sold neither for coins nor for a video, even if cheaper
    // types follow it. If that is index 9, the row at index 8 is returned; if it is the first row,
    // undefined.
    const end = this.shopList.findIndex((row) => !isSold(row));
    return this.shopList[(end < 0 ? this.shopList.length : end) - 1];
  }

  // What it costs.

  getCost(of: PlantsConfigRow | number, type: ShopType): number {
    // Videos, locked and masked plants cost 0 here, so a price of 0 doesn't mean that the plant
    // can be had; `isMoneyEnough` decides that by type. For gems, a base of 35 gives 35, 55, 75 as
    // purchases add up.
    const row = typeof of === 'number' ? this.getPlantsByLevel(of) : of;
    if (!row) return 0;
    if (type === GOLD) return Math.floor(this.parts.prices.GetCoinByLevel(row.Level));
    return type === GEM ? row.Gem + 20 * this.getGemDouble(row.Level) : 0;
  }

  getCostCoin(of: PlantsConfigRow | number): number {
    return this.getCost(of, GOLD);
  }

  getMaxCost(): number {
    const sold = this.shopList.filter((row) => this.getBuyType(row) === GOLD);
    // The 0 covers an empty list, for which `Math.max` would give minus infinity.
    return Math.max(0, ...sold.map((row) => this.getCostCoin(row)));
  }

  /** How often a plant was bought for gems. */
  getGemDouble(level: number): number {
    return this.parts.own.plant_buy_num.find((bought) => bought.level === level)?.gem ?? 0;
  }

  setGemDouble(level: number): void {
    const { plant_buy_num } = this.parts.own;
    const known = plant_buy_num.find((bought) => bought.level === level);
    if (known) known.gem += 1;
    else plant_buy_num.push({ level, gem: 1 });
    this.parts.gameMgr.SaveData();
  }

  isMoneyEnough(price: number, type: ShopType): boolean {
    const { player } = this.parts;
    if (type === GOLD) return player.Coin >= price;
    // A video needs no money. Locked and masked plants end up false, which is what keeps
    // `buyPlants` from handing them out at their price of 0.
    return type === GEM ? player.Gem >= price : type === AD;
  }

  costMoney(price: number, type: ShopType): void {
    const { player } = this.parts;
    if (type === GOLD) player.ReduceCoin(price);
    else if (type === GEM) player.moveGems(-price, EGEM_CONSUME.GEM_BUY_PLANT);
  }

  /** `price`: where it isn't the usual one. Forced: also while there is no room. */
  buyPlants(level: number, force = false, price?: number): boolean {
    const { events, gameMgr, notice, player, windows } = this.parts;
    if (!force && !gameMgr.CheckHasEmptyGround()) {
      notice.show('没有空地了');
      return false;
    }
    const row = this.getPlantsByLevel(level);
    if (!row) return false;
    const type = this.getBuyType(row);
    // Worked out before the purchase is counted below, because counting it raises the next price.
    // The player pays the price that was valid before.
    const cost = price ?? this.getCost(row, type);
    if (!this.isMoneyEnough(cost, type)) return false;
    if (type === GOLD) player.addPlantsCount(level);
    else if (type === GEM) this.setGemDouble(level);
    this.costMoney(cost, type);
    events.event('SHOP_UPDATE');
    events.event('GET_PLANTS', { level });
    events.event('SHOP_ADDPLANT', { level });
    if (type === AD) {
      this.enter(CLICKSTAY);
      windows.showWindow('WinGetNewPlant', { level, type: 1 });
    }
    notice.show('购买成功');
    return true;
  }

  // The plant for a video: it goes when it was taken, and comes back.

  _refreshSort(): void {
    const { best } = this;
    this.config = this.getShopSort(best);
    // Coins up to the best plant and masks above it are the starting point; the row then
    // overwrites the places just below the best.
    this.types = Array.from({ length: GameDef.PLANTS_MAX }, (_, index) => (index < best ? GOLD : MASK));
    const videos: { readonly level: number; readonly weight: number }[] = [];
    this.types[best - 1] = this.config?.MAX ?? LOCK;
    for (let below = 1; this.config?.[`MAX_${below}`]; below++) {
      const type = this.config[`MAX_${below}`]!;
      const level = best - below;
      const weight = this.config[`MAX_WEIGHT${below}`];
      if (type === AD && weight) videos.push({ level, weight });
      // Video places are set to coins at first, and the draw below turns one of them back. Low
      // best levels reach below plant 1, where there is nothing to set.
      if (level > 0) this.types[level - 1] = type === AD ? GOLD : type;
    }
    const drawn =
      videos[
        Getweight(
          this.parts.engine.random,
          videos.map(({ weight }) => weight),
        ) - 1
      ];
    if (drawn) this.types[drawn.level - 1] = AD;
    this.parts.events.event('SHOP_UPDATE');
  }

  _resetSort(): void {
    // Takes effect at the next tick, which draws the list anew for the plant just unlocked. It
    // also cuts short the pause after a video.
    this.sort.state = REFRESHSORT;
  }

  _update(): void {
    const { last, state } = this.sort;
    if (state === CLICKBEFORE) {
      // Reached when the pause is over and the list has no video plant left. Without the check on
      // the row, a level that offers no videos would be refreshed again and again.
      if (this.hasVideo && this.getADIndex() < 0) this.enter(REFRESHSORT);
    } else if (state === CLICKSTAY) {
      this.types = this.types.map((type) => (type === AD ? GOLD : type));
      this.enter(TIMEOVER);
      this.parts.events.event('SHOP_UPDATE');
    } else if (state === TIMEOVER) {
      // After the 180 s, two more ticks pass before the plant is back: one asks for a new draw,
      // the next makes it.
      if (this.parts.now - last >= REFRESHINTERVAL) this.enter(CLICKBEFORE);
    } else {
      // Also catches a stored number that is none of the four states, and so brings the cycle back
      // in order.
      this._refreshSort();
      this.enter(CLICKBEFORE);
    }
    this.updateShop_Discount();
  }

  // The discount comes and goes every three minutes.

  getShop_Discount(): ShopDiscount {
    return this.parts.own.shop_Discount;
  }

  updateShop_Discount(): void {
    if (this.best < showDiscountLevel) return;
    const { plantLevel, refreshTime } = this.getShop_Discount();
    if (refreshTime > 0 && this.parts.now - refreshTime <= DISCOUNT_MS) return;
    // Discount and pause take turns: a running one is followed by level 0, and a pause by the
    // dearest plant. A `refreshTime` of 0 means that none has run yet, so the first begins without
    // waiting.
    const level = plantLevel > 0 ? 0 : this._calcMaxPricelevel();
    this.discount(
      level > 0
        ? { plantLevel: level, discount: this.getDiscountPercentage(), refreshTime: this.parts.now }
        : noDiscount(this.parts.now),
    );
  }

  /** It was used. */
  updateShop_DiscountByClick(): void {
    this.discount(noDiscount(this.parts.now));
  }

  getDiscountPercentage(): number {
    // Gives 5, 6 or 7 with equal chance, the tenths of the price that are left to pay.
    return 5 + Math.floor(3 * this.parts.engine.random());
  }

  /** The dearest plant for coins or a video. */
  _calcMaxPricelevel(): number {
    const sold = this.shopList.filter((row) => [GOLD, AD].includes(this.getBuyType(row)));
    const dearest = Math.max(...sold.map((row) => this.getCostCoin(row)));
    // With nothing on sale, `dearest` is minus infinity and no row is found. The 0 then makes the
    // caller book a pause in place of a discount.
    return sold.find((row) => this.getCostCoin(row) === dearest)?.Level ?? 0;
  }

  private discount(discount: ShopDiscount): void {
    const { events, gameMgr, own } = this.parts;
    own.shop_Discount = discount;
    gameMgr.SaveData();
    events.event('SHOP_UPDATE_ONLYLIST');
  }

  private enter(state: number): void {
    // Starts the time of the new state and puts the same object into the record. Setting one
    // without the other would let the stored state drift from the live one.
    this.sort = { state, last: this.parts.now, config: { ...this.config } };
    this.parts.own.shop = this.sort;
  }

  private get hasVideo(): boolean {
    return Object.values(this.config ?? {}).includes(AD);
  }

  private get best(): number {
    return this.parts.player.GetMaxUnlockPlantLevel();
  }
}
