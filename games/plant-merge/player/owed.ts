import type { Debt, Shelf } from '#kit/record/debts';
import { fields, or, type Reader, whole } from '#kit/record/readers';
import type { Amount } from '../shell/amount';
import { amount } from './read-amount';

/** What may be on its way to the player. */
export interface Owings {
  /** A plant in the player's hand, and where it comes from. */
  plant: { readonly id: number; readonly slot: number; readonly bianyiId: number };
  /** A lucky flower pot that was opened. */
  pot: { readonly slot: number };
  /** A level whose last monster has died. */
  level: { readonly id: number };
  /** Of a level that is not closed yet, or of the wheel that still turns. */
  gold: { readonly amount: Amount };
  diamond: { readonly amount: Amount };
}

/** A debt as the record has it. */
export type Owed = { [K in keyof Owings]: { readonly kind: K } & Owings[K] }[keyof Owings];

const kinds: { readonly [K in keyof Owings]: Reader<Owings[K]> } = {
  plant: fields<Owings['plant']>({ id: whole(), slot: whole(), bianyiId: or(whole(), 0) }),
  pot: fields<Owings['pot']>({ slot: whole() }),
  level: fields<Owings['level']>({ id: whole() }),
  gold: fields<Owings['gold']>({ amount }),
  diamond: fields<Owings['diamond']>({ amount }),
};

export const readOwed: Reader<Owed> = (stored) => {
  const kind = Object(stored).kind as keyof Owings;
  const what = Object.hasOwn(kinds, kind) ? kinds[kind](stored) : undefined;
  return what && ({ kind, ...what } as Owed);
};

/** The record has a list for them. */
export const shelfIn = (record: { owed: Owed[] }): Shelf<Owings> => ({
  read: () => record.owed.map(({ kind, ...what }) => ({ kind, what }) as Debt<Owings>),
  write: (open) => {
    record.owed = open.map(({ kind, what }) => ({ kind, ...what }) as Owed);
  },
  owned: () => JSON.stringify(record),
});
