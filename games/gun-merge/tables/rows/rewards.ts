/*
 * Holds the rows for four kinds of reward: prizes drawn by weight, daily check-ins, air gifts and
 * prizes for time spent online. Ids and days mostly come from the order of the rows, so moving a
 * row changes its number; only the air gifts spell theirs out. texts.ts writes each list to a
 * table file of its own.
 */
import type { AirGiftRecord, CheckInRecord, OnlinePrizeRecord, PrizeRecord } from '../records';

/**
 * The type decides what a count means: in onlinePrizes 300 of this type are 300 coins, while 300
 * of DOUBLE_TIME are seconds, that is five minutes. The type also picks the online icon, such as
 * prize/online_1.png.
 */
const COINS = 1;
const DIAMONDS = 2;
const DOUBLE_TIME = 3;

/** Coins count as parts of the free-coin amount. Slot 7 is the hero: only the big prize lands there. */
export const prizes: readonly PrizeRecord[] = [
  { type: COINS, count: 0.2, weight: 26, icon: 'coins-1', name: '一把金币' },
  { type: DIAMONDS, count: 10, weight: 18, icon: 'diamonds-1', name: '10钻石' },
  { type: COINS, count: 0.5, weight: 20, icon: 'coins-2', name: '一袋金币' },
  { type: DIAMONDS, count: 20, weight: 10, icon: 'diamonds-2', name: '20钻石' },
  { type: COINS, count: 0.8, weight: 14, icon: 'coins-3', name: '一箱金币' },
  { type: DIAMONDS, count: 40, weight: 4, icon: 'diamonds-3', name: '40钻石' },
  { type: 0, count: 1, weight: 0, icon: 'hero', name: '神秘英雄' },
  { type: DIAMONDS, count: 15, weight: 8, icon: 'diamonds-2', name: '15钻石' },
].map(({ type, count, weight, icon, name }, i) => ({
  id: i + 1,
  name,
  type,
  count,
  weight,
  icon: `prize/${icon}.png`,
  textImage: `prize/text_${i + 1}.png`,
}));

/** The second day brings a hero in place of its diamonds. */
export const checkIns: readonly CheckInRecord[] = [20, 30, 40, 50, 60, 80, 120].map((diamondNum, i) => ({
  day: i + 1,
  diamondNum,
}));

/**
 * Spread first in each gift, so that the gift's own fields win. A column left out altogether would
 * be written as the word undefined and read back as NaN.
 */
const nothing = { coin: 0, diamond: 0, carCnt: 0, doubleSecond: 0, costDiamond: 0 };

/**
 * The weights add up to 100, so each reads as a percentage: 30 for the first gift. Changing one
 * shifts the chances of all the others.
 */
export const airGifts: readonly AirGiftRecord[] = [
  { ...nothing, id: 1, name: '金币空投', coin: 1, weight: 30 },
  { ...nothing, id: 2, name: '钻石空投', diamond: 1, weight: 18 },
  { ...nothing, id: 3, name: '武器空投×2', carCnt: 2, weight: 20 },
  { ...nothing, id: 4, name: '武器空投×3', carCnt: 3, weight: 12 },
  { ...nothing, id: 5, name: '双倍收益2分钟', doubleSecond: 120, weight: 12 },
  { ...nothing, id: 6, name: '双倍收益5分钟', doubleSecond: 300, weight: 8 },
];

/** After ever longer waits; all ten together take about two hours of play. */
export const onlinePrizes: readonly OnlinePrizeRecord[] = [
  { type: COINS, count: 300, time: 60, name: '300金币' },
  { type: DIAMONDS, count: 10, time: 120, name: '10钻石' },
  { type: DOUBLE_TIME, count: 120, time: 240, name: '双倍收益2分钟' },
  { type: DIAMONDS, count: 15, time: 360, name: '15钻石' },
  { type: COINS, count: 200000, time: 480, name: '20万金币' },
  { type: DIAMONDS, count: 20, time: 600, name: '20钻石' },
  { type: DOUBLE_TIME, count: 300, time: 900, name: '双倍收益5分钟' },
  { type: DIAMONDS, count: 30, time: 1200, name: '30钻石' },
  { type: DOUBLE_TIME, count: 600, time: 1500, name: '双倍收益10分钟' },
  { type: DIAMONDS, count: 60, time: 1800, name: '60钻石' },
].map((prize, i) => ({ id: i + 1, ...prize, icon: `prize/online_${prize.type}.png` }));
