/** One shot of an attack: after so many milliseconds, from which barrel, with which share of the damage. */
export interface Shot {
  readonly at: number;
  readonly muzzle: number;
  readonly share: number;
}

export interface Attack {
  /** It must be over before the next one may begin, or that one is lost. */
  readonly ms: number;
  readonly shots: readonly Shot[];
}

/** Milliseconds from one attack to the next, by level. */
export const pauses: readonly number[] = [
  250, 375, 500, 375, 375, 250, 225, 200, 175, 250, 225, 200, 175, 375, 375, 250, 225, 200, 175, 500, 500, 375, 250,
  125, 175, 500, 250, 375, 375, 250, 150, 125, 375, 625, 250, 187.5, 250, 250, 150, 250, 375, 250, 300, 275, 325, 375,
  250, 250, 250, 250,
];
const REST = 20;

/** Barrels of the five plants of a family. */
const BARRELS = [1, 1, 2, 1, 3];

/**
 * What an attack does of the damage in its table, by level. Players who rise with the recommended power have close
 * fights then, and hardly ever lose a line: `tools/balance/tank-merge.ts` tells.
 */
const SHARES = [1, 1, 1, 1, 1, 1, 0.7, 0.45, 0.38, 0.42, 0.4, 0.43, 0.57, 0.65, 0.65, 0.65, 0.47];
const LATER = 0.6;
/** From here on it rises to all of it, and the last level does even more, or the last boss fights couldn't be won. */
const RISES = 30;
const LAST_SHARE = 2.5;

function shareOf(level: number): number {
  if (level === pauses.length) return LAST_SHARE;
  return SHARES[level - 1] ?? Math.min(1, LATER + Math.max(0, level - RISES) / 25);
}

/** What each level's attack does: its barrels fire one after the other. Rules read it, and figures are drawn from it. */
export const attacks: readonly Attack[] = pauses.map((pause, index) => {
  const ms = pause - REST;
  const count = BARRELS[index % BARRELS.length]!;
  const whole = shareOf(index + 1);
  const shots = Array.from({ length: count }, (_, muzzle) => ({
    at: Math.round((muzzle * ms * 0.5) / count),
    muzzle,
    share: whole / count,
  }));
  return { ms, shots };
});
