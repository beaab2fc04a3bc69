import { expect, it, vi } from 'vitest';
import { MemoryStorage } from '#engine/seams/storage';
import { TestHost } from '#kit/testing/test-host';
import { isElsewhere } from '../../platform/elsewhere';
import { Mpsdk } from '../../platform/mpsdk';
import { platform } from '../../shell/platform';
import { standInMiniGame } from '../../testing/stand-in-mini-game';
import { type Given, SteppedGame } from '../../testing/stepped-game';
import { advertUnits, LTV_TEST_LIST } from '../platform/advert-units';
import { hostConfig } from '../platform/host-config';
import { StandInHost } from '../platform/stand-in-host';
import { hostCalls } from './host-calls';
import { gateOf, joinHost } from './join-host';
import type { MiniGame, SystemInfo } from './mini-game';
import { roomsHost } from './rooms-host';
import { zk_platform_sharecanvas_wx } from './share-canvas';
import { ShareRequests } from './share-requests';
import { shellCalls } from './shell-calls';
import { zk_sound_wx } from './zk-sound-wx';

const settings = { ...platform, bannerId: 'banner', videoId: 'video', blockMainId: 'main', blockBannerId: 'row' };
const start = { gameid: 0, gamePath: 'tolmervax', shareImage: '', shareTitle: '' };
/**
 * An immediate runs after the promise callbacks that are already due, so chains of loading and
 * showing have gone on by then. It doesn't move the game's clock.
 */
const soon = (): Promise<void> => new Promise((done) => setImmediate(done));

interface OnHost extends Given {
  readonly info?: Partial<SystemInfo>;
  readonly friends?: StandInHost;
  readonly login?: Mpsdk['init'];
  /** What throws there. */
  readonly broken?: keyof MiniGame;
}

/** The game on a host that was found. */
async function on(kind: 'wx' | 'qq', { info, friends, login = async () => 'player', broken, ...given }: OnHost = {}) {
  const stand = standInMiniGame(info, friends);
  const fail = (): never => {
    throw new Error('not yet');
  };
  // Replaced before the host is joined, so that the very first use throws, too.
  if (broken) Object.assign(stand.game, { [broken]: fail });
  const stepped = new SteppedGame({ settings, ...given });
  const { engine, game } = stepped;
  joinHost(engine, game, { [kind]: stand.game, mpsdk: Object.assign(new Mpsdk(), { init: login }) });
  // Not awaited yet: a login without an answer ends by a timeout, and the clock has to pass it
  // first. Awaiting here would hang such a test.
  const started = game.common.init(start);
  stepped.wait(5100);
  await started;
  const gate = game.common.share!;
  let paid = 0;
  let failed = 0;
  const request = { shareid: 7, pay: () => paid++, failed: () => failed++ };
  // `outcome` is a function because the two counts go on changing after this return.
  return { ...stand, engine, game, gate, outcome: () => [paid, failed], request, stepped };
}

it('finds the page’s host, the one kind before the other', () => {
  const { game: mini } = standInMiniGame();
  // Each page gets a new game, since joining changes the platform's flags. They are told in the
  // order qq, wx, Android.
  const flags = (page: object): boolean[] => {
    const { engine, game } = new SteppedGame();
    joinHost(engine, game, page);
    const { isAndroid, isqqgame, iswxgame } = game.common.platform;
    return [isqqgame, iswxgame, isAndroid];
  };
  const nativeShell = { createClass: () => undefined };
  // A plain page fetches nothing for any of them.
  const pages = [{}, { parent: { showAD() {} } }, { wx: {} }, { wx: mini }, { qq: mini }, { nativeShell }];
  expect(pages.map((page) => isElsewhere(page, platform))).toEqual([false, false, false, true, true, true]);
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
    // Closing is told twice, yet the newer library pays once and the older one not at all. In both
    // cases the game is no longer paused.
    video!.tell('close', { isEnded: true });
    video!.tell('close', { isEnded: true });
    expect([outcome()[0], game.gameMgr.IsPause]).toEqual([pays, false]);
    // The next one is ready by then.
    expect(video!.calls).toEqual(['load', 'show', 'load']);
  }
});

