/*
 * Plays short games with a simulated finger and stepped time, and checks what the grid makes of
 * each press, drag and late video. A test states which plant stands in which slot, gridWith builds
 * a game from that record and lets it run, and the helpers it returns act on this one game. The
 * slot contents are read from the record, which changes at the release, while the plants on the
 * field slide or merge for some time after. Runs between drags therefore matter: a press is
 * ignored until the last plant has arrived. Reloading builds a second game on the same storage.
 */
import { describe, expect, it } from 'vitest';
import { STEP_MS } from '#engine/time/step';
import { getBuyPlantCost } from '../../player/prices';
import { type Point, recoverPlace, slotPlace } from '../../shell/places';
import { type Given, SteppedGame } from '../../testing/stepped-game';
import type { LuckyHechengDialog } from '../dialogs/lucky-hecheng-dialog';
import type { LuckyPlantBoxDialog } from '../dialogs/lucky-plant-box-dialog';
import type { PlantBianyiDialog } from '../dialogs/plant-bianyi-dialog';

/** A game on its grid, with these plants in these slots. */
function gridWith(plants: Record<number, number>, given: Given = {}) {
  // An id of -1 is a flower pot. Only a plant in slot 2 starts with a mutation, number 4, so tests
  // that follow a mutation must begin there.
  const slotPlants = Object.fromEntries(
    Object.entries(plants).map(([slot, id]) => [
      slot,
      { slot: Number(slot), id, isShow: true, isUnlock: true, bianyiId: Number(slot) === 2 ? 4 : 0 },
    ]),
  );
  // Sums in the tests rest on this gold: 1000 and a sale of 180 give the 1180 expected below.
  const record = {
    gold: '1000',
    guanka: 6,
    guideIds: [1],
    newModuleIds: ['skill'],
    hechengPlants: [10101, 10102, 10103],
    slotPlants,
  };
  const stepped = new SteppedGame({ record, ...given });
  stepped.run(300);
  const { game } = stepped;
  // Reads the record and not the field, so a plant in the hand is missing here, and a flower pot
  // is listed with its -1.
  const filled = () =>
    Object.fromEntries(game.gameData.slots.filter(({ id }) => id !== 0).map(({ slot, id }) => [slot, id]));
  const lift = (slot: number, to: Point) => {
    game.grid.press(slotPlace(slot));
    game.grid.move(to);
  };
  // The release takes the plant's last position, not a point of its own, so the move inside lift
  // decides where it lands. No time passes here.
  const drag = (slot: number, to: Point) => {
    lift(slot, to);
    game.grid.release();
  };
  /** The next page, after this one was closed without warning at most half a second later. */
  const reload = () => {
    // What is still owed to the player, such as a plant in the hand, has to come back through the
    // stored record. The new game is not run, so its data is seen as it was loaded.
    game.gameData.upload();
    const next = new SteppedGame({ storage: stepped.storage, videos: given.videos });
    return next.game.gameData;
  };
  return { stepped, game, filled, lift, drag, reload };
}

it.each<[string, Record<number, number>]>([
  ['alone', { 1: 10101 }],
  ['beside a flower pot', { 1: 10101, 3: -1 }],
])('the only plant, %s, can be sold and bought anew, and that gains no gold', (_, plants) => {
  const { stepped, game, drag } = gridWith(plants);
  game.gameData.gold = 0;
  for (let round = 0; round < 30; round++) {
    // Looking for an id above 0 passes over the flower pot. If a purchase failed, the next round
    // would find no plant and throw.
    drag(Number(game.gameData.slots.find(({ id }) => id > 0)!.slot), recoverPlace);
    stepped.run(100);
    // The sum must be the same 90 in each of the 30 rounds. A purchase cheaper than the sale, or
    // gold topped up beyond the price, would make it grow.
    expect(game.gameData.gold.toNumber()).toBe(90);
    game.scene.onBuyPlant(1);
  }
});

