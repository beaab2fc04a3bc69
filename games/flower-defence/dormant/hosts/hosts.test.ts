import { expect, it } from 'vitest';
import { MemoryStorage } from '#engine/seams/storage';
import { TestHost } from '#kit/testing/test-host';
import { platform } from '../../platform/platform';
import { type Given, SteppedGame } from '../../testing/stepped-game';
import { joinHost } from './join-host';
import type { SystemInfo } from './mini-game';
import { standInMiniGame } from './stand-in-mini-game';

const settings = { ...platform, bannerId: 'banner', videoId: 'video', blockMainId: 'main', blockBannerId: 'row' };
const start = { gameid: 0, gamePath: 'tolmervax', shareImage: '', shareTitle: '' };
const soon = (): Promise<void> => new Promise((done) => setImmediate(done));

/** The game on a host that was found. */
async function on(kind: 'wx' | 'qq', { info = {}, ...given }: Given & { readonly info?: Partial<SystemInfo> } = {}) {
  const stand = standInMiniGame(info);
  const stepped = new SteppedGame({ settings, ...given });
  const { engine, game } = stepped;
  const gate = joinHost(engine, game, { [kind]: stand.game })!;
  await game.common.init(start);
  let paid = 0;
  let failed = 0;
  const request = { shareid: 7, pay: () => paid++, failed: () => failed++ };
  return { ...stand, engine, game, gate, outcome: () => [paid, failed], request, stepped };
}

it('finds whoever hosts the page, the one host before the other', () => {
  const { game: mini } = standInMiniGame();
  const flags = (page: object): boolean[] => {
    const { engine, game } = new SteppedGame();
    joinHost(engine, game, page);
    const { isAndroid, isqqgame, iswxgame } = game.common.platform;
    return [isqqgame, iswxgame, isAndroid];
  };
  const nativeShell = { createClass: () => undefined };
  expect([{ wx: mini, qq: mini, nativeShell }, { wx: mini, nativeShell }, { nativeShell }, {}].map(flags)).toEqual([
    [true, false, false],
    [false, true, false],
    [false, false, true],
    [false, false, false],
  ]);
});

it('pays a watched video once, and on old libraries, which don’t tell, never', async () => {
  for (const [SDKVersion, pays] of [
    ['2.0.3', 0],
    ['2.0.4', 1],
  ] as const) {
    const { adverts, game, outcome, request } = await on('wx', { info: { SDKVersion } });
    game.share.forceVideo(request);
    await soon();
    const [video] = adverts;
    expect(video!.calls).toEqual(['load', 'show']);
    video!.tell('close', { isEnded: true });
    video!.tell('close', { isEnded: true });
    expect([outcome()[0], game.gameMgr.IsPause]).toEqual([pays, false]);
    // The next one is ready by then.
    expect(video!.calls).toEqual(['load', 'show', 'load']);
  }
});

it('pays once whoever asks again with the same request, and goes on after a video that can’t be shown', async () => {
  const { adverts, engine, game, outcome, request } = await on('wx');
  game.common.config._setPlatformConfig({ status: 1, level: '1' });
  const ask = async (): Promise<void> => {
    game.share.forceVideo(request);
    await soon();
    engine.clock.pass(2000);
  };
  await ask();
  await ask();
  const [video] = adverts;
  video!.tell('close', { isEnded: true });
  video!.tell('close', { isEnded: true });
  expect([adverts.length, outcome()]).toEqual([1, [1, 0]]);
  video!.show = () => Promise.reject({ errCode: 1004 });
  await ask();
  expect([outcome(), game.gameMgr.IsPause, engine.sound.muted]).toEqual([[1, 1], false, false]);
});

it('lets the box show its video first, where it frames the host', async () => {
  const box = new TestHost();
  const stand = standInMiniGame();
  const { engine, game } = new SteppedGame({ settings });
  joinHost(engine, game, Object.assign(box, { wx: stand.game }));
  await game.common.init(start);
  game.share.forceVideo({ shareid: 1, pay() {} });
  expect([box.asked, stand.adverts.length]).toEqual([1, 0]);
  box.close();
  box.close();
  await soon();
  expect(stand.adverts.map(({ calls }) => calls)).toEqual([['load', 'show']]);
});

it('puts banners and blocks where each host wants them', async () => {
  const edges = await Promise.all(
    (['wx', 'qq'] as const).map(async (kind) => {
      const { adverts, game } = await on(kind);
      game.common.platform.host.showBannerAd(true);
      adverts[0]!.tell('resize', { height: 100 });
      return 667 - adverts[0]!.style.top - 100;
    }),
  );
  expect(edges).toEqual([10, 30]);

  const places = async (info: Partial<SystemInfo>) => {
    const { adverts, game } = await on('qq', { info });
    const { host } = game.common.platform;
    host.showBlockBannerAd(true);
    host.showBlockMainAd(true);
    return adverts.map(({ options }) => {
      const { left, top } = options.style as { left: number; top: number };
      return [left, top];
    });
  };
  expect(await places({ version: '8.3.7', pixelRatio: 2 })).toEqual([
    [49, 569.5],
    [39, 333],
    [277.5, 333],
  ]);
  expect(await places({ version: '8.3.6', pixelRatio: 2 })).toEqual([
    [99, 1139],
    [78, 667],
    [555, 667],
  ]);
});

