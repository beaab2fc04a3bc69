/*
 * Plays one list through on stepped time, switching busy and held by hand, and compares all names
 * opened so far after each stretch.
 */
import { expect, it } from 'vitest';
import { Headless } from '#engine/headless';
import { WaitingList } from './waiting-list';

it('opens one window at a time, the most important first, with some play between', async () => {
  const { drive, timers } = new Headless({ design: { width: 720, height: 1280, fit: 'width' } });
  const opened: string[] = [];
  let isBusy = false;
  let isHeld = false;
  const list = new WaitingList(
    { timers },
    () => isBusy,
    3000,
    () => isHeld,
  );
  const add = (name: string, rank: number, more: object = {}): void =>
    list.add({ name, rank, open: () => opened.push(name), ...more });
  /** What has opened after so many more seconds. */
  const after = (seconds: number): string => {
    drive.step(60 * seconds);
    return opened.join(' ');
  };

  let bring = (): void => {};
  add('packet', 2);
  add('plant', 1);
  add('sign-in', 0, { prepare: () => new Promise<void>((done) => (bring = done)) });
  // The calm time starts full, so the first look opens something; sign-in ranks first but isn't
  // prepared yet.
  expect(after(0.2)).toBe('plant');
  isBusy = true;
  expect(after(10)).toBe('plant');
  isBusy = false;
  // Calm counts from zero after the busy spell: 2800 of 3000 ms.
  expect(after(2.8)).toBe('plant');
  bring();
  // Lets the list hear that the preparation is done.
  await Promise.resolve();
  expect(after(0.4)).toBe('plant sign-in');

  add('packet', 2, { open: () => opened.push('newer packet') });
  add('offer', 0, { isDue: () => false });
  isHeld = true;
  expect(after(10)).toBe('plant sign-in');
  isHeld = false;
  // One look drops the offer and goes on to the packet, whose older namesake was replaced.
  expect(after(0.2)).toBe('plant sign-in newer packet');
  expect(after(20)).toBe('plant sign-in newer packet');
});
