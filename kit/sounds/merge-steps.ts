/** They leave the melody of a merge in the music's key. */
const STEPS = [0, 5, 7, 12] as const;

/** Semitones: the better what a merge makes, the higher it sounds. After four levels another round begins below. */
export const mergeSteps = (level: number): number => STEPS[(level - 1) % STEPS.length]!;
