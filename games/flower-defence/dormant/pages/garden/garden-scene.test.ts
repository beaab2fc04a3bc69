/*
 * Plays the garden inside the whole game without a screen: taps and touches go in, time moves by
 * steps, and the tests look at the state and the notices that come out. `battle` opens a saved
 * game, and `garden` goes on from there into the garden. Most of the tests start from one of the
 * two and change the save to set the scene. Nothing moves on the screen between two calls of
 * `step`, so the number of steps is part of each test.
 */
import { expect, it } from 'vitest';
import type { Area } from '#engine/controls/area';
import type { Headless } from '#engine/headless';
import { tapFast } from '#engine/headless/eager-thumb';
import { MemoryStorage } from '#engine/seams/storage';
import type { MainScene } from '../../../pages/main-scene';
import type { ViewMgr } from '../../../pages/view-mgr';
import { openedPage } from '../../../testing/opened-page';
import { saved } from '../../../testing/stepped-game';
import type { fui_BottomListCard, fui_Garden } from '../../components/garden-scene';

/** The game with the battle on the screen. */
async function battle({
  level = 5,
  storage,
  ...player
}: {
  level?: number;
  storage?: MemoryStorage;
  [own: string]: unknown;
} = {}) {
  // A storage that is handed in wins; `level` and the player's fields then have no effect.
  const opened = await openedPage({ storage: storage ?? new MemoryStorage(saved({ level, player })) });
  const { engine, game } = opened;
  const view = game.windows as ViewMgr;
  const told: string[] = [];
  game.notice.shown.on(told, (text) => told.push(text));
  engine.drive.step(30);
  // Notices from the start of the game are dropped, so a test sees just its own. The array is
  // emptied in place because the listener keeps writing to it.
  told.length = 0;
  return { ...opened, told, view, main: view.currentScene as MainScene };
}

/** A player who has learned all, in the garden, with no window over it. */
async function garden(player: Parameters<typeof battle>[0] = {}) {
  // The player's fields come last, so a test can replace these, as the one with `guide: 13` does.
  const opened = await battle({ guide: 14, gardenSunshineTimer: Date.UTC(2026, 0, 5, 4), ...player });
  await opened.main._onClickGarden();
  opened.engine.drive.step(30);
  return { ...opened, rooms: opened.view.rooms!.rules, scene: opened.view.rooms!.garden! };
}

/** As a finger does. */
function touch(engine: Headless, part: Area, times = 1): void {
  // Touches are reported in the stage's coordinates, so the middle of the part is converted from
  // its own.
  const { x, y } = engine.stage.root.toLocal({ x: part.wide / 2, y: part.high / 2 }, part);
  for (let i = 0; i < times; i++) {
    // Down and up with the same id at the same spot make one tap.
    for (const kind of ['down', 'up'] as const) engine.touches.report({ kind, id: 1, x, y });
  }
  engine.drive.step(2);
}

it('opens from the fifth level on, and the battle stands still until the player is back', async () => {
  const { engine, game, main, told, view } = await battle({ level: 4, guide: 14 });
  await main._onClickGarden();
  engine.drive.step(1);
  // At level 4 there is a notice, no rooms are made, and the battle stays on the screen.
  expect([told, view.rooms, view.currentScene]).toEqual([['通过第4关后解锁'], undefined, main]);
  game.gameMgr.PassLevel();
  const { popup } = view.screens.layers;
  // Two calls at once stand for an impatient double tap, which must still lead to one garden.
  await Promise.all([main._onClickGarden(), main._onClickGarden()]);
  // A boss that is announced while the player is in the garden must not open its window, neither
  // there nor after the return.
  game.enemies.announceBoss();
  engine.drive.step(200);
  const seen = () => [
    view.currentScene === main,
    game.gameMgr.IsPause,
    popup.visible,
    view.isWindowShow('WinShowBoss'),
  ];
  // In the garden the battle is paused and its layer of popups hidden; the way back must undo
  // both.
  expect(seen()).toEqual([false, true, false, false]);
  engine.drive.tap('btn_x');
  engine.drive.step(30);
  engine.drive.tap('btn_back');
  engine.drive.step(2);
  expect(seen()).toEqual([true, false, true, false]);
});

