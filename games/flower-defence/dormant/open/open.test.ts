import { type Canvas, createCanvas } from '@napi-rs/canvas';
import { beforeEach, expect, it, vi } from 'vitest';
import { StandInHost } from '../platform/stand-in-host';
import { Graphic } from './engine/graphic';
import { Node } from './engine/node';
import { Text } from './engine/text';
import type { Canvas as AnyCanvas, Picture } from './host';
import { Main } from './main';

/** What stands on the canvas after the last frame: texts and pictures, at their places. */
interface Drawn {
  readonly what: string;
  readonly x: number;
  readonly y: number;
}

let drawn: Drawn[] = [];

/** A real canvas, which also keeps a list. */
function watched(): AnyCanvas {
  const canvas = createCanvas(720, 1280);
  const context = canvas.getContext('2d');
  const note = (what: string, x: number, y: number) => {
    // Only scale and shift are applied, so places are right as long as nothing is turned. With a =
    // 1 and e = 10, an x of 20 is noted as 30.
    const { a, d, e, f } = context.getTransform();
    drawn.push({ what, x: a * x + e, y: d * y + f });
  };
  // Kept before they are replaced, or the replacements would call themselves.
  const { clearRect, drawImage, fillText } = context;
  Object.assign(context, {
    clearRect: (...area: Parameters<typeof clearRect>) => {
      // A new list rather than an emptied one, so a list that show has returned stays as it was.
      drawn = [];
      clearRect.apply(context, area);
    },
    fillText: (text: string, x: number, y: number) => {
      if (text) note(text, x, y);
      fillText.call(context, text, x, y);
    },
    drawImage: (image: Canvas & { src: string }, x: number, y: number, width: number, height: number) => {
      note(image.src, x, y);
      (drawImage as (...args: unknown[]) => void).call(context, image, x, y, width, height);
    },
  });
  return canvas as unknown as AnyCanvas;
}

/** A picture that comes at once, whatever its address. */
function swatch(): Picture {
  const canvas = Object.assign(createCanvas(8, 8), { onload: () => {} });
  let address = '';
  const set = (wanted: string): void => {
    address = wanted;
    // ImageCache sets onload before src, so the picture is in the cache by the time load returns.
    canvas.onload();
  };
  return Object.defineProperty(canvas, 'src', { get: () => address, set }) as unknown as Picture;
}

/**
 * The level lies in JSON inside a string. An undefined level is dropped by stringify, which leaves
 * an entry without one.
 */
const stored = (level: unknown) => [{ key: 'level', value: JSON.stringify({ wxgame: { level, update_time: '1' } }) }];
const friend = (nickname: string, level: unknown) => ({
  nickname,
  avatarUrl: `${nickname}.png`,
  KVDataList: stored(level),
});
/** With levels that fall from 100. */
const friends = (count: number) => Array.from({ length: count }, (_, index) => friend(`F${index + 1}`, 100 - index));

function ranking(given: Partial<Pick<StandInHost, 'friends' | 'strangers' | 'user'>> = {}) {
  const host = new StandInHost({ createCanvas: watched, createImage: swatch });
  // A user given as undefined replaces the default too. That is how tests do without the player's
  // own row.
  Object.assign(host, { user: { nickName: 'F1', avatarUrl: 'F1.png' }, ...given });
  const main = new Main(host.openData);
  const show = (command: string, more: object = {}) => {
    host.postMessage({ command, top: 100, ...more });
    host.frame();
    return drawn;
  };
  const find = (what: string) => drawn.find((each) => each.what === what);
  /** From top to bottom. */
  const names = (pattern: RegExp) => {
    // The filter makes a copy, so sorting leaves the drawn list alone. Equal heights keep the
    // order of drawing.
    const found = drawn.filter(({ what }) => pattern.test(what)).sort((a, b) => a.y - b.y);
    return found.map(({ what }) => what);
  };
  return { host, main, show, find, names };
}

// Without void the spy would be returned, and vitest would call it as a clean-up function.
beforeEach(() => void vi.spyOn(console, 'log').mockImplementation(() => {}));

