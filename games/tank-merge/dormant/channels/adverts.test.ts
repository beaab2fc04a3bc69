/*
 * Checks what the game asks of an advert kit on different channels, and what it reports and pays
 * for the answers. Tests of whole pages go through `onChannel`, which opens a saved game with
 * `PageAdverts` attached to a recording kit; the others build a single class on small stubs. Time
 * is moved by hand, so limits can be tried to the millisecond. Several tests empty the recorded
 * lists between steps, so that an expectation covers only what came since.
 */
import { expect, it } from 'vitest';
import type { Screens } from '#engine/screens/screens';
import { MemoryStorage } from '#engine/seams/storage';
import { SetClock } from '#engine/seams/wall-clock';
import { Timers } from '#engine/time/timers';
import type { MainData } from '../../player/main-data';
import { openedPage } from '../../testing/opened-page';
import { pageStates } from '../../testing/page-states';
import { Adverts } from './adverts';
import { addToDisplay } from './display';
import { GSHttp } from './gs-http';
import { giveHealthTips } from './health-tips';
import { type Kds, KitPlayer, type NativeAdvert } from './kds';
import { PageAdverts } from './page-adverts';
import { type HtsData, Promotion, UIHts, UIHts_Top } from './promotion';
import { Recorder } from './recorder';
import { Shares } from './share';

const advert: NativeAdvert = { title: '别的游戏', desc: '好玩', icon: '', imgUrlList: [], iconUrlList: [] };
const log = { note() {}, error() {} };
/**
 * Telling words instead of real ids, so that an expectation shows which of them was picked.
 */
const natives = {
  videoChangeNative_id: 'for a video',
  bannerChangeNative_id: 'on a page',
  bannerChangeNative_id1: 'for a banner',
  nativeId: 'page',
};

/** The game on another channel, with an advert kit that writes down what it is asked and answers at once. */
async function onChannel(
  GameChannel: number,
  { level = 1, result = '', hasUnits = true, hasNatives = true, highestTank = 9 } = {},
) {
  // Shared by all stubs of the kit, so that the order among banners, videos and native adverts can
  // be checked as well.
  const calls: string[] = [];
  const kds: Kds = {
    getBlack: () => level,
    checkShow: (position) => {
      calls.push(`native ${position}`);
      return true;
    },
    // The unit is checked inside the stub, at the moment of the call. `result` is answered before
    // the call returns: empty for a watched video, otherwise the reason why it was not.
    showVideo: (position, answer, unit) => {
      calls.push(`video ${position}`);
      expect(unit).toBe(hasUnits ? `unit${position}` : undefined);
      answer(result);
    },
    showBanner: () => void calls.push('banner'),
    closeBanner: () => void calls.push('no banner'),
    showInter: (position) => void calls.push(`inter ${position}`),
    // The failing branch reads `adverts`, a constant that is set further down, so nothing may be
    // loaded before `PageAdverts` has been built.
    loadNative: (answer) => {
      if (hasNatives) answer({ adList: [advert] });
      else adverts.nativeOnError();
    },
    reportNativeShow: () => void calls.push('seen'),
    reportNativeClick: () => void calls.push('clicked'),
  };
  // Point 13 has none.
  const Video_ids = Object.fromEntries(Array.from({ length: 32 }, (_, at) => [at, at === 13 ? '' : `unit${at}`]));
  // Without `hasUnits` the whole table is absent and the kit is asked with an undefined unit. That
  // is a different case from point 13, whose id is there but empty and for which no video is
  // asked.
  const units = { ...(hasUnits && { Video_ids }), ...natives, interAd: { 2: 'inter2', 6: 'inter6' } };
  const events: string[] = [];
  const TaTrack = (event: string, { playRet }: Readonly<Record<string, unknown>>): void =>
    void events.push(playRet === undefined ? event : `${event} ${playRet}`);
  const player = new KitPlayer(kds, units, TaTrack);
  const customData = { GameOnEnterGuide_Step: 99, sunsday: 1 };
  // Later sums start from these values: 10 stars grow to 40 in the film test, and `money2` falls
  // from 90 to 0 when the bank pays out.
  const storage = new MemoryStorage({
    Quimb_Save100: JSON.stringify({ customData, star: 10, highestTank, money2: 90 }),
  });
  const opened = await openedPage({ storage }, undefined, { player });
  const { engine, game, page } = opened;
  const tips: string[] = [];
  // Tips are collected here instead of being drawn.
  Object.assign(game.ui, { UIPopTips: { ShowTips: (text: string) => tips.push(text) } });
  const shares: string[] = [];
  const sharing = new Shares(engine.clock, game.data, game.ui, (title) => void shares.push(title));
  const screens = page.classes.Screens as Screens;
  // The table test changes `GameChannel` on this very object after the game has opened, so the
  // adverts must read it at each request. Only channel 3 gets shares; elsewhere the key is left
  // out.
  const needs = { GameChannel, kds, units, player, TaTrack, ...(GameChannel === 3 && { shares: sharing }) };
  const { adverts } = new PageAdverts({ engine, game, screens }, needs);
  game.field.pause = true;
  engine.drive.step(30);
  // Fails when there is nothing to hit. Where a button may rightly be missing, the tests call
  // `engine.drive.tap` themselves and ignore its answer.
  const tap = (name: string): void => {
    expect(engine.drive.tap(name), name).toBe(true);
    engine.drive.step(30);
  };
  return { ...opened, TaTrack, calls, events, needs, screens, shares, sharing, tap, tips };
}