describe('a plant that is dropped', () => {
  it('merges, also when the system takes the finger away meanwhile', () => {
    const { stepped, game, filled, drag, reload } = gridWith({ 1: 10103, 7: 10103 });
    drag(1, slotPlace(7));
    stepped.run(100);
    // The release has already taken the plant out of the hand, so cancel must leave the running
    // merge alone.
    game.grid.cancel();
    stepped.run(400);
    expect([filled(), game.gameControl.plantList.length]).toEqual([{ 7: 10104 }, 1]);
    expect(reload().slots.filter(({ id }) => id > 0)).toHaveLength(1);
  });

  it('is sold within 50 px of the recycle button, for its first price', () => {
    const { stepped, game, filled, drag } = gridWith({ 1: 10101, 2: 10102 });
    const tips: string[] = [];
    game.core.shown.on(tips, (text) => tips.push(text));
    drag(2, { x: recoverPlace.x, y: recoverPlace.y + 50 });
    stepped.run(100);
    expect(Object.values(filled())).toEqual([10101, 10102]);
    drag(2, { x: recoverPlace.x, y: recoverPlace.y + 49 });
    // The plant dropped at 50 px went to the unlocked slot nearest to the button, so both 2 and 4
    // are tried. A press on an empty slot lifts nothing, and the single tip proves a single sale.
    drag(4, { x: recoverPlace.x, y: recoverPlace.y + 49 });
    stepped.run(200);
    expect(filled()).toEqual({ 1: 10101 });
    expect(game.gameData.gold.toNumber()).toBe(1180);
    expect(tips).toEqual(['回收获得金币+180']);
  });

  it('leaves enough gold for another when it was the last', () => {
    const { stepped, game, filled, drag } = gridWith({ 1: 10101 });
    const { gameData } = game;
    gameData.gold = 0;
    gameData.userData.unlockPlants[10101]!.count = 20;
    drag(1, recoverPlace);
    stepped.run(200);
    expect(filled()).toEqual({});
    // The sale is paid first and helpOut comes after it, so the gold ends at exactly the price and
    // not at the price plus the sale.
    expect(gameData.gold.toString()).toBe(getBuyPlantCost(gameData, 10101)!.toString());
  });

  it('goes to the nearest slot, changes places with another plant and keeps its mutation', () => {
    const { stepped, game, filled, drag } = gridWith({ 1: 10101, 2: 10102 });
    // The drop is about 60 px off the centre of slot 8. A release has no limit of distance: the
    // nearest unlocked slot takes the plant.
    drag(1, { x: slotPlace(8).x + 40, y: slotPlace(8).y - 45 });
    stepped.run(60);
    expect(filled()).toEqual({ 2: 10102, 8: 10101 });
    drag(2, slotPlace(8));
    stepped.run(60);
    expect(filled()).toEqual({ 2: 10101, 8: 10102 });
    // The mutation is kept twice, on the plant and in the record, and both must move with the
    // exchange.
    expect(game.grid.plantAt(8)).toMatchObject({ bianyiId: 4, ...slotPlace(8) });
    expect(game.gameData.slots[8]!.bianyiId).toBe(4);
  });

  it('goes home from a flower pot, and from an equal plant of the highest level', () => {
    const { stepped, filled, drag } = gridWith({ 1: 10148, 2: 10148, 3: -1, 4: 99999 });
    // No table has the last one: it comes out of a damaged record.
    for (const slot of [2, 3, 4]) {
      drag(1, slotPlace(slot));
      stepped.run(60);
    }
    // Slots 3 and 4 are filled in the record but have no plant on the field, which sends the
    // carried one home. With a plant in slot 4, the two would have changed places.
    expect(filled()).toEqual({ 1: 10148, 2: 10148, 3: -1, 4: 99999 });
  });

  it('never shares a slot with one that is bought at the same moment', () => {
    const { stepped, game, filled, drag } = gridWith({ 1: 10101, 2: 10102 });
    for (const slot of [0, 3, 7]) {
      // The plant is looked up by its id because it stands elsewhere in each round.
      drag(game.gameData.slots.find(({ id }) => id === 10102)!.slot, slotPlace(slot));
      game.scene.onBuyPlant(1);
      // The second purchase falls within the 50 ms of the slide, when the plant is not yet seen in
      // its new slot.
      stepped.run(20);
      game.scene.onBuyPlant(1);
      stepped.run(60);
    }
    expect(game.gameControl.plantList.length).toBe(Object.keys(filled()).length);
    // Two plants at the start and two bought in each of three rounds make eight, each with its own
    // slot.
    expect(new Set(game.gameControl.plantList.map(({ index }) => index)).size).toBe(8);
  });
});

