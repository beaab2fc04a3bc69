/*
 * Describes the two currencies for a test that compares amounts held, amounts owed and the texts
 * shown for changes.
 */
import type { Money } from '#kit/testing/shown';
import type { PlantMerge } from '../plant-merge';
import { Amount } from '../shell/amount';
import { decimalFormat, priceFormat } from '../shell/decimal-format';

/** Gold and diamonds. */
export function purses({ gameData }: PlantMerge): Money[] {
  const money = (kind: 'gold' | 'diamond', icon: RegExp): Money => ({
    icon,
    has: () => gameData[kind].toNumber(),
    // Each debt appears in both purses, with 0 where its kind differs, so both lists keep the same
    // debts.
    owed: () => gameData.debts.all.map((debt) => [debt, debt.kind === kind ? debt.what.amount.toNumber() : 0] as const),
    text: (change) => (change < 0 ? priceFormat(new Amount(-change)) : decimalFormat(new Amount(change))),
  });
  return [money('gold', /coin/), money('diamond', /diamond/)];
}
