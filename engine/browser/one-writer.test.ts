/*
 * Two OneWriter objects over one shared map stand for two open pages, and the map shows whose
 * writes still get through.
 */
import { expect, it } from 'vitest';
import { OneWriter } from './one-writer';

it('lets an old page write nothing more', () => {
  const texts = new Map([['level', '6']]);
  const browser = {
    getItem: (key: string) => texts.get(key) ?? null,
    setItem: (key: string, text: string) => void texts.set(key, text),
    removeItem: (key: string) => void texts.delete(key),
  };
  const [first, second] = [new OneWriter(() => browser), new OneWriter(() => browser)];
  expect([first.getItem('level'), second.getItem('level')]).toEqual(['6', '6']);
  first.setItem('level', '7');
  expect([first.isOld(), second.isOld()]).toEqual([false, true]);
  // The second page had read '6' and the map now holds '7', so these two calls change only what
  // that page itself knows.
  second.setItem('gold', '5');
  second.removeItem('level');
  expect([...texts]).toEqual([['level', '7']]);
  // Until it is loaded anew, the old page goes on with what it has.
  expect([second.getItem('gold'), second.getItem('level')]).toEqual(['5', null]);
});
