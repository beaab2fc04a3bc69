/*
 * Checks the park's rules on players built from a prepared save: merging, moving, refusals, and
 * the lucky offer that a merge may bring. Results are read from the slots, from the storage and
 * from the recorded page calls. The last test covers spending and the offers made when money is
 * short.
 */
import { expect, test, vi } from 'vitest';
import { MemoryStorage } from '#engine/seams/storage';
import { DAILY_TASK } from '../tables/daily-task-config';
import { newPlayer } from '../testing/new-player';
import { recordingPages } from '../testing/recording-pages';

/** A player of a top level with guns in the first slots. */
function parked(top: number, guns: number[], stageId = 5) {
  // Guns are written as the save has them, each as gun and slot: [7, 7] becomes "7,0|7,1|". Slots
  // that aren't named start empty.
  const { screens, calls } = recordingPages();
  const storage = new MemoryStorage({
    gunMaxLvl: String(top),
    gunList: guns.map((gun, slot) => `${gun},${slot}|`).join(''),
    stageId: String(stageId),
  });
  const player = newPlayer({ storage, screens });
  const offers = () => calls.filter(([name]) => name === 'offers.showLuckyMerge').map(([, offer]) => offer);
  return { player, calls, offers };
}

// Two guns 7 merge into 8, and the offer is the least of 8 + 3, the top level and 50: 10 for top
// 10, but 11 for top 14. The other rows each miss one condition: a draw of 0.1 isn't below the
// odds, stage 4 is too early, a merged 10 isn't below the top of 10, and top level 5 is too low.
test.each([
  { top: 10, guns: [7, 7], stage: 5, random: 0.05, lucky: 10 },
  { top: 14, guns: [7, 7], stage: 5, random: 0.05, lucky: 11 },
  { top: 10, guns: [7, 7], stage: 5, random: 0.1, lucky: undefined },
  { top: 10, guns: [7, 7], stage: 4, random: 0, lucky: undefined },
  { top: 10, guns: [9, 9], stage: 5, random: 0, lucky: undefined },
  { top: 5, guns: [2, 2], stage: 5, random: 0, lucky: undefined },
])('merging $guns at top level $top, stage $stage, draw $random: lucky level $lucky', (at) => {
  const { player, offers } = parked(at.top, at.guns, at.stage);
  player.world.random = () => at.random;
  expect(player.MoveOrUpgradeCar(0, 1)).toBe(true);
  expect(player.carParkList.slice(0, 2)).toEqual([0, at.guns[0]! + 1]);
  expect(offers()).toEqual(at.lucky ? [{ curUpLvCarId: 8, curParkIdx: 1, newLv: at.lucky }] : []);
});

test('a new top level equips its gun and tells all listeners', () => {
  const { player } = parked(3, [3, 3]);
  const [onMerge, onUse, onOutput] = [vi.fn(), vi.fn(), vi.fn()];
  player.onCarUseChange.push(onUse);
  player.onTotalOutputPerSecChange.push(onOutput);
  player.UpgradeCar(0, 1, onMerge);
  expect(onMerge).toHaveBeenCalledWith(1, 4, true);
  expect(onUse).toHaveBeenCalledWith(4, false);
  // Gun 4 is the only one left in the park, so the total is its own output. The total is computed
  // from `output_gold` and `gold_interval`, so this also needs the table's `output_gold_second` to
  // agree with them.
  expect(onOutput).toHaveBeenLastCalledWith(player.tables.gun.getConfig(4)!.output_gold_second);
  expect(player.world.storage.get('gunMaxLvl')).toBe('4');
  expect(player.world.storage.get('gunId')).toBe('4');
});

test('merges, videos and double time count for the daily tasks', () => {
  const { player } = parked(3, [3, 3]);
  player.UpgradeCar(0, 1);
  player.addWatchAdCount();
  player.GiveDoubleTime(60);
  const { merge, watch, doubleTime } = DAILY_TASK;
  // Double time counts once per gift, not per second: 60 seconds make 1.
  expect([merge, watch, doubleTime].map((id) => player.getTask(id)?.finishNum)).toEqual([1, 1, 1]);
});

test('slots: what moves, what merges and what is refused', () => {
  const { player } = parked(50, [5, 6, 50, 50]);
  expect(player.giveParkBonus(4)).toBe(true);
  // The first move swaps 5 and 6, and the second takes the 6 to the empty slot 9. Slot 0 is then
  // empty and slot 1 holds the 5.
  expect(player.MoveOrUpgradeCar(0, 1)).toBe(true);
  expect(player.MoveOrUpgradeCar(0, 9)).toBe(true);
  // In order: guns already at the highest level, a slot with a gift box, a slot beyond the last
  // one (9), an empty source, a gun merged with itself, a taken slot, the gift box again, an
  // unknown gun, a box on a taken slot, an empty slot to clear, and a "higher" level that equals
  // the present one.
  const refused = [
    player.MoveOrUpgradeCar(2, 3),
    player.MoveOrUpgradeCar(1, 4),
    player.MoveOrUpgradeCar(1, 10),
    player.MoveOrUpgradeCar(7, 1),
    player.UpgradeCar(1, 1),
    player.AddCar(1, 1),
    player.AddCar(1, 4),
    player.AddCar(99, 5),
    player.giveParkBonus(1),
    player.deleteCar(5),
    player.UpgradeCarLvl(1, 5),
  ];
  expect(refused).toEqual(refused.map(() => false));
  expect(player.world.storage.get('gunList')).toBe('0,0|5,1|50,2|50,3|0,4|0,5|0,6|0,7|0,8|6,9|');
  expect(player.getEmptyParkIdx()).toBe(0);
  // Slots 0 and 4 to 8 hold no gun, but the gift box on 4 takes that one away, which leaves five.
  expect(player.getEmptyParkCount()).toBe(5);
});

test('spending: rounded towards zero, never below it, with an offer where a page asks for one', () => {
  const { player, calls } = parked(1, []);
  player.addCoinNum(2.2);
  expect(player.addCoinNum(-2.5)).toBe(true);
  expect(player.coinNum).toBe(1);
  // Forgets the earlier calls, so that the next check proves that a plain refusal shows nothing.
  calls.length = 0;
  expect(player.addCoinNum(-2)).toBe(false);
  expect(calls).toEqual([]);

  expect(player.addCoinNum(-2, true, 8)).toBe(false);
  const reward = { coins: 300 * player.tables.gun.getConfig(1)!.output_gold_second };
  expect(calls).toEqual([['offers.showFreeReward', expect.objectContaining({ adPos: 8, title: '免费金币', reward })]]);
  // Taking the offer adds its reward to the 1 coin left; the refused spending isn't made up for
  // afterwards.
  (calls[0]![1] as { onSuccess(): void }).onSuccess();
  expect(player.coinNum).toBe(1 + reward.coins);

  // After five counted gifts, a refused spending of diamonds ends in a toast instead of an offer.
  for (let i = 0; i < 5; i++) player.countFreeDiamondGift();
  expect(player.addDiamondNum(-1, 0, true, 8)).toBe(false);
  expect(calls.at(-1)).toEqual(['tip.showTip', '钻石不足']);
});
