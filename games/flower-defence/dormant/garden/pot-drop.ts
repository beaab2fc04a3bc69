/**
 * Numbers the kinds of drop, as values and as a type.
 */
export const EPotDropType = { GardenSeed: 1, GardenDecorate: 2, GardenExp: 3, Gold: 4, Diam: 5 } as const;
export type EPotDropType = (typeof EPotDropType)[keyof typeof EPotDropType];
