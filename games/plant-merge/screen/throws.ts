/*
 * Turns four signals of the game's effects into short-lived display objects on one layer. Each
 * handler adds its own object, starts its movement and has it destroyed at the end, so nothing is
 * kept here between calls and several can be under way at once.
 */
import { type Container, Sprite } from 'pixi.js';
import { Label } from '#engine/controls/label';
import type { Engine } from '#engine/engine';
import type { Point } from '../places';
import type { PlantMerge } from '../plant-merge';
import { showFrame } from './monster-node';
import { wear } from './plant-node';

/** What flies over the field without hurting anybody by itself: ice cream, falling stones, the word over a kill. */
export class Throws {
  constructor(
    private readonly engine: Engine,
    private readonly game: PlantMerge,
    private readonly layer: Container,
  ) {
    const { effects } = game;
    effects.aimed.on(this, (_, target, ms) => this.aim(target, ms));
    effects.thrown.on(this, ({ from, target, flightMs }) => this.fly('main/bingqilin', from, target, flightMs));
    effects.fell.on(this, ({ x, y, fallMs }) => this.fall({ x, y }, fallMs));
    effects.killed.on(this, ({ x, y }) => this.shout(x, y - 90));
  }

  private aim({ x, y }: Point, ms: number): void {
    const reticle = this.add('main/reticle', { x: 320, y: 400 });
    this.engine.tweens.to(reticle, { x, y }, 2000, { ease: 'sineInOut' });
    // The glide takes 2000 ms whatever the delay is, and the reticle goes 900 ms after that delay:
    // with a delay of 2000 it rests on the target for the last 900.
    this.engine.timers.after(reticle, ms + 900, () => reticle.destroy());
  }

  /**
   * One full turn is spread over the whole flight, so a shorter throw spins faster.
   */
  private fly(picture: string, from: Point, to: Point, ms: number): void {
    const thing = this.add(picture, from);
    this.engine.tweens.to(thing, { x: to.x, y: to.y, angle: 360 }, ms, { done: () => thing.destroy() });
  }

  private fall({ x, y }: Point, ms: number): void {
    const { engine, game } = this;
    const stone = new Sprite({ x, y: -300 });
    // Each fall asks for its own player and has to give it back on landing.
    const player = game.framePlayers.create('starRock')!.play();
    this.layer.addChild(stone);
    engine.tweens.to(stone, { y }, ms, {
      ease: 'quadIn',
      // The steps of the fall also drive the animation: each one puts the player's present frame
      // on the stone.
      each: () => showFrame(engine, stone, player),
      done: () => {
        game.framePlayers.release(player);
        stone.destroy();
        engine.motion.play('quake', { scene: this.layer });
      },
    });
  }

  private shout(x: number, y: number): void {
    const word = new Label({ size: 44, fill: '#ff4a3a' }, '一击必杀');
    word.position.set(x, y);
    this.layer.addChild(word);
    this.engine.motion.play('payout', { label: word }, () => word.destroy({ children: true }));
  }

  private add(picture: string, { x, y }: Point): Sprite {
    const sprite = new Sprite({ x, y, eventMode: 'none' });
    wear(sprite, this.engine, picture);
    return this.layer.addChild(sprite);
  }
}
