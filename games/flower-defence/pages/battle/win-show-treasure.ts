import { fui_winShowTreasure } from '../components/rewards';
import { Announcement, type Around } from './announcement';

/** The zombie with the treasure comes. The battle waits until it was announced. */
export class WinShowTreasure extends Announcement<typeof fui_winShowTreasure> {
  protected readonly skin = 'thief';
  protected readonly stage = {
    band: this.parts.showTreasureComp,
    word: this.parts.showTreasureComp.n17,
    runner: this.parts.ani_parent,
  };

  constructor(around: Around) {
    super(around, fui_winShowTreasure);
  }

  override closed(): void {
    super.closed();
    this.game.enemies.announced();
  }
}
