/*
 * Steps a `Motion` by hand and reads from plain containers and areas what its movements make of
 * them. A fresh one for each test starts its clock at 0, and every step within a test moves that
 * clock on, so later movements begin where earlier tracks ended. The tests cover timing and loops,
 * the place and size a part returns to, and movements that overlap on one part.
 */
import { Container } from 'pixi.js';
import { beforeEach, expect, it } from 'vitest';
import { Area } from '../controls/area';
import { ease } from '../time/tweens';
import { Motion } from './motion';
import type { Row } from './recipes';

let motion: Motion;
beforeEach(() => {
  motion = new Motion({ note: () => {}, error: () => {} });
});

/** Where something is after each of so many steps of 50 ms. */
const track = (read: () => number, steps: number): number[] =>
  Array.from({ length: steps }, () => {
    motion.step(50);
    return Math.round(read());
  });

const bob = [
  ['buoy', 'y', 0, 10, 50, 100, ease.linear],
  ['buoy', 'y', 10, 0, 150, 50, ease.linear],
  ['lamp', 'alpha', 0, 1, 0, 200, ease.linear],
] as const satisfies readonly Row[];

it('plays rows of a game: once, or round and round until it is stopped', () => {
  const buoy = new Container({ y: 100 });
  let ends = 0;
  motion.run(bob, { buoy }, { done: () => ends++ });
  // The first row waits until 50, is half-way at 100 and ends at 150, where the second takes over.
  // The lamp's row has no target but still counts for the length, 200.
  expect(track(() => buoy.y, 5)).toEqual([100, 105, 110, 100, 100]);
  expect([ends, motion.count]).toEqual([1, 0]);

  const lamp = new Container();
  const stop = motion.run(bob, { buoy, lamp }, { loop: true });
  expect(track(() => buoy.y, 10)).toEqual([100, 105, 110, 100, 100, 105, 110, 100, 100, 105]);
  // A newer movement keeps the property that it has taken, also in the next round.
  motion.run([['lamp', 'alpha', 1, 1, 0, 1, ease.linear]], { lamp });
  expect(track(() => lamp.alpha, 5)).toEqual([1, 1, 1, 1, 1]);
  // Stopped runs leave the count at once, though they stay in the array until the next step.
  stop();
  expect(motion.count).toBe(0);
  // @ts-expect-error: a part that no row moves does not compile
  motion.run(bob, { boat: lamp });
});

it('moves a part from where it was put by hand, and brings it back from where a movement left it', () => {
  const road = new Area();
  const prize = new Area();
  road.lay(prize, { l: 0, t: 0, w: 40, h: 20 });
  prize.position.set(300, 500);
  motion.play('payout', { label: prize });
  expect([prize.x, prize.y]).toEqual([300, 500]);
  motion.step(900);
  expect([prize.x, prize.y]).toEqual([300, 454]);
  // The 46 that `payout` took off y is remembered as moved, so this starts from 500 and not from
  // 454.
  motion.play('arrive', { thing: prize });
  motion.step(60);
  motion.clear(prize);
  motion.play('arrive', { thing: prize });
  // The page changes its size meanwhile.
  road.fit(200, 200);
  motion.step(900);
  expect(prize.y).toBeCloseTo(500);
  prize.y = 80;
  motion.play('arrive', { thing: prize });
  motion.step(900);
  expect(prize.y).toBeCloseTo(80);
});

it('a thing that is pushed while it still grows has its full size ever after', () => {
  const left = new Container({ x: 40, scale: 0.1 });
  motion.play('born', { left });
  // The resting scale is stored only when a movement first takes it. Had `born` stored 0.1,
  // `squash` would end there.
  left.scale.set(1);
  motion.step(400);
  motion.play('squash', { thing: left });
  motion.step(400);
  expect([left.x, left.scale.x, left.scale.y]).toEqual([40, 1, 1]);
});

it('lets a button that beats go on when the finger has left it', () => {
  const button = new Container();
  motion.run([['button', 'scale', 1, 1.5, 0, 100, ease.linear]], { button }, { loop: true });
  motion.play('press', { button });
  // However long the finger stays.
  for (let at = 0; at < 20; at++) motion.step(50);
  expect([button.scale.x, button.scale.y]).toEqual([0.92, 0.92]);
  motion.play('release', { button });
  for (let at = 0; at < 5; at++) motion.step(50);
  // The loop kept running beneath the press, as only a movement of the very same property ends it.
  // At 1250 ms it is half-way through a round of 100: 1 + 0.5 * 0.5.
  expect(button.scale.x).toBeCloseTo(1.25);
});
