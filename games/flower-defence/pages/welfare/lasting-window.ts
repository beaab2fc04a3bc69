/*
 * Takes itself off the view's list of open windows right after opening; hideAllShowingWindow goes
 * through that list and so passes it by.
 */
import type { Pattern } from '#engine/layout/layout';
import { WindowBase } from '../window-base';

export type { Around } from '../window-base';

/** Stays open when another scene comes. */
export abstract class LastingWindow<P extends Pattern> extends WindowBase<undefined, P> {
  override Show(param: undefined): void {
    super.Show(param);
    const { curShowWinList } = this.view;
    const at = curShowWinList.findIndex((win) => win.name === this.name);
    if (at >= 0) curShowWinList.splice(at, 1);
  }
}
