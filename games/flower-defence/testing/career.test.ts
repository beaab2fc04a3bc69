/*
 * Plays whole careers in simulated time and checks how fast a player gets on. A Gardener yields a
 * step for each level that is left behind, with the minutes played and the losses on that level,
 * and the tests compare these with bounds.
 */
import { expect, it } from 'vitest';
import { Gardener } from './gardener';
import { SteppedGame } from './stepped-game';

it('lets a patient player win the tenth level after 15 to 30 minutes, the same way for the same chance', () => {
  // The same seed twice: the second career must equal the first step by step.
  const careers = [3, 3].map((seed) => {
    const steps = [];
    for (const step of new Gardener(seed).career(30)) {
      steps.push(step);
      if (step.level === 10) break;
    }
    return steps;
  });
  const [steps] = careers;
  expect(steps!.at(-1)).toMatchObject({ level: 10 });
  expect(steps!.at(-1)!.at).toBeGreaterThan(15);
  // Losses are counted anew for each level, so this bounds the hardest level and not the whole
  // career.
  expect(Math.max(...steps!.map(({ losses }) => losses))).toBeLessThan(5);
  expect(careers[1]).toEqual(steps);
});

it('lets a player who takes all rewards win the tenth level sooner, but not at once', () => {
  const minutes = [undefined, 'all' as const].map((takes) => {
    for (const { level, at } of new Gardener(2, takes).career(30)) if (level === 10) return at;
    // Without a win the result is infinite, and a player who takes all then fails the comparison
    // below.
    return Number.POSITIVE_INFINITY;
  });
  expect(minutes[1]).toBeLessThan(minutes[0]!);
  expect(minutes[1]).toBeGreaterThan(10);
});

/** Plants from the best one down. */
const downFrom = (best: number) => Object.fromEntries(Array.from({ length: 10 }, (_, plot) => [plot, best - plot]));

it('brings something new every few minutes of the third hour, and keeps one plant on the buy button', () => {
  const plantsCount = Object.fromEntries(Array.from({ length: 20 }, (_, index) => [index + 1, 8]));
  const player = { maxPlantLevel: 23, plantsCount };
  const gardener = new Gardener(2, 'free', { level: 26, plants: downFrom(23), player });
  // Only the play matters here, so the steps are dropped. The loop ends with the first level won
  // after minute 45, or after 60 minutes.
  for (const { at } of gardener.career(60)) if (at > 45) break;
  expect(gardener.longestWait).toBeLessThan(12);
  expect(gardener.boughtAgain).toBeGreaterThan(0.85);
});

it('brings a record from easier days up to its level, once', () => {
  const player = { maxPlantLevel: 17, hasCaughtUp: undefined };
  const gardener = new Gardener(1, undefined, { level: 27, plants: downFrom(17), player });
  const { engine, game } = gardener.stepped;
  const best = game.player.GetMaxUnlockPlantLevel();
  // If no level is won within 15 minutes the generator ends without a value, and this fails.
  expect(gardener.career(15).next().value).toMatchObject({ level: 27 });
  // The second game starts from a copy of the storage, so the record has to be written first.
  game.gameMgr.writeNow();
  const later = new SteppedGame({ storage: engine.storage.copy() }).game;
  expect(later.player.GetMaxUnlockPlantLevel()).toBe(best);
});
