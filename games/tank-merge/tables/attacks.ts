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
const PAUSES = [
  250, 375, 500, 375, 375, 250, 225, 200, 175, 250, 225, 200, 175, 375, 375, 250, 225, 200, 175, 500, 500, 375, 250,
  125, 175, 500, 250, 375, 375, 250, 150, 125, 375, 625, 250, 187.5, 250, 250, 150, 250, 375, 250, 300, 275, 325, 375,
  250, 250, 250, 250,
];
const REST = 20;

/** Barrels of the five plants of a family. */
const BARRELS = [1, 1, 2, 1, 3];

/** The last level does more than its table says, or nobody could win the last boss fight. */
const LAST_SHARE = 2.5;

/** What each level's attack does: its barrels fire one after the other. Rules read it, and figures are drawn from it. */
export const attacks: readonly Attack[] = PAUSES.map((pause, index) => {
  const ms = pause - REST;
  const count = BARRELS[index % BARRELS.length]!;
  const whole = index === PAUSES.length - 1 ? LAST_SHARE : 1;
  const shots = Array.from({ length: count }, (_, muzzle) => ({
    at: Math.round((muzzle * ms * 0.5) / count),
    muzzle,
    share: whole / count,
  }));
  return { ms, shots };
});
