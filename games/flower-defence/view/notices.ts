import type { Container } from 'pixi.js';
import type { Engine } from '#engine/engine';
import { letThrough } from '#engine/touch/touch';
import { fui_Tips } from '../pages/components/board';
import type { Notice } from '../shell/notice';

const ABOVE_MIDDLE = 200;
const LEAST = 200;
const AIR = 40;
/** Each of its three legs takes it so far up. */
const RISE = 60;

/** Short messages: each comes up over the middle, stays and goes. Taps go through them. */
export class Notices {
  constructor(
    private readonly engine: Engine,
    private readonly layer: Container,
    notice: Notice,
  ) {
    notice.shown.on(this, (text, ms) => this.show(text, ms));
  }

  private show(text: string, ms: number): void {
    const { stage, tweens } = this.engine;
    const tip = letThrough(new fui_Tips(this.engine));
    tip.label = 'Notice';
    tip.txtNotice.text = text;
    tip.imgNotice.moveTo({ cx: 0, cy: 0, w: Math.max(LEAST, tip.txtNotice.textWidth + AIR), h: tip.high });
    tip.position.set(stage.width / 2, stage.height / 2 - ABOVE_MIDDLE);
    tip.alpha = 0;
    this.layer.addChild(tip);
    const { y } = tip;
    tweens.to(tip, { alpha: 1 }, 200);
    tweens.line(
      tip,
      [
        { to: { y: y - RISE }, ms: 200 },
        { to: { y: y - RISE }, ms },
        { to: { y: y - 2 * RISE }, ms: 600 },
        { to: { y: y - 3 * RISE, alpha: 0 }, ms: 300 },
      ],
      { done: () => tip.destroy({ children: true }) },
    );
  }
}
