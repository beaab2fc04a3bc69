/*
 * Opens every state of pageStates, and the home page as it stands, each as a test of its own, and
 * expects no text or amount to outgrow its place when amounts are as wide as 88.8.
 */
import { expect, it } from 'vitest';
import { MemoryStorage } from '#engine/seams/storage';
import { misfitsOf } from '#kit/testing/fits';
import { TestPortal } from '#kit/testing/test-portal';
import { openedPage } from '../testing/opened-page';
import { late, pageStates } from '../testing/page-states';

/** Here there are videos from the start. */
const states = { ...pageStates, home: () => {} };

it.each(Object.keys(states))('the longest texts and amounts fit: %s', async (name) => {
  const opened = await openedPage({ storage: new MemoryStorage({ ...late }) }, new TestPortal());
  expect(await misfitsOf(opened, states, name, { widest: '88.8' })).toEqual([]);
});
