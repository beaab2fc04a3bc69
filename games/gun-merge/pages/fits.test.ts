import { expect, it } from 'vitest';
import { MemoryStorage } from '#engine/seams/storage';
import { misfitsOf } from '#kit/testing/fits';
import { late, pageStates } from '../testing/page-states';
import { playedGame, WholeSite } from '../testing/played-game';

/** Damage flies up from whoever is hit, and coins from their gun. */
const free = /map\/damage|incomes/;

it.each(Object.keys(pageStates))('the longest texts and amounts fit: %s', async (name) => {
  const opened = await playedGame({ storage: new MemoryStorage({ ...late }), source: new WholeSite() });
  expect(await misfitsOf(opened, pageStates, name, { widest: '888.8', free })).toEqual([]);
});