/**
 * A banner and nothing else. In the table below, the first column is channel 2: `rank` asks for a
 * banner and native 6 there, for nothing on channel 3 and for inter 6 on channel 7.
 */
const b = 'banner';
/** What each page asks of the kit on channels 2 to 9. */
const table: Readonly<Partial<Record<keyof typeof pageStates, readonly string[]>>> = {
  rank: ['banner native 6', '', 'native 6', '', '', 'inter 6', '', ''],
  'new plant': ['native 7 inter 32', b, 'native 32', '', '', b, '', b],
  sale: ['banner native 5', '', b, '', '', '', '', b],
  question: ['', b, '', '', '', '', '', ''],
  shop: ['native 8', '', 'native 8', '', '', '', '', ''],
  'piggy bank': ['banner native 8', b, 'native 8', b, '', b, '', b],
  'no sunshine': [b, '', b, '', '', '', '', b],
  diamonds: [b, b, '', b, '', b, '', b],
  'free upgrade': [b, b, b, b, b, b, '', b],
  'speed-up': ['banner native 7', b, 'native 7', b, '', b, '', b],
  'auto-merge': ['banner native 7', b, b, b, '', b, '', b],
  'offline reward': ['native 7', b, 'native 7', b, '', b, '', b],
  'sign-in': [b, b, '', '', b, '', '', b],
  'advert box': [b, b, b, b, '', b, '', b],
  'flying box': ['native 8', b, 'native 8', b, '', b, '', b],
  bosses: ['native 3', '', 'native 8', '', '', '', '', ''],
  'bosses beaten': ['banner native 2', b, 'native 2', b, '', 'banner inter 2', '', b],
  settings: [b, '', b, '', '', '', '', b],
  tasks: ['native 28', '', 'native 28', '', '', '', '', ''],
  'achievement taken': [b, '', b, '', '', '', '', ''],
  wheel: ['banner native 8', b, 'native 8', b, b, b, '', b],
  'gift bags': ['', '', '', '', '', '', '', ''],
};

it('asks the advert kit of each channel for what its pages want', async () => {
  // The highest plant and the plant put on the field are there for page states that need them.
  const { calls, engine, errors, game, needs, screens } = await onChannel(10, { highestTank: 12 });
  game.field.CreateTank(7, 3);
  const asked: Record<string, string[]> = {};
  for (const name of Object.keys(table)) {
    needs.GameChannel = 10;
    calls.length = 0;
    // The page is opened once on channel 10, where no advert may be asked for, and the same page
    // is then shown again on channels 2 to 9.
    pageStates[name]!(game);
    const page = screens.in('dialog').at(-1)!;
    expect(calls, name).toEqual([]);
    asked[name] = [2, 3, 4, 5, 6, 7, 8, 9].map((channel) => {
      for (const open of screens.in('dialog')) screens.hide(open);
      // Longer than the pauses between adverts, so that what one channel showed does not hold back
      // the next.
      engine.clock.pass(61_000);
      needs.GameChannel = channel;
      // Emptied after the pages are hidden and just before the show, so that calls made by hiding
      // do not count.
      calls.length = 0;
      screens.show(page, 'dialog');
      return calls.filter((call) => call !== 'seen').join(' ');
    });
    // Pages are dropped rather than hidden here, so that the next state starts without any dialog.
    engine.drive.step(2);
    for (const open of screens.in('dialog')) screens.drop(open);
  }
  expect(errors).toEqual([]);
  expect(asked).toEqual(table);
});

