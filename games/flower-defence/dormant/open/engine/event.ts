/**
 * Keeps one static list of listeners, shared by all who import it, and calls those of an event in
 * the order they were added. A listener is known by event, callback and receiver together, so
 * removing it takes the same function object that was added.
 */
interface Listener {
  readonly event: string;
  readonly callback: () => void;
  readonly receiver: unknown;
}

/** News between parts. */
export class Event {
  private static listeners: Listener[] = [];

  static on(event: string, callback: () => void, receiver: unknown): void {
    Event.listeners.push({ event, callback, receiver });
  }

  /** Listens once only, however often it is asked for. It goes on listening. */
  static once(event: string, callback: () => void, receiver: unknown): void {
    Event.remove(event, callback, receiver);
    Event.on(event, callback, receiver);
  }

  static remove(event: string, callback: () => void, receiver: unknown): void {
    // Builds a new list, so an `emit` under way finishes with the old one, removed listeners
    // included.
    Event.listeners = Event.listeners.filter(
      (listener) => listener.event !== event || listener.callback !== callback || listener.receiver !== receiver,
    );
  }

  static emit(event: string): void {
    for (const listener of Event.listeners) {
      if (listener.event === event) listener.callback.call(listener.receiver);
    }
  }
}
