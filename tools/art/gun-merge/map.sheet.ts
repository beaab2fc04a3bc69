import { GROUND_PIECE, GROUND_SHARPNESS, mapPictures } from '../../../games/gun-merge/tables/map-pictures';
import { maps } from '../../../games/gun-merge/tables/rows/maps';
import { at } from '../kit/draw';
import { still } from '../kit/render';
import type { Piece, Sheet } from '../kit/sheet';
import { scenes } from './map/scenes';

/** What one can walk on: the blocks of a map hold it with this type. */
const WALKABLE = -1;

/** The ground of each map, cut into four. Their places come from the tables. */
const pieces = mapPictures.flatMap(({ set }, i) => {
  const { maps: parts, blocks } = maps[i]!;
  const corners = blocks.find(({ type }) => type === WALKABLE)!.points.map(({ x, y }) => [x, y] as const);
  const whole = still(scenes[set]!(corners), GROUND_SHARPNESS);
  return parts.map(({ name, x, y }): [string, Piece] => [
    `map/${name}.webp`,
    { svg: at([-x, -y], whole), w: GROUND_PIECE.width, h: GROUND_PIECE.height },
  ]);
});

export default {
  apart: true,
  scale: GROUND_SHARPNESS,
  quality: 62,
  pictures: Object.fromEntries(pieces),
} satisfies Sheet;