it('covers the game the later the freer the kit is, and lets nobody hit a banner for the way out', async () => {
  const seen: unknown[] = [];
  for (const level of [0, 1, 2, 3]) {
    const { calls, engine, game } = await onChannel(7, { level });
    game.data.role.exp = 1e9;
    // Sixty steps make a second, so 750 ms are 45 steps. `splice(0)` hands over the calls and
    // empties the list in one go.
    const after = (ms: number): string[] => {
      engine.drive.step((ms * 60) / 1000);
      return calls.splice(0);
    };
    game.ui.UIRank.Show();
    // The windows end 100, 850 and 1050 ms after the page is shown. The higher the level, the
    // later the window in which the interstitial comes, and at level 0 there is none.
    seen.push([after(100), after(750), after(200)]);
    engine.drive.tap('btnRankUp');
    // Up to level 2 the banner and the reward button are there from the start. At level 3 the
    // button is missing at first and the banner comes only in the second window.
    seen.push([after(100), engine.drive.find('btnGetReward') !== null, after(1500)]);
  }
  // Two rows for each level: first the rank page, then the page with the reward.
  expect(seen).toEqual([
    [[], [], []],
    [['banner'], true, []],
    [['inter 6'], [], []],
    [['banner'], true, []],
    [[], ['inter 6'], []],
    [['banner'], true, []],
    [[], [], ['inter 6']],
    [[], false, ['banner']],
  ]);
});

// The columns are the kit's answer, the event that is tracked, the gain in the `Task_3` count and
// the tips shown. A video closed early still counts for the task, though it pays nothing; one that
// was not there does neither.
it.each([
  ['watched', '', 'AdsPlayRet 0', 1, []],
  ['closed early', 'closed', 'AdsPlayRet 1', 1, []],
  ['none there', 'noAd', 'AdsPlayRet -1', 0, ['暂时没有广告']],
] as const)('pays a video of the kit only when it was watched: %s', async (_, result, told, counted, said) => {
  const { calls, engine, events, game, tap, tips } = await onChannel(5, { result, hasUnits: false });
  engine.clock.pass(3000);
  game.ui.UISpdUp.Show();
  engine.drive.step(60);
  tap('btnVideoFree');
  expect(calls).toContain('video 13');
  expect([events.at(-1), tips]).toEqual([told, said]);
  expect([game.data.GetSpdUpDuration() > 0, game.data.GetRefreshData('Task_3')]).toEqual([result === '', counted]);
  // Game time runs again only after the paid video; in the other two cases it is still paused.
  expect(game.time._pause).toBe(result !== '');
});

it('tells the videos of the two gift bags apart while both are there', async () => {
  // Closing the videos early pays out neither bag, so the second button is still there to be
  // tapped after the first.
  const { calls, game, engine, tap } = await onChannel(5, { result: 'closed' });
  engine.clock.pass(3000);
  game.ui.UIActiveBag.Show();
  engine.drive.step(60);
  for (const bag of ['btnEliteBagVideo', 'btnLuckyBagVideo']) tap(bag);
  expect(calls.filter((call) => call.startsWith('video'))).toEqual(['video 30', 'video 29']);
});

it('ends a request that no video belongs to', async () => {
  // The speed-up button asks for point 13, whose unit is empty. The request must still end: one
  // tip is shown and the lock is released, as a lock left set would hold back later videos.
  const { calls, engine, game, tap, tips } = await onChannel(2);
  game.ui.UISpdUp.Show();
  engine.drive.step(60);
  tap('btnVideoFree');
  expect([calls.filter((call) => call.startsWith('video')), game.ads._VideoADLock, tips.length]).toEqual([
    [],
    false,
    1,
  ]);
});

