/*
 * Draws the flights that the battle's effects announce. Aiming puts up a reticle that wanders to
 * its target, a throw sends a picture across, and a fall drops a stone and shakes the layer. The
 * reticle listens to the throws as well, and is removed when its own thrower's ice cream lands or
 * the thrower leaves the field.
 */
import { Container, Sprite } from 'pixi.js';
import type { Engine } from '#engine/engine';
import type { Battle } from '../rules/battle/battle';
import type { BaseMonster } from '../rules/battle/monsters/base-monster';
import { GameConfig, type Point } from '../shell/places';
import { showFrame } from './marks';

/** Where the reticle is beside its way, and how large, every third of a second: it keeps its target to itself. */
const wandering = [
  [-92, 60, 1],
  [50, -92, 1.5],
  [215, 0, 1.3],
  [-182, -67, 1],
  [229, -29, 1.3],
  [98, 126, 1.5],
  [169, -67, 1],
  [-175, -33, 1],
  [0, 0, 1],
] as const;
/**
 * The eight legs after the first place take about 2667 ms, longer than the way of 2000 ms, so the
 * reticle still circles the target before it settles on it.
 */
const WANDERS_EVERY_MS = 1000 / 3;
const WAY_MS = 2000;
const PULSE_MS = 420;

/** What flies over the field and does no harm by itself: ice cream and falling stones. */
export class Throws {
  constructor(
    private readonly engine: Engine,
    private readonly game: Battle,
    private readonly layer: Container,
  ) {
    const { effects } = game;
    effects.aimed.on(this, (thrower, target) => this.aim(thrower, target));
    effects.thrown.on(this, ({ from, target, flightMs }) => this.fly('main/bingqilin', from, target, flightMs));
    effects.fell.on(this, (place, ms) => this.fall(place, ms));
  }

  /** Wanders to its target, and beats there until the ice cream has come. With the thrower it goes. */
  private aim(thrower: BaseMonster, target: Point): void {
    const { files, timers, tweens } = this.engine;
    const { effects, gameControl } = this.game;
    // Two nodes share the movement: this one goes straight to the target, and the reticle inside
    // it strays by the offsets.
    const way = this.layer.addChild(new Container({ x: GameConfig.width / 2, y: GameConfig.height - 200 }));
    const [x, y] = wandering[0];
    const reticle = way.addChild(new Sprite({ texture: files.picture('main/reticle'), x, y, eventMode: 'none' }));
    const next = wandering.slice(1);
    const places = next.map(([x, y]) => ({ to: { x, y }, ms: WANDERS_EVERY_MS }));
    const sizes = next.map(([, , size]) => ({ to: { x: size, y: size }, ms: WANDERS_EVERY_MS }));
    tweens.to(way, { x: target.x, y: target.y }, WAY_MS);
    tweens.line(reticle, places);
    tweens.line(reticle.scale, sizes, { owner: reticle, done: () => tweens.breathe(reticle, [1.2, 1], PULSE_MS) });

    // Listener and timers are all kept under `way`, so they must go before it is destroyed.
    const remove = (): void => {
      effects.thrown.off(way);
      timers.clear(way);
      way.destroy({ children: true });
    };
    timers.everySteps(way, 1, () => !gameControl.monsterList.includes(thrower) && remove());
    effects.thrown.on(way, (throwing) => {
      if (throwing.thrower !== thrower) return;
      // Once thrown, the ice cream flies on without its thrower, so the check on the list ends and
      // only the flight time counts.
      timers.clear(way);
      timers.after(way, throwing.flightMs, remove);
    });
  }

  /** Its lower end goes first. */
  private fly(picture: string, { x, y }: Point, to: Point, ms: number): void {
    const { files, tweens } = this.engine;
    // Thrown straight down, from y 0 to y 100, the angle is -90 + 90 = 0 degrees and the picture
    // stays upright.
    const rotation = Math.atan2(y - to.y, x - to.x) + Math.PI / 2;
    const thing = new Sprite({ texture: files.picture(picture), x, y, rotation, eventMode: 'none' });
    this.layer.addChild(thing);
    tweens.to(thing, { x: to.x, y: to.y }, ms, { done: () => thing.destroy() });
  }

  private fall({ x, y }: Point, ms: number): void {
    const { engine, game } = this;
    const stone = new Sprite({ x, y: -300 });
    const player = game.framePlayers.create('starRock')!.play();
    this.layer.addChild(stone);
    engine.tweens.to(stone, { y }, ms, {
      ease: 'quadIn',
      // The stone has no texture of its own; the player's current frame is put on it as it falls.
      each: () => showFrame(engine, stone, player),
      done: () => {
        game.framePlayers.release(player);
        stone.destroy();
        engine.motion.play('quake', { scene: this.layer });
      },
    });
  }
}
