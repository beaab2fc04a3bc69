import type { Layout } from '#engine/layout/layout';
import { Screen } from '#engine/screens/screen';
import type { Layer } from '#engine/screens/screens';
import type { GunMerge } from '../gun-merge';
import type { PageName } from './pages';

/** Every page of the game. It is made once and keeps its state while it is closed. */
export abstract class PageBase<L extends Layout = Layout> extends Screen<L> {
  /** Dialogs lie over the other pages and darken them; views fill the stage. */
  readonly layer: Layer = 'dialog';

  constructor(
    readonly game: GunMerge,
    readonly pageName: PageName,
    layout: L,
  ) {
    super(game.engine, layout);
  }

  get visible(): boolean {
    return this.isOpen;
  }

  show(): void {
    this.game.pages.open(this);
  }

  hide(): void {
    this.game.pages.close(this);
  }

  /** Each time the page opens: it starts its timers and shows what is true now. */
  onEnable(): void {}

  /** Each time the page closes. Its timers and tweens end by themselves. */
  onDisable(): void {}

  /** This page is the only one left on the stage, toasts and the blocker aside. */
  onOtherPageAllHide(): void {}

  override opened(): void {
    this.game.purse?.enter(this);
    this.onEnable();
  }

  override closed(): void {
    this.onDisable();
  }
}
