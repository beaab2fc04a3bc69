import { BoxGeometry, BufferGeometry, Float32BufferAttribute, OctahedronGeometry, PlaneGeometry } from 'three';

/** Lies on the road instead of standing. */
const flat = (width: number, depth: number, rows = 1): BufferGeometry =>
  new PlaneGeometry(width, depth, 1, rows).rotateX(-Math.PI / 2);

/** Far beyond what can be seen on either side. */
const GROUND_WIDTH = 160;
const TILE = 100;
/** The ground's picture is so many lanes wide and long. Its outermost pixels go on to the sides. */
const PICTURE = 8;

/** A tile of ground. It has an edge at every lane's length: longer ones would cut through what lies on the bent road. */
export function groundTile(): BufferGeometry {
  const tile = flat(GROUND_WIDTH, TILE, TILE);
  const { position, uv } = tile.attributes;
  for (let i = 0; i < position!.count; i++) {
    uv!.setXY(i, position!.getX(i) / PICTURE + 0.5, -position!.getZ(i) / PICTURE);
  }
  return tile;
}

export const crate = (): BufferGeometry => new BoxGeometry(1, 1, 1);

export const tower = (): BufferGeometry => new BoxGeometry(5, 30, 5);

export const pad = (): BufferGeometry => flat(0.96, 0.96);

/** Stands on the pad. */
export const padLight = (): BufferGeometry => new PlaneGeometry(0.9, 1.5).translate(0, 0.75, 0);

export const shadow = (): BufferGeometry => flat(0.56, 0.56);

export const label = (): PlaneGeometry => new PlaneGeometry(2, 0.2);

/** A cut stone: a pointed body below a flat crown. */
export const diamond = (): BufferGeometry => new OctahedronGeometry(0.4).scale(0.85, 1, 0.85);

/** A blot with drops around it, 1 across. */
export function splat(): BufferGeometry {
  const corners = 48;
  const radius = (i: number): number => {
    const angle = (i / corners) * 2 * Math.PI;
    return 0.36 + 0.08 * Math.sin(5 * angle) + 0.05 * Math.sin(9 * angle + 1);
  };
  const points = [0, 0, 0];
  for (let i = 0; i < corners; i++) {
    const angle = (i / corners) * 2 * Math.PI;
    points.push(radius(i) * Math.cos(angle), 0, -radius(i) * Math.sin(angle));
  }
  const blot = new BufferGeometry();
  blot.setAttribute('position', new Float32BufferAttribute(points, 3));
  blot.setAttribute(
    'normal',
    new Float32BufferAttribute(
      points.map((_, i) => (i % 3 === 1 ? 1 : 0)),
      3,
    ),
  );
  blot.setAttribute('uv', new Float32BufferAttribute(new Float32Array((points.length / 3) * 2), 2));
  blot.setIndex(Array.from({ length: corners }, (_, i) => [0, i + 1, ((i + 1) % corners) + 1]).flat());
  return blot;
}