it('has other adverts for those that fail', async () => {
  // The kit has no video for point 19, so a native advert for the same point takes its place. That
  // `money2` drops to 0 shows that the substitute pays too.
  const oppo = await onChannel(4, { result: 'noAd' });
  oppo.game.ui.UIBank.Show();
  oppo.engine.drive.step(60);
  oppo.calls.length = 0;
  oppo.tap('btnVideo');
  expect([oppo.calls.slice(0, 3), oppo.game.data.role.money2]).toEqual([['video 19', 'native 19', 'seen'], 0]);

  // With native adverts, channel 2 asks for a banner and native 6 on this page. When the native
  // one fails, an interstitial for the same point follows.
  const vivo = await onChannel(2, { hasNatives: false });
  vivo.game.ui.UIRank.Show();
  expect(vivo.calls).toEqual(['banner', 'native 6', 'inter 6']);
});

// The columns are the place, the id the kit is asked for, and the id in the report of the shown
// advert. `undefined` means that showing it is not reported at all, as for the strip.
it.each([
  ['video', 'for a video', 'for a video'],
  ['strip', 'on a page', undefined],
  ['fight', 'on a page', 'on a page'],
  ['page', 'on a page', 'page'],
  ['banner', 'for a banner', 'for a banner'],
] as const)('asks for a native advert and reports it by the ids of its place: %s', (place, unit, told) => {
  // Ids given to `loadNative` and the values of tracked fields land in one list, in the order in
  // which they happen.
  const calls: unknown[] = [];
  const TaTrack = (_event: string, fields: object): void => void calls.push(...Object.values(fields));
  let has = true;
  const kds = {
    checkShow: () => true,
    loadNative: (answer: (loaded: object) => void, id: string) => {
      calls.push(id);
      if (has) answer({ adList: [advert] });
    },
  } as unknown as Kds;
  const ask = (GameChannel: number): unknown[] => {
    const adverts = new Adverts({ clock: new SetClock(0), log }, {} as MainData, {
      GameChannel,
      kds,
      units: natives,
      TaTrack,
    });
    adverts.ShowNative(place, 9, () => {});
    // The stub stays silent when it has nothing, so the failure has to be passed on by hand, after
    // the request.
    if (!has) adverts.nativeOnError();
    return calls.splice(0);
  };
  // For `page` the two ids differ: the kit is asked for 'on a page', but the report names 'page'.
  expect(ask(2)).toEqual([unit, 1, unit, ...(told ? [told, 0, 1] : [])]);
  has = false;
  // A failure is reported with -1 on channel 2 and not reported on channel 4.
  expect([ask(2), ask(4)]).toEqual([
    [unit, 1, unit, unit, -1, 1],
    [unit, 1, unit],
  ]);
});

