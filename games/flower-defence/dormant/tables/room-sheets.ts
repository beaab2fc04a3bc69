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
  // Nobody has decided yet what falls from whom.
  GardenDrop_Sheet1: [],
};

/** A sheet that somebody has delivered stays. */
export function addRoomSheets({ AllConfig }: ConfigMgr): void {
  for (const [name, rows] of Object.entries(sheets)) AllConfig[fileOf(name as SheetName)] ??= rows;
}
