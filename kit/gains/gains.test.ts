/*
 * Runs both gain effects on a headless engine, stepping its clock by hand and looking at what
 * callbacks and labels show in between.
 */
import { beforeEach, expect, it } from 'vitest';
import { Area } from '#engine/controls/area';
import { Digits } from '#engine/controls/digits';
import { Headless } from '#engine/headless';
import { countUp } from './count-up';
import { flyTo } from './fly-to';

let engine: Headless;
beforeEach(() => {
  engine = new Headless({ design: { width: 750, height: 1334, fit: 'width' }, log: { note() {}, error() {} } });
});

it('flies icons to their counter one after another, and is done once all are in', () => {
  const { root } = engine.stage;
  const counter = new Area();
  root.addChild(counter);
  counter.fit(60, 60);
  const heard: string[] = [];
  const gain = {
    icon: 'icon/coin',
    from: { x: 400, y: 900 },
    each: () => heard.push('in'),
    done: () => heard.push('all'),
  };
  flyTo(engine, root, counter, { ...gain, count: 3 });
  // The counter and three icons.
  expect(root.children.length).toBe(4);
  // An icon bursts for 300 ms and flies for 500, each leaving 50 later: they arrive at 800, 850
  // and 900. This stops between the first two.
  engine.drive.step(49);
  expect(heard).toEqual(['in']);
  engine.drive.step(12);
  expect(heard).toEqual(['in', 'in', 'in', 'all']);
  flyTo(engine, root, counter, { ...gain, count: 0 });
  // With nothing to fly, done still comes, at once, and no icon or tween is left behind.
  expect([heard.length, root.children.length, engine.tweens.count]).toEqual([5, 1, 0]);
});

it('runs a number up to its full amount, the newest one', () => {
  const label = new Digits({ size: 30 });
  let clinks = 0;
  countUp(engine, label, (way) => `${Math.round(900 * way)}`);
  engine.drive.step(10);
  countUp(engine, label, (way) => `+${Math.round(200 * way)}`, { delay: 100, clink: () => clinks++ });
  // The new text stands there at once, in spite of the delay.
  expect(label.text).toBe('+0');
  engine.drive.step(60);
  // Clinks fall at 0, 0.2, 0.4, 0.6, 0.8 and 1 of the way: six for five parts.
  expect([label.text, clinks]).toEqual(['+200', 6]);
});
