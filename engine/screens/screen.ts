import type { Area } from '../controls/area';
import type { Engine } from '../engine';
import { type Built, build } from '../layout/build';
import type { Layout, Parts } from '../layout/layout';

/** How a screen comes and goes: a full page slides, a popup springs up, and some are just there. */
export type Entrance = 'page' | 'popup' | 'none';

/** One page or popup over a layout. Closing keeps it as it is; what it had set going ends. */
export class Screen<L extends Layout = Layout> {
  readonly root: Area;
  readonly parts: Parts<L>;
  readonly entrance: Entrance = 'popup';
  isOpen = false;

  constructor(
    readonly engine: Engine,
    layout: L,
  ) {
    const built: Built<L> = build(engine, layout);
    this.root = built.root;
    this.parts = built.parts;
  }

  /** Runs each time the screen opens, before the call that opened it returns. */
  opened(): void {}

  closed(): void {}
}
