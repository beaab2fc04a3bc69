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

export type Side = 'above' | 'below' | 'right';

/** One line of words whose tail points at what they speak of, also when the phone is turned. */
export class SpeechBubble extends Container {
  private readonly paper = new Graphics();
  private readonly words = new Label({ size: 25, ...print });
  private place: () => void = () => {};

  constructor(private readonly engine: Engine) {
    super({ label: 'speech', eventMode: 'none', visible: false });
    this.addChild(this.paper, this.words);
    engine.stage.resized.on(this, () => this.visible && this.place());
  }

  /** The tip of the tail stands here; the words above it, below, or to its right. */
  say(text: string, tip: () => Point, side: Side): void {
    this.words.text = text;
    this.place = () => this.stand(tip(), side);
    this.place();
    this.visible = true;
  }

  private stand({ x: wanted, y }: Point, side: Side): void {
    if (side === 'right') {
      this.position.set(wanted, y);
      this.draw(TAIL.high, -HIGH / 2, [TAIL.high + 4, -TAIL.wide, TAIL.high + 4, TAIL.wide, 0, 0]);
      return;
    }
    const { view } = this.engine.stage;
    // The tail begins where the corners end.
    const rim = EDGE + ROUND + TAIL.wide;
    const tip = Math.min(view.right - rim, Math.max(view.x + rim, wanted));
    const x = Math.min(view.right - EDGE - this.wide, Math.max(view.x + EDGE, tip - this.wide / 2));
    const up = side === 'above' ? -1 : 1;
    const foot = up * (TAIL.high + 4);
    this.position.set(tip, y);
    this.draw(x - tip, up * (TAIL.high + HIGH / 2) - HIGH / 2, [-TAIL.wide, foot, TAIL.wide, foot, 0, 0]);
  }

  private get wide(): number {
    return this.words.textWidth + 2 * PADDING;
  }

  /** The paper's upper left corner and its tail, as seen from the tip. */
  private draw(x: number, y: number, tail: number[]): void {
    const { paper, wide, words } = this;
    words.position.set(x + wide / 2, y + HIGH / 2);
    const shape = (): Graphics => paper.roundRect(x, y, wide, HIGH, ROUND).poly(tail);
    paper.clear();
    shape().stroke({ color: INK, width: 8, join: 'round' });
    shape().fill(PAPER);
    paper.roundRect(x + 5, y + 5, wide - 10, HIGH - 10, ROUND - 5).stroke({ color: SEAM, width: 2.5 });
  }
}
