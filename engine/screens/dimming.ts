import { type Container, FillGradient, Graphics } from 'pixi.js';
import type { Engine } from '../engine';
import { onTouch } from '../touch/touch';

/** The dark behind a dialog. It deepens towards the bottom, where the dialog's buttons lie over those of the page. */
export class Dimming {
  private readonly dark = new Graphics({ label: 'dimming' });
  private readonly shade = new FillGradient({
    end: { x: 0, y: 1 },
    colorStops: [
      { offset: 0, color: 'rgba(27,11,53,0.82)' },
      { offset: 0.6, color: 'rgba(27,11,53,0.82)' },
      { offset: 1, color: 'rgba(27,11,53,0.94)' },
    ],
  });

  constructor(private readonly engine: Engine) {
    onTouch(this.dark, { press: (touch) => touch.stop(), tap: (touch) => touch.stop() });
  }

  /** Lies right behind this dialog, or goes when there is none: at once where a full page has hidden it until now. */
  below(dialog: Container | null, wasHidden = false): void {
    const { motion } = this.engine;
    const { dark } = this;
    if (!dialog?.parent) {
      if (wasHidden) dark.removeFromParent();
      else if (dark.parent) motion.play('dimOut', { dim: dark }, () => dark.removeFromParent());
      dark.eventMode = 'none';
      return;
    }
    dark.eventMode = 'static';
    const layer = dialog.parent;
    if (dark.parent === layer) {
      dark.removeFromParent();
      motion.clear(dark);
      dark.alpha = 1;
    } else motion.play('dimIn', { dim: dark });
    layer.addChildAt(dark, layer.getChildIndex(dialog));
    this.fit();
  }

  fit(): void {
    const { view } = this.engine.stage;
    this.dark.clear().rect(view.x, view.y, view.width, view.height).fill(this.shade);
  }
}
