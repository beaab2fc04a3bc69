import { ease } from '#engine/time/tweens';
import { getPointCircleRandom } from '../shell/geometry';
import type { Enemy } from './enemies/enemy';
import type { GameManager } from './game-manager';
import type { Spoils } from './outcome';

/** The enemy that carries loot. */
const LOOT_RUNNER = 17;
const RISE = 90;
/** Where drops fly to on the stage: the counters of the battle, and the home page's one for diamonds. */
const COIN_COUNTER = { x: 45, y: 76 };
const DIAMOND_COUNTER = { x: 45, y: 128 };
const HOME_DIAMOND_COUNTER = { x: 45, y: 142 };
const COUNTER_SCALE = 0.6;

/** A coin's share of what the player's best gun is worth. */
const COIN_SHARE = 0.0005;
/** Diamonds are worth more in later stages. */
const DIAMOND_STEPS = [20, 60, 120];

/** Coins and diamonds that spring out of dead enemies and fly to their counters. */
export class Drops {
  constructor(private readonly game: GameManager) {}

  leave(enemy: Enemy): void {
    const isLoot = enemy.config.id === LOOT_RUNNER;
    const count = enemy.isBoss ? this.bossDrops() : isLoot ? 10 : 1;
    const drops = Array.from({ length: count }, () => this.worth(enemy.isBoss));
    this.game.outcome.promise(drops);
    for (const drop of drops) this.spring(enemy, drop, isLoot ? 0.8 : 0.6, isLoot ? 75 : 25);
  }

  private bossDrops(): number {
    return this.game.player.stageMode !== 0 ? 20 : this.game.randomInteger(3, 4);
  }

  /** Boss enemies leave diamonds, all others coins. */
  private worth(inDiamonds: boolean): Spoils {
    const { player, outcome } = this.game;
    return inDiamonds
      ? { coins: 0, diamonds: 1 + DIAMOND_STEPS.filter((stage) => player.stageId >= stage).length }
      : { coins: Math.ceil(COIN_SHARE * outcome.gunCoinReward), diamonds: 0 };
  }

  private spring({ s, isBoss }: Enemy, spoils: Spoils, size: number, spread: number): void {
    const { engine, effects, gameStatus } = this.game;
    const { x, y } = getPointCircleRandom(engine.random, s.x, s.y + 20, spread);
    const drop = effects.picture(isBoss ? 'icon/diamond' : 'icon/coin', x, y, 10000);
    drop.scale.set(0);
    engine.tweens.to(drop, { y: y - RISE }, 700, { ease: 'elasticOut' });
    engine.tweens.to(drop.scale, { x: size, y: size }, 700, { ease: 'elasticOut', owner: drop });

    const counter = !isBoss ? COIN_COUNTER : gameStatus === 0 ? HOME_DIAMOND_COUNTER : DIAMOND_COUNTER;
    const each = (way: number): void => {
      // The camera moves meanwhile.
      const goal = this.game.ground.fromStage(counter.x, counter.y);
      const share = ease.sineIn(way);
      drop.position.set(drop.x + (goal.x - drop.x) * share, drop.y + (goal.y - drop.y) * share);
      drop.scale.set(size - (size - COUNTER_SCALE) * share);
    };
    const done = (): void => {
      drop.destroy();
      this.game.player.playSound('get_coin');
      if (gameStatus === 1) this.game.outcome.fulfil(spoils, this.worth(isBoss));
    };
    engine.tweens.to({ way: 0 }, { way: 1 }, 1000, { owner: drop, delay: 700 + 200 * engine.random(), each, done });
  }
}
