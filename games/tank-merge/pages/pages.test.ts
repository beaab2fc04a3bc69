/*
 * Plays the pages without a display. A test opens a game from a saved role, taps controls by their
 * labels or calls the game directly, steps the drive so that windows and flights move on, and then
 * compares role, field and screen. A video stays open until portal.answer() is called, which lets
 * a test do other things in between. Two of the tests walk through all page states, one for
 * buttons and ways out, the other for what is left in memory.
 */
import { setFlagsFromString } from 'node:v8';
import { runInNewContext } from 'node:vm';
import type { Container } from 'pixi.js';
import { expect, it } from 'vitest';
import { Button } from '#engine/controls/button';
import type { Picture } from '#engine/controls/picture';
import { tapFast } from '#engine/headless/eager-thumb';
import { soakMinutes } from '#engine/headless/soak';
import type { Screens } from '#engine/screens/screens';
import { MemoryStorage } from '#engine/seams/storage';
import type { GD_Role } from '../player/gd-role';
import { openedPage } from '../testing/opened-page';
import { pageStates, progress } from '../testing/page-states';

/** States that show the field and not a page. */
const FIELD = [
  'home',
  'field',
  'full bar',
  'in the hand',
  'breach',
  'a bonus begins',
  'bonuses',
  'drawer',
  'lower rank',
  'message',
  'boss fight',
  'crowd',
];
/**
 * Whatever pageStates holds counts as a page unless FIELD names it, so a new state that shows only
 * the field has to be added there too.
 */
const PAGES = Object.keys(pageStates).filter((name) => !FIELD.includes(name));
/**
 * Tried in this order until one tap succeeds, so a page with both btnClose and btnOK is left by
 * btnClose.
 */
const WAYS_OUT = ['btnClose', 'btnBack', 'btnCancel', 'btnCANCEL', 'btnOK', 'btnGetReward'];

// The flag comes while the process is already running, so it reaches only contexts made
// afterwards. That is why gc is fetched from a new one.
setFlagsFromString('--expose-gc');
const collectGarbage = runInNewContext('gc') as () => void;

/**
 * The role is spread last: one with customData of its own replaces the whole object here, and the
 * guide step with it.
 */
const opened = (role: Partial<GD_Role>) =>
  openedPage({
    storage: new MemoryStorage({
      Quimb_Save100: JSON.stringify({ customData: { GameOnEnterGuide_Step: 99 }, ...role }),
    }),
  });

it.each([
  ['btnGetReward', 2],
  ['btnVideo', 6],
])('pays a new rank by %s: %i diamonds', async (button, stars) => {
  const { engine, game, portal, errors } = await opened({ lv: 1, exp: 20, highestTank: 3 });
  const { drive } = engine;
  // Fails at once, with the name of the control, when there is nothing to tap. Otherwise a later
  // comparison would fail with no hint of the cause.
  const tap = (name: string): void => {
    expect(drive.tap(name), name).toBe(true);
    drive.step(30);
  };
  drive.step(30);
  tap('expBorder');
  expect(game.time._pause).toBe(true);
  // Looked up once and kept, so that both looks at src below concern the same badge.
  const badge = engine.stage.root.getChildByLabel('gRankView', true)!.getChildByLabel('imgRankLv2', true) as Picture;
  tap('btnRankUp');
  drive.step(90);
  tap(button);
  // The new one has yet to fly there.
  expect(badge.src).toBe('rank/step5');
  // The row without a video comes through here too, and its 2 diamonds must stay 2.
  portal.answer();
  drive.step(300);
  expect(badge.src).toBe('rank/step4');
  // The attack rate rises to 1.01 whichever button was tapped; only the diamonds differ.
  expect([game.data.role.star, game.data.role.atkRate, game.time._pause, errors]).toEqual([stars, 1.01, false, []]);
  // The same rank again pays nothing.
  game.ranks.RankDown();
  // The experience is set again so that the second climb from rank 1 is possible.
  game.data.role.exp = 20;
  tap('expBorder');
  tap('btnRankUp');
  drive.step(120);
  // The rank is back at 2, the diamonds are as before, and no reward is offered.
  expect([game.data.role.lv, game.data.role.star, drive.find('btnGetReward')]).toEqual([2, stars, null]);
});

