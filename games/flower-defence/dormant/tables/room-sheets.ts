import type { ConfigMgr } from '../../tables/config-mgr';
import { fileOf, type SheetName } from '../../tables/sheets';
import { cardBooks } from './books';
import { buffTexts, gardenLevels } from './garden';
import { investments } from './investments';

/** Figures that the game's archive doesn't hold: only these rooms read them. */
const sheets: { readonly [S in SheetName]?: readonly object[] } = {
  GardenLevel_Sheet1: gardenLevels,
  PlantsBook_Sheet1: cardBooks,
  InvestConfig_Sheet1: investments,
  PlantsCardBuff_Sheet1: buffTexts,
  // What falls from which plant isn't decided yet.
  GardenDrop_Sheet1: [],
};

/** A sheet that the archive has brought stays. */
export function addRoomSheets({ AllConfig }: ConfigMgr): void {
  for (const [name, rows] of Object.entries(sheets)) AllConfig[fileOf(name as SheetName)] ??= rows;
}
