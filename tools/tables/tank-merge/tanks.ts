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

/** Kind of shot, damage and seconds between attacks, by level. */
const FIRE: readonly (readonly [bulletId: number, atk: number, atkCD: number])[] = [
  [10, 5, 0.25],
  [1, 10, 0.375],
  [1, 23, 0.5],
  [1, 34, 0.375],
  [20, 65, 0.375],
  [20, 86, 0.25],
  [2, 153, 0.225],
  [20, 269, 0.2],
  [18, 469, 0.175],
  [5, 1336, 0.25],
  [5, 2403, 0.225],
  [4, 4269, 0.2],
  [34, 7469, 0.175],
  [29, 32003, 0.375],
  [28, 64003, 0.375],
  [36, 85336, 0.25],
  [42, 153603, 0.225],
  [3, 273069, 0.2],
  [44, 477869, 0.175],
  [23, 2730669, 0.5],
  [5, 5461336, 0.5],
  [37, 8192003, 0.375],
  [11, 10922669, 0.25],
  [13, 10922669, 0.125],
  [6, 30583469, 0.175],
  [24, 174762669, 0.5],
  [15, 174762669, 0.25],
  [9, 524288003, 0.375],
  [7, 1048576003, 0.375],
  [43, 1398101336, 0.25],
  [26, 1677721603, 0.15],
  [22, 2796202669, 0.125],
  [17, 16777216003, 0.375],
  [16, 55924053336, 0.625],
  [31, 44739242669, 0.25],
  [14, 67108864003, 0.1875],
  [40, 178956970669, 0.25],
  [32, 357913941336, 0.25],
  [39, 429496729603, 0.15],
  [33, 1431655765336, 0.25],
  [2, 4294967296003, 0.375],
  [25, 5726623061336, 0.25],
  [30, 13743895347203, 0.3],
  [19, 25197141469869, 0.275],
  [41, 59556879837869, 0.325],
  [8, 137438953472003, 0.375],
  [27, 183251937962670, 0.25],
  [38, 366503875925336, 0.25],
  [35, 733007751850670, 0.25],
  [21, 1.46601550370134e15, 0.25],
];

const PRICE_STARS = [2, 2, 2, 3, 3, 4, 4, 5, 5, 6, 6, 8, 8, 10, 15, 20, 25, 30];

/** The first two prices are set; each further one is 3.1 times the one before, in whole tens. */
function prices(): number[] {
  const found = [100, 1500];
  while (found.length < FIRE.length) found.push(Math.ceil(round15((found.at(-1)! * 3.1) / 10)) * 10);
  return found.map(round15);
}

export function tanks(): Record<string, SD_Tank> {
  const price = prices();
  return byNumber(
    FIRE.map(([bulletId, atk, atkCD], index): SD_Tank => {
      const id = index + 1;
      return {
        id,
        name: NAMES[index]!,
        bulletId,
        atk,
        atkCD,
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