it('opens the page of ranks wherever the call of the full bar is tapped', async () => {
  const { engine } = await opened({ lv: 1, exp: 20, highestTank: 3 });
  const { drive, touches } = engine;
  drive.step(30);
  // Measured before the page covers it. The points below are shares of this box: 0.1 and 0.2 lie
  // near its upper left corner.
  const { x, y, width, height } = drive.find('btnRankUp')!;
  for (const [across, down] of [
    [0.1, 0.2],
    [0.5, 0.5],
    [0.9, 0.9],
  ] as const) {
    // drive.tap takes a name and no point, so the touch is reported by hand.
    for (const kind of ['down', 'up'] as const)
      touches.report({ kind, id: 1, x: x + across * width, y: y + down * height, isSure: true });
    drive.step(30);
    expect(drive.find('rankPanel'), `${across}, ${down}`).not.toBeNull();
    drive.tap('btnClose');
    drive.step(30);
  }
});

it('sells one plant for two fast taps', async () => {
  const { engine, game } = await opened({ money: 1000 });
  engine.drive.step(30);
  tapFast(engine, 'btnBuy');
  // A second purchase would make it 2.
  expect(game.field.GetTankLength()).toBe(1);
});

it('takes two fast taps on a page for one, and hears both', async () => {
  const { engine, game } = await opened({ lv: 3, exp: 100, maxPlayerRank: 5, highestTank: 5 });
  const { drive, sound } = engine;
  drive.step(30);
  drive.tap('expBorder');
  drive.step(30);
  // The list goes back to the start of the game, so clicks are counted as a difference from
  // before.
  const clicks = (): number => sound.played.filter(({ name }) => name === 'buttonclick').length;
  const before = clicks();
  let asked = 0;
  // A counter takes the place of the dialog. Nothing comes up over the button, so the second tap
  // can reach it.
  Object.assign(game.ui, { UIPopDialog: { ShowOKCANCEL: () => asked++ } });
  drive.tap('btnRankDown');
  drive.step(5);
  drive.tap('btnRankDown');
  drive.step(5);
  expect([asked, clicks() - before]).toEqual([1, 2]);
  // The third tap comes 5 + 12 = 17 steps after the second one and counts again, while 5 steps
  // were too few.
  drive.step(12);
  drive.tap('btnRankDown');
  drive.step(1);
  expect(asked).toBe(2);
});

it('ends the fanfare of a new rank before the alarm', async () => {
  const { drive, sound } = (await opened({ lv: 1, exp: 20, highestTank: 3 })).engine;
  for (const name of ['expBorder', 'btnRankUp', 'btnGetReward']) {
    drive.step(120);
    drive.tap(name);
  }
  drive.step(1);
  // Undefined when the sound was never played, so the comparison below also proves that both were
  // heard.
  const isOver = (sought: string): boolean | undefined => sound.played.find(({ name }) => name === sought)?.over;
  expect([isOver('winmusic'), isOver('bigwave')]).toEqual([true, false]);
});

it('pays the video of a rank also when the player has gone on without it', async () => {
  const { engine, game, portal } = await opened({ lv: 1, exp: 20, highestTank: 3 });
  const { drive } = engine;
  for (const name of ['expBorder', 'btnRankUp', 'btnVideo']) {
    drive.step(120);
    drive.tap(name);
  }
  drive.step(120);
  // The first touch brings the game back, the second one takes the plain diamonds.
  drive.tap('light');
  drive.step(30);
  drive.tap('btnGetReward');
  drive.step(200);
  // The plain 2 are paid and the battle goes on while the video is still unanswered.
  expect([game.data.role.star, game.time._pause]).toEqual([2, false]);
  portal.answer();
  drive.step(300);
  // The late answer brings the sum to 6, as much as the video pays when it is waited for, and not
  // 2 + 6 = 8.
  expect(game.data.role.star).toBe(6);
});

it('pays a new rank also when the video for a lower one closes the page', async () => {
  // The highest rank so far equals the present one, so the next step up is a new rank and pays.
  const { engine, game, portal } = await opened({ lv: 2, maxPlayerRank: 2, exp: 1e6 });
  const { drive } = engine;
  game.ui.UIRank.Show();
  drive.step(60);
  // The video is asked for by btnOK and still open when the rank rises. The path picks the button
  // on the page, since the bar on the field has one of the same name.
  for (const button of ['btnRankDown', 'btnOK', 'rankPanel/btnRankUp']) {
    drive.tap(button);
    drive.step(13);
  }
  portal.answer();
  drive.step(150);
  const { lv, maxPlayerRank, star } = game.data.role;
  // The rank went from 2 to 3 and the answer took it back to 2. The highest rank stays 3, and the
  // 3 diamonds are paid although their page was closed.
  expect([lv, maxPlayerRank, star, game.data.GetCustomData('RankUpCount')]).toEqual([2, 3, 3, 1]);
});

