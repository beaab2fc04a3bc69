/*
 * Runs the span of doubled earnings: loading it, extending it, counting it down and showing it as
 * text. `doubleRemainTime` holds the seconds left, and 0 means that it isn't running. Listeners
 * learn of the time left, and the park's output is announced anew whenever time is given or runs
 * out.
 */
import { twoDigits } from '#kit/words/clock-text';
import { getTimestamp, isSameDay } from '../shell/days';
import { DAILY_TASK } from '../tables/daily-task-config';
import type { PlayerData } from './player-data';

/** While it runs the park pays twice. One use a day is free. */
export function getDoubleTimeData(this: PlayerData): void {
  const { saved } = this;
  this.doubleRemainTime = Math.max(0, saved.number('doubleRemainTime'));
  this.doubleTimeFreeCnt = saved.count('doubleTimeFreeCnt');
  const now = getTimestamp(this.world.clock);
  // On a new day the free uses are set to 1, not raised by 1, so an unused one isn't saved up.
  if (isSameDay(saved.number('doubleTimeFreeCntRefreshTime'), now)) return;
  this.doubleTimeFreeCnt = 1;
  this.saveDoubleTimeFreeCnt();
  saved.write('doubleTimeFreeCntRefreshTime', now);
}

export function GiveDoubleTime(this: PlayerData, seconds: number): void {
  // Time adds up: 60 seconds given with 30 left make 90.
  this.doubleRemainTime += seconds;
  this.saveDoubleRemainTime();
  tellTimeLeft(this);
  this.refreshOutput();
  this.tables.dailyTask.checkTask(DAILY_TASK.doubleTime);
}

/** Minutes and seconds, however many minutes the player has saved up. */
export function doubleTimeText(this: PlayerData): string {
  // The fraction is dropped first, so that 3725.9 seconds become 3725 and read 62:05.
  const whole = Math.floor(this.doubleRemainTime);
  return `${Math.floor(whole / 60)}:${twoDigits(whole % 60)}`;
}

export function runDoubleTime(this: PlayerData, dt: number): void {
  if (this.doubleRemainTime <= 0) return;
  this.doubleRemainTime -= dt;
  // Checked before the saving below, so that a time below zero is never written.
  if (this.doubleRemainTime <= 0) endDoubleTime(this);

  // `ColdoubleSecTime` limits saving and telling to about once a second instead of at every
  // update. The saved time may therefore lag behind the real one by about that much.
  this.ColdoubleSecTime -= dt;
  if (this.ColdoubleSecTime >= 0) return;
  this.ColdoubleSecTime = 1;
  this.saveDoubleRemainTime();
  tellTimeLeft(this);
}

function endDoubleTime(player: PlayerData): void {
  // The last step usually overshoots: 0.01 left minus 0.016 gives -0.006, which is set to 0 before
  // it is saved and told.
  player.doubleRemainTime = 0;
  player.saveDoubleRemainTime();
  tellTimeLeft(player);
  player.refreshOutput();
}

function tellTimeLeft(player: PlayerData): void {
  for (const listener of player.onDoubleRemainTimeChange) listener(player.doubleRemainTime);
}

export function saveDoubleRemainTime(this: PlayerData): void {
  this.saved.write('doubleRemainTime', this.doubleRemainTime);
}

export function saveDoubleTimeFreeCnt(this: PlayerData): void {
  this.saved.write('doubleTimeFreeCnt', this.doubleTimeFreeCnt);
}
