/*
 * Steps a headless engine through the life of toasts and checks where they stand, whom they make
 * room for and when they go. Each test builds its own engine and toasts, so no message is left
 * over from another. Toasts are laid straight on the stage's root, where their places are read
 * back.
 */
import { expect, it } from 'vitest';
import { Headless } from '#engine/headless';
import { layout } from '#engine/layout/layout';
import { Screen } from '#engine/screens/screen';
import { Screens } from '#engine/screens/screens';
import { type ToastLook, Toasts } from './toasts';

const look: ToastLook = {
  plate: 'ui/toast',
  high: 60,
  air: 40,
  least: 200,
  words: { size: 30, face: 'plain' },
  above: 200,
  come: [60, 200],
  stay: 600,
  go: [
    [60, 600],
    [60, 300],
  ],
};

function toasts() {
  const engine = new Headless({
    design: { width: 720, height: 1280, fit: 'width' },
    log: { note() {}, error() {} },
  });
  const seen: string[] = [];
  const { root } = engine.stage;
  const shown = new Toasts(engine, root, look, () => seen.push('gone'));
  // Half of the plate's 60 is added, so a place is the middle of a toast: a top of 410 reads as
  // 440.
  const places = () => root.children.map((node) => Math.round(node.getBounds().y + 30));
  return { engine, root, seen, shown, places, step: (ms: number) => engine.drive.step(Math.round((ms * 60) / 1000)) };
}

it('rises over the middle, as wide as its words, and goes after its time', () => {
  const { engine, seen, shown, places, step } = toasts();
  shown.show('');
  // It starts at (1280 - 60) / 2 - 200 = 410, read as 440, and comes up by 60 to 380.
  expect([engine.drive.find('toast')!.width, places()]).toEqual([200, [440]]);
  step(800);
  expect(places()).toEqual([380]);
  // Leaving begins at 200 + 600 = 800 ms and takes 600 + 300 more, so it is still there shortly
  // before 1700 ms.
  step(880);
  expect([engine.drive.find('toast') !== null, seen]).toEqual([true, []]);
  step(40);
  expect([engine.drive.find('toast'), seen]).toEqual([null, ['gone']]);
  shown.show('获得一百二十个金币金币');
  expect(engine.drive.find('toast')!.width).toBeGreaterThan(300);
});

it('makes room for a newer one, and for three at a time', () => {
  const { root, shown, places, step } = toasts();
  shown.show('a');
  step(100);
  shown.show('b');
  step(500);
  const [a, b] = places();
  expect(b! - a!).toBe(75);
  // Three stand before `d`, so `a` has to go within 150 ms, long before its own time is over.
  for (const text of ['c', 'd']) shown.show(text);
  step(200);
  expect(root.children).toHaveLength(3);
  shown.clear();
  expect(root.children).toHaveLength(0);
});

it('keeps clear of what a page says, also of one that opens after it, but not of what lies behind that', () => {
  const { engine, shown, places, step } = toasts();
  const screens = new Screens(engine);
  const page = (y: number) =>
    new Screen(
      engine,
      layout({
        size: [720, 1280],
        root: [{ k: 'txt', text: '获得奖励', size: 80, box: { cx: 0, t: y, w: 400, h: 90 } }],
      }),
    );
  const [home, popup] = [page(340), page(180)];
  screens.show(home, 'view');
  const place = () => places().at(-1)!;
  shown.show('升级成功');
  step(300);
  expect(place()).toBeLessThan(340 - 30);
  screens.show(popup, 'dialog');
  step(700);
  // Under the popup's words, which end at 270, yet across those of the page behind, from 340 to
  // 430.
  expect(place()).toBeGreaterThan(270 + 30);
  expect(place()).toBeLessThan(340 + 90);
  // A page that is closing doesn't count any more.
  for (const page of [home, popup]) screens.hide(page);
  shown.clear();
  shown.show('升级成功');
  step(300);
  expect(place()).toBe(380);
});
