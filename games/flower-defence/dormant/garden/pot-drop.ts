export const EPotDropType = { GardenSeed: 1, GardenDecorate: 2, GardenExp: 3, Gold: 4, Diam: 5 } as const;
export type EPotDropType = (typeof EPotDropType)[keyof typeof EPotDropType];

/** Something for the garden that was drawn. */
export interface PotDropStruct {
  readonly type: EPotDropType;
  readonly cnt: number;
  /** Which seed or decoration it is. */
  readonly id?: number;
}