it('asks before it sells', async () => {
  const { engine, game } = await opened({ tanks: { 10: 2, 11: 1 }, highestTank: 3, money: 0 });
  const { drive, touches } = engine;
  drive.step(30);
  const drop = (name: string): void => {
    const from = drive.find(name)!;
    const bin = drive.find('imgRecovery')!;
    const report = (kind: 'down' | 'move' | 'up', { x, y, width, height }: typeof from): void =>
      touches.report({ kind, id: 1, x: x + width / 2, y: y + height / 2 });
    // The step lets the plant be picked up before it moves. The move and the release then follow
    // without a step between them.
    report('down', from);
    drive.step();
    report('move', bin);
    report('up', bin);
    drive.step(40);
  };
  drop('tank2');
  expect(drive.find('moneyNum')!.text).toBe('1500');
  drive.tap('btnCANCEL');
  drive.step(40);
  const tank = game.field.tanks[10]!;
  // After a refusal the plant has its level and stands in its own place again.
  expect([tank.lv, tank.x]).toEqual([2, tank.storeX]);
  // A boss fight begins before the answer.
  drop('tank2');
  game.dungeons.StartDungeon(game.allSeeds.dungeons[1]!);
  drive.step(40);
  // The fight closes the question unanswered, which has to count as a refusal: the plant can be
  // touched again and is back in its place.
  expect([tank.lockTouch, tank.x]).toEqual([false, tank.storeX]);
  game.dungeons.leave();
  drive.step(120);
  drive.tap('btnBack');
  drive.step(40);
  drop('tank2');
  drive.tap('btnOK');
  drive.step(240);
  // Only now is place 10 empty, and the 1500 that the question named are added to 0.
  expect([game.field.tanks[10], game.data.role.money]).toEqual([undefined, 1500]);
});

it('gives the plain plant when a boss fight closes the offer of a better one', async () => {
  const { engine, game } = await opened({});
  const given: string[] = [];
  const offer = (): void =>
    game.ui.UIFreeTankUp.Show(
      () => given.push('better'),
      () => given.push('plain'),
      7,
      8,
    );
  offer();
  engine.drive.step(30);
  engine.drive.tap('btnClose');
  engine.drive.step(30);
  expect(given).toEqual(['plain']);
  offer();
  game.dungeons.StartDungeon(game.allSeeds.dungeons[1]!);
  // No step lies between, so the plain plant is given while the fight is being started and not
  // some time later.
  expect(given).toEqual(['plain', 'plain']);
});

// The role has no diamonds, so btnStar brings up the offer. The flying box shows either the button
// for diamonds or the one for a video, hence the toggle before each.
it.each([
  { page: 'the piggy bank', holds: true, taps: ['btnStar', 'btnVideo'] },
  { page: 'the flying box', holds: false, taps: ['toggle', 'btnStar', 'toggle', 'btnVideo'] },
])('goes on after a video for $page during which the offer of diamonds came up', async ({ holds, taps }) => {
  const { engine, game, portal } = await opened({ money2: 500 });
  const { drive } = engine;
  if (holds) game.ui.UIBank.Show();
  else game.ui.UIFlyBoxReward.ShowBoxReward();
  drive.step(60);
  for (const button of taps) {
    drive.tap(button);
    drive.step(13);
  }
  drive.step(60);
  portal.answer();
  drive.step(60);
  // The page that was paid for by the video is gone, and the offer is still there.
  expect([drive.find('btnStar'), drive.find('gHasCount') !== null]).toEqual([null, true]);
  drive.tap('btnClose');
  drive.step(60);
  // Closing the last window lets the battle run again.
  expect([drive.find('gHasCount'), game.time._pause]).toEqual([null, false]);
});

it("takes one of the day's videos for sunshine, however often the button is tapped", async () => {
  const { engine, game, portal } = await opened({});
  game.ui.UIFreeOrBuyTank.Show(1);
  engine.drive.step(60);
  for (let tap = 0; tap < 3; tap++) {
    engine.drive.tap('btnVideo');
    engine.drive.step(15);
  }
  // Three taps lead to one request to the host and use up one of the day's videos.
  expect([portal.asked.length, game.data.GetVideoBuySunCount()]).toEqual([1, 1]);
});

