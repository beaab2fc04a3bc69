import { Container, Graphics } from 'pixi.js';
import { Label } from '#engine/controls/label';
import type { Engine } from '#engine/engine';
import { print } from '../pages/pieces';
import type { Point } from '../shell/places';

const HIGH = 54;
const ROUND = 20;
const PADDING = 24;
const TAIL = { wide: 15, high: 20 };
/** Room left at the edges of the window. */
const EDGE = 10;

const INK = '#3b1a36';
const PAPER = '#fffaf0';
const SEAM = '#f3d9ae';

/** One line of words whose tail points at what they speak of. */
export class SpeechBubble extends Container {
  private readonly paper = new Graphics();
  private readonly words = new Label({ size: 25, ...print });

  constructor(private readonly engine: Engine) {
    super({ label: 'speech', eventMode: 'none', visible: false });
    this.addChild(this.paper, this.words);
  }

  /** The tip of the tail stands here; the words above it, or below. */
  say(text: string, { x: wanted, y }: Point, side: 'above' | 'below'): void {
    const { words } = this;
    words.text = text;
    const { view } = this.engine.stage;
    // The tail begins where the corners end.
    const rim = EDGE + ROUND + TAIL.wide;
    const tip = { x: Math.min(view.right - rim, Math.max(view.x + rim, wanted)), y };
    const wide = words.textWidth + 2 * PADDING;
    const x = Math.min(view.right - EDGE - wide, Math.max(view.x + EDGE, tip.x - wide / 2));
    const up = side === 'above' ? -1 : 1;
    const middle = up * (TAIL.high + HIGH / 2);
    words.position.set(x - tip.x + wide / 2, middle);
    const shape = (): Graphics =>
      this.paper
        .roundRect(x - tip.x, middle - HIGH / 2, wide, HIGH, ROUND)
        .poly([-TAIL.wide, up * (TAIL.high + 4), TAIL.wide, up * (TAIL.high + 4), 0, 0]);
    this.paper.clear();
    shape().stroke({ color: INK, width: 8, join: 'round' });
    shape().fill(PAPER);
    this.paper
      .roundRect(x - tip.x + 5, middle - HIGH / 2 + 5, wide - 10, HIGH - 10, ROUND - 5)
      .stroke({ color: SEAM, width: 2.5 });
    this.position.copyFrom(tip);
    this.visible = true;
  }
}
