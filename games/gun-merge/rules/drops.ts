import { getPointCircleRandom } from '../shell/geometry';
import type { Battlefield } from './battlefield';
import type { Enemy } from './enemies/enemy';
import type { Outcome, Spoils } from './outcome';

/** The enemy that carries loot. */
const LOOT_RUNNER = 17;

/** A coin's share of what the player's best gun is worth. */
const COIN_SHARE = 0.0005;
/** Diamonds are worth more in later stages. */
const DIAMOND_STEPS = [20, 60, 120];

/** Milliseconds in which a drop springs up, and in which it flies to its counter after that. */
export const RISING_MS = 700;
export const FLYING_MS = 1000;

/** Coins and diamonds that spring out of dead enemies and fly to their counters. */
export class Drops {
  constructor(
    private readonly game: Battlefield,
    private readonly outcome: Outcome,
  ) {}

  leave(enemy: Enemy): void {
    const isLoot = enemy.config.id === LOOT_RUNNER;
    const count = enemy.isBoss ? this.bossDrops() : isLoot ? 10 : 1;
    const drops = Array.from({ length: count }, () => this.worth(enemy.isBoss));
    this.outcome.promise(drops);
    for (const drop of drops) this.spring(enemy, drop, isLoot ? 0.8 : 0.6, isLoot ? 75 : 25);
  }

  private bossDrops(): number {
    return this.game.player.stageMode !== 0 ? 20 : this.game.randomInteger(3, 4);
  }

  /** Boss enemies leave diamonds, all others coins. */
  private worth(inDiamonds: boolean): Spoils {
    const { player } = this.game;
    return inDiamonds
      ? { coins: 0, diamonds: 1 + DIAMOND_STEPS.filter((stage) => player.stageId >= stage).length }
      : { coins: Math.ceil(COIN_SHARE * this.outcome.gunCoinReward), diamonds: 0 };
  }

  private spring({ s, isBoss }: Enemy, spoils: Spoils, size: number, spread: number): void {
    const { engine, effects, gameStatus, player } = this.game;
    const from = getPointCircleRandom(engine.random, s.x, s.y + 20, spread);
    const delay = RISING_MS + 200 * engine.random();
    effects.spill(isBoss ? 'diamond' : 'coin', from, size, delay);
    engine.timers.after(this, delay + FLYING_MS, () => {
      player.playSound('get_coin');
      if (gameStatus === 1) this.outcome.fulfil(spoils, this.worth(isBoss));
    });
  }
}