it('writes how many were won, and leaves the battle as the page below wants it', async () => {
  const { engine, game } = await opened({});
  const { drive } = engine;
  game.ui.UISetting.Show();
  const seen = [0, 10000, 1234567].map((count) => {
    // The settings stay open beneath. The battle is resumed by the line below, and perhaps by this
    // callback too, yet after OK it has to be paused again.
    game.ui.UIAlert.Show('恭喜获得阳光', 'page/suns', count, () => game.time._pause || game.time.Resume());
    game.time.Resume();
    drive.step(120);
    // A missing counter and an empty one both give an empty text, which is what a count of 0
    // expects.
    const text = drive.find('counter')?.text ?? '';
    drive.tap('btnOK');
    drive.step(2);
    return [text, game.time._pause];
  });
  expect(seen).toEqual([
    ['', true],
    ['x10000', true],
    ['x1.23m', true],
  ]);
});

it.each([
  ['ShowBoxReward', 6, 0],
  ['ShowBuffReward', 0, 60_000],
] as const)('sells what the flying box brings for 3 diamonds, with videos or without: %s', async (show, boxes, ms) => {
  for (const hasVideos of [true, false]) {
    const { engine, game, portal } = await opened({ star: 3, highestTank: 3 });
    const { drive } = engine;
    portal.hasVideos = hasVideos;
    engine.clock.pass(2000);
    game.field.pause = true;
    game.ui.UIFlyBoxReward[show]();
    drive.step(30);
    // Without videos there is nothing to switch between, and the button for diamonds is there at
    // once.
    expect(drive.find('toggle') !== null).toBe(hasVideos);
    if (hasVideos) drive.tap('toggle');
    drive.step(30);
    drive.tap('btnStar');
    drive.step(1);
    const { data, field } = game;
    expect([data.role.star, field.boxes.needDropBox]).toEqual([0, boxes]);
    // A precision of -3 allows less than 500 ms of difference, room for the steps that have
    // passed. A negative rest counts as 0, for the row that buys no bonus.
    expect(Math.max(0, data.GetX5MoneyDuration())).toBeCloseTo(ms, -3);
  }
});

it('shows no button for a video without a host, and a way out of every page', async () => {
  const { engine, game, portal } = await opened(JSON.parse(progress.Quimb_Save100!));
  portal.hasVideos = false;
  engine.clock.pass(2000);
  // A hidden node ends the search, so buttons beneath it don't count even if they are visible
  // themselves.
  const buttons = (node: Container): Button[] => {
    if (!node.visible) return [];
    return [...(node instanceof Button ? [node] : []), ...node.children.flatMap(buttons)];
  };
  const dialogs = engine.stage.root.children.find(({ label }) => label === 'dialog')!;
  // One game serves all pages, so each must be closed before the next state is set up.
  for (const name of PAGES) {
    pageStates[name]!(game);
    engine.drive.step(200);
    const shown = buttons(dialogs);
    // Compared as a list of names, so that a failure tells which page shows which button.
    expect(shown.filter(({ skin }) => skin === 'video').map(({ label }) => `${name}: ${label}`)).toEqual([]);
    expect(
      WAYS_OUT.some((way) => engine.drive.tap(way)),
      name,
    ).toBe(true);
    engine.drive.step(30);
  }
});

/** Few each time; in a soak each page opens 200 times. */
const ROUNDS = Math.min(200, 12 * soakMinutes);

it('opens and closes every page over and over and leaves nothing behind', async () => {
  // The 500 come after the saved progress and replace its own amount.
  const { engine, errors, game, page } = await opened({ ...JSON.parse(progress.Quimb_Save100!), money2: 500 });
  const { Screens: screens } = page.classes as { Screens: Screens };
  game.field.pause = true;
  const leftAfter = async (rounds: number) => {
    for (let round = 0; round < rounds; round++) {
      for (const name of PAGES) {
        pageStates[name]!(game);
        // Also in the middle of its entrance.
        engine.drive.step(round % 4);
        // Dropped directly, without the page's own button, so it works at any moment of the
        // entrance.
        for (const screen of screens.in('dialog')) screens.drop(screen);
        engine.drive.step(12);
      }
    }
    // Whatever is still moving out or flying has to finish first, or it would be counted as left
    // behind.
    engine.drive.step(300);
    // A page that waits for a large drawing is let go once that has come.
    while (engine.files.coming > 0) await new Promise((done) => setTimeout(done, 10));
    // Without this, garbage not yet collected would weigh as much as pages that are still held.
    collectGarbage();
    const { animations, motion, timers, tweens } = engine;
    const counts = [timers, tweens, motion, animations].map(({ count }) => count);
    return { counts, megabytes: process.memoryUsage().heapUsed / 1e6 };
  };
  // The first 8 rounds fill what is loaded once and then kept, so that it weighs on both sides of
  // the comparison.
  const few = await leftAfter(8);
  // With ROUNDS at 12 these are 4 more rounds, with the full 200 they are 192.
  const many = await leftAfter(ROUNDS - 8);
  // The counts need not be 0, since the field has timers of its own. They must not grow with the
  // rounds.
  expect([many.counts, errors]).toEqual([few.counts, []]);
  // One page that stays behind each time would weigh more.
  expect(many.megabytes - few.megabytes).toBeLessThan(1);
});

