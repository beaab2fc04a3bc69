import { expect, it } from 'vitest';
import { atHome } from '../testing/at-home';
import { pageStates, progress } from '../testing/page-states';

/** What a player presses who wants no video. */
const exits = ['ImgClose', 'LabelNo', 'LabelReward', 'ImgCancel', 'ImgOK', 'ImgGet'];
/** Those under which the game goes on. */
const grounds = ['PageMain', 'PageGaming', 'PageTip', 'PageBlock'];
const dialogs = Object.keys(pageStates).filter((name) => !/^(home|battle|back|boss|lesson|toasts)$/.test(name));

it.each(dialogs)('lets a player out of "%s" who taps once in two seconds and watches no video', async (name) => {
  const { engine, game, pass } = await atHome(progress);
  pageStates[name]!(game);
  const isOpen = (): boolean => game.pages.openPages().some(({ pageName }) => !grounds.includes(pageName));
  expect(isOpen()).toBe(true);
  for (let taps = 0; taps < 30 && isOpen(); taps++) {
    pass(2);
    // A button of a page below may be covered: then another one is tried.
    const next = taps % exits.length;
    [...exits.slice(next), ...exits.slice(0, next)].some((exit) => engine.drive.tap(exit));
  }
  pass(1);
  expect([isOpen(), game.block.visible]).toEqual([false, false]);
});
