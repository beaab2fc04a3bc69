/*
 * Drives the home page through a headless game: taps by part name, counted steps and a set clock
 * stand in for a player. Each test starts from a small record laid over a default one, then reads
 * texts, open screens and stored values. Several tests open a second game on the same storage,
 * which shows what survives when the page closes at that moment.
 */
import { describe, expect, it } from 'vitest';
import { MemoryStorage } from '#engine/seams/storage';
import { TestPortal } from '#kit/testing/test-portal';
import { EnumAward, EnumCurrency } from '../shell/enums';
import { type NewGame, newGame } from '../testing/by-hand';

const now = new Date(2026, 4, 20, 12).getTime();
const HOUR = 3_600_000;
const DAY = 24 * HOUR;

/** Home with this record. */
function home(record: object, options: NewGame = {}) {
  // The given record overrides the defaults, and the ticket clock starts at now unless a test
  // moves it.
  const storage = new MemoryStorage({
    packData: JSON.stringify({ IsNewData: 'x', lastTicketTime: now, ...record }),
    version: '3',
  });
  const made = newGame({ now, storage, ...options });
  const text = (name: string): string | undefined => made.engine.drive.find(name)?.text;
  const tap = (name: string): void => {
    // A tap that hits nothing fails here under the part's name. Tests that expect a blocked button
    // call the drive directly.
    expect(made.engine.drive.tap(name), name).toBe(true);
    made.step(2);
  };
  return { ...made, text, tap };
}

describe('diamond runs', () => {
  it.each([
    [5, null],
    [6, '3/3'],
  ])('after %i races: %s', (playCount, shown) => {
    expect(home({ playCount }).text('tfDiamondTimes') ?? null).toBe(shown);
  });

  it('say when the next ticket comes', () => {
    // This is 1 h 2 min 3 s. The last ticket is set 3 hours back plus this remainder, and a ticket
    // takes 3 hours, so exactly the remainder is left to show.
    const left = HOUR + 2 * 60_000 + 3000;
    const { text, step } = home({ playCount: 6, diamondTickets: 2, lastTicketTime: now - 3 * HOUR + left });
    expect([text('tfDiamondTimes'), text('tfCountDown')]).toEqual(['2/3', '1:02:03后']);
    // Sixty steps make a second, so one more than that lets the countdown tick once.
    step(61);
    expect(text('tfCountDown')).toBe('1:02:02后');
  });

  it('take a ticket that floats up first, and meanwhile nothing else', () => {
    const { game, engine, tap, step } = home({ playCount: 6, diamondTickets: 1 });
    tap('btnDiamonds');
    engine.drive.tap('btnStart');
    // With the 2 steps inside tap this makes 42, about 700 ms, still short of the 792 ms after
    // which the ticket is taken. The 10 steps below pass it.
    step(40);
    expect([game.storageData.diamondTickets, game.storageData.playCount]).toEqual([1, 6]);
    step(10);
    expect([game.storageData.diamondTickets, game.storageData.playCount]).toEqual([0, 7]);
    expect(game.uiCenter.isOpen('MatchDialog')).toBe(true);
    // The page closes before the run has begun.
    const again = newGame({ now, storage: engine.storage });
    // The ticket was spent but its run had not begun, so the next visit gives it back: 0 becomes
    // 1.
    expect(again.game.storageData.diamondTickets).toBe(1);
    again.step();
    // One more visit still reads 1, so the same ticket is not returned twice.
    expect(newGame({ now, storage: engine.storage }).game.storageData.diamondTickets).toBe(1);
  });

  it('start for a video without a ticket, three times a day', () => {
    const portal = new TestPortal();
    const { game, engine, tap, step, text } = home({ playCount: 6, diamondTickets: 0 }, { portal });
    for (let run = 1; run <= 3; run++) {
      tap('btnDiamonds');
      tap('btnTicket');
      portal.answer();
      portal.answer();
      step();
      // The ticket from the video goes straight into the run. Tickets therefore stay at 0 while
      // the count of runs rises.
      expect(game.storageData).toMatchObject({ ticketVideos: run, diamondTickets: 0, playCount: 6 + run });
      // If the page closes now, the run is still to come.
      const copy = engine.storage.copy();
      // Opened on a copy, so that the ticket returned here does not reach the game that goes on
      // below.
      expect(newGame({ now, storage: copy }).game.storageData.diamondTickets).toBe(1);
      game.gameModule.event('match_over');
      game.gameModule.event('start');
      game.gameModule.event('back');
      step(2);
    }
    // Three videos have been used and no ticket is left, so the tap ends in the notice instead of
    // the ticket dialog.
    tap('btnDiamonds');
    expect(text('toast')).toBe('体力恢复中，请稍后');
  });
});

it('gives a ticket for a video that ends after its dialog has closed', () => {
  const portal = new TestPortal();
  const { game, tap } = home({ playCount: 6, diamondTickets: 0 }, { portal });
  // The dialog is closed before the portal answers. The ticket is then kept and no run starts, so
  // the count stays at 6.
  for (const name of ['btnDiamonds', 'btnTicket', 'btnClose']) tap(name);
  portal.answer();
  expect(game.storageData).toMatchObject({ ticketVideos: 1, diamondTickets: 1, playCount: 6 });
});

