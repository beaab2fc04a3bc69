import { Graphics } from 'pixi.js';
import type { Engine } from '#engine/engine';
import { onTouch } from '#engine/touch/touch';

const MS = 500;

/** The screen turns black, changes unseen, and turns light again. Nothing can be touched meanwhile. */
export class BlackMark {
  private readonly dark = new Graphics({ label: 'imgBlackMark', eventMode: 'static' });

  constructor(
    private readonly engine: Engine,
    /** It stays dark until these are there, or can't be had. */
    private readonly files: readonly string[],
  ) {
    onTouch(this.dark, { press: (touch) => touch.stop(), tap: (touch) => touch.stop() });
  }

  InOut(atDark: () => void, done: () => void): void {
    const { dark, engine } = this;
    const { root, view } = engine.stage;
    // Also over what a turned phone shows.
    const far = Math.max(view.width, view.height);
    dark
      .clear()
      .rect(-far, -far, 3 * far, 3 * far)
      .fill('#000000');
    dark.alpha = 0;
    root.addChild(dark);
    this.fade(1, () => this.whenThere(() => this.lighten(atDark, done)));
  }

  private lighten(atDark: () => void, done: () => void): void {
    this.fade(0, () => {
      this.dark.removeFromParent();
      done();
    });
    atDark();
  }

  private fade(alpha: number, done: () => void): void {
    this.engine.tweens.to<{ alpha: number }>(this.dark, { alpha }, MS, { done });
  }

  private whenThere(act: () => void): void {
    const { files } = this.engine;
    if (this.files.every((path) => files.isLoaded(path))) act();
    else void files.load(this.files).then(act);
  }
}
