/*
 * Runs the game on a made-up mini-game host and checks what that host is asked, what the analytics
 * hear and what the player gets. stage() builds host and client around shared logs, onHost()
 * starts a game on them through startOnHost, and the tests then fire the host's callbacks by hand
 * through hears and comeBack. No video or box closes by itself, so a test first plays the host's
 * part, then lets time pass, and only then looks at the results. Several tests empty calls or
 * events before they act, because the start already writes to both.
 */
import { expect, it } from 'vitest';
import { atHome } from '../testing/at-home';
import type { Host, HostSettings } from './host';
import { type OnHost, resourcePath, startOnHost } from './host-start';
import { pointInRect } from './point-in-rect';
import { testControls } from './test-controls';

/**
 * Unit names follow the places, which count from 1: position 3 reads index 2 and gets unit3. So a
 * unit in an expected event tells which place asked.
 */
const settings: HostSettings = {
  adUnitIdArr: Array.from({ length: 21 }, (_, i) => `unit${i + 1}`),
  interstitialAdUnit: 'between',
  appBoxAdUnit: 'box',
  bannerAdUnit: 'banner',
  jumps: [{ appId: 'app1', name: '别的游戏' }],
  gameid: '7',
  resources: 'https://cdn.example',
};

/** A host that writes down what it is asked, and answers when it is told to. */
function stage() {
  const calls: string[] = [];
  // Arguments are added as JSON after the text, so a call without any leaves just the text, such
  // as "banner shows", and can be compared whole.
  const note =
    (text: string) =>
    (...more: unknown[]): void =>
      void calls.push([text, ...more.map((each) => JSON.stringify(each))].join(' '));
  // One listener for each name: a later registration under the same name replaces the earlier one.
  // The name holds the unit that the advert was created with, not the place that asks for it.
  const hears = {} as Record<string, (what?: unknown) => void>;
  const listen =
    (name: string) =>
    (hear: (what: never) => void): void => {
      hears[name] = hear as () => void;
    };
  const advert = (name: string) => ({
    style: { left: 0, top: 0 },
    load: async () => note(`${name} loads`)(),
    show: note(`${name} shows`),
    hide: note(`${name} hides`),
    destroy: note(`${name} goes`),
    onLoad: listen(`${name} loaded`),
    onError: listen(`${name} failed`),
    onClose: listen(`${name} closed`),
    onResize: listen(`${name} resized`),
  });
  const back = new Set<() => void>();
  const comeBack = (): void => {
    // Walks over a copy, so a listener that is added during the round waits for the next return.
    for (const hear of [...back]) hear();
  };
  const host: Host = {
    createRewardedVideoAd: ({ adUnitId }) => advert(adUnitId),
    createInterstitialAd: ({ adUnitId }) => advert(adUnitId),
    createAppBox: ({ adUnitId }) => advert(adUnitId),
    createBannerAd: ({ adUnitId }) => advert(adUnitId),
    // The query carries a level on purpose: introduce() spreads the query last, so this value must
    // win over the player's own stage.
    getLaunchOptionsSync: () => ({ query: { level: 'query' }, referrerInfo: { appId: 'other' } }),
    getSystemInfoSync: () => ({ SDKVersion: '1.2.3', windowWidth: 360, windowHeight: 640 }),
    // A jump fails at once, before navigateToMiniProgram returns.
    navigateToMiniProgram: (jump) => jump.fail(),
    shareAppMessage: note('shares'),
    onShow: (hear) => void back.add(hear),
    offShow: (hear) => void back.delete(hear),
  };
  const events: [string, object][] = [];
  const user: object[] = [];
  const client = {
    setDynamicSuperProperties() {},
    // Both ways to set a user end in one list, so a test sees the properties but not which of the
    // two was called.
    userSetOnce: (who: object) => void user.push(who),
    userSet: (who: object) => void user.push(who),
    init() {},
    track: (name: string, tells: object) => void events.push([name, tells]),
  };
  return { host, client, calls, hears, events, user, comeBack };
}

/**
 * Starts the game inside atHome's callback, since startOnHost has to watch the game before it
 * calls game.start(). The result joins the home, the stage's logs and the parts of OnHost in one
 * object.
 */
async function onHost(saved: Record<string, string> = {}) {
  const all = stage();
  let parts!: OnHost;
  const home = await atHome(saved, 1, async (game) => {
    parts = await startOnHost(game, all.host, all.client, settings);
  });
  return { ...home, ...all, ...parts };
}

