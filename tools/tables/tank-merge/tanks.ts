/*
 * Joins parallel lists by position into one row per entry of FIRE: names, shots, pauses and star
 * prices all belong to level index + 1. Inserting or moving an entry in one list therefore shifts
 * it against the others. Money prices depend on the price before, so they are worked out in full
 * first; the remaining figures are formulas of the level or the index.
 */
import { pauses } from '../../../games/tank-merge/tables/attacks';
import type { SD_Tank } from '../../../games/tank-merge/tables/sd-rows';
import { byNumber, round15 } from './numbers';

/** Sayings with one character that sounds like the plant. Families of five, each with one character of its own. */
const NAMES = `
  莓关系 莓毛病 莓完莓了 莓飞色舞 扬莓吐气
  夺笋呐 笋人利己 胸有成竹 势如破竹 节节高升
  一榴烟 手榴弹 榴莲忘返 榴弹炮 榴芳百世
  瓜瓜坠地 瓜目相看 顺藤摸瓜 滚瓜烂熟 瓜熟蒂落
  一茄都好 茄茄私语 不茄实际 茄而不舍 亲茄无比
  好柿成双 柿柿如意 万柿大吉 柿不可挡 盖柿无双
  玉玉寡欢 玉罢不能 玉火重生 玉树临风 金玉满堂
  一菠三折 平地起菠 菠云见日 生机菠菠 菠澜壮阔
  椒头烂额 不可开椒 椒兵必败 椒阳似火 天之椒子
  藕然路过 佳藕天成 莲战莲胜 妙语莲珠 步步生莲`
  .trim()
  .split(/\s+/);

/** Kind of shot and damage, by level. */
const FIRE: readonly (readonly [bulletId: number, atk: number])[] = [
  [10, 5],
  [1, 10],
  [1, 23],
  [1, 34],
  [20, 65],
  [20, 86],
  [2, 153],
  [20, 269],
  [18, 469],
  [5, 1336],
  [5, 2403],
  [4, 4269],
  [34, 7469],
  [29, 32003],
  [28, 64003],
  [36, 85336],
  [42, 153603],
  [3, 273069],
  [44, 477869],
  [23, 2730669],
  [5, 5461336],
  [37, 8192003],
  [11, 10922669],
  [13, 10922669],
  [6, 30583469],
  [24, 174762669],
  [15, 174762669],
  [9, 524288003],
  [7, 1048576003],
  [43, 1398101336],
  [26, 1677721603],
  [22, 2796202669],
  [17, 16777216003],
  [16, 55924053336],
  [31, 44739242669],
  [14, 67108864003],
  [40, 178956970669],
  [32, 357913941336],
  [39, 429496729603],
  [33, 1431655765336],
  [2, 4294967296003],
  [25, 5726623061336],
  [30, 13743895347203],
  [19, 25197141469869],
  [41, 59556879837869],
  [8, 137438953472003],
  [27, 183251937962670],
  [38, 366503875925336],
  [35, 733007751850670],
  [21, 1.46601550370134e15],
];

/**
 * Covers levels 1 to 18. From 19 on the lookup finds nothing and the formula in tanks() takes
 * over: 50 at level 19, 670 at level 50.
 */
const PRICE_STARS = [2, 2, 2, 3, 3, 4, 4, 5, 5, 6, 6, 8, 8, 10, 15, 20, 25, 30];

/** The first two prices are set; each further one is 3.1 times the one before, in whole tens. */
function prices(): number[] {
  const found = [100, 1500];
  // Rounding comes before Math.ceil because a quotient a hair above 465 would otherwise become
  // 466, making the third price 4660 instead of 4650.
  while (found.length < FIRE.length) found.push(Math.ceil(round15((found.at(-1)! * 3.1) / 10)) * 10);
  return found.map(round15);
}

/**
 * Level 3, for example, gets atk 23, price 4650, composeRate 4, power 20 and showAtk 12. The
 * reward in stars stays at 8 up to level 7, then grows by 2 a level.
 */
export function tanks(): Record<string, SD_Tank> {
  const price = prices();
  return byNumber(
    FIRE.map(([bulletId, atk], index): SD_Tank => {
      const id = index + 1;
      return {
        id,
        name: NAMES[index]!,
        bulletId,
        atk,
        atkCD: pauses[index]! / 1000,
        rotSpd: 120,
        price: price[index]!,
        priceRate: id === 1 ? 1.07 : 1.17,
        composeRate: 2 ** index,
        power: 5 * 2 ** index,
        showAtk: id + 9,
        showSpd: id + 9,
        rewardStars: id === 1 ? 0 : Math.max(8, 2 * id - 6),
        priceStars: PRICE_STARS[index] ?? 50 + 20 * (id - 19),
      };
    }),
  );
}
