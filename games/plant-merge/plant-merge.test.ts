import { expect, it } from 'vitest';
import { soakMinutes, soakSeed } from '#engine/headless/soak';
import { seeded } from '#engine/seams/random';
import { MemoryStorage } from '#engine/seams/storage';
import { letChildPlay } from '#kit/testing/child';
import { TestPortal } from '#kit/testing/test-portal';
import type { Watch } from '#kit/testing/watch';
import type { PlantMerge } from './plant-merge';
import { payOwed } from './player/pay-owed';
import { POT } from './player/plant-slot-vo';
import type { Dialog } from './rules/dialogs/dialog';
import { GuankaWinDialog } from './rules/dialogs/guanka-win-dialog';
import { LuckyHechengDialog } from './rules/dialogs/lucky-hecheng-dialog';
import { LuckyPlantBoxDialog } from './rules/dialogs/lucky-plant-box-dialog';
import { Amount } from './shell/amount';
import { goesOn, lookAt } from './testing/all-is-well';
import { openedPage } from './testing/opened-page';
import { progress } from './testing/page-states';
import { Player } from './testing/player';
import { purses } from './testing/purses';
import { SteppedGame } from './testing/stepped-game';

/** For half of each minute the child does as it has seen others do, once in 0.7 s. */
const WELL_EVERY = 3600;
const ACTS_EVERY = 42;

/** To the last digit: of numbers the same ones give another sum in another order. */
const sum = (amounts: readonly number[]): Amount => amounts.reduce((all, amount) => all.plus(amount), new Amount(0));

/** What the player would miss: gold, plants at their price, and flower pots. */
function belongings({ confings, gameControl, gameData, layers }: PlantMerge) {
  const open = <D extends Dialog>(Kind: new (...given: never[]) => D): D[] =>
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
    /** All plants, counted in those of the first level: two that merge are worth as much as before. */
    worth: plants.reduce((all, { level }) => all + 2 ** level, 0),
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
  const { engine, errors, game, page } = await openedPage({ seed: seed + soakSeed, storage }, portal);
  const { gameData, layers } = game;
  const seen = new Set<string>();
  layers.opened.on(seen, (dialog) => seen.add(dialog.constructor.name));
  const player = new Player({ game, portal, step: () => engine.step() });
  const act = (): boolean => {
    const playsWell = engine.steps % WELL_EVERY < WELL_EVERY / 2;
    if (playsWell && engine.steps % ACTS_EVERY === 0) player.act();
    return playsWell;
  };
  let worth = 0;
  game.grid.sold.on(player, () => {
    worth = 0;
  });
  const look = (watch: Watch): void => {
    lookAt(game, watch);
    const before = worth;
    ({ worth } = belongings(game));
    watch.never('A plant is gone, and was not sold', worth < before);
  };
  const close = (): void => {
    const before = belongings(game);
    const next = belongings(new SteppedGame({ storage: storage.copy() }).game);
    expect(next.stored.gte(before.seen), `${next.stored} after ${before.seen}`).toBe(true);
    expect(next.pots, 'Pots').toBe(before.pots);
  };
  const playground = {
    engine,
    page,
    random: seeded(seed + soakSeed),
    act,
    look,
    takeOver: () => goesOn(engine, game),
    close,
    moneys: purses(game),
  };
  letChildPlay(soakMinutes * 3600, videos ? { ...playground, videos: portal } : playground);
  expect(errors).toEqual([]);
  // Most come now and then, by themselves or after a battle.
  expect(seen.size).toBeGreaterThanOrEqual(Math.min(6, 1 + soakMinutes));

  page.hide();
  // On the same day: a new one brings new gifts.
  const again = await openedPage({ seed, storage, now: Date.parse(`${gameData.userData.lastDay}T12:00`) });
  // What was on its way has arrived with the new start.
  payOwed(gameData);
  expect(again.game.gameData.userData).toEqual(gameData.userData);
});
