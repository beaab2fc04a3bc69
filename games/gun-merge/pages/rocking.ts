import type { Area } from '#engine/controls/area';
import type { Engine } from '#engine/engine';
import { ease } from '#engine/time/tweens';

const turns = [
  ['picture', 'angle', 0, 15, 0, 200, ease.linear],
  ['picture', 'angle', 15, -15, 200, 400, ease.linear],
  ['picture', 'angle', -15, 0, 600, 200, ease.linear],
  ['picture', 'angle', 0, 0, 800, 200, ease.linear],
] as const;

/** A picture that rocks from side to side once a second, until it is told to rest. */
export class Rocking {
  private stop: (() => void) | null = null;

  constructor(
    private readonly engine: Engine,
    private readonly picture: Area,
  ) {}

  set on(on: boolean) {
    if (on === (this.stop !== null)) return;
    this.stop?.();
    this.picture.angle = 0;
    this.stop = on ? this.engine.motion.run(turns, { picture: this.picture }, { loop: true }) : null;
  }
}
