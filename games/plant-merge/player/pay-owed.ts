import type { Payments } from '#kit/record/debts';
import type { GameData } from './game-data';
import { winLevel } from './level-gold';
import type { Owings } from './owed';
import { isFree, POT } from './plant-slot-vo';
import { getSaleGold } from './prices';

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