it('pays the same request once, however often it comes, and goes on after a video that can’t be shown', async () => {
  const { adverts, engine, game, outcome, request } = await on('wx');
  game.common.config._setPlatformConfig({ status: 1, level: '1' });
  const ask = async (): Promise<void> => {
    game.share.forceVideo(request);
    await soon();
    engine.clock.pass(2000);
  };
  // Both requests come before the video is closed. They lead to one advert and one payment,
  // although the host also tells the closing twice.
  await ask();
  await ask();
  const [video] = adverts;
  video!.tell('close', { isEnded: true });
  video!.tell('close', { isEnded: true });
  expect([adverts.length, outcome()]).toEqual([1, [1, 0]]);
  // From here on showing fails. The request is then told of it, which gives [1, 1], and neither
  // the pause nor the silence stays behind.
  video!.show = () => Promise.reject({ errCode: 1004 });
  await ask();
  expect([outcome(), game.gameMgr.IsPause, engine.sound.muted]).toEqual([[1, 1], false, false]);
});

it('plays on where the host can’t tell its screen, or makes no advert', async () => {
  const outcomes = (['getSystemInfoSync', 'createRewardedVideoAd'] as const).map(async (broken) => {
    const { adverts, engine, game, outcome, request } = await on('wx', { broken });
    game.common.config._setPlatformConfig({ status: 1, level: '1' });
    game.share.forceVideo(request);
    await soon();
    // Where no advert could be made the list is empty and nothing is told. That request fails with
    // [0, 1], while a host without screen data still pays with [1, 0].
    adverts[0]?.tell('close', { isEnded: true });
    return [outcome(), game.gameMgr.IsPause, engine.sound.muted];
  });
  expect(await Promise.all(outcomes)).toEqual([
    [[1, 0], false, false],
    [[0, 1], false, false],
  ]);
});

it('lets the box show its video first, where it frames the host', async () => {
  const box = new TestHost();
  const stand = standInMiniGame();
  const { engine, game } = new SteppedGame({ settings });
  // The box and the mini game are on the same page, so both could show a video.
  joinHost(engine, game, Object.assign(box, { wx: stand.game }));
  await game.common.init(start);
  game.share.forceVideo({ shareid: 1, pay() {} });
  expect([box.asked, stand.adverts.length]).toEqual([1, 0]);
  // Only when the box has closed its video does the host load and show its own. The second closing
  // must not start another one.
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
      // The gap below the banner, on a screen 667 high with a banner that turned out 100 high. A
      // top of 557 leaves 10 on wx, and 537 leaves 30 on qq.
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
  // The row comes first, as it was asked for first. On a screen of 375 by 667 its top is 667 - 1.5
  // * 65 = 569.5, the left block starts at 0.6 * 65 = 39 and the right one at 375 - 97.5 = 277.5.
  // The pixel ratio has no effect here.
  expect(await places({ version: '8.3.7', pixelRatio: 2 })).toEqual([
    [49, 569.5],
    [39, 333],
    [277.5, 333],
  ]);
  // At 8.3.6 itself the ratio still counts, so lengths double before they are rounded: the row
  // moves from 49 to 99, and the middle from 333 to floor(1334 / 2) = 667.
  expect(await places({ version: '8.3.6', pixelRatio: 2 })).toEqual([
    [99, 1139],
    [78, 667],
    [555, 667],
  ]);
});

