/*
 * Lays four groups end to end: walkers take ids 1 to 15, large bosses 16 to 18, small bosses 19 to
 * 28 and the last ones 29 to 32. The starting ids of the boss groups are written out, so
 * lengthening a list means moving every group after it, or ids collide.
 */
import type { SD_Zombie } from '../../../games/tank-merge/tables/sd-rows';
import { byNumber } from './numbers';

/** As their figures are numbered. The fifteenth carries a diamond. */
const WALKERS = '瓜农 快递员 泳客 摇滚青年 潜水员 厨师 梦游者 面包师 文员 大婶 道长 木乃伊 法老 招财猫 珠宝商'.split(
  ' ',
);

const BOSSES = ['铁叉大王', '铁叉二王', '铁叉三王'];

/** Hit points and figures of the bosses of the last four levels. */
const LAST: readonly (readonly [hp: number, skin: number])[] = [
  [220, 17],
  [120, 18],
  [130, 16],
  [140, 15],
];

const boss = (id: number, name: string, hp: number, skin: number): SD_Zombie => ({
  id,
  name,
  hp,
  rewardType: 1,
  objId: 0,
  rewardNumber: 1,
  exp: 0,
  skin,
});

export function zombies(): Record<string, SD_Zombie> {
  const walkers = WALKERS.map((name, index): SD_Zombie => {
    const id = index + 1;
    const isJeweller = id === WALKERS.length;
    return {
      id,
      name,
      hp: isJeweller ? 1 : id,
      rewardType: isJeweller ? 2 : 1,
      objId: 0,
      rewardNumber: isJeweller ? 1 : 2 * id,
      exp: 1,
      skin: id,
    };
  });
  const large = BOSSES.map((name, index) => boss(16 + index, name, 200, 16 + index));
  // Names and skins are borrowed from walkers 5 to 14: the first has id 19 and skin 5, the last id
  // 28 and skin 14.
  const small = Array.from({ length: 10 }, (_, index) => boss(19 + index, `${WALKERS[index + 4]}头目`, 100, index + 5));
  const last = LAST.map(([hp, skin], index) => boss(29 + index, `守门人${index + 1}`, hp, skin));
  return byNumber([...walkers, ...large, ...small, ...last]);
}
