import type { Engine } from '#engine/engine';
import type { Parts } from '#engine/layout/layout';
import { checkZhaLanHpOpen, checkZhaLanOpen, zhaLanHpOpenGuanka } from '../player/fences';
import type { Fence } from '../rules/battle/fence';
import type { LayerRoot } from '../rules/dialogs/layer-root';
import type { mainLayout } from './main-layout';

/** It swings so far to both sides when a blow lands, in degrees and milliseconds. */
const swings = [
  [5, 100],
  [-5, 100],
  [5, 100],
  [-2.5, 50],
  [2.5, 50],
  [0, 50],
] as const;

/** It leaps up out of the fence. */
const leap = [
  { to: { y: 1.3 }, ms: 350 },
  { to: { y: 1 }, ms: 100 },
] as const;

/** The sign on the fence tells how many blows it still stands. Later it also leads to better fences. */
export class FenceSign {
  private shownHp = 0;
  /** It leaps as soon as no dialog covers it. */
  private leaps = false;

  constructor(
    private readonly engine: Engine,
    private readonly fence: Fence,
    private readonly layers: LayerRoot,
    private readonly parts: Parts<typeof mainLayout>,
  ) {
    const { data, shaken } = fence;
    const { messages } = data.game;
    parts.hpCon.onTap(() => layers.openScene('dialog/ZhaLanSelect.scene'));
    shaken.on(this, () => this.swing());
    messages.addListener('monster_init_complete', this.showZhaLanEff, this);
    messages.addListener('zhalan_use_update', this.updateUseZhaLan, this);
    this.updateUseZhaLan();
    this.showZhaLanEff();
  }

  update(): void {
    const { data, currHp, maxHp } = this.fence;
    const { hpCon: board, 'hpCon/hpTxt': text } = this.parts;
    // There are other fences to choose from.
    this.parts['hpCon/upgradeImg'].visible = board.enabled = checkZhaLanOpen(data);
    if (this.leaps && this.layers.dialogs.length === 0) {
      this.leaps = false;
      // A blow that makes it swing doesn't stop it.
      this.engine.tweens.line(board.scale, leap);
    }
    text.text = `${currHp}/${maxHp}`;
    this.parts['hpCon/hpBar'].value = Math.min(1, currHp / maxHp);
    // The next blow is the last one.
    text.fill = currHp > 1 ? '#ffffff' : '#ff9080';
    if (currHp < this.shownHp) this.engine.motion.play('count', { number: text });
    this.shownHp = currHp;
  }

  /** A wave begins. On the first level on which the fence can fall, its sign leaps into view. */
  private showZhaLanEff(): void {
    const { data } = this.fence;
    const { hpCon: board } = this.parts;
    board.visible = checkZhaLanHpOpen(data);
    this.leaps = data.currGuanka === zhaLanHpOpenGuanka;
    // Until then it is out of sight, also behind a dialog.
    board.scale.y = this.leaps ? 0 : 1;
  }

  private updateUseZhaLan(): void {
    const { cfg } = this.fence;
    if (cfg) this.parts['hpCon/sign'].src = `main/${cfg.zhaopai}`;
  }

  private swing(): void {
    const { tweens } = this.engine;
    const { hpCon: board } = this.parts;
    tweens.clear(board);
    const legs = swings.map(([angle, ms]) => ({ to: { angle }, ms, ease: 'sineOut' }) as const);
    tweens.line(board, legs);
  }
}
