import { expect, it } from 'vitest';
import { MemoryStorage } from '#engine/seams/storage';
import { misfitsOf } from '#kit/testing/fits';
import { openedPage } from '../testing/opened-page';
import { late, pageStates } from '../testing/page-states';

/** Hosts draw their ranking themselves, on a canvas that only a browser has. */
const names = Object.keys(pageStates).filter((name) => !name.startsWith('ranking'));
/** The ledger's digits roll one by one, close together and across its picture; sunlight rises from its plant. */
const free = /btn_bonus_ex\/money|dropComp/;

it.each(names)('the longest texts and amounts fit: %s', async (name) => {
  const opened = await openedPage({ storage: new MemoryStorage({ ...late }), now: Date.now() });
  expect(await misfitsOf(opened, pageStates, name, { widest: '888.8', free })).toEqual([]);
});
