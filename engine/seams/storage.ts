import type { Log } from './log';

/** Text by key. Both calls answer at once; a value that was set is always read back. */
export interface Storage {
  get(key: string): string | null;
  set(key: string, text: string): void;
  remove(key: string): void;
  /** Whether the browser refuses to write. What it has refused lasts only as long as the page. */
  readonly refuses: boolean;
}

/** Storage of a game that is stepped by hand. */
export class MemoryStorage implements Storage {
  readonly texts: Map<string, string>;
  refuses = false;

  constructor(texts: Record<string, string> = {}) {
    this.texts = new Map(Object.entries(texts));
  }

  get(key: string): string | null {
    return this.texts.get(key) ?? null;
  }

  set(key: string, text: string): void {
    this.texts.set(key, text);
  }

  remove(key: string): void {
    this.texts.delete(key);
  }

  /** What a page would find that opens now. */
  copy(): MemoryStorage {
    return new MemoryStorage(Object.fromEntries(this.texts));
  }
}

/** What the browser offers: calls may throw when storage is full, blocked or gone. */
export type BrowserStorage = Pick<globalThis.Storage, 'getItem' | 'setItem' | 'removeItem'>;

/**
 * The browser's storage, made safe: a refused write keeps its value in memory and is tried again with the next one,
 * so a game never notices and loses nothing while the page stays open.
 */
export class PageStorage implements Storage {
  /** Values that the browser has refused so far; null stands for a removed key. */
  private readonly refused = new Map<string, string | null>();
  private told = false;

  constructor(
    private readonly browser: () => BrowserStorage,
    private readonly log: Log,
  ) {}

  get(key: string): string | null {
    const kept = this.refused.get(key);
    if (kept !== undefined) return kept;
    try {
      return this.browser().getItem(key);
    } catch {
      return null;
    }
  }

  set(key: string, text: string): void {
    this.write(key, text);
  }

  remove(key: string): void {
    this.write(key, null);
  }

  get refuses(): boolean {
    return this.refused.size > 0;
  }

  private write(key: string, text: string | null): void {
    this.refused.set(key, text);
    for (const [each, value] of this.refused) {
      try {
        if (value === null) this.browser().removeItem(each);
        else this.browser().setItem(each, value);
        this.refused.delete(each);
      } catch (error) {
        if (!this.told)
          this.log.error('The browser refuses to store progress; it is kept until the page closes', error);
        this.told = true;
      }
    }
  }
}

/** Keeps text that could not be read, before something new is written in its place. */
export function keepUnreadable(storage: Storage, key: string, text: string): void {
  storage.set(`${key}.unreadable`, text);
}
