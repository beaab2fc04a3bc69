import { guarded, type Log } from '#engine/seams/log';

/** Something that the player has won and does not hold yet. `D` names the kinds, and what each has to remember. */
export type Debt<D> = { [K in keyof D]: { readonly kind: K; readonly what: D[K] } }[keyof D];

/** Where a game keeps them: beside what the player owns, so that debt and payment are stored in the same write. */
export interface Shelf<D> {
  read(): readonly Debt<D>[];
  /** Told of all that are open, after each change. */
  write(open: readonly Debt<D>[]): void;
  /** All that the player owns, as text: it tells whether a payment that failed has given something. */
  owned(): string;
}

/** How each kind is paid. */
export type Payments<D> = { readonly [K in keyof D]: (what: D[K]) => void };

/**
 * Coins in flight, a prize of the wheel that still turns, the plant in the player's hand. A player who closes the page
 * meanwhile gets them at the next start.
 */
export class Debts<D extends object> {
  private readonly open: Set<Debt<D>>;

  constructor(private readonly shelf: Shelf<D>) {
    this.open = new Set(shelf.read());
  }

  get all(): readonly Debt<D>[] {
    return [...this.open];
  }

  /** Books one more. The call that comes back strikes it off: true the first time, and then it is due. */
  owe<K extends keyof D>(kind: K, what: D[K]): () => boolean {
    const debt: Debt<D> = { kind, what };
    this.open.add(debt);
    this.shelf.write(this.all);
    return () => this.strike([debt]);
  }

  /** For kinds that are owed once at most: takes the place of what was owed. */
  keep<K extends keyof D>(kind: K, what: D[K]): void {
    for (const debt of this.of(kind)) this.open.delete(debt);
    this.owe(kind, what);
  }

  get<K extends keyof D>(kind: K): D[K] | undefined {
    return this.of(kind)[0]?.what as D[K] | undefined;
  }

  /** The player has all of this kind. */
  settle(kind: keyof D): boolean {
    return this.strike(this.of(kind));
  }

  /**
   * At a start: what the last visit left open. A kind without a payment stays open, and so does a debt whose payment
   * fails. Where it fails after it has given something, it isn't tried again: nothing is paid twice.
   */
  payAll(payments: Partial<Payments<D>>, log: Log): void {
    for (const debt of this.all) {
      const pay = payments[debt.kind];
      if (!pay) continue;
      const before = this.shelf.owned();
      let isPaid = false;
      guarded(log, `Paying ${String(debt.kind)}`, () => {
        pay(debt.what);
        isPaid = true;
      });
      if (isPaid || this.shelf.owned() !== before) this.strike([debt]);
    }
  }

  private of(kind: keyof D): Debt<D>[] {
    return this.all.filter((debt) => debt.kind === kind);
  }

  private strike(debts: readonly Debt<D>[]): boolean {
    const struck = debts.filter((debt) => this.open.delete(debt));
    if (struck.length > 0) this.shelf.write(this.all);
    return struck.length > 0;
  }
}
