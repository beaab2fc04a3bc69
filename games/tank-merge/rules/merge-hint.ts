import type { GBattle } from './g-battle';
import type { World } from './world';

const AFTER_MS = 5000;

/** Shows two equal plants on the bench when nothing has happened for a while. */
export class MergeHint {
  /** The two places that blink. */
  pair: readonly [number, number] | undefined;

  constructor(
    private readonly battle: GBattle,
    private readonly world: Pick<World, 'engine'>,
  ) {}

  /** Whatever was shown is over, and the wait begins anew. */
  StartHintCompose(): void {
    this.pair = undefined;
    this.world.engine.timers.after(this, AFTER_MS, () => this.HintCompose(), { name: 'hint' });
  }

  private HintCompose(): void {
    if (this.battle.isMain && !this.battle.pause) this.pair = this.battle.merging.pair();
  }
}
