import type { Engine } from '#engine/engine';
import { keepUnreadable } from '#engine/seams/storage';
import { type Fields, newRecord, type RecordOf, readRecord } from './fields';

/** Nothing that the player does is in danger for longer than this. */
const EVERY_MS = 500;

/**
 * The player's progress as one text under one key. It compares texts twice a second, so no rule has to remember that it
 * changed something; what must not wait asks for `save`. The game calls `write` when its page hides.
 */
export class SavedRecord<F extends Fields> {
  readonly data: RecordOf<F>;
  private stored: string | null;

  constructor(
    private readonly needs: Pick<Engine, 'storage' | 'timers' | 'later'>,
    private readonly key: string,
    fields: F,
  ) {
    const text = needs.storage.get(key);
    const read = text === null ? undefined : readRecord(fields, text);
    if (text !== null && !read) keepUnreadable(needs.storage, key, text);
    this.data = read ?? newRecord(fields);
    this.stored = text;
    needs.timers.every(this, EVERY_MS, this.write);
  }

  /** Written at the end of this step, together with all that it still changes. */
  save(): void {
    this.needs.later.call(this, this.write);
  }

  readonly write = (): void => {
    const text = JSON.stringify(this.data);
    if (text === this.stored) return;
    this.stored = text;
    this.needs.storage.set(this.key, text);
  };
}
