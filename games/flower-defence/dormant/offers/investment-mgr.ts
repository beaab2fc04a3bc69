import { Signal } from '#engine/signal';
import type { Household } from '../../player/household';
import type { PlayerDataVO } from '../../player/player-data';
import { TimeBindType } from '../../shell/time-mgr';
import { IsSameDay } from '../../shell/time-utils';
import { InvestConfigConfig } from '../tables/records';
import type { InvestRow } from '../tables/rows';

/** Can begin, runs, has paid off, and has begun as often as it may today. Only the first two are stored. */
export const InvestmentState = { idle: 0, doing: 1, reward: 2, noCount: 3 } as const;
export type InvestmentState = (typeof InvestmentState)[keyof typeof InvestmentState];

export type InvestmentDataVO = PlayerDataVO['investmentData'][number];

const CHECK_MS = 5000;
const MINUTE = 60_000;

/** Gems that grow while the player is away. Each offer runs once at a time, and so many times a day. */
export class InvestmentMgr {
  /** Whether one can begin, or has paid off. */
  readonly lit = new Signal<[boolean]>();

  constructor(private readonly game: Household) {}

  /** Not called as long as no button leads to the offers. */
  Init(): void {
    this.initData();
    this.game.timer.addTimeEvent(CHECK_MS, TimeBindType.Loop, this.Update, this);
    this.CheckRedPoint();
  }

  /** One record for each offer. On a new day all can begin again. */
  initData(): void {
    const { own } = this.game;
    const ids = this.game.config.GetDataList(InvestConfigConfig).map(({ ID }) => ID);
    own.investmentData = own.investmentData.filter(({ id }) => ids.includes(id));
    for (const id of ids) {
      if (!this.getInvestmentDataVOById(id)) own.investmentData.push({ id, investmentTime: 0, count: 0, state: 0 });
    }
    if (!IsSameDay(own.investmentRefreshTime, this.game.now)) {
      for (const investment of own.investmentData) investment.count = 0;
      own.investmentRefreshTime = this.game.now;
    }
    this.game.gameMgr.SaveData();
  }

  getInvestmentData(): readonly InvestmentDataVO[] {
    return this.game.own.investmentData;
  }

  getInvestmentRefreshTime(): number {
    return this.game.own.investmentRefreshTime;
  }

  getInvestmentDataVOById(id: number): InvestmentDataVO | undefined {
    return this.game.own.investmentData.find((investment) => investment.id === id);
  }

  /** Whether it could begin. Only then is there something to pay. */
  investById(id: number): boolean {
    const investment = this.inState(id, InvestmentState.idle);
    if (!investment) return false;
    investment.state = InvestmentState.doing;
    investment.investmentTime = this.game.now;
    investment.count += 1;
    this.changed();
    return true;
  }

  /** What it has brought is owed from here on. */
  getRewardById(id: number): void {
    const investment = this.inState(id, InvestmentState.reward);
    if (!investment) return;
    investment.state = InvestmentState.idle;
    investment.investmentTime = 0;
    const count = this.rowOf(id)!.Gem;
    this.game.windows.showWindow('WinGetDoubleReword', { type: 'diamond', count, winType: 'WinInvestment' });
    this.changed();
  }

  getInvestmentStateByVO({ count, investmentTime, state }: InvestmentDataVO, row: InvestRow): InvestmentState {
    if (state !== InvestmentState.doing) return count >= row.Count ? InvestmentState.noCount : InvestmentState.idle;
    return this.game.now - investmentTime > row.Time * MINUTE ? InvestmentState.reward : InvestmentState.doing;
  }

  /** How long it still runs. */
  remainTimeOf({ investmentTime, state }: InvestmentDataVO, row: InvestRow): number {
    if (state !== InvestmentState.doing) return 0;
    return Math.max(0, row.Time * MINUTE - (this.game.now - investmentTime));
  }

  Update(): void {
    this.CheckRedPoint();
  }

  CheckRedPoint(): void {
    const waits = [InvestmentState.idle, InvestmentState.reward] as const;
    this.lit.send(this.game.own.investmentData.some(({ id }) => waits.some((state) => this.inState(id, state))));
  }

  private inState(id: number, state: InvestmentState): InvestmentDataVO | undefined {
    const investment = this.getInvestmentDataVOById(id);
    const row = this.rowOf(id);
    return investment && row && this.getInvestmentStateByVO(investment, row) === state ? investment : undefined;
  }

  private rowOf(id: number): InvestRow | undefined {
    return this.game.config.GetData(InvestConfigConfig, id);
  }

  private changed(): void {
    this.game.gameMgr.SaveData();
    this.game.events.event('UPDATA_INVESTLIST');
    this.CheckRedPoint();
  }
}
