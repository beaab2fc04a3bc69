/*
 * Puts a game with a late save into each listed page state in turn and expects no misfits, letting
 * the flying damage numbers off, since they have no fixed place.
 */
import { expect, it } from 'vitest';
import { MemoryStorage } from '#engine/seams/storage';
import { misfitsOf } from '#kit/testing/fits';
import { openedPage } from '../testing/opened-page';
import { late, pageStates } from '../testing/page-states';

/** Damage flies up from whoever is hit. */
const free = /field\/numbers/;

it.each(Object.keys(pageStates))('the longest texts and amounts fit: %s', async (name) => {
  const opened = await openedPage({ storage: new MemoryStorage({ ...late }), now: Date.now() });
  expect(await misfitsOf(opened, pageStates, name, { widest: '88.8', free })).toEqual([]);
});
