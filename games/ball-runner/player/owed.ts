import type { Engine } from '#engine/engine';
import { Debts, type Payments } from '#kit/record/debts';
import { fromSums, toSums } from '#kit/record/sums';
import { EnumCurrency, EnumLvModel } from '../shell/enums';
import { GameEvent } from '../shell/game-event';
import type { GameModule } from '../shell/game-module';
import type { StorageData } from './storage-data';

const KEY = 'ballRunnerOwed';

interface Owings {
  /** Players passed in a race, and in a run of any kind. */
  record: number;
  exceed: number;
  diamonds: number;
  /** Diamonds of awards that the player has not taken yet. */
  awards: number;
  /** A diamond run that is paid for and has not begun. */
  runs: number;
}

const afterRun = ['record', 'exceed', 'diamonds'] as const;
const kinds = [...afterRun, 'awards', 'runs'] as const;

/**
 * What is on its way to the player: what a run has brought, an award in its dialog, a ticket whose run has not begun.
 * Each pass on the road changes it, so it has a short text of its own, which is written in the same moment as the
 * record.
 */
export class Owed {
  private readonly debts: Debts<Owings>;

  constructor(
    private readonly needs: Pick<Engine, 'storage' | 'later' | 'log'>,
    private readonly hub: GameModule,
    private readonly record: StorageData,
  ) {
    this.debts = new Debts<Owings>({
      read: () => fromSums(kinds, read(needs.storage.get(KEY))),
      write: () => needs.later.call(this, this.write),
      owned: () => record.asText(),
    });
    hub.on(GameEvent.SCROE_CHANGE, this, (score) => this.noteScore(score));
    hub.on(GameEvent.DIAMOND, this, (count) => {
      // The reset of a run tells 0.
      if (count > 0) this.add('diamonds', 1);
    });
    hub.on(GameEvent.START, this, () => this.debts.settle('runs'));
  }

  promise(diamonds: number): void {
    this.add('awards', diamonds);
  }

  awardTaken(diamonds: number): void {
    this.add('awards', -diamonds);
  }

  /** A ticket or a video is spent on a diamond run. The search for opponents opens, and the run begins later. */
  enterPaidRun(): void {
    this.debts.keep('runs', 1);
    this.hub.enterGame(EnumLvModel.Diamond);
  }

  /** At a start: what the last visit left open. */
  payLastVisit(): void {
    this.debts.payAll(this.payments, this.needs.log);
  }

  /** The result of a run has been booked. Record and debt go to the storage in the same breath. */
  settled(): void {
    for (const kind of afterRun) this.debts.settle(kind);
  }

  private get payments(): Payments<Owings> {
    const { record, hub } = this;
    const addDiamonds = (count: number): void => {
      record.diamond += count;
    };
    return {
      record: (score) => {
        record.record = Math.max(score, record.record);
      },
      exceed: (score) => hub.event(GameEvent.Achieve, score, EnumCurrency.Exceed),
      diamonds: addDiamonds,
      awards: addDiamonds,
      runs: (count) => {
        record.diamondTickets += count;
      },
    };
  }

  private noteScore(score: number): void {
    this.raise('exceed', score);
    if (this.hub.lvModel === EnumLvModel.Normal) this.raise('record', score);
  }

  private raise(kind: keyof Owings, score: number): void {
    if (score > (this.debts.get(kind) ?? 0)) this.debts.keep(kind, score);
  }

  private add(kind: keyof Owings, count: number): void {
    this.debts.keep(kind, Math.max(0, (this.debts.get(kind) ?? 0) + count));
  }

  private readonly write = (): void => {
    const sums = toSums<Owings>(kinds, this.debts.all);
    if (Object.values(sums).some((sum) => sum > 0)) this.needs.storage.set(KEY, JSON.stringify(sums));
    else this.needs.storage.remove(KEY);
  };
}

/** Half a text holds nothing to pay. */
function read(text: string | null): object {
  try {
    return Object(JSON.parse(text ?? '{}'));
  } catch {
    return {};
  }
}