it('pays for a watched video of the host, once, and for nothing else', async () => {
  const { platform, game, hears, calls, events, pass, toasts } = await onHost();
  const answers: unknown[] = [];
  const ask = async (position: number): Promise<void> => {
    // No callback gets the reward here; it shows up in playerData.owed once the video has been
    // watched to its end.
    platform.tryShowAwardAd(position, (...answer) => answers.push(answer), { coins: 5 });
    // Lets the promise of load() settle, so that the video is shown before the test closes it.
    await Promise.resolve();
  };
  await ask(1);
  hears['unit1 closed']!({ isEnded: true });
  // The reward is owed as soon as the video closes, and is paid and cleared only when the game
  // runs on. Checking both moments shows that it isn't lost or paid twice in between.
  expect(game.playerData.owed.get('video')).toEqual({ coins: 5 });
  pass(0.1);
  expect([answers.at(-1), game.playerData.watchAdCount, game.playerData.owed.get('video')]).toEqual([
    [true, false],
    1,
    undefined,
  ]);
  // The host keeps one video, whichever place asks.
  await ask(9);
  // Place 9 asked, yet the listener is still that of unit1, the first unit created. The events
  // below nevertheless name unit9.
  hears['unit1 closed']!({ isEnded: false });
  pass(0.1);
  expect([answers.at(-1), toasts()]).toEqual([[true, true], ['视频未播放完']]);
  await ask(9);
  // A second failure must not answer again: three requests give three answers in all.
  for (let twice = 0; twice < 2; twice++) hears['unit1 failed']!('no');
  pass(0.1);
  expect([answers.length, answers.at(-1), game.playerData.watchAdCount]).toEqual([3, [false, false], 1]);
  expect(calls.filter((call) => call === 'unit1 shows')).toHaveLength(3);
  expect(events.filter(([name]) => name === 'AdsPlayRet').map(([, tells]) => tells)).toEqual([
    { adsid: 'unit1', playret: 0 },
    { adsid: 'unit9', playret: 1 },
    { adsid: 'unit9', playret: -1 },
  ]);
});

it('takes it for a share when the player was away for more than three seconds', async () => {
  const { platform, comeBack, pass, engine, toasts, game } = await onHost();
  const answers: boolean[] = [];
  // Exactly 3 seconds are too few and 4 are enough, so the answers are false and true, and only
  // one share is counted.
  for (const seconds of [3, 4]) {
    platform.shareGame((ok) => answers.push(ok));
    engine.clock.pass(1000 * seconds);
    comeBack();
    pass(0.1);
  }
  expect([answers, game.playerData.shareCount]).toEqual([[false, true], 1]);
  platform.shareGame((ok) => answers.push(ok));
  // The player stays away until the share times out. The return that follows must not answer any
  // more, so there are still two answers.
  pass(30.1);
  comeBack();
  pass(0.1);
  expect([answers.length, toasts()]).toEqual([2, ['分享已超时']]);
});

it('shows the banner below popups and the box of other games between them, not too often', async () => {
  const { game, adverts, calls, hears, pass, tap, engine } = await onHost();
  // Moves the clock past the pause between adverts, or the one shown at the start would hold back
  // the next.
  const { pages } = game;
  // The wheel, which opened by itself, has had its advert.
  engine.clock.pass(1000 * (game.playerData.settings.interAdCD + 1));
  calls.length = 0;
  pages.showPage('PageSetting');
  pages.hidePage('PageSetting');
  expect(calls).toEqual(['banner shows', 'banner hides']);
  // PageAchi asks for an advert as it opens and PageShop as it closes. No time passes between the
  // two, so just one box is shown.
  pages.showPage('PageAchi');
  pages.hidePage('PageAchi');
  pages.showPage('PageShop');
  pages.hidePage('PageShop');
  expect(calls.filter((call) => call === 'box shows')).toHaveLength(1);
  expect(adverts.appBoxVisiable).toBe(true);
  // A great moment had slowed the game down, and ended below the box.
  adverts.timeScaleTemp = 0.5;
  // Closing the box gives the engine the pace kept in timeScaleTemp, here 0.5.
  hears['box closed']!();
  expect(game.engine.pace).toBe(0.5);
  pass(0.1);
  // The button shows the box although only a tenth of a second has passed: the pause doesn't bind
  // a player who asks.
  tap('ImgMoreGame');
  expect(calls.filter((call) => call === 'box shows')).toHaveLength(2);

  // And once over the lucky box, as soon as it is almost open.
  calls.length = 0;
  const box = game.pages.page('PageLuckyBonus');
  box.showWith(0, () => {});
  // 0.59 is below the limit of 0.6 and leaves the chance open; 0.6 uses it up, so 0.5 and 0.7 show
  // nothing more.
  for (const value of [0.59, 0.6, 0.5, 0.7]) box.setProgress(value);
  expect(calls).toEqual(['box shows']);
  box.hide();

  // One hide too many: the next show merely brings the count back to 0, and the host is asked
  // nothing.
  adverts.hideBannerAd();
  calls.length = 0;
  adverts.showBannerAd();
  expect([adverts.bannerShowCnt, calls]).toEqual([0, []]);
  // Sets the limit so that the very next show reaches it. The banner is then destroyed when it is
  // hidden, not while it is seen.
  game.playerData.settings.bannerRecreateAfterShowCnt = adverts.bannerTotalShowCnt + 1;
  adverts.showBannerAd();
  adverts.hideBannerAd();
  expect(calls).toEqual(['banner shows', 'banner hides', 'banner goes']);
});

