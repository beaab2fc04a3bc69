/*
 * Pins down how amounts, prices and descriptions are written. What a player owns is rounded down
 * and a price is rounded up, so the two texts can't promise a purchase that the gold doesn't
 * cover.
 */
import { expect, it } from 'vitest';
import { Amount } from './amount';
import { decimalFormat, priceFormat } from './decimal-format';
import { markedText } from './marked-text';

it('amounts are short and never show more than there is', () => {
  const texts = ['0', '126.44352', '9999.9', '10000', '86499', '999999', '1234567', '2e12', '1e15', '2e30'].map(
    (amount) => decimalFormat(new Amount(amount)),
  );
  // 86499 is cut to 86.4K, not rounded to 86.5K. After T come letter pairs, a thousandfold apart:
  // 1e15 is aa, 1e30 is af.
  expect(texts).toEqual(['0', '126', '9999', '10K', '86.4K', '999K', '1.23M', '2T', '1aa', '2af']);
});

it('a player with as much as a price says can pay', () => {
  const texts = ['100', '100.8', '9999.5', '12310', '999999'].map((price) => priceFormat(new Amount(price)));
  // 12310 becomes 12.4K.
  expect(texts).toEqual(['100', '101', '10000', '12.4K', '1000K']);
});

it('descriptions know one span and take all else for text', () => {
  const span = '<span style="color:#e21f15;font-weight:bold">';
  expect(markedText(`${span}快</span>，会${span}隐身</span>，<b>小心</b>`)).toBe(
    '<strong>快</strong>，会<strong>隐身</strong>，<b>小心</b>',
  );
});
