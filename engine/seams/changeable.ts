import type { Random } from './random';
import type { Seams } from './seams';
import type { WallClock } from './wall-clock';

/** Seams whose chance and clock can be exchanged while the game holds them: that is how a game is driven from outside. */
export class Changeable implements Pick<Seams, 'random' | 'clock'> {
  readonly random: Random = () => this.source();
  readonly clock: WallClock = { now: () => this.time.now() };

  constructor(
    public source: Random,
    public time: WallClock,
  ) {}
}
