import { expect, it } from 'vitest';
import { RandomTaps } from '#engine/headless/random-taps';
import { seeded } from '#engine/seams/random';
import { MemoryStorage } from '#engine/seams/storage';
import { payOwed } from './data/owed';
import { openedPage } from './testing/opened-page';
import { progress } from './testing/page-states';
import { TestPortal } from './testing/stepped-game';

it.each([
  { seed: 1, videos: true, record: progress },
  { seed: 2, videos: false, record: progress },
  { seed: 3, videos: true, record: {} },
])(
  'survives a child who taps everywhere (seed $seed), and remembers everything',
  async ({ seed, videos, record }) => {
    const storage = new MemoryStorage({ ...record });
    const portal = new TestPortal(videos);
    const { engine, errors, game, page } = await openedPage({ seed, storage }, portal);
    const { gameData, layers } = game;
    const random = seeded(seed);
    const child = new RandomTaps(engine, random);
    const seen = new Set<string>();
    layers.opened.on(seen, (dialog) => seen.add(dialog.constructor.name));
    const minutes = Number(process.env.SOAK_MINUTES ?? 6);
    for (let i = 0; i < minutes * 3600; i++) {
      child.play();
      // Most videos end well, and some portals say so twice.
      if (random() < 0.01) portal.answer(random() < 0.8 ? 10001 : 10010);
      engine.step();
      for (const money of [gameData.gold, gameData.diamond]) {
        if (!money.isFinite() || money.lt(0)) throw new Error(`After ${i} steps there is ${money} of something`);
      }
    }
    expect(errors).toEqual([]);
    expect(seen.size).toBeGreaterThan(5);

    page.hide();
    const again = await openedPage({ seed, storage, now: engine.clock.now() });
    // What was on its way has arrived with the new start.
    payOwed(gameData);
    expect(again.game.gameData.userData).toEqual(gameData.userData);
  },
  30_000,
);
