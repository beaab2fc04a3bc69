import { expect, it } from 'vitest';
import { type BrowserStorage, keepUnreadable, PageStorage } from './storage';

/** A browser that refuses to write while it is full, and to do anything while it is blocked. */
class Browser implements BrowserStorage {
  readonly texts = new Map<string, string>([['coins', '5']]);
  full = false;
  blocked = false;

  getItem(key: string): string | null {
    this.check(this.blocked);
    return this.texts.get(key) ?? null;
  }

  setItem(key: string, text: string): void {
    this.check(this.full || this.blocked);
    this.texts.set(key, text);
  }

  removeItem(key: string): void {
    this.check(this.blocked);
    this.texts.delete(key);
  }

  private check(refused: boolean): void {
    if (refused) throw new DOMException('no', 'QuotaExceededError');
  }
}

it('keeps what the browser refuses, says so once, and writes it as soon as it can', () => {
  const browser = new Browser();
  const errors: string[] = [];
  const storage = new PageStorage(() => browser, { note: () => {}, error: (text) => errors.push(text) });
  browser.full = true;
  storage.set('coins', '6');
  storage.set('guns', 'all');
  expect([storage.get('coins'), storage.get('guns'), browser.texts.get('coins')]).toEqual(['6', 'all', '5']);
  browser.blocked = true;
  // The removal is refused too and kept as null, which get tells apart from a key that was never
  // refused; so coins reads as null although the browser still holds 5.
  storage.remove('coins');
  expect([storage.get('coins'), storage.get('guns'), storage.get('pets')]).toEqual([null, 'all', null]);
  expect(errors).toHaveLength(1);

  browser.full = browser.blocked = false;
  // One write tries the whole backlog again, in the order in which the keys were first refused:
  // coins is removed, then guns and pets are stored.
  storage.set('pets', '1');
  expect([...browser.texts]).toEqual([
    ['guns', 'all'],
    ['pets', '1'],
  ]);
});

it('keeps a text that cannot be read beside the new one', () => {
  const browser = new Browser();
  const storage = new PageStorage(() => browser, { note: () => {}, error: () => {} });
  keepUnreadable(storage, 'coins', '{"half');
  storage.set('coins', '0');
  // A map keeps a key's place when its value is replaced, so coins stays first though it was
  // written last.
  expect([...browser.texts]).toEqual([
    ['coins', '0'],
    ['coins.unreadable', '{"half'],
  ]);
});
