/*
 * Starts players from empty, damaged and older storage and looks at what they load, save and are
 * offered. Time is set by hand, so that new days and hours away can be played through. Several
 * tests build a second player on the same storage or on a copy, which stands for a reload.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { MemoryStorage } from '#engine/seams/storage';
import type { OfflineOffer } from '../shell/page-calls';
import { newPlayer } from '../testing/new-player';
import { recordingPages } from '../testing/recording-pages';

// Days are taken from the local calendar, so the time zone is fixed for every test, wherever it
// runs.
beforeEach(() => void vi.stubEnv('TZ', 'Asia/Shanghai'));

test('a first start with empty storage', () => {
  const player = newPlayer();
  const saved = Object.fromEntries(player.world.storage.texts);
  // In `gunList` each entry is a gun id and its slot: gun 1 stands in slot 0, and 0 marks the nine
  // empty slots.
  expect(saved).toMatchObject({
    gunList: '1,0|0,1|0,2|0,3|0,4|0,5|0,6|0,7|0,8|0,9|',
    gunMaxLvl: '1',
    skillList: '1,1',
    taskList: [1, 2, 3, 4, 5, 6].map((id) => `${id},0,false,false`).join('|'),
    randomPrizeCnt: '5',
    lotteryYesBigCnt: '4',
    isSoundOpen: '1',
  });
  // The first hero is there at level 1 although no list of heroes has been written.
  expect(saved).not.toHaveProperty('characterList');
  expect(saved).not.toHaveProperty('gunBuyCountList');
  expect(player).toMatchObject({ newbieGuideStep: 1, stageId: 1, driverId: 1, petId: 0, coinNum: 0 });
  expect(player.getCharacterLvl(1)).toBe(1);
});

test('text that makes no sense harms nothing and is kept', () => {
  const texts = {
    coinNum: 'many',
    diamondNum: '12.2',
    gunMaxLvl: '77',
    gunId: '300',
    gunList: '3,0|99,1|5,12|0,2|4,4|',
    curRecommendGunId: 'abc',
    characterId: '42',
    characterList: '1,15|42,3|2,nine',
    skillList: '1,15',
    stageId: '-3',
    stageMode: '1',
    achiList: 'x|101,2,true,false',
    isSoundOpen: '5',
    owed: '{',
  };
  const player = newPlayer({ storage: new MemoryStorage(texts) });
  // An id that no hero has must add nothing to the list checked below.
  player.giveCharacter(99);
  // "many" counts as 0 and 12.2 diamonds are rounded up to 13. The best gun is held at 50, stage
  // -3 becomes 1, and the boss mode falls away with it.
  expect(player).toMatchObject({ coinNum: 0, diamondNum: 13, carMaxLvl: 50, carId: 1, stageId: 1, stageMode: 0 });
  expect(player).toMatchObject({ curRecommendCarId: 1, driverId: 1, isSoundOpen: false, isNewbiePlayer: false });
  // Gun 3 in slot 0 and gun 4 in slot 4 remain. Gun 99 does not exist, and slot 12 lies beyond the
  // ten slots.
  expect(player.carParkList).toEqual([3, 0, 0, 0, 4, 0, 0, 0, 0, 0]);
  // Of three heroes one is left: 42 is unknown and "nine" is no level. The hero's level 15 is cut
  // to 10, while the skill below keeps its 15.
  expect([player.characters.ids, player.characters.levels]).toEqual([[1], [10]]);
  expect(player.getSkillLvl(1)).toBe(15);
  const { storage } = player.world;
  // The whole old text is kept, even where some of its entries could be read, as in `achiList`.
  for (const key of ['coinNum', 'gunList', 'characterList', 'achiList', 'owed'] as const) {
    expect(storage.get(`${key}.unreadable`)).toBe(texts[key]);
  }
  // "null" is valid JSON but holds no record, so it must act like an empty one.
  expect(newPlayer({ storage: new MemoryStorage({ owed: 'null' }) }).owed.get('guns')).toBeUndefined();
});

test('lessons begin again until the first battle is won, and nothing is paid for the time away before that', () => {
  const storage = new MemoryStorage();
  newPlayer({ storage }).saveLogoutTime();
  const later = { storage, time: Date.UTC(2026, 2, 10, 5) };
  const again = newPlayer(later);
  expect([again.isNewbiePlayer, again.newbieGuideStep, again.hasOfflineReward()]).toEqual([true, 1, false]);
  // Only the stage changes between the last two players. The saved time of leaving is the same,
  // yet now it earns a reward.
  storage.set('stageId', '2');
  const winner = newPlayer(later);
  expect([winner.isNewbiePlayer, winner.newbieGuideStep, winner.hasOfflineReward()]).toEqual([false, 0, true]);
});

// Boss battles come at the stage after each multiple of 3, such as 4 and 22. At other stages the
// stored mode is dropped.
test.each([
  [3, 0],
  [4, 1],
  [5, 0],
  [22, 1],
])('a stored boss battle at stage %i loads as mode %i', (stageId, mode) => {
  const storage = new MemoryStorage({ stageId: String(stageId), stageMode: '1' });
  expect(newPlayer({ storage }).stageMode).toBe(mode);
});

test('days are those of the player’s own calendar', () => {
  const storage = new MemoryStorage();
  // Takes the hour in local time, 8 hours ahead of UTC.
  const at = (day: number, hour: number) => newPlayer({ storage, time: Date.UTC(2026, 0, day, hour - 8) });

  // 7 o'clock on the 1st is still 31 December in UTC, while 9 o'clock is 1 January. Counting in
  // UTC would begin a new day between the two.
  const early = at(1, 7);
  expect(early.hasCheckInReward()).toBe(true);
  early.saveCheckInData(2026, 1, 1, 1);
  // Three spins take the 5 tries to 2 and the 4 spins before the big prize to 1.
  for (let i = 0; i < 3; i++) early.cutLotteryCnt();
  early.countFreeDiamondGift();
  early.tables.dailyTask.checkTask(1, 5);

  const late = at(1, 9);
  expect(late.hasCheckInReward()).toBe(false);
  expect(late).toMatchObject({ randomPrizeCnt: 2, lotteryYesBigCnt: 1, todayGetFreeDiamondCnt: 1 });
  expect(late.isLotteryFree()).toBe(false);
  expect(late.getTask(1)?.finishNum).toBe(5);

  // Local midnight is 16:00 UTC on the 1st, so in UTC this is the same day as the visit before.
  // The counts must begin anew all the same.
  const next = at(2, 0);
  expect(next.hasCheckInReward()).toBe(true);
  expect(next).toMatchObject({ randomPrizeCnt: 5, lotteryYesBigCnt: 4, todayGetFreeDiamondCnt: 0 });
  expect(next.isLotteryFree()).toBe(true);
  expect(next.getTask(1)?.finishNum).toBe(0);
});

test('time away pays for two hours at most, and never a new player', () => {
  const time = Date.UTC(2026, 2, 10, 4);
  const offered = (texts: Record<string, string>) => {
    const { screens, calls } = recordingPages();
    const player = newPlayer({ storage: new MemoryStorage(texts), time, screens });
    player.onEnterGame();
    // A recorded call is its name followed by its arguments. The result is `undefined` if no offer
    // was shown.
    const offer = calls.find(([name]) => name === 'offers.showOfflineReward')?.[1] as
      | { takeDouble(): void }
      | undefined;
    return { player, offer };
  };
  // `logouttime` is in seconds, the test's time in milliseconds; 36000 s are ten hours.
  const tenHoursAgo = { logouttime: String(time / 1000 - 36000) };
  expect(offered(tenHoursAgo).offer).toBeUndefined();

  const texts = { ...tenHoursAgo, gunList: '2,0|2,1|' };
  const { player, offer } = offered(texts);
  // Of the 36000 s away only 7200 are paid.
  const amount = 7200 * player.offlineCarsProfit();
  expect(offer).toMatchObject({ amount });
  // Leaving the page open and closing the browser loses nothing.
  const again = newPlayer({ storage: player.world.storage.copy(), time });
  again.onEnterGame();
  expect(again.coinNum).toBe(amount);

  offer!.takeDouble();
  // Taking double gives twice the amount in all, not the plain amount and a double one on top. The
  // debt is gone afterwards, so a later start cannot pay it again.
  expect(player.coinNum).toBe(2 * amount);
  expect(player.owed.get('offline')).toBeUndefined();
});

test('a page that was hidden overnight pays for the time, and begins the new day', () => {
  const main = { isOpen: true };
  const { screens, calls } = recordingPages(main);
  const player = newPlayer({ storage: new MemoryStorage({ gunList: '2,0|' }), screens });
  player.onEnterGame();
  const amounts = () =>
    calls.filter(([name]) => name === 'offers.showOfflineReward').map(([, offer]) => (offer as OfflineOffer).amount);
  // Leaving and coming back without a reload: the same player lives on while only the clock moves.
  const away = (minutes: number): void => {
    player.saveLogoutTime();
    player.world.clock.pass(minutes * 60_000);
    player.onComeBack();
  };
  for (let i = 0; i < 5; i++) player.cutLotteryCnt();
  player.tables.dailyTask.checkTask(1, 5);
  // Ten minutes stay within the day, so the spent tries and the task's count remain.
  away(10);
  expect(player).toMatchObject({ randomPrizeCnt: 0 });
  expect(player.getTask(1)?.finishNum).toBe(5);
  // With the main page closed, the next offer has to wait until the player comes home.
  main.isOpen = false;
  away(60 * 24);
  expect(player).toMatchObject({ randomPrizeCnt: 5 });
  expect(player.getTask(1)?.finishNum).toBe(0);
  const perMinute = 60 * player.offlineCarsProfit();
  expect(amounts()).toEqual([10 * perMinute]);
  // The second call must not show the offer again.
  player.onComeHome();
  player.onComeHome();
  // The first offer was never claimed.
  expect(amounts()).toEqual([10 * perMinute, 130 * perMinute]);
});
