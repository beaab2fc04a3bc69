/*
 * Tests requests, saves, login, downloads and dialogs without a network or a real clock. A stage
 * hands out prepared answers in order and owns the timers, which move only while its finish
 * function waits for some work. Work that depends on a timer must therefore go through finish, or
 * it would hang. The download tests build on the same stage, with a storage in memory and a fetch
 * function in place of the answers.
 */
import { strToU8, zipSync } from 'fflate';
import { Texture } from 'pixi.js';
import { expect, it, vi } from 'vitest';
import { MemoryStorage } from '#engine/seams/storage';
import { Timers } from '#engine/time/timers';
import { newRole } from '../../player/gd-role';
import { SteppedGame } from '../../testing/stepped-game';
import { GSHttp, type GSRequest, overWeb } from './gs-http';
import { HostFiles } from './host-files';
import { NetData } from './net-data';
import { dialogsOf } from './platform';
import { Resources } from './resources';
import { UIDownload } from './ui-download';
import { UILogin } from './ui-login';

/** Time that runs as long as a caller waits, and servers that answer in this order. */
function stage(answers: (object | string | Error | undefined)[] = []) {
  const notes: string[] = [];
  const log = { note: (text: string) => void notes.push(text), error: (text: string) => void notes.push(text) };
  const engine = { log, timers: new Timers(log) };
  const asked: GSRequest[] = [];
  const http = new GSHttp(engine, async (request) => {
    asked.push(request);
    const answer = answers.shift();
    if (answer instanceof Error) throw answer;
    // Undefined, also when the answers have run out, is a server that stays silent. A string goes
    // out as it is, so a test can send text that isn't JSON.
    return answer === undefined ? new Promise(() => {}) : typeof answer === 'string' ? answer : JSON.stringify(answer);
  });
  let passed = 0;
  const finish = async <T>(work: Promise<T>): Promise<T> => {
    let isDone = false;
    // A failure ends the loop as well; returning the work afterwards passes the error on to the
    // test.
    void work
      .catch(() => {})
      .then(() => {
        isDone = true;
      });
    for (; !isDone; passed += 100) {
      // Chains of promises get several turns before the clock moves, so that a new request or
      // timer is in place before the next 100 ms are counted.
      for (let i = 0; i < 20; i++) await Promise.resolve();
      engine.timers.step(100);
    }
    return work;
  };
  return { asked, engine, finish, http, notes, seconds: () => passed / 1000 };
}

it('sends one request after another, each value as a form has it, and gives up after ten seconds', async () => {
  const { asked, finish, http, seconds } = stage([undefined, 'second']);
  const first = http.Send('a', {});
  const second = http.Send('b', {});
  await expect(finish(first)).rejects.toThrow('timeout');
  // The limit is reached in the hundredth step, and one more round is needed to notice it: 10.1
  // seconds. The time is read first, before finishing the second request moves the clock again.
  expect([seconds(), await finish(second), asked.map(({ url }) => url)]).toEqual([10.1, 'second', ['a', 'b']]);

  const fetched = vi.fn(async (_url: string, _options: { body?: URLSearchParams }) => new Response('answer'));
  vi.stubGlobal('fetch', fetched);
  await overWeb({ url: 'save', method: 'POST', values: { data: 'a&b=c', uid: '7' } });
  await overWeb({ url: 'list', method: 'GET', values: {} });
  // The real fetch is back before the checks, so a failed one can't leave the stub to later tests.
  vi.unstubAllGlobals();
  const [post, get] = fetched.mock.calls;
  // Unescaped, the & in the value would start another field.
  expect([String(post![1].body), get![0]]).toEqual(['data=a%26b%3Dc&uid=7', 'list']);
});

