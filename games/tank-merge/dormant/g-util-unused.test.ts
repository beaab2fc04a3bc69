/*
 * Tests for the spare text, number and time helpers, with values chosen at their limits.
 */
import { expect, it } from 'vitest';
import {
  BinUTF8ToString,
  FormatMoney,
  FormatTime_DDHHMMSS,
  LookAt,
  NumberChangeLuoMa,
  NumberEx,
  RichText,
  SystemTimeHHMMSS,
} from './g-util-unused';

it('writes numbers and texts', () => {
  // Digits are cut off, not rounded: 345678 gives 34万, though 35 would be nearer.
  expect([12e9, 234567890, 345678, 9999].map(FormatMoney)).toEqual(['120亿', '2.3亿', '34万', '9999']);
  expect([1, 5, 6].map(NumberChangeLuoMa)).toEqual(['Ⅰ', 'Ⅴ', '']);
  expect([NumberEx(2.78), RichText('a<BR>b'), Math.round(LookAt(0, 1))]).toEqual([2.7, 'a\nb', 90]);
});

it('writes times', () => {
  const hour = 3_600_000;
  expect([24 * hour + 61_000, 26 * hour, hour + 61_000].map(FormatTime_DDHHMMSS)).toEqual([
    '1天',
    '1天2小时',
    '1小时1分1秒',
  ]);
  // The last four digits overlap the seconds: 62345 ms is 01:02, and 2345 repeats the 2.
  expect(SystemTimeHHMMSS(62_345)).toBe('01:02 2345');
});

it('reads bytes as text', () => {
  const bytes = new TextEncoder().encode('a莓é');
  // The start counts bytes. Here 1 skips just the `a`.
  expect([BinUTF8ToString(bytes), BinUTF8ToString(bytes, 1)]).toEqual(['a莓é', '莓é']);
});
