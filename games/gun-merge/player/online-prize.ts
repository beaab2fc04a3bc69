/*
 * Runs a chain of timed prizes: a step counts down, becomes ready at 0, and taking it starts the
 * next. `isCanGetOnlinePrize` and the remaining time work as a pair, and the countdown moves only
 * while the flag is 0 and time is left.
 */
import type { PlayerData } from './player-data';

/** Prizes for time spent in the game. A step without a row means that all are taken. */
export function initOnlinePrize(this: PlayerData): void {
  const { saved } = this;
  this.curOnlinePStep = Math.max(1, saved.count('curOnlinePStep'));
  const step = this.tables.onlinePrize.getConfig(this.curOnlinePStep);
  const wait = saved.text('onlinePrizeRemainTime') === '' ? undefined : saved.number('onlinePrizeRemainTime');

  if (step) {
    this.isCanGetOnlinePrize = saved.number('curOnlinePStep') > 0 && saved.number('isCanGetOnlinePrize') === 1 ? 1 : 0;
    // Without a stored time the step waits in full. A stored 0 becomes 2 seconds, because
    // runOnlinePrize ignores a step with no time left and it could never become ready.
    this.onlinePrizeRemainTime = wait === undefined ? step.time : wait > 0 ? wait : 2;
  } else {
    this.isCanGetOnlinePrize = 1;
    this.onlinePrizeRemainTime = 0;
  }
  saveStep(this);
}

/** The step's prize was taken: the next one begins to wait. */
export function nextOnlinePrize(this: PlayerData): void {
  this.curOnlinePStep += 1;
  const step = this.tables.onlinePrize.getConfig(this.curOnlinePStep);
  // Past the last row the flag is 1 and the time 0, which stops the countdown for good.
  this.isCanGetOnlinePrize = step ? 0 : 1;
  this.onlinePrizeRemainTime = step?.time ?? 0;
  saveStep(this);
}

function saveStep(player: PlayerData): void {
  player.saved.write('curOnlinePStep', player.curOnlinePStep);
  player.saved.write('isCanGetOnlinePrize', player.isCanGetOnlinePrize);
  player.saveOnlinePrizeRemainTime();
}

export function saveOnlinePrizeRemainTime(this: PlayerData): void {
  this.saved.write('onlinePrizeRemainTime', this.onlinePrizeRemainTime);
}

export function runOnlinePrize(this: PlayerData, dt: number): void {
  if (this.onlinePrizeRemainTime <= 0 || this.isCanGetOnlinePrize !== 0) return;
  this.onlinePrizeRemainTime -= dt;
  // With 0.3 left and a `dt` of 0.5 the time would be -0.2; it is set to 0 before the listeners
  // hear it. Ticks before this point aren't saved here.
  if (this.onlinePrizeRemainTime <= 0) {
    this.isCanGetOnlinePrize = 1;
    this.onlinePrizeRemainTime = 0;
    this.saveOnlinePrizeRemainTime();
  }
  for (const listener of this.onOnlinePrizeRemainTimeChange) listener(this.onlinePrizeRemainTime);
}
