/*
 * Plays whole careers with a simulated player and holds the tables to limits in minutes of play. A
 * career ends by itself at the first level that isn't won, so a last step with the wanted level
 * also proves all levels before it.
 */
import { describe, expect, it } from 'vitest';
import { type CareerStep, career } from '../testing/career';
import { worthOf } from '../testing/worth';

/** The levels up to this one, or up to the one that held a player up for longer than a day. */
function play(levels: number, videos: boolean): CareerStep[] {
  const steps: CareerStep[] = [];
  for (const step of career({ seed: 1, videos })) {
    steps.push(step);
    if (step.level === levels) break;
  }
  return steps;
}

describe('the balance', () => {
  it('lets anybody win the first ten levels without a video, and soon', () => {
    const steps = play(10, false);
    expect(steps.at(-1)).toMatchObject({ level: 10, isWon: true, videos: 0 });
    expect(steps.at(-1)!.at).toBeLessThan(30);
  });

  it('leads past level 30 with videos, through no wall', () => {
    const steps = play(32, true);
    expect(steps.at(-1)).toMatchObject({ level: 32, isWon: true });
    // Minutes for a single level, defeats included: half of what a career allows before it gives
    // up.
    expect(Math.max(...steps.map(({ took }) => took))).toBeLessThan(20);
  });

  it.each([
    ['shooter', 10100],
    ['area plant', 10200],
  ])('makes every merge a gain, also where another kind of %s begins', (_, base) => {
    // Kinds change after each fourth level: 10104 is compared with 10105, then 10108 with 10109,
    // up to 10128 with 10129.
    for (let last = 4; last <= 28; last += 4) {
      expect(worthOf(base + last + 1), `plant ${base + last + 1}`).toBeGreaterThan(1.04 * worthOf(base + last));
    }
  });
});
