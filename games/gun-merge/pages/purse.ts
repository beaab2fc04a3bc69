import { Area } from '#engine/controls/area';
import { Digits } from '#engine/controls/digits';
import type { Engine } from '#engine/engine';
import type { PlayerData } from '../player/player-data';
import { numberToString } from '../shell/number-text';
import type { PageBase } from './page-base';
import type { Pages } from './pages';

/** A number that changes runs to its new value for so long. */
const RUNNING_MS = 250;

/** Keeps the player's coins and diamonds right on every page that shows them. */
export class Purse {
  /** What the pages say now. */
  private readonly said = { coinNum: 0, diamondNum: 0 };

  constructor(
    private readonly engine: Engine,
    private readonly pages: Pages,
    private readonly playerData: PlayerData,
  ) {
    this.said.coinNum = playerData.coinNum;
    this.said.diamondNum = playerData.diamondNum;
    playerData.onCoinChange.push(() => this.run());
    playerData.onDiamondChange.push(() => this.run());
  }

  /** Runs to what the player has, without what still flies to its counter. */
  run(): void {
    const { playerData, engine, pages } = this;
    const flying = pages.getPage('PageMain')?.counters.inTheAir;
    const coinNum = Math.max(0, playerData.coinNum - (flying?.ImgCoin ?? 0));
    const diamondNum = Math.max(0, playerData.diamondNum - (flying?.ImgDiamond ?? 0));
    const each = (): void => {
      for (const page of pages.openPages()) this.refresh(page);
    };
    engine.tweens.clear(this.said);
    engine.tweens.to(this.said, { coinNum, diamondNum }, RUNNING_MS, { ease: 'quadOut', each });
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