describe('a merge', () => {
  it('makes the next plant on the target 300 ms after the release, and keeps what is bought meanwhile', () => {
    const { stepped, game, filled, drag } = gridWith({ 1: 10102, 2: 10102 }, { seed: 3 });
    drag(1, slotPlace(2));
    game.scene.onBuyPlant(1);
    stepped.run(280);
    expect(filled()).toMatchObject({ 2: 10102 });
    // The grid is still busy 20 ms before the end, so this press must not lift the target out of
    // the merge.
    game.grid.press(slotPlace(2));
    stepped.run(20);
    expect(filled()).toEqual({ 0: 10101, 2: 10103 });
    expect(game.gameControl.plantList.length).toBe(2);
  });

  it('shows a mutated plant once it stands in its slot', () => {
    const { stepped, game, drag } = gridWith({ 1: 10101, 2: 10101 });
    drag(1, slotPlace(2));
    stepped.run(280);
    // The mutation is rolled when the merge ends, at 300 ms, so the fixed number only has to be
    // there by then.
    Object.assign(game.engine, { random: () => 0.1 });
    stepped.run(150);
    const dialog = game.layers.dialogs[0] as unknown as PlantBianyiDialog;
    expect([dialog.plant?.id, dialog.mutation?.id]).toEqual([10102, 2]);
    // Slot 2 began with mutation 4; the new roll replaces it.
    expect(game.grid.plantAt(2)).toMatchObject({ bianyiId: 2 });
  });

  it('may offer a luckier plant for a video', () => {
    const { stepped, game, filled, drag, reload } = gridWith({ 1: 10101, 2: 10101 }, { videos: true });
    drag(1, slotPlace(2));
    stepped.run(280);
    // No mutation, then luck.
    const rolls = [0.5, 0.05];
    Object.assign(game.engine, { random: () => rolls.shift() ?? 0.5 });
    stepped.run(20);
    const dialog = game.layers.dialogs[0] as unknown as LuckyHechengDialog;
    expect(dialog.lucky.id).toBe(10103);
    // On a slow line the dialog is not seen yet: what it is about can't be carried off.
    game.grid.press(slotPlace(2));
    expect(game.grid.carried).toBeUndefined();
    // The page may close now: both plants will be there again.
    expect(Object.values(reload().slots).filter(({ id }) => id === 10101).length).toBe(2);
    dialog.onShare();
    stepped.portal.answer(10010);
    expect(dialog.isOpen).toBe(true);
    dialog.onShare();
    stepped.portal.answer();
    stepped.portal.answer();
    expect(filled()).toEqual({ 2: 10103 });
    // The debt for the carried plant is settled when the result grows. Left open, it would bring
    // back a 10101 on the next load.
    expect(game.gameData.userData.owed).toEqual([]);
    drag(2, slotPlace(1));
    expect(filled()).toEqual({ 1: 10103 });
  });
});

it('a video that ends when its dialog has gone is paid in gold, where no plant can be placed any more', () => {
  const full = Object.fromEntries(Array.from({ length: 15 }, (_, slot) => [slot, slot === 3 ? -1 : 10101 + slot]));
  const { stepped, game, filled } = gridWith(full, { videos: true });
  const gain = (act: () => void): number => {
    const before = game.gameData.gold;
    act();
    stepped.portal.answer();
    return game.gameData.gold.minus(before).toNumber();
  };
  const plant = (id: number) => game.confings.getPlantById(id)!;
  game.layers.openScene('dialog/LuckyHecheng.scene', [plant(10101), plant(10103), () => {}]);
  stepped.step();
  const merge = game.layers.dialogs[0] as unknown as LuckyHechengDialog;
  const more = gain(() => {
    merge.onShare();
    merge.normalHencheng();
  });
  // The ordinary merge has already given a 10102, worth 180, so the late video pays only what a
  // 10103 is worth beyond that.
  expect(more).toBe(360 - 180);

  game.grid.press(slotPlace(3));
  stepped.step();
  const pot = game.layers.dialogs[0] as unknown as LuckyPlantBoxDialog;
  const worth = gain(() => {
    pot.onGet();
    pot.close();
    game.gameControl.createPlantBySlot(plant(10101), 3, 0);
  });
  expect([worth, filled()[3]]).toEqual([pot.cfg.sale, 10101]);
});

