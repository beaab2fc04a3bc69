/*
 * Fits stages of three designs into windows of different shapes and checks which part of the
 * window they fill, in CSS pixels, and what can be seen there, in design pixels. Both are rounded
 * before they are compared. Each case then sends the window's middle through the stage and back.
 */
import '../headless/navigator';
import { expect, it } from 'vitest';
import { type Design, Stage } from './stage';

const fill: Design = { width: 562, height: 1218, fit: 'width' };
/**
 * In a window of 300 by 900 the cap gives a column 300 * 1680 / 750 = 672 high, with 114 left
 * above and below.
 */
const capped: Design = { width: 750, height: 1680, fit: 'width', tallest: 1680 / 750 };
const whole: Design = { width: 640, height: 1136, fit: 'whole', below: 0, shortest: 5 / 3 };

it.each([
  { what: 'a phone is filled', design: fill, window: [390, 844], column: [0, 0, 390, 844], view: [0, 0, 562, 1216] },
  {
    what: 'a desk gets a column',
    design: fill,
    window: [1280, 800],
    column: [415, 0, 450, 800],
    view: [0, 0, 562, 999],
  },
  {
    what: 'a phone on its side, too',
    design: fill,
    window: [844, 390],
    column: [312, 0, 219, 390],
    view: [0, 0, 562, 999],
  },
  {
    what: 'no stage is too tall',
    design: capped,
    window: [300, 900],
    column: [0, 114, 300, 672],
    view: [0, 0, 750, 1680],
  },
  { what: 'scenery beside', design: whole, window: [390, 664], column: [0, 0, 390, 664], view: [-14, 0, 667, 1136] },
  { what: 'scenery above', design: whole, window: [390, 844], column: [0, 0, 390, 844], view: [0, -249, 640, 1385] },
])('$what: $window', ({ design, window: [wide, high], column, view }) => {
  const stage = new Stage(design);
  stage.fit(wide!, high!);
  const { left, top, width, height } = stage.column;
  expect([left, top, width, height].map(Math.round)).toEqual(column);
  expect([stage.view.x, stage.view.y, stage.view.width, stage.view.height].map(Math.round)).toEqual(view);
  // The root draws relative to the column's corner, so left and top are added to get back to the
  // window.
  const middle = stage.fromWindow(wide! / 2, high! / 2);
  const drawn = stage.root.toGlobal(middle);
  expect([left + drawn.x, top + drawn.y]).toEqual([expect.closeTo(wide! / 2), expect.closeTo(high! / 2)]);
});

// Without a least column of 1 by 1, the height would be 0 / 0 here.
it('survives a window without a size', () => {
  const stage = new Stage(fill);
  stage.fit(0, 0);
  expect(Number.isFinite(stage.height)).toBe(true);
  stage.fit(390, 844);
  expect(Math.round(stage.height)).toBe(1216);
});
