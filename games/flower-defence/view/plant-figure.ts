/*
 * Makes the figure of a plant from its level, already idling and deaf to taps.
 */
import type { Engine } from '#engine/engine';
import type { Figure } from '#engine/figures/figure';

export function picturedPlant(engine: Pick<Engine, 'animations'>, level: number): Figure {
  const figure = engine.animations.figure(`plant-${level}`);
  figure.eventMode = 'none';
  figure.play('idle');
  return figure;
}
