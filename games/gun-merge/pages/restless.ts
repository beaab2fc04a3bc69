import type { Area } from '#engine/controls/area';
import type { Engine } from '#engine/engine';

/** A part that moves until it is told to rest. */
abstract class Restless {
  private moves = false;

  constructor(
    protected readonly engine: Engine,
    protected readonly node: Area,
  ) {}

  set on(on: boolean) {
    if (on === this.moves) return;
    this.moves = on;
    this.engine.tweens.clear(this);
    this.node.angle = 0;
    this.node.scale.set(1);
    if (on) this.begin();
  }

  protected abstract begin(): void;
}

/** Rocks from side to side once a second. */
export class Rocking extends Restless {
  protected begin(): void {
    const turn = (angle: number, ms: number) => ({ to: { angle }, ms });
    const turns = [turn(15, 200), turn(-15, 400), turn(0, 200), turn(0, 200)];
    this.engine.tweens.line<Area>(this.node, turns, { loop: true, owner: this });
  }
}

/** Asks to be pressed: grows and shrinks. */
export class Pulse extends Restless {
  size = 0.9;

  protected begin(): void {
    this.engine.tweens.breathe(this.node, [this.size, 1], 700, { owner: this });
  }
}
