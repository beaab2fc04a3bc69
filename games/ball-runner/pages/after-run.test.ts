/*
 * Plays runs to their end by hand-counted steps and checks what follows: the revive, the two
 * results, gifts, offers and awards. Many tests begin with `crashed`, which sends a run through
 * the game's own events, crashes it and returns the tools to go on. A video stays pending until
 * the test calls `portal.answer`, so the test decides whether it ends early, late, twice or not at
 * all. Sixty steps make a second, and the waits are chosen against the countdowns on screen.
 */
import { describe, expect, it } from 'vitest';
import { TestPortal } from '#kit/testing/test-portal';
import { EGameState, EnumAward, EnumLvModel } from '../shell/enums';
import { ResConfigData } from '../tables/res-config-data';
import { newGame } from '../testing/by-hand';

/** A run that has just ended with its screen, unless a revive is offered. */
function crashed({ score = 0, diamonds = 0, videos = true, mode = EnumLvModel.Normal, run = 2 } = {}) {
  const portal = new TestPortal();
  portal.hasVideos = videos;
  const made = newGame({ portal });
  const { game, engine, step } = made;
  const { gameModule, gameData, gameScene } = game;
  const text = (name: string): string | undefined => engine.drive.find(name)?.text;
  const tap = (name: string): void => {
    // A tap that fails stops the test here, with the name of the part as its message, not at some
    // later check.
    expect(engine.drive.tap(name), name).toBe(true);
    step(2);
  };
  gameModule.lvModel = mode;
  gameModule.event('enter_game');
  gameModule.event('match_over');
  // Set after both events, so that the run has this number whatever they do to the count. The
  // default of 2 keeps away the offers that follow run 1.
  gameData.playCount = run;
  step(2);
  tap('boxGuide');
  if (score > 0) gameModule.event('score_change', score);
  // The event carries the sum so far, not an increment: three diamonds are sent as 1, 2, 3.
  for (let i = 1; i <= diamonds; i++) gameModule.event('diamond', i);
  step(60);
  const crash = (): void => {
    // The flag alone counts as a crash, so no obstacle has to be hit. The 63 steps after it are
    // the second before the offer and three to spare.
    gameScene.player.gameOver = true;
    step(63);
  };
  crash();
  return { ...made, portal, text, tap, crash };
}

describe('a revive', () => {
  it('is offered twice in a run, a second after the crash', () => {
    const { game, portal, tap, step, crash } = crashed();
    for (let revives = 1; revives <= 2; revives++) {
      expect(game.uiCenter.isOpen('Relive')).toBe(true);
      tap('btnRevive');
      portal.answer();
      step(200);
      expect([game.storageData.reLiveCount, portal.ends]).toEqual([revives, revives]);
      crash();
    }
    // The third crash finds both revives used up and leads straight to the result.
    expect([game.uiCenter.isOpen('Relive'), game.uiCenter.isOpen('Result')]).toEqual([false, true]);
  });

  it('waits for a player who is called away: the offer has its whole time again, the ball needs a touch', () => {
    const { game, engine, portal, step, tap, text } = crashed();
    const { player } = game.gameScene;
    step(120);
    game.hide();
    // 170 steps are 2.8 seconds. A countdown that begins again at 3 shows 1 by then; one that went
    // on after the 120 steps before would have run out.
    step(170);
    expect(text('tfReviveCountdown')).toBe('1');
    tap('btnRevive');
    portal.answer();
    step(120);
    game.hide();
    // Taken after the interruption, so that any movement during the next 200 steps would show.
    const { z } = player;
    step(200);
    const shown = ['boxReviving', 'boxGuide'].map((name) => engine.drive.find(name) !== null);
    expect([...shown, player.z]).toEqual([false, true, z]);
    tap('boxGuide');
    // The way ahead runs along -z, so a smaller z is progress. The two steps within `tap` are
    // enough for more than 0.6.
    expect(player.z).toBeLessThan(z - 0.6);
  });

  it('is not offered when no video can play', () => {
    const { game } = crashed({ videos: false });
    expect([game.uiCenter.isOpen('Relive'), game.uiCenter.isOpen('Result')]).toEqual([false, true]);
  });

  it.each([
    ['a failed video', 10010, '视频播放失败，不能获得奖励'],
    ['a host that never answers, at the next touch', null, undefined],
  ])('comes back after %s: button, sound and countdown', (_, code, toast) => {
    const { game, engine, portal, tap, step, text } = crashed();
    step(60);
    expect(text('tfReviveCountdown')).toBe('2');
    tap('btnRevive');
    expect(engine.sound.played.filter(({ name }) => name === 'countdown').at(-1)?.over).toBe(true);
    // Five seconds are longer than the whole countdown, yet it still shows 2: it stands still
    // while the video is awaited.
    step(300);
    expect([text('tfReviveCountdown'), engine.sound.muted]).toEqual(['2', true]);
    // Without an answer, a touch on the screen ends the wait. Either way the countdown starts
    // again at 3, but only a failure shows a toast.
    if (code) portal.answer(code);
    else tap('tfReviveCountdown');
    expect([text('tfReviveCountdown'), engine.sound.muted, text('toast')]).toEqual(['3', false, toast]);
    expect(engine.sound.played.at(-1)?.name).toBe('countdown');
    tap('btnRevive');
    portal.answer();
    step();
    expect(game.storageData.reLiveCount).toBe(1);
  });

  it.each([EnumLvModel.Normal, EnumLvModel.Diamond])('that comes late still saves the run (mode %i)', (mode) => {
    // Run 1 matters here: it brings up the offer of a ball, which then lies over the result when
    // the video ends.
    const { game, portal, tap, step } = crashed({ mode, score: 7, diamonds: 3, run: 1 });
    const isOver = (): boolean => game.uiCenter.isOpen('Result') || game.uiCenter.isOpen('DiamondResult');
    tap('btnRevive');
    step(60);
    // The player gives up waiting.
    tap('tfReviveCountdown');
    // The touch has set the countdown back to 3, and 200 steps let it run out.
    step(200);
    expect([isOver(), game.uiCenter.isOpen('showBall')]).toEqual([true, true]);
    portal.answer();
    step(10);
    // The paid revive waits as long as the offer is open; the result goes only after `closeUI`
    // below.
    expect(isOver()).toBe(true);
    game.uiCenter.closeUI('showBall');
    step(200);
    expect([isOver(), game.storageData.reLiveCount, game.gameScene.gameState]).toEqual([false, 1, EGameState.GAME]);
    expect([game.gameScene.diamond, game.storageData.diamond]).toEqual([0, 0]);
  });
});