it('makes no block twice while one is on its way, and the last wish counts', async () => {
  const { adverts, game } = await on('qq');
  const { host } = game.common.platform;
  // None of the blocks has loaded yet, so the later calls only change the wishes. The row ends up
  // wanted, the pair beside the game unwanted.
  host.showBlockBannerAd(true);
  host.showBlockBannerAd(false);
  host.showBlockBannerAd(true);
  host.showBlockMainAd(true);
  host.showBlockMainAd(false);
  const [row, left, right] = adverts;
  expect(adverts).toHaveLength(3);
  row!.tell('load');
  left!.tell('load');
  // The left block's load already tried to take both down, but this one was still on its way. It
  // goes now, and each is destroyed once.
  right!.tell('load');
  expect([row!.calls, left!.calls, right!.calls]).toEqual([['show'], ['destroy'], ['destroy']]);
});

it('shows the app box in the place of an interstitial that fails', async () => {
  const { adverts, game } = await on('qq');
  // Two failures in a row make one advert of each kind, so both are used again and not created
  // anew.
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
    // Fixes the dice, so that chance gives the same result on each run.
    Object.assign(engine, { random: () => luck });
    game.share.forceShare(request);
    engine.clock.pass(ms);
    comeBack();
    stepped.wait(200);
    await soon();
    return outcome();
  };
  // The entries are awaited one after the other on the same game, so the counts carry over. The
  // first comes back after 2 s, the second is in time but refused, and then luck of 0.3 still
  // loses while 0.31 pays.
  expect([await share(2000), await share(3000), await share(3000, 0.3), await share(3000, 0.31)]).toEqual([
    [0, 0],
    [0, 0],
    [0, 0],
    [1, 0],
  ]);
  const asked = calls
    .filter(([name]) => name === 'showModal')
    .map(([, options]) => [options.content, options.showCancel]);
  // Each of the three refused shares asks the player to try again. The request's own `failed` is
  // not called, as the second count stays 0.
  expect(asked).toEqual(Array(3).fill(['分享失败,请重新尝试', false]));
});

it('knows the player by the services, or by the device when they refuse', async () => {
  const logins = [
    async () => 'player',
    () => Promise.reject(new Error('closed today')),
    () => new Promise<string>(() => {}),
  ];
  const outcomes = await Promise.all(
    logins.map(async (login) => {
      const { calls, game } = await on('wx', { login });
      const asked = calls.filter(([name]) => name === 'showModal').map(([, { content }]) => content);
      return [game.common.mpsdk.openid!.length, ...asked];
    }),
  );
  // Six is the length of 'player', so the first id is the service's. The others are ids of 16
  // characters, and the message carries the reason in brackets.
  expect(outcomes).toEqual([[6], [16, '登陆失败，请重试(closed today)'], [16, '登陆失败，请重试(timeout)']]);
});

it('plays on when a phone call is over', async () => {
  const { endCall, engine } = await on('wx');
  // The music is stopped by hand, as if the call had done it, so the track can only come from the
  // end of the call.
  engine.sound.stopMusic();
  endCall();
  expect(engine.sound.track).toBe('bgm');
});

it('has one context of the host for each effect, and one for the music', () => {
  const made: string[][] = [];
  const createInnerAudioContext = () => {
    const calls: string[] = [];
    // Each context gets a list of its own, so the result shows how many were made and what each
    // was told.
    made.push(calls);
    const note = (name: string) => () => void calls.push(name);
    return Object.assign(
      { src: '', loop: false, volume: 1, autoplay: false },
      {
        play: note('play'),
        stop: note('stop'),
        seek: note('seek'),
        destroy: note('destroy'),
      },
    );
  };
  const { game } = standInMiniGame();
  const log = { note() {}, error() {} };
  const sound = new zk_sound_wx({ ...game, createInnerAudioContext }, log);
  for (const address of ['a', 'a', 'b']) sound.playSound(address);
  for (const address of ['c', 'c', 'd']) sound.playMusic(address);
  sound.soundState = 0;
  sound.playSound('e');
  // The repeated 'a' is stopped and played again in its own context, while 'b' has another. The
  // first music's context is destroyed when 'd' follows, and 'e' is not played since the sound is
  // off.
  expect(made).toEqual([['play', 'stop', 'play'], ['play'], ['play', 'destroy'], []]);
});

