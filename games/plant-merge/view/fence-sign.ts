import type { Bar } from '#engine/controls/bar';
import type { Button } from '#engine/controls/button';
import type { Digits } from '#engine/controls/digits';
import type { Picture } from '#engine/controls/picture';
import type { Engine } from '#engine/engine';
import type { PlantMerge } from '../plant-merge';
import { checkZhaLanHpOpen, checkZhaLanOpen, zhaLanHpOpenGuanka } from '../player/fences';

/** It swings so far to both sides when a blow lands, in degrees and milliseconds. */
const swings = [
  [5, 100],
  [-5, 100],
  [5, 100],
  [-2.5, 50],
  [2.5, 50],
  [0, 50],
] as const;

interface Parts {
  readonly board: Button;
  readonly picture: Picture;
  readonly text: Digits;
  readonly bar: Bar;
  /** There are other fences to choose from. */
  readonly upgrade: Picture;
}

/** The sign on the fence tells how many blows it still stands. Later it also leads to better fences. */
export class FenceSign {
  private shownHp = 0;
  /** It leaps as soon as no dialog covers it. */
  private leaps = false;

  constructor(
    private readonly engine: Engine,
    private readonly game: PlantMerge,
    private readonly parts: Parts,
  ) {
    const { gameData, ground, layers, messages } = game;
    parts.board.onTap(() => {
      if (checkZhaLanOpen(gameData)) layers.openScene('dialog/ZhaLanSelect.scene');
    });
    ground.shaken.on(this, () => this.swing());
    messages.addListener('monster_init_complete', this.showZhaLanEff, this);
    messages.addListener('zhalan_use_update', this.updateUseZhaLan, this);
    this.updateUseZhaLan();
    this.showZhaLanEff();
  }

  update(): void {
    const { gameData, ground, layers } = this.game;
    const { bar, board, text, upgrade } = this.parts;
    upgrade.visible = checkZhaLanOpen(gameData);
    if (this.leaps && layers.dialogs.length === 0) {
      this.leaps = false;
      this.engine.motion.play('pop', { thing: board });
    }
    text.text = `${ground.currHp}/${ground.maxHp}`;
    bar.value = Math.min(1, ground.currHp / ground.maxHp);
    // The next blow is the last one.
    text.fill = ground.currHp > 1 ? '#ffffff' : '#ff9080';
    if (ground.currHp < this.shownHp) this.engine.motion.play('count', { number: text });
    this.shownHp = ground.currHp;
  }

  /** A wave begins. On the first level on which the fence can fall, its sign leaps into view. */
  private showZhaLanEff(): void {
    const { gameData } = this.game;
    this.parts.board.visible = checkZhaLanHpOpen(gameData);
    this.leaps = gameData.currGuanka === zhaLanHpOpenGuanka;
  }

  private updateUseZhaLan(): void {
    const { cfg } = this.game.ground;
    if (cfg) this.parts.picture.src = `main/${cfg.zhaopai}`;
  }

  private swing(): void {
    const { tweens } = this.engine;
    const { board } = this.parts;
    tweens.clear(board);
    const legs = swings.map(([angle, ms]) => ({ to: { angle }, ms, ease: 'sineOut' }) as const);
    tweens.line(board, legs);
  }
}