describe('the result of a race', () => {
  it('celebrates only a better score', () => {
    const { game, engine, step } = crashed({ score: 9, videos: false });
    const celebrated = () =>
      [engine.drive.find('imgNewRecord'), engine.drive.find('confetti')].map((it) => it !== null);
    step(20);
    expect([game.storageData.record, ...celebrated()]).toEqual([9, true, true]);
    // One tune makes way for the other.
    expect(engine.sound.played.slice(-2)).toMatchObject([{ name: 'result', over: true }, { name: 'best' }]);
    // The record is 9 by now. Reaching it again is no celebration, beating it with 10 is.
    for (const [score, isBetter] of [
      [9, false],
      [10, true],
    ] as const) {
      game.uiCenter.closeUI('Result');
      step(20);
      // The score is replaced while the screen is closed, so that the next opening shows it.
      game.resultOpenParam.score = score;
      game.uiCenter.openUI('Result');
      step();
      expect(celebrated()).toEqual([isBetter, isBetter]);
    }
  });

  it('gives the first gift at once and says when the second comes', () => {
    const { game, engine, portal, tap, step, text } = crashed({ score: 3 });
    // Lets the revive offer lapse: its 3 seconds are 180 steps.
    step(190);
    game.storageData.loginTime = engine.clock.now();
    tap('btnOnline');
    portal.answer();
    // A second answer to the same request must not pay again: `loginId` stays at 1.
    portal.answer();
    expect([game.awards.param, game.storageData.loginId]).toEqual([50, 1]);
    step(2);
    tap('btnGet');
    expect([game.storageData.diamond, engine.drive.find('btnOnline')]).toEqual([50, null]);
    game.uiCenter.closeUI('Result');
    // Puts the clock exactly 5 seconds past `loginTime`, however many steps the taps took, so that
    // the text below is predictable.
    engine.clock.pass(game.storageData.loginTime + 5000 - engine.clock.now());
    game.uiCenter.openUI('Result');
    expect(text('tfCoundDown')).toBe('01:54');
    // Now 117.3 seconds have passed. Each wait of 61 steps is one more than a second, so the label
    // is refreshed in between.
    engine.clock.pass(112_300);
    step(61);
    expect(text('tfCoundDown')).toBe('00:00');
    step(61);
    expect(engine.drive.find('boxReady')).not.toBeNull();
  });

  it('gives the gift that it offered, also when midnight passes during the video', () => {
    const { game, engine, portal, tap, step } = crashed({ score: 3 });
    const { storageData, uiCenter, awards } = game;
    step(190);
    uiCenter.closeUI('Result');
    const { clock } = engine;
    // Half a minute before midnight, so the minute that passes during the video ends on the next
    // day.
    clock.pass(new Date(clock.now()).setHours(23, 59, 30, 0) - clock.now());
    // The last gift lies an hour back, so the next one is due.
    Object.assign(storageData, { loginId: 5, loginTime: clock.now() - 3_600_000 });
    uiCenter.openUI('Result');
    step(30);
    tap('btnOnline');
    clock.pass(60_000);
    portal.answer();
    expect([awards.param, storageData.loginId]).toEqual([250, 6]);
    uiCenter.closeUI('Result');
    uiCenter.openUI('Result');
    // Only the opening after midnight starts the new day: the count is 0 again, and the wait runs
    // from now.
    expect([storageData.loginId, storageData.loginTime]).toEqual([0, clock.now()]);
  });
});

