/*
 * Makes each text while the table is built, then compares it in a test of its own. The dates are
 * put together from local parts because presentTime reads the local day, so the rows hold in any
 * time zone.
 */
import { expect, it } from 'vitest';
import { formatNumber, presentTime, timeToHours, timeToMinutes, timeToString } from './number-texts';

it.each([
  [presentTime(new Date(2019, 7, 7).getTime()), '2019087'],
  [presentTime(new Date(2019, 9, 1).getTime()), '2019101'],
  [presentTime(new Date(2019, 0, 10).getTime()), '20190110'],
  [timeToHours(10_800_000), '3:00:00'],
  [timeToHours(-1), '00:00:00'],
  [timeToMinutes(3_725_000), '02:05'],
  [timeToString(5_250), '05:250'],
  [timeToString(75_030), '01:15:30'],
  [timeToString(605_007), '10:5:7'],
  [formatNumber(0), '0'],
  [formatNumber(999), '999'],
  [formatNumber(1000), '1K'],
  [formatNumber(1234), '1.2K'],
  [formatNumber(1250), '1.3K'],
  [formatNumber(2_000_000), '2M'],
])('%s', (text, expected) => {
  expect(text).toBe(expected);
});
