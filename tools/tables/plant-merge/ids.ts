/** Four levels of a kind make a family; its bullets' ids end in 01 to 04. */
export const familyOf = (level: number): number => Math.ceil(level / 4);
export const placeOf = (level: number): number => ((level - 1) % 4) + 1;

const shell = (base: number, level: number): number => base + 100 * familyOf(level) + placeOf(level);

/** The bullet that a plant of this level fires. */
export const shellId = {
  single: (level: number): number => shell(10000, level),
  buff: (level: number): number => shell(30000, level),
  /** The first family's bullets came in two pairs, which moved all others up. */
  range: (level: number): number =>
    level <= 4 ? 20000 + 100 * Math.ceil(level / 2) + ((level - 1) % 2) + 1 : shell(20100, level),
};

/** The burst that such a bullet sets off. The ids 9 to 12 were taken. */
export const burstId = (level: number): number => (level <= 8 ? level : level + 4);
