import { zipSync } from 'fflate';
import { expect, it, vi } from 'vitest';
import { Timers } from '#engine/time/timers';
import { newRole } from '../../player/gd-role';
import { SteppedGame } from '../../testing/stepped-game';
import { GSHttp, type GSRequest, overWeb } from './gs-http';
import { NetData } from './net-data';
import { UIDownload } from './ui-download';
import { UILogin } from './ui-login';

/** Time that runs as long as anybody waits, and servers that answer in this order. */
function stage(answers: (object | string | Error | undefined)[] = []) {
  const notes: string[] = [];
  const log = { note: (text: string) => void notes.push(text), error: (text: string) => void notes.push(text) };
  const engine = { log, timers: new Timers(log) };
  const asked: GSRequest[] = [];
  const http = new GSHttp(engine, async (request) => {
    asked.push(request);
    const answer = answers.shift();
    if (answer instanceof Error) throw answer;
    return answer === undefined ? new Promise(() => {}) : typeof answer === 'string' ? answer : JSON.stringify(answer);
  });
  let passed = 0;
  const finish = async <T>(work: Promise<T>): Promise<T> => {
    let isDone = false;
    void work
      .catch(() => {})
      .then(() => {
        isDone = true;
      });
    for (; !isDone; passed += 100) {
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
  expect([seconds(), await finish(second), asked.map(({ url }) => url)]).toEqual([10.1, 'second', ['a', 'b']]);

  const fetched = vi.fn(async (_url: string, _options: { body?: URLSearchParams }) => new Response('answer'));
  vi.stubGlobal('fetch', fetched);
  await overWeb({ url: 'save', method: 'POST', values: { data: 'a&b=c', uid: '7' } });
  await overWeb({ url: 'list', method: 'GET', values: {} });
  vi.unstubAllGlobals();
  const [post, get] = fetched.mock.calls;
  expect([String(post![1].body), get![0]]).toEqual(['data=a%26b%3Dc&uid=7', 'list']);
});

it('keeps the copy that was stored more often, and its own one without an answer', async () => {
  const role = (saveCount: number) => ({ ...newRole(0), saveCount });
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
  while (answers.length > 0) counts.push((await finish(net.LoadNetData(role(7)))).saveCount);
  expect(counts).toEqual([7, 8, 7, 7, 7]);
});

it('sends a copy of every write', async () => {
  const { asked, finish, http } = stage(['', '']);
  const { game } = new SteppedGame();
  Object.assign(http, { uid: '7', token: 'secret' });
  new NetData({ log: { note() {}, error() {} } }, http, 'https://game/').follow(game.data);
  game.data.role.star = 5;
  game.data.record.write();
  game.data.record.write();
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
  expect(reply).toMatchObject({ openid: 'who', isActivityRange: true, activity_51Tick: 60, isNewUser: false });
  expect([http.uid, http.token, asked.length]).toEqual(['7', 'secret', 4]);
  expect(seconds()).toBeGreaterThan(8.9);
  expect(asked[0]!.values).toEqual({ game: '1', version: '100', platform: '3', game_id: '1', sdk: '2' });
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
    showModal: async (_: string, text: string) => void told.push(text),
  };
  const login = async (...answers: (object | Error)[]) => {
    const { engine, finish, http } = stage(answers);
    const reply = await finish(new UILogin(engine, http, host, 2, 'platform').Login());
    return [reply?.openid, ...told.splice(0)];
  };
  const lost = new Error('lost');
  expect(await login(lost, lost)).toEqual([undefined, '连接超时，正在重新连接...', '网络连接异常，请检查网络...']);
  expect(await login({ code: 0, pre_domain: '' }, lost, { chan_user: 'who' })).toEqual([
    'who',
    '游戏服务器连接异常，请重新连接...',
  ]);
});

it('fetches what the host has not kept, takes only what it expects, and starts without the rest', async () => {
  const { engine, finish } = stage();
  const kept = new Set(['t1.png', 'imgs.json']);
  const cache = {
    has: (name: string) => kept.has(name),
    save: (name: string) => void kept.add(name),
    delete: (name: string) => void kept.delete(name),
  };
  const asked: string[] = [];
  const archive = zipSync({ 't1.png': new Uint8Array([1]), '../index.html': new Uint8Array([2]) });
  const download = new UIDownload(engine, cache, async (name) => {
    asked.push(name);
    if (name === 'res2.zip') return new Uint8Array([0]);
    if (asked.length < 3) throw new Error('lost');
    return archive;
  });
  const role = newRole(0);
  const save = vi.fn(() => expect([...kept]).toEqual([]));
  await finish(download.DownLoadAllRes(role, save));
  expect([role.downloadVer, asked, [...kept]]).toEqual([
    'ver_012',
    ['res1.zip', 'res1.zip', 'res1.zip', 'res2.zip'],
    ['t1.png'],
  ]);
  asked.length = 0;
  kept.add('imgs.json');
  const never = new UIDownload(engine, cache, async (name) => {
    asked.push(name);
    throw new Error('lost');
  });
  await finish(never.DownLoadAllRes(role, save));
  expect([asked.length, save.mock.calls.length]).toEqual([6, 1]);
});