it('keeps the copy that was stored more often, and its own one without an answer', async () => {
  const role = (saveCount: number) => ({ ...newRole(0), saveCount });
  // The player's own copy counts 7 each time, so only the 8 replaces it. Then come a copy that
  // isn't JSON, an answer that isn't, and a failed request.
  const answers = [
    { data: JSON.stringify(role(7)) },
    { data: JSON.stringify(role(8)) },
    { data: 'x' },
    'x',
    new Error(),
  ];
  const { finish, http } = stage(answers);
  const net = new NetData({ log: { note() {}, error() {} } }, http, 'https://game/');
  const counts: number[] = [];
  // This relies on each load using up exactly one answer.
  while (answers.length > 0) counts.push((await finish(net.LoadNetData(role(7)))).saveCount);
  expect(counts).toEqual([7, 8, 7, 7, 7]);
});

it('sends a copy whenever the game saves', async () => {
  const { asked, finish, http } = stage(['', '']);
  const { game } = new SteppedGame();
  Object.assign(http, { uid: '7', token: 'secret' });
  new NetData({ log: { note() {}, error() {} } }, http, 'https://game/').follow(game.data);
  game.data.role.star = 5;
  game.data.record.write();
  game.data.record.write();
  // Requests go one after another, so once this last one is answered, the save before it has been
  // sent too. Two writes in a row made a single request.
  await finish(http.Send('end', {}));
  expect(asked.map(({ url }) => url)).toEqual(['https://game/save_game', 'end']);
  expect(JSON.parse(asked[0]!.values.data!)).toMatchObject({ star: 5, saveCount: game.data.role.saveCount });
});

const player = { login: async () => ({ code: 'proof' }), getLaunchOptions: async () => ({ scene: '1', query: 'a=b' }) };

it('asks the platform where the game is, waits longer after each refusal, and never notes a token', async () => {
  const found = { code: 0, pre_domain: 'https://game/' };
  const answers = [
    { code: 5 },
    { code: 5 },
    found,
    { uid: 7, token: 'secret', chan_user: 'who', In55: 1, diff56Day: 60 },
  ];
  const { asked, engine, finish, http, notes, seconds } = stage(answers);
  const reply = await finish(new UILogin(engine, http, player, 3, 'https://platform/get_pre_domain').Login());
  // The server's names are translated: chan_user becomes openid, In55 isActivityRange, and
  // diff56Day activity_51Tick.
  expect(reply).toMatchObject({ openid: 'who', isActivityRange: true, activity_51Tick: 60, isNewUser: false });
  expect([http.uid, http.token, asked.length]).toEqual(['7', 'secret', 4]);
  // The answers come at once, so this time is spent waiting after the two refusals.
  expect(seconds()).toBeGreaterThan(8.9);
  expect(asked[0]!.values).toEqual({ game: '1', version: '100', platform: '3', game_id: '1', sdk: '2' });
  // The platform's code goes out as the token here; the token in the answer is another one, which
  // http keeps.
  expect(asked[3]).toMatchObject({
    url: 'https://game/channel_login',
    values: { token: 'proof', cver: '100', scene: '1', query: 'a=b', platform: '3' },
  });
  expect(notes.join()).not.toMatch(/secret|proof/);
});

it('tells the player when no server answers, and asks the game again when he says so', async () => {
  const told: string[] = [];
  const host = {
    ...player,
    showToast: (text: string) => void told.push(text),
    // Resolves at once, as if the player had tapped straight away.
    showModal: async (_: string, text: string) => void told.push(text),
  };
  const login = async (...answers: (object | Error)[]) => {
    const { engine, finish, http } = stage(answers);
    const reply = await finish(new UILogin(engine, http, host, 2, 'platform').Login());
    // Taking the messages out leaves the list empty for the next login.
    return [reply?.openid, ...told.splice(0)];
  };
  const lost = new Error('lost');
  expect(await login(lost, lost)).toEqual([undefined, '连接超时，正在重新连接...', '网络连接异常，请检查网络...']);
  // Only the game's server is asked again: the third answer is already that of a login.
  expect(await login({ code: 0, pre_domain: '' }, lost, { chan_user: 'who' })).toEqual([
    'who',
    '游戏服务器连接异常，请重新连接...',
  ]);
});

