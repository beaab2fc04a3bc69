/*
 * Turns the drawn map pictures into the rows of the map tables. Each picture set yields four
 * ground pieces, one tile for each place where an object stands, and outlines for walking: the
 * walkable area first, then a ring around each object.
 */
import { GROUND, GROUND_PIECE, GROUND_SHARPNESS, type MapObject, mapPictures, OBJECT_SHARPNESS } from '../map-pictures';
import type { MapBlock, MapPiece, MapTile, Point } from '../records';

export interface MapRows {
  id: number;
  maps: MapPiece[];
  tiles: MapTile[];
  blocks: MapBlock[];
}

/**
 * Ids come from the order of mapPictures. The helpers below must stay function declarations, as
 * this runs before their lines are reached.
 */
export const maps: readonly MapRows[] = mapPictures.map(({ set, b1, b2, walkable }, i) => ({
  id: i + 1,
  maps: ground(set),
  tiles: [...tiles(`${set}_b1`, b1), ...tiles(`${set}_b2`, b2)],
  blocks: [{ type: -1, points: walkable }, ...feet(b1), ...feet(b2)],
}));

/** Four pictures, from the top left to the bottom right. */
function ground(set: string): MapPiece[] {
  const { width, height } = GROUND_PIECE;
  return [0, 1, 2, 3].map((i) => ({
    name: `${set}_0${i + 1}`,
    x: GROUND.left + (i % 2) * width,
    y: GROUND.top + Math.floor(i / 2) * height,
    pivotX: 0,
    pivotY: 0,
    sx: 1 / GROUND_SHARPNESS,
    sy: 1 / GROUND_SHARPNESS,
    zOrder: -10000,
  }));
}

/**
 * The pivot is counted in the picture's own finer pixels, hence times the sharpness; the scale
 * then shrinks the picture back to map size.
 */
function tiles(name: string, { foot, places }: MapObject): MapTile[] {
  const [pivotX, pivotY] = [foot[0] * OBJECT_SHARPNESS, foot[1] * OBJECT_SHARPNESS];
  const scale = 1 / OBJECT_SHARPNESS;
  return places.map(({ x, y }) => ({ name, type: 0, x, y, pivotX, pivotY, sx: scale, sy: scale }));
}

/** Ellipses of eight corners, a little larger than the object's own foot. */
function feet({ blocks: [wide, deep], places }: MapObject): MapBlock[] {
  const room = 10;
  const corner = ({ x, y }: Point, i: number): Point => ({
    x: Math.round(x + (wide + room) * Math.cos((i * Math.PI) / 4)),
    y: Math.round(y + (deep + room) * Math.sin((i * Math.PI) / 4)),
  });
  return places.map((place) => ({ type: 0, points: Array.from({ length: 8 }, (_, i) => corner(place, i)) }));
}
