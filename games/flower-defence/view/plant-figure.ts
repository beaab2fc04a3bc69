import type { Engine } from '#engine/engine';
import type { Figure } from '#engine/figures/figure';

/** So many levels have figures of their own. Those above borrow one, in other colours. */
const DRAWN = 16;
const tints = ['#ffffff', '#ffc9e4', '#bfe0ff', '#ffe9a0'];

export function picturedPlant(engine: Engine, level: number): Figure {
  const figure = engine.animations.figure(`plant-${((level - 1) % DRAWN) + 1}`);
  figure.tint = tints[Math.floor((level - 1) / DRAWN) % tints.length]!;
  figure.eventMode = 'none';
  figure.play('idle');
  return figure;
}