it('spares a player the other games after a video at the wheel, but not after a share', async () => {
  const { game, platform, calls, hears, comeBack, engine, pass } = await onHost();
  const answers = {
    'closed early': () => hears['unit3 closed']!({ isEnded: false }),
    failed: () => hears['unit3 failed']!('no'),
    none: () => {},
  };
  // Counts the boxes shown for one visit to the wheel. The clock first passes the pause, so only a
  // change of videoAnswers during the visit can keep the box away.
  const boxesAfter = (act: () => void): number => {
    engine.clock.pass(1000 * (game.playerData.settings.interAdCD + 1));
    calls.length = 0;
    game.pages.showPage('PageRandomPrize');
    act();
    pass(0.1);
    game.pages.hidePage('PageRandomPrize');
    return calls.filter((call) => call === 'box shows').length;
  };
  // A video closed early or failed counts as an answer and spares the player the box; one without
  // an answer doesn't.
  const shown = Object.values(answers).map((answer) =>
    boxesAfter(() => {
      platform.tryShowAwardAd(3);
      answer();
    }),
  );
  const share = (): void => {
    platform.shareGame();
    // 4 seconds away make it a valid share, which still leaves videoAnswers as it was.
    engine.clock.pass(4000);
    comeBack();
  };
  expect([...shown, boxesAfter(share)]).toEqual([0, 0, 1, 1]);
});

it('tells how far a start gets: before the pictures come, after them, and what opens by itself', async () => {
  const { host, client } = stage();
  const heard: unknown[] = [];
  await atHome({}, 1, (game) => {
    const track = (name: string, tells: object): void =>
      void heard.push([name, ...Object.values(tells), game.pages.isPageVisible('PageLoading')]);
    // Replaces track alone, and notes with each event whether the loading page is still open at
    // that moment.
    return startOnHost(game, host, { ...client, track }, settings);
  });
  expect(heard).toEqual([
    ['Login', 1, true],
    ['Loading', 1, true],
    ['Loading', 2, false],
    // Below the lucky wheel.
    ['AdsExposure', 'banner', false],
  ]);
});

it('tells who plays, and what the player does', async () => {
  const { game, events, user, saved } = await onHost();
  expect(user).toMatchObject([{ twtraceid: 'other', level: 'query', gunmaxlevel: 4, channel: 'qq' }]);
  expect(saved().get('ta_used')).toBe('1');
  events.length = 0;
  const { playerData: player, gameManager: battle } = game;
  player.addDiamondNum(50, 3);
  player.addDiamondNum(-20.5, 8);
  // No place is given, so no event follows. The loss of 20.5 above is told as 20 of type 0.
  player.addDiamondNum(1);
  player.upgradePet(1, 2);
  // Gun 4 is already the highest, so adding one tells nothing; the upgrade to 5 does.
  player.AddCar(4, 1);
  player.newbieGuideStep = 9;
  player.UpgradeCar(0, 1);
  player.newbieGuideStep = 10;
  // The steps 10, 100 and 101 together give a single further Tutorial event.
  player.newbieGuideStep = 100;
  player.newbieGuideStep = 101;
  battle.startBattle();
  battle.skills.playSkill2();
  expect(events).toEqual([
    ['Gems', { gem_type: 1, gem_num: 50, gem_place: 3 }],
    ['Gems', { gem_type: 0, gem_num: 20, gem_place: 8 }],
    ['Pet', { id: 1, level: 3 }],
    ['Tutorial', { tutorial_step: 6 }],
    ['Gun', { level_gun: 5 }],
    ['Tutorial', { tutorial_step: 7 }],
    ['InGame', { level: 4, is_boss: 0 }],
    ['SkillUse', { skill: 2, level: 4, is_boss: 0 }],
  ]);
});

