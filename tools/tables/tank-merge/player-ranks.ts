import type { SD_PlayerRank } from '../../../games/tank-merge/tables/sd-rows';
import { byNumber, digits, growing, round15 } from './numbers';

const TIERS = '青铜 白银 黄金 白金 钻石 大师 宗师 王者'.split(' ');
const RANKS = TIERS.length * 5;

/** What is set: a rank's strength of zombies, the power that suits it, and sunshine for an hour away. */
const SET: readonly (readonly [rank: number, enemyHpRate: number, rightPower: number, offlineMoney: number])[] = [
  [1, 5, 10, 22600],
  [2, 5, 10, 22600],
  [3, 15, 45, 57500],
  [4, 35, 110, 118100],
  [5, 70, 270, 212900],
  [6, 160, 675, 429800],
  [7, 315, 1590, 764400],
  [8, 700, 3715, 1506900],
  [9, 1365, 8500, 2658300],
  [10, 3045, 19435, 5257500],
  [15, 82390, 838660, 86740500],
  [20, 7.560719e7, 1048576000, 28609273200],
  [30, 2.139686e12, 41231686041600, 173990561967700],
  [40, 3.414498e15, 7.17761190612175e16, 9.18451108899122e16],
];

const powerAt = growing(SET.map(([rank, , power]) => [rank, power]));
/**
 * Ranks 11 to 14 ask for less than an even rise would, or no new one came for half an hour. Their zombies are weaker,
 * too: with just enough power fights are close.
 */
const SOONER: Readonly<Record<number, readonly [enemyHpRate: number, rightPower: number]>> = {
  11: [3500, 27000],
  12: [6400, 40000],
  13: [11000, 75400],
  14: [28000, 216000],
};
/** An hour away is worth less and less, measured by what zombies pay. */
const hourAt = growing(SET.map(([rank, hpRate, , hour]) => [rank, hour / hpRate]));

/** Of 10000: what the first zombie leaves is shared by the band; the one with diamonds takes the rest. */
const BAND_WEIGHT = 9975;
const WHOLE = 10000;
const JEWELLER = 15;

const firstWeight = (rank: number): number =>
  rank === 1 ? 9000 : 10 * Math.floor((firstWeight(rank - 1) * 8) / 100) + 10;

function bandOf(rank: number): number[] {
  const first = rank <= 10 ? 2 : Math.min(10, Math.floor((rank - 11) / 3) + 3);
  const last = rank <= 10 ? Math.floor((rank + 1) / 2) + 1 : first + 4;
  return Array.from({ length: last - first + 1 }, (_, index) => first + index);
}

function groupOf(rank: number): Record<string, number> {
  const first = firstWeight(rank);
  const band = bandOf(rank);
  const each = Math.ceil((BAND_WEIGHT - first) / band.length);
  const shares = Object.fromEntries(band.map((id) => [id, each]));
  return { 1: first, ...shares, [JEWELLER]: WHOLE - first - each * band.length };
}

/** All walkers have as many hit points as their number; the jeweller has one. */
const meanHp = (group: Readonly<Record<string, number>>): number =>
  Object.entries(group).reduce((sum, [id, weight]) => sum + weight * (Number(id) === JEWELLER ? 1 : Number(id)), 0) /
  WHOLE;

function rankRow(lv: number): SD_PlayerRank {
  const set = SET.find(([rank]) => rank === lv);
  const enemyGroup = groupOf(lv);
  const power = set?.[2] ?? round15(Math.round(powerAt(lv)));
  const evenRate = set?.[1] ?? digits((0.567 * power) / meanHp(enemyGroup), 7);
  const [enemyHpRate, rightPower] = SOONER[lv] ?? [evenRate, power];
  const perFour = 3 * Math.ceil(lv / 4);
  return {
    lv,
    name: `${TIERS[Math.floor((lv - 1) / 5)]}${5 - ((lv - 1) % 5)}`,
    nextExp: lv === 1 ? 20 : 40 + 20 * lv,
    enemyGroup,
    enemyGroupSumRate: WHOLE,
    enemyHpRate,
    rewardMoneyRate: enemyHpRate,
    enemyMoveSpd: 30,
    rewardStar: lv,
    atkRate: lv < 4 ? 0.01 : Math.floor(lv / 2) / 100,
    costSubRate: Math.floor((lv - 1) / 2) / 200,
    rightPower,
    spdUpCostStar: perFour,
    autoComposeCostStar: perFour,
    maxMoney2: round15(600 * 3 ** (lv - 1)),
    getMoney2CostStar: 3 * Math.ceil(lv / 2),
    offlineMoney: set?.[3] ?? round15(Math.round((hourAt(lv) * evenRate) / 100) * 100),
    offlineCostStar: Math.floor((7 * lv + 29) / 25),
  };
}

export const playerRanks = (): Record<string, SD_PlayerRank> =>
  byNumber(Array.from({ length: RANKS }, (_, index) => rankRow(index + 1)));
