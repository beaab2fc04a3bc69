import type { BrowserStorage } from '../seams/storage';
import { loadAnew } from './load-anew';

/**
 * The browser's storage as this page knows it. The same game may be open in a second page: once that one has written
 * anything, this one is old and writes nothing more, or it would undo what the player has reached there.
 */
export class OneWriter implements BrowserStorage {
  /** What this page has read or written last, by key. */
  private readonly known = new Map<string, string | null>();
  private old = false;

  constructor(private readonly browser: () => BrowserStorage) {}

  isOld(): boolean {
    this.old ||= [...this.known].some(([key, text]) => this.browser().getItem(key) !== text);
    return this.old;
  }

  getItem(key: string): string | null {
    const known = this.known.get(key);
    if (known !== undefined) return known;
    const text = this.browser().getItem(key);
    this.known.set(key, text);
    return text;
  }

  setItem(key: string, text: string): void {
    if (!this.isOld()) this.browser().setItem(key, text);
    this.known.set(key, text);
  }

  removeItem(key: string): void {
    if (!this.isOld()) this.browser().removeItem(key);
    this.known.set(key, null);
  }
}

/** Browsers tell one page of what another one writes, but not at once. */
const LATE_MS = 1000;

/**
 * Loads an old page anew: at once when the player comes back to it, else at the first touch. Two pages side by side
 * would otherwise reload each other for ever.
 */
export function renewOldPage(stored: OneWriter): void {
  const look = (): void => {
    try {
      if (!document.hidden && stored.isOld()) loadAnew().catch(() => {});
    } catch {
      // Where the browser blocks storage no other page has written either.
    }
  };
  document.addEventListener('visibilitychange', () => {
    look();
    setTimeout(look, LATE_MS);
  });
  // The browser's way back may bring a page as it was left.
  window.addEventListener('pageshow', look);
  window.addEventListener('pointerdown', look, { capture: true });
}
