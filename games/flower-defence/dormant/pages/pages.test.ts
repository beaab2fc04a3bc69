import type { Text } from 'pixi.js';
import { expect, it } from 'vitest';
import { TestHost } from '#kit/testing/test-host';
import { MainScene } from '../../pages/main-scene';
import type { ViewMgr } from '../../pages/view-mgr';
import { platform } from '../../platform/platform';
import { openedPage } from '../../testing/opened-page';
import { Binders } from '../components/binders';
import { GardenScene } from './garden/garden-scene';
import { GuidedBuff } from './guided-buff';
import { TurnOutMgr } from './turn-out-mgr';
import { ViewParts } from './view-parts';

it('lends a window the views for other games, which stay hidden', async () => {
  const { engine, game } = await openedPage();
  const view = game.windows as ViewMgr;
  const others = new TurnOutMgr(engine);
  for (const name of ['WinBuff', 'winAirDrop'] as const) {
    view.showWindow(name);
    const { parts } = view.getWindow(name)!;
    others.attach(name, parts as unknown as Record<string, unknown>);
  }
  const { group_l } = others;
  expect([group_l.parent?.label, group_l.visible]).toEqual(['group_l', false]);
  others.detach();
  expect(group_l.parent).toBe(null);
});

it('teaches the speed-up once, also where there is no room for it', async () => {
  const host = new TestHost();
  const { engine, game } = await openedPage({}, { page: host });
  const window = new GuidedBuff(engine, game, game.windows as ViewMgr);
  window.name = 'WinBuff';
  game.events.event('ADD_BUFF_TIME', 140);
  game.gameMgr.IsPause = true;
  window.Show({ type: 1 });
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
  engine.drive.tap('btn_gm');
  engine.drive.step(2);
  await (game.windows as ViewMgr).fetchRooms();
  engine.drive.step(30);
  expect((game.windows as ViewMgr).isWindowShow('winGM')).toBe(true);
  const plain = await openedPage();
  plain.engine.drive.step(2);
  expect(plain.engine.drive.find('btn_gm')).toBe(null);
});

it('finds scenes, layers and parts by their names', async () => {
  const { engine, game } = await openedPage();
  const view = game.windows as ViewMgr;
  const found = new ViewParts(engine, view, platform, new Binders(engine));
  engine.drive.step(2);
  found.setTopCompVisible(false);
  expect(engine.drive.find('label_diamond')).toBe(null);
  found.addVersionLabel('x');
  found.addVersionLabel();
  const { root } = engine.stage;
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
