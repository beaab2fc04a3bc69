import type { Area } from '#engine/controls/area';
import type { Engine } from '#engine/engine';

/** A button that asks to be pressed: it grows and shrinks until it is told to rest. */
export class Pulse {
  private running = false;

  constructor(
    private readonly engine: Engine,
    private readonly node: Area,
    private readonly size: number,
  ) {}

  set on(on: boolean) {
    if (on === this.running) return;
    this.running = on;
    const { scale } = this.node;
    this.engine.tweens.clear(scale);
    scale.set(1);
    if (on) this.engine.tweens.breathe(this.node, [this.size, 1], 700, { owner: scale });
  }
}