it('lets the host keep what the game stores, and tell the ranking of friends', async () => {
  const canvas = () => ({ width: 10, height: 10, getContext: () => null });
  const friends = new StandInHost({ createCanvas: canvas, createImage: () => ({ src: '', onload: null }) });
  const heard: string[] = [];
  // Listens on the friends' side, so that it hears what really arrives there.
  friends.openData.onMessage(({ command }) => heard.push(command));
  const { calls, engine, game, stepped } = await on('qq', { friends });
  game.gameMgr.SetLevel(3);
  // The changed save is looked for only after a step.
  stepped.step();
  const [, kept] = calls.filter(([name, { key }]) => name === 'setStorage' && key === 'GAMEDATA').at(-1)!;
  // The host must hold the very text that the engine's storage gives back, with the new level in
  // it.
  expect([kept.data, JSON.parse(`${kept.data}`).levelData.level]).toEqual([engine.storage.get('GAMEDATA'), 3]);
  const host = roomsHost(game.common);
  host.postMessage({ command: 'openrank', top: 5 });
  expect([heard, host.sharedCanvas]).toEqual([['loadop', 'openrank'], friends.sharedCanvas]);
});

it('follows the ranking’s canvas as long as it is shown', async () => {
  const canvas = { width: 10, height: 10, getContext: () => null };
  const { engine } = new SteppedGame();
  const shared = new zk_platform_sharecanvas_wx(engine.timers, canvas);
  const { shareSprite } = shared;
  let drawn = 0;
  // Counts updates in place of sending the picture to the graphics card.
  shareSprite.texture.source.update = () => void drawn++;
  const drawnIn = (steps: number): number => {
    drawn = 0;
    for (let i = 0; i < steps; i++) engine.step();
    return drawn;
  };
  const counts = [drawnIn(10)];
  engine.stage.root.addChild(shareSprite);
  counts.push(drawnIn(10));
  shared.stopTime = 1;
  counts.push(drawnIn(10));
  shareSprite.removeFromParent();
  // The last picture comes a little later.
  counts.push(drawnIn(60));
  // Nothing is drawn while the sprite is off the stage. On it, ten steps give five updates, so
  // every second one draws; a stop time ends that, and after the removal exactly one more follows.
  expect(counts).toEqual([0, 5, 0, 1]);
});

it('takes a number that is 0 for none, and a text "0" for 0', () => {
  const { engine, game } = new SteppedGame();
  const config = hostConfig(game.common, engine.random);
  const times = [{}, { sharetime_success: 0 }, { sharetime_success: '0' }].map((told) => {
    game.common.config.platformConfig = told;
    return config.sharetime_success;
  });
  // A missing time and the number 0 both give the usual 3000, so only the text can switch the
  // waiting off.
  expect(times).toEqual([3000, 3000, 0]);
});

it('asks for one share, then for two, unless the settings say otherwise', () => {
  const { engine, game } = new SteppedGame();
  Object.assign(game.common.sdk.Hack, { isStrongFission: () => true });
  const gate = gateOf(engine, game);
  // Counts so many shares, then tells whether a share is next and which entry of the stored list
  // is in turn.
  const turnAfter = (uses: number): unknown => {
    for (let i = 0; i < uses; i++) gate.addCycCnt('', true);
    const canShare = gate.canShare('');
    const { sharepointindex, sharepointlist } = JSON.parse(engine.storage.get('LOCS_SHARE_CYCINFOLIST')!).default;
    return [canShare, sharepointlist?.[sharepointindex]];
  };
  turnAfter(0);
  // The counts add up over the calls. After one share 102 is in turn, it stays for the second, and
  // the third finishes it and leads back to 101.
  expect([turnAfter(1), turnAfter(1), turnAfter(1)]).toEqual([
    [true, 102],
    [true, 102],
    [true, 101],
  ]);
});

