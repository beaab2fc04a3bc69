/*
 * Opens each page state in a new game with a late record and the assets from disk, and expects an
 * empty list of misfits.
 */
import { expect, it } from 'vitest';
import { DiskSource } from '#engine/files/disk-source';
import { MemoryStorage } from '#engine/seams/storage';
import { misfitsOf } from '#kit/testing/fits';
import { TestPortal } from '#kit/testing/test-portal';
import { later } from '../shell/states';
import { newGame } from '../testing/by-hand';
import { late, pageStates } from '../testing/page-states';

const source = new DiskSource(new URL('../../../assets/ball-runner/', import.meta.url));

it.each(Object.keys(pageStates))('the longest texts and amounts fit: %s', async (name) => {
  const opened = newGame({
    storage: new MemoryStorage({ ...late }),
    now: Date.now(),
    portal: new TestPortal(),
    source,
  });
  // Measuring waits until these files are loaded, the later ones included.
  await opened.engine.files.load(['run-0.json', 'road-0.json', ...later]);
  expect(await misfitsOf(opened, pageStates, name)).toEqual([]);
});
