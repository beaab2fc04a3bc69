/*
 * Turns the clock's milliseconds into whole seconds and calendar days. Timestamps passed between
 * these functions are in seconds, and days are read in the device's local time zone, so the same
 * two moments may share a day in one zone and not in another.
 */
import type { WallClock } from '#engine/seams/wall-clock';

/** A day of the player's own calendar; months run from 1 to 12. */
export interface Day {
  year: number;
  month: number;
  date: number;
}

/** Whole seconds since 1970. */
export const getTimestamp = (clock: WallClock): number => Math.floor(clock.now() / 1000);

export const getDateFromTimestamp = (seconds: number): Date => new Date(seconds * 1000);

function dayOf(seconds: number): Day {
  const date = getDateFromTimestamp(seconds);
  return { year: date.getFullYear(), month: date.getMonth() + 1, date: date.getDate() };
}

export const today = (clock: WallClock): Day => dayOf(getTimestamp(clock));

export const isSameDate = (a: Day, b: Day): boolean => a.year === b.year && a.month === b.month && a.date === b.date;

export const isSameDay = (a: number, b: number): boolean => isSameDate(dayOf(a), dayOf(b));

/** Seconds since the player's midnight. */
export function getTotalSecondsCurrDay(clock: WallClock): number {
  // Read off the clock face, from 0 to 86399: 1:30:05 gives 3600 + 1800 + 5 = 5405.
  const now = new Date(clock.now());
  return now.getHours() * 3600 + now.getMinutes() * 60 + now.getSeconds();
}
