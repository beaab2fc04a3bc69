import { type Container, Sprite } from 'pixi.js';
import type { Figure } from '#engine/figures/figure';
import { ease } from '#engine/time/tweens';
import { FLYING_MS, RISING_MS } from '../rules/drops';
import type { GameManager } from '../rules/game-manager';
import { GROUND_ZORDER, SKY_HIGHER_ZORDER } from '../rules/ground/depths';
import type { Point } from '../tables/records';

export interface EffectOptions {
  scale?: number;
  /** How long it is seen; otherwise as long as its first clip lasts. */
  ms?: number;
  zIndex?: number;
  angle?: number;
}

/** A great moment takes this share of its usual speed, for so many milliseconds of the fight. */
const SLOW = 0.4;
const SLOW_MS = 240;

const RISE = 90;
/** Where drops fly to on the stage: the counters of the battle, and the home page's one for diamonds. */
const COIN_COUNTER = { x: 45, y: 76 };
const DIAMOND_COUNTER = { x: 45, y: 128 };
const HOME_DIAMOND_COUNTER = { x: 45, y: 142 };
const COUNTER_SCALE = 0.6;

/** Pictures and figures on the map, and whatever flares up and is gone. None of it changes what happens. */
export class Effects {
  constructor(private readonly game: GameManager) {}

  /** A picture held at its middle. */
  picture(name: string, x: number, y: number, zIndex: number, parent: Container = this.game.ground.map): Sprite {
    const sprite = new Sprite({ texture: this.game.engine.files.picture(name), anchor: 0.5, x, y, zIndex });
    return parent.addChild(sprite);
  }

  /** Plays an effect once. */
  play(name: string, x: number, y: number, { scale = 1, ms, zIndex = 10000, angle = 0 }: EffectOptions = {}): Figure {
    const { animations, timers } = this.game.engine;
    const figure = animations.figure(name);
    figure.position.set(x, y);
    figure.scale.set(scale);
    figure.zIndex = zIndex;
    figure.angle = angle;
    figure.play(0, { loop: false });
    this.game.ground.map.addChild(figure);
    timers.after(figure, ms ?? figure.head.lengthOf(0), () => figure.destroy());
    return figure;
  }

  /** A word or mark that springs up and is gone: a critical hit, a dodge. */
  pop(name: string, x: number, y: number): void {
    const mark = this.picture(name, x, y, SKY_HIGHER_ZORDER);
    mark.scale.set(0);
    const { tweens } = this.game.engine;
    tweens.to(mark.scale, { x: 1.3, y: 1.3 }, 400, { ease: 'backOut', owner: mark });
    tweens.to(mark, { y: y - 20, alpha: 0 }, 160, { delay: 400, ease: 'quadIn', done: () => mark.destroy() });
  }

  /** A riser comes. */
  openGround({ x, y }: Point): void {
    const { engine, ground } = this.game;
    const soil = engine.animations.flipBook('battle/soil', 9);
    soil.position.set(x, y);
    soil.scale.set(1.7);
    soil.zIndex = GROUND_ZORDER;
    soil.play();
    ground.map.addChild(soil);
    engine.timers.after(soil, 700, () => soil.destroy());
  }

  /** A coin or diamond springs up, waits for so many milliseconds in all, and flies to its counter. */
  spill(kind: 'coin' | 'diamond', { x, y }: Point, size: number, delay: number): void {
    const { engine, gameStatus, ground } = this.game;
    const drop = this.picture(`icon/${kind}`, x, y, 10000);
    drop.scale.set(0);
    engine.tweens.to(drop, { y: y - RISE }, RISING_MS, { ease: 'elasticOut' });
    engine.tweens.to(drop.scale, { x: size, y: size }, RISING_MS, { ease: 'elasticOut', owner: drop });
    const counter = kind === 'coin' ? COIN_COUNTER : gameStatus === 0 ? HOME_DIAMOND_COUNTER : DIAMOND_COUNTER;
    const each = (way: number): void => {
      // The camera moves meanwhile.
      const goal = ground.fromStage(counter.x, counter.y);
      const share = ease.sineIn(way);
      drop.position.set(drop.x + (goal.x - drop.x) * share, drop.y + (goal.y - drop.y) * share);
      drop.scale.set(size - (size - COUNTER_SCALE) * share);
    };
    engine.tweens.to({ way: 0 }, { way: 1 }, FLYING_MS, { owner: drop, delay, each, done: () => drop.destroy() });
  }

  /** Lets a great moment pass slowly. The fight itself doesn't notice. */
  stretch(): void {
    const { engine } = this.game;
    engine.pace = SLOW;
    engine.timers.after(this, SLOW_MS, () => {
      engine.pace = 1;
    });
  }

  /** Scale and alpha go up and down, each way in half a second, until the node is destroyed or its tweens are cleared. */
  breathe(node: Container, [from, to]: readonly [number, number], scale?: readonly [number, number]): void {
    const { tweens } = this.game.engine;
    tweens.swing(node, [{ alpha: to }, { alpha: from }], 500);
    if (!scale) return;
    const [small, large] = scale;
    const sizes = [large, small].map((size) => ({ x: size, y: size }));
    tweens.swing(node.scale, sizes, 500, { owner: node });
  }
}
