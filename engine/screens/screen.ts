import type { Area } from '../controls/area';
import type { Engine } from '../engine';
import { type Built, build } from '../layout/build';
import type { Layout, Parts, Pattern } from '../layout/layout';

/** How a screen comes and goes: a full page slides or cuts in, a popup springs up, and some are just there. */
export type Entrance = 'page' | 'cut' | 'popup' | 'none';

/** One page or popup over a layout or a component. Closing keeps it as it is; what it had set going ends. */
export class Screen<P extends Pattern = Layout> {
  readonly root: Area;
  readonly parts: Parts<P>;
  readonly entrance: Entrance = 'popup';
  isOpen = false;

  constructor(
    readonly engine: Engine,
    pattern: P,
  ) {
    const built: Built<P> = build(engine, pattern);
    this.root = built.root;
    this.parts = built.parts;
  }

  /** Runs each time the screen opens, before the call that opened it returns. */
  opened(): void {}

  closed(): void {}

  /** Runs once nothing is seen of it any more, unless it opens again before. */
  gone(): void {}
}
