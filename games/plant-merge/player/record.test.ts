/*
 * Checks what a start of the game makes of a stored record, and what play writes back. A case
 * starts a SteppedGame on a record or a storage, then compares the live gameData or the stored
 * fields. Starting a second SteppedGame on the first one's storage stands for a reload, so only
 * what was really written can pass.
 */
import { describe, expect, it } from 'vitest';
import { MemoryStorage } from '#engine/seams/storage';
import { earlierSave } from '../testing/earlier-save';
import { SteppedGame } from '../testing/stepped-game';
import { getJieSuanGold } from './level-gold';
import { startDay } from './new-day';
import { POT } from './plant-slot-vo';

/**
 * Noon, local time. Months count from 0, so day(14, 1) is 14 February and shares its day of the
 * month with day(14).
 */
const day = (date: number, month = 0): number => new Date(2026, month, date, 12).getTime();

describe('the record', () => {
  it('starts a new player', () => {
    const { stored } = new SteppedGame({ now: day(14) });
    expect(stored).toMatchObject({ gold: '1000', diamond: '0', guanka: 0, loginDay: 1, today: 14, zhalanIds: [1] });
    expect(stored.slotPlants).toMatchObject({
      1: { id: 10101, isUnlock: true },
      0: { id: 0, isShow: false },
      14: { id: 0 },
    });
    expect(stored.skills).toEqual({ 0: { id: 0, count: 1 }, 1: { id: 1, count: 1 }, 2: { id: 2, count: 1 } });
  });

  it('counts days by the whole date', () => {
    const used = { ...new SteppedGame({ now: day(14) }).stored, freeGoldTimes: 7, tianfuYaoqingTimes: 2 };
    const sameDay = new SteppedGame({ record: used, now: day(14) }).stored;
    expect(sameDay).toMatchObject({ freeGoldTimes: 7, loginDay: 1 });
    // On 14 February today is 14 as before, so only lastDay shows the new day. tianfuYaoqingTimes
    // stays 2 because initKuaTian does not reset it.
    const monthLater = new SteppedGame({ record: used, now: day(14, 1) }).stored;
    expect(monthLater).toMatchObject({ freeGoldTimes: 0, tianfuYaoqingTimes: 2, loginDay: 2 });
  });

  it('begins a new day in a game that was left open', () => {
    const { clock, game } = new SteppedGame({ now: day(14) });
    game.gameData.userData.freeGoldTimes = 7;
    startDay(game.gameData);
    expect(game.gameData.userData).toMatchObject({ freeGoldTimes: 7, loginDay: 1 });
    clock.pass(86_400_000);
    startDay(game.gameData);
    expect(game.gameData.userData).toMatchObject({ freeGoldTimes: 0, loginDay: 2 });
  });

  it('keeps huge balances to the last digit', () => {
    // The exact result has 31 digits, about twice what a plain number could hold.
    const first = new SteppedGame({ record: { ...new SteppedGame().stored, gold: '2e+30' } });
    first.game.gameData.addGold(-90);
    expect(first.game.gameData.gold.toFixed()).toBe('1999999999999999999999999999910');
    first.game.gameData.upload();
    expect(new SteppedGame({ storage: first.storage }).game.gameData.gold.toFixed()).toBe(
      '1999999999999999999999999999910',
    );
  });

  it('keeps text that it cannot read, and begins anew', () => {
    const storage = new MemoryStorage({ udataCache: '{"gold":"5' });
    expect(new SteppedGame({ storage }).game.gameData.gold.toNumber()).toBe(1000);
    expect([...storage.texts.values()]).toContain('{"gold":"5');
  });

  it('mends fields that make no sense and keeps the others', () => {
    // Infinity is no finite amount, so diamonds begin at 0. Key 3 wins over the slot 7 written
    // inside it, and key 20 lies beyond the 15 slots. Twelve levels won earn fence 2, which is why
    // zhalanIds ends as [1, 2].
    const record = {
      gold: 'much',
      diamond: 'Infinity',
      guanka: 12,
      slotPlants: { 3: { slot: 7, id: 10104 }, 4: 'gone', 20: { slot: 20, id: 10104 } },
      useZhaLanId: 77,
      unlockPlants: null,
      zhalanIds: [1, 1, 'two'],
      tujianIds: {},
    };
    const { gameData } = new SteppedGame({ record }).game;
    expect(gameData.gold.toNumber()).toBe(1000);
    expect(gameData.diamond.toNumber()).toBe(0);
    expect(gameData.userData).toMatchObject({ guanka: 12, zhalanIds: [1, 2], unlockPlants: { 10101: { count: 0 } } });
    expect(gameData.userData.slotPlants).toMatchObject({ 3: { slot: 3, id: 10104, bianyiId: 0 }, 4: { id: 0 } });
    expect([gameData.slots.length, gameData.userData.useZhaLanId]).toEqual([15, 1]);
  });

  it('hands out what the last page could not, once', () => {
    // Each of these entries must be dropped alone, without taking the 250 gold and 80 diamonds
    // with it.
    const nonsense = [{ kind: 'gold', amount: 'x' }, { kind: 'gold', amount: '-9' }, { kind: 'nonsense' }, 'more'];
    const owed = [{ kind: 'gold', amount: '250' }, { kind: 'diamond', amount: '80' }, ...nonsense];
    const { storage, game } = new SteppedGame({ record: { ...new SteppedGame().stored, owed } });
    expect([game.gameData.gold.toNumber(), game.gameData.diamond.toNumber()]).toEqual([1250, 80]);
    // Paid debts have left the record: a second payment would make this 1500.
    expect(new SteppedGame({ storage }).game.gameData.gold.toNumber()).toBe(1250);
  });

  it('loads what earlier versions stored, whole and with all that was on its way', () => {
    const { now, texts } = earlierSave;
    const before = JSON.parse(texts.udataCache);
    const { game, stored } = new SteppedGame({ storage: new MemoryStorage({ ...texts }), now });
    // Slots 8 and 10 are taken out because the start puts a plant and a pot there. The others must
    // come through unchanged.
    const { 8: plant, 10: pot, ...slots } = before.slotPlants;
    expect(stored).toEqual({
      ...before,
      gold: game.gameData.gold.toFixed(),
      diamond: '487',
      slotPlants: { ...slots, 8: { ...plant, id: 10105, bianyiId: 2 }, 10: { ...pot, id: POT } },
      bestLvPlantPassTimes: { id: 10308, count: 4 },
      owed: [],
    });
    expect(game.gameData.gold.minus(before.gold).toNumber()).toBe(7270 + getJieSuanGold(game.gameData));
  });

  it('is stored within a second of any change', () => {
    const stepped = new SteppedGame();
    stepped.run(700);
    // The change falls 700 milliseconds after the start, not on a full second.
    stepped.game.gameData.userData.loginDay = 99;
    stepped.run(1000);
    expect(stepped.stored.loginDay).toBe(99);
  });

  it('has what a video gave as soon as it ends', () => {
    const { game, portal, storage } = new SteppedGame({ videos: true });
    game.videos.ask({ pay: () => game.gameData.addGold(500) });
    portal.answer();
    // No time is run between the answer and this start, so the gift must have been stored at once:
    // 1000 + 500.
    expect(new SteppedGame({ storage }).game.gameData.gold.toNumber()).toBe(1500);
  });
});
