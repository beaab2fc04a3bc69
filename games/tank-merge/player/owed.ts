import { Debts } from '#kit/record/debts';
import { fromSums, toSums } from '#kit/record/sums';
import type { GD_Role } from './gd-role';

/** What can be on its way to the player. */
export interface Owed {
  readonly money: number;
  /** For the piggy bank. */
  readonly money2: number;
  readonly star: number;
}

const KINDS = ['money', 'money2', 'star'] as const satisfies readonly (keyof Owed)[];

const keyOf = (kind: keyof Owed): string => `owed_${kind}`;

/** Flying sunshine and diamonds. Their sums lie in the record itself, so they are there at the next start. */
export const owedIn = (role: GD_Role): Debts<Owed> => {
  const { customData } = role;
  return new Debts<Owed>({
    read: () => fromSums<Owed>(KINDS, Object.fromEntries(KINDS.map((kind) => [kind, customData[keyOf(kind)]]))),
    write: (open) => {
      const sums = toSums<Owed>(KINDS, open);
      for (const kind of KINDS) customData[keyOf(kind)] = sums[kind];
    },
    owned: () => KINDS.map((kind) => role[kind]).join(),
  });
};
