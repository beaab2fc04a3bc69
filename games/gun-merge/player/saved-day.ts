import type { Day } from '../shell/days';
import type { Saved } from './saved';

/** A day is saved as three keys with one beginning. */
type DayKey = 'taskRefresh' | 'preCheckIn' | 'preLogin';

/** All parts are 0 when no day was saved: it is no other day's equal. */
export const readDay = (saved: Saved, key: DayKey): Day => ({
  year: saved.number(`${key}Year`),
  month: saved.number(`${key}Month`),
  date: saved.number(`${key}Date`),
});

export function writeDay(saved: Saved, key: DayKey, day: Day): void {
  saved.write(`${key}Year`, day.year);
  saved.write(`${key}Month`, day.month);
  saved.write(`${key}Date`, day.date);
}
