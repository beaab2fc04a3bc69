/*
 * Puts three animals into the garden that take no touches. Frog and snail stay where the table
 * puts them, while the butterfly runs two tweens at once: one on its scale for the wings, one on
 * its position for the flight. Each flight starts the next when it is done, so nothing outside has
 * to drive it.
 */
import { Container, Sprite } from 'pixi.js';
import type { Engine } from '#engine/engine';
import { RandomBetween } from '../../../shell/math-utils';

/** Milliseconds that the butterfly needs for a pixel. */
const PACE = 10;
const FLAP_MS = 160;

const sitting = [
  { picture: 'garden/Frog', x: 645, y: 326, turned: 1 },
  { picture: 'garden/Snail', x: 100, y: 280, turned: -1 },
] as const;

/** A frog, a snail, and a butterfly that is never content with its place. */
export class Animals extends Container {
  private readonly butterfly: Sprite;

  constructor(private readonly engine: Engine) {
    super({ label: 'animals', eventMode: 'none' });
    for (const { picture, x, y, turned } of sitting) {
      const animal = this.addChild(this.animal(picture, 0.8));
      animal.position.set(x, y);
      // Multiplied, not set, to keep the size: -1 turns 0.8 into -0.8, a mirrored picture.
      animal.scale.x *= turned;
    }
    this.butterfly = this.addChild(this.animal('garden/Butterfly', 0.6));
    this.butterfly.position.copyFrom(this.somewhere);
    const [open, closed] = [0.6, 0.2].map((x) => ({ to: { x }, ms: FLAP_MS }));
    // Narrowing and widening take 160 ms each, so one beat of the wings lasts 320 ms.
    engine.tweens.line(this.butterfly.scale, [closed!, open!], { loop: true });
    this.fly();
  }

  private fly(): void {
    const { x, y } = this.somewhere;
    const { butterfly } = this;
    // Time grows with distance, so the speed stays the same: 300 across and 400 down are 500
    // pixels, or 5000 ms.
    const ms = Math.floor(PACE * Math.hypot(x - butterfly.x, y - butterfly.y));
    this.engine.tweens.to<Sprite>(butterfly, { x, y }, ms, { done: () => this.fly() });
  }

  /**
   * Each read gives another random point, so both coordinates must come from a single read.
   */
  private get somewhere(): { readonly x: number; readonly y: number } {
    const { random, stage } = this.engine;
    return { x: RandomBetween(random, stage.width), y: RandomBetween(random, stage.height) };
  }

  private animal(picture: string, scale: number): Sprite {
    return new Sprite({ texture: this.engine.files.picture(picture), anchor: 0.5, scale });
  }
}
