/*
 * Queues two video requests and lets the portal report its closes to check who is paid, and in
 * what order.
 */
import { expect, it } from 'vitest';
import { newGame } from '../testing/by-hand';
import { TestPortal } from '../testing/test-portal';

it('pays each request once, the newest first, though the box tells every close to whoever asked last', () => {
  const portal = new TestPortal();
  const { game } = newGame({ portal });
  const heard: string[] = [];
  for (const name of ['first', 'second']) {
    game.h5.playAd({ asker: { isOpen: true }, failure: '', pay: () => heard.push(name), back: () => {} });
  }
  // One close more than there are requests: the third must pay nobody.
  for (let close = 0; close < 3; close++) portal.answer();
  expect(heard).toEqual(['second', 'first']);
  expect(game.engine.sound.muted).toBe(false);
});
