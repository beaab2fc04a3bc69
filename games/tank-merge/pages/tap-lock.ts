import type { Button } from '#engine/controls/button';
import type { Engine } from '#engine/engine';

/** After a tap all buttons of the screen wait so long. */
const LOCK_MS = 200;

/** Makes one tap of two that come in the same moment, wherever on the screen they land. */
export class TapLock {
  private isLocked = false;

  constructor(private readonly screen: { readonly engine: Pick<Engine, 'timers'> }) {}

  bind(button: Button, act: () => void): void {
    button.onTap(() => {
      if (this.isLocked) return;
      this.isLocked = true;
      this.screen.engine.timers.after(this.screen, LOCK_MS, () => {
        this.isLocked = false;
      });
      act();
    });
  }
}
