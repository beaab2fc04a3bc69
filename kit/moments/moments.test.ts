/*
 * Steps a headless engine by hand, 60 steps to the second. The first test opens one screen three
 * times and checks that nothing piles up or outlives it; the second turns one disc twice and notes
 * the step of each tick, then 0 for the landing.
 */
import { expect, it } from 'vitest';
import { Area } from '#engine/controls/area';
import { Headless } from '#engine/headless';
import { layout } from '#engine/layout/layout';
import { Screen } from '#engine/screens/screen';
import { Screens } from '#engine/screens/screens';
import { comeLate } from './come-late';
import { glow } from './glow';
import { turnWheel } from './turn-wheel';

const prize = layout({
  size: [750, 1334],
  root: [
    { k: 'img', id: 'rays', src: 'ui/rays', box: { w: 900, h: 900, cx: 0, cy: 0 } },
    { k: 'img', id: 'sparks', src: 'page/sparks', box: { w: 500, h: 500, cx: 0, cy: 0 } },
    { k: 'btn', id: 'plain', skin: 'quiet', label: '领取', box: { w: 200, h: 80, b: 100, cx: 0 } },
  ],
});

it('shines and offers its late way out for as long as a screen is open, each time anew', () => {
  const engine = new Headless({ design: { width: 750, height: 1334, fit: 'width' }, log: { note() {}, error() {} } });
  const screens = new Screens(engine);
  const screen = new Screen(engine, prize);
  const { plain, rays, sparks } = screen.parts;
  for (let i = 0; i < 3; i++) {
    screens.show(screen, 'dialog');
    glow(screen, rays, sparks);
    glow(screen, rays, sparks);
    comeLate(screen, plain, 2000);
    engine.drive.step(60);
    // One second of a 15-second turn makes 24 degrees. The second glow clears what the first
    // began, so two tweens run, not four.
    expect([plain.visible, Math.round(rays.angle), engine.tweens.count]).toEqual([false, 24, 2]);
    // Who closes it now never sees the button jump into the next opening.
    if (i > 0) engine.drive.step(61);
    expect(plain.visible).toBe(i > 0);
    screens.hide(screen);
    engine.drive.step(120);
    // After the first closing the button's timer had a second left; 120 steps would outlast it.
    expect([engine.tweens.count, engine.timers.count, engine.motion.count]).toEqual([0, 0, 0]);
  }
});

it('turns a wheel to its prize, ticking at its borders but never faster than one can hear', () => {
  const engine = new Headless({ design: { width: 750, height: 1334, fit: 'width' }, log: { note() {}, error() {} } });
  const [disc, pointer] = [new Area(), new Area()];
  const heard: number[] = [];
  const land = (angle: number): string => {
    turnWheel(engine, {
      disc,
      pointer,
      sectors: 6,
      legs: [{ to: { angle }, ms: 2000, ease: 'cubicOut' }],
      tick: () => heard.push(engine.steps),
      done: () => heard.push(0),
    });
    engine.drive.step(121);
    return disc.angle.toFixed(1);
  };
  expect(land(3 * 360 + 120)).toBe('120.0');
  const first = heard.splice(0);
  // On the way to 1200 degrees lie 20 borders, 60 degrees apart. The fast start skips some ticks.
  expect([first.length > 10, first.length < 20, first.at(-1)]).toEqual([true, true, 0]);
  // The slice drops the first tick and the landing, so first[i] is the tick before step.
  expect(first.slice(1, -1).every((step, i) => step - first[i]! >= 4)).toBe(true);
  // Back from 120 to 60 only the border at 90 is crossed: one tick, one landing.
  expect([land(60), heard.length]).toEqual(['60.0', 2]);
});
