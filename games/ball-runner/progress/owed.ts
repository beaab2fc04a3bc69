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
  /** Diamonds of awards that the player has not taken yet. */
  awards: number;
  /** A diamond run that is paid for and has not begun. */
  runs: number;
}

const afterRun = { record: 0, exceed: 0, diamonds: 0 };
const nothing = (): Debt => ({ ...afterRun, awards: 0, runs: 0 });

/**
 * What is on its way to the player: what a run has brought, an award in its dialog, a ticket whose run has not begun.
 * It is stored at once, so that a page closed at any moment loses nothing: the next start pays.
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
    hub.on(GameEvent.START, this, () => this.note({ runs: 0 }));
  }

  get diamonds(): number {
    return this.debt.diamonds + this.debt.awards;
  }

  get runs(): number {
    return this.debt.runs;
  }

  promise(diamonds: number): void {
    this.note({ awards: this.debt.awards + diamonds });
  }

  /** The player has taken an award. */
  kept(diamonds: number): void {
    this.note({ awards: Math.max(0, this.debt.awards - diamonds) });
  }

  /** A ticket or a video is spent on a run that begins later. */
  runPaid(): void {
    this.note({ runs: 1 });
  }

  /** At a start: what the last visit left open. */
  payLastVisit(): void {
    const text = this.needs.storage.get(KEY);
    if (!text) return;
    const { record, exceed, diamonds, awards, runs } = read(text);
    if (record > this.record.record) this.record.record = record;
    if (diamonds + awards > 0) this.record.diamond += diamonds + awards;
    if (runs > 0) this.record.diamondTickets += runs;
    if (exceed > 0) this.hub.event(GameEvent.Achieve, exceed, EnumCurrency.Exceed);
    this.note(nothing());
  }

  /** The result of a run has been booked. Record and debt go to the storage in the same breath. */
  settled(): void {
    this.note(afterRun);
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
    if (Object.values(this.debt).some((value) => value > 0)) this.needs.storage.set(KEY, JSON.stringify(this.debt));
    else this.needs.storage.remove(KEY);
  };
}

/** Whatever cannot be read is worth nothing. */
function read(text: string): Debt {
  const debt = nothing();
  try {
    const stored: Partial<Record<keyof Debt, unknown>> = Object(JSON.parse(text));
    for (const name of ['record', 'exceed', 'diamonds', 'awards', 'runs'] as const) {
      const value = stored[name];
      if (typeof value === 'number' && value > 0) debt[name] = Math.floor(value);
    }
  } catch {
    // Half a text: nothing to pay.
  }
  return debt;
}
