/*
 * Opens a window of missions on a headless engine and follows it until it is destroyed. The window
 * fills its list when it is constructed: empty entries become low headings, the others taller rows
 * whose button adds the entry to `taken`. The test checks where the rows lie, goes to the last
 * one, touches its button and closes the window. `beforeEach` has to set `engine` and `screens`
 * first, since the window reads both.
 */
import { beforeEach, expect, it } from 'vitest';
import { Headless } from '../headless';
import { Screen } from '../screens/screen';
import { Screens } from '../screens/screens';
import { component } from './component';

/** Page 0 is a heading, page 1 a mission, which is taller. */
class MissionRow extends component({
  size: [500, 120],
  root: [
    { k: 'txt', id: 'title', size: 30, text: '每日任务', box: { l: 20, cy: 0 } },
    { k: 'txt', id: 'desc', size: 24, box: { l: 20, cy: 0 }, hidden: true },
    { k: 'btn', id: 'btn_get', skin: 'green', label: '领取', box: { r: 20, cy: 0, w: 140, h: 76 }, hidden: true },
  ],
  pages: { c1: [{}, { title: { hidden: true }, desc: { hidden: false }, btn_get: { hidden: false } }] },
}) {}

class MissionWindow extends component({
  size: [562, 1000],
  root: [
    {
      k: 'img',
      id: 'bg',
      src: 'ui/panel',
      touch: true,
      box: { l: 20, r: 20, t: 100, b: 200 },
      kids: [{ k: 'list', id: 'list_daily', pitch: 130, box: { l: 10, r: 10, t: 50, b: 50 } }],
    },
    { k: 'btn', id: 'btn_close', skin: 'close', box: { cx: 0, b: 40 } },
  ],
}) {}

const HEADING = 70;
const missions = ['', '合成10次', '击败50个僵尸', '', '通过第10关', '召唤植物', '观看视频', '', '种植', '升级', '收获'];

class WinMission extends Screen<typeof MissionWindow> {
  readonly taken: string[] = [];

  constructor() {
    super(engine, MissionWindow);
    const { btn_close, list_daily } = this.parts;
    btn_close.onTap(() => screens.drop(this));
    list_daily.show(
      MissionRow,
      missions.length,
      ({ parts }, index) => {
        // The pages change only what is hidden, so turning one leaves the text that the code gives
        // to `desc`.
        parts.c1.page = missions[index] ? 1 : 0;
        parts.desc.text = missions[index]!;
        parts.btn_get.onTap(() => this.taken.push(missions[index]!));
      },
      (index) => (missions[index] ? 130 : HEADING),
    );
  }
}

let engine: Headless;
let screens: Screens;
beforeEach(() => {
  const log = { note: () => {}, error: () => {} };
  engine = new Headless({ design: { width: 562, height: 1000, fit: 'width' }, log });
  screens = new Screens(engine);
});

it('a window is a component, its list shows others of different heights, and it goes when it has closed', () => {
  const window = new WinMission();
  screens.show(window, 'dialog');
  engine.drive.step(30);
  const { list_daily } = window.parts;
  const top = (index: number) => list_daily.rowAt(index)!.root.getBounds().y;
  expect(top(1) - top(0)).toBeGreaterThan(HEADING - 30);
  const places = [0, 1, 2, 3].map((index) => list_daily.rowAt(index)!.root);
  // Here y is the middle of a row's share of the list: 0 + 35, 70 + 65, 200 + 65, 330 + 35. Each
  // row is 10 lower than its share, as 120 is to the pitch of 130.
  expect(places.map(({ y }) => y)).toEqual([35, 135, 265, 365]);
  expect(places.map(({ high }) => high)).toEqual([60, 120, 120, 60]);
  list_daily.showIndex(10);
  // The rows add up to 1250 and the list is 1000 - 300 - 100 = 600 high, so the offset ends at
  // 650.
  expect(list_daily.offset).toBe(3 * HEADING + 8 * 130 - list_daily.high);
  expect(list_daily.rowAt(0)).toBeNull();
  const { x, y } = list_daily.rowAt(10)!.root.getBounds();
  // In the row's 500 by 120 the button covers 340 to 480 across and 22 to 98 down.
  for (const kind of ['down', 'up'] as const) engine.touches.report({ kind, id: 1, x: x + 400, y: y + 60 });
  engine.drive.tap('btn_close');
  engine.drive.step(30);
  expect(window.taken).toEqual(['收获']);
  expect(window.root.destroyed).toBe(true);
});
