import type { FlowerDefence } from '../../flower-defence';
import { GameDef } from '../shell/game-def';

/** Figures of the save that nothing in the game asks for. */
export class UnaskedRules {
  /** Other games, for the window with three boxes. Nobody fills it. */
  gameList: readonly object[] = [];

  constructor(private readonly game: Pick<FlowerDefence, 'enemies' | 'gameMgr'>) {}

  /** For whole minutes away, as if some of the level's first zombies fell in each. */
  GetOfflineCoinAmount(ms: number): number {
    const perMinute = this.game.enemies.getSmallEnemyReward() * GameDef.OFFLINE_GET_MULTI;
    return Math.floor(Math.floor(ms / 60_000) * perMinute);
  }

  /** How often an amount of the purse was paid out, counted from 1. */
  getRedExtract(amount: number): number | undefined {
    return this.game.gameMgr.data.playerData.red_extract[amount];
  }

  /** Written with the next save. */
  setRedExtract(amount: number, times: number): void {
    this.game.gameMgr.data.playerData.red_extract[amount] = times;
  }
}
