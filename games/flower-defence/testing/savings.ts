import type { Headless } from '#engine/headless';
import type { Watch } from '#kit/testing/watch';
import type { FlowerDefence } from '../flower-defence';
import { EnumPot } from '../rules/pot';
import type { PlantOnBoard } from '../shell/windows';

/** The bin lies in the lowest strip of the stage. */
const STRIP = 140;

/** It takes two of a level for one of the next. */
const worthOf = (plants: readonly PlantOnBoard[]): number => plants.reduce((sum, { level }) => sum + 2 ** level, 0);

const nothing = { coins: 0, yuan: 0, best: 0, level: 0, plants: 0 };

/** Coins go for plants, and plants into the bin. Nothing else of what the player has may become less. */
export class Savings {
  private before: Savings['owned'];
  private spent = { ...nothing };

  constructor(
    { stage }: Headless,
    private readonly game: FlowerDefence,
  ) {
    this.before = this.owned;
    game.events.on('GET_PLANTS', this, () => {
      this.spent.coins = Number.POSITIVE_INFINITY;
    });
    game.events.on('DRAGEND', this, ({ at, plant }) => {
      if (at && at.y > stage.height - STRIP) this.spent.plants += worthOf([plant]);
    });
  }

  /** Whatever has gone until now has gone rightly. */
  count(): void {
    this.before = this.owned;
    this.spent = { ...nothing };
  }

  look(watch: Watch): void {
    const { before, owned, spent } = this;
    for (const name of Object.keys(owned) as (keyof typeof owned)[]) {
      const isLess = !(owned[name] >= before[name] - spent[name]);
      watch.never(`There are fewer ${name}`, isLess, 0, () => [before[name], owned[name]]);
    }
    this.count();
  }

  private get owned() {
    const { gameMgr, own, plants, player } = this.game;
    // What is in a box isn't the player's yet.
    const standing = plants.PlantListInView.filter(({ pot }) => pot?.type !== EnumPot.BOX);
    const [coins, yuan, best] = [player.Coin, player.balance, own.maxPlantLevel];
    return { coins, yuan, best, level: gameMgr.level, plants: worthOf(standing) };
  }
}
