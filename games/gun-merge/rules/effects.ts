import type { Point } from '../tables/records';

export interface EffectOptions {
  scale?: number;
  /** How long it is seen; otherwise as long as its first clip lasts. */
  ms?: number;
  zIndex?: number;
  angle?: number;
}

/** What flares up during a fight and is gone. The view shows it; none of it changes what happens. */
export interface Effects {
  /** Plays an effect once. */
  play(name: string, x: number, y: number, options?: EffectOptions): void;
  /** A word or mark that springs up: a critical hit, a dodge. */
  pop(name: string, x: number, y: number): void;
  /** A coin or diamond springs up, waits for so many milliseconds in all, and flies to its counter. */
  spill(kind: 'coin' | 'diamond', from: Point, size: number, delay: number): void;
  showRage(seconds: number): void;
  showFrost(): void;
  /** A blow that the player feels. */
  shake(movement: 'quake' | 'jolt'): void;
  /** Slow motion for a great moment. Rules see the same steps. */
  stretch(): void;
  /** A battle begins: whatever still flares belongs to the demonstration, and often to another ground. */
  sweep(): void;
}

const nothing = (): void => {};

/** For a fight without a screen. */
export const noEffects: Effects = {
  play: nothing,
  pop: nothing,
  spill: nothing,
  showRage: nothing,
  showFrost: nothing,
  shake: nothing,
  stretch: nothing,
  sweep: nothing,
};
