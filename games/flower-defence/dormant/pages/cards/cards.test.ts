/*
 * Plays the card windows as a player would, in a headless engine with a prepared save. One helper
 * opens the game, deals out cards and returns ways to open windows and tap parts. Time moves by
 * explicit steps, so the tests decide whether a tap falls inside or outside a window's waiting
 * time. Several of them tap twice in quick succession to prove that a purchase or reward happens
 * once.
 */
import { expect, it } from 'vitest';
import type { Area } from '#engine/controls/area';
import { tapFast } from '#engine/headless/eager-thumb';
import { MemoryStorage } from '#engine/seams/storage';
import type { ViewMgr } from '../../../pages/view-mgr';
import type { WindowName, Windows } from '../../../shell/windows';
import { openedPage } from '../../../testing/opened-page';
import { saved } from '../../../testing/stepped-game';
import type { fui_render_handbook, fui_wingardenhandbook, fui_winplantcard } from '../../components/garden-cards';
import type { fui_winGardenLevelUp } from '../../components/garden-windows';

/** The rooms with cards in them, and a way to open their windows. */
async function rooms(gems: number, ...levels: number[]) {
  const player = { gemAmount: gems, maxPlantLevel: 10, guide: 14 };
  const { engine, errors, game } = await openedPage({ storage: new MemoryStorage(saved({ level: 5, player })) });
  const view = game.windows as ViewMgr;
  const { rules } = await view.fetchRooms();
  rules.cards.init();
  // Three copies of each card. The first test finds two of them left to spend.
  for (const level of levels) rules.cards.addCard(level, 3);
  const open = <P>(name: WindowName, param?: Windows[WindowName]): P => {
    view.showWindow(name, param as never);
    // Gives the window time to open before its parts are used.
    engine.drive.step(60);
    return view.getWindow(name)!.parts as unknown as P;
  };
  /** The parts of a list's row may lie there many times. */
  const tap = (part: Area): void => {
    // The middle of the part, turned from its own coordinates into those of the stage's root,
    // where touches are reported.
    const { x, y } = engine.stage.root.toLocal({ x: part.wide / 2, y: part.high / 2 }, part);
    // Both carry the same id and place, which makes them one tap and not a drag.
    for (const kind of ['down', 'up'] as const) engine.touches.report({ kind, id: 1, x, y, isSure: true });
    engine.drive.step(60);
  };
  return { ...rules, tap, drive: engine.drive, engine, errors, game, open, view };
}

// Starts with enough copies but too few gems, then has plenty of both and climbs to the fifth
// star.
it('shows what the next star of a card lacks, sells one star to two taps, and ends with the fifth', async () => {
  const { cards, drive, engine, game, open, view } = await rooms(49, 2);
  const card = cards.getCard(2)!;
  const parts = open<fui_winplantcard>('WinCardLevelUp', 2);
  const { btn_levelup, label_count, label_gem, label_max } = parts;
  const isRed = () => [label_count, label_gem].map(({ fill }) => fill === '#e02020');
  // Two copies of two needed is enough, so that label stays normal. The 49 gems fall short, which
  // reddens theirs and keeps the button off.
  expect([label_count.text + label_max.text, isRed(), btn_levelup.enabled]).toEqual(['2/2）', [false, true], false]);
  game.player.Gem = 5000;
  // Together with the 5000 gems this covers all the stars bought below.
  card.count = 20;
  drive.step(1);
  tapFast(engine, 'btn_levelup', 2);
  drive.step(60);
  // Two taps bought one star, from 1 to 2, because the second fell into the pause after the first.
  expect([card.level, parts.label_cur.text]).toEqual([2, '2星：攻击速度+10%（当前）']);
  // Three purchases, for stars 3, 4 and 5. The sixty steps between them outlast the pause, or the
  // next tap would find the button off.
  for (let star = 2; star < 5; star++) {
    drive.tap('btn_levelup');
    drive.step(60);
  }
  expect([card.level, parts.c1.page, btn_levelup.enabled]).toEqual([5, 1, false]);
  // Turns the window to its second page, where the link to the wheel is.
  drive.tap('label_getcard');
  drive.step(30);
  drive.tap('label_turn1');
  drive.step(60);
  expect([view.isWindowShow('WinCardLevelUp'), view.isWindowShow('WinSpinTable')]).toEqual([false, true]);
});

