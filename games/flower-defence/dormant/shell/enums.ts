// Numbers that stand for kinds, and that no code needs.

/** Cells of a map made of squares. */
export const EnumMapGrid = {
  Start: 0,
  Block: 1,
  Tower: 2,
  Wall1: 3,
  Wall2: 4,
  Road1: 5,
  Road2: 6,
  Road3: 7,
  HasTower: 8,
  End: 100,
} as const;
export type EnumMapGrid = (typeof EnumMapGrid)[keyof typeof EnumMapGrid];

export const EGardenItemType = { Decorat: 1, GardenBG: 2, GemJar: 3 } as const;
export const EOrderType = { Invalid: -1, Share: 0, Ad: 1 } as const;
export const EOpenLevel = { Invalid: -1, High: 0, Middle: 1, Low: 2 } as const;
export const EItemType = { coin: 'coin', gem: 'gem', plant: 'plant', speedUp: 'speedup', drone: 'drone' } as const;
export const EPotDropType = { GardenSeed: 1, GardenDecorate: 2, GardenExp: 3, Gold: 4, Diam: 5 } as const;

/** Something that falls out of a garden plant. */
export interface PotDropStruct {
  readonly type: (typeof EPotDropType)[keyof typeof EPotDropType];
  readonly cnt: number;
  readonly id?: number;
}
