import type { Storage } from '#engine/seams/storage';
import type { Later } from '#engine/time/later';
import { EnumCurrency, EnumLvModel } from '../config/enums';
import { GameEvent } from '../flow/game-event';
import type { GameModule } from '../flow/game-module';
import type { StorageData } from './storage-data';

const KEY = 'ballRunnerOwed';

interface Debt {
  /** Players passed in a race, and in a run of any kind. */
  record: number;
  exceed: number;
  diamonds: number;
}

const nothing = (): Debt => ({ record: 0, exceed: 0, diamonds: 0 });

/**
 * What a run has brought and no result screen has paid out yet. It is stored at once, so that a page closed in the
 * middle of a run loses nothing: the next start pays.
 */
export class Owed {
  private debt = nothing();

  constructor(
    private readonly needs: { readonly storage: Storage; readonly later: Later },
    private readonly hub: GameModule,
    private readonly record: StorageData,
  ) {
    hub.on(GameEvent.SCROE_CHANGE, this, (score) => this.noteScore(score));
    hub.on(GameEvent.DIAMOND, this, (count) => {
      // The reset of a run tells 0.
      if (count > 0) this.note({ diamonds: this.debt.diamonds + 1 });
    });
  }

  get diamonds(): number {
    return this.debt.diamonds;
  }

  /** At a start: what the last visit left open. */
  payLastVisit(): void {
    const text = this.needs.storage.get(KEY);
    if (!text) return;
    const { record, exceed, diamonds } = read(text);
    if (record > this.record.record) this.record.record = record;
    if (diamonds > 0) this.record.diamond += diamonds;
    if (exceed > 0) this.hub.event(GameEvent.Achieve, exceed, EnumCurrency.Exceed);
    this.settled();
  }

  /** The result has been booked. Record and debt go to the storage in the same breath. */
  settled(): void {
    this.debt = nothing();
    this.needs.later.call(this, this.write);
  }

  private noteScore(score: number): void {
    const { record, exceed } = this.debt;
    if (score > exceed) this.note({ exceed: score });
    if (score > record && this.hub.lvModel === EnumLvModel.Normal) this.note({ record: score });
  }

  private note(news: Partial<Debt>): void {
    Object.assign(this.debt, news);
    this.needs.later.call(this, this.write);
  }

  private readonly write = (): void => {
    const { record, exceed, diamonds } = this.debt;
    if (record + exceed + diamonds > 0) this.needs.storage.set(KEY, JSON.stringify(this.debt));
    else this.needs.storage.remove(KEY);
  };
}

/** Whatever cannot be read is worth nothing. */
function read(text: string): Debt {
  const debt = nothing();
  try {
    const stored: Partial<Record<keyof Debt, unknown>> = Object(JSON.parse(text));
    for (const name of ['record', 'exceed', 'diamonds'] as const) {
      const value = stored[name];
      if (typeof value === 'number' && value > 0) debt[name] = Math.floor(value);
    }
  } catch {
    // Half a text: nothing to pay.
  }
  return debt;
}
