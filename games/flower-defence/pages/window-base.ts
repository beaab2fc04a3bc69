import type { Engine } from '#engine/engine';
import type { Pattern } from '#engine/layout/layout';
import { Screen } from '#engine/screens/screen';
import type { FlowerDefence } from '../flower-defence';
import type { ViewMgr } from './view-mgr';
import type { WindowName } from './windows';

/** So long it takes to spring up. */
const POP_MS = 400;

/** A window over the scene. The view manager alone makes and opens it. */
export abstract class WindowBase<Param = unknown, P extends Pattern = Pattern> extends Screen<P> {
  name!: WindowName;

  constructor(
    engine: Engine,
    protected readonly game: FlowerDefence,
    protected readonly view: ViewMgr,
    pattern: P,
  ) {
    super(engine, pattern);
  }

  /** Also told while it is open: then only what it shows is new. */
  Show(_param: Param): void {
    const { curShowWinList, screens } = this.view;
    screens.show(this, 'dialog');
    if (!curShowWinList.includes(this as WindowBase)) curShowWinList.push(this as WindowBase);
    this.engine.timers.after(this, POP_MS, () => this.refresh(), { name: 'refresh' });
  }

  Hide(): void {
    const { curShowWinList, screens } = this.view;
    screens.hide(this);
    const at = curShowWinList.indexOf(this as WindowBase);
    if (at >= 0) curShowWinList.splice(at, 1);
    this.view.hideWindow(this as WindowBase);
    this.view.onViewClose(this as WindowBase);
  }

  /** It has fully come up. */
  refresh(): void {}

  Dispose(): void {
    this.root.destroy({ children: true });
  }
}