it('takes turns between shares and videos, also after a new start', async () => {
  const storage = new MemoryStorage();
  const { game, gate } = await on('wx', { storage });
  const allow = (common: typeof game.common): void => {
    // The text before `>` is the key of the cycle, and the numbers after it are its turns.
    common.config._setPlatformConfig({ status: 1, level: '2', sharepointlist: 'default>101|202' });
    Object.assign(common.sdk.Hack, { isStrongFission: () => true });
  };
  allow(game.common);
  const turns = [gate.canShare()];
  gate.addCycCnt(undefined, true);
  turns.push(gate.canShare());
  gate.addCycCnt(undefined, false);
  turns.push(gate.canShare());
  // A new game on the same storage: only what was stored can carry the first half of the video
  // turn over.
  const again = await on('wx', { storage });
  allow(again.game.common);
  again.gate.addCycCnt(undefined, false);
  turns.push(again.gate.canShare());
  // One share ends the turn of 101. Then 202 takes two videos, one before the new start and one
  // after it, and a share is next again.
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

it('runs both calls of a request for the object of the second one, and invites without counting', () => {
  const { game } = new SteppedGame();
  const requests = new ShareRequests(game);
  const [first, second] = [{ heard: [] as unknown[] }, { heard: [] as unknown[] }];
  // A function and not an arrow, since the test is about which object it gets as `this`.
  const method = function (this: typeof first, ...told: unknown[]): void {
    this.heard.push(...told);
  };
  const request = requests.createShareInfo(
    3,
    '',
    null,
    { caller: first, method, param: [1] },
    { caller: second, method },
  );
  requests.invate(request);
  // The first call brings its 1 to the second object, so the first one hears nothing. The second
  // call has no parameters and adds nothing.
  expect([first.heard, second.heard, request.invate]).toEqual([[], [1], { invate: game.common.mpsdk.openid }]);
});

it('counts a watched video in the box, too', () => {
  const page = new TestHost();
  const stepped = new SteppedGame({ page });
  const { engine, game } = stepped;
  game.share.forceVideo({ shareid: 1, pay() {} });
  page.close();
  // The watched video is counted only after a while, so the clock passes 3 s before the storage is
  // read.
  stepped.wait(3100);
  expect(JSON.parse(engine.storage.get('LOCS_SHARE_CYCINFOLIST')!).default).toMatchObject({ count: 1, sharecount: 0 });
});

it('tells who asks the host itself for a video what became of it, once', async () => {
  const told: string[] = [];
  const answers = ['watched', 'closed', 'unplayable'].map((word) => () => void told.push(word));
  const page = new TestHost();
  const stepped = new SteppedGame({ page });
  hostCalls(stepped.engine, stepped.game)._showVideo(...answers);
  // The payment is still missing 2900 ms after the closing and there 200 ms later. The third
  // closing adds nothing in 3100 ms, as the two 'later' in a row show.
  for (const ms of [2900, 200, 3100]) {
    page.close();
    stepped.wait(ms);
    told.push('later');
  }
  const { adverts, engine, game } = await on('wx');
  for (const isEnded of [true, false]) {
    hostCalls(engine, game)._showVideo(...answers);
    adverts[0]!.tell('close', { isEnded });
    // On this host one step is enough for the answer, with no wait of 3 s.
    engine.step();
  }
  expect(told).toEqual(['later', 'watched', 'later', 'later', 'watched', 'closed']);
});

it('keeps room for a notch once the host can tell its screen', () => {
  const { platform } = new SteppedGame().game.common;
  // Throws at the first question only; later ones get the values below.
  const ask = vi.spyOn(platform.host, 'getSystemInfoSync').mockImplementationOnce(() => {
    throw new Error('not yet');
  });
  ask.mockReturnValue({ statusBarHeight: 20, screenHeight: 2000, screenWidth: 1000 });
  // The failed answer of 0 must not be kept, or the second reading would still leave no room for
  // the notch.
  expect([platform.phoneMarginTop, platform.phoneMarginTop]).toEqual([0, 60]);
});

it('asks for other adverts on each day of an account, as long as they are compared', () => {
  const { engine, game } = new SteppedGame({ settings });
  const units = [false, true].map((isTest) => advertUnits(game.common, isTest));
  game.common.mpsdk.account = { openid: 'a', unionid: 'a', createTime: engine.clock.now() };
  const { video } = LTV_TEST_LIST;
  // Reads the ids as they are now. The units themselves are kept, because the same object must
  // give another id later.
  const now = units.map(({ videoid }) => videoid);
  engine.clock.pass(40 * 86_400_000);
  engine.step();
  // Without the comparison the id is the one from the settings. With it the account's first day
  // gives `video_1`, and 40 days later it is `video_15`.
  expect([...now, units[1]!.videoid]).toEqual(['video', video.video_1, video.video_15]);
});

it('gives up a login that the Android shell never answers, so that the player can try again', async () => {
  const stepped = new SteppedGame();
  const { engine, game } = stepped;
  joinHost(engine, game, { nativeShell: { createClass: () => ({ call() {} }) } });
  // The expectation is attached before the time passes, so the rejection finds a handler when it
  // comes.
  const started = expect(game.common.init(start)).rejects.toThrow('timeout');
  stepped.wait(61_000);
  await started;
});

it('talks to the Android shell by named calls, and offers a share for a video', async () => {
  const calls: unknown[][] = [];
  const bridge = { call: (...call: unknown[]) => void calls.push(call) };
  const page: Record<string, unknown> = { nativeShell: { createClass: () => bridge } };
  const { engine, game } = new SteppedGame({ settings });
  joinHost(engine, game, page);
  const started = game.common.init(start);
  // The shell answers by calling a function on the page by its name, so that function has to be
  // there by then.
  const reply = (name: string, text: string): void => (page[name] as (text: string) => void)(text);
  reply('loginComplete', JSON.stringify({ openid: 'player' }));
  await started;
  const { host } = game.common.platform;
  // The second true is not passed on: the shell hears of one banner shown and one closed.
  for (const show of [true, true, false]) host.showBannerAd(show);
  let paid = 0;
  game.share.forceVideo({ shareid: 7, pay: () => paid++ });
  reply('shareComplete', 'done');
  // A repeated answer pays nothing more, and `paid` stays 1.
  reply('shareComplete', 'done');
  await soon();
  expect([calls.map(([name]) => name), paid, game.gameMgr.IsPause, engine.sound.muted]).toEqual([
    ['login', 'syncOpenid', 'showBannerAd', 'closeBannerAd', 'share'],
    1,
    false,
    false,
  ]);
});

it('has a picture to share drawn once by the shell, and nowhere else', async () => {
  const calls: unknown[][] = [];
  const page: Record<string, unknown> = {
    nativeShell: {
      createClass: () => ({
        call(name: string, text?: string) {
          calls.push([name, text]);
          // Says first that no picture is there, by an empty path, and then names the one it has
          // made. Both answers come within the call itself, before it returns.
          const [answer, path] =
            name === 'getShareImagePath' ? ['shareImagePath', ''] : ['createShareImageComplete', 'a'];
          (page[answer] as ((path: string) => void) | undefined)?.(path);
        },
      }),
    },
  };
  const { engine, game } = new SteppedGame();
  const shell = shellCalls(game.common);
  // No shell has been joined yet, so this does nothing, and asking for the picture's path is
  // refused.
  await shell.initShareImage();
  await expect(shell.getShareImagePath()).rejects.toThrow();
  joinHost(engine, game, page);
  await shell.initShareImage();
  expect(calls).toEqual([
    ['getShareImagePath', undefined],
    ['createShareImage', '{"name":"玩家","photo":"","url":""}'],
  ]);
});
