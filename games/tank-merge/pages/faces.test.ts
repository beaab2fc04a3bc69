/*
 * Checks on the opened page what a finger meets and what the eye sees. The first tests ask the
 * engine which node takes a touch at a point, and compare it with the button, box or plant
 * expected there, both at rest and while something moves across. The later ones look at the
 * figures themselves: their blinking, the place of a merge's light after a turn of the screen, and
 * the order of drawing. All start from the same saved progress.
 */
import type { Container } from 'pixi.js';
import { expect, it, vi } from 'vitest';
import { Button } from '#engine/controls/button';
import { Scroll } from '#engine/controls/scroll';
import type { Figure } from '#engine/figures/figure';
import type { Screens } from '#engine/screens/screens';
import { MemoryStorage } from '#engine/seams/storage';
import type { Point } from '../shell/point';
import { openedPage } from '../testing/opened-page';
import { pageStates, progress } from '../testing/page-states';

/** All buttons that are in sight, from this node down. */
function buttonsIn(node: Container): Button[] {
  // A hidden or untouchable node takes its whole branch out of the search.
  if (!node.visible || node.eventMode === 'none') return [];
  const below = node.children.flatMap(buttonsIn);
  // Buttons scrolled out of a list still count as visible, but no finger reaches them there, so
  // only those whose middle lies in the list's window are kept.
  const seen = node instanceof Scroll ? below.filter((button) => isWithin(button, node)) : below;
  return node instanceof Button ? [node, ...seen] : seen;
}

const isWithin = (button: Button, list: Scroll): boolean => {
  // Measured in the list's own coordinates, where its window runs from 0 to wide and from 0 to
  // high.
  const { x, y } = button.middleIn(list);
  return x >= 0 && y >= 0 && x <= list.wide && y <= list.high;
};

it.each([
  [360, 640],
  [390, 844],
  [1280, 800],
])('each button takes a tap in the middle of its face, on all pages and the field: %i x %i', async (...size) => {
  const { engine, game, page } = await openedPage({ storage: new MemoryStorage(progress) });
  const { Screens: screens } = page.classes as { Screens: Screens };
  vi.stubGlobal('window', { drive: engine.drive });
  engine.stage.fit(...size);
  // Collects the misses instead of stopping at the first, so one run names each covered button
  // with its page and what lies on top.
  const deaf: string[] = [];
  for (const [name, show] of Object.entries(pageStates)) {
    await show(game);
    engine.drive.step(240);
    // The open drawer covers the field as a dialog does.
    const front = screens.in('dialog').at(-1) ?? (name === 'drawer' ? screens.in('view').at(-1) : undefined);
    // With something in front, only its own buttons are tried, since those behind it are meant to
    // be covered.
    for (const button of buttonsIn((front ?? engine.stage).root)) {
      const { x, y } = button.middleIn(engine.stage.root);
      const hit = engine.touches.at(x, y);
      if (hit !== button) deaf.push(`${name}: ${button.label} lies below ${hit?.label}`);
    }
    // The drawer is a view and not a dialog, so the loop below would leave it open for the next
    // state.
    if (name === 'drawer') engine.drive.tap('btnMenu');
    for (const screen of screens.in('dialog')) screens.drop(screen);
    engine.drive.step(30);
  }
  expect([...new Set(deaf)]).toEqual([]);
});

it('takes taps on a button past which a box falls, and on the box once it has landed', async () => {
  const { engine, game } = await openedPage({ storage: new MemoryStorage(progress) });
  const { drive, touches } = engine;
  // Clears the places from index 5 on, so that the one tank counted at the end has come out of the
  // box.
  for (const tank of game.field.tanks.slice(5)) if (tank) game.field.DeleteTank(tank);
  game.field.boxes.add(10);
  /** What has taken a touch in the middle of the box. */
  const takers = new Set<string>();
  // Asks anew at each step of the fall, since the box's middle moves and passes over different
  // nodes.
  for (let step = 0; step < 60; step++) {
    drive.step();
    const { x, y, width, height } = drive.find('box')!;
    takers.add(touches.at(x + width / 2, y + height / 2)?.label ?? '');
  }
  expect(takers.has('box')).toBe(false);
  drive.step(10);
  drive.tap('box');
  drive.step();
  expect(game.field.GetTankLength()).toBe(1);
});

it('takes taps on a button above which a plant is carried, and on the plant once it is back', async () => {
  const { engine } = await openedPage({ storage: new MemoryStorage(progress) });
  const { drive, touches } = engine;
  drive.step(60);
  const [plant, button] = ['tank11', 'btnTask'].map((name) => {
    const { x, y, width, height } = drive.find(name)!;
    return { x: x + width / 2, y: y + height / 2 };
  }) as [Point, Point];
  const hit = ({ x, y }: Point): string | undefined => touches.at(x, y)?.label;
  // The finger stays down after the move, so the plant hangs over the button while both points are
  // asked: its old place is empty, and the button still answers.
  touches.report({ kind: 'down', id: 1, ...plant });
  touches.report({ kind: 'move', id: 1, ...button });
  drive.step();
  expect([hit(plant), hit(button)]).toEqual([undefined, 'btnTask']);
  touches.report({ kind: 'up', id: 1, ...button });
  drive.step(30);
  expect(hit(plant)).toBe('tank11');
});

it('has each plant blink at a moment of its own', async () => {
  const { engine } = await openedPage({ storage: new MemoryStorage(progress) });
  engine.drive.step(60);
  const ways = engine.stage.root
    .getChildrenByLabel(/^Tank\d+A$/, true)
    .map((figure) => (figure as Figure).head.way.toFixed(1));
  expect(new Set(ways).size).toBeGreaterThan(6);
});

it('keeps the light of a merge on its place when the phone is turned', async () => {
  const { engine, game } = await openedPage({ storage: new MemoryStorage(progress) });
  engine.stage.fit(390, 844);
  const { field } = game;
  field.merging.ComposeTank(field.tanks[6]!, field.tanks[5]!);
  engine.drive.step(30);
  engine.stage.fit(844, 390);
  engine.drive.step();
  // The plant beside the merge gives the height to compare with: after the turn, the middles may
  // differ by less than half the light's height.
  const [neighbour, light] = ['tank7', 'unions'].map((name) => engine.drive.find(name)!);
  const [a, b] = [neighbour!, light!].map(({ y, height }) => y + height / 2) as [number, number];
  expect(Math.abs(a - b)).toBeLessThan(light!.height / 2);
});

it('draws each plant before the row above it, and one in the hand before all', async () => {
  const { engine } = await openedPage({ storage: new MemoryStorage(progress) });
  const { drive, stage, touches } = engine;
  /** From the back to the front, as they are drawn. */
  const order = (): string[] => {
    const { parent } = stage.root.getChildByLabel('tank5', true)!;
    // Sorts at once, as the children's order may not yet follow their depth when no frame has been
    // drawn.
    parent!.sortChildren();
    return parent!.children.filter(({ visible }) => visible).map(({ label }) => label);
  };
  drive.step(60);
  const rows = order();
  const { x, y, width, height } = drive.find('tank5')!;
  const finger = { id: 1, x: x + width / 2, y: y + height / 2 };
  touches.report({ kind: 'down', ...finger });
  drive.step();
  expect(order().at(-1)).toBe('tank5');
  touches.report({ kind: 'up', ...finger });
  drive.step(30);
  // Letting go on the same spot must bring back the exact order from before the touch.
  expect(order()).toEqual(rows);
});
