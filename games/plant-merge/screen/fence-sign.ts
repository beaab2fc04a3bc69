import type { Button } from '#engine/controls/button';
import type { Digits } from '#engine/controls/digits';
import type { Picture } from '#engine/controls/picture';
import type { Engine } from '#engine/engine';
import { checkZhaLanHpOpen, checkZhaLanOpen, zhaLanHpOpenGuanka } from '../data/fences';
import type { PlantMerge } from '../plant-merge';

/** It swings so far to both sides when a blow lands, in degrees and milliseconds. */
const swings = [
  [5, 100],
  [-5, 100],
  [5, 100],
  [-2.5, 50],
  [2.5, 50],
  [0, 50],
] as const;

/** The sign on the fence tells how many blows it still stands. Later it also leads to better fences. */
export class FenceSign {
  private shownHp = 0;

  constructor(
    private readonly engine: Engine,
    private readonly game: PlantMerge,
    private readonly board: Button,
    private readonly picture: Picture,
    private readonly text: Digits,
  ) {
    const { gameData, ground, layers, messages } = game;
    board.onTap(() => {
      if (checkZhaLanOpen(gameData)) layers.openScene('dialog/ZhaLanSelect.scene');
    });
    ground.shaken.on(this, () => this.swing());
    messages.addListener('zhalan_use_update', this.updateUseZhaLan, this);
    this.updateUseZhaLan();
  }

  update(): void {
    const { gameData, ground } = this.game;
    const { board, text } = this;
    const isOpen = checkZhaLanHpOpen(gameData);
    if (isOpen && !board.visible && gameData.currGuanka === zhaLanHpOpenGuanka) {
      this.engine.motion.play('pop', { thing: board });
    }
    board.visible = isOpen;
    text.text = `${ground.currHp}/${ground.maxHp}`;
    // The next blow is the last one.
    text.fill = ground.currHp > 1 ? '#ffffff' : '#ff9080';
    if (ground.currHp < this.shownHp) this.engine.motion.play('count', { number: text });
    this.shownHp = ground.currHp;
  }

  private updateUseZhaLan(): void {
    const { cfg } = this.game.ground;
    if (cfg) this.picture.src = `main/${cfg.zhaopai}`;
  }

  private swing(): void {
    const { tweens } = this.engine;
    tweens.clear(this.board);
    const legs = swings.map(([angle, ms]) => ({ to: { angle }, ms, ease: 'sineOut' }) as const);
    tweens.line(this.board, legs);
  }
}
