import { Container, Sprite } from 'pixi.js';
import { Picture } from '#engine/controls/picture';
import type { Engine } from '#engine/engine';
import type { Figure } from '#engine/figures/figure';
import { ease } from '#engine/time/tweens';
import { FLYING_MS, RISING_MS } from '../rules/drops';
import type { EffectOptions, Effects } from '../rules/effects';
import type { Enemy } from '../rules/enemies/enemy';
import type { GameManager } from '../rules/game-manager';
import { GROUND_ZORDER, SKY_HIGHER_ZORDER, SKY_ZORDER } from '../rules/ground/depths';
import type { Point } from '../tables/records';

/** A great moment takes this share of its usual speed, for so many milliseconds of the fight. */
const SLOW = 0.4;
const SLOW_MS = 240;
/** Steps from one tremor to the next: a rain of bombs mustn't make players sick. */
const TREMOR_EVERY = 30;

const RISE = 90;
/** Where drops fly to on the stage: the counters of the battle, and the home page's one for diamonds. */
const COIN_COUNTER = { x: 45, y: 76 };
const DIAMOND_COUNTER = { x: 45, y: 128 };
const HOME_DIAMOND_COUNTER = { x: 45, y: 142 };
const COUNTER_SCALE = 0.6;

/** The flame of rage burns above the hero's hearts, so far from his feet. */
const FLAME = 235;
/** Seconds in which it shoots up. */
const KINDLING = 0.25;

/** The drawn map, with whatever flares up on it and is gone. */
export class Scene implements Effects {
  /** Carries everything that belongs to the battle. */
  readonly map = new Container({ label: 'map', isRenderGroup: true, sortableChildren: true, eventMode: 'none' });
  /** Lies over the map and doesn't move with it. */
  readonly tips = new Container({ label: 'tips', eventMode: 'none' });
  /** Holds the map and trembles: where things are on the stage depends on the map alone. */
  private readonly scene = new Container({ label: 'scene', eventMode: 'none' });
  private shakenAt = Number.NEGATIVE_INFINITY;

  constructor(
    readonly engine: Engine,
    readonly game: GameManager,
  ) {
    const { between, stage } = engine;
    this.scene.addChild(this.map);
    // They are never seen, but hold the sheets of what flares up on the graphics card: a hit can't wait for them.
    for (const name of ['battle/crit', 'd01_baozha/cloud'])
      this.scene.addChild(Object.assign(new Picture(engine.files, name), { alpha: 0 }));
    stage.root.addChildAt(this.scene, 0);
    stage.root.addChildAt(this.tips, 1);
    between.add(this.map);
    game.effects = this;
  }

  /** A picture or a figure: the tables name pictures with their endings. */
  look(name: string): Sprite | Figure {
    return /\.(jpg|png)$/.test(name) ? this.sprite(name) : this.figure(name);
  }

  /** A picture held at its middle. */
  sprite(name: string): Sprite {
    return new Sprite({ texture: this.engine.files.picture(name), anchor: 0.5 });
  }

  figure(name: string): Figure {
    return this.engine.animations.figure(name);
  }

  picture(name: string, x: number, y: number, zIndex: number, parent: Container = this.map): Sprite {
    return parent.addChild(Object.assign(this.sprite(name), { x, y, zIndex }));
  }

  play(name: string, x: number, y: number, { scale = 1, ms, zIndex = 10000, angle = 0 }: EffectOptions = {}): Figure {
    const figure = this.figure(name);
    figure.position.set(x, y);
    figure.scale.set(scale);
    figure.zIndex = zIndex;
    figure.angle = angle;
    figure.play(0, { loop: false });
    this.map.addChild(figure);
    this.engine.timers.after(figure, ms ?? figure.head.lengthOf(0), () => figure.destroy());
    return figure;
  }

  pop(name: string, x: number, y: number): void {
    const mark = this.picture(name, x, y, SKY_HIGHER_ZORDER);
    mark.scale.set(0);
    const { tweens } = this.engine;
    tweens.to(mark.scale, { x: 1.3, y: 1.3 }, 400, { ease: 'backOut', owner: mark });
    tweens.to(mark, { y: y - 20, alpha: 0 }, 160, { delay: 400, ease: 'quadIn', done: () => mark.destroy() });
  }

  spill(kind: 'coin' | 'diamond', { x, y }: Point, size: number, delay: number): void {
    const { engine } = this;
    const { gameStatus, ground } = this.game;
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

  /** The ground opens, and an enemy comes out of it. */
  showGoUpEnemy({ s }: Enemy): void {
    const { animations, timers } = this.engine;
    const soil = this.map.addChild(animations.flipBook('battle/soil', 9));
    soil.pivot.set(64, 64);
    soil.position.copyFrom(s);
    soil.scale.set(1.7);
    soil.zIndex = GROUND_ZORDER;
    soil.play();
    timers.after(soil, 700, () => soil.destroy());
  }

  /** A flame above the hero's head while he shoots faster. It flickers before it goes out. */
  showRage(seconds: number): void {
    const { hero, skills } = this.game;
    const { role } = hero;
    const flame = this.picture('battle/rage', role.x, role.y - FLAME, SKY_ZORDER);
    const each = (way: number): void => {
      flame.position.set(role.x, role.y - FLAME);
      flame.visible = !hero.isDown && skills.skill1Time > 0;
      flame.scale.set(ease.backOut(Math.min(1, (way * seconds) / KINDLING)) + 0.1 * Math.sin(100 * way));
      if (way <= 0.6) return;
      const late = 6 * (1 - (1 - way) / 0.4);
      flame.alpha = Math.abs(Math.cos(late * late));
    };
    this.engine.tweens.to({ way: 0 }, { way: 1 }, seconds * 1000, { owner: flame, each, done: () => flame.destroy() });
  }

  showFrost(): void {
    const { tweens } = this.engine;
    const { role } = this.game.hero;
    for (const size of [13, 18, 23]) {
      const ring = this.picture('battle/ice-ring', role.x, role.y, GROUND_ZORDER);
      ring.scale.set(0);
      tweens.to(ring.scale, { x: size, y: size }, 500, { owner: ring });
      tweens.to(ring, { alpha: 0 }, 250, { delay: 350, done: () => ring.destroy() });
    }
  }

  shake(movement: 'quake' | 'jolt'): void {
    const { motion, steps } = this.engine;
    if (this.game.gameStatus === 0 || steps - this.shakenAt < TREMOR_EVERY) return;
    this.shakenAt = steps;
    motion.play(movement, { scene: this.scene });
  }

  stretch(): void {
    const { engine } = this;
    engine.pace = SLOW;
    engine.timers.after(this, SLOW_MS, () => {
      engine.pace = 1;
    });
  }

  /** All that flares up lies in the sky. What stays there, such as the hearts, is shown anew in each frame. */
  sweep(): void {
    for (const flare of this.map.children) if (flare.zIndex >= SKY_ZORDER) flare.visible = false;
  }

  /** Scale and alpha go up and down, each way in half a second, until the node is destroyed or its tweens are cleared. */
  breathe(node: Container, [from, to]: readonly [number, number], sizes?: readonly number[]): void {
    const { tweens } = this.engine;
    tweens.swing(node, [{ alpha: to }, { alpha: from }], 500);
    if (sizes) tweens.breathe(node, sizes, 500);
  }
}