it('has the host cover the page until its pictures are there', async () => {
  const { game, main } = await battle({ guide: 14 });
  const told: unknown[] = [];
  // Replaces the host's two functions by ones that write down their calls in order.
  Object.assign(game.common.platform.host, {
    showLoading: (...how: unknown[]) => told.push(how),
    hideLoading: () => told.push('hidden'),
  });
  // Listens before the click, so the event can't slip by while the click is awaited.
  const arrived = new Promise<void>((done) => game.events.once('RES_GARDENOVER', null, done));
  await main._onClickGarden();
  // The garden is open by now, but the cover must still be up.
  expect(told).toEqual([['加载中', true]]);
  await arrived;
  // Hiding may come a little after the event, so the list is asked until it matches.
  await expect.poll(() => told).toEqual([['加载中', true], 'hidden']);
});

it('fills the bar of a plant that is petted', async () => {
  const { engine, game, main, view } = await battle({ guide: 14, gardenSunshineTimer: Date.UTC(2026, 0, 5, 4) });
  const { blockList, itemList } = game.gameMgr.data.gardenData;
  // The item and the block are tied by index 0. Both must be in the save before the garden opens
  // and reads them.
  itemList.push({ index: 0, configid: 1, usedid: 1, posx: null, posy: null });
  Object.assign(blockList[0]!, { itemindex: 0, happyvalue: 95 });
  await main._onClickGarden();
  engine.drive.step(60);
  const { panel_plant, prog_time } = view.rooms!.garden!.parts.gardenland.block_0;
  touch(engine, panel_plant);
  // Petting starts at 95 and reaches the most, which the text shows as 100/100.
  expect([prog_time.visible, prog_time.txt.text]).toEqual([true, '100/100']);
});

it('takes no gems for what can’t be kept yet', async () => {
  // One gem less than the 50 that are enough further down.
  const { engine, game, told } = await garden({ gemAmount: 49 });
  engine.drive.tap('btn_decorat');
  engine.drive.step(30);
  /** The first thing on the shelf. */
  const buy = (): void => {
    const { x, y } = engine.drive.find('list_other')!;
    // Measured from the corner of the list, this spot lies on the first item's buy button.
    for (const kind of ['down', 'up'] as const) engine.touches.report({ kind, id: 1, x: x + 98, y: y + 208 });
    engine.drive.step(30);
  };
  buy();
  game.player.Gem = 50;
  buy();
  // 49 gems bring the notice about too few, 50 the one that it isn't open yet, and the 50 gems are
  // still there.
  expect([told, game.player.Gem]).toEqual([['钻石不足', '暂未开放'], 50]);
});

it('pays what is in the jar, once an opening, and three times as much', async () => {
  const { engine, game, view } = await garden({ gemAmount: 0 });
  const open = () => {
    engine.drive.tap('btn_bank');
    engine.drive.step(60);
  };
  open();
  // The plain button isn't there at first and must have come after 150 more steps.
  expect(engine.drive.find('btn_getaRaward')).toBe(null);
  engine.drive.step(150);
  // Two quick taps must pay 40 once and close the window.
  tapFast(engine, 'btn_getaRaward', 2);
  engine.drive.step(60);
  expect([game.player.Gem, view.isWindowShow('WinGardenBank')]).toEqual([40, false]);
  open();
  engine.drive.tap('btn_getByAD');
  engine.drive.step(2);
  // The other button pays three times 40: 40 + 120 = 160.
  expect(game.player.Gem).toBe(160);
});

it('shines for two minutes from the window on', async () => {
  const { engine, rooms } = await garden();
  engine.drive.tap('btn_Sunshine');
  engine.drive.step(60);
  engine.drive.tap('btn_getByAD');
  engine.drive.step(62);
  // The two minutes run from the tap on, so 62 steps later the label has come down to 01:58.
  expect([rooms.sunshine.isOn, engine.drive.find('label_cd')?.text]).toEqual([true, '01:58']);
});

