import type { Random } from '#engine/seams/random';

/** Dice of the game's own chance. */
export class MathUtil {
  constructor(private readonly chance: Random) {}

  random(from: number, to: number): number {
    return from + this.chance() * (to - from);
  }

  /** A whole number, both ends included. */
  randomInt(from: number, to: number): number {
    return Math.floor(from + this.chance() * (to - from + 1));
  }

  pick<T>(choices: readonly T[]): T {
    return choices[this.randomInt(0, choices.length - 1)]!;
  }
}
