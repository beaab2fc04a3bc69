/*
 * Steps a GTime by hand and checks when delayed calls and ticks run, pause and end.
 */
import { expect, it } from 'vitest';
import { GTime } from './g-time';

const log = { note: () => {}, error: () => {} };

it('calls after so many steps, also while it is paused', () => {
  const time = new GTime(log);
  const calls: number[] = [];
  let step = 0;
  time.Pause();
  for (const seconds of [0, 0.3, 0.5, 1, 2]) time.RunDelay(seconds, () => calls.push(step), calls);
  for (step = 1; step <= 130; step++) time.step();
  // At 60 steps a second 0.5 s are 30 steps, yet that call comes in the 31st, while the one for 1
  // s comes in the 60th.
  expect(calls).toEqual([1, 19, 31, 60, 121]);
});

it('stands still until all who stopped it have let go, but not for those who go on', () => {
  const time = new GTime(log);
  const ticks = { battle: 0, page: 0 };
  const battle = (): void => {
    ticks.battle++;
  };
  time.startTick(battle, ticks);
  // The same function and owner count once: a step adds one to battle, not two.
  time.startTick(battle, ticks);
  time.startTick(() => ticks.page++, ticks, true, true);
  time.step();
  time.Pause();
  time.Pause();
  time.Pause(ticks);
  // One Resume ends both plain pauses, but the pause held by ticks goes on, so only the page still
  // counts.
  time.Resume();
  time.step();
  expect(ticks).toEqual({ battle: 1, page: 2 });
  time.Resume(ticks);
  time.step();
  time.stopTick(battle, ticks);
  time.step();
  expect(ticks).toEqual({ battle: 2, page: 4 });
});

it('cancels all calls of a function, and no others', () => {
  const time = new GTime(log);
  const calls: string[] = [];
  const gone = (): void => void calls.push('gone');
  time.RunDelay(0.1, gone, calls);
  time.RunDelay(0.2, gone, calls);
  time.RunDelay(0.1, () => calls.push('stays'), calls);
  // Both delays of this function go, while another function of the same owner keeps its own.
  time.ClearDelay(gone, calls);
  for (let step = 0; step < 20; step++) time.step();
  expect(calls).toEqual(['stays']);
});
