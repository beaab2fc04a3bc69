import { BufferGeometry, Float32BufferAttribute, PlaneGeometry } from 'three';

type Corner = readonly [x: number, y: number, z: number, u: number, v: number];

/** Half as wide as a house and as the shop at its foot, and how high the shop is. */
const [HOUSE, SHOP] = [2.5, 2.8];
export const SHOP_HEIGHT = 2.9;

/** What stands on a square and looks alike from all four sides, but for its picture. Sides are given as one sees them. */
function squarely(sides: (turn: number) => readonly (readonly Corner[])[]): BufferGeometry {
  const points: number[] = [];
  const spots: number[] = [];
  for (let turn = 0; turn < 4; turn++) {
    const [cos, sin] = [[1, 0, -1, 0][turn]!, [0, 1, 0, -1][turn]!];
    for (const [first, ...rest] of sides(turn)) {
      for (let i = 1; i < rest.length; i++) {
        for (const [x, y, z, u, v] of [first!, rest[i - 1]!, rest[i]!]) {
          points.push(x * cos + z * sin, y, z * cos - x * sin);
          spots.push(u, v);
        }
      }
    }
  }
  const solid = new BufferGeometry();
  solid.setAttribute('position', new Float32BufferAttribute(points, 3));
  solid.setAttribute('uv', new Float32BufferAttribute(spots, 2));
  solid.computeVertexNormals();
  return solid;
}

/** A side that rises from one height and distance to another, with its part of the picture. */
const side = (
  [low, near, wide]: readonly [number, number, number],
  [high, far, narrow]: readonly [number, number, number],
  [left, bottom, right, top]: readonly [number, number, number, number],
): readonly Corner[] => {
  const lean = ((right - left) * (1 - narrow / wide)) / 2;
  return [
    [-wide, low, near, left, bottom],
    [wide, low, near, right, bottom],
    [narrow, high, far, right - lean, top],
    [-narrow, high, far, left + lean, top],
  ];
};

/** 30 high around its middle; its picture shows half of that. */
export const house = (): BufferGeometry =>
  squarely(() => [side([-15, HOUSE, HOUSE], [15, HOUSE, HOUSE], [0, 0, 1, 2])]);

const EAVES = HOUSE + 0.35;
const gutter = [
  side([0, HOUSE, HOUSE], [0, EAVES, EAVES], [0, 0.02, 1, 0.04]),
  side([0, EAVES, EAVES], [0.45, EAVES, EAVES], [0, 0, 1, 0.2]),
];

/** Tiles around a chimney's stump. */
export const pointedRoof = (): BufferGeometry =>
  squarely(() => [
    ...gutter,
    side([0.45, EAVES, EAVES], [2.3, 0.8, 0.8], [0, 0.22, 1, 1]),
    side([2.3, 0.8, 0.8], [3, 0.8, 0.8], [0, 0, 1, 0.2]),
  ]);

/** With a tank of water on it. */
export const flatRoof = (): BufferGeometry =>
  squarely(() => [
    ...gutter,
    side([0.45, EAVES, EAVES], [0.45, 1, 1], [0, 0.02, 1, 0.04]),
    side([0.45, 1, 1], [1.7, 1, 1], [0, 0.24, 1, 0.6]),
    side([1.7, 1.15, 1.15], [2.2, 0.01, 0.01], [0, 0, 1, 0.2]),
  ]);

/** Four shops around a house, each with an awning. They share a picture: fronts below, awnings above. */
export const shops = (): BufferGeometry =>
  squarely((turn) => {
    const [left, right] = [turn / 4, (turn + 1) / 4];
    return [
      side([0, SHOP, SHOP], [SHOP_HEIGHT, SHOP, SHOP], [left, 0, right, 0.75]),
      side([SHOP_HEIGHT, SHOP, SHOP], [SHOP_HEIGHT, HOUSE, HOUSE], [left, 0.735, right, 0.745]),
      side([1.62, SHOP + 0.7, SHOP - 0.3], [2.1, SHOP, SHOP - 0.3], [left, 0.77, right, 1]),
    ];
  });

/** A lamp or a sign on its post. */
export const post = (): BufferGeometry => new PlaneGeometry(1.6, 3.2).translate(0, 1.6, 0);
