import { fields, or, type Reader, text, whole } from '#kit/record/readers';
import { Amount } from '../core/amount';
import type { GameData } from './game-data';
import { winLevel } from './level-gold';
import { isFree, POT } from './plant-slot-vo';
import { getSaleGold } from './prices';
import { amount } from './read-amount';

/**
 * Something that has left one place and not reached the next: a plant in the player's hand, a prize of the wheel that
 * still turns, the gold of a level that is not closed yet. It is stored with the record, so closing the page loses none
 * of it: the next start hands it out.
 */
export interface Owed {
  /** `pot`: a lucky flower pot that was opened. `level`: a level whose last monster has died. */
  readonly kind: 'plant' | 'pot' | 'level' | 'gold' | 'diamond';
  /** The plant, or the level. */
  readonly id?: number;
  /** Where a plant or a pot comes from. */
  readonly slot?: number;
  readonly bianyiId?: number;
  readonly amount?: Amount;
}

export const readOwed: Reader<Owed> = fields<Required<Owed>>({
  kind: text as Reader<Owed['kind']>,
  id: or(whole(), 0),
  slot: or(whole(), 0),
  bianyiId: or(whole(), 0),
  amount: or(amount, new Amount(0)),
});

/** At the start of the game: hands out what the last page could not. */
export function payOwed(data: GameData): void {
  for (const debt of data.userData.owed) pay(data, debt);
  data.userData.owed = [];
}

function pay(data: GameData, { kind, id = 0, slot = 0, bianyiId = 0, amount = new Amount(0) }: Owed): void {
  if (kind === 'plant') giveBack(data, id, slot, bianyiId);
  else if (kind === 'pot') giveBack(data, POT, slot, 0);
  else if (kind === 'level') data.addGold(winLevel(data, id));
  else if (kind === 'gold') data.addGold(amount);
  else if (kind === 'diamond') data.addDiamond(amount);
}

/** Its own slot may have been filled meanwhile. With no room at all a plant is sold. */
function giveBack(data: GameData, id: number, slot: number, bianyiId: number): void {
  const own = data.userData.slotPlants[slot];
  const place = own && isFree(own) ? own : data.slots.find(isFree);
  if (place) Object.assign(place, { id, bianyiId });
  else data.addGold(getSaleGold(data, id) ?? 0);
}