it('shows new grounds one after another, a moment after the player is home', () => {
  const { game, tap, step } = home({});
  const { gameModule, awards } = game;
  const shown = () => [awards.goodsType, awards.param];
  gameModule.event('enter_game');
  gameModule.event('Achieve', 150, EnumCurrency.Exceed);
  gameModule.event('Achieve', 30, EnumCurrency.Relive);
  gameModule.event('Achieve', 31, EnumCurrency.Relive);
  gameModule.event('back');
  step(10);
  // The next run begins before the moment has passed.
  gameModule.event('enter_game');
  // Ten steps are about 167 ms, less than the 200 ms home waits before it shows an award. Leaving
  // home drops that wait, and the ground stays queued.
  step(10);
  expect(shown()).toEqual([EnumAward.Invalid, 0]);
  game.uiCenter.closeUI('MatchDialog');
  gameModule.event('back');
  // Thirteen steps are about 217 ms, just past the wait.
  step(13);
  expect(shown()).toEqual([EnumAward.Scene, 1]);
  tap('btnGet');
  // Closing the first award brings the second at once. The two revive counts, 30 and 31, add only
  // one ground between them, so nothing follows ground 4.
  expect([...shown(), game.storageData.sceneIndex]).toEqual([EnumAward.Scene, 4, 1]);
  tap('btnGet');
  expect(shown()).toEqual([EnumAward.Invalid, 0]);
});

it('lets diamonds fly to their counter, and takes them away at once', () => {
  const { game, engine, step, text } = home({ diamond: 100 });
  game.storageData.diamond += 60;
  step(2);
  // The record already holds 160, but the counter keeps the old amount while 20 flyers are on
  // their way.
  expect([text('tfDiamond'), game.screens.layers.top.children.length]).toEqual(['100', 20]);
  step(75);
  expect(Number(text('tfDiamond'))).toBeGreaterThan(100);
  expect(Number(text('tfDiamond'))).toBeLessThan(160);
  expect(engine.sound.played.at(-1)?.name).toBe('getDiamond');
  step(20);
  expect(text('tfDiamond')).toBe('160');
  // A loss skips the flight and needs no step to show.
  game.storageData.diamond = 100;
  expect(text('tfDiamond')).toBe('100');
});

describe('the sign-in', () => {
  it('of a new day waits until the player is home from his run', () => {
    const { game, engine, step, tap } = home({}, { signIn: true });
    const isOpen = () => game.uiCenter.isOpen('Sign');
    tap('item0');
    tap('btnGet');
    game.gameModule.event('enter_game');
    engine.clock.pass(DAY);
    // Home is closed during the run, so the sign-in is only remembered and opens with the way
    // back.
    game.comeBack(DAY);
    expect(isOpen()).toBe(false);
    game.gameModule.event('back');
    expect(isOpen()).toBe(true);
    // Yesterday's dialog is answered today: today's comes at the next chance.
    engine.clock.pass(DAY);
    // The dialog is still open from the day before, so no second one is noted as waiting. Only the
    // next return, after it has been answered, opens today's.
    game.comeBack(DAY);
    step(2);
    tap('item1');
    tap('btnGet');
    expect(isOpen()).toBe(false);
    game.comeBack(DAY);
    expect(isOpen()).toBe(true);
  });

  // The seven items repeat: 7 and 14 rewards both lead to item 0 again, as 7 % 7 and 14 % 7 are 0.
  it.each([
    [0, EnumAward.Diamond, 200],
    [1, EnumAward.Skin, 2],
    [6, EnumAward.Scene, 2],
    [7, EnumAward.Diamond, 200],
    [14, EnumAward.Diamond, 200],
  ])('after %i rewards gives the next one, and only that', (signCount, type, param) => {
    const { game, engine, step, tap } = home(
      { signCount, diamond: 5, sceneUnlocks: signCount < 7 ? [0] : [0, 2] },
      { signIn: true },
    );
    const { storageData, uiCenter, awards } = game;
    step(30);
    // The item after the due one must do nothing. After 6 rewards that is item 0, since (6 + 1) %
    // 7 is 0.
    tap(`item${(signCount + 1) % 7}`);
    expect(uiCenter.isOpen('Sign')).toBe(true);
    tap(`item${signCount % 7}`);
    expect([uiCenter.isOpen('Sign'), awards.goodsType, awards.param]).toEqual([false, type, param]);
    expect(storageData.signCount).toBe(signCount + 1);
    if (type === EnumAward.Skin) expect(storageData.isUnlockSkin(param)).toBe(true);
    if (type === EnumAward.Scene) expect(storageData.isUnlockScene(param)).toBe(true);
    // The award is open and not taken yet: closing the page keeps it, and the day is over.
    const again = newGame({ now, storage: engine.storage, signIn: true });
    // Diamonds are in the record before the player takes them: 5 + 200 makes 205 even if the page
    // closes now.
    expect(again.game.storageData.diamond).toBe(type === EnumAward.Diamond ? 5 + param : 5);
    expect(again.game.uiCenter.isOpen('Sign')).toBe(false);
    const later = newGame({ now: now + 3 * DAY, storage: engine.storage, signIn: true });
    expect(later.game.uiCenter.isOpen('Sign')).toBe(true);
  });
});