it('keeps a gift whose video ends late until the next run is over, and gives it once', () => {
  const { game, portal, tap, step, crash } = crashed({ score: 3 });
  const isOpen = () => game.uiCenter.isOpen('Congratulations');
  step(190);
  // Asks for the same gift twice: each time the player touches the screen after a second and so
  // stops waiting, which leaves two requests open.
  for (let i = 0; i < 2; i++) {
    tap('btnOnline');
    step(60);
    tap('tfBestScore');
  }
  tap('btnRestart');
  game.gameModule.event('match_over');
  step(2);
  tap('boxGuide');
  const asked = portal.asked.length;
  // Both requests are answered by their index, 0 and 1, while the next run is under way.
  for (let request = asked - 2; request < asked; request++) portal.answer(10001, request);
  step(2);
  // The gift is counted once, but its screen stays shut during the run.
  expect([asked, isOpen(), game.storageData.loginId]).toEqual([2, false, 1]);
  // Without videos there is no revive offer, so this crash goes directly to the result.
  portal.hasVideos = false;
  crash();
  expect([isOpen(), game.awards.param]).toEqual([true, 50]);
});

describe('the result of a diamond run', () => {
  const diamondRun = { diamonds: 35, mode: EnumLvModel.Diamond };

  it('doubles for a video, and home shows how the diamonds arrive', () => {
    const { game, portal, tap, step, text } = crashed(diamondRun);
    step(190);
    expect(text('tfDiamonds')).toBe('获得钻石:35');
    tap('btnMoreGet');
    portal.answer();
    // The second answer changes nothing: 35 becomes 70, not more.
    portal.answer();
    step(2);
    // The record has the whole sum at once, while the counter at home still shows 0 and climbs as
    // the diamonds arrive.
    expect([game.uiCenter.isOpen('IndexView'), game.storageData.diamond, text('tfDiamond')]).toEqual([true, 70, '0']);
    step(100);
    expect(text('tfDiamond')).toBe('70');
  });

  it('pays the second half also when the first was taken meanwhile', () => {
    const { game, portal, tap, step } = crashed(diamondRun);
    step(190);
    tap('btnMoreGet');
    // A touch ends the wait for the video, so that the plain amount can be taken while the request
    // is still open.
    tap('tfDiamonds');
    tap('btnGet');
    expect(game.storageData.diamond).toBe(35);
    portal.answer();
    expect(game.storageData.diamond).toBe(70);
  });

  it('is paid at the next start if the page closes before', () => {
    const { engine, step } = crashed(diamondRun);
    step(190);
    const { storage } = engine;
    expect(newGame({ storage }).game.storageData.diamond).toBe(35);
    // The same storage once more: the debt was cleared when it was paid, so the sum stays at 35
    // and doesn't grow to 70.
    expect(newGame({ storage }).game.storageData.diamond).toBe(35);
  });
});

it('offers nothing for a video where none can play', () => {
  const { game, engine, step } = crashed({ videos: false, score: 3 });
  const opened = ['btnRestart', 'btnOnline'].map((name) => engine.drive.find(name) !== null);
  game.uiCenter.closeUI('Result');
  game.uiCenter.openUI('DiamondResult');
  opened.push(engine.drive.find('btnMoreGet') !== null);
  // The award screen has a `btnGet` and a `btnMoreGet` too, so this one closes before those names
  // are looked up again.
  game.uiCenter.closeUI('DiamondResult');
  game.awards.give(EnumAward.Diamond, 50);
  step(2);
  opened.push(...['btnGet', 'btnMoreGet', 'btnSahre'].map((name) => engine.drive.find(name) !== null));
  expect(opened).toEqual([true, false, false, true, false, false]);
});

