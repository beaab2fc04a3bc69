/** The enemy that a stage introduces, from stage 1 on. */
const normal = [13, 16, 14, 3, 19, 1, 18, 5, 2, 15, 4, 23, 12, 11, 6, 24, 21, 25];
const boss: Readonly<Record<number, number>> = { 4: 9, 7: 8, 10: 10, 13: 7 };

/** Its id, 0 for none. */
export const newEnemyOf = (stage: number, mode: number): number => (mode === 0 ? normal[stage - 1] : boss[stage]) ?? 0;
