import type { Button } from '#engine/controls/button';
import type { Engine } from '#engine/engine';
import type { Pattern } from '#engine/layout/layout';
import { Screen } from '#engine/screens/screen';
import type { Screens } from '#engine/screens/screens';
import type { TankMerge } from '../tank-merge';

/** What every page has at hand. */
export interface Pages {
  readonly engine: Engine;
  readonly game: TankMerge;
  readonly screens: Screens;
}

/** After a tap all buttons of the page wait so long. */
const LOCK_MS = 200;

/** A page or dialog, made anew each time that it opens. */
export abstract class UIBase<P extends Pattern> extends Screen<P> {
  private _lockBtn = false;

  constructor(
    protected readonly pages: Pages,
    pattern: P,
    /** The battle stands still while it is open. */
    private readonly locksTime = false,
  ) {
    super(pages.engine, pattern);
  }

  AddUI(): void {
    this.pages.screens.show(this, 'dialog');
  }

  override opened(): void {
    if (this.locksTime) this.pages.game.time.Pause();
  }

  override closed(): void {
    if (this.locksTime) this.pages.game.time.Resume();
  }

  CloseUI(): void {
    this.pages.screens.drop(this);
  }

  /** Two taps in one moment act once; both are heard. */
  protected BandTap(button: Button, act: () => void): void {
    button.onTap(() => {
      if (this._lockBtn) return;
      this._lockBtn = true;
      this.engine.timers.after(this, LOCK_MS, () => {
        this._lockBtn = false;
      });
      act();
    });
  }
}
