import type { Household } from '../../player/household';
import type { Promotion } from '../platform/host';

/** Whether another game has paid today, may still pay, or has been tried and owes its reward. */
export const EAwardStae = { Play: 0, Try: 1, Award: 2 } as const;
export type EAwardStae = (typeof EAwardStae)[keyof typeof EAwardStae];

/** Gems for trying another game: the first time, and on any later day. */
const FIRST = 100;
const LATER = 50;

/** What other games pay for being tried, once a day each. */
export class ADMgr {
  constructor(private readonly game: Household) {}

  /** On a new day all can be tried again. */
  checkLastRestFreeEardDate(): void {
    const today = new Date(this.game.timer.ServerTime).setHours(0, 0, 0, 0);
    if (today === this.game.own.lastRestFreeEardDate) return;
    this.game.own.lastRestFreeEardDate = today;
    this.game.own.freeEardData = [];
    this.save();
  }

  GetGameState(appid: string): EAwardStae {
    const entry = this.game.own.freeEardData[this.indexOf(appid)];
    return entry === undefined ? EAwardStae.Try : (Number(entry.split('_').at(-1)) as EAwardStae);
  }

  setGameState(appid: string, state: EAwardStae): void {
    const at = this.indexOf(appid);
    this.game.own.freeEardData[at < 0 ? this.game.own.freeEardData.length : at] = `${appid}_${state}`;
    this.save();
  }

  /** Today's reward is taken. */
  GetAward({ appid }: Promotion): void {
    if (this.indexOf(appid) >= 0) this.setGameState(appid, EAwardStae.Play);
  }

  getDemoAward(appid: string): number {
    return this.game.own.demo_id_award.find((paid) => paid.appid === appid)?.award ?? FIRST;
  }

  /** It has paid: from now on it pays less. */
  setDemoAward(appid: string): void {
    const paid = this.game.own.demo_id_award.find((each) => each.appid === appid);
    if (paid) paid.award = LATER;
    else this.game.own.demo_id_award.push({ appid, award: LATER });
    this.save();
  }

  /** It pays now: no more today, and less on any later day. */
  settle({ appid }: Promotion): void {
    this.setGameState(appid, EAwardStae.Play);
    this.setDemoAward(appid);
    this.game.events.event('UPDATA_TRYPLAYLIST');
  }

  /** What pays most comes first, and what has paid today last. */
  sortGame(games?: Promotion[]): void {
    games?.sort(
      (a, b) =>
        this.GetGameState(b.appid) - this.GetGameState(a.appid) ||
        this.getDemoAward(b.appid) - this.getDemoAward(a.appid),
    );
  }

  /** An id may hold an underscore itself. */
  private indexOf(appid: string): number {
    return this.game.own.freeEardData.findIndex((entry) => entry.slice(0, entry.lastIndexOf('_')) === appid);
  }

  private save(): void {
    this.game.gameMgr.SaveData();
  }
}
