/** All games run at this pace, whatever the display. */
export const STEP_MS = 1000 / 60;
