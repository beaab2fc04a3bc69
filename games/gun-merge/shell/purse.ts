import { Area } from '#engine/controls/area';
import { Digits } from '#engine/controls/digits';
import type { GunMerge } from '../gun-merge';
import { numberToString } from './number-text';
import type { PageBase } from './page-base';

/** A number that changes runs to its new value for so long. */
const RUNNING_MS = 250;

/** Keeps the player's coins and diamonds right on every page that shows them. */
export class Purse {
  /** What the pages say now. */
  private readonly said = { coinNum: 0, diamondNum: 0 };

  constructor(game: GunMerge) {
    const { playerData, engine, pages } = game;
    const each = (): void => {
      for (const page of pages.openPages()) this.refresh(page);
    };
    const run = (): void => {
      const { coinNum, diamondNum } = playerData;
      engine.tweens.clear(this.said);
      engine.tweens.to(this.said, { coinNum, diamondNum }, RUNNING_MS, { ease: 'quadOut', each });
    };
    Object.assign(this.said, { coinNum: playerData.coinNum, diamondNum: playerData.diamondNum });
    playerData.onCoinChange.push(run);
    playerData.onDiamondChange.push(run);
  }

  /** On a popup, money comes in by itself: it would not stay in its place if it sprang up with everything else. */
  enter(page: PageBase): void {
    this.refresh(page);
    if (page.entrance !== 'popup') return;
    const parts: Readonly<Record<string, unknown>> = page.parts;
    for (const part of [parts.ImgCoin, parts.ImgDiamond]) {
      if (part instanceof Area) page.engine.motion.play('fromLeft', { part });
    }
  }

  refresh(page: PageBase): void {
    const { coinNum, diamondNum } = this.said;
    const parts: Readonly<Record<string, unknown>> = page.parts;
    const coins = parts['ImgCoin/LabelCoin'];
    const diamonds = parts['ImgDiamond/LabelDiamond'];
    if (coins instanceof Digits) coins.text = numberToString(coinNum);
    if (diamonds instanceof Digits) diamonds.text = numberToString(diamondNum);
  }
}