it('ranks friends by their levels, in the order of the host where these are equal', () => {
  const broken = { nickname: 'D', avatarUrl: '', KVDataList: [{ key: 'level', value: '{"wx' }] };
  const silent = { nickname: 'G', avatarUrl: '', KVDataList: null };
  const list = [friend('A', 12), broken, silent, friend('B', 30), friend('C', 12), friend('E', undefined)];
  const { show, find, names } = ranking({ friends: list, user: { nickName: 'C', avatarUrl: 'C.png' } });
  show('openrank');
  // D's data can't be parsed and G has none, so both are left out, while E without a level counts
  // as 0. The last C is the player's own row.
  expect(names(/^[A-G]$/)).toEqual(['B', 'A', 'C', 'E', 'C']);
  expect(names(/关$/)).toEqual(['第30关', '第12关', '第12关', '第0关', '第12关']);
  // The player's own row stands below the panel.
  expect(drawn.filter(({ what }) => what === 'open/assets/bg.png').map(({ y }) => y)).toEqual([380, 785]);
  // Rows are 140 high from 100 on: the fourth begins at 520, and its number stands 70 lower, at
  // 590.
  expect([find('open/assets/1.png')?.y, find('4')?.y]).toEqual([123, 590]);
});

it('shows any number of friends on six rows, and gives medals only to the first three', () => {
  const { host, main, show, names } = ranking({ friends: friends(10), user: undefined });
  show('openrank');
  const row = (from: number) => Array.from({ length: 6 }, (_, index) => `F${from + index}`);
  expect([names(/^F\d+$/), names(/\/\d\.png/).length]).toEqual([row(1), 3]);

  // 300 upwards with a flick, which carries the list to its end.
  host.touch('Start', 180, 350, 1000);
  host.touch('Move', 180, 50, 1150);
  host.frame();
  // The list stands at -300, and 300 / 140 rounded down is 2, so two rows have gone round and F3
  // comes first.
  expect([names(/^F\d+$/), names(/\/\d\.png/)]).toEqual([row(3), ['open/assets/3.png']]);
  host.touch('End', 180, 50, 1150);
  for (let frame = 0; frame < 42; frame++) host.frame();
  // The flick of -300 in 150 ms would carry it 2400 further, but the end is at 700 - 1400 = -700.
  // Six rows for ten entries can start at F5 at the latest.
  expect([names(/^F\d+$/), names(/^\d+$/)]).toEqual([row(5), ['5', '6', '7', '8', '9', '10']]);
  expect(drawn.find(({ what }) => what === 'F10')?.y).toBe(100 + 4 * 140 + 70);
  expect(main.stage.children).toHaveLength(1);
});

it.each([10, 2])('follows a finger 50 px beyond its top and glides back in 41 steps, with %i friends', (count) => {
  const { host, show, find } = ranking({ friends: friends(count), user: undefined });
  show('openrank');
  const top = () => find('F1')!.y - 170;
  host.touch('Start', 180, 100, 0);
  for (let y = 110; y <= 200; y += 10) host.touch('Move', 180, y, y);
  host.frame();
  // Each move adds 10. At 50 one more is still accepted, since only a place above 50 is refused,
  // so it stops at 60.
  expect(top()).toBe(60);
  host.touch('End', 180, 200, 200);
  for (let step = 1; step < 40; step++) host.frame();
  // The release itself makes the first step, and 39 of 40 steps leave a tiny rest above 0. The
  // second of the two frames below makes sure that the final place is drawn, whichever callback
  // runs first.
  expect(top()).toBeGreaterThan(0);
  host.frame();
  host.frame();
  expect(top()).toBe(0);
});

// The share is that of friends ranked lower: rank 3 of 5 has two below, which makes 40%. At either
// end the three neighbours are the first or last three.
it.each([
  [1, ['F1', 'F2', 'F3'], '您已经超越80%的好友'],
  [3, ['F2', 'F3', 'F4'], '您已经超越40%的好友'],
  [5, ['F3', 'F4', 'F5'], '您已经超越0%的好友'],
])('shows a player of rank %i of 5 among the neighbours', (rank, neighbours, beaten) => {
  const user = { nickName: `F${rank}`, avatarUrl: `F${rank}.png` };
  const { show, names } = ranking({ friends: friends(5), user });
  show('settledRank');
  expect(names(/^F\d$/)).toEqual(neighbours);
  show('close');
  show('recordRank');
  expect([names(/^F\d$/), names(/^您/)]).toEqual([neighbours, [beaten]]);
});

