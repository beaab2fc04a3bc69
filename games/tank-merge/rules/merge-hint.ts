import type { GBattle } from './g-battle';
import type { World } from './world';

const AFTER_MS = 5000;

/** Shows two equal plants on the bench when nothing has happened for a while. */
export class MergeHint {
  private shown: readonly [number, number] | undefined;

  constructor(
    private readonly battle: GBattle,
    private readonly world: Pick<World, 'engine'>,
  ) {}

  /** The two places that blink, as long as the player has moved neither of their plants. */
  get pair(): readonly [number, number] | undefined {
    const [first, second] = (this.shown ?? []).map((slot) => this.battle.tanks[slot]?.lv);
    return first !== undefined && first === second ? this.shown : undefined;
  }

  /** Whatever was shown is over, and the wait begins anew. */
  StartHintCompose(): void {
    this.shown = undefined;
    this.world.engine.timers.after(this, AFTER_MS, () => this.HintCompose(), { name: 'hint' });
  }

  private HintCompose(): void {
    if (this.battle.isMain && !this.battle.pause) this.shown = this.battle.merging.pair();
  }
}
