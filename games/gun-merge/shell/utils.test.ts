/*
 * Checks the small helpers of the shell at their edges: rounding ties, touching shapes, midnight
 * and the limits of a time window. Chance is replaced by fixed draws, so each result is exact. The
 * settings test reads the real operatorSettings text, so changing a value there can break it.
 */
import { expect, test } from 'vitest';
import { formatZero } from '../dormant/format-zero';
import { operatorSettings } from '../tables/rows/operator-settings';
import { CommonConfig, drawInWindow } from './common-config';
import { isSameDay } from './days';
import { boxBorderPoint, circleCrossRect, pointInPolygon, segmentsIntr } from './geometry';
import { numberToString } from './number-text';
import { randomInteger } from './random-integer';

// The unit is chosen before rounding, which is why 999,999 stays in K as "1000.0K". A tie goes up:
// 1250 gives (12500 + 500) / 1000 = 13 tenths.
test.each([
  [0, '0'],
  [999.4, '999'],
  [999.5, '1000'],
  [1000, '1.0K'],
  [1049, '1.0K'],
  [1250, '1.3K'],
  [999_949, '999.9K'],
  [999_999, '1000.0K'],
  [12_345_678, '12.3M'],
  [1e15, '1.0aa'],
  [2.5e26, '250.0ad'],
  [1e27, '--'],
  [Number.NaN, '--'],
  [-5, '-5'],
])('%d is shown as %s', (value, text) => {
  expect(numberToString(value)).toBe(text);
});

test('zeros fill a number up', () => {
  expect([formatZero(5, 2), formatZero(123, 2)]).toEqual(['05', '123']);
});

test('the ends of a random range come half as often', () => {
  // Doubled and rounded, draws below 0.25 give 0, those from 0.75 give 2, and the half between
  // gives 1.
  const drawn = [0, 0.24, 0.25, 0.74, 0.75, 0.99].map((u) => randomInteger(() => u, 0, 2));
  expect(drawn).toEqual([0, 0, 1, 1, 2, 2]);
});

test('segments cross, touch or pass', () => {
  const cross = (...c: [number, number, number, number, number, number, number, number]) =>
    segmentsIntr({ x: c[0], y: c[1] }, { x: c[2], y: c[3] }, { x: c[4], y: c[5] }, { x: c[6], y: c[7] });
  expect(cross(0, 0, 4, 4, 0, 4, 4, 0)).toEqual({ x: 2, y: 2 });
  // These three share an end, run parallel and overlap on one line.
  expect(cross(0, 0, 4, 4, 4, 4, 8, 0)).toBe(false);
  expect(cross(0, 0, 4, 0, 0, 1, 4, 1)).toBe(false);
  expect(cross(0, 0, 4, 0, 2, 0, 6, 0)).toBe(false);
});

test('the way into a box from each side', () => {
  const enter = (x: number, y: number) => boxBorderPoint({ x, y }, 0, 0, 100, 200);
  expect([enter(-50, 100), enter(150, 100), enter(50, -50), enter(50, 250)]).toEqual([
    { x: 0, y: 100 },
    { x: 100, y: 100 },
    { x: 50, y: 0 },
    { x: 50, y: 200 },
  ]);
  // The way to the middle (50, 100) passes x = 0 far above the box, so the left edge fails. It
  // meets the top after 300 of 400 down, at -10 + 0.75 * 60 = 35.
  expect(enter(-10, -300)).toEqual({ x: 35, y: 0 });
  expect([enter(0, 50), enter(50, 50)]).toEqual([false, false]);
});

test('points in a polygon: the left and upper edges belong to it', () => {
  const square = [
    { x: 0, y: 0 },
    { x: 10, y: 0 },
    { x: 10, y: 10 },
    { x: 0, y: 10 },
  ];
  const points = [
    [5, 5],
    [0, 5],
    [5, 0],
    [10, 5],
    [5, 10],
  ] as const;
  expect(points.map(([x, y]) => pointInPolygon(x, y, square))).toEqual([true, true, true, false, false]);
  // Two points leave only level edges, which are skipped, so nothing is inside.
  expect(pointInPolygon(5, 5, square.slice(0, 2))).toBe(false);
});

test('a circle that only touches a rectangle does not cross it', () => {
  // Near a corner both gaps count: (24, 14) gives 16 + 16 = 32, over 25, while (23, 13) gives 18.
  const crosses = (x: number, y: number) => circleCrossRect(x, y, 5, 0, 0, 20, 10);
  expect([crosses(10, 5), crosses(24, 5), crosses(25, 5), crosses(24, 14), crosses(23, 13)]).toEqual([
    true,
    true,
    false,
    false,
    true,
  ]);
});

test('days are compared by the calendar', () => {
  // Built in local time, as isSameDay reads it, so the zone of the machine doesn't matter.
  const at = (day: number, hour: number, minute: number) => new Date(2026, 0, day, hour, minute).getTime() / 1000;
  expect(isSameDay(at(1, 0, 30), at(1, 23, 30))).toBe(true);
  expect(isSameDay(at(1, 23, 59), at(2, 0, 1))).toBe(false);
});

test('the operator’s settings are found by their rows', () => {
  const config = new CommonConfig();
  expect(config).toMatchObject({ interAdCD: 60, parkBonusGunOdds: 0 });
  config.read(operatorSettings);
  // Page 9 has no row and falls back to 0.
  expect([1, 4, 9].map((page) => config.getPageValue(page))).toEqual([2000, 700, 0]);
  expect(config).toMatchObject({
    interAdCD: 60,
    parkBonusGunOdds: 0.7,
    bannerRecreateAfterShowCnt: 15,
    mainBuyLackCoinShowBannerOdds: 1,
    airBonusLuckyAdConfig: { showOdds: 0, adOdds: 1 },
    finishPageLuckyAdConfig: { beginDayTimeShow: 0, endDayTimeShow: 86400, showOdds: 1, adOdds: 0.3 },
  });
  // With a draw of 0.999 odds of 1 still pass and 0.5 fails. Second 0 fails because the window's
  // begin is left out.
  const draw = (now: number, odds: number) => drawInWindow(() => 0.999, now, 0, 86400, odds);
  expect([draw(1, 1), draw(0, 1), draw(1, 0), draw(1, 0.5)]).toEqual([true, false, false, false]);
});
