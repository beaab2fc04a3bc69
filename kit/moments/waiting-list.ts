import type { Engine } from '#engine/engine';

/** A window that opens by itself, and may wait for a calm moment. */
export interface Waiting {
  /** A newer one takes the place of the one that waits under the same name. */
  readonly name: string;
  /** Those with a lower rank open first. */
  readonly rank: number;
  /** Asked just before it opens: what has become pointless never comes. */
  readonly isDue?: () => boolean;
  /** Brings its pictures. Others may open meanwhile. */
  readonly prepare?: () => Promise<unknown>;
  readonly open: () => void;
}

/** How often the list looks around. */
const LOOK_MS = 100;

/**
 * What opens by itself opens one at a time, with some play between. Results, lessons and answers to a tap never wait
 * here, and nothing that is owed to the player may depend on a window of this list.
 */
export class WaitingList {
  private waiting: Waiting[] = [];
  private readonly ready = new WeakSet<Waiting>();
  /** For how long the player has played in peace. Nothing was open before the start. */
  private calmMs: number;

  constructor(
    engine: Pick<Engine, 'timers'>,
    /** A window is open, or a lesson runs: the time between two windows begins anew. */
    private readonly isBusy: () => boolean,
    /** How much play lies between two windows. */
    private readonly betweenMs: number,
    /** Not at this moment: the player has his hands full. The time runs on. */
    private readonly isHeld: () => boolean = () => false,
  ) {
    this.calmMs = betweenMs;
    engine.timers.every(this, LOOK_MS, () => this.look());
  }

  add(entry: Waiting): void {
    this.waiting = [...this.waiting.filter(({ name }) => name !== entry.name), entry].sort((a, b) => a.rank - b.rank);
    if (entry.prepare) void entry.prepare().then(() => this.ready.add(entry));
    else this.ready.add(entry);
  }

  private look(): void {
    this.calmMs = this.isBusy() ? 0 : this.calmMs + LOOK_MS;
    if (this.calmMs < this.betweenMs || this.isHeld()) return;
    for (const entry of this.waiting) {
      if (!this.ready.has(entry)) continue;
      this.waiting = this.waiting.filter((each) => each !== entry);
      if (entry.isDue?.() === false) continue;
      this.calmMs = 0;
      entry.open();
      return;
    }
  }
}