describe('offers after a run', () => {
  it('give a ball also when its video ends after the player has declined', () => {
    const portal = new TestPortal();
    const { game, engine, step } = newGame({ portal });
    game.uiCenter.openUI('showBall');
    // The first tap asks for the video, the second declines while it is pending.
    for (const name of ['btnGet', 'btnClose']) {
      step(20);
      engine.drive.tap(name);
    }
    step();
    expect([game.uiCenter.isOpen('showBall'), game.storageData.isUnlockSkin(31)]).toEqual([false, false]);
    portal.answer();
    expect([game.storageData.isUnlockSkin(31), game.awards.param]).toEqual([true, 31]);
  });

  it('show another ball each time, and a game of taps to players who decline', () => {
    const { game, engine, step } = newGame({ portal: new TestPortal() });
    const offered: number[] = [];
    for (let run = 0; run < 4; run++) {
      // Ball ids start at 1 and textures at 0, hence the + 1. The stage is swapped again right
      // after opening, because the tap game shows a ball as well and would add it to the list.
      game.ballStage = { show: ({ texture }) => void offered.push(texture + 1) };
      game.uiCenter.openUI('showBall');
      game.ballStage = { show() {} };
      step(20);
      engine.drive.tap('btnClose');
      step(20);
      expect(game.uiCenter.isOpen('Faker')).toBe(true);
      game.uiCenter.closeUI('Faker');
      step(20);
    }
    // Three balls take turns, so the fourth run offers the first again.
    expect(offered).toEqual([31, 36, 35, 31]);
  });

  it('makes way for the tap game when every ball on offer is owned', () => {
    const { game } = newGame();
    for (const { ballId } of ResConfigData.pushData) game.storageData.unlockSkin(ballId);
    game.uiCenter.openUI('showBall');
    expect([game.uiCenter.isOpen('showBall'), game.uiCenter.isOpen('Faker')]).toEqual([false, true]);
  });

  it.each([
    [1, EnumLvModel.Normal, true, 'showBall'],
    [2, EnumLvModel.Normal, true, null],
    [1, EnumLvModel.Normal, false, 'Faker'],
    [1, EnumLvModel.Diamond, false, null],
  ] as const)('after run %i in mode %i, videos %s: %s', (run, mode, videos, expected) => {
    const { game, step } = crashed({ run, mode, videos });
    step(190);
    const open = (['showBall', 'Faker'] as const).find((id) => game.uiCenter.isOpen(id)) ?? null;
    expect(open).toBe(expected);
  });

  it('leave the celebration of a record for when the player can see it', () => {
    const { game, engine, tap, step } = crashed({ run: 1, score: 9 });
    const isCelebrated = (): boolean => engine.drive.find('confetti') !== null;
    // Ten seconds pass under the offer without confetti. Declining opens the tap game, which holds
    // it back too, until that is closed.
    step(600);
    expect([game.uiCenter.isOpen('showBall'), isCelebrated()]).toEqual([true, false]);
    tap('btnClose');
    expect(isCelebrated()).toBe(false);
    game.uiCenter.closeUI('Faker');
    step(2);
    expect(isCelebrated()).toBe(true);
  });

  // A tap adds 15 and each step takes 0.5, down to 2 at least. Every 6 steps gives 17, 29, 41 and
  // so on to 101 at the eighth tap, within the first second. Every 12 steps needs eleven taps,
  // thus 120 steps or 2 seconds. Every 120 steps loses all of it again, so the time limit ends the
  // game.
  it.each([
    [6, 400, '专业赛球手'],
    [12, 200, '专业赛球手'],
    [120, 10, '业余赛球手'],
  ])('pay for taps every %i steps from the first moment on', (every, diamonds, title) => {
    const { game, engine, step } = newGame();
    game.uiCenter.openUI('Faker');
    step();
    const { x, y, width, height } = engine.drive.find('btnAccelerate')!;
    const finger = { id: 1, x: x + width / 2, y: y + height / 2 };
    const start = engine.steps;
    // 1200 steps are 20 seconds, beyond the game's own limit of 15, so a game that never ends
    // fails the test and doesn't hang it.
    while (game.uiCenter.isOpen('Faker') && engine.steps - start < 1200) {
      for (const kind of ['down', 'up'] as const) engine.touches.report({ kind, ...finger });
      step(every);
    }
    expect([game.awards.param, game.awards.title]).toEqual([diamonds, title]);
  });

  it('an award given while another is open waits its turn, and neither is lost', () => {
    const { game, engine, step } = newGame();
    game.awards.give(EnumAward.Diamond, 100);
    game.awards.give(EnumAward.Diamond, 30);
    step(2);
    // A second game on the same storage finds both awards, though neither has been taken on
    // screen.
    expect(newGame({ storage: engine.storage }).game.storageData.diamond).toBe(130);
    for (const sum of [100, 130]) {
      engine.drive.tap('btnGet');
      step(20);
      expect(game.storageData.diamond).toBe(sum);
    }
    expect(game.uiCenter.isOpen('Congratulations')).toBe(false);
  });
});
