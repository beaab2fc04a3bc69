/*
 * Moves three tinted sprites on endless looping paths. Each update adds to one shared clock, and
 * positions, wing beats and tilt are computed from it afresh, so no error builds up from frame to
 * frame.
 */
import { Container, Sprite } from 'pixi.js';
import type { Engine } from '#engine/engine';

/** Where each flies: the middle of its rounds, their width and height, and how long one takes. */
const rounds = [
  { tint: '#ffd23f', x: 190, y: 720, wide: 230, high: 90, seconds: 17 },
  { tint: '#ff9ac8', x: 470, y: 850, wide: 190, high: 110, seconds: 23 },
  { tint: '#9fd8ff', x: 330, y: 560, wide: 300, high: 70, seconds: 31 },
] as const;

const FLAPS_A_SECOND = 3.4;
const SIZE = 0.8;

/** They flutter about the garden. */
export class Butterflies {
  readonly layer = new Container({ label: 'butterflies', eventMode: 'none' });
  private readonly all: readonly Sprite[];
  private seconds = 0;

  constructor(engine: Engine) {
    const texture = engine.files.picture('scrap/butterfly');
    this.all = rounds.map(({ tint }) => this.layer.addChild(new Sprite({ texture, tint })));
  }

  update(ms: number): void {
    this.seconds += ms / 1000;
    this.all.forEach((butterfly, i) => {
      const { x, y, wide, high, seconds } = rounds[i]!;
      const way = (2 * Math.PI * this.seconds) / seconds + i;
      const flap = Math.sin(2 * Math.PI * FLAPS_A_SECOND * this.seconds + i);
      // The height swings twice per round, which bends the path into a figure of eight. After 4.25
      // s the first one is at its far right, x = 190 + 230 = 420.
      butterfly.position.set(x + wide * Math.sin(way), y + high * Math.sin(2 * way + i) - 5 * flap);
      // Only the width beats, between 0.36 and 1 times SIZE, so it never flips over.
      butterfly.scale.set(SIZE * (0.68 + 0.32 * flap), SIZE);
      butterfly.rotation = 0.5 * Math.cos(way);
    });
  }
}
