import type { Engine } from '#engine/engine';
import { keepUnreadable } from '#engine/seams/storage';

/** Nothing that the player does is in danger for longer than this. */
const EVERY_MS = 500;

export interface RecordPlan<T extends object> {
  /** Where it is stored. */
  readonly key: string;
  /** A new player's record. */
  fresh(): T;
  /** Reads field by field. Undefined: the text is no record at all. */
  read(text: string): T | undefined;
  /** Told before each write, for a count or the time of writes. Those alone are no reason to write again. */
  stamp?(data: T): void;
}

/**
 * The player's progress as one text under one key. It compares texts twice a second, so no rule has to remember that it
 * changed something; what must not wait asks for `save`. The game calls `write` when its page hides.
 */
export class SavedRecord<T extends object> {
  data: T;
  /** While it is set nothing is written: a player who closes the page begins where he was before. */
  isHeld = false;
  private stored: string | null;

  constructor(
    private readonly needs: Pick<Engine, 'storage' | 'timers' | 'later'>,
    private readonly plan: RecordPlan<T>,
  ) {
    const { storage, timers } = needs;
    const text = storage.get(plan.key);
    const read = text === null ? undefined : plan.read(text);
    if (text !== null && !read) keepUnreadable(storage, plan.key, text);
    this.data = read ?? plan.fresh();
    this.stored = text;
    timers.every(this, EVERY_MS, this.write);
  }

  /** Written at the end of this step, together with all that it still changes. */
  save(): void {
    this.needs.later.call(this, this.write);
  }

  /** Written now, unless nothing has changed. */
  readonly write = (): void => {
    if (this.isHeld || JSON.stringify(this.data) === this.stored) return;
    this.plan.stamp?.(this.data);
    this.stored = JSON.stringify(this.data);
    this.needs.storage.set(this.plan.key, this.stored);
  };
}
