/*
 * Ties the icon of each currency to what the player has, what is still owed and how a change is
 * written.
 */
import type { Money } from '#kit/testing/shown';
import type { FlowerDefence } from '../flower-defence';
import { changeCompanyNumber } from '../shell/math-utils';

/** Coins and gems. */
export function purses({ owed, player }: FlowerDefence): Money[] {
  const all = (alone: 'coin' | 'gem') => () =>
    owed.all.map((debt) => {
      // A prize can hold both currencies; another debt counts only under its own kind, and the
      // false of a mismatch becomes 0.
      const won = debt.kind === 'prize' ? debt.what[`${alone}s`] : debt.kind === alone && debt.what;
      return [debt, won || 0] as const;
    });
  const text = (change: number): string => changeCompanyNumber(Math.abs(change));
  return [
    { icon: /coin/, has: () => player.Coin, owed: all('coin'), text },
    { icon: /diamond/, has: () => player.Gem, owed: all('gem'), text },
  ];
}
