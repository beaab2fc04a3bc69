/*
 * Starts the whole game against a scripted service and checks which save is played, what is put
 * into storage and which requests go out. `started` is the path of nearly every test: it joins a
 * stepped game to an `ask` that records each request and answers from a list, waits for the save
 * that was chosen, and hands that to the game manager. The tests then compare the level, the
 * storage keys and the recorded requests. The last two tests need less: one wraps and calls the
 * page requests directly, the other puts a `CloudService` on a scripted answer list.
 */
import { strFromU8, unzipSync } from 'fflate';
import { expect, it, vi } from 'vitest';
import { MemoryStorage } from '#engine/seams/storage';
import { platform } from '../../shell/platform';
import { SteppedGame, saved } from '../../testing/stepped-game';
import { CloudService } from './cloud-service';
import { joinHost } from './join-host';
import { askPage, discreet } from './requests';

const settings = {
  ...platform,
  saveURL: 'https://saves',
  serverURL: 'https://money/Pelvinor/data/',
  quizURL: 'https://quiz',
};
/**
 * Both values turn up in the requests checked below: `gameid` as `gameId=0`, `gamePath` as
 * `dataKey=tolmervax`.
 */
const start = { gameid: 0, gamePath: 'tolmervax', shareImage: '', shareTitle: '' };

/** A start on a device that has seen this copy. */
interface Started {
  readonly seed?: number;
  readonly version?: string;
  readonly storage?: MemoryStorage;
}

/**
 * The 9999 coins mark the local save, so a test can tell by them which save is being played.
 */
const stored = (level: number, version: string): MemoryStorage =>
  new MemoryStorage({ ...saved({ level, player: { coinAmount: 9999 } }), LOCS_SD_VER: version });

/**
 * A text is returned, an Error is thrown, and a function makes its answer from the request.
 */
type Answer = string | Error | ((address: string, body?: string) => string);

/** The start of a player whose save stands at this level, with a service that answers in this order. */
async function started(
  level: number,
  answers: readonly Answer[],
  { seed = 1, version = '1', storage = stored(level, version) }: Started = {},
) {
  const { engine, game } = new SteppedGame({ seed, settings, storage });
  const asked: [address: string, body?: string][] = [];
  const left = [...answers];
  const ask = async (address: string, _: number, body?: string): Promise<string> => {
    asked.push(body === undefined ? [address] : [address, body]);
    // Once the list is used up, every further request fails as offline, so a test lists only the
    // answers it cares about.
    const answer = left.shift() ?? new Error('offline');
    if (answer instanceof Error) throw answer;
    return typeof answer === 'string' ? answer : answer(address, body);
  };
  joinHost(engine, game, {}, ask);
  // The listener is in place before `init` runs. Added later, it could miss the event, and the
  // start would wait for ever.
  const choice = new Promise<object | undefined>((choose) =>
    game.common.event.once('EVT_SD_SERVERDATA_OK', game, choose),
  );
  await game.common.init(start);
  game.gameMgr.init(await choice);
  engine.step();
  return { asked, engine, game };
}

/**
 * `saveTime` comes last, so it replaces whatever time the saved state carries.
 */
const at = (level: number): object => ({
  ...JSON.parse(saved({ level, player: { maxPlantLevel: 1 } }).GAMEDATA!),
  saveTime: 1,
});

/** What the service answers that has kept this. */
async function packed(save: object): Promise<string> {
  // The game packs the save itself, so the tests needn't repeat the format. The requests of the
  // start are dropped first, which makes the sent save number 0; its body is read at once, without
  // waiting for an answer.
  const { asked, game } = await started(1, []);
  asked.length = 0;
  game.common.serverdata.sendDataToServer(save);
  return JSON.stringify({ data: JSON.parse(asked[0]![1]!).data });
}

const newest = JSON.stringify({ server_time: Date.UTC(2026, 0, 5), error: 0, version: 4 });

it('takes a copy only when it is further, and keeps the save that it replaces', async () => {
  const levels: unknown[] = [];
  // The device starts at version 1 and the service names 4, so the copy is fetched in both rounds
  // and only the levels decide. With 5 against 3 nothing is replaced; with 3 against 5 the old
  // level 3 is kept under `GAMEDATA.before`.
  for (const [own, copy] of [
    [5, 3],
    [3, 5],
  ] as const) {
    const { engine, game } = await started(own, [newest, await packed(at(copy))]);
    const before = engine.storage.get('GAMEDATA.before');
    levels.push([game.gameMgr.level, before && JSON.parse(before).levelData.level]);
  }
  expect(levels).toEqual([
    [5, null],
    [5, 3],
  ]);
});

it('asks for a copy only when it is newer than the last one, also on a new device', async () => {
  const copy = await packed(at(9));
  const levels = async (version: string) => {
    const { engine, game } = await started(5, [newest, copy], { version });
    return [game.gameMgr.level, engine.storage.get('LOCS_SD_VER')];
  };
  // Version 3 is behind 4, so the copy's level 9 is played. Version 4 is not, so level 5 stays.
  expect([await levels('3'), await levels('4'), await levels('')]).toEqual([
    [9, '4'],
    [5, '4'],
    [9, '4'],
  ]);
});

