import { LevelConfigConfig, MoneyConfigConfig } from '../../tables/records';
import type { Household } from '../household';
import { getMoney } from './get-money';

/** A red packet for each level that was won. */
export class LevelPackets {
  private counts: readonly number[] | undefined;

  constructor(private readonly parts: Household) {}

  /** The very first one opens without a video. */
  get firstRed(): boolean {
    return this.parts.own.isFirstRedpacket;
  }

  hasGotRed(level: number): boolean {
    return this.parts.own.levelRewards[level - 1] === 1;
  }

  hasPassLevel(level: number): boolean {
    return this.parts.gameMgr.level > level;
  }

  get hasUnreceivedRed(): boolean {
    return this.firstOpen(this.parts.gameMgr.level - 1) !== undefined;
  }

  /** How many waves each listed level has. The last level of the sheet isn't listed. */
  get levelCounts(): readonly number[] {
    this.counts ??= this.countWaves();
    return this.counts;
  }

  /** Where the list begins. */
  getListShowLevel(): number {
    const { level } = this.parts.gameMgr;
    return this.firstOpen(Math.min(level - 1, this.levelCounts.length)) ?? level;
  }

  /** Each pays once: it is owed from now on, and the call that comes back hands it over. */
  book(level: number): (() => void) | undefined {
    const yuan = this.parts.config.GetData(MoneyConfigConfig, level)?.Moneynum;
    if (!yuan || this.hasGotRed(level)) return undefined;
    const { levelRewards } = this.parts.own;
    this.parts.own.isFirstRedpacket = false;
    while (levelRewards.length < level) levelRewards.push(0);
    levelRewards[level - 1] = 1;
    const settle = this.parts.owed.owe('prize', { yuan });
    return () => {
      if (settle()) getMoney(this.parts, yuan);
    };
  }

  getRedPacket(level: number): void {
    this.book(level)?.();
  }

  private firstOpen(last: number): number | undefined {
    for (let level = 1; level <= last; level++) if (!this.hasGotRed(level)) return level;
    return undefined;
  }

  private countWaves(): number[] {
    const counts: number[] = [];
    let current: number | undefined;
    let waves = 0;
    for (const { Level } of this.parts.config.GetDataList(LevelConfigConfig)) {
      if (current !== undefined && Level !== current) {
        counts.push(waves);
        waves = 0;
      }
      current = Level;
      waves += 1;
    }
    return counts;
  }
}
