import { Container, Graphics } from 'pixi.js';
import { Label } from '#engine/controls/label';
import type { Engine } from '#engine/engine';

const WIDTH = 440;
const HEIGHT = 34;

export interface LoadingBarColours {
  readonly frame: string;
  readonly fill: string;
  readonly light: string;
}

/** How much of a game has come, with a line of text over it. It needs no pictures; its middle is its origin. */
export class LoadingBar extends Container {
  private readonly fill = new Graphics({ label: 'progressBar' });
  private readonly progressTxt = new Label({ size: 27, face: 'number' });
  private readonly progressMsg: Label;

  constructor(
    private readonly engine: Engine,
    { frame, fill, light }: LoadingBarColours,
    text: string,
  ) {
    super({ label: 'LoadingBar' });
    this.progressMsg = new Label({ size: 28, face: 'plain' }, text);
    const border = new Graphics()
      .roundRect(-WIDTH / 2 - 7, -HEIGHT / 2 - 7, WIDTH + 14, HEIGHT + 14, 24)
      .fill(frame)
      .stroke({ color: '#ffffff', width: 4 });
    this.fill.roundRect(0, 0, WIDTH, HEIGHT, 17).fill(fill);
    this.fill.roundRect(10, 6, WIDTH - 20, 8, 4).fill(light);
    this.fill.position.set(-WIDTH / 2, -HEIGHT / 2);
    this.progressMsg.y = -HEIGHT / 2 - 42;
    this.addChild(border, this.fill, this.progressMsg, this.progressTxt);
    this.setProgress(0);
  }

  showTips(text: string): void {
    this.progressMsg.text = text;
  }

  /** From 0 to 1. */
  setProgress(progress: number, tween = false): void {
    this.progressTxt.text = `${Math.floor(100 * progress)}%`;
    // Where files come at once, an earlier movement would draw it back.
    this.engine.tweens.clear(this.fill);
    this.engine.tweens.to(this.fill.scale, { x: Math.max(0.08, progress) }, tween ? 150 : 0, { owner: this.fill });
  }
}
