/*
 * Starts the game on an in-memory storage and checks what becomes of the player's record, both
 * live in `game.storageData` and as the text under `packData`. Changes wait for a step before they
 * are stored, so a test that changes something and reads the text must step first. A second
 * `newGame` on the same storage plays a reload of the page and shows that a conversion or a
 * payment happens once. Time is moved by hand through the clock.
 */
import { describe, expect, it } from 'vitest';
import { MemoryStorage } from '#engine/seams/storage';
import { newGame } from '../testing/by-hand';
import { earlierSave } from '../testing/earlier-save';

const HOUR = 3_600_000;
/**
 * Noon in local time: 2 hours later is still the same day, 14 hours later is the next one.
 */
const now = new Date(2026, 4, 20, 12).getTime();

const saved = (storage: MemoryStorage) => JSON.parse(storage.get('packData')!);
/**
 * `more` is spread last, so a test can add keys or replace the two given here.
 */
const stored = (record: object, more: Record<string, string> = {}) =>
  new MemoryStorage({ packData: JSON.stringify(record), version: '5', ...more });

describe('the record', () => {
  it('is written once on a first start', () => {
    const { engine } = newGame({ now });
    const record = saved(engine.storage);
    expect(engine.storage.get('version')).toBe('1');
    expect(record).toMatchObject({ skinUnlocks: [0, 1], diamondTickets: 3, lastTicketTime: now, playCount: 0 });
    expect(record.videoNums).toEqual(Array(38).fill(0));
    expect(record.trailVideoNums).toEqual(Array(18).fill(0));
  });

  it('is written once a step, however much changes', () => {
    const { engine, game, step } = newGame();
    const heard: number[][] = [];
    game.gameModule.on('Diamonds', heard, (...counts) => heard.push(counts));
    for (let i = 0; i < 10; i++) game.storageData.diamond += 5;
    step();
    expect(heard).toHaveLength(10);
    // Each change is told at once with the old and the new count; the tenth goes from 45 to 50.
    // Only the writing is gathered into one step.
    expect(heard.at(-1)).toEqual([45, 50]);
    expect(engine.storage.get('version')).toBe('2');
    step(10);
    expect(engine.storage.get('version')).toBe('2');
  });

  it('counts the balls of an old record from 1, once', () => {
    const storage = stored({ skinUnlocks: [0, 4, 7], diamond: 30 });
    newGame({ storage });
    // Each old id goes up by one, 0, 4, 7 to 1, 5, 8, and the new 0 is added. The mark `IsNewData`
    // keeps the next start from shifting them again.
    expect(saved(storage)).toMatchObject({
      skinUnlocks: [1, 5, 8, 0],
      diamond: 30,
      IsNewData: 'isNewData',
      playCount: 6,
    });
    newGame({ storage });
    expect(saved(storage).skinUnlocks).toEqual([1, 5, 8, 0]);
  });

  it('says that ids are new only together with the new ids', () => {
    const storage = stored({ skinUnlocks: [0, 4, 7] });
    // Without a step nothing is written yet. A mark stored ahead of the ids would leave them
    // unshifted for good if the page closed in between.
    newGame({ storage, steps: 0 });
    expect([saved(storage).skinUnlocks, storage.get('IsNewData')]).toEqual([[0, 4, 7], null]);
  });

  it.each([
    ['half a text', '{"diamond":12'],
    ['no record', '[1,2]'],
  ])('keeps %s under a key of its own and starts anew', (_, text) => {
    const storage = new MemoryStorage({ packData: text });
    newGame({ storage });
    expect(storage.get('packData.unreadable')).toBe(text);
    expect(saved(storage).skinUnlocks).toEqual([0, 1]);
  });

  it('takes the first ball, trail or ground in place of one that does not exist', () => {
    // The mark is set in this record, so the ids are judged as they stand and not shifted first.
    // Trail 18 is just past the end, as the trails count from 0.
    const strange = { skinIndex: 40, showSkinIndex: 37, trailIndex: 18, sceneIndex: -1, diamond: 'many' };
    const { game } = newGame({ storage: stored({ ...strange, IsNewData: 'isNewData' }) });
    const { skinIndex, showSkinIndex, trailIndex, sceneIndex, diamond } = game.storageData;
    expect([skinIndex, showSkinIndex, trailIndex, sceneIndex, diamond]).toEqual([1, 1, 0, 0, 0]);
  });

  it('loads what earlier versions stored, whole and with all that was on its way', () => {
    const { texts } = earlierSave;
    const storage = new MemoryStorage({ ...texts });
    newGame({ storage, now: earlierSave.now });
    const before = JSON.parse(texts.packData);
    const owed = { diamond: before.diamond + 112, record: 45, diamondTickets: 1, loginTime: earlierSave.now };
    expect(saved(storage)).toEqual({ ...before, ...owed });
    // The debts are paid into the record, so their text must go, or the next start would pay them
    // again.
    expect(storage.get('ballRunnerOwed')).toBeNull();
  });

  it('applies the sound switches as it is loaded, and keeps each change', () => {
    const storage = stored({ isMusicOn: false, isSoundOn: false });
    const { engine, game } = newGame({ storage });
    expect([engine.sound.musicOn, engine.sound.effectsOn]).toEqual([false, false]);
    Object.assign(game.storageData, { isMusicOn: true, isSoundOn: true });
    engine.step();
    expect(saved(storage)).toMatchObject({ isMusicOn: true, isSoundOn: true });
  });

  it('tells a change of ball once, and draws only owned balls where chance chooses', () => {
    const { game } = newGame();
    let changes = 0;
    game.gameModule.on('change_SKIN', game, () => changes++);
    game.storageData.skinIndex = 0;
    expect(changes).toBe(0);
    game.storageData.unlockSkin(9);
    const drawn = new Set<number>();
    for (let i = 0; i < 50; i++) {
      game.gameModule.event('game_over', 3);
      drawn.add(game.gameScene.player.skinIndex);
    }
    // The balls owned are 0, 1 and 9. Choosing 0 leaves the ball to chance, and the player counts
    // from 0, so balls 1 and 9 show up as 0 and 8.
    expect([...drawn].sort()).toEqual([0, 8]);
    changes = 0;
    game.storageData.skinIndex = 7;
    expect([changes, game.storageData.showSkinIndex]).toEqual([1, 6]);
  });
});

