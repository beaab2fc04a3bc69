/*
 * Drives Screens with a Headless engine that is stepped by hand, and reads the outcome from the
 * heard list, from isOpen and from the renderable flags of layers and roots. Every page has the
 * same layout, so the buttons of open screens lie over one another and the name in the list tells
 * which one got the tap. beforeEach gives each test its own engine, screens and empty list.
 */
import { Sprite, Texture } from 'pixi.js';
import { beforeEach, expect, it, vi } from 'vitest';
import { PackedPicture } from '../files/packed-picture';
import { Headless } from '../headless';
import { tapFast } from '../headless/eager-thumb';
import { layout } from '../layout/layout';
import { Screen } from './screen';
import { Screens } from './screens';

const page = layout({
  size: [562, 1218],
  root: [{ k: 'btn', id: 'Button', box: { b: 0, w: 200, h: 100 } }],
});

let engine: Headless;
let screens: Screens;
/**
 * Handlers look this variable up when they run, so a test may put a fresh array here to drop what
 * was heard while opening.
 */
let heard: string[];

/** A screen with one button at its foot. */
class Page extends Screen<typeof page> {
  /**
   * Builds on the shared engine, so a page can only be made inside a test, after beforeEach has
   * run.
   */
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
  // The button is 100 high and stands on the bottom edge, so 50 above that edge is the middle of
  // its height.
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
  // The timer belongs to home, so closing ends it through engine.forget; otherwise more ticks
  // would be heard during the 30 steps that tap waits.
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
  // With its button hidden, the tap falls through to the dimming right behind the second dialog,
  // which stops it before the first dialog or home can hear it.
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

it('a fast second tap does nothing on the screen that it finds, nor does one on what is not seen yet', () => {
  const [home, popup] = ['home', 'popup'].map((name) => new Page(name)) as [Page, Page];
  screens.show(home, 'view');
  home.parts.Button.onTap(() => screens.show(popup, 'dialog'));
  popup.parts.Button.onTap(() => screens.hide(popup));
  const open = () => [home, popup].map(({ isOpen }) => isOpen);
  wait(30);
  tapFast(engine, 'Button');
  expect(open()).toEqual([true, true]);
  wait(15);
  tapFast(engine, 'Button');
  expect(open()).toEqual([true, false]);
  home.parts.Button.alpha = 0;
  wait(30);
  tapFast(engine, 'Button');
  expect(open()).toEqual([true, false]);
  engine.drive.tap('Button');
  engine.drive.tap('Button');
  wait(1);
  expect(open()).toEqual([true, true]);
});

it('a toast covers nothing: buttons go on as before', () => {
  const [home, toast] = ['home', 'toast'].map((name) => new Page(name)) as [Page, Page];
  // show calls opened before startle, and startle passes over a root whose eventMode is none. Set
  // any later, the toast would hold up the taps that follow.
  toast.opened = () => {
    toast.root.eventMode = 'none';
  };
  screens.show(home, 'view');
  // Takes the place of the handler from the constructor: only "bought" is heard below, never
  // "home".
  home.parts.Button.onTap(() => {
    heard.push('bought');
    screens.show(toast, 'popup');
  });
  wait(30);
  heard = [];
  tapFast(engine, 'Button', 3);
  expect(heard).toEqual(['bought', 'bought', 'bought']);
});

it('a page that still waits for its pictures hides nothing', () => {
  const [home, shop] = ['home', 'shop'].map((name) => new Page(name)) as [Page, Page];
  const away = { width: 0, height: 0, close() {} } as ImageBitmap;
  // This promise never settles, so only the timer of LONGEST_MS, 250 ms, can make the shop appear.
  vi.stubGlobal('createImageBitmap', () => new Promise(() => {}));
  Object.assign(shop, { entrance: 'cut' });
  const drawn = () => [screens.layers.view.renderable, shop.root.renderable];
  screens.show(home, 'view');
  screens.show(shop, 'dialog');
  // Filled by its caller.
  shop.root.addChild(new Sprite(new Texture({ source: new PackedPicture(new Blob(), away, 1, false) })));
  wait(1);
  expect(drawn()).toEqual([true, false]);
  // It comes without them in the end.
  wait(20);
  expect(drawn()).toEqual([false, true]);
});

it('draws nothing behind a full page, once it has arrived', () => {
  const [home, shop, popup] = ['home', 'shop', 'popup'].map((name) => new Page(name)) as [Page, Page, Page];
  Object.assign(shop, { entrance: 'page' });
  const drawn = () => screens.layers.view.renderable;
  screens.show(home, 'view');
  screens.show(shop, 'dialog');
  expect(drawn()).toBe(true);
  wait(20);
  screens.show(popup, 'popup');
  expect(drawn()).toBe(false);
  // Hiding takes the shop out of the covers before pageOut begins, so home is already drawn while
  // the page slides away.
  screens.hide(shop);
  expect(drawn()).toBe(true);
  wait(20);
  expect(drawn()).toBe(true);
});