it('lets sunshine pass beneath a window that is open', async () => {
  const { game, page } = await opened({});
  const { top, view } = (page.classes.Screens as Screens).layers;
  game.ui.UISetting.Show();
  const before = [view, top].map(({ children }) => children.length);
  game.flights.FlyIcon('money', { x: 0, y: 0 }, 1);
  // The flight adds one child to the view and none to the top layer, where it would cover the
  // window.
  expect([view, top].map(({ children }, layer) => children.length - before[layer]!)).toEqual([1, 0]);
});

it('brings all diamonds of a new plant home, though the next window opens meanwhile', async () => {
  const { engine, game, portal } = await opened({ highestTank: 13 });
  const { drive } = engine;
  game.ui.UINewTank.Show(13);
  drive.step(30);
  drive.tap('btnVideo');
  drive.step(1);
  portal.answer();
  drive.step(60);
  // The page of the plant has closed, but none of its diamonds has arrived yet.
  expect([drive.find('dialog/btnVideo'), game.data.role.star]).toEqual([null, 0]);
  drive.step(120);
  expect([drive.find('zombieView') !== null, game.data.role.star]).toEqual([true, 20]);
});

it('announces bonuses that begin together one after the other', async () => {
  const { engine, game } = await opened({});
  const { drive } = engine;
  drive.step(60);
  game.buffs.giveSpeed(60);
  game.buffs.fivefold();
  const seen = new Set<string>();
  for (let step = 0; step < 180; step++) {
    drive.step(1);
    // Were both banners up in the same step, the set would also hold 'buffA,buffB'. The empty text
    // stands for steps without a banner.
    seen.add(['buffA', 'buffB'].filter((banner) => drive.find(banner)).join());
  }
  expect([...seen].sort()).toEqual(['', 'buffA', 'buffB']);
});

it('says why the rank can not rise yet in the place of the button', async () => {
  for (const exp of [0, 20]) {
    const { engine, game } = await opened({ lv: 1, exp });
    game.ui.UIRank.Show();
    // Just one of the two is there: the reason at 0 experience, the button at 20.
    expect(['notYet', 'btnRankUp'].map((name) => engine.drive.find(name) !== null)).toEqual([exp === 0, exp === 20]);
  }
});

it('shows in the piggy bank also what arrives while the player looks inside', async () => {
  const { engine, game } = await opened({});
  const { drive } = engine;
  // Sent off before the page opens, so the 500 land while it is already on the screen.
  game.flights.FlyIcon('money2', { x: 0, y: 0 }, 500);
  game.ui.UIBank.Show();
  const seen = (): unknown[] => [drive.find('gView/lMoney')?.text, drive.find('btnStar') !== null];
  const before = seen();
  drive.step(120);
  expect([before, seen()]).toEqual([
    ['0', false],
    ['500', true],
  ]);
});

it('names new prices of plants as soon as a card has made them cheaper', async () => {
  const { engine, game } = await opened({ star: 20, privileges: { 2: 15 } });
  const { drive } = engine;
  game.ui.UIShop.Show('cards');
  const price = (): string | undefined => drive.find('gTanksView/moneyCost')?.text;
  const tap = (name: string): void => {
    drive.tap(name);
    drive.step(30);
  };
  drive.step(30);
  tap('btnPage1');
  const before = price();
  tap('btnPage2');
  tap('gOthersView/btnBuy');
  tap('btnPage1');
  // The shop was not closed in between. Changing the tabs is enough for the price to fall from 100
  // to 95.
  expect([before, price()]).toEqual(['100', '95']);
});
