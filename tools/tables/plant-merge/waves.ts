/*
 * Computes a row for each wave of each level, from level 1 to the last. Values come from lists by
 * level, from bands of levels or from the crowd that appears in the wave. Each row names its
 * successor, so the waves form one chain, and the last level leads back to its own first wave.
 */
import type { GuankaCfg } from '../../../games/plant-merge/tables/rows';
import { crowd, isGold, wavesOf } from './crowds';
import { round } from './curve';

/** Played again and again once it is won. */
const LAST_LEVEL = 70;

/**
 * One value a level, up to 41. Level 42 gets 2608 * 1.05, and level 70 gets 2608 * 1.05^29,
 * rounded once at the end.
 */
const hitPoints = [
  30, 40, 50, 60, 70, 90, 100, 100, 110, 126, 130, 135, 140, 155, 170, 185, 200, 300, 400, 500, 600, 650, 700, 750, 800,
  873, 946, 1019, 1092, 1201, 1310, 1419, 1530, 1652, 1774, 1896, 2019, 2166, 2313, 2460, 2608,
];
const idleGold = [
  2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 13, 14, 15, 16, 17, 18, 19, 20, 22, 24, 26, 28, 30, 33, 36, 39, 42, 46, 50, 55,
  60, 66, 72, 79, 86, 94, 103, 113, 124, 136,
];

/** The level's value, or the last one, grown by this share for each level beyond. */
const grown = (values: readonly number[], growth: number, level: number): number =>
  values[level - 1] ?? round(values.at(-1)! * growth ** (level - values.length));

/** The first value whose level is not passed yet. */
const upTo = <T>(level: number, ...values: readonly (readonly [last: number, value: T])[]): T =>
  values.find(([last]) => level <= last)![1];

/**
 * Closes each list of bands, so that upTo finds a value for any level.
 */
const END = Number.POSITIVE_INFINITY;

/**
 * Bands must rise, as the first match wins: level 36 passes 35 and gets '3,8', level 39 gets '3,7'
 * again.
 */
const rate = (level: number): string =>
  upTo(level, [6, '2,3'], [9, '2,4'], [19, '3,5'], [29, '3,6'], [35, '3,7'], [38, '3,8'], [END, '3,7']);

const allRate = (level: number): string =>
  upTo(level, [7, '3,6'], [24, '3,7'], [29, '3,8'], [35, '4,8'], [END, '5,10']);

/** Lucky pots: seconds between two tries, and the chance of one. */
function pots(level: number, wave: number): Pick<GuankaCfg, 'plantBoxCount' | 'plantBoxCD' | 'plantBoxRate'> {
  const isLast = wave === wavesOf(level);
  const goldRate = wave === 1 ? '0.2,0' : '0.3,0';
  // By wave, with room for five; it is used only above level 20.
  const late = isGold(level) ? goldRate : ['0.8,0', '0.7,0', '0.6,0', '0.6,0', '0.5,0'][wave - 1]!;
  // The last band gives 15 at level 20 and stays at 24 from level 29 on.
  const wait = upTo(level, [3, 0], [7, 10], [8, 11], [19, 14], [END, Math.min(24, level - 5)]);
  const chance = upTo(level, [3, '0'], [9, '0.4,0'], [20, '0.48,0'], [END, late]);
  return {
    plantBoxCount: level <= 4 ? 0 : 1,
    plantBoxCD: level === 19 && isLast ? 15 : wait,
    plantBoxRate: level === 17 && isLast ? '0.06,0' : chance,
  };
}

function next(level: number, wave: number): number {
  // Level 2 names the next level in both its rows.
  if (level === 2) return 301;
  if (wave < wavesOf(level)) return level * 100 + wave + 1;
  // After the last wave of level 70 this gives 7001 again.
  return Math.min(level + 1, LAST_LEVEL) * 100 + 1;
}

function row(level: number, wave: number): GuankaCfg {
  // Ids, counts and their sum come from this one list, so the three columns agree.
  const comers = crowd(level, wave);
  return {
    id: level * 100 + wave,
    guanka: level,
    turn: wave,
    allTurn: wavesOf(level),
    nextId: next(level, wave),
    monsterId: comers.map(([id]) => id).join(),
    monstrCount: comers.map(([, count]) => count).join(),
    allCount: comers.reduce((sum, [, count]) => sum + count, 0),
    rate: rate(level),
    allRate: allRate(level),
    guankatype: wave === 1 && isGold(level) ? 2 : 1,
    hp: grown(hitPoints, 1.05, level),
    timeMoney: grown(idleGold, 1.1, level),
    entrance: Math.min(5, level + 1),
    ...pots(level, wave),
  };
}

export const waves = (): GuankaCfg[] =>
  Array.from({ length: LAST_LEVEL }, (_, index) => index + 1).flatMap((level) =>
    Array.from({ length: wavesOf(level) }, (_, index) => row(level, index + 1)),
  );