it('gives three cards at the first visit, and teaches on where the player has left', async () => {
  let storage: MemoryStorage | undefined;
  const steps: unknown[] = [];
  // One button for each lesson, in the order of the steps: take the gift, open the plants, put one
  // down.
  const buttons: readonly ((garden: fui_Garden) => Area)[] = [
    ({ guide_get }) => guide_get.btn_get,
    ({ btn_plant }) => btn_plant,
    ({ bottomUI }) => (bottomUI.selectPanel.list_card.rowAt(0)!.root as fui_BottomListCard).btn_put,
  ];
  for (const button of buttons) {
    // Each round is a new game from the storage of the last. The first has none and gets the
    // default save.
    const { engine, game, main, view } = await battle(storage && { storage });
    const { rules } = await view.fetchRooms();
    rules.cards.init();
    await main._onClickGarden();
    engine.drive.step(100);
    // Touched twice, so that a gift which could be taken again would show up in the counts.
    touch(engine, button(view.rooms!.garden!.parts), 2);
    steps.push([game.gameMgr.data.playerData.guide, rules.cards.getUnlockCards().map(({ id, count }) => [id, count])]);
    // Copied just after the touch, while the gift's cards may still be flying, so the step must
    // already be saved by then.
    storage = engine.storage.copy();
  }
  // The three cards are there without any spare ones, and stay so through the later rounds.
  const gift = [2, 1, 5].map((id) => [id, 0]);
  expect(steps).toEqual([
    [12, gift],
    [13, gift],
    [14, gift],
  ]);
});

it('teaches nothing that can’t be done yet', async () => {
  // This step asks to put a card down, but the save has none, so the lesson ends at once and moves
  // on to 14.
  const { engine, game } = await garden({ guide: 13 });
  // Without a card there is nothing to put down.
  expect(game.gameMgr.data.playerData.guide).toBe(14);
  // The hand that ends the lesson is shown in this case too.
  expect(engine.drive.find('guide_finger')).not.toBe(null);
});

it('gives developers what they ask for, and forgets only this game', async () => {
  const { engine, game, view } = await garden();
  const { drive, storage } = engine;
  // Stands for the data of another game in the same storage, which must survive.
  storage.set('other', 'game');
  view.showWindow('winGM');
  drive.step(60);
  const panel = view.getWindow('winGM') as unknown as { ask(): string; parts: { t_Level: object } };
  const set = (value: string, field: string, button: string): void => {
    // Answers in place of the player, so no real question is asked.
    panel.ask = () => value;
    drive.tap(field);
    drive.tap(button);
    drive.step(2);
  };
  drive.tap('btn_xxx');
  drive.tap('btn_gem');
  drive.step(60);
  // Forces a write after the wipe: the game must not put its own save back.
  game.gameMgr.writeNow();
  expect([...storage.texts.keys()]).toEqual(['other']);
  // Just above the highest level, below the lowest, and no number: each is refused and the level
  // stays at 1.
  for (const level of ['65', '0', 'x']) set(level, 't_PlantLevel', 'btn_SetMaxPlantLevel');
  expect(game.player.GetMaxUnlockPlantLevel()).toBe(1);
  // 64 is the highest level accepted, right below the refused 65.
  set('64', 't_PlantLevel', 'btn_SetMaxPlantLevel');
  expect(game.player.GetMaxUnlockPlantLevel()).toBe(64);
});

it('rains and sprays in turns, shows what is for sale, and has a butterfly that flies on', async () => {
  const { engine, game, scene } = await garden();
  // The array is both the owner of the listener and the record of what it hears.
  const sprayed: boolean[] = [];
  game.events.on('PLANT_SETKILLANI', sprayed, ({ isShow }) => sprayed.push(isShow));
  scene._onRain();
  scene._onKill();
  scene._onKill();
  scene._onBG();
  scene._loadSke();
  const { animComp, bottomstate, bottomUI, weatherContainer } = scene.parts;
  const [rain] = weatherContainer.children;
  // Any drop would do; the last child is taken to see that the rain moves.
  const drop = rain!.children.at(-1);
  // `Animals` adds the butterfly after the frog and the snail, so it is the last child.
  const butterfly = animComp.children[0]!.children.at(-1)!;
  // Taken before the steps, because both objects go on changing in place.
  const before = [drop!.y, butterfly.x];
  engine.drive.step(10);
  expect([rain!.visible, drop!.y === before[0], butterfly.x === before[1]]).toEqual([true, false, false]);
  // The spray must be reported off and then on, and shelf page 2 stands for the backgrounds.
  expect([sprayed, bottomstate.page, bottomUI.selectPanel.c1.page]).toEqual([[false, true], 1, 2]);
});
