/*
 * Builds small layouts from data and checks where their parts land, how lists scroll and what
 * buttons do under a finger. Most tests hang the built root into the stage and read places back
 * through `engine.drive.find`. The roots stay at the stage's origin, so the numbers in the boxes
 * add up directly to the expected places. Time passes only in steps, which tweens and glides need
 * before their result can be read.
 */
import { beforeEach, describe, expect, it } from 'vitest';
import { Area } from '../controls/area';
import { Headless } from '../headless';
import { build } from './build';
import { layout } from './layout';

/**
 * Also serves as the row of the long lists below: another size or another box for the button
 * shifts where the fingers there must land.
 */
const shopRow = layout({
  size: [520, 96],
  root: [
    { k: 'img', src: 's1/row', box: { l: 0, r: 0, t: 0, b: 0 } },
    { k: 'btn', id: 'BtnBuy', skin: 'green', label: '购买', box: { w: 140, h: 64, r: 12, cy: 0 } },
    { k: 'txt', id: 'LabelName', size: 28, box: { l: 110, cy: -16 } },
    {
      k: 'grp',
      id: 'PnlPrice',
      box: { l: 300, w: 60, t: 10, h: 40 },
      kids: [
        {
          k: 'grp',
          kids: [{ k: 'img', id: 'ImgRedPoint', src: 'ui/dot', box: { r: 0, t: 0, w: 20, h: 20 }, hidden: true }],
        },
      ],
    },
  ],
});

let engine: Headless;
beforeEach(() => {
  engine = new Headless({
    design: { width: 562, height: 1218, fit: 'width' },
    log: { note: () => {}, error: () => {} },
  });
});

describe('a layout', () => {
  it('gives each named part its kind and its place at once', () => {
    const { root, parts } = build(engine, shopRow);
    engine.stage.root.addChild(root);
    parts.LabelName.text = '玉米机枪';
    expect(parts.LabelName.textWidth).toBeGreaterThan(30);
    expect(engine.drive.find('BtnBuy')).toEqual({ x: 520 - 12 - 140, y: 16, width: 140, height: 64, text: '购买' });
    parts.BtnBuy.caption!.visible = false;
    expect(engine.drive.find('BtnBuy')?.text).toBe('');
    // The group between the two has no id and adds nothing to the path. The dot ends at the right
    // edge of `PnlPrice`: 300 + 60 - 20 = 340.
    const dot = parts['PnlPrice/ImgRedPoint'];
    expect(dot.visible).toBe(false);
    dot.visible = true;
    expect(engine.drive.find('PnlPrice/ImgRedPoint')).toMatchObject({ x: 340, y: 10, width: 20 });
    // @ts-expect-error: a misspelt name does not compile
    expect(parts.LabelNmae).toBeUndefined();
  });

  it('can be laid out anew while its parts move', () => {
    const { root, parts } = build(engine, shopRow);
    engine.stage.root.addChild(root);
    engine.tweens.to(parts.BtnBuy, { x: parts.BtnBuy.x - 40 }, 100);
    engine.step(50);
    // Halfway through the tween the resting place moves from 368 to 468. The button still ends 40
    // to the left of it, at 428, not at the 328 it first headed for.
    root.fit(620, 96);
    engine.step(60);
    expect(engine.drive.find('BtnBuy')?.x).toBeCloseTo(620 - 12 - 140 - 40);
  });
});

it('lets a node grow between two edges up to its size', () => {
  const room = layout({ size: [100, 300], root: [{ k: 'grp', id: 'Pnl', box: { t: 40, b: 20, h: 200 } }] });
  const { root, parts } = build(engine, room);
  engine.stage.root.addChild(root);
  const place = () => [engine.drive.find('Pnl')?.y, parts.Pnl.high];
  // Between the edges 300 - 40 - 20 = 240 are free, more than the 200 asked for; what is left over
  // stays above, so y is 80. At a height of 200 just 140 are free, and the node shrinks to that.
  expect(place()).toEqual([80, 200]);
  root.fit(100, 200);
  expect(place()[1]).toBe(140);
});