describe('tickets', () => {
  // A ticket takes 3 hours. After 5 hours one has grown and the base moves up by 3, so 2 hours go
  // on counting; after 10 hours three have grown, all are there, and the base becomes now. A count
  // below zero is lifted to 0 before the new ticket is added.
  it.each([
    ['one, the base 5 h ago', 1, now - 5 * HOUR, 2, now - 2 * HOUR],
    ['none, the base 10 h ago', 0, now - 10 * HOUR, 3, now],
    ['all, the base 4 h ago', 3, now - 4 * HOUR, 3, now],
    ['one, the clock set back by a day', 1, now + 24 * HOUR, 1, now],
    ['fewer than none', -6, now - 3 * HOUR, 1, now],
  ])('grow while the page is closed: %s', (_, diamondTickets, lastTicketTime, tickets, base) => {
    const storage = stored({ diamondTickets, lastTicketTime });
    newGame({ now, storage });
    expect(saved(storage)).toMatchObject({ diamondTickets: tickets, lastTicketTime: base });
  });

  it('grow in an open page, also while it is hidden for long', () => {
    const { engine, game, step } = newGame({ now });
    game.storageData.diamondTickets = 0;
    game.storageData.lastTicketTime = now;
    engine.clock.pass(3 * HOUR - 30_000);
    // 61 seconds of steps carry the clock past the 30 seconds that were left of the period.
    step(61 * 60);
    expect(game.storageData.diamondTickets).toBe(1);
    engine.clock.pass(7 * HOUR);
    game.comeBack(7 * HOUR);
    // Seven hours hold two whole periods, which bring the one ticket to three.
    expect(game.storageData.diamondTickets).toBe(3);
  });
});

it('begins a new day when the page comes back on one', () => {
  const { engine, game } = newGame({ now });
  Object.assign(game.storageData, { loginId: 4, ticketVideos: 3, fakerCount: 2 });
  engine.clock.pass(2 * HOUR);
  game.comeBack(2 * HOUR);
  expect(game.storageData).toMatchObject({ loginId: 4, ticketVideos: 3, fakerCount: 2 });
  engine.clock.pass(12 * HOUR);
  game.comeBack(12 * HOUR);
  expect(game.storageData).toMatchObject({ loginId: 0, ticketVideos: 0, fakerCount: 0 });
});

it('pays a run that the page did not live to end', () => {
  const { engine, game, step } = newGame();
  game.gameModule.event('score_change', 12);
  game.gameModule.event('score_change', 9);
  // Each event adds one diamond whatever count it carries, so these three owe 3 and not 6. Of the
  // scores the higher one, 12, stays.
  for (const count of [1, 2, 3]) game.gameModule.event('diamond', count);
  step();
  const again = newGame({ storage: engine.storage });
  expect([again.game.storageData.record, again.game.storageData.diamond]).toEqual([12, 3]);
  // The second start has settled the debt, so a third finds nothing more to pay.
  const third = newGame({ storage: engine.storage });
  expect(third.game.storageData.diamond).toBe(3);
});
