/*
 * Drives whole pages by taps on named parts and steps of the engine, and checks what is shown,
 * paid or paused afterwards. A game from openedPage starts without the rooms, so cases that need
 * them await fetchRooms, while openedRooms returns with them in place. Where the host answers with
 * a promise, a case awaits Promise.resolve() before it steps on, so that the answer has arrived
 * when the next frames are drawn.
 */
import type { Text } from 'pixi.js';
import { expect, it } from 'vitest';
import { TestHost } from '#kit/testing/test-host';
import { MainScene } from '../../pages/main-scene';
import type { ViewMgr } from '../../pages/view-mgr';
import { platform } from '../../shell/platform';
import { openedPage } from '../../testing/opened-page';
import { openedRooms } from '../../testing/opened-rooms';
import { Binders } from '../components/binders';
import { GardenScene } from './garden/garden-scene';
import { viewParts } from './view-parts';
import { winGM } from './win-gm';

it('lends a window the views for other games, which stay hidden, until it closes', async () => {
  const { game, rooms, view } = await openedRooms();
  for (const name of ['WinBuff', 'winAirDrop', 'WinShop'] as const) game.windows.showWindow(name);
  const { group_l } = rooms.turnOut;
  expect([group_l.parent?.label, group_l.visible]).toEqual(['group_l', false]);
  // WinBuff was opened before winAirDrop, so its closing must leave the view attached. Only when
  // winAirDrop closes is the view without a parent, even though WinShop is still open.
  view.getWindow('WinBuff')!.Hide();
  expect(group_l.parent).not.toBe(null);
  view.getWindow('winAirDrop')!.Hide();
  expect(group_l.parent).toBe(null);
});

it('teaches the speed-up once, also where there is no room for it, or where others have to share first', async () => {
  const host = new TestHost();
  const { engine, game } = await openedPage({}, { page: host });
  Object.assign(game.common.platform, { isqqgame: true });
  const view = game.windows as ViewMgr;
  // Asked for before the rooms are fetched and hidden again at once, so the fetch ends with no
  // window wanted.
  view.showWindow('WinBuff');
  view.hideAllShowingWindow();
  await view.fetchRooms();
  // The event brings 140; after the tap on the video button the total has to be 170.
  game.events.event('ADD_BUFF_TIME', 140);
  // Paused by hand before the window opens, so the false expected below shows that the pause was
  // lifted in the course of the case.
  game.gameMgr.IsPause = true;
  view.showWindow('WinBuff', { type: 1 });
  engine.drive.step(30);
  engine.drive.tap('btn_video');
  engine.drive.step(2);
  host.close();
  expect([game.plants.violentCD, game.gameMgr.IsPause, game.guide.CheckExtraGudieByType(1)]).toEqual([
    170,
    false,
    true,
  ]);
});

it('has a panel for developers behind a button that only their settings show', async () => {
  const { engine, game } = await openedPage({}, { settings: { ...platform, debug: true } });
  engine.drive.step(2);
  // The tap comes before the rooms are awaited, so the wish for the panel has to last until they
  // are there.
  engine.drive.tap('btn_gm');
  engine.drive.step(2);
  await (game.windows as ViewMgr).fetchRooms();
  engine.drive.step(30);
  expect((game.windows as ViewMgr).isWindowShow('winGM')).toBe(true);
  // A second game with its usual settings, to show that the button is missing there.
  const plain = await openedPage();
  plain.engine.drive.step(2);
  expect(plain.engine.drive.find('btn_gm')).toBe(null);
});

it('finds scenes, layers and parts by their names', async () => {
  const { engine, game } = await openedPage();
  const view = game.windows as ViewMgr;
  const found = viewParts(engine, view, platform, new Binders(engine));
  engine.drive.step(2);
  // The search by name passes over hidden parts, so null here means that the label is out of
  // sight.
  found.setTopCompVisible(false);
  expect(engine.drive.find('label_diamond')).toBe(null);
  found.addVersionLabel('x');
  // Called again without a text: the last child of the root must then no longer show the x of the
  // first call.
  found.addVersionLabel();
  const { root } = engine.stage;
  // The garden was never opened, so asking for its scene gives undefined and doesn't throw.
  expect([found.getScene(MainScene), found.getScene(GardenScene)]).toEqual([view.currentScene, undefined]);
  expect([(root.children.at(-1) as Text).text, found.findComponent('btn_BuyPlant')]).toEqual([
    '1.0.11:',
    found.getScene(MainScene)!.parts.btn_BuyPlant,
  ]);
  expect([found.BulletSprite?.label, found.marquee?.label, found.getWinGuide()]).toEqual([
    'bullets',
    'marquee',
    expect.anything(),
  ]);
});

it('names on other hosts whose purse it is, and asks again who has refused', async () => {
  // Each call of getUserInfo takes the next answer: first undefined, which is a refusal, then a
  // player with a name.
  const answers = [undefined, { nickName: '小花', avatarUrl: 'a' }];
  const { engine, game, view } = await openedRooms({ host: { getUserInfo: async () => answers.shift() } });
  // Without this the player might be known already, and the window would have no reason to ask.
  game.common.platform.userInfo = undefined;
  const told: string[] = [];
  game.notice.shown.on(told, (text) => told.push(text));
  view.showWindow('WinExtractRed');
  await Promise.resolve();
  engine.drive.step(30);
  // This tap asks the second time. One notice in all and the name on the label show that only the
  // first request failed.
  engine.drive.tap('extractText_1');
  engine.drive.step(30);
  await Promise.resolve();
  expect([told, engine.drive.find('label_name')?.text]).toEqual([['拉取授权失败，请稍后重试'], '小花']);
});

it('closes windows for another scene, but neither the purse nor the question who the player is', async () => {
  // The promise never settles, so no answer of the host can close WinGetAuthor during the case.
  const { view } = await openedRooms({ host: { getUserInfo: () => new Promise(() => {}) } });
  view.showWindow('WinBuff');
  view.showWindow('WinExtractRed');
  view.showWindow('WinGetAuthor', { win() {}, isFailShow: true });
  view.hideAllShowingWindow();
  const names = ['WinBuff', 'WinExtractRed', 'WinGetAuthor'] as const;
  expect(names.filter((name) => view.isWindowShow(name))).toEqual(['WinExtractRed', 'WinGetAuthor']);
});

it('pays an order at once in the box', async () => {
  const { engine, game, view } = await openedRooms();
  const awards: boolean[] = [];
  class Order extends winGM {
    /**
     * Records the call instead of paying, so the case sees when an award is due and with which
     * argument.
     */
    protected override getAward(isOver: boolean): void {
      awards.push(isOver);
    }
  }
  const order = new Order({ engine, game, view });
  order.onClickOrder();
  // With this flag set the second order must not be awarded at once, so the list keeps its single
  // entry.
  game.common.platform.iswxgame = true;
  order.onClickOrder();
  expect(awards).toEqual([true]);
});
