/*
 * Checks within a single send the order, a listener that throws, and listeners that come and go
 * meanwhile.
 */
import { expect, it } from 'vitest';
import { Signal } from './signal';

it('reaches everybody in order, past one who fails, but nobody who has just left', () => {
  const signal = new Signal<[number]>();
  const heard: string[] = [];
  const [page, row] = [{}, {}];
  signal.on(page, (value) => {
    heard.push(`page ${value}`);
    signal.off(row);
    // send walks the list it started with, so this one would first hear the next send.
    signal.on(row, () => heard.push('too early'));
    throw new Error('no');
  });
  signal.on(row, () => heard.push('gone'));
  signal.on({}, (value) => heard.push(`last ${value}`));
  expect(() => signal.send(7)).toThrow('no');
  expect(heard).toEqual(['page 7', 'last 7']);
});
