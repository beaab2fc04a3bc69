/*
 * Describes both purses for a money check: the icon, what the record holds, what it still owes by
 * name, and the text of a change, written without its sign.
 */
import type { Money } from '#kit/testing/shown';
import { GUtil } from '../shell/g-util';
import type { TankMerge } from '../tank-merge';

/** Sunshine and diamonds. */
export function purses({ data }: TankMerge): Money[] {
  const money = (kind: 'money' | 'star', icon: RegExp, ...debts: string[]): Money => ({
    icon,
    has: () => data.role[kind],
    owed: () => debts.map((debt) => [debt, data.GetCustomData(debt)] as const),
    text: (change) => GUtil.BigNumber(Math.abs(change)),
  });
  return [money('money', /sun/, 'owed_money'), money('star', /diamond/, 'owed_star', 'owed_rank')];
}
