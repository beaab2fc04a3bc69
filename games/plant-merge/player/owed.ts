import type { Debt, Payments, Shelf } from '#kit/record/debts';
import { fields, or, type Reader, whole } from '#kit/record/readers';
import type { Amount } from '../shell/amount';
import type { GameData } from './game-data';
import { winLevel } from './level-gold';
import { isFree, POT } from './plant-slot-vo';
import { getSaleGold } from './prices';
import { amount } from './read-amount';
import type { UserData } from './user-data';

/** What may be on its way to the player. */
export interface Owings {
  /** A plant in his hand, and where it comes from. */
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
export const shelfIn = (record: UserData): Shelf<Owings> => ({
  read: () => record.owed.map(({ kind, ...what }) => ({ kind, what }) as Debt<Owings>),
  write: (open) => {
    record.owed = open.map(({ kind, what }) => ({ kind, ...what }) as Owed);
  },
  owned: () => JSON.stringify(record),
});

/** At the start of the game: hands out what the last page could not. */
export const payOwed = (data: GameData): void => data.debts.payAll(payments(data), data.game.engine.log);

const payments = (data: GameData): Payments<Owings> => ({
  plant: ({ id, slot, bianyiId }) => giveBack(data, id, slot, bianyiId),
  pot: ({ slot }) => giveBack(data, POT, slot, 0),
  level: ({ id }) => data.addGold(winLevel(data, id)),
  gold: ({ amount }) => data.addGold(amount),
  diamond: ({ amount }) => data.addDiamond(amount),
});

/** Its own slot may have been filled meanwhile. With no room at all a plant is sold. */
function giveBack(data: GameData, id: number, slot: number, bianyiId: number): void {
  const own = data.userData.slotPlants[slot];
  const place = own && isFree(own) ? own : data.slots.find(isFree);
  if (place) Object.assign(place, { id, bianyiId });
  else data.addGold(getSaleGold(data, id) ?? 0);
}
