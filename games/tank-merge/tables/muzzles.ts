import { pictureOf } from './attacks';

type Muzzles = readonly (readonly [x: number, y: number])[];

/** Where each picture's barrels end while they point up, seen from their joint. */
const muzzles: readonly Muzzles[] = [
  [[0, -31]],
  [[0, -40]],
  [
    [-14, -40],
    [14, -40],
  ],
  [[0, -46]],
  [
    [-21, -42],
    [21, -42],
    [0, -51],
  ],
  [[0, -31]],
  [[0, -40]],
  [
    [-14, -40],
    [14, -40],
  ],
  [[0, -46]],
  [
    [-21, -42],
    [21, -42],
    [0, -51],
  ],
  [[0, -31]],
  [[0, -39]],
  [
    [-13, -39],
    [13, -39],
  ],
  [[0, -45]],
  [
    [-20, -41],
    [20, -41],
    [0, -50],
  ],
  [[0, -29]],
  [[0, -36]],
  [
    [-13, -37],
    [13, -37],
  ],
  [[0, -42]],
  [
    [-19, -38],
    [19, -38],
    [0, -47],
  ],
  [[0, -31]],
  [[0, -40]],
  [
    [-14, -40],
    [14, -40],
  ],
  [[0, -46]],
  [
    [-21, -42],
    [21, -42],
    [0, -51],
  ],
];

export const muzzlesOf = (level: number): Muzzles => muzzles[pictureOf(level) - 1]!;
