/*
 * Drives the player's clockwork with hand-made time steps and checks income, double time, saving,
 * air gifts and the prize for time in the game. The steps are chosen just below or above a limit,
 * so their exact sizes matter. Listeners are pushed onto the player's lists to see what is told
 * and when.
 */
import { expect, test, vi } from 'vitest';
import { MemoryStorage } from '#engine/seams/storage';
import { gunLayout } from '../tables/records';
import { guns } from '../tables/rows/guns';
import { writeTable } from '../tables/table-text';
import { newPlayer } from '../testing/new-player';
import { recordingPages } from '../testing/recording-pages';

/**
 * A row with round numbers keeps the expected sums apart from the real gun table.
 */
const fiftyEveryTwoSeconds = writeTable([{ ...guns[0]!, output_gold: 50, gold_interval: 2 }], gunLayout);

test('a gun pays once in a long step, and twice the coins in double time', () => {
  const player = newPlayer({ texts: { gun: fiftyEveryTwoSeconds } });
  const onOutput = vi.fn();
  player.onCarOutput.push(onOutput);
  // Ten seconds hold five intervals of 2 s, but a gun pays once in a step: 50, not 250.
  player.update(10);
  expect(player.coinNum).toBe(50);
  // Double time runs down before the guns pay. Of 11 s one is left after the step, so 2 × 50 is
  // added and the sum is 150.
  player.GiveDoubleTime(11);
  player.update(10);
  expect(player.coinNum).toBe(150);
  // Listeners are told the plain 50 even when 100 was paid.
  expect(onOutput.mock.calls).toEqual([
    [50, 1, 0],
    [50, 1, 0],
  ]);
});

test('double time is told at once, then every second, and ends in its step', () => {
  const player = newPlayer();
  const left: number[] = [];
  player.onDoubleRemainTimeChange.push((seconds) => left.push(seconds));
  player.GiveDoubleTime(3700);
  // Minutes do not turn into hours: 3700 s are 61 × 60 + 40.
  expect(player.doubleTimeText()).toBe('61:40');
  player.doubleRemainTime = 3;
  // The steps leave 2.5, 2, 1.5, 1, 0.5 and 0. Of these only 2.5, 1 and 0 are told.
  for (let i = 0; i < 6; i++) player.update(0.5);
  expect(left).toEqual([3700, 2.5, 1, 0]);
  expect(player.world.storage.get('doubleRemainTime')).toBe('0');
});

test('the time of the last sight is saved in the first step and then every 5 s', () => {
  const player = newPlayer();
  const write = vi.spyOn(player.world.storage, 'set');
  // 501 steps of 0.02 s make 10.02 s. The countdown has to fall below 0, not just reach it, so the
  // third save is not yet due.
  for (let i = 0; i < 501; i++) player.update(0.02);
  expect(write.mock.calls.filter(([key]) => key === 'logouttime')).toHaveLength(2);
});

test('an air gift waits for the main page, then comes and goes', () => {
  const main = { isOpen: false };
  const { screens } = recordingPages(main);
  const player = newPlayer({ screens });
  const events: string[] = [];
  player.onCreateAirGift.push(() => events.push('comes'));
  player.onDestroyAirGift.push(() => events.push('goes'));
  // The wait of 30 s is over, but no gift comes while the main page is closed.
  player.update(31);
  expect(player.airGiftId).toBe(0);
  main.isOpen = true;
  player.update(1);
  expect(player.airGiftId).toBeGreaterThan(0);
  player.update(40);
  // The gift left in the step before. 29 s are one too few for the next, which the single second
  // below brings.
  player.update(29);
  expect(events).toEqual(['comes', 'goes']);
  player.update(1);
  player.openAirGift();
  expect(events).toEqual(['comes', 'goes', 'comes', 'goes']);
  // Opening a gift starts the full wait again.
  expect(player.airGiftNextTime).toBe(30);
});

// A stored rest of 0 without a prize to take loads as 2 s. A missing rest becomes the step's full
// wait, 120 s for step 2. Step 11 is ready at once.
test.each([
  [
    { curOnlinePStep: '3', onlinePrizeRemainTime: '0' },
    { isCanGetOnlinePrize: 0, onlinePrizeRemainTime: 2 },
  ],
  [{ curOnlinePStep: '2' }, { isCanGetOnlinePrize: 0, onlinePrizeRemainTime: 120 }],
  [{ curOnlinePStep: '11' }, { isCanGetOnlinePrize: 1, onlinePrizeRemainTime: 0 }],
])('the prize for time in the game goes on from %o', (texts, state) => {
  expect(newPlayer({ storage: new MemoryStorage(texts) })).toMatchObject(state);
});

test('a prize that has waited long enough can be taken, then the next one waits', () => {
  const player = newPlayer();
  // The first prize waits 60 s, the second 120 s.
  player.update(60);
  expect(player.isCanGetOnlinePrize).toBe(1);
  player.nextOnlinePrize();
  expect(player).toMatchObject({ curOnlinePStep: 2, isCanGetOnlinePrize: 0, onlinePrizeRemainTime: 120 });
});
