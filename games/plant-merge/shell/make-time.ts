import { twoDigits } from '#kit/words/clock-text';

/** The local date, such as "2026-01-05". */
export function makeTime(time: number): string {
  const date = new Date(time);
  return [date.getFullYear(), date.getMonth() + 1, date.getDate()].map(twoDigits).join('-');
}