it('a plant in the hand keeps its slot when a late video brings another', () => {
  const full = Object.fromEntries(Array.from({ length: 15 }, (_, slot) => [slot, 10101 + slot]));
  const { stepped, game, filled, lift } = gridWith(full);
  for (const end of ['release', 'cancel'] as const) {
    lift(14, slotPlace(5));
    // Slot 14 is empty in the record while its plant is in the hand, yet the newcomer must not
    // take it. The release then exchanges 10115 with 10106 from slot 5, and in the second round
    // cancel brings 10106 home to 14.
    game.gameControl.createPlantBySlot(game.confings.getPlantById(10101)!, 14, 0);
    game.grid[end]();
    stepped.run(100);
  }
  expect(filled()).toEqual({ ...full, 5: 10115, 14: 10106 });
});

describe('closing the page', () => {
  it('loses no plant in the hand, on its way or in a merge', () => {
    const kept = { 1: 10101, 2: 10101 };
    // The number is how many milliseconds pass before the page closes; 150 is halfway through a
    // merge.
    const moments: [number, (grid: ReturnType<typeof gridWith>) => void][] = [
      [0, ({ lift }) => lift(1, { x: 300, y: 300 })],
      [0, ({ drag }) => drag(1, slotPlace(7))],
      [150, ({ drag }) => drag(1, slotPlace(2))],
    ];
    for (const [ms, act] of moments) {
      const grid = gridWith(kept);
      act(grid);
      grid.stepped.run(ms);
      const plants = grid.reload().slots.filter(({ id }) => id > 0);
      expect(plants.map(({ id }) => id)).toEqual([10101, 10101]);
    }
  });

  it('brings an opened flower pot back', () => {
    const { stepped, game, reload } = gridWith({ 1: 10101, 3: -1 });
    game.grid.press(slotPlace(3));
    stepped.step();
    expect(game.gameData.slots[3]!.id).toBe(0);
    // The slot is empty as soon as the pot is opened, but the pot stays owed until its plant is
    // placed.
    expect(reload().slots[3]!.id).toBe(-1);
    const dialog = game.layers.dialogs[0] as unknown as LuckyPlantBoxDialog;
    dialog.onFree();
    expect(game.grid.plantAt(3)!.data).toBe(dialog.cfg);
    expect(reload().slots[3]!.id).toBe(dialog.cfg.id);
  });
});

it('a locked slot costs its price and not more', () => {
  const { game } = gridWith({ 1: 10101 });
  game.gameData.addGold(7500);
  game.grid.press(slotPlace(14));
  expect(game.gameData.slots[14]!.isUnlock).toBe(false);
  game.grid.press(slotPlace(10));
  expect(game.gameData.slots[10]!.isUnlock).toBe(true);
  // Of 8500 gold, slot 10 takes 8000. The refused press on slot 14 must have cost nothing.
  expect(game.gameData.gold.toNumber()).toBe(500);
});

it('finds pairs in the order of the slots, and the best plant for ice cream', () => {
  const { game } = gridWith({ 1: 10102, 2: 10101, 3: 10102, 7: 10101 });
  expect(game.grid.getHechengPlants()).toEqual([slotPlace(1), slotPlace(3)]);
  // Slots 1 and 3 hold equal plants of the best level, and the first one wins because a later one
  // must be strictly better.
  expect(game.grid.getMaxLvPos()).toBe(1);
});

it('a flower pot may come ten seconds after a wave has begun, once', () => {
  const { game } = gridWith({ 1: 10101 }, { videos: true });
  const { confings, engine, pots } = game;
  const came: number[] = [];
  pots.appeared.on(came, () => came.push(step));
  Object.assign(engine, { random: () => 0.39 });
  pots.init(confings.getGuankaById(501)!);
  // The listener reads this variable, so the signal must not be sent before this line has run.
  let step = 1;
  for (; step < 3000; step++) pots.updateLogic(STEP_MS);
  expect(came).toEqual([600]);
});

it('a plant that is bought before the garden stands stands there once', () => {
  const { game, stepped } = gridWith({ 1: 10101 });
  game.gameData.upload();
  // The first game has already run for 300 ms, so a new one is needed whose garden is not yet
  // standing at the purchase.
  const next = new SteppedGame({ storage: stepped.storage });
  next.game.scene.onBuyPlant(1);
  next.run(300);
  expect(next.game.gameControl.plantList.map(({ index }) => index).sort()).toEqual([0, 1]);
});
