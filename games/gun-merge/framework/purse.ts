/*
 * Writes the player's coins and diamonds into the pages that show them. A change of either balance
 * refreshes both figures on all open pages.
 */
import { Digits } from '#engine/controls/digits';
import type { GunMerge } from '../gun-merge';
import { numberToString } from '../utils/number-text';
import type { PageBase } from './page-base';

/** Keeps the player's coins and diamonds right on every page that shows them. */
export class Purse {
  constructor(private readonly game: GunMerge) {
    const refresh = (): void => {
      for (const page of game.pages.openPages()) this.refresh(page);
    };
    game.playerData.onCoinChange.push(refresh);
    game.playerData.onDiamondChange.push(refresh);
  }

  refresh(page: PageBase): void {
    const { coinNum, diamondNum } = this.game.playerData;
    // Widened so that the names can be looked up on a page that lacks them; the instanceof checks
    // then skip the missing parts.
    const parts: Readonly<Record<string, unknown>> = page.parts;
    const coins = parts['ImgCoin/LabelCoin'];
    const diamonds = parts['ImgDiamond/LabelDiamond'];
    if (coins instanceof Digits) coins.text = numberToString(coinNum);
    if (diamonds instanceof Digits) diamonds.text = numberToString(diamondNum);
  }
}
