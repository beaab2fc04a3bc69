/*
 * Runs the game on its channels from login to play, with a kit, a server and a host that are all
 * made up here. `playOn` builds them, lets `playOnChannel` start the page, clears away what opened
 * at the start and returns the opened page with two records: `calls` for the kit and `asked` for
 * web requests. The tests then tap buttons, step the engine and pass time on its clock by hand,
 * and compare the records and the player's data. Steps come after each action because pages and
 * buttons change only as the engine advances.
 */
import { expect, it } from 'vitest';
import type { Button } from '#engine/controls/button';
import type { Screens } from '#engine/screens/screens';
import { MemoryStorage } from '#engine/seams/storage';
import type { SilentSound } from '#engine/sound/silent-sound';
import { Setting } from '../../tables/game-value';
import { openedPage } from '../../testing/opened-page';
import { Analytics } from '../analytics';
import type { GSRequest } from './gs-http';
import type { Kds } from './kds';
import type { KdsStart } from './kds-config';
import { DebugPlatform } from './platform';
import { playerOf, playOnChannel } from './play-on-channel';
import { QttPlatform } from './qtt';
import { UcPlatform } from './uc';

const taught = { GameOnEnterGuide_Step: 99, sunsday: 1, PrivilegeGuide: 1 };
/**
 * Both the local record and the server's answer are built from this. Equal save counts leave the
 * local one in place, so a test that wants the server's must pass a `saveCount` above 3.
 */
const stored = { customData: taught, star: 7, money2: 90, highestTank: 9, saveCount: 3 };
/**
 * Ids from unit0 to unit31, so that channels which sell videos by point find one for the points
 * used here.
 */
const units = Object.fromEntries(Array.from({ length: 32 }, (_, at) => [at, `unit${at}`]));

/** Starts the game on a channel whose servers and host answer at once. */
async function playOn(GameChannel: number, platform = new DebugPlatform(), server: object = {}) {
  // `calls` starts with the channel's name from `init` and goes on with videos and banners.
  // `asked` holds each request in full.
  const calls: string[] = [];
  const asked: GSRequest[] = [];
  const kit: Kds & KdsStart = {
    init: ({ channelName }, done) => {
      calls.push(channelName);
      done();
    },
    // Runs the handler at once, so nothing waits for an event from the kit.
    onEvent: (_name, _kind, _event, run) => run(),
    getBlack: () => 2,
    checkShow: () => false,
    // Only notes the position and never answers, so no reward in these tests can come from a video
    // of this kit.
    showVideo: (position) => void calls.push(`video ${position}`),
    showBanner: () => void calls.push('banner'),
    closeBanner: () => {},
    showInter: () => {},
    loadNative: () => {},
    reportNativeShow: () => {},
    reportNativeClick: () => {},
  };
  // The portal's platform is its own kit. `calls` stays empty there, and a test has to look at
  // what the portal was told.
  const kds = platform instanceof QttPlatform ? platform : kit;
  const answers: Readonly<Record<string, object>> = {
    get_pre_domain: { code: 0, pre_domain: 'https://game/' },
    channel_login: { uid: 1, token: 'secret', chan_user: 'who', x: 1 },
    load_game: { data: JSON.stringify({ ...stored, ...server }) },
    list: { imghead: '', turnlist: { 1: [{ name: '一' }], 4: [{ name: '二' }] } },
  };
  const settings = {
    GamePlatformServerURL: 'https://platform/get_pre_domain',
    DownloadURL: '',
    CPAHtURL: 'https://others/list',
    units: { Video_ids: units },
    ids: { gameId: 'tanks' },
  };
  const to = new Analytics();
  // The same player goes to the page and to the channel, as `Channel` demands.
  const player = playerOf(GameChannel, kds, settings, to);
  const storage = new MemoryStorage({ Quimb_Save100: JSON.stringify(stored) });
  const opened = await openedPage({ storage }, undefined, {
    player,
    start: async (page, engine) => {
      await playOnChannel(engine, page, {
        GameChannel,
        platform,
        kds,
        player,
        to,
        settings,
        readPicture: async () => undefined,
        transport: async (request) => {
          asked.push(request);
          return JSON.stringify(answers[request.url.split('/').at(-1)!] ?? {});
        },
        fetch: async () => new Uint8Array(),
      });
    },
  });
  const { engine, game } = opened;
  engine.drive.step(60);
  // Dialogs that opened by themselves would lie over the page that a test opens.
  for (const screen of (opened.page.classes.Screens as Screens).in('dialog'))
    (screen as { CloseUI?(): void }).CloseUI?.();
  // A paused field keeps the battle from changing the player's numbers between two checks.
  game.field.pause = true;
  // Keeps the channel's name and drops the adverts of the start, so tests count only what they
  // cause.
  calls.splice(1);
  // Fails with the button's name if there is none to tap, then gives pages time to open or close.
  const tap = (name: string): void => {
    expect(engine.drive.tap(name), name).toBe(true);
    engine.drive.step(30);
  };
  return { ...opened, asked, calls, tap, to };
}