it('puts kids in a row that is as large as they are, whatever they say', () => {
  const counter = layout({
    size: [400, 200],
    root: [
      {
        k: 'row',
        id: 'Row',
        gap: 10,
        box: { r: 20, t: 20 },
        kids: [
          { k: 'img', id: 'Img', src: 'icon/coin', box: { w: 40, h: 40 } },
          { k: 'txt', id: 'LabelPrice', size: 30, text: '免费' },
          { k: 'col', id: 'Col', kids: [{ k: 'txt', id: 'LabelTip', size: 20, wrap: true, box: { w: 80 } }] },
        ],
      },
    ],
  });
  const { root, parts } = build(engine, counter);
  engine.stage.root.addChild(root);
  const at = (name: string) => engine.drive.find(name)!;
  const before = at('Row');
  parts['Row/LabelPrice'].text = '免费领取一次';
  expect(at('Row').width).toBeGreaterThan(before.width + 50);
  // The right edge holds at 400 - 20 = 380, so a longer text makes the row grow to the left.
  expect(at('Row').x + at('Row').width).toBeCloseTo(380);
  expect(at('LabelPrice').x).toBeCloseTo(at('Img').x + 50);
  parts['Row/Col/LabelTip'].text = '在线五分钟以后可以免费领取';
  expect(parts['Row/Col'].high).toBeGreaterThan(60);
  expect(at('Row').height).toBe(parts['Row/Col'].high);
  // A hidden kid gives up its room and its gap, so the label moves to the row's start.
  parts['Row/Img'].visible = false;
  expect(at('LabelPrice').x).toBeCloseTo(at('Row').x);
});

it('makes what comes later when its part is read, in its place among the others', () => {
  const row = layout({
    size: [100, 40],
    root: [
      {
        k: 'row',
        id: 'Row',
        box: { l: 0, t: 0 },
        kids: [
          { k: 'img', id: 'A', hidden: 'later', box: { w: 10, h: 10 } },
          { k: 'img', id: 'B', box: { w: 10, h: 10 } },
          {
            k: 'grp',
            id: 'C',
            hidden: 'later',
            box: { w: 10, h: 10 },
            kids: [{ k: 'txt', id: 'D', size: 8, text: 'd' }],
          },
          { k: 'img', id: 'E', hidden: 'later', box: { w: 10, h: 10 } },
        ],
      },
    ],
  });
  const { root, parts } = build(engine, row);
  engine.stage.root.addChild(root);
  const { Row } = parts;
  // Put on top by hand, outside the layout: parts made later must go below it.
  const flight = Row.addChild(new Area());
  // Leaves out `flight`. A laid part sits in a holder of its own, as its first child.
  const order = () => Row.children.slice(0, -1).map((place) => place.children[0]!.label);
  expect(order()).toEqual(['B']);
  // Reading the field makes the part, but hidden, so it has to be shown as well.
  parts['Row/E'].visible = true;
  // Reading `D` makes the whole of `C` around it. `C` stays hidden, so `find` doesn't see `D`.
  expect(parts['Row/C/D'].text).toBe('d');
  expect(engine.drive.find('D')).toBeNull();
  parts['Row/C'].visible = parts['Row/A'].visible = true;
  expect([order(), Row.children.at(-1)]).toEqual([['A', 'B', 'C', 'E'], flight]);
  expect(['A', 'B', 'C', 'E'].map((name) => engine.drive.find(name)?.x)).toEqual([0, 10, 20, 30]);
});

it('grows about any point', () => {
  const badge = layout({
    size: [200, 200],
    root: [{ k: 'img', id: 'Img', about: [0.5, 1], box: { l: 50, t: 50, w: 100, h: 100 } }],
  });
  const { root, parts } = build(engine, badge);
  engine.stage.root.addChild(root);
  parts.Img.scale.set(0.5);
  // The fixed point is (100, 150), the middle of the lower edge: x is 100 - 50 / 2 = 75 and y is
  // 150 - 50 = 100.
  expect(engine.drive.find('Img')).toMatchObject({ x: 75, y: 100, width: 50, height: 50 });
});

it('takes touches also where a kid reaches beyond its holder', () => {
  const page = layout({
    size: [562, 600],
    root: [
      {
        k: 'grp',
        touch: true,
        box: { l: 0, t: 0, w: 200, h: 200 },
        kids: [{ k: 'btn', id: 'Btn', box: { l: 150, t: 150, w: 100, h: 100 } }],
      },
    ],
  });
  const { root, parts } = build(engine, page);
  engine.stage.root.addChild(root);
  let taps = 0;
  parts.Btn.onTap(() => taps++);
  // The button spans 150 to 250 both ways. Both touches lie outside the group of 200, but 240 hits
  // the button and 260 misses it.
  for (const x of [240, 260]) {
    engine.touches.report({ kind: 'down', id: 1, x, y: 240 });
    engine.touches.report({ kind: 'up', id: 1, x, y: 240 });
    engine.step();
  }
  expect(taps).toBe(1);
});

