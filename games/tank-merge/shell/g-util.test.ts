/*
 * Checks number texts, time texts, the start of a day and whole random numbers against fixed
 * values, with no engine running.
 */
import { expect, it } from 'vitest';
import { GUtil } from './g-util';

it.each([
  [9999.9, '9999'],
  [10000, '10.0k'],
  [99999, '99.9k'],
  [999999, '999k'],
  [1e6, '1.00m'],
  [1e9, '1.00b'],
  [1e15, '1.00aa'],
  [1.2345e21, '1.23ac'],
  [5.77721985838447e26, '577ad'],
])('writes %d in short', (value, text) => {
  expect(GUtil.BigNumber(value)).toBe(text);
});

it('writes times', () => {
  const hour = 3_600_000;
  // Hours keep only their last two digits: 100 becomes `00`, which counts as no hours, so just
  // `00:00` is left.
  expect([59_999, hour, 100 * hour].map(GUtil.FormatTime_HHMMSS)).toEqual(['00:59', '01:00:00', '00:00']);
  const long = [25 * hour + 61_000, 24 * hour + 30_000, hour, hour + 61_000, 59_000, 500, 0];
  expect(long.map(GUtil.FormatTime_DDHHMMSS_Full)).toEqual([
    '1天1小时1分',
    '1天0小时1分',
    '1小时零',
    '1小时1分1秒',
    '59秒',
    '0秒',
    '',
  ]);
});

it('begins days at midnight in China', () => {
  const midnight = Date.UTC(2026, 0, 5, 16);
  expect(GUtil.GetDay(midnight) - GUtil.GetDay(midnight - 1)).toBe(1);
});

it('draws whole numbers within their borders', () => {
  let draw = 0;
  // Chance is a closure over `draw`, so the loop sweeps it from 0 towards 1 and the set collects
  // every result.
  const util = new GUtil({ clock: { now: () => 0 }, random: () => draw });
  const drawn = new Set<number>();
  for (draw = 0; draw < 1; draw += 0.001) drawn.add(util.RandomRangeInt(4, 8));
  expect([...drawn].sort()).toEqual([4, 5, 6, 7]);
});
