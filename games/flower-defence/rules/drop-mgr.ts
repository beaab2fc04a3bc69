import type { Household, Lessons } from '../player/household';
import type { ShopMgr } from '../player/shop-mgr';
import type { PlantLevelEvent, SpinPlantAward } from '../shell/events';
import { GameDef } from '../shell/game-def';
import { TimeBindType } from '../shell/time-mgr';
import { AirDropConfigConfig } from '../tables/records';
import { EnumPot } from './pot';

const INTERVAL = 200;
const INTERVAL_AIR = 15_000;
const INTERVAL_DRONE = 30_000;

/** A plant that waits for a free plot. */
interface Waiting {
  readonly level: number;
  settle(): boolean;
}

type Pot = Exclude<EnumPot, typeof EnumPot.NONE>;

const { NORMAL, DRONE, SHOP, BOX } = EnumPot;

/** So many of each kind wait at most; the oldest make room. */
const most: Readonly<Record<Pot, number>> = {
  [NORMAL]: GameDef.AIR_CACHE_MAX,
  [DRONE]: GameDef.DRONE_CACHE_MAX,
  [SHOP]: Number.POSITIVE_INFINITY,
  [BOX]: GameDef.BOX_CACHE_MAX,
};

/**
 * Brings plants: a free one from time to time, and all that were bought or won elsewhere. It runs also while the battle
 * stands still.
 */
export class DropMgr {
  CanDropAir = true;
  /** A treasure box waits, or stands unopened. */
  hasBox = false;
  private intervalBox = 60_000;
  /** Milliseconds since the last one came. */
  private readonly since = { air: 0, drone: 0, box: 0 };
  private isBeeOut = false;
  private readonly waiting: Readonly<Record<Pot, Waiting[]>> = { [NORMAL]: [], [DRONE]: [], [SHOP]: [], [BOX]: [] };

  constructor(
    private readonly parts: Household,
    private readonly shop: ShopMgr,
    private readonly guide: Lessons,
  ) {}

  init(): void {
    const { events } = this.parts;
    if (!this.guide.IsGuide) this.startDrop();
    events.on('GUIDE_ALL_OVER', this, this.startDrop);
    events.on('AIRLEAVE', this, () => {
      this.isBeeOut = false;
    });
    events.on('GET_ONCE_DRONE', this, () => {
      for (let i = 0; i < GameDef.AIRDROP_COUNT; i++) this.bring(DRONE, this.getDroneLevel());
    });
    events.on('SPIN_ADDPLANT', this, ({ level, num = 1 }: SpinPlantAward) => {
      for (let i = 0; i < num; i++) this.queue(DRONE, level);
    });
    events.on('SHOP_ADDPLANT', this, ({ level }: PlantLevelEvent) => this.queue(SHOP, level));
  }

  startDrop(): void {
    this.parts.timer.addTimeEvent(INTERVAL, TimeBindType.Loop, this.tick, this);
  }

  stopDrop(): void {
    this.parts.timer.removeTimeEvent(this.tick, this);
  }

  showAir(): void {
    this.parts.events.event('SHOWAIR');
  }

  getDroneLevel(): number {
    return Math.max(2, this.row?.PaidPlant1 ?? 0);
  }

  getBoxLevel(): number {
    return Math.max(1, this.shop.getADPlantLevel());
  }

  setBoxInterval(ms: number): void {
    this.intervalBox = ms;
  }

  /** At a start: it waited already when the page closed. */
  restore(level: number, pot: number): void {
    this.queue(pot === SHOP || pot === NORMAL ? pot : DRONE, level);
  }

  private queue(pot: Pot, level: number): void {
    const list = this.waiting[pot];
    // An unopened box is no plant yet.
    const settle = pot === BOX ? () => true : this.parts.owed.owe('plant', { level, pot });
    list.push({ level, settle });
    while (list.length > most[pot]) list.shift()!.settle();
  }

  private get row(): AirDropConfigConfig | undefined {
    return this.parts.config.GetData(AirDropConfigConfig, this.parts.player.GetMaxUnlockPlantLevel());
  }

  /** Times run only while nothing of their kind waits. */
  private tick(): void {
    const { since } = this;
    const { windows } = this.parts;
    if (!this.deliver(BOX) && !this.hasBox) since.box += INTERVAL;
    if (!this.deliver(DRONE) && !this.isBeeOut) since.drone += INTERVAL;
    this.deliver(SHOP);
    if (!this.deliver(NORMAL)) since.air += INTERVAL;
    if (since.drone >= INTERVAL_DRONE && !this.isBeeOut) {
      since.drone = 0;
      // The honeybee sells its plants in a window.
      this.isBeeOut = windows.knows('winAirDrop');
      if (this.isBeeOut) this.showAir();
    }
    if (since.air >= INTERVAL_AIR && this.CanDropAir) {
      since.air = 0;
      this.bring(NORMAL, this.freeLevel());
    }
    if (since.box >= this.intervalBox) {
      since.box = 0;
      // A box opens in a window.
      this.hasBox = windows.knows('WinLuckyBox');
      if (this.hasBox) this.bring(BOX, 1);
    }
  }

  private freeLevel(): number {
    const { FreePlant1 = 0, FreePlant2 = 0 } = this.row ?? {};
    const isSecond = FreePlant2 > 0 && this.parts.engine.random() < 0.5;
    return Math.max(1, isSecond ? FreePlant2 : FreePlant1);
  }

  private bring(pot: Pot, level: number): void {
    if (this.parts.gameMgr.CheckHasEmptyGround()) this.send(pot, level);
    else this.queue(pot, level);
  }

  /** The newest first, as far as there are plots. Whether anything waited. */
  private deliver(pot: Pot): boolean {
    const list = this.waiting[pot];
    const isWaiting = list.length > 0;
    while (list.length > 0 && this.parts.gameMgr.CheckHasEmptyGround()) {
      const { level, settle } = list.pop()!;
      settle();
      this.send(pot, level);
    }
    return isWaiting;
  }

  private send(pot: Pot, level: number): void {
    const { events } = this.parts;
    events.event('GAME_ADDPLANT_INMAIN', { level, pot });
    if (pot === NORMAL) events.event('GET_ONCE_NORMAL_DROP');
  }
}