// Channel, the name its kit is started with, and the display parts expected, in the order of `all`
// below.
it.each([
  [2, 'zeze', []],
  [3, 'qq', ['btnLadder', 'btnMoreGame']],
  [4, 'oppo', ['name0']],
  [5, 'baidu', ['name0']],
  [6, 'wx', ['btnLadder', 'name0']],
  [7, 'toutiao', ['btnMoreGame', 'btnBulletScreen', 'btnToutiao']],
  [8, 'uc', []],
] as const)('starts on channel %i with what its host has', async (channel, name, has) => {
  // The server's copy has 9 saves against 3 here, so it wins and its 77 stars must be in the game.
  const { calls, engine, game } = await playOn(channel, undefined, { star: 77, saveCount: 9 });
  expect([calls[0], game.data.role.star, game.data.role.downloadVer]).toEqual([name, 77, 'ver_012']);
  const all = ['btnLadder', 'btnMoreGame', 'name0', 'btnBulletScreen', 'btnToutiao'];
  expect(all.filter((part) => engine.drive.find(part))).toEqual(has);
  game.ui.UIBank.Show();
  engine.drive.step(30);
  // Only channel 4 hands its promotion to the page adverts. Channel 5 shows `name0` in the display
  // but gets no list within the bank.
  expect(engine.drive.find('l5')?.text).toBe(channel === 4 ? '二' : undefined);
});

// Point 12 has an id and point 30 an empty one. Channel 2 sells by point, so 30 never reaches the
// kit. Channels 5 and 9 get no table of units and ask for both points without an id.
it('wants an id for videos only where each point has one', () => {
  const settings = {
    GamePlatformServerURL: '',
    DownloadURL: '',
    CPAHtURL: '',
    units: { Video_ids: { 12: 'unit12', 30: '' } },
    ids: { gameId: 'tanks' },
  };
  const askedOn = (GameChannel: number): unknown[] => {
    const asked: unknown[] = [];
    const kds = { showVideo: (at: number, _: unknown, unit?: string) => void asked.push([at, unit]) } as Kds;
    const player = playerOf(GameChannel, kds, settings, new Analytics());
    for (const at of [12, 30]) {
      player.video_adPoint = at;
      player.play(() => {});
    }
    return asked;
  };
  const plain = [
    [12, undefined],
    [30, undefined],
  ];
  expect([2, 5, 9].map(askedOn)).toEqual([[[12, 'unit12']], plain, plain]);
});

