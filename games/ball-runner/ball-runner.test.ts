import { expect, it } from 'vitest';
import { seeded } from '#engine/seams/random';
import { MemoryStorage } from '#engine/seams/storage';
import type { BallRunner } from './game';
import { newGame } from './testing/by-hand';
import { Child } from './testing/child';
import { TestPortal } from './testing/test-portal';

/** A player who has most things to press. */
const someWeeks = { diamond: 3000, playCount: 20, signCount: 5, IsNewData: 'x' };

/** What a reload must show again, with what was on its way to the player when the page closed. */
function state({ storageData: record, owed }: BallRunner) {
  const { skinIndex, trailIndex, sceneIndex, signCount, reLiveCount, ticketVideos, loginId, videoNums } = record;
  return {
    diamonds: record.diamond + owed.diamonds,
    tickets: record.diamondTickets + owed.runs,
    balls: record.getUnlockSkins(),
    chosen: [skinIndex, trailIndex, sceneIndex],
    counts: [signCount, reLiveCount, ticketVideos, loginId, ...videoNums],
  };
}

it.each([1, 2, 3])('survives a child who taps everywhere (seed %i), and remembers everything', (seed) => {
  const storage = new MemoryStorage({ packData: JSON.stringify(someWeeks), version: '9' });
  const portal = new TestPortal();
  const { game, engine, step, notes } = newGame({ seed, storage, portal, signIn: true });
  const random = seeded(seed);
  const child = new Child(engine, portal, random);
  const seen = new Set<string>();
  game.gameModule.on('CloseUI', seen, (id) => seen.add(id));
  const minutes = Number(process.env.SOAK_MINUTES ?? 6);
  for (let i = 0; i < minutes * 3600; i++) {
    child.play();
    step();
    const { diamond, diamondTickets } = game.storageData;
    if (!(diamond >= 0 && diamond < Number.POSITIVE_INFINITY && diamondTickets >= 0 && diamondTickets <= 3)) {
      throw new Error(`After ${i} steps there are ${diamond} diamonds and ${diamondTickets} tickets`);
    }
    if (i % 1800 !== 0) continue;
    const { game: again } = newGame({
      now: engine.clock.now(),
      storage: new MemoryStorage(Object.fromEntries(storage.texts)),
    });
    expect(state(again)).toEqual(state(game));
  }
  expect(notes.filter((note) => !/^UI已经|is missing$/.test(note))).toEqual([]);
  expect(seen.size).toBeGreaterThan(6);
});
