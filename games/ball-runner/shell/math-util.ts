import type { Random } from '#engine/seams/random';
import type { WallClock } from '#engine/seams/wall-clock';
import { twoDigits } from '#kit/words/clock-text';

/** Dice and dates, from the game's own chance and clock. */
export class MathUtil {
  constructor(
    private readonly chance: Random,
    private readonly clock: WallClock,
  ) {}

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

  presentNowTime(): string {
    return presentTime(this.clock.now());
  }
}

/** The local day of a time, as the saved record keeps it: 7 August 2019 is 2019087. */
export function presentTime(ms: number): string {
  const date = new Date(ms);
  return `${date.getFullYear()}${twoDigits(date.getMonth() + 1)}${date.getDate()}`;
}
