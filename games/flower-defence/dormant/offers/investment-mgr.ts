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
export function investmentMgr(game: Household) {
  const { config, events, gameMgr, timer } = game;
  /** Whether one can begin, or has paid off. */
  const lit = new Signal<[boolean]>();
  const rowOf = (id: number): InvestRow | undefined => config.GetData(InvestConfigConfig, id);
  const getInvestmentDataVOById = (id: number): InvestmentDataVO | undefined =>
    game.own.investmentData.find((investment) => investment.id === id);
  const getInvestmentStateByVO = (
    { count, investmentTime, state }: InvestmentDataVO,
    row: InvestRow,
  ): InvestmentState => {
    if (state !== InvestmentState.doing) return count >= row.Count ? InvestmentState.noCount : InvestmentState.idle;
    return game.now - investmentTime > row.Time * MINUTE ? InvestmentState.reward : InvestmentState.doing;
  };
  const inState = (id: number, state: InvestmentState): InvestmentDataVO | undefined => {
    const investment = getInvestmentDataVOById(id);
    const row = rowOf(id);
    return investment && row && getInvestmentStateByVO(investment, row) === state ? investment : undefined;
  };
  const CheckRedPoint = (): void => {
    const waits = [InvestmentState.idle, InvestmentState.reward] as const;
    lit.send(game.own.investmentData.some(({ id }) => waits.some((state) => inState(id, state))));
  };
  const changed = (): void => {
    gameMgr.SaveData();
    events.event('UPDATA_INVESTLIST');
    CheckRedPoint();
  };
  /** One record for each offer. On a new day all can begin again. */
  const initData = (): void => {
    const { own } = game;
    const ids = config.GetDataList(InvestConfigConfig).map(({ ID }) => ID);
    own.investmentData = own.investmentData.filter(({ id }) => ids.includes(id));
    for (const id of ids) {
      if (!getInvestmentDataVOById(id)) own.investmentData.push({ id, investmentTime: 0, count: 0, state: 0 });
    }
    if (!IsSameDay(own.investmentRefreshTime, game.now)) {
      for (const investment of own.investmentData) investment.count = 0;
      own.investmentRefreshTime = game.now;
    }
    gameMgr.SaveData();
  };
  return {
    lit,
    /** Not called as long as no button leads to the offers. */
    Init(): void {
      initData();
      timer.addTimeEvent(CHECK_MS, TimeBindType.Loop, CheckRedPoint, this);
      CheckRedPoint();
    },
    initData,
    getInvestmentData: (): readonly InvestmentDataVO[] => game.own.investmentData,
    getInvestmentRefreshTime: () => game.own.investmentRefreshTime,
    getInvestmentDataVOById,
    getInvestmentStateByVO,
    /** How long it still runs. */
    remainTimeOf: ({ investmentTime, state }: InvestmentDataVO, row: InvestRow): number =>
      state === InvestmentState.doing ? Math.max(0, row.Time * MINUTE - (game.now - investmentTime)) : 0,
    /** Whether it could begin. Only then is there something to pay. */
    investById(id: number): boolean {
      const investment = inState(id, InvestmentState.idle);
      if (!investment) return false;
      investment.state = InvestmentState.doing;
      investment.investmentTime = game.now;
      investment.count += 1;
      changed();
      return true;
    },
    /** What it has brought is owed from here on. */
    getRewardById(id: number): void {
      const investment = inState(id, InvestmentState.reward);
      if (!investment) return;
      investment.state = InvestmentState.idle;
      investment.investmentTime = 0;
      const count = rowOf(id)!.Gem;
      game.windows.showWindow('WinGetDoubleReword', { type: 'diamond', count, winType: 'WinInvestment' });
      changed();
    },
    Update: CheckRedPoint,
    CheckRedPoint,
  };
}
export type InvestmentMgr = ReturnType<typeof investmentMgr>;