it('pays a share as the player comes back, and sends a copy of what is saved', async () => {
  const shared: string[] = [];
  const platform = new DebugPlatform();
  platform.shareAppMessage = (title) => void shared.push(title);
  const { asked, engine, game, page, tap } = await playOn(3, platform);
  game.ui.UIBuyDiamond.Show();
  engine.drive.step(30);
  tap('btnVideo');
  // The share pays when the player returns, judged by the time away, so the clock has to move
  // before `comeBack`.
  engine.clock.pass(3000);
  page.comeBack();
  expect([shared.length, game.data.role.star > stored.star]).toEqual([1, true]);
  game.data.SaveGame();
  // The record is written and the request sent behind promises, so steps alone are not enough: the
  // next line lets those settle.
  engine.drive.step(2);
  await new Promise(setImmediate);
  const copy = asked.find(({ url }) => url === 'https://game/save_game')!;
  expect(JSON.parse(copy.values.data!)).toMatchObject({ star: game.data.role.star });
});

it('takes a film for a video, once however often the host says that it was shared', async () => {
  const platform = new DebugPlatform();
  // Holds the host's callback, so the test decides when, and how often, the film counts as shared.
  let shared = (): void => {};
  platform.ToutiaoStopRecord = (stopped) => stopped();
  platform.ToutiaoShare = (done) => {
    shared = done;
  };
  const { calls, engine, game, tap, to } = await playOn(7, platform);
  game.ui.UIBuyDiamond.Show();
  engine.drive.step(30);
  tap('btnVideo');
  // The second call must change nothing: one count, one event, and no video in `calls`.
  for (let time = 0; time < 2; time++) shared();
  expect([game.data.GetRefreshData('toutiao_buyDiamondCount'), calls]).toEqual([1, ['toutiao', 'banner']]);

  expect(to.last.filter(({ event }) => event === 'assist_action')).toHaveLength(1);

  const { data, dungeons } = game;
  // Three fights use up the day: the page says 3/3, then 2/3, then 1/3. After each one the end
  // page offers the share.
  for (let fight = 0; fight < 3; fight++) {
    game.ui.UIDungeon.Show();
    expect(engine.drive.find('lCount')?.text).toBe(`挑战次数 ${3 - fight}/3`);
    dungeons.choose(1);
    engine.drive.step(90);
    expect(dungeons.fight).toBeDefined();
    dungeons.leave();
    engine.drive.step(90);
    expect(engine.drive.find('btnToutiaoShare')?.text).toBe('分享+10');
  }
  // The fourth try starts no fight. It brings up a page whose OK button asks for a video, at point
  // 23.
  dungeons.choose(1);
  engine.drive.step(90);
  expect([dungeons.fight, data.GetDungeonCountToday()]).toEqual([undefined, 0]);
  tap('btnOK');
  // The first two entries were compared above.
  expect(calls.slice(2)).toEqual(['banner', 'video 23']);
});

it('shows on a button whether a share, a film or a video pays', async () => {
  const { engine, game } = await playOn(7);
  const { data, ui } = game;
  const skin = (): string | undefined => (engine.stage.root.getChildByLabel('btnVideo', true) as Button | null)?.skin;
  ui.UIBuyDiamond.Show();
  engine.drive.step(2);
  const before = skin();
  // Written straight into the day's count while the page stays open: four films used up turn the
  // button back to a video.
  data.SetRefreshData('toutiao_buyDiamondCount', 4);
  engine.drive.step(2);
  expect([before, skin()]).toEqual(['share', 'video']);
  ui.UIFlyBoxReward.ShowBoxReward();
  engine.drive.step(2);
  expect(engine.drive.find('toggle')?.text).toBe('录屏分享后领取');
});

it.each([
  [true, 'proof'],
  [false, ''],
])('takes the login of a host that asks nobody for one (logged in: %s)', async (isLoggedIn, token) => {
  // `login` would give a proof in both rows, so the second shows that it counts only if `isLogin`
  // says yes.
  const uc = { isLogin: async () => isLoggedIn, login: async () => ({ code: 'proof' }) };
  const { asked } = await playOn(8, new UcPlatform(uc));
  const { values } = asked.find(({ url }) => url === 'https://game/channel_login')!;
  expect(values).toMatchObject({ token, scene: '0', query: 'uc' });
});

