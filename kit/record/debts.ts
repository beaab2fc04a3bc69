/** Something that the player has won and does not hold yet. `D` names the kinds, and what each has to remember. */
export type Debt<D> = { [K in keyof D]: { readonly kind: K; readonly what: D[K] } }[keyof D];

/** Where a game keeps them: inside its record, so that debt and payment are stored in the same write. */
export interface Shelf<D> {
  read(): readonly Debt<D>[];
  /** Told of all that are open, after each change. */
  write(open: readonly Debt<D>[]): void;
}

/** How each kind is paid. */
export type Payments<D> = { readonly [K in keyof D]: (what: D[K]) => void };

/**
 * Coins in flight, a prize of the wheel that still turns, the plant in the player's hand. Whoever closes the page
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

  /** Books a debt. The call that comes back strikes it off: true the first time, and then it is due. */
  owe<K extends keyof D>(kind: K, what: D[K]): () => boolean {
    const debt: Debt<D> = { kind, what };
    this.open.add(debt);
    this.shelf.write(this.all);
    return () => this.settle(debt);
  }

  /** At a start: what the last visit left open. A kind without a payment stays open. */
  payAll(payments: Partial<Payments<D>>): void {
    for (const debt of this.all) {
      const pay = payments[debt.kind];
      if (pay && this.settle(debt)) pay(debt.what);
    }
  }

  private settle(debt: Debt<D>): boolean {
    if (!this.open.delete(debt)) return false;
    this.shelf.write(this.all);
    return true;
  }
}
