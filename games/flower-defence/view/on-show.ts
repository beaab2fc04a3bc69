import type { FigureSlot } from '#engine/controls/figure-slot';
import type { Engine } from '#engine/engine';
import type { Figure } from '#engine/figures/figure';
import type { BookPlace } from '../tables/rows';

/** What the player hasn't met yet is only a shape. Any lighter, and the face would show through. */
export const SHADOW = '#000000';

interface Look {
  readonly isKnown: boolean;
  readonly isStill?: boolean;
}

/** Puts a figure into its place on a card. The one that is there already stays. */
export function putOnShow(
  engine: Engine,
  slot: FigureSlot,
  name: string,
  [aside, up, scale]: BookPlace,
  { isKnown, isStill = false }: Look,
): void {
  const key = `${name} ${scale} ${isKnown}`;
  let figure = slot.figure as Figure | null;
  if (figure?.label !== key) {
    figure = engine.animations.figure(name);
    figure.label = key;
    slot.figure = figure;
    figure.scale.set(scale);
    figure.x += aside;
    figure.y -= up;
    figure.play('idle');
    // The best of a family stand before a light, which would blur their shape.
    if (!isKnown && name.startsWith('plant-')) figure.dress('root', null);
  }
  figure.head.rate = isStill ? 0 : 1;
  figure.tint = isKnown ? '#ffffff' : SHADOW;
}
