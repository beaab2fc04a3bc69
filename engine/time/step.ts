/** All games run at this pace, whatever the display. */
export const STEP_MS = 1000 / 60;

/** Six steps of 1/60 s are 0.1 s, though their sum falls short of it: times this close are the same. */
export const CLOSE = 1e-6;