it('tells which videos a player is offered', async () => {
  const { game, events, pass, tap } = await onHost({ stageId: '2' });
  const { gameManager: battle, pages, playerData: player } = game;
  const offered = (): unknown[] => {
    // Takes the events out as it reads them, so each call tells only what was offered since the
    // last one.
    const seen = events.splice(0).map(([name, tells]) => name === 'AdsExposure' && Object.values(tells)[0]);
    return seen.filter((unit) => unit && unit !== 'banner');
  };
  // Drops what the start itself has offered.
  offered();
  pages.showPage('PageCheckIn');
  pages.hidePage('PageCheckIn');
  expect(offered()).toEqual(['unit2']);
  // Two levels for a video, also when the next one can't be paid.
  player.coinNum = 0;
  pages.showPage('PageSkill');
  pages.hidePage('PageSkill');
  expect(offered()).toEqual(['unit19']);
  pages.showPage('PageRandomPrize');
  expect(offered()).toEqual([]);
  // The wheel offers its video only after the free turn has ended, not when it opens.
  tap('ImgGet');
  pass(6);
  expect(offered()).toEqual(['unit3']);
  // The first revive is free, and a lesson claims its reward once.
  battle.startBattle();
  battle.outcome.onFinish(false);
  pass(1.1);
  tap('ImgRevive');
  player.newbieGuideStep = 10;
  battle.outcome.onFinish(true);
  pass(2.1);
  // An empty list covers both the free revive and the finish page of the lesson.
  expect([pages.isPageVisible('PageFinish'), offered()]).toEqual([true, []]);
});

it('lets only so many effects be heard', async () => {
  const { game, sounds, engine } = await onHost();
  const { played: heard } = engine.sound;
  heard.length = 0;
  const { playerData: player } = game;
  // Seven requests, five heard: the rest are dropped, not put off.
  for (let i = 0; i < 7; i++) player.playSound('boom1', true);
  expect([heard.length, sounds.getSoundPlayingCnt('boom1')]).toEqual([5, 5]);
  game.gameManager.startBattle();
  // Six of each effect. startBattle has cleared the counts, so the list grows from 5 to 15, and
  // two of the twelve are dropped.
  for (let i = 0; i < 12; i++) player.playSound(i % 2 ? 'boom1' : 'dead1');
  expect(heard).toHaveLength(15);
});

it('offers what testers want, and knows where files lie', async () => {
  const { game } = await atHome();
  const controls = testControls(game);
  controls.升到49级();
  controls.解锁所有车手();
  controls.setStageTest(7);
  expect([game.playerData.stageId, game.playerData.stageMode]).toEqual([7, 1]);
  game.gameManager.pauseBattle(false);
  controls.LabelCnt();
  const { playerData: player, tables } = game;
  expect([player.carMaxLvl, player.characters.ids.length]).toEqual([49, tables.character.getAllConfig().length]);
  expect([controls.自动射击(), controls.自动射击()]).toEqual(['自动射击关', '自动射击开']);
  expect(game.gameManager.isFinish).toBe(true);
  // The first path lies under res/txt, which is packed, and stays as it is; the second isn't
  // packed and gets the server's folder with version 3.
  expect(['res/txt/gun.txt', 'res/sk/a.sk'].map((path) => resourcePath(path, settings, 3))).toEqual([
    'res/txt/gun.txt',
    'https://cdn.example/release/qqminigame/res/korvane_v3/res/sk/a.sk',
  ]);
  // The left and top edges belong to the rectangle, the right and bottom ones don't: (0, 0) is
  // inside, (10, 5) outside.
  expect(
    [
      [10, 5],
      [0, 0],
      [9, 4],
    ].map(([x, y]) => pointInRect(x!, y!, 0, 0, 10, 5)),
  ).toEqual([false, true, true]);
});