describe('a list', () => {
  const page = layout({
    size: [562, 600],
    root: [{ k: 'list', id: 'List', pitch: 100, box: { l: 21, r: 21, t: 0, b: 0 } }],
  });

  function open() {
    const { root, parts } = build(engine, page);
    engine.stage.root.addChild(root);
    const bought: number[] = [];
    parts.List.show(shopRow, 200, ({ parts: row }, index) => {
      row.LabelName.text = `gun ${index}`;
      row.BtnBuy.onTap(() => bought.push(index));
    });
    return { root, list: parts.List, bought };
  }

  // At x 450 the finger is over the buy buttons, which span 389 to 529. The step after each report
  // lets time pass between moves, without which there is no speed.
  const finger = (kind: 'down' | 'move' | 'up', y: number, id = 1): void => {
    engine.touches.report({ kind, id, x: 450, y });
    engine.step();
  };
  // Pulls from 550 to 60 and leaves the finger down: the tests decide when, and whether, it lifts.
  const pull = (): void => {
    finger('down', 550);
    for (let y = 540; y > 50; y -= 30) finger('move', y);
  };
  const wait = (steps: number): void => {
    for (let i = 0; i < steps; i++) engine.step();
  };

  it('scrolls through two hundred rows with a handful', () => {
    const { root, list, bought } = open();
    pull();
    finger('up', 60);
    wait(200);
    expect(list.offset).toBeGreaterThan(600);
    expect(list.built).toBeLessThan(10);
    list.showIndex(199);
    expect(engine.drive.find('LabelName')?.text).toMatch(/gun 19\d/);
    expect(list.built).toBeLessThan(10);
    expect(bought).toEqual([]);
    // The last row is now the lowest one in view, so 550 falls on its button.
    finger('down', 550);
    finger('up', 550);
    expect(bought).toEqual([199]);
    root.fit(662, 600);
    // Rows keep their width of 520 and stand in the middle of the wider list: their right edge is
    // at 591, the button at 439.
    expect(engine.drive.find('BtnBuy')?.x).toBeCloseTo((662 + 520) / 2 - 12 - 140);
  });

  it('glides on only from a swing, and a touch that stops it presses nothing', () => {
    const { list, bought } = open();
    pull();
    finger('up', 60);
    wait(5);
    finger('down', 350);
    const { offset } = list;
    finger('up', 350);
    wait(60);
    expect([list.offset, bought]).toEqual([offset, []]);

    pull();
    // The finger rests for ten steps before it lifts, so no swing is left. Lifting at 70 instead
    // of 60 doesn't scroll either.
    wait(10);
    const held = list.offset;
    finger('up', 70);
    wait(60);
    expect(list.offset).toBe(held);
  });

  it('leaves its way to a row when a finger or another row asks for it', () => {
    const { list } = open();
    list.showIndex(150, 500);
    wait(5);
    pull();
    const { offset } = list;
    // The finger is down and still: if the way to row 150 went on, the offset would change here.
    wait(60);
    expect(list.offset).toBe(offset);
    finger('up', 60);
    list.showIndex(150, 500);
    list.showIndex(0);
    wait(60);
    expect(list.offset).toBe(0);
  });

  it('rolls with the mouse wheel as far as it was turned, and never past its ends', () => {
    const { list } = open();
    const wheel = (by: number): void => {
      engine.touches.report({ kind: 'wheel', x: 450, y: 350, by });
      wait(120);
    };
    wheel(400);
    expect(Math.abs(list.offset - 400)).toBeLessThan(30);
    // Far more than the 400 scrolled before, so the list has to stop at its start.
    wheel(-2000);
    expect(list.offset).toBe(0);
  });

  it('follows one finger while another presses a button', () => {
    const { list, bought } = open();
    pull();
    const { offset } = list;
    finger('down', 350, 2);
    finger('up', 350, 2);
    // The first finger is still down at 60 from the pull, so this scrolls by 10 in spite of the
    // other's tap.
    finger('move', 50);
    expect(list.offset).toBe(offset + 10);
    expect(bought).toHaveLength(1);
  });
});

it('a disabled button does nothing and does not move', () => {
  const { root, parts } = build(engine, shopRow);
  engine.stage.root.addChild(root);
  let taps = 0;
  parts.BtnBuy.onTap(() => taps++);
  parts.BtnBuy.enabled = false;
  engine.drive.tap('BtnBuy');
  engine.step();
  expect([taps, engine.motion.count]).toEqual([0, 0]);
  parts.BtnBuy.enabled = true;
  engine.drive.tap('BtnBuy');
  engine.step();
  expect(taps).toBe(1);
});

it('what a video button says stands in the middle of its grey face, which has no film', () => {
  const { parts } = build(
    engine,
    layout({
      size: [300, 100],
      root: [{ k: 'btn', id: 'ad', skin: 'video', label: '抽奖', box: { l: 0, w: 300, h: 100 } }],
    }),
  );
  const middle = (): number => parts.ad.caption!.middleIn(parts.ad).x;
  // The middle of the button is at 150; while it is enabled, its film pushes the caption to the
  // right.
  expect(middle()).toBeGreaterThan(180);
  parts.ad.enabled = false;
  expect(middle()).toBeCloseTo(150);
  parts.ad.enabled = true;
  expect(middle()).toBeGreaterThan(180);
});
