/*
 * Checks that rewards outlive a restart and are paid a single time. A restart is played by making
 * a second player on the same storage, so whatever passes between the two must have gone through
 * saved text. onEnterGame is the step that settles the debts.
 */
import { expect, test } from 'vitest';
import { MemoryStorage } from '#engine/seams/storage';
import { earlierSave } from '../testing/earlier-save';
import { newPlayer } from '../testing/new-player';
import { landWaitingGuns, payReward } from './pay-reward';

test('what one run owes the next one pays, once', () => {
  const first = newPlayer();
  first.owed.keep('battle', { coins: 70 });
  // A second debt of the same kind replaces the first: the player gets 90 coins, not 160.
  first.owed.keep('battle', { coins: 90, diamonds: 3 });
  first.owed.keep('wheel', { character: 2 });
  const { storage } = first.world;
  // The second start finds the debts settled, so the coins stay at 90 and don't grow to 180.
  for (let start = 0; start < 2; start++) {
    const next = newPlayer({ storage });
    next.onEnterGame();
    expect(next).toMatchObject({ coinNum: 90, diamondNum: 3 });
    expect(next.hasCharacter(2)).toBe(true);
  }
  expect(storage.get('owed')).toBeNull();
});

test('guns wait for free slots, also over a restart', () => {
  // Slots 0 to 8 hold guns 1 to 9 and slot 9 is empty, so just one of the three guns below finds a
  // place.
  const gunList = Array.from({ length: 10 }, (_, slot) => `${slot === 9 ? 0 : slot + 1},${slot}|`).join('');
  const storage = new MemoryStorage({ gunList });
  payReward(newPlayer({ storage }), { guns: [4, 4, 5] });

  const player = newPlayer({ storage });
  player.onEnterGame();
  expect(player.getCarIdByIdx(9)).toBe(4);
  expect(landWaitingGuns(player)).toEqual([]);
  // Freeing slot 0 lets the second 4 land, first come first served, and leaves the 5 waiting.
  player.deleteCar(0);
  expect(landWaitingGuns(player)).toEqual([0]);
  expect(player.owed.get('guns')).toEqual({ guns: [5] });
});

test('a spin that a video has paid for stays free until it is used', () => {
  const player = newPlayer();
  player.cutLotteryCnt();
  player.refreshLotteryTime();
  expect(player.isLotteryFree()).toBe(false);
  // The paid spin is kept as a debt, not as lottery time, so the next player on this storage finds
  // it.
  payReward(player, { freeSpin: true });
  const next = newPlayer({ storage: player.world.storage });
  expect(next.isLotteryFree()).toBe(true);
  next.cutLotteryCnt();
  expect(next.isLotteryFree()).toBe(false);
});

test('what earlier versions stored loads whole, with all that was on its way', () => {
  const { now, texts } = earlierSave;
  const storage = new MemoryStorage({ ...texts });
  const player = newPlayer({ storage, time: now });
  player.onEnterGame();
  // Keeps only keys whose text is new or different, so a key rewritten by accident would fail the
  // test.
  const changed = [...storage.texts].filter(([key, text]) => texts[key as keyof typeof texts] !== text);
  expect(Object.fromEntries(changed)).toEqual({
    coinNum: '212679',
    diamondNum: '2447',
    gunList: texts.gunList.replace('0,4', '4,4'),
    gunBuyCountList: '1,3|4,1|',
    watchAdCount: '75',
    achiList: texts.achiList.replace('304,74', '304,75'),
    owed: '{"spin":{}}',
  });
});
