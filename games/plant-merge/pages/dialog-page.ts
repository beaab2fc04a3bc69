import type { Button } from '#engine/controls/button';
import type { List } from '#engine/controls/list';
import type { Engine } from '#engine/engine';
import type { Layout } from '#engine/layout/layout';
import { Screen } from '#engine/screens/screen';
import type { Dialog } from '../rules/dialogs/dialog';

/** How a dialog looks. It fills the window, which may show more than the stage. Each opens once; a `closeBtn` leaves it. */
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
  refresh(): void {
    const { 'panel/list': list }: { readonly 'panel/list'?: List } = this.parts;
    list?.refresh();
  }

  override opened(): void {
    this.engine.stage.resized.on(this, () => this.fillWindow());
    this.fillWindow();
    this.refresh();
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