it('makes no block twice while one is on its way, and the last wish counts', async () => {
  const { adverts, game } = await on('qq');
  const { host } = game.common.platform;
  host.showBlockBannerAd(true);
  host.showBlockBannerAd(false);
  host.showBlockBannerAd(true);
  host.showBlockMainAd(true);
  host.showBlockMainAd(false);
  const [row, left, right] = adverts;
  expect(adverts).toHaveLength(3);
  row!.tell('load');
  left!.tell('load');
  right!.tell('load');
  expect([row!.calls, left!.calls, right!.calls]).toEqual([['show'], ['destroy'], ['destroy']]);
});

it('shows the app box in the place of an interstitial that fails', async () => {
  const { adverts, game } = await on('qq');
  game.common.config._setPlatformConfig({ status: 1, level: '2' });
  game.policy.ShowInterstitialAd('');
  adverts[0]!.tell('error', { errCode: 1004 });
  game.policy.ShowInterstitialAd('');
  adverts[0]!.tell('error', { errCode: 1004 });
  expect(adverts.map(({ calls, kind }) => [kind, ...calls])).toEqual([
    ['Interstitial', 'show', 'show'],
    ['AppBox', 'load', 'show'],
  ]);
});

it('judges a share when the player comes back: never within 3 s, not the first one, then by chance', async () => {
  const { calls, comeBack, engine, game, outcome, request, stepped } = await on('wx');
  const share = async (ms: number, luck = 0): Promise<number[]> => {
    Object.assign(engine, { random: () => luck });
    game.share.forceShare(request);
    engine.clock.pass(ms);
    comeBack();
    stepped.wait(200);
    await soon();
    return outcome();
  };
  expect([await share(2000), await share(3000), await share(3000, 0.3), await share(3000, 0.31)]).toEqual([
    [0, 0],
    [0, 0],
    [0, 0],
    [1, 0],
  ]);
  const asked = calls
    .filter(([name]) => name === 'showModal')
    .map(([, options]) => [options.content, options.showCancel]);
  expect(asked).toEqual(Array(3).fill(['分享失败,请重新尝试', false]));
});

it('takes turns between shares and videos, also after a new start', async () => {
  const storage = new MemoryStorage();
  const { game, gate } = await on('wx', { storage });
  const allow = (common: typeof game.common): void => {
    common.config._setPlatformConfig({ status: 1, level: '2', sharepointlist: 'default>101|202' });
    Object.assign(common.sdk.Hack, { isStrongFission: () => true });
  };
  allow(game.common);
  const turns = [gate.canShare()];
  gate.addCycCnt(undefined, true);
  turns.push(gate.canShare());
  gate.addCycCnt(undefined, false);
  turns.push(gate.canShare());
  const again = await on('wx', { storage });
  allow(again.game.common);
  again.gate.addCycCnt(undefined, false);
  turns.push(again.gate.canShare());
  expect(turns).toEqual([true, false, false, true]);
  const { default: cycle } = JSON.parse(storage.get('LOCS_SHARE_CYCINFOLIST')!);
  expect(cycle).toMatchObject({
    key: 'default',
    count: 0,
    sharecount: 1,
    sharepointindex: 0,
    sharepointlist: [101, 202],
  });
});

it('talks to the Android shell by named calls, and offers a share for a video', async () => {
  const calls: unknown[][] = [];
  const bridge = { call: (...call: unknown[]) => void calls.push(call) };
  const page: Record<string, unknown> = { nativeShell: { createClass: () => bridge } };
  const { engine, game } = new SteppedGame({ settings });
  joinHost(engine, game, page);
  const started = game.common.init(start);
  const reply = (name: string, text: string): void => (page[name] as (text: string) => void)(text);
  reply('loginComplete', JSON.stringify({ openid: 'player' }));
  await started;
  const { host } = game.common.platform;
  for (const show of [true, true, false]) host.showBannerAd(show);
  let paid = 0;
  game.share.forceVideo({ shareid: 7, pay: () => paid++ });
  reply('shareComplete', 'done');
  reply('shareComplete', 'done');
  await soon();
  expect([calls.map(([name]) => name), paid, game.gameMgr.IsPause, engine.sound.muted]).toEqual([
    ['login', 'syncOpenid', 'showBannerAd', 'closeBannerAd', 'share'],
    1,
    false,
    false,
  ]);
});
