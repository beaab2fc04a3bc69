/*
 * Pins down what pages rely on from the shared toasts, the touch block and the confirm dialog.
 * Each test starts a fresh game at home and moves its clock by hand, so the limits in time are
 * checked just before and just after they pass.
 */
import { expect, it, vi } from 'vitest';
import { atHome } from '../testing/at-home';

it('shows three toasts at a time, each for its own', async () => {
  const { game, pass, toasts } = await atHome();
  const { tip } = game;
  for (const text of ['a', 'b', 'c', 'd']) tip.showTip(text);
  pass(0.4);
  expect(toasts()).toEqual(['b', 'c', 'd']);
  // Given one second, the toast is still there after 0.9 and gone after 1.1, and the tip page goes
  // with it.
  tip.showTipAndClearOtherTips('e', 1);
  pass(0.9);
  expect(toasts()).toEqual(['e']);
  pass(0.2);
  expect([toasts(), tip.visible]).toEqual([[], false]);
});

it('blocks touches for a while, runs only the last function, and none once it was cleared', async () => {
  const { game, engine, pass, ...home } = await atHome();
  const { block, pages } = game;
  const [first, second, third] = [vi.fn(), vi.fn(), vi.fn()];
  block.showBlock(0.5, first);
  pass(0.3);
  block.showBlock(0.5, () => {
    second();
    // Raised anew from within: it still takes its full time.
    block.clearBlock();
    block.showBlock(0.5, third);
  });
  home.tap('ImgShop');
  expect(pages.isPageVisible('PageShop')).toBe(false);
  expect([first, second, third].map((run) => run.mock.calls.length)).toEqual([0, 1, 0]);
  pass(0.45);
  // Half a second is due: 0.45 must not be enough, and 0.1 more must be.
  expect(third).not.toHaveBeenCalled();
  pass(0.1);
  expect([third.mock.calls.length, block.visible]).toEqual([1, false]);
  block.showBlock(0.5, first);
  block.clearBlock();
  pass(1);
  expect(first).not.toHaveBeenCalled();
  home.tap('ImgShop');
  expect(pages.isPageVisible('PageShop')).toBe(true);
});

it('asks a question, takes one answer, and tells the page that is left', async () => {
  const { game, engine } = await atHome();
  const { pages } = game;
  const confirm = pages.page('PageConfirm');
  const main = pages.page('PageMain');
  const alone = vi.spyOn(main, 'onOtherPageAllHide');
  const [yes, no] = [vi.fn(), vi.fn()];
  pages.showPage('PageSetting');
  confirm.showConfirm('?', yes, no);
  engine.drive.tap('ImgOk');
  engine.drive.tap('ImgOk');
  engine.step();
  expect([yes.mock.calls.length, no.mock.calls.length, confirm.visible]).toEqual([1, 0, false]);
  // The settings are still open below the dialog, so the main page is not alone yet.
  expect(alone).not.toHaveBeenCalled();
  game.tip.showTip('!');
  pages.hidePage('PageSetting');
  // Hiding a closed page again must not tell the main page a second time.
  pages.hidePage('PageSetting');
  game.tip.clearTip();
  expect(alone).toHaveBeenCalledOnce();
  expect(pages.isOnlyThisPageShowing(main)).toBe(true);
});
