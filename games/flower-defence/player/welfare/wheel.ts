import { drawByWeight } from '#kit/chance/draw-by-weight';
import { hoursText } from '#kit/words/clock-text';
import { EnumPot } from '../../rules/pot';
import { GameDef } from '../../shell/game-def';
import { RandomBetweenInt } from '../../shell/math-utils';
import { EGEM_CONSUME, ReportDef } from '../../shell/report-def';
import { IsSameDay } from '../../shell/time-utils';
import { ShopSortConfig, TurnTableConfigConfig } from '../../tables/records';
import type { TurnTableRow } from '../../tables/rows';
import type { Household } from '../household';

export interface SpinSlot {
  readonly config: TurnTableRow;
  readonly value: number;
}

/** One turn of the wheel. Its prize is owed already. */
export interface Spin {
  readonly slots: readonly SpinSlot[];
  /** The slot under the pointer at its end. */
  readonly index: number;
  /** Hands the prize over. */
  give(): void;
}

/** What coins are worth, in shares of the price of the best plant for sale. */
const COINS = { S: 1.5, A: 0.75, B: 1, C: 0.5 } as const;
/** Plants that come at once. */
export const PLANTS_WON = 8;
const RARITIES = ['S', 'C', 'B', 'A', 'C', 'B'] as const;
/** The slots in which the day's first spins and a new player's first spins end. */
const FREE_SLOT = 0;
const FIRST_SLOT = 3;

/** Six prizes. Where it stops is drawn before it turns. */
export class Wheel {
  slots: readonly SpinSlot[] = [];
  private awardIndex = 0;
  /** One of the first spins, which don't go by chance. */
  private isForced = false;

  constructor(private readonly parts: Household) {}

  init(): void {
    this.parts.events.on('UNLOCK_NEW_PLANT', this, () => {
      this.slots = [];
    });
  }

  /** Tickets come back on another day than that of the last spin. What the next spin brings stays. */
  refresh(): void {
    const { own, player } = this.parts;
    const isNewDay = !IsSameDay(own.LastAdLotteyTime, this.parts.now);
    if (isNewDay && this.tickets < GameDef.TicketNum) player.ADLotteyAmount = GameDef.TicketNum;
    if (this.slots.length === 0) this.build();
    if (this.price === 0) this.awardIndex = FREE_SLOT;
  }

  /** For videos. */
  get tickets(): number {
    return this.parts.player.GetADLotteyAmount();
  }

  /** Gems of the next spin. The first of each day costs nothing. */
  get price(): number {
    const spins = this.parts.player.getDailyFreeSpinTableUseCount();
    return spins === 0 ? 0 : 10 * (spins - 1) + GameDef.GemAmountPerTime;
  }

  /** How long no ticket comes. */
  get untilTickets(): string {
    return hoursText((new Date(this.parts.now).setHours(24, 0, 0, 0) - this.parts.now) / 1000);
  }

  /** Undefined when there are too few gems. */
  spinByGem(): Spin | undefined {
    const { common, player } = this.parts;
    this.refresh();
    const { price } = this;
    const report = (text: string): void => common.mpsdk.reportEvent(ReportDef.EVENT_SPIN_GEM, text);
    if (!player.CheckGemEnough(price)) {
      report('false');
      return undefined;
    }
    const spin = this.spin();
    player.addDailyFreeSpinTableUseCount();
    if (price === 0) report('free');
    report('true');
    player.moveGems(-price, EGEM_CONSUME.GEM_TURNTABLE);
    return spin;
  }

  /** A video has ended. */
  spinByVideo(): Spin {
    const { player } = this.parts;
    this.refresh();
    player.ADLotteyAmount = Math.max(0, this.tickets - 1);
    return this.spin();
  }

  private spin(): Spin {
    const { gameMgr, own } = this.parts;
    const { awardIndex: index, slots } = this;
    const give = this.owe(slots[index]!);
    if (this.isForced) own.SpinTableMaxRewardCount += 1;
    own.LastAdLotteyTime = this.parts.now;
    gameMgr.SaveData();
    this.slots = [];
    return { slots, index, give };
  }

  private owe({ config: { type }, value }: SpinSlot): () => void {
    const { events, notice, owed } = this.parts;
    if (type === 'coin' || type === 'gem') {
      const settle = owed.owe('prize', type === 'coin' ? { coins: value } : { gems: value });
      const reward = { type: type === 'coin' ? 'gold' : 'diamond', count: value } as const;
      return () => {
        if (settle() && value > 0) events.event('SHOW_GET_REWARD', reward);
      };
    }
    if (type === 'plant') {
      const pot = EnumPot.DRONE;
      const settles = Array.from({ length: PLANTS_WON }, () => owed.owe('plant', { level: value, pot }));
      return () => {
        const num = settles.filter((settle) => settle()).length;
        if (num === 0) return;
        notice.show('获得植物');
        events.event('SPIN_ADDPLANT', { level: value, pot, num });
      };
    }
    return () => {
      if (type === 'speedup') {
        notice.show('BUFF增加');
        events.event('ADD_BUFF_TIME', value);
      } else if (type === 'drone') {
        events.event('GET_ONCE_DRONE');
        notice.show('获得空投');
      }
    };
  }

  private build(): void {
    const { config, gameMgr, own } = this.parts;
    const rows = config.GetDataList(TurnTableConfigConfig);
    const slots = RARITIES.map((wanted, index) => {
      const row = rows.find(({ rarity }) => rarity === wanted)!;
      return { config: row, value: this.valueOf(row, index) };
    });
    // Before the garden opens cards are of no use.
    const hasCards = gameMgr.level >= GameDef.Garden_Unlock_level;
    this.slots = slots.map((slot) => (slot.config.type === 'card' && !hasCards ? slots[1]! : slot));
    this.isForced = own.SpinTableMaxRewardCount < GameDef.SpinTableMaxRewardMaxCount;
    this.awardIndex = this.isForced ? FIRST_SLOT : this.draw();
  }

  private valueOf({ rarity = 'C', type }: TurnTableRow, index: number): number {
    const { config, player } = this.parts;
    if (type === 'coin') return this.parts.prices.GetMaxADPlantPrice() * COINS[rarity];
    if (type === 'gem') return index === 1 ? 150 : 100;
    if (type === 'plant') return config.GetData(ShopSortConfig, player.GetMaxUnlockPlantLevel())?.TurnLevel ?? 1;
    // The card of a plant below the best one.
    if (type === 'card') return RandomBetweenInt(this.parts.engine.random, 1, player.GetMaxUnlockPlantLevel());
    return 0;
  }

  private draw(): number {
    const weights = this.slots.map(({ config }) => config.weight ?? 0);
    return Math.max(0, drawByWeight(this.parts.engine.random, weights));
  }
}
