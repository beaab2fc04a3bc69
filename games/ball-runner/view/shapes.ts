import { BufferGeometry, Float32BufferAttribute, PlaneGeometry } from 'three';
import { GROUND } from './pictures/grounds';
import { PLATE } from './pictures/names';

/** Lies on the road instead of standing. */
export const flat = (width: number, depth = width, rows = 1): BufferGeometry =>
  new PlaneGeometry(width, depth, 1, rows).rotateX(-Math.PI / 2);

/** Far beyond what can be seen on either side. */
const GROUND_WIDTH = 160;
const TILE = 100;
/**
 * A tile of ground. The outermost pixels of its picture go on to the sides. It has an edge at every lane's length:
 * longer ones would cut through what lies on the bent road.
 */
export function groundTile(): BufferGeometry {
  const tile = flat(GROUND_WIDTH, TILE, TILE);
  const { position, uv } = tile.attributes;
  for (let i = 0; i < position!.count; i++) {
    uv!.setXY(i, position!.getX(i) / GROUND.wide + 0.5, -position!.getZ(i) / GROUND.long);
  }
  return tile;
}

/** Stands on the pad. */
export const padLight = (): BufferGeometry => new PlaneGeometry(1, 2.2).translate(0, 1.1, 0);

export const label = (): PlaneGeometry => new PlaneGeometry(PLATE.width, PLATE.height);

/** A cut stone of six sides: a flat table, a slanting crown, a pointed foot. Each facet has one shade of its picture. */
export function diamond(): BufferGeometry {
  const sides = 6;
  const rim = (i: number, radius: number, y: number): number[] => {
    const angle = ((i + 0.5) / sides) * 2 * Math.PI;
    return [radius * Math.sin(angle), y, radius * Math.cos(angle)];
  };
  const points: number[] = [];
  const shades: number[] = [];
  const facet = (shade: number, ...corners: number[][]): void => {
    points.push(...corners.flat());
    shades.push(...corners.flatMap(() => [shade, 0.5]));
  };
  for (let i = 0; i < sides; i++) {
    const [table, nextTable] = [rim(i, 0.24, 0.3), rim(i + 1, 0.24, 0.3)];
    const [girdle, nextGirdle] = [rim(i, 0.42, 0.12), rim(i + 1, 0.42, 0.12)];
    facet(0.94, [0, 0.3, 0], table, nextTable);
    facet((i + 2.5) / 8, table, girdle, nextTable);
    facet((i + 3.2) / 8, nextTable, girdle, nextGirdle);
    facet((5.5 - i) / 8, girdle, [0, -0.4, 0], nextGirdle);
  }
  const stone = new BufferGeometry();
  stone.setAttribute('position', new Float32BufferAttribute(points, 3));
  stone.setAttribute('uv', new Float32BufferAttribute(shades, 2));
  stone.computeVertexNormals();
  return stone;
}
