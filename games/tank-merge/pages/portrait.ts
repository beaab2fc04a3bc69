import { Container } from 'pixi.js';
import type { Clockwork } from '#engine/time/clockwork';
import { plantFigures } from '../view/tank-node';

/** So high above its foot a plant's barrel turns. */
const JOINT = 68;

/** A plant for a page: it stands on its origin, and belongs to no field. */
export function portrait(clock: Pick<Clockwork, 'animations'>, level: number): Container {
  const node = new Container({ label: `plant${level}`, eventMode: 'none' });
  for (const figure of plantFigures(clock, level)) {
    figure.y = -JOINT;
    node.addChild(figure);
  }
  return node;
}
