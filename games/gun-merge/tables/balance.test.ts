/*
 * Plays a simulated career from a fixed seed and checks its pace. Both tests read the steps that
 * play collects, above all the last one, which shows how far the run came.
 */
import { expect, it } from 'vitest';
import { type CareerOptions, type CareerStep, career } from '../testing/career';
import { newBattle } from '../testing/new-battle';

/** The battles up to the tenth stage, or up to the one that a player couldn't win. */
function play(options?: CareerOptions): CareerStep[] {
  const steps: CareerStep[] = [];
  for (const step of career(newBattle({ seed: 1 }), options)) {
    // The step beyond stage 10 is dropped before the push, so a career that gets that far ends its
    // list within the first ten stages.
    if (step.stage > 10) break;
    steps.push(step);
  }
  return steps;
}

it('lets an average player rise fast, and win the first stages at once', () => {
  const steps = play();
  expect(steps.at(-1)).toMatchObject({ stage: 10, isWon: true });
  expect(steps.at(-1)!.at).toBeLessThan(60);
  expect(steps.find(({ gun }) => gun >= 6)!.at).toBeLessThan(10);
  expect(steps.slice(0, 3).map(({ tries }) => tries)).toEqual([1, 1, 1]);
});

it('holds up a player who never takes a better gun', () => {
  expect(play({ onlyGun: 1 }).at(-1)!.isWon).toBe(false);
});
