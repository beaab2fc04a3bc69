import type { Button } from '#engine/controls/button';
import type { Engine } from '#engine/engine';
import type { Layout } from '#engine/layout/layout';
import { Screen } from '#engine/screens/screen';
import type { Dialog } from '../rules/dialogs/dialog';

const GONE_AFTER_MS = 500;

/** How a dialog looks. It fills the window, which may show more than the stage. A `closeBtn` leaves it. */
export abstract class DialogPage<D extends Dialog = Dialog, L extends Layout = Layout> extends Screen<L> {
  constructor(
    engine: Engine,
    protected readonly dialog: D,
    layout: L,
  ) {
    super(engine, layout);
    const { closeBtn }: { readonly closeBtn?: Button } = this.parts;
    closeBtn?.onTap(() => dialog.close());
  }

  /** Shows what is true now. Runs when the dialog opens and whenever it has changed. */
  refresh(): void {}

  override opened(): void {
    this.engine.stage.resized.on(this, () => this.fillWindow());
    this.fillWindow();
    this.refresh();
  }

  /** Each dialog opens once. What is still seen of it fades first. */
  override closed(): void {
    this.engine.timers.after(this.root, GONE_AFTER_MS, () => this.root.destroy({ children: true }));
  }

  private fillWindow(): void {
    const { root } = this;
    const { view } = this.engine.stage;
    root.fit(view.width, view.height);
    for (const axis of ['x', 'y'] as const) {
      root[axis] += view[axis];
      root.rest[axis] += view[axis];
    }
  }
}
