import { EGEM_ADD, ReportDef } from '../shell/report-def';
import type { Household, Lessons } from './household';
import { type Prize, Reward } from './rewards';
import type { ShopMgr } from './shop-mgr';

/** What a new plant brings, and what a video makes of it. */
export interface NewPlantPrize {
  readonly reward: Reward;
  readonly double: Prize;
}

/** So many levels below the best one lies the plant whose price is paid. */
const BELOW = 3;

/** Plants that are new to the player show themselves one by one. What they bring is owed from the first step on. */
export class NewPlants {
  /** By the levels of the plants, for the window that shows one. */
  readonly prizes = new Map<number, NewPlantPrize>();

  constructor(
    private readonly parts: Household,
    private readonly shop: ShopMgr,
    private readonly guide: Lessons,
  ) {}

  init(): void {
    const { events, windows } = this.parts;
    events.on('UNLOCK_NEW_PLANT', this, ({ level }) => this.greet(level));
    events.on('SPIN_ADDPLANT', this, ({ level }) => windows.showWindow('WinGetNewPlant', { level, type: 2 }));
  }

  private greet(level: number): void {
    const { common, gameMgr, windows } = this.parts;
    common.mpsdk.reportEvent(ReportDef.Event_UNLOCKNEWPLANT, `${level}`, `${gameMgr.level}`);
    if (this.guide.IsGuide || !windows.knows('WinGetNewPlant')) return;
    this.prizes.set(level, this.prizeOf(level));
    windows.showWhenCalm('WinGetNewPlant', { level, type: 0 });
  }

  private prizeOf(level: number): NewPlantPrize {
    const { config, player } = this.parts;
    const base = Math.max(1, player.GetMaxUnlockPlantLevel() - BELOW);
    const coins = this.shop.getCostCoin(base);
    const { PrizeGem: gems = 0, DoubleReward = 1 } = config.GetPlantConfigByLevel(level) ?? {};
    return {
      reward: new Reward(this.parts, { coins, gems }, { reason: EGEM_ADD.GEM_PLANT_UNLOCK }),
      double: { coins: 2 * coins, gems: gems * DoubleReward },
    };
  }
}
