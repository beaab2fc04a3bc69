/*
 * Builds a price button from layout data, sets it inside a second component and checks its fields,
 * pages and movements on a headless engine. `beforeEach` makes both anew, so no page or movement
 * carries over between tests. The row lies at the stage's origin, so its own coordinates serve for
 * touches and for what `drive.find` answers.
 */
import { Easing } from '@tweenjs/tween.js';
import { beforeEach, expect, it, vi } from 'vitest';
import { Headless } from '../headless';
import { component } from './component';

class RedDot extends component({ size: [24, 24], root: [{ k: 'img', id: 'n0', src: 'ui/dot' }] }) {}

/** A plant on sale, or the hint what unlocks it. */
class ShopPrice extends component({
  is: 'btn',
  size: [160, 80],
  root: [
    { k: 'img', id: 'plate', src: 'ui/button-green', box: { l: 0, r: 0, t: 0, b: 0 } },
    {
      k: 'grp',
      kids: [
        { k: 'img', id: 'icon_price', src: 'icon/coin', box: { l: 10, cy: 0, w: 40, h: 40 } },
        { k: 'txt', id: 't_price', size: 28, text: '0' },
      ],
    },
    { k: 'comp', id: 'red', of: RedDot, box: { r: -4, t: -4 }, hidden: true },
  ],
  pages: {
    button: [{}, { plate: { src: 'ui/button-green-down' } }, { plate: { src: 'ui/button-grey' } }],
    c1: [{}, { icon_price: { src: 'icon/diamond', box: { r: 10, cy: 0, w: 40, h: 40 } }, t_price: { text: '免费' } }],
    c2: [{}, { red: { hidden: false }, icon_price: { hidden: true } }],
  },
  moves: {
    t0: [
      ['red', 'scale', 0, 1, 0, 100, Easing.Linear.None],
      ['red', 'y', 0, -10, 100, 100, Easing.Linear.None],
    ],
  },
}) {
  /**
   * Writes to the part itself, outside the pages: turning `c2` leaves the number, while the second
   * page of `c1` puts its own text over it.
   */
  price(amount: number): void {
    this.t_price.text = String(amount);
  }
}

const lone = component({
  size: [300, 100],
  root: [{ k: 'comp', id: 'btn_buy', of: ShopPrice, box: { r: 20, cy: 0 } }],
});

let engine: Headless;
let row: InstanceType<typeof lone>;
let buy: ShopPrice;
beforeEach(() => {
  engine = new Headless({
    design: { width: 300, height: 600, fit: 'width' },
    log: { note: () => {}, error: () => {} },
  });
  row = new lone(engine);
  buy = row.btn_buy;
  row.fit(300, 100);
  engine.stage.root.addChild(row);
});

it('is a thing with fields, also inside another one', () => {
  buy.price(300);
  // The button ends 20 before the right edge, so x is 300 - 20 - 160 = 120, and y is (100 - 80) /
  // 2 = 10.
  expect(engine.drive.find('btn_buy')).toMatchObject({ x: 120, y: 10, width: 160, height: 80, text: '300' });
  expect(buy.red.n0.src).toBe('ui/dot');
  // The compiler does the checking: should it accept a wrong name, the unused directive becomes an
  // error. At run time the calls need only not throw.
  const one = { size: [1, 1], root: [{ k: 'img', id: 'a' }] } as const;
  // @ts-expect-error: a page can't change what isn't there
  component({ ...one, pages: { c1: [{ b: { hidden: true } }] } });
  // @ts-expect-error: nor can a movement
  component({ ...one, moves: { t0: [['b', 'x', 0, 1, 0, 9, Easing.Linear.None]] } });
});

it('shows the page of each controller, whichever turned last', () => {
  const look = () => [buy.icon_price.src, buy.icon_price.visible, buy.red.visible];
  buy.price(300);
  buy.c2.page = 1;
  expect(buy.t_price.text).toBe('300');
  // Now both controllers have a say on the icon: `c1` gives its picture, `c2` still hides it.
  buy.c1.page = 1;
  expect(look()).toEqual(['icon/diamond', false, true]);
  expect(buy.t_price.text).toBe('免费');
  buy.c2.page = 0;
  expect(look()).toEqual(['icon/diamond', true, false]);
  // This page's box counts from the right instead of the left, which gives 230; back on page 0 it
  // is 120 + 10 = 130.
  expect(engine.drive.find('icon_price')?.x).toBe(120 + 160 - 10 - 40);
  buy.c1.page = 0;
  expect(look()).toEqual(['icon/coin', true, false]);
  expect(engine.drive.find('icon_price')?.x).toBe(130);
});

it('a button shows its own pages below the finger and while it is disabled', () => {
  const bought = vi.fn();
  buy.onTap(bought);
  for (const [kind, src] of [
    ['down', 'ui/button-green-down'],
    ['up', 'ui/button-green'],
  ] as const) {
    engine.touches.report({ kind, id: 1, x: 200, y: 50 });
    engine.step();
    expect(buy.plate.src).toBe(src);
  }
  expect(bought).toHaveBeenCalledOnce();
  buy.enabled = false;
  expect(buy.plate.src).toBe('ui/button-grey');
});

it('plays its movements once, over and over, and not beyond a stop', () => {
  const { t0, red } = buy;
  const done = vi.fn();
  const at = () => [red.scale.x, red.y - red.rest.y];
  t0.play(done);
  expect([at(), t0.playing]).toEqual([[0, 0], true]);
  // 13 steps are about 217 ms, past the 200 at which the second movement ends.
  engine.drive.step(13);
  expect([at(), t0.playing, done.mock.calls.length]).toEqual([[1, -10], false, 1]);
  t0.loop();
  // 15 steps are 250 ms, so the second round is 50 ms old and the scale near 0.5.
  engine.drive.step(15);
  expect(red.scale.x).toBeLessThan(0.7);
  // A stop puts the part at the end of its movement, not where it was caught.
  t0.stop();
  expect(at()).toEqual([1, -10]);
  engine.drive.step(30);
  expect([at(), t0.playing]).toEqual([[1, -10], false]);
});
