import { expect, it } from 'vitest';
import { RandomTaps } from '#engine/headless/random-taps';
import { soakMinutes } from '#engine/headless/soak-minutes';
import { seeded } from '#engine/seams/random';
import { MemoryStorage } from '#engine/seams/storage';
import { TestPortal } from '#kit/testing/test-portal';
import { payOwed } from './data/owed';
import { POT } from './data/plant-slot-vo';
import type { Dialog } from './dialogs/dialog';
import { GuankaWinDialog } from './dialogs/guanka-win-dialog';
import { LuckyHechengDialog } from './dialogs/lucky-hecheng-dialog';
import { LuckyPlantBoxDialog } from './dialogs/lucky-plant-box-dialog';
import type { PlantMerge } from './plant-merge';
import { openedPage } from './testing/opened-page';
import { progress } from './testing/page-states';
import { SteppedGame } from './testing/stepped-game';

const sum = (amounts: readonly number[]): number => amounts.reduce((all, amount) => all + amount, 0);

/** What the player would miss: gold, plants at their price, and flower pots. */
function belongings({ confings, gameControl, gameData, layers }: PlantMerge) {
  const open = <D extends Dialog<never>>(Kind: new (...given: never[]) => D): D[] =>
    layers.dialogs.filter((dialog): dialog is D => dialog instanceof Kind);
  const plants = gameControl.plantList.map(({ data }) => data);
  // One of two plants has gone into the other, and the player still chooses what comes of it.
  plants.push(...open(LuckyHechengDialog).map(({ source }) => source));
  const stored = gameData.slots.map(({ id }) => confings.getPlantById(id)?.sale ?? 0);
  return {
    seen: gameData.gold.plus(
      sum([...plants.map(({ sale }) => sale), ...open(GuankaWinDialog).map(({ gold }) => gold)]),
    ),
    stored: gameData.gold.plus(sum(stored)),
    pots: gameData.slots.filter(({ id }) => id === POT).length + open(LuckyPlantBoxDialog).length,
  };
}

it.each([
  { seed: 1, videos: true, record: progress },
  { seed: 2, videos: false, record: progress },
  { seed: 3, videos: true, record: {} },
])('survives a child who taps everywhere (seed $seed), and remembers everything', async ({ seed, videos, record }) => {
  const storage = new MemoryStorage({ ...record });
  const portal = new TestPortal(videos);
  const { engine, errors, game, page } = await openedPage({ seed, storage }, portal);
  const { gameData, layers } = game;
  const random = seeded(seed);
  const child = new RandomTaps(engine, random);
  const seen = new Set<string>();
  layers.opened.on(seen, (dialog) => seen.add(dialog.constructor.name));
  for (let i = 0; i < soakMinutes * 3600; i++) {
    child.play();
    // Most videos end well, and some portals say so twice.
    if (random() < 0.01) portal.answer(random() < 0.8 ? 10001 : 10010);
    engine.step();
    for (const money of [gameData.gold, gameData.diamond]) {
      if (!money.isFinite() || money.lt(0)) throw new Error(`After ${i} steps there is ${money} of something`);
    }
    if (random() > 1 / 600) continue;
    // The page might close here.
    page.hide();
    const before = belongings(game);
    const next = belongings(new SteppedGame({ storage: new MemoryStorage(Object.fromEntries(storage.texts)) }).game);
    expect(next.stored.gte(before.seen), `${next.stored} after ${before.seen} in step ${i}`).toBe(true);
    expect(next.pots, `Pots after step ${i}`).toBe(before.pots);
  }
  expect(errors).toEqual([]);
  // Most come now and then, by themselves or after a battle.
  expect(seen.size).toBeGreaterThanOrEqual(Math.min(6, 2 * soakMinutes));

  page.hide();
  const again = await openedPage({ seed, storage, now: engine.clock.now() });
  // What was on its way has arrived with the new start.
  payOwed(gameData);
  expect(again.game.gameData.userData).toEqual(gameData.userData);
});