it('sells cards, counts down to the next ones, and deals anew once for two taps', async () => {
  const { cardShop, cards, drive, engine, game, open } = await rooms(1000);
  cardShop.initShop();
  // The shop's saved data is there only once initShop has run.
  game.gameMgr.data.playerData.plantCardShop!.video = 0;
  open('WinCardShop');
  const last = cardShop.getPlantShopList().at(-1)!;
  tapFast(engine, 'btn_buy', 2);
  drive.step(60);
  // A count of 0 means that the single copy bought went into opening the card. A second purchase
  // would have left a spare.
  expect([cards.getCard(last.id)?.count, last.active]).toEqual([0, true]);
  expect(drive.find('label_cd')!.text).toMatch(/^00:\d\d:\d\d后刷新列表$/);
  const gems = game.player.Gem;
  for (let i = 0; i < 2; i++) {
    tapFast(engine, 'btn_refresh', 2);
    drive.step(60);
  }
  // Two pairs of taps cost 5 gems in all, and the next deal is priced at 10.
  expect([gems - game.player.Gem, cardShop.getRefreshShopCost()]).toEqual([5, 10]);
});

// The cards 6, 7 and 8 make up one whole set, which is why its book is sorted to the front.
it('offers a full set first, pays for telling of it once, and moves it to the end', async () => {
  const { cardBooks, drive, engine, errors, game, open, tap, view } = await rooms(0, 6, 7, 8);
  const { cpt } = open<fui_wingardenhandbook>('WinGardenHandbook');
  const { Gem, ID, PlantsLevel } = cardBooks.getSortBooks()[0]!;
  expect(PlantsLevel).toEqual([6, 7, 8]);
  // Looks the row up at every call, because the list is sorted anew after the reward and its first
  // row then shows another book.
  const first = () => cpt.list.rowAt(0)!.root as fui_render_handbook;
  tap(first().btn_active);
  expect([cardBooks.getBookActive(ID), view.isWindowShow('WinHandBookActive')]).toEqual([2, true]);
  tapFast(engine, 'btn_share', 2);
  drive.step(60);
  // The player began with no gems, so the balance equals one reward exactly, despite two taps.
  expect([game.player.Gem, view.isWindowShow('WinHandBookActive')]).toEqual([Gem, false]);
  expect([cardBooks.getSortBooks().at(-1)!.ID, errors]).toEqual([ID, []]);
  tap(first().item_0.n2);
  // One line for each of the five stars.
  expect(drive.find('label_star')!.text.split('\n')).toHaveLength(5);
});

it('compares what two levels of the garden give, and stays for half a second', async () => {
  const { drive, open, view } = await rooms(0);
  // Calls showWindow directly: the open helper would run sixty steps, and the early tap has to
  // come sooner.
  view.showWindow('WinGardenLevelUp', { toLevel: 3 });
  drive.step(20);
  drive.tap('n54');
  // After twenty steps the tap is still ignored.
  expect(view.isWindowShow('WinGardenLevelUp')).toBe(true);
  const { buff1, buff3, level } = open<fui_winGardenLevelUp>('WinGardenLevelUp', { toLevel: 3 });
  // Each row gives the old value, the new one and the page of its state: 0 where the two differ, 1
  // where they are equal, as with 5% and 5%.
  const rows = [level, buff1, buff3].map(({ state, t_form, t_to }) => [t_form.text, t_to.text, state.page]);
  expect(rows).toEqual([
    ['2', '3', 0],
    ['2%', '5%', 0],
    ['5%', '5%', 1],
  ]);
  // By now the waiting time is over, so the same tap closes the window.
  drive.tap('n54');
  drive.step(30);
  expect(view.isWindowShow('WinGardenLevelUp')).toBe(false);
});