it('names the best of those whom the player may overtake', () => {
  const { show, names } = ranking({ friends: [friend('A', 40), friend('B', 50), friend('F1', 60)] });
  // B is 50 - 30 = 20 levels ahead. F1 is higher still but is the player. At 50 below, B is only
  // level with the player, so nobody is left to name.
  expect(show('beyond', { value: 30 }).map(({ what }) => what)).toEqual(['B.png', '还差20关', '超越TA']);
  show('close');
  show('beyond', { value: 50 });
  expect(names(/./)).toEqual([]);
});

it('stays empty after it was closed, also when an answer comes late', () => {
  const { host, show } = ranking({ friends: friends(10), strangers: [{ openid: '1', nickname: 'S', avatarUrl: '' }] });
  const pixels = () => (host.sharedCanvas as unknown as Canvas).getContext('2d').getImageData(0, 0, 720, 1280).data;
  expect(show('openrank')).not.toEqual([]);
  // Shows that the pixel check can see something, or the empty result at the end would prove
  // nothing.
  expect(pixels().some(Boolean)).toBe(true);
  // From here answers wait for host.answer(), which comes only after the close.
  host.isSlow = true;
  show('openrank');
  show('guessWechatFriend');
  show('close');
  host.answer();
  host.touch('Start', 180, 100);
  host.touch('Move', 180, 60);
  host.touch('End', 180, 60);
  host.frame();
  expect([drawn, pixels().some(Boolean)]).toEqual([[], false]);
});

it('invites when press and release meet on one visible button, and only then', () => {
  const strangers = Array.from({ length: 8 }, (_, index) => ({
    openid: `${index + 1}`,
    nickname: `S${index + 1}`,
    avatarUrl: '',
  }));
  const { host, show, names } = ranking({ strangers });
  show('guessWechatFriend');
  // The sixth button is noted although it lies outside the window: clipping hides pixels, not
  // calls.
  expect(names(/邀请/)).toEqual(Array(6).fill('邀请TA一起玩'));
  const invited = () => host.asked('shareMessageToFriend').map(([message]) => (message as { openId: string }).openId);
  /** Where the button of a row is, in units of the screen. */
  const [x, button] = [290, (row: number) => (100 + row * 175 + 77) / 2];
  const tap = (from: number, to = from, at = x) => {
    host.touch('Start', at, from);
    if (to !== from) host.touch('Move', at, to);
    host.touch('End', at, to);
  };
  tap(button(1));
  expect(invited()).toEqual(['2']);
  // Beside it, onto it from elsewhere, and below the panel.
  tap(button(1), button(1), 200);
  host.touch('Start', 100, button(1));
  host.touch('End', x, button(1));
  tap(button(5));
  expect(invited()).toEqual(['2']);
  // The list follows the finger, which stays on the button: the player wanted to see more.
  tap(button(1), button(1) - 15);
  for (let frame = 0; frame < 42; frame++) host.frame();
  expect(invited()).toEqual(['2']);
  show('close');
  tap(button(1));
  expect(invited()).toEqual(['2']);
});

it('keeps its nodes in order', () => {
  const [root, a, b, c] = Array.from({ length: 4 }, () => new Node()) as [Node, Node, Node, Node];
  // Places beyond the end are cut to the last child's, so b lands before a, and only addChild puts
  // c behind both.
  root.addChildAt(a, 5).addChildAt(b, 5).addChild(c);
  expect([b, a, c].map(({ index }) => index)).toEqual([0, 1, 2]);
  root.removeChild(a).pos(10, 20);
  // The parent's 10 and 20 are added to the point, but not c's own 5.
  expect([c.index, a.parent, c.pos(5).localToGlobal(1, 1)]).toEqual([1, null, { x: 11, y: 21 }]);
});

it('prepares its shapes and texts before they are drawn', () => {
  const steps: string[] = [];
  const context = new Proxy({} as CanvasRenderingContext2D, {
    get: (_, name) => () => steps.push(String(name)),
    // A set trap must return true, or the assignment throws in strict mode. push returns the new
    // length, which is above 0.
    set: (_, name, value) => steps.push(`${String(name)}=${value}`) > 0,
  });
  new Graphic().drawRect(0, 0, 9, 9, 'red').update(context);
  expect(steps).toContain('fillStyle=rgba(0,0,0,0.6)');
  // Emptied in place, because the context goes on writing into this same array.
  steps.length = 0;
  new Text(null, { text: 'a', italic: true, fontSize: 20 }).update(context);
  expect(steps).toEqual(expect.arrayContaining(['font=italic normal 20px sans-serif', 'textBaseline=top', 'fillText']));
  expect(steps).not.toContain('rect');
});
