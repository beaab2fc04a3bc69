/*
 * Shows the page that belongs to the time of a play head, which is moved first, both in `play` and
 * in `step`.
 */
import { Sprite, type Texture } from 'pixi.js';
import { PlayHead, type PlayOptions } from '../time/play-head';

/** Pictures shown one after another. */
export class FlipBook extends Sprite {
  readonly head: PlayHead;

  constructor(
    private readonly pages: readonly Texture[],
    private readonly msEach = 100,
  ) {
    super(pages[0]);
    this.head = new PlayHead({ play: { ms: pages.length * msEach } });
  }

  play(options?: PlayOptions): void {
    this.head.play('play', options);
    this.turn();
  }

  step(ms: number): void {
    this.head.step(ms);
    // A listener to the head may have destroyed the book during the step.
    if (!this.destroyed) this.turn();
  }

  private turn(): void {
    // Four pages of 100 ms show page 2 at 250 ms; at 400 the result would be 4, so it is held at
    // 3.
    const page = this.pages[Math.min(this.pages.length - 1, Math.floor(this.head.ms / this.msEach))];
    if (!page || page === this.texture) return;
    this.texture = page;
    if (page.defaultAnchor) this.anchor.copyFrom(page.defaultAnchor);
  }
}
