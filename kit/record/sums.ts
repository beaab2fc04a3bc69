import type { Debt } from './debts';

/** Kinds of debts that are amounts. */
export type Amounts<D> = { readonly [K in keyof D]: number };

/** For a record that holds nothing but numbers: what is open of each kind, as one sum. */
export function toSums<D extends Amounts<D>>(kinds: readonly (keyof D)[], open: readonly Debt<D>[]): Amounts<D> {
  const sum = (kind: keyof D): number =>
    open.reduce((total, debt) => (debt.kind === kind ? total + debt.what : total), 0);
  return Object.fromEntries(kinds.map((kind) => [kind, sum(kind)])) as Amounts<D>;
}

/** Whatever is no amount is worth nothing. */
export function fromSums<D extends Amounts<D>>(
  kinds: readonly (keyof D)[],
  stored: { readonly [K in keyof D]?: unknown },
): Debt<D>[] {
  const isAmount = (value: unknown): value is number =>
    typeof value === 'number' && Number.isFinite(value) && value > 0;
  return kinds.flatMap((kind) => (isAmount(stored[kind]) ? [{ kind, what: stored[kind] } as Debt<D>] : []));
}
