type Call = (...args: never) => void;

interface Listener {
  readonly owner: object | null;
  readonly run: Call;
  readonly isOnce: boolean;
}

/**
 * Events by their text, for listeners that are known by owner and function. They hear in the order in which they came;
 * what one of them throws reaches the sender.
 */
export class Dispatcher {
  private readonly lists = new Map<string, readonly Listener[]>();

  /** A known listener moves to the end. */
  add(text: string, owner: object | null, run: Call, isOnce = false): void {
    const others = this.of(text).filter(
      (listener) => listener.owner !== owner || listener.run !== run || (isOnce && !listener.isOnce),
    );
    this.lists.set(text, [...others, { owner, run, isOnce }]);
  }

  /** Without an owner: for every owner of this function. */
  remove(text: string, owner: object | null, run: Call): void {
    const isMeant = (listener: Listener): boolean =>
      listener.run === run && (owner === null || listener.owner === owner);
    this.lists.set(
      text,
      this.of(text).filter((listener) => !isMeant(listener)),
    );
  }

  /** A list is spread over the arguments; nothing is no argument at all. */
  send(text: string, payload?: unknown): void {
    const args = payload === undefined || payload === null ? [] : Array.isArray(payload) ? payload : [payload];
    for (const listener of this.of(text)) {
      const left = this.of(text);
      if (!left.includes(listener)) continue;
      if (listener.isOnce)
        this.lists.set(
          text,
          left.filter((each) => each !== listener),
        );
      listener.run.apply(listener.owner, args as never);
    }
  }

  private of(text: string): readonly Listener[] {
    return this.lists.get(text) ?? [];
  }
}
