/** The column `type` of the enemy table: how an enemy behaves. All others walk up to the hero and strike. */
export const ENEMY_TYPE = {
  /** Walks like the others, but comes out of the ground near the hero. */
  riser: 1,
  circler: 2,
  mineLayer: 3,
  sprinter: 4,
  bomber: 5,
  flyer: 6,
  thrower: 7,
  charger: 8,
  burner: 9,
} as const;
