/*
 * Lays out two counters, hangs them at the top and writes both amounts anew from the game data
 * whenever a gold or diamond message comes.
 */
import type { Engine } from '#engine/engine';
import { Screen } from '#engine/screens/screen';
import { counter } from '#kit/pages/counter';
import { page } from '../pages/pieces';
import type { GameData } from '../player/game-data';
import { decimalFormat } from '../shell/decimal-format';
import { hangTop } from './hang-top';

/**
 * Gold ends at 12 + 150 = 162, diamonds run from 172 to 302: a gap of 10, inside the width of 310.
 */
const purse = page([
  {
    k: 'grp',
    id: 'purse',
    ghost: true,
    box: { l: 0, t: 0, w: 310, h: 76 },
    kids: [
      counter('goldImg', 'goldTxt', 'icon/coin', { l: 12, t: 14, w: 150, h: 48 }),
      counter('diamondImg', 'diamondTxt', 'icon/diamond', { l: 172, t: 14, w: 130, h: 48 }),
    ],
  },
]);

/** Gold and diamonds. They lie over all dialogs: this is where money flies to. */
export class Purse extends Screen<typeof purse> {
  override readonly entrance = 'none';

  constructor(
    engine: Engine,
    private readonly gameData: GameData,
  ) {
    super(engine, purse);
    const { messages } = gameData.game;
    messages.addListener('gold_update', this.refresh, this);
    messages.addListener('diamond_update', this.refresh, this);
    hangTop(this, this.parts.purse, 76);
    // Messages only tell of later changes, so the amounts at the start are written here.
    this.refresh();
  }

  private refresh(): void {
    const { gold, diamond } = this.gameData;
    this.parts['purse/goldTxt'].text = decimalFormat(gold);
    this.parts['purse/diamondTxt'].text = decimalFormat(diamond);
  }
}
