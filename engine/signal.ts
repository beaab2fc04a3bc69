interface Listener<Args extends readonly unknown[]> {
  readonly owner: object;
  readonly run: (...args: Args) => void;
}

/** Something that happens and that others want to hear of. Listeners run in the order in which they came. */
export class Signal<Args extends readonly unknown[]> {
  private listeners: readonly Listener<Args>[] = [];

  /** The owner ends all its listening at once with `off`. */
  on(owner: object, run: (...args: Args) => void): void {
    this.listeners = [...this.listeners, { owner, run }];
  }

  /** Also in the middle of `send`: no listener hears anything more after this. */
  off(owner: object): void {
    this.listeners = this.listeners.filter((listener) => listener.owner !== owner);
  }

  /** Calls every listener, even if one of them fails. What that one throws comes out in the end. */
  send(...args: Args): void {
    const failures: unknown[] = [];
    for (const listener of this.listeners) {
      if (!this.listeners.includes(listener)) continue;
      try {
        listener.run(...args);
      } catch (error) {
        failures.push(error);
      }
    }
    if (failures.length > 0) throw failures[0];
  }
}
