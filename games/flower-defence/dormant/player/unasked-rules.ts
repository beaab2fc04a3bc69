import type { Battle } from '../../rules/battle';
import { IsSameDay } from '../../shell/time-utils';
import { GameDef } from '../shell/game-def';

const DAILY_VIDEOORSHARE_TIME = 'DAILY_VIDEOORSHARE_TIME';

/** Figures of the player that nothing in the game asks for by these names. */
export const unaskedRules = (game: Battle) => ({
  /** Other games, for the window with three boxes. It stays empty. */
  gameList: [] as readonly object[],
  /** Whether the buy button has something to sell. */
  get canBuyInMainScene(): boolean {
    return game.gameMgr.btnPlantLevel > 0;
  },

  GetOfflineTime: (): number => {
    const time = game.now - game.own.lastGetLeaveCoinTime;
    return time <= GameDef.OFFLINE_GET_MIN_TIME ? 0 : Math.min(time, GameDef.OFFLINE_GET_MAX_TIME);
  },
  /** For whole minutes away, as if some of the level's first zombies fell in each. */
  GetOfflineCoinAmount: (ms: number): number =>
    Math.floor(Math.floor(ms / 60_000) * (game.enemies.getSmallEnemyReward() * GameDef.OFFLINE_GET_MULTI)),
  GetPlantPriceInMainSecenBtn: (): number => {
    const { btnPlantLevel } = game.gameMgr;
    return btnPlantLevel === 0 ? 0 : game.prices.GetCoinByLevel(btnPlantLevel);
  },
  GetDailyVideoShareTime: () => game.player.GetDailyLocalStorageCount(DAILY_VIDEOORSHARE_TIME),
  SetDailyVideoShareTime: () => game.player.AddDailyLocalStorageCount(DAILY_VIDEOORSHARE_TIME),
  GetLastGetLeaveCoinTime: () => game.own.lastGetLeaveCoinTime,
  GetLastAdLotteyTime: () => game.own.LastAdLotteyTime,
  GetSpinTableMaxRewardCount: () => game.own.SpinTableMaxRewardCount,
  SetSpinTableMaxRewardCount: (count: number): void => {
    game.own.SpinTableMaxRewardCount = count;
    game.gameMgr.SaveData();
  },
  resetMissionCount: (id: string) => game.player.setMissionCount(id),
  isOverDay: (a: number, b: number) => !IsSameDay(a, b),
  /** The end of tomorrow. */
  get endDayTime(): number {
    const end = new Date(game.now);
    end.setDate(end.getDate() + 1);
    return end.setHours(23, 59, 59, 999);
  },

  /** How often an amount of the purse was paid out, counted from 1. */
  getRedExtract: (amount: number): number | undefined => game.own.red_extract[amount],
  /** Written with the next save. */
  setRedExtract: (amount: number, times: number): void => {
    game.own.red_extract[amount] = times;
  },
});
