/**
 * Factors that turn radians into degrees and back when multiplied.
 */
export const Math_Rad2Deg = 57.295780490442965;
export const Math_Deg2Rad = 0.01745329251993889;
