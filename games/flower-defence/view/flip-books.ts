interface FlipBookPlan {
  /** How many pictures it has. */
  readonly count: number;
  readonly msEach: number;
}

const book = (count: number, msEach = 50): FlipBookPlan => ({ count, msEach });

/** Short effects, picture by picture: `hit/0`, `hit/1` and so on. */
export const flipBooks = {
  /** Plants: one is new, and one is in a frenzy. */
  born: book(10),
  violent: book(8),

  // Zombies.
  hit: book(5),
  crit: book(6, 60),
  specialHit1: book(6),
  specialHit2: book(6, 60),
  dead: book(10),
  ice: book(6, 80),
  circ: book(8, 87.5),
  Treasure_blast: book(10, 40),

  // What the fire hydrant and the popcorn machine shoot.
  specialAtk1: book(9),
  specialAtk2: book(9, 25),

  // Results.
  fireworks1: book(10, 65),
  fireworks2: book(10, 65),
  fireworks3: book(10, 65),
  bossFail: book(8, 65),
} as const satisfies Readonly<Record<string, FlipBookPlan>>;

export type FlipBookName = keyof typeof flipBooks;
