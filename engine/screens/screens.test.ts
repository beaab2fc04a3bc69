import { beforeEach, expect, it } from 'vitest';
import { Headless } from '../headless';
import { layout } from '../layout/layout';
import { Screen } from './screen';
import { Screens } from './screens';

const page = layout({
  size: [562, 1218],
  root: [{ k: 'btn', id: 'Button', box: { b: 0, w: 200, h: 100 } }],
});

let engine: Headless;
let screens: Screens;
let heard: string[];

/** A screen with one button at its foot. */
class Page extends Screen<typeof page> {
  constructor(readonly name: string) {
    super(engine, page);
    this.parts.Button.onTap(() => heard.push(name));
  }

  override opened(): void {
    heard.push(`${this.name} opens`);
  }
}

const wait = (steps: number): void => {
  for (let i = 0; i < steps; i++) engine.step();
};

/** Once everything stands still. */
const tap = (): void => {
  wait(30);
  const { width, height } = engine.stage;
  for (const kind of ['down', 'up'] as const) engine.touches.report({ kind, id: 1, x: width / 2, y: height - 50 });
  engine.step();
};

beforeEach(() => {
  const log = { note: () => {}, error: () => {} };
  engine = new Headless({ design: { width: 562, height: 1218, fit: 'width' }, log });
  screens = new Screens(engine);
  heard = [];
});

it('a screen is set up before the call returns, and what it had set going ends with it', () => {
  const home = new Page('home');
  screens.show(home, 'view');
  expect(heard.splice(0)).toEqual(['home opens']);
  engine.timers.every(home, 100, () => heard.push('tick'));
  wait(6);
  expect(heard.splice(0)).toEqual(['tick']);
  screens.hide(home);
  tap();
  expect(heard).toEqual([]);
  expect(home.root.parent).toBeNull();
});

it('only the topmost dialog takes touches, wherever they land', () => {
  const [home, first, second] = ['home', 'first', 'second'].map((name) => new Page(name));
  screens.show(home!, 'view');
  screens.show(first!, 'dialog');
  screens.show(second!, 'dialog');
  second!.parts.Button.visible = false;
  heard = [];
  tap();
  expect(heard).toEqual([]);
  screens.hide(second!);
  tap();
  screens.hide(first!);
  tap();
  expect(heard).toEqual(['first', 'home']);
});

it('every open screen is laid out anew when the window changes', () => {
  const home = new Page('home');
  screens.show(home, 'view');
  engine.stage.fit(360, 640);
  heard = [];
  tap();
  expect(heard).toEqual(['home']);
  expect(home.root.high).toBe(engine.stage.height);
});
