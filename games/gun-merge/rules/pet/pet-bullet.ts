/** What a pet sends out: a thing that it throws, or a bomb that it calls. */
export interface PetBullet {
  /** Returns whether it is still there. */
  step(dt: number): boolean;
  destroy(): void;
}
