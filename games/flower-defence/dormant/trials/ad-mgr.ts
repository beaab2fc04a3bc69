import type { Household } from '../../player/household';
import type { Promotion } from '../platform/host';

/** Whether another game has paid today, may still pay, or has been tried and owes its reward. */
export const EAwardStae = { Play: 0, Try: 1, Award: 2 } as const;
export type EAwardStae = (typeof EAwardStae)[keyof typeof EAwardStae];

/** Gems for trying another game: the first time, and on any later day. */
const FIRST = 100;
const LATER = 50;

/** What other games pay for being tried, once a day each. */
export function adMgr(game: Household) {
  const { events, gameMgr, timer } = game;
  /** An id may hold an underscore itself. */
  const indexOf = (appid: string): number =>
    game.own.freeEardData.findIndex((entry) => entry.slice(0, entry.lastIndexOf('_')) === appid);
  const GetGameState = (appid: string): EAwardStae => {
    const entry = game.own.freeEardData[indexOf(appid)];
    return entry === undefined ? EAwardStae.Try : (Number(entry.split('_').at(-1)) as EAwardStae);
  };
  const setGameState = (appid: string, state: EAwardStae): void => {
    const { freeEardData } = game.own;
    const at = indexOf(appid);
    freeEardData[at < 0 ? freeEardData.length : at] = `${appid}_${state}`;
    gameMgr.SaveData();
  };
  const paidBy = (appid: string) => game.own.demo_id_award.find((paid) => paid.appid === appid);
  const getDemoAward = (appid: string): number => paidBy(appid)?.award ?? FIRST;
  /** It has paid: from now on it pays less. */
  const setDemoAward = (appid: string): void => {
    const paid = paidBy(appid);
    if (paid) paid.award = LATER;
    else game.own.demo_id_award.push({ appid, award: LATER });
    gameMgr.SaveData();
  };
  return {
    GetGameState,
    setGameState,
    getDemoAward,
    setDemoAward,
    /** On a new day all can be tried again. */
    checkLastRestFreeEardDate(): void {
      const today = new Date(timer.ServerTime).setHours(0, 0, 0, 0);
      if (today === game.own.lastRestFreeEardDate) return;
      Object.assign(game.own, { lastRestFreeEardDate: today, freeEardData: [] });
      gameMgr.SaveData();
    },
    /** Today's reward is taken. */
    GetAward({ appid }: Promotion): void {
      if (indexOf(appid) >= 0) setGameState(appid, EAwardStae.Play);
    },
    /** It pays now: no more today, and less on any later day. */
    settle({ appid }: Promotion): void {
      setGameState(appid, EAwardStae.Play);
      setDemoAward(appid);
      events.event('UPDATA_TRYPLAYLIST');
    },
    /** What pays most comes first, and what has paid today last. */
    sortGame: (games?: Promotion[]): void =>
      void games?.sort(
        (a, b) => GetGameState(b.appid) - GetGameState(a.appid) || getDemoAward(b.appid) - getDemoAward(a.appid),
      ),
  };
}
export type ADMgr = ReturnType<typeof adMgr>;