it('keeps the distance between adverts that each channel wants', () => {
  const clock = new SetClock(0);
  const daily: Record<string, number> = {};
  const data = {
    GetRefreshData: (key: string) => daily[key] ?? 0,
    AddRefreshDataValue: (key: string, by: number) => {
      daily[key] = (daily[key] ?? 0) + by;
    },
  };
  let shown = 0;
  let isAllowed = true;
  // One counter serves banners and native adverts, as no request here leads to both.
  const count = () => void shown++;
  const kds = { checkShow: () => isAllowed, showBanner: count, loadNative: count } as unknown as Kds;
  const on = (GameChannel: number, app?: string) =>
    new Adverts({ clock, log }, data, { GameChannel, kds, app, units: natives, TaTrack: () => {} });
  /** How many come when they are asked for after each of these pauses. */
  const after = (ask: () => void, ...pauses: number[]): number[] =>
    pauses.map((ms) => {
      // The pause comes before the request, and the counter is reset in between, so each number
      // belongs to one request.
      clock.pass(ms);
      shown = 0;
      ask();
      return shown;
    });
  const banner = (adverts: Adverts) => () => adverts.ShowBannerAd();
  // Exactly 15 s is still too soon and one millisecond more is enough. The refused request in
  // between does not start the wait again, or the third would fail too.
  expect(after(banner(on(2)), 0, 15_000, 1)).toEqual([1, 0, 1]);
  // Channel 5 holds back even its first banner for 5 s. They count from when `Adverts` is built,
  // as the shared clock has already moved on by 15 s.
  expect(after(banner(on(5)), 5000, 1)).toEqual([0, 1]);
  expect([...after(banner(on(7)), 0), ...after(banner(on(7, 'douyin')), 0), ...after(banner(on(8)), 0)]).toEqual([
    1, 0, 0,
  ]);

  const oppo = on(4);
  const page = () => oppo.ShowNativePage(6, () => {});
  isAllowed = false;
  // A request that the kit does not allow must not use up the day's number, so the counter is not
  // even created.
  expect([after(page, 0), daily.oppoInterCount]).toEqual([[0], undefined]);
  isAllowed = true;
  // Channel 4 wants 60 s between the first six pages: 59 999 ms fails and one more passes. After
  // the sixth, 30 s is enough. The eighth is the last of the day, so even 90 s later nothing
  // comes.
  expect(after(page, 0, 59_999, 1, 60_000, 60_000, 60_000, 60_000, 29_999, 1, 30_000, 90_000)).toEqual([
    1, 0, 1, 1, 1, 1, 1, 0, 1, 1, 0,
  ]);
});

it('calls only a click a click, and asks for no more native banners than players want', async () => {
  const { calls, engine, game, tap } = await onChannel(4, { level: 2 });
  for (let time = 0; time < 6; time++) {
    game.ui.UISetting.Show();
    engine.drive.step(30);
    // The first five rounds have a native banner with a button to close it. The sixth has none, so
    // only the way back is tapped.
    if (time < 5) tap('btnClose');
    tap('btnBack');
  }
  // Closing a banner must not be reported as a click, and the day's count stops at five.
  expect([calls.filter((call) => call === 'seen').length, calls.includes('clicked')]).toEqual([5, false]);
  expect(game.data.GetRefreshData('oppoNativeBannerCount')).toBe(5);

  calls.length = 0;
  game.ui.UIRank.Show();
  engine.drive.step(30);
  tap('btnAD');
  expect(calls).toEqual(['native 6', 'seen', 'clicked']);
  // After a click, showing the page again asks for a new native advert.
  game.ui.UIRank.Show();
  expect(calls.slice(3)).toEqual(['native 6']);
});

it('pays a share when the player was away for three seconds, the first of a day, too', async () => {
  const { calls, engine, game, shares, sharing, tap } = await onChannel(3);
  const { role } = game.data;
  game.ui.UIBuyDiamond.Show();
  engine.drive.step(30);
  const share = (ms: number): void => {
    tap('btnVideo');
    engine.clock.pass(ms);
    // Stands for the return to the game, after the time that has just passed.
    sharing.ShareCallBack();
    engine.drive.step(30);
    engine.drive.tap('btnOK');
    engine.drive.step(30);
  };
  const { star } = role;
  // Away for 2.4 s: the share was opened, so it is in the list, but no star is paid.
  share(2400);
  expect([shares.length, role.star]).toEqual([1, star]);
  share(3000);
  const first = role.star;
  expect(first).toBeGreaterThan(star);
  share(3000);
  expect(calls).not.toContain('video 22');
  // After two paid shares the same button asks for a video, so the list of shares stays at three.
  tap('btnVideo');
  expect([shares.length, calls.includes('video 22'), role.star > first]).toEqual([3, true, true]);
});

