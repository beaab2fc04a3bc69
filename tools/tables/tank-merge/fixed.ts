/*
 * Holds the small tables: cards, star offers, tasks, achievements and settings. Each function
 * returns a record keyed from 1 by position in its list, so the order of entries decides their
 * numbers.
 */
import type {
  SD_Achieve,
  SD_BuyStarLv,
  SD_Privileges,
  SD_PrivilegesLv,
  SD_Task,
} from '../../../games/tank-merge/tables/sd-rows';
import { byNumber } from './numbers';

const CARD_COSTS = [20, 35, 70, 100, 150, 200, 270, 335, 420, 500, 600, 700, 835, 1000, 1335];

/**
 * The percentage goes both into the text and, divided by 100, into the rate, so the two can't
 * drift apart.
 */
const card = (id: number, name: string, effect: string, percent: (lv: number) => number): SD_Privileges => ({
  id,
  lvs: byNumber(
    CARD_COSTS.map(
      (cost, index): SD_PrivilegesLv => ({
        lv: index + 1,
        name: `${name}（LV${index + 1})`,
        rate: percent(index + 1) / 100,
        cost,
        desc: `${effect}${percent(index + 1)}%`,
      }),
    ),
  ),
});

/**
 * At level 15 the first card reaches 75%. The second goes 5, 10, 20 and so on up to 140%.
 */
export const privileges = (): Record<string, SD_Privileges> =>
  byNumber([
    card(1, '打折卡', '所有塔降价', (lv) => 5 * lv),
    card(2, '强化卡', '所有塔攻击力提升', (lv) => (lv === 1 ? 5 : 10 * (lv - 1))),
  ]);

export const buyStarLvs = (): Record<string, SD_BuyStarLv> =>
  byNumber([
    { lv: 1, count: 2, starNum: 5 },
    { lv: 2, count: 3, starNum: 7 },
    { lv: 3, count: 5, starNum: 10 },
  ]);

const TASKS: readonly (readonly [des: string, count: number, reward: number, rewardIcon: string])[] = [
  ['登录游戏', 1, 0.1, 'money_png'],
  ['合成20株植物', 20, 5, 'Stars_png'],
  ['累计观看3次广告', 3, 10, 'Stars_png'],
  ['在线时长达到300秒', 300, 5, 'Stars_png'],
  ['击败100个僵尸', 100, 0.3, 'money_png'],
];

/**
 * The id and the icon's name follow the position, so moving a task changes both.
 */
export const tasks = (): Record<string, SD_Task> =>
  byNumber(
    TASKS.map(([des, count, reward, rewardIcon], index) => ({
      id: index + 1,
      icon: `taskIcon_${index + 1}_png`,
      des,
      count,
      reward,
      rewardIcon,
    })),
  );

/** Each chain counts plants of one level, three times. */
const CHAINS = 16;
const COUNTS = [5, 10, 20];
const FIRST_REWARDS = [5, 7, 9, 11, 13, 15];

export const achievements = (): Record<string, SD_Achieve> =>
  byNumber(
    Array.from({ length: CHAINS * COUNTS.length }, (_, index): SD_Achieve => {
      const id = index + 1;
      // Three ids in a row share a type: 1 to 3 are type 1, 46 to 48 type 16.
      const type = Math.floor(index / COUNTS.length) + 1;
      // The plant's level rises by three with each chain, from 4 to 49.
      const [count1, count2] = [COUNTS[index % COUNTS.length]!, 3 * type + 1];
      // The first six chains pay the same for all three steps, except id 18, which pays 16 instead
      // of 15. From id 19 on each step pays 10 more: 26, 36, up to 316.
      const reward = id === 18 ? 16 : (FIRST_REWARDS[type - 1] ?? 26 + 10 * (id - 19));
      return { id, des: `获得${count1}棵${count2}级植物`, count1, count2, reward, type };
    }),
  );

/** Settings by their number, from 1 on. */
const SETTINGS = [
  150, 1800, 1200, 43200, 60, 5, 20, 40, 60, 80, 100, 120, 180, 1, 5, 30, 4, 30, 50, 2, 20, 6, 60, 20, 3, 1, 1, 1, 15,
];

/**
 * A setting put in the middle would shift the numbers of all after it.
 */
export const config = (): Record<string, number> => byNumber(SETTINGS);