it('changes on some channels what happens in the game', async () => {
  const platform = new DebugPlatform();
  const wx = await playOn(6, platform);
  const sound = wx.engine.sound as SilentSound;
  expect([sound.track, wx.game.data.GameValue(Setting.bulletBounces)]).toEqual([undefined, 2]);
  const fly = (): void => {
    wx.game.flyBox.isFlying = true;
    wx.game.flyBox.OnClick();
    wx.engine.drive.step(30);
  };
  const { data } = wx.game;
  // The time left before the share and after it. A share adds a minute: 0 becomes 60,000, while
  // 1,770,000 would become 1,830,000 and is cut to 1,800,000.
  for (const [left, then] of [
    [0, 60_000],
    // Half an hour is the most.
    [1_770_000, 1_800_000],
  ] as const) {
    data.SetRefreshData('wxFlyBoxReward', 0);
    fly();
    wx.tap('btnOK');
    wx.engine.clock.pass(3000);
    // `spdUpTick` is a point on the clock, so it is set after the 3000 ms have passed; set
    // earlier, the time left would be shorter by as much.
    data.role.spdUpTick = wx.engine.clock.now() + left;
    wx.page.comeBack();
    expect([data.GetSpdUpDuration(), data.GetRefreshData('wxFlyBoxReward')]).toEqual([then, 1]);
  }
  // The share for the day is spent now, so the box opens one of its usual pages.
  fly();
  expect(wx.engine.drive.find('btnStar') ?? wx.engine.drive.find('toggle')).not.toBeNull();

  const { engine, game } = await playOn(2);
  const opened = [];
  // Danger comes at the start, 50 seconds later and 20 after that. The offer opens the first time,
  // is held back at 50 and is there again at 70.
  for (const wait of [0, 50_000, 20_000]) {
    engine.clock.pass(wait);
    for (const inDanger of [true, false]) {
      game.field.waves.inDanger = inDanger;
      engine.drive.step(2);
    }
    opened.push(engine.drive.find('btnVideoFree') !== null);
    // Tapped without a check, since in the second round there is no page to leave.
    engine.drive.tap('btnBack');
    engine.drive.step(30);
  }
  expect(opened).toEqual([true, false, true]);
});

it('tells the portal how far the player is, and has its videos', async () => {
  const reports: unknown[] = [];
  const portal = {
    showVideo: (answer: (result: number) => void, { index }: { readonly index: number }) => {
      reports.push(index);
      answer(1);
    },
    showBanner: () => void reports.push('banner'),
    hideBanner: () => {},
    reportData: ({ type, user_level }: Readonly<Record<string, unknown>>) => void reports.push(user_level ?? type),
  };
  const settings = { app_id: 'tanks', game_name: '坦克小队' };
  // The ticket itself contains an equals sign, which must survive: the token becomes the platform,
  // a bar and the whole ticket, p|a=b.
  const platform = new QttPlatform(Promise.resolve(portal), '?ticket=a=b&platform=p', settings);
  const { asked, engine, game, tap } = await playOn(9, platform);
  expect(asked.find(({ url }) => url.endsWith('channel_login'))!.values).toMatchObject({
    token: 'p|a=b',
    query: 'qtt',
  });
  game.data.role.exp = 1e9;
  game.ranks.RankUp();
  game.ui.UIBank.Show();
  engine.drive.step(30);
  tap('btnVideo');
  // The portal is behind a promise, so its calls arrive only after a turn of the event loop.
  await new Promise(setImmediate);
  expect(reports).toEqual(['ready', 'login', 'load', 'start', 'banner', 2, 'banner', 19]);
  // The record began with 90 here. The portal answered the video with 1, so the bank has paid out
  // and is empty.
  expect(game.data.role.money2).toBe(0);
});
