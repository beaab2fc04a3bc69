import type { Decimal } from 'decimal.js';
import { Amount } from './amount';

const units = ['', 'K', 'M', 'B', 'T'];

/** Past the trillions come pairs of letters: aa, ab, ac and so on. */
function unit(thousands: number): string {
  const known = units[thousands];
  if (known !== undefined) return known;
  const pair = thousands - units.length;
  return String.fromCharCode(97 + (Math.floor(pair / 26) % 26), 97 + (pair % 26));
}

/** An amount in at most six characters: 9999, 12.3K, 450M. Never shows more than there is. */
export const decimalFormat = (amount: Amount): string => format(amount, Amount.ROUND_DOWN);

/** A price never shows less than it takes: as much gold as it says is enough. */
export const priceFormat = (price: Amount): string => format(price, Amount.ROUND_UP);

function format(amount: Amount, rounding: Decimal.Rounding): string {
  if (amount.abs().lt(10000)) return amount.toDecimalPlaces(0, rounding).toFixed();
  const thousands = Math.floor(amount.e / 3);
  const short = amount.div(`1e${thousands * 3}`);
  return `${short.toDecimalPlaces(2 - (amount.e % 3), rounding).toFixed()}${unit(thousands)}`;
}
