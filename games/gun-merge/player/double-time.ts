import { getTimestamp, isSameDay } from '../shell/days';
import { formatZero } from '../shell/number-text';
import { DAILY_TASK } from '../tables/daily-task-config';
import type { PlayerData } from './player-data';

/** While it runs the park pays twice. One use a day is free. */
export function getDoubleTimeData(this: PlayerData): void {
  const { saved } = this;
  this.doubleRemainTime = Math.max(0, saved.number('doubleRemainTime'));
  this.doubleTimeFreeCnt = saved.count('doubleTimeFreeCnt');
  const now = getTimestamp(this.world.clock);
  if (isSameDay(saved.number('doubleTimeFreeCntRefreshTime'), now)) return;
  this.doubleTimeFreeCnt = 1;
  this.saveDoubleTimeFreeCnt();
  saved.write('doubleTimeFreeCntRefreshTime', now);
}

export function GiveDoubleTime(this: PlayerData, seconds: number): void {
  this.doubleRemainTime += seconds;
  this.saveDoubleRemainTime();
  this.screens.main.showDoubleTime(timeText(this.doubleRemainTime));
  this.refreshOutput();
  this.tables.dailyTask.checkTask(DAILY_TASK.doubleTime);
}

/** Minutes and seconds; hours aren't shown. */
function timeText(seconds: number): string {
  const whole = Math.floor(seconds);
  return `${Math.floor(whole / 60) % 60}:${formatZero(whole % 60, 2)}`;
}

export function runDoubleTime(player: PlayerData, dt: number): void {
  if (player.doubleRemainTime <= 0) return;
  player.doubleRemainTime -= dt;
  if (player.doubleRemainTime <= 0) endDoubleTime(player);

  player.ColdoubleSecTime -= dt;
  if (player.ColdoubleSecTime >= 0) return;
  player.ColdoubleSecTime = 1;
  player.saveDoubleRemainTime();
  tellTimeLeft(player);
}

function endDoubleTime(player: PlayerData): void {
  player.doubleRemainTime = 0;
  player.saveDoubleRemainTime();
  tellTimeLeft(player);
  player.refreshOutput();
  player.screens.main.endDoubleTime();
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
