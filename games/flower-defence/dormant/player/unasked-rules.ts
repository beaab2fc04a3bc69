import type { Battle } from '../../rules/battle';
import { GameDef } from '../shell/game-def';

const DAILY_VIDEOORSHARE_TIME = 'DAILY_VIDEOORSHARE_TIME';

/** Figures of the player that nothing in the game asks for. */
export class UnaskedRules {
  /** Other games, for the window with three boxes. It stays empty. */
  gameList: readonly object[] = [];

  canBuyInMainScene = false;

  constructor(private readonly game: Battle) {}

  GetOfflineTime(): number {
    const time = this.game.now - this.game.player.GetLastGetLeaveCoinTime();
    return time <= GameDef.OFFLINE_GET_MIN_TIME ? 0 : Math.min(time, GameDef.OFFLINE_GET_MAX_TIME);
  }

  /** For whole minutes away, as if some of the level's first zombies fell in each. */
  GetOfflineCoinAmount(ms: number): number {
    const perMinute = this.game.enemies.getSmallEnemyReward() * GameDef.OFFLINE_GET_MULTI;
    return Math.floor(Math.floor(ms / 60_000) * perMinute);
  }

  GetPlantPriceInMainSecenBtn(): number {
    const { btnPlantLevel } = this.game.gameMgr;
    return btnPlantLevel === 0 ? 0 : this.game.prices.GetCoinByLevel(btnPlantLevel);
  }

  GetDailyVideoShareTime(): number {
    return this.game.player.GetDailyLocalStorageCount(DAILY_VIDEOORSHARE_TIME);
  }

  SetDailyVideoShareTime(): void {
    this.game.player.AddDailyLocalStorageCount(DAILY_VIDEOORSHARE_TIME);
  }

  /** The end of tomorrow. */
  get endDayTime(): number {
    const end = new Date(this.game.now);
    end.setDate(end.getDate() + 1);
    return end.setHours(23, 59, 59, 999);
  }

  /** How often an amount of the purse was paid out, counted from 1. */
  getRedExtract(amount: number): number | undefined {
    return this.game.own.red_extract[amount];
  }

  /** Written with the next save. */
  setRedExtract(amount: number, times: number): void {
    this.game.own.red_extract[amount] = times;
  }
}
