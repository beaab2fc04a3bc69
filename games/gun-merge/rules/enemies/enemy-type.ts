/** What rules ask for of the column `type` in the enemy table. `behave.ts` has all of them. */
export const ENEMY_TYPE = {
  /** Walks like most, but comes out of the ground near the hero. */
  riser: 1,
  sprinter: 4,
  flyer: 6,
  charger: 8,
  burner: 9,
} as const;
