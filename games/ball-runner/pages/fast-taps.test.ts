/*
 * Plays each case twice in new games, once with the taps its screen needs and once with extra
 * ones, and compares what is left at the end. A case opens its screen by a call or by events,
 * waits, taps the named button fast and lets the game run on. The result gathers diamonds,
 * tickets, open screens, run state and videos asked for, so a tap that reaches the next screen
 * shows up in one of them.
 */
import { expect, it } from 'vitest';
import { tapFast } from '#engine/headless/eager-thumb';
import { TestPortal } from '#kit/testing/test-portal';
import type { BallRunner } from '../ball-runner';
import { UIID } from '../shell/uiid';
import { newGame } from '../testing/by-hand';

/** The screen that a button or an accident brings must be seen before it is pressed. */
it.each([
  {
    what: 'who takes the diamonds of a run spends no ticket',
    open: ({ diamondResultOpenParam, uiCenter }: BallRunner) => {
      uiCenter.closeUI(UIID.IndexView);
      diamondResultOpenParam.Diamond = 9;
      uiCenter.openUI(UIID.DiamondResult);
    },
    button: 'btnGet',
    taps: 1,
  },
  {
    what: 'who wins the tap game still has the choice to double the prize',
    open: ({ uiCenter }: BallRunner) => uiCenter.openUI(UIID.Faker),
    button: 'btnAccelerate',
    taps: 9,
    more: 6,
  },
  {
    what: 'who taps on after a crash starts no video',
    open: (game: BallRunner) => game.uiCenter.openUI(UIID.Relive),
    button: 'btnRevive',
    taps: 0,
    wait: 0,
  },
  {
    what: 'who taps on when the opponents are found still reads how to steer',
    open: ({ gameModule }: BallRunner) => {
      gameModule.event('enter_game');
      gameModule.event('match_over');
    },
    button: 'boxGuide',
    taps: 0,
    wait: 0,
  },
])('$what', ({ open, button, taps, more = 2, wait = 60 }) => {
  const after = (times: number) => {
    const portal = new TestPortal();
    const { engine, game, step } = newGame({ portal });
    Object.assign(game.storageData, { playCount: 30, diamondTickets: 2 });
    open(game);
    step(wait);
    tapFast(engine, button, times);
    step(100);
    const { diamond, diamondTickets } = game.storageData;
    const screens = Object.values(UIID).filter((id) => game.uiCenter.isOpen(id));
    return { diamond, diamondTickets, screens, run: game.gameScene.gameState, videos: portal.asked.length };
  };
  // The tap game compares 15 taps with 9. The crash case compares 2 with none, so there even one
  // accepted tap is too many.
  expect(after(taps + more)).toEqual(after(taps));
});
