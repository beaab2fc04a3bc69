import { GameDef } from '../shell/game-def';
import { AddDailyStorageCount, GetDailyStorageCount } from './daily-count';
import type { Household } from './household';

/** What the player has earned while away, and for coming from the host's list of favourites. */
export class Income {
  constructor(private readonly parts: Household) {}

  /** After a time with the clock ahead the garden earns from now on. */
  init(): void {
    const { player } = this.parts;
    if (player.getLastGetTimeRewardsTime() > this.parts.now) player.setLastGetTimeRewardsTime(this.parts.now);
  }

  GetTimeRewardTime(): number {
    const time = this.parts.now - this.parts.player.getLastGetTimeRewardsTime();
    return Math.min(Math.max(0, time), GameDef.TIMEREWARD_GET_MAX_TIME);
  }

  /** On the first level nothing is earned. */
  GetTimeRewardCoin(ms: number): number {
    const { config, gameMgr } = this.parts;
    const perMinute = config.GetZombieBalanceConfigByLevel(gameMgr.level)?.Coin3 ?? 0;
    return Math.floor((Math.floor(ms / 1000) * perMinute) / 60);
  }

  IsHadGetColReward(): boolean {
    return this.parts.own.hadGetColReward;
  }

  saveHadGetColReward(): void {
    this.parts.own.hadGetColReward = true;
    this.parts.gameMgr.SaveData();
  }

  /** This count goes by the device's clock. */
  getHasGetDailyColReward(): boolean {
    return GetDailyStorageCount(this.parts.own.hasGetDaliyColReward, this.parts.timer.ServerTime) > 0;
  }

  saveHasGetDailyColReward(): void {
    this.parts.own.hasGetDaliyColReward = AddDailyStorageCount(
      this.parts.own.hasGetDaliyColReward,
      this.parts.timer.ServerTime,
    );
    this.parts.gameMgr.SaveData();
  }
}
