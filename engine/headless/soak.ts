/** Minutes that a simulated child plays in the test of a whole game: few each time, many with `npm run soak`. */
export const soakMinutes = Number(process.env.SOAK_MINUTES ?? 3);

/** Added to the seeds of all children: with another number others play. */
export const soakSeed = Number(process.env.SOAK_SEED ?? 0);
