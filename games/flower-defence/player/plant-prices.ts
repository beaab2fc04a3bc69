import { GameDef } from '../shell/game-def';
import type { ConfigMgr } from '../tables/config-mgr';
import { ShopSortConfig } from '../tables/records';
import type { BuyType } from '../tables/rows';
import type { PlayerDataMgr } from './player-data-mgr';

/** What each plant costs, and which one the buy button offers. */
export class PlantPrices {
  constructor(
    private readonly config: ConfigMgr,
    private readonly player: PlayerDataMgr,
  ) {}

  /** Rises with each purchase of this level. Sellers round it. */
  GetCoinByLevel(level: number): number {
    const row = this.config.GetPlantConfigByLevel(level);
    if (!row) return 0;
    const growth = level === GameDef.PLANTS_MIN ? 1.07 : level === GameDef.PLANTS_SECOND ? 1.12 : 1.175;
    return (10000 * row.Coin * growth ** this.player.getPlantsCount(level)) / 10000;
  }

  /** The plants that may be offered, the cheapest way to the best that can be bought first. */
  GetPlantLevelListByPrice(): number[] {
    const best = this.best((type) => type === 'AD' || type === 'M');
    if (best === undefined) return [];
    const lowest = this.lowest;
    const ways: { readonly level: number; readonly cost: number }[] = [];
    // It takes twice as many of each lower level.
    for (let below = 0; below <= best - lowest; below++) {
      ways.push({ level: best - below, cost: this.GetCoinByLevel(best - below) * 2 ** below });
    }
    return ways.sort((a, b) => a.cost - b.cost).map(({ level }) => level);
  }

  GetPlantLevelInMainSecenBtn(): number {
    return this.GetPlantLevelListByPrice()[0] ?? this.lowest;
  }

  /** What rewards in coins go by. */
  GetMaxADPlantPrice(): number {
    const best = this.best((type) => type === 'AD' || type === 'M');
    return best === undefined ? 0 : this.GetCoinByLevel(Math.max(1, best));
  }

  /** −1 when no plant comes for a video. */
  GetADPlantLevel(): number {
    const best = this.best((type) => type === 'AD') ?? -1;
    return best > 0 ? best : -1;
  }

  GetMaxCanBuyPlantLevel(): number {
    return Math.max(1, this.best((type) => type !== 'U') ?? 1);
  }

  private get lowest(): number {
    return this.config.GetPlantConfigByLevel(this.player.GetMaxUnlockPlantLevel())?.BuyLevel ?? 1;
  }

  /** The highest level below the player's best that is had in such a way. */
  private best(isMeant: (type: BuyType) => boolean): number | undefined {
    const level = this.player.GetMaxUnlockPlantLevel();
    const row = this.config.GetData(ShopSortConfig, level);
    for (let below = 1; ; below++) {
      const type = row?.[`MAX_${below}`];
      if (!type) return undefined;
      if (isMeant(type)) return level - below;
    }
  }
}
