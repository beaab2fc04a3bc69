/*
 * Plays fingers on a headless engine and checks which controls hear what. Reports only queue up
 * until a step hands them out, so each test lays out controls, reports, steps, and then compares
 * `heard`, which the controls fill in the order of delivery. Engine and list are made anew before
 * each test.
 */
import { Container, Rectangle } from 'pixi.js';
import { beforeEach, expect, it } from 'vitest';
import { Headless } from '../headless';
import { Cover } from './cover';
import { letThrough, onTouch } from './touch';

let engine: Headless;
let heard: string[];

const finger = (id: number, kind: 'down' | 'move' | 'up' | 'cancel', x: number, y: number): void =>
  engine.touches.report({ kind, id, x, y });

/**
 * The square is in the node's own coordinates, so it moves with `x`, `y` and the parent. Moves are
 * not noted.
 */
function control(name: string, x: number, y: number, size = 100, parent: Container = engine.stage.root): Container {
  const node = new Container({ label: name, x, y });
  node.hitArea = new Rectangle(0, 0, size, size);
  const note = (event: string) => () => heard.push(`${name} ${event}`);
  onTouch(node, { press: note('press'), release: note('release'), tap: note('tap'), cancel: note('cancel') });
  return parent.addChild(node);
}

beforeEach(() => {
  engine = new Headless({ design: { width: 600, height: 1200, fit: 'width' } });
  heard = [];
});

it('hands out touches in the next step, and a tap only where press and release meet the same control', () => {
  control('a', 0, 0);
  control('b', 200, 0);
  finger(1, 'down', 50, 50);
  finger(1, 'up', 50, 50);
  expect(heard).toEqual([]);
  engine.step();
  // `splice(0)` also empties the list, so the next check sees only later events.
  expect(heard.splice(0)).toEqual(['a press', 'a release', 'a tap']);
  finger(1, 'down', 50, 50);
  finger(1, 'up', 250, 50);
  engine.step();
  expect(heard).toEqual(['a press', 'a release']);
});

it('keeps two fingers apart: one drags while the other presses a button', () => {
  const stick = control('stick', 0, 0);
  control('fire', 300, 0);
  let dragged = 0;
  // Joins the noting handlers instead of replacing them.
  onTouch(stick, { move: (touch) => (dragged = touch.x) });
  finger(1, 'down', 50, 50);
  // This place lies on `fire`, yet `stick` owns the finger since its press.
  finger(1, 'move', 350, 50);
  finger(2, 'down', 350, 50);
  finger(2, 'up', 350, 50);
  finger(1, 'move', 360, 50);
  engine.step();
  expect(dragged).toBe(360);
  expect(heard).toEqual(['stick press', 'fire press', 'fire release', 'fire tap']);
});

it('goes through decoration, sees the newest order and place, and climbs to what lies around', () => {
  const page = control('page', 0, 0, 600);
  page.sortableChildren = true;
  const low = control('low', 0, 0, 100, page);
  const high = control('high', 0, 0, 100, page);
  // Must come after `control`, whose `onTouch` would make the node take touches again.
  letThrough(control('label', 0, 0, 600));
  // `high` was added later and would lie on top. Nothing is drawn before the press, so the hit
  // test itself must sort and place the nodes.
  low.zIndex = 5;
  high.x = 300;
  finger(1, 'down', 50, 50);
  finger(1, 'up', 50, 50);
  engine.step();
  expect(heard).toEqual(['low press', 'page press', 'low release', 'page release', 'low tap', 'page tap']);
});

it('lets touches through the hole of a cover only', () => {
  const below = control('below', 100, 100);
  const cover = engine.stage.root.addChild(new Cover());
  const tapAt = (x: number, y: number): void => {
    finger(1, 'down', x, y);
    finger(1, 'up', x, y);
    engine.step();
  };
  tapAt(150, 150);
  expect(heard).toEqual([]);
  cover.open(below, new Rectangle(0, 0, 100, 100));
  tapAt(150, 150);
  tapAt(250, 150);
  expect(heard).toEqual(['below press', 'below release', 'below tap']);
});

it.each([
  { lost: 'the page hides', lose: () => engine.touches.cancelAll() },
  { lost: 'the system takes it', lose: () => finger(1, 'cancel', 0, 0) },
  { lost: 'nobody says so, and it comes back elsewhere', lose: () => finger(1, 'down', 500, 500) },
])('holds no control when the finger is lost: $lost', ({ lose }) => {
  const stick = control('stick', 0, 0);
  let place = 0;
  onTouch(stick, { cancel: (touch) => (place = touch.x) });
  // In the second round press and loss wait in the same step, so `cancelAll` must also find
  // fingers that are only queued.
  for (const seen of [true, false]) {
    finger(1, 'down', 50, 50);
    if (seen) engine.step();
    lose();
    engine.step();
    expect(heard.splice(0)).toEqual(['stick press', 'stick cancel']);
    // The cancel is told before any new place is taken over, so neither 0 nor 500 shows up.
    expect(place).toBe(50);
  }
});

it('taps nothing that the player has not seen yet', () => {
  control('window', 0, 0);
  const tap = (): string[] => {
    for (const kind of ['down', 'up'] as const) finger(1, kind, 50, 50);
    // Thirty steps outlast the 21 of `REACTION`, so only the first press is blind.
    engine.drive.step(30);
    return heard.splice(0);
  };
  engine.touches.startle();
  expect(tap()).toEqual(['window press', 'window release']);
  expect(tap()).toEqual(['window press', 'window release', 'window tap']);
});
