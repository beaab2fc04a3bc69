import { Container, Sprite } from 'pixi.js';
import type { Engine } from '#engine/engine';
import { attacks } from '../tables/attacks';
import { plantFigures, STEM } from '../view/tank-node';

/** The tint of a plant that one can't have yet. */
export const SILHOUETTE = '#1d2c4c';

/** Where a large picture's plant stands, from its upper edge to its lower one. */
const FOOT = 140 / 158;

/** A plant for a page: it stands on its origin, and belongs to no field. */
export function portrait(engine: Pick<Engine, 'animations'>, level: number): Container {
  const node = new Container({ label: `plant${level}`, eventMode: 'none' });
  for (const figure of plantFigures(engine, level)) {
    figure.y = -STEM;
    node.addChild(figure);
  }
  return node;
}

const file = (level: number): string => `portrait/${level}@3.6x.webp`;

/** Has the large picture at hand before the plant is new. */
export function expectPlant({ files }: Pick<Engine, 'files'>, level: number): void {
  if (level <= attacks.length) void files.load([file(level)]);
}

/** The same much larger, for the moment in which it is new. Where its picture hasn't come, it is a little blurred. */
export function largePortrait(engine: Engine, level: number): Container {
  const { files, tweens } = engine;
  if (!files.has(file(level))) return portrait(engine, level);
  const node = new Container({ label: `plant${level}`, eventMode: 'none' });
  const plant = new Sprite({ texture: files.picture(file(level)), anchor: { x: 0.5, y: FOOT } });
  node.addChild(plant);
  // It breathes.
  tweens.line<{ x: number; y: number }>(
    plant.scale,
    [
      { to: { x: 0.98, y: 1.03 }, ms: 900, ease: 'sineInOut' },
      { to: { x: 1, y: 1 }, ms: 900, ease: 'sineInOut' },
    ],
    { loop: true, owner: plant },
  );
  return node;
}
