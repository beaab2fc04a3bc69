import { Decimal } from 'decimal.js';

/** Gold, diamonds and prices. With fewer digits than these, a purchase out of a huge balance would cost nothing. */
export const Amount = Decimal.clone({ precision: 60, defaults: true });
export type Amount = Decimal;
