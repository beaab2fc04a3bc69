/*
 * Checks how ViewMgr queues windows: in order, past windows that close at once or have no class,
 * and when a waiting window is opened out of turn. Small window classes write their name and
 * parameter to a shared list each time they are shown, so the list gives the order of openings.
 * Every test gets a new list, game and view.
 */
import { beforeEach, expect, it } from 'vitest';
import { SteppedGame } from '../testing/stepped-game';
import { fui_winWelfareTip } from './components/welfare';
import { ViewMgr } from './view-mgr';
import { type Around, WindowBase } from './window-base';

let heard: string[];
let stepped: SteppedGame;
let view: ViewMgr;

/** Tells what it is shown with. */
const kind = (closesItself = false) =>
  class extends WindowBase<unknown, typeof fui_winWelfareTip> {
    constructor(around: Around) {
      super(around, fui_winWelfareTip);
    }

    override Show(param: unknown): void {
      super.Show(param);
      heard.push(`${this.name} ${JSON.stringify(param)}`);
      // Closes while ViewMgr is still inside its call to open, which is the case the second test
      // needs.
      if (closesItself) this.Hide();
    }
  };

beforeEach(() => {
  heard = [];
  stepped = new SteppedGame();
  view = new ViewMgr(stepped.engine, stepped.game, {
    WinRedOpen: kind(),
    WinTimeReward: kind(),
    WinHamsetReward: kind(),
    WinGardenLevelUp: kind(true),
  });
});

it('opens queued windows one after another, each with what it was queued with', () => {
  view.showWindowByQueue('WinRedOpen', { count: 1 });
  view.showWindowByQueue('WinTimeReward', { time: 2 });
  view.showWindowByQueue('WinRedOpen', { count: 3 });
  expect(heard).toEqual(['WinRedOpen {"count":1}']);
  // Both WinRedOpen entries share one window. Closing it removes only the first entry, so the one
  // with count 3 keeps its place behind WinTimeReward.
  view.getWindow('WinRedOpen')!.Hide();
  view.getWindow('WinTimeReward')!.Hide();
  expect(heard.slice(1)).toEqual(['WinTimeReward {"time":2}', 'WinRedOpen {"count":3}']);
  view.getWindow('WinRedOpen')!.Hide();
  expect([view.isWindowShow('WinRedOpen'), view.curShowWinList]).toEqual([false, []]);
});

it('goes on after a window that closes itself as it opens, and past one without a class', () => {
  view.showWindowByQueue('WinGardenLevelUp', { toLevel: 2 });
  // No class is given for this name, so it never enters the queue and can't block what follows.
  view.showWindowByQueue('WinMystery');
  view.showWindowByQueue('WinHamsetReward', { amount: 5 });
  expect(heard).toEqual(['WinGardenLevelUp {"toLevel":2}', 'WinHamsetReward {"amount":5}']);
});

it('shows the head of the queue again when a waiting window was opened and closed by itself', () => {
  view.showWindowByQueue('WinRedOpen', { count: 1 });
  view.showWindowByQueue('WinTimeReward', { time: 2 });
  view.showWindow('WinTimeReward', { time: 9 });
  // Closing takes the waiting entry out of the queue, although it was opened directly. The head is
  // still WinRedOpen, so that is shown a second time with its own parameter.
  view.getWindow('WinTimeReward')!.Hide();
  expect(heard).toEqual(['WinRedOpen {"count":1}', 'WinTimeReward {"time":9}', 'WinRedOpen {"count":1}']);
  view.hideAllShowingWindow();
  expect(view.isWindowShow('WinRedOpen')).toBe(false);
});