it('plays the local save when the answer is late, unreadable, or no save', async () => {
  const lost = new Error('timeout');
  const copies = [lost, '{"data":"x"}', 'null', await packed({}), await packed([]), await packed({ levelData: 1 })];
  // The first three fail at the question for the version. The six copies come after a good answer
  // to it and fail by themselves, which makes nine starts.
  const unusable = [[lost], ['<html>'], ['{}'], ...copies.map((copy) => [newest, copy])];
  // A beginner's save is the easiest to lose.
  const played = await Promise.all(
    unusable.map(async (answers) => {
      const { engine, game } = await started(1, answers);
      return [game.player.Coin, engine.storage.get('GAMEDATA.before')];
    }),
  );
  expect(played).toEqual(unusable.map(() => [9999, null]));
});

it('sends five texts, a version more each time, and asks for each installation by a name of its own', async () => {
  const { asked, engine, game } = await started(5, [newest]);
  const { openid } = game.common.mpsdk;
  expect(openid).toMatch(/^[0-9a-z]{16}$/);
  expect(asked[0]).toEqual([`https://saves?gameId=0&openId=${openid}&dataKey=tolmervax`]);
  const version = Number(engine.storage.get('LOCS_SD_VER'));
  // Drops the requests of the start, so that `asked[0]` is the first save sent.
  asked.length = 0;
  const save = { playerData: { name: '花&1' } };
  game.common.serverdata.sendDataToServer(save);
  game.common.serverdata.sendDataToServer(save);
  await new Promise(setImmediate);
  const [address, body] = asked[0]!;
  const sent = JSON.parse(body!);
  expect([address, Object.keys(sent)]).toEqual([
    'https://saves/Dorvask/data/saveBigData.action',
    ['gameId', 'openId', 'version', 'data', 'dataKey'],
  ]);
  // `atob` gives one character for each byte of the zip. The name in the save has a character
  // beyond ASCII and an `&`, so a wrong encoding would show.
  const files = unzipSync(Uint8Array.from(atob(sent.data), (char) => char.charCodeAt(0)));
  expect([Object.keys(files), JSON.parse(strFromU8(files['data.txt']!))]).toEqual([['data.txt'], save]);
  // Two saves were sent: the first carries one version more than the start left, and the storage
  // ends two further.
  expect([sent.version, engine.storage.get('LOCS_SD_VER')]).toEqual([`${version + 1}`, `${version + 2}`]);
  expect((await started(5, [], { storage: engine.storage })).game.gameMgr.level).toBe(5);
  expect((await started(5, [], { seed: 2 })).game.common.mpsdk.openid).not.toBe(openid);
});

it('reports the play money in the shortest form, with the game last', async () => {
  const { asked, game } = await started(4, []);
  for (const yuan of [6.66, 3.5]) game.events.event('GET_REDPACKET', yuan);
  const { openid } = game.common.mpsdk;
  // 6.66 and 3.5 make 10.16: the last report carries the sum, not the latest amount.
  expect(asked.at(-1)).toEqual([
    `https://money/Pelvinor/data/%20?openId=${openid}&money=10.16&level=1&barrier=4&gameId=0`,
  ]);
});

it('waits for no page longer than it has patience, and logs codes and lengths only', async () => {
  const notes: string[] = [];
  const log = { note: (text: string) => void notes.push(text), error() {} };
  const answers: (string | Error)[] = ['{"save":1}', new Error('503'), new Error('no way to https://saves?openId=me')];
  const ask = discreet(async () => {
    const answer = answers.shift()!;
    if (typeof answer === 'string') return answer;
    throw answer;
  }, log);
  const all = [1, 2, 3].map(() => ask('https://saves/get.action?openId=me', 2000, 'save'));
  await Promise.allSettled(all);
  // The third error holds an address with the player's id, so the note says only that no answer
  // came. A short code such as 503 is noted as it is.
  expect(notes).toEqual(['get.action: 4 characters sent, 10 received', 'get.action: 503', 'get.action: no answer']);
  // This page never answers by itself and fails only when its signal is aborted, so the rejection
  // proves that the 5 ms ran out.
  vi.stubGlobal('fetch', (_: string, { signal }: RequestInit) => {
    return new Promise((_answer, fail) => signal!.addEventListener('abort', () => fail(new Error('too late'))));
  });
  await expect(askPage('https://saves', 5)).rejects.toThrow('too late');
  vi.unstubAllGlobals();
});

it('hands on quizzes and gifts, or says why there are none', async () => {
  const { game } = await started(1, []);
  const answers = ['{"Ques":{"quiz":[1]}}', '{"error":1003}', '{"result":"0"}', '{"result":2}', '{}'];
  const service = new CloudService(game.common, async () => {
    const answer = answers.shift();
    if (!answer) throw new Error('offline');
    return answer;
  });
  const told = [service.loadQuiz(7), service.loadQuiz(8), service.getOpenCSGift(), service.getOpenCSGift()];
  // Values and reasons land in one list, in the order of the calls. Six calls meet five answers,
  // so the last one is offline and ends as 1004.
  const outcomes = (await Promise.allSettled([...told, service.getOpenCSGift(), service.loadQuiz(9)])).map((each) =>
    each.status === 'fulfilled' ? each.value : each.reason,
  );
  expect(outcomes).toEqual([[1], { error: 1003 }, { result: '0' }, { result: 2 }, {}, { error: 1004 }]);
});
