import type { GBattle } from '../rules/g-battle';
import { giveOrStepUp } from '../rules/step-up';
import type { World } from '../rules/world';
import { FIRING } from '../tables/places';

/** The levels on offer end so far below the player's best plant, and there are four of them. */
const BELOW_BEST = 5;
const CHOICE = 4;

/** The plant that the large button sells: the one that costs least for what it is worth in merging. */
export class TankShop {
  currBuyTankId = 1;

  constructor(
    private readonly battle: GBattle,
    private readonly world: Pick<World, 'data' | 'util' | 'ui'>,
  ) {
    this.UpdateCurrBuyTankID();
  }

  get cost(): number {
    return this.world.data.GetTankCost(this.currBuyTankId);
  }

  /** Prices rise with each purchase, so the offer moves between the levels. */
  UpdateCurrBuyTankID(): void {
    const { data } = this.world;
    const top = Math.max(data.role.highestTank - BELOW_BEST, 1);
    let least = Number.POSITIVE_INFINITY;
    for (let level = Math.max(1, top - CHOICE + 1); level <= top; level++) {
      const value = data.GetTankCost(level) / data.allSeeds.tanks[level]!.composeRate;
      if (value >= least) continue;
      least = value;
      this.currBuyTankId = level;
    }
  }

  BuyTank(): void {
    const { battle, cost, currBuyTankId: level } = this;
    const { data, ui, util } = this.world;
    if (battle.GetEmptySlotIdx(FIRING) < 0) data.Alert_NotEmptySlot();
    else if (data.role.money < cost) ui.UIFreeOrBuyTank.Show(level);
    else {
      data.role.money -= cost;
      const settle = battle.boxes.promise(level);
      giveOrStepUp(battle, this.world, 'freeLvTick', level, (given) => {
        settle();
        battle.GiveTank(given);
      });
      this.UpdateCurrBuyTankID();
    }
    data.SetCustomData('HintTimer', util.SystemMillionSecond());
  }
}
