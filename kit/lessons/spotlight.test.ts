/*
 * Lights up one of two shop buttons and checks which taps still reach them. Every tap goes through
 * the engine, so a blocked one shows by its name missing from the list of taps. Engine, list and
 * light are new for each test, but the shop is not: start has to run first, since the light is
 * shown on its parts. The speech variable holds the latest bubble the light asked for.
 */
import { beforeEach, expect, it } from 'vitest';
import { Area } from '#engine/controls/area';
import { Headless } from '#engine/headless';
import { build } from '#engine/layout/build';
import { layout } from '#engine/layout/layout';
import { onTouch } from '#engine/touch/touch';
import { Spotlight } from './spotlight';

const shop = layout({
  size: [750, 1334],
  root: [
    { k: 'btn', id: 'BtnBuy', skin: 'green', label: '购买', box: { l: 20, t: 1100, w: 100, h: 100 } },
    { k: 'btn', id: 'BtnSell', skin: 'green', label: '出售', box: { r: 20, t: 1100, w: 100, h: 100 } },
  ],
});

let engine: Headless;
let taps: string[];
let speech: Area;
let light: Spotlight;
const start = () => {
  const { root, parts } = build(engine, shop);
  engine.stage.root.addChild(root);
  for (const name of ['BtnBuy', 'BtnSell'] as const) onTouch(parts[name], { tap: () => taps.push(name) });
  return parts;
};
/**
 * Down and up are both reported before the one step.
 */
const tap = (x: number, y: number): void => {
  engine.touches.report({ kind: 'down', id: 1, x, y });
  engine.touches.report({ kind: 'up', id: 1, x, y });
  engine.step();
};
beforeEach(() => {
  engine = new Headless({ design: { width: 750, height: 1334, fit: 'width' }, log: { note() {}, error() {} } });
  taps = [];
  light = new Spotlight(engine, engine.stage.root, {
    speech: () => {
      speech = new Area();
      speech.fit(400, 150);
      return speech;
    },
  });
});

it('opens the way to one thing only, and goes with it', () => {
  const { BtnBuy } = start();
  light.show(BtnBuy, { say: '点击购买', hand: 'tap' });
  tap(680, 1150);
  tap(70, 1150);
  // The first tap lay on the sell button, inside its box but outside the light, and was swallowed.
  expect(taps).toEqual(['BtnBuy']);
  // It is said beside the light, and all of it can be read.
  expect([speech.x - 200 > 0, speech.y + 75 < 1100]).toEqual([true, true]);
  engine.tweens.to(BtnBuy, { x: 350, y: -900 }, 100);
  engine.drive.step(30);
  // Where the button was is dark by now; only the tap at its new place counts.
  tap(70, 1150);
  tap(350, 150);
  expect(taps).toEqual(['BtnBuy', 'BtnBuy']);
  // Half of the speech's height of 150 is taken off, so this is its upper edge: with the target
  // high up, the speech stands below it.
  expect(speech.y - 75).toBeGreaterThan(200);
  light.hide();
  tap(680, 1150);
  engine.drive.step(60);
  expect([taps.at(-1), light.way, speech.destroyed, engine.motion.count]).toEqual(['BtnSell', null, true, 0]);
});

it('drags from where things lie now, also when the stage has got another size', () => {
  const { BtnBuy, BtnSell } = start();
  light.show(BtnBuy, { hand: [BtnBuy, BtnSell] });
  // The hand is the last child of the spotlight's layer, drawn over the rest.
  const hand = engine.stage.root.getChildByLabel('spotlight')!.children.at(-1)!;
  const before = hand.y;
  BtnBuy.y -= 300;
  // No step runs in between: the new size alone makes the hand ask again where the buttons lie, so
  // it starts exactly 300 higher.
  engine.stage.fit(768, 1024);
  expect(before - hand.y).toBe(300);
});

it('cuts a circle that ends where the darkness does', () => {
  const { BtnBuy, BtnSell } = start();
  light.show(BtnBuy, { round: true, hand: [BtnBuy, BtnSell] });
  // The button's middle is at 70, 1150. The first two points are 46 off both ways, about 65 in a
  // straight line, and stay dark; the last is 46 off and gets through.
  for (const [x, y] of [
    [24, 1104],
    [116, 1196],
    [70, 1104],
  ] as const)
    tap(x, y);
  expect(taps).toEqual(['BtnBuy']);
});

it('glides to its target, and lets nobody touch anything before it has arrived', () => {
  const { BtnBuy } = start();
  light.wait();
  // Waiting has no target yet, so even the button that is lit later gets nothing.
  tap(70, 1150);
  light.show(BtnBuy, { glide: 300, say: '点击购买', hand: 'tap' });
  engine.drive.step(10);
  tap(70, 1150);
  // Ten steps are too few for a glide of 300 ms, and until it ends there is no way through.
  expect([taps, light.way]).toEqual([[], null]);
  engine.drive.step(20);
  tap(70, 1150);
  expect([taps, speech.destroyed]).toEqual([['BtnBuy'], false]);
  // A mere hint leaves all as it is.
  light.show(BtnBuy, { rest: 'free', hand: 'tap' });
  tap(680, 1150);
  expect(taps).toEqual(['BtnBuy', 'BtnSell']);
});