it('shows other games side by side, moves on, and opens the one that is tapped', async () => {
  const { engine } = await openedPage();
  const opened: unknown[][] = [];
  const told: unknown[] = [];
  // Months count from 0, so this is 5 October 2026, 07:03. The list is asked for with
  // '2610050703', two digits each for year, month, day, hour and minute.
  const promotion = new Promotion(
    { now: () => new Date(2026, 9, 5, 7, 3).getTime() },
    (_, fields) => void told.push(fields.Jump_click),
    async (...where) => {
      opened.push(where);
      // One game refuses to open, to show that a rejected promise does not stop the next tap from
      // working.
      if (where[0] === 'b') throw new Error('refused');
    },
  );
  const game = (app_id: string) =>
    ({ app_id, name: app_id, image_url: `${app_id}.png`, path: '/', image_id: '1' }) as HtsData;
  const list = {
    imghead: 'https://img/',
    turnlist: { 1: [game('x'), game('y')], 6: [game('a'), game('b'), game('c')] },
  };
  const asked: string[] = [];
  const http = new GSHttp(engine, async ({ values }) => {
    asked.push(values.v!);
    return JSON.stringify(list);
  });
  await promotion.NewHtInit(http, 'list');
  // The picture's address is joined from the list's `imghead` and the entry's own file name.
  expect([asked, promotion.list(6)[0]!.image_url]).toEqual([['2610050703'], 'https://img/a.png']);
  const strip = new UIHts_Top(engine, promotion, 6);
  const icon = new UIHts(engine, promotion);
  // The strip has more places than the three games of its list, so it starts over: place 3 shows
  // 'a' again. The icon takes its games from list 1.
  const seen = () => [strip.l0.text, strip.l2.text, strip.l3.text, icon.name0.text];
  expect(seen()).toEqual(['a', 'c', 'a', 'x']);
  // A little over two seconds of steps moves strip and icon on by one game; the icon's next game
  // is 'y'.
  engine.drive.step(121);
  expect(seen()).toEqual(['b', 'a', 'b', 'y']);
  engine.stage.root.addChild(strip);
  engine.drive.tap('g0');
  engine.drive.tap('g1');
  engine.drive.step(5);
  // Lets the promises of both taps settle, the refused one included, before the reports are
  // compared.
  await new Promise(setImmediate);
  expect(opened).toEqual([
    ['b', '/'],
    ['c', '/'],
  ]);
  expect(told).toEqual([0, 1]);
});

it('films the game, and pays for a film that was shared three times a day', async () => {
  const { TaTrack, engine, events, game, tap } = await onChannel(7);
  // The host calls back at once, so stopping and sharing are over within the tap.
  const host = {
    ToutiaoStartRecord: () => {},
    ToutiaoStopRecord: (stopped: () => void) => stopped(),
    ToutiaoShare: (shared: () => void) => shared(),
  };
  const recorder = new Recorder(host, game.data, game.ui, TaTrack);
  addToDisplay(engine, engine.stage.root, { recorder, hasComments: true });
  engine.drive.step(2);
  expect(['btnToutiaoText', 'btnToutiaoShare', 'btnLadder'].map((name) => engine.drive.find(name)?.text)).toEqual([
    '录制中',
    undefined,
    undefined,
  ]);
  for (let time = 0; time < 4; time++) {
    // A round ends the running film, shares it and starts the next one, so that the next round
    // again has something to stop.
    for (const name of ['btnToutiao', 'btnToutiaoShare', 'btnToutiao']) tap(name);
    engine.drive.tap('btnOK');
    engine.drive.step(30);
  }
  // Four films are shared but only three are paid, with 10 stars each: 10 + 3 * 10 = 40.
  expect([game.data.role.star, events.filter((event) => event === 'gem_use_or_gain').length]).toEqual([40, 3]);
});

it('tells who has played for long to rest, and ends the game after three hours', () => {
  const timers = new Timers(log);
  const told: string[] = [];
  let ends = 0;
  // Presses the only button as soon as the dialog appears, so whatever hangs on it happens within
  // the same step.
  const ShowOKOnly = (text: string, _: null | string, ok?: () => void): void => {
    told.push(text);
    ok?.();
  };
  giveHealthTips(timers, { UIPopDialog: { ShowOKOnly, ShowOKCANCEL() {} } }, () => ends++);
  // The steps add up to 90 minutes, then one second short of three hours, then three hours
  // exactly. The first dialog only advises; the second also ends the game.
  const seen = [5_400_000, 5_399_000, 1000].map((ms) => {
    timers.step(ms);
    return [told.length, ends];
  });
  expect(seen).toEqual([
    [1, 0],
    [1, 0],
    [2, 1],
  ]);
});
