/*
 * Reads a stored balance from text or number; text that is no number, infinity and negatives give
 * undefined.
 */
import type { Reader } from '#kit/record/readers';
import { Amount } from '../shell/amount';

export const amount: Reader<Amount> = (stored) => {
  if (typeof stored !== 'string' && typeof stored !== 'number') return undefined;
  try {
    const read = new Amount(stored);
    return read.isFinite() && read.gte(0) ? read : undefined;
  } catch {
    return undefined;
  }
};