/** Downloads with a host that keeps files in this storage, and notes what was fetched and which files there are. */
function downloads(texts: Record<string, string>, fetch: (archive: string, nth: number) => Uint8Array) {
  const { engine, finish, notes } = stage();
  const storage = new MemoryStorage(texts);
  const resources = new Resources();
  const asked: string[] = [];
  const lines: string[] = [];
  const download = new UIDownload(engine, {
    files: new HostFiles(storage),
    resources,
    DownloadURL: '',
    // A PNG starts with the byte 137; other bytes give no picture.
    read: async ([first]) => (first === 137 ? Texture.EMPTY : undefined),
    // push returns the new length, so nth counts the requests for both archives together, from 1.
    fetch: async (name) => fetch(name, asked.push(name)),
    tell: (lp) => void lines.push(lp),
  });
  const start = (save = (): void => {}, role = newRole(0)) =>
    finish(download.DownLoadAllRes(role, save)).then(() => role);
  return { asked, kept: () => [...storage.texts.keys()], lines, notes, resources, start };
}

const png = new Uint8Array([137, 80]);
const frame = { x: 4, y: 0, w: 20, h: 10, offX: 1, offY: 2, sourceW: 30, sourceH: 40, scale9grid: '5,6,7,8' };
const sheet = JSON.stringify({ file: 'imgs.png', frames: { light_png: frame } });
const lost = (): never => {
  throw new Error('lost');
};

it('fetches what the host has not kept, and only what it expects', async () => {
  const { asked, kept, lines, resources, start } = downloads({ 't1.png': 'old', save: 'mine' }, (name, nth) => {
    // The first two requests fail, which is why res1.zip is asked for three times.
    if (nth < 3) lost();
    const pictures = { 'imgs.png': png, 't2.png': new Uint8Array([1]), '../index.html': png, save: png };
    return zipSync(name === 'res1.zip' ? pictures : { 'imgs.json': strToU8(sheet), 'other.json': png });
  });
  // When the role is saved, the old t1.png is gone and nothing new is stored yet; the file that
  // isn't a download stays.
  const role = await start(() => expect(kept()).toEqual(['save']));
  expect([role.downloadVer, asked]).toEqual(['ver_012', ['res1.zip', 'res1.zip', 'res1.zip', 'res2.zip']]);
  // The name decides what is kept: t2.png is stored although its bytes are no picture, while
  // ../index.html and other.json are dropped.
  expect(kept()).toEqual(['save', 'imgs.png', 't2.png', 'imgs.json']);
  expect(lines).toEqual(
    expect.arrayContaining(['88%', '检查imgs.json', '下载 res1.zip', '保存到本地', '50%', '解压缩 imgs.json']),
  );
  const light = resources.sheets.get('imgs_json')!.get('light_png')!;
  // Width and height are those of the uncut drawing. The borders are what the middle leaves: 30 -
  // 5 - 7 = 18 and 40 - 6 - 8 = 26.
  expect([light.frame.x, light.width, light.height, light.defaultBorders]).toEqual([
    4,
    30,
    40,
    { left: 5, top: 6, right: 18, bottom: 26 },
  ]);
});

it('starts without what nobody sends, and without archives that are none', async () => {
  const never = downloads({}, lost);
  await never.start();
  expect(never.asked).toHaveLength(12);
  const broken = downloads({}, () => png);
  await broken.start();
  // An archive that arrives but can't be unpacked isn't fetched again, unlike a request that
  // fails.
  expect([broken.asked, broken.notes.at(-1)]).toEqual([['res1.zip', 'res2.zip'], '资源检查完毕']);
});

it('asks each host for a dialog in its own way', async () => {
  const asked: unknown[] = [];
  const call = ({ success, ...options }: Readonly<Record<string, unknown>>): void => {
    asked.push(options);
    // Without this answer the awaited dialog would stay open; success is left out of the noted
    // options, as a function can't be compared with a literal.
    (success as undefined | (() => void))?.();
  };
  const host = { showToast: call, showModal: call, showDialog: call };
  for (const channel of [2, 3]) await dialogsOf(channel, host, { note() {} }).showModal('连接失败', '请检查');
  expect(asked).toEqual([
    { title: '连接失败', message: '请检查', buttons: [{ text: '确定', color: '#33dd44' }] },
    { title: '连接失败', content: '请检查', showCancel: false },
  ]);
});
