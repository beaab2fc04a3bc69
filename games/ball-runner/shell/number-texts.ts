import { minutesText, twoDigits } from '#kit/words/clock-text';

const SECOND = 1000;
const HOUR = 3600 * SECOND;

/** The local day of a time, as the saved record keeps it: 7 August 2019 is 2019087. */
export function presentTime(ms: number): string {
  const date = new Date(ms);
  return `${date.getFullYear()}${twoDigits(date.getMonth() + 1)}${date.getDate()}`;
}

/** A countdown within the hour: 02:05. */
export function timeToMinutes(ms: number): string {
  return minutesText((ms % HOUR) / SECOND);
}

/** A countdown of hours: 3:00:00. */
export function timeToHours(ms: number): string {
  return ms < 0 ? '00:00:00' : `${Math.floor(ms / HOUR)}:${timeToMinutes(ms)}`;
}

/** A stopwatch. Only its first number is filled up: 05:250, 01:15:30. */
export function timeToString(ms: number): string {
  const seconds = Math.floor(ms / SECOND);
  const rest = ms % SECOND;
  if (seconds < 60) return `${twoDigits(seconds)}:${rest}`;
  return `${twoDigits(Math.floor(seconds / 60))}:${seconds % 60}:${rest}`;
}

const UNITS = ['', 'K', 'M', 'B', 'T', 'P', 'E', 'Z', 'Y', 'S'];

/** Short enough for a price tag: 1234 is 1.2K. */
export function formatNumber(n: number, decimals = 1): string {
  if (n <= 0) return String(n);
  let unit = UNITS.length - 1;
  while (unit > 0 && 1000 ** unit > n) unit--;
  const value = n / 1000 ** unit;
  if (Number.isInteger(value)) return `${value}${UNITS[unit]}`;
  // Halves go up, also those that binary fractions keep a hair too low.
  const shift = 10 ** decimals;
  return `${(Math.round(value * shift * (1 + Number.EPSILON)) / shift).toFixed(decimals)}${UNITS[unit]}`;
}
