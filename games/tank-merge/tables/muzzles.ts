type Muzzles = readonly (readonly [x: number, y: number])[];
type Family = readonly [Muzzles, Muzzles, Muzzles, Muzzles, Muzzles];

/** Where the barrels of a family's five plants end while they point up, seen from their joint. */
const usual: Family = [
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
const durians: Family = [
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
];
const melons: Family = [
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
];

const muzzles = [usual, usual, durians, melons, usual, usual, usual, usual, usual, usual].flat();

export const muzzlesOf = (level: number): Muzzles => muzzles[level - 1]!;
