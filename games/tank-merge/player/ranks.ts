import { Signal } from '#engine/signal';
import type { SD_PlayerRank } from '../tables/sd-rows';
import type { MainData } from './main-data';

/** What reaching a new rank brings. Diamonds are owed until the player has taken them. */
const REWARD = 'owed_rank';

/** The player's ranks: up with a full bar, down whenever zombies are too strong. */
export class Ranks {
  /** The player has taken the reward of a new rank. */
  readonly reached = new Signal<[]>();

  constructor(private readonly data: MainData) {}

  get row(): SD_PlayerRank {
    return this.rowOf(this.data.role.lv);
  }

  /** The next one, or the last. */
  get next(): SD_PlayerRank {
    return this.rowOf(Math.min(this.data.role.lv + 1, this.data.allSeeds.MaxRankLv));
  }

  /** How full the bar is, from 0 to 1. */
  get progress(): number {
    return Math.min(1, this.data.role.exp / this.row.nextExp);
  }

  CanRankUP(): boolean {
    const { role, allSeeds } = this.data;
    return role.exp >= this.row.nextExp && role.lv < allSeeds.MaxRankLv;
  }

  /** True for a rank never reached before: it strengthens plants or lowers prices, and its diamonds wait to be taken. */
  RankUp(): boolean {
    const { data } = this;
    const { role } = data;
    if (!this.CanRankUP()) return false;
    role.lv += 1;
    role.exp = 0;
    data.SaveGame();
    if (role.lv <= role.maxPlayerRank) return false;
    role.maxPlayerRank = role.lv;
    role.atkRate = 1 + this.row.atkRate;
    role.costRate = 1 - this.row.costSubRate;
    data.SetCustomData(REWARD, this.row.rewardStar);
    return true;
  }

  /** Bonuses and the best rank stay; what was learnt at this one is lost. */
  RankDown(): void {
    const { role } = this.data;
    if (role.lv <= 1) return;
    role.lv -= 1;
    role.exp = 0;
  }

  /** The diamonds of the new rank are taken: they have come, or are on their way. */
  rewardTaken(): void {
    this.data.SetCustomData(REWARD, 0);
  }

  /** At a start: diamonds that were never taken. */
  payOwed(): void {
    this.data.role.star += this.data.GetCustomData(REWARD);
    this.rewardTaken();
  }

  private rowOf(lv: number): SD_PlayerRank {
    return this.data.allSeeds.playerRanks[lv]!;
  }
}
