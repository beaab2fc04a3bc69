/*
 * Lays out the small tables that don't grow with plant levels: slots, talents, skills, fences,
 * bestiary, maps and mutations. Most start as short tuples or helper calls that are widened into
 * full rows once, when the module loads. Fences and bestiary entries get their ids from their
 * position, so new ones belong at the end; the other ids are written out.
 */
import type {
  BianyiCfg,
  MapCfg,
  SkillCfg,
  TianFuCfg,
  TuJianCfg,
  UnLockCfg,
  ZhaLanCfg,
} from '../../../games/plant-merge/tables/rows';
import { marked } from './marked';

/** Slot, the level from which it shows, its price. */
const slots: readonly (readonly [number, number, number])[] = [
  [0, 3, 0],
  [1, 1, 0],
  [2, 1, 0],
  [3, 1, 0],
  [4, 4, 0],
  [5, 3, 0],
  [6, 1, 0],
  [7, 1, 0],
  [8, 1, 0],
  [9, 4, 0],
  [10, 5, 8000],
  [11, 5, 200000],
  [12, 5, 5000000],
  [13, 5, 1000000],
  [14, 5, 40000],
];
export const unlocks: UnLockCfg[] = slots.map(([location, guanka, cost]) => ({ location, guanka, cost }));

const talentKinds = {
  1: { des: '植物伤害', icon: 'vupra_icon_14' },
  2: { des: '金币消耗', icon: 'vupra_icon_16' },
  3: { des: '金币掉落', icon: 'vupra_icon_15' },
} as const;

/** Id, kind, percent, and the draw that yields it. */
const draws: readonly (readonly [number, 1 | 2 | 3, number, number])[] = [
  [1, 2, -10, 2],
  [2, 3, 10, 6],
  [3, 1, 10, 3],
  [4, 2, -20, 4],
  [5, 3, 20, 7],
  [6, 1, 15, 1],
  [7, 2, -30, 5],
  [8, 3, 30, 0],
  [9, 1, 20, 8],
];
export const talents: TianFuCfg[] = draws.map(([id, type, value, unlock]) => {
  const { des, icon } = talentKinds[type];
  // The sign picks the word and is then dropped from the figure: kind 2 with -10 reads 金币消耗减少10%.
  const tips = `${des}${value < 0 ? '减少' : '增加'}${Math.abs(value)}%`;
  return { id, type, des, tips, value, unlock, icon };
});

export const skills: SkillCfg[] = [
  { id: 0, type: 0, pic: 'vupra_icon_1', name: '冰冻', time: 15, value: 1, bossvalue: 0 },
  { id: 1, type: 1, pic: 'vupra_icon_6', name: '陨石攻击', time: 0, value: 0.8, bossvalue: 0.5 },
  { id: 2, type: 2, pic: 'vupra_icon_4', name: '攻速翻倍', time: 15, value: 0.5, bossvalue: 0 },
];

/** Name, level, picture, icon, blows, description. */
const walls: readonly (readonly [string, number, string, string, number, string])[] = [
  ['普通栅栏', 0, 'zhalan', 'zhalan', 4, '普通的栅栏,可以抵御4次攻击'],
  ['围墙', 10, 'weiqiang', 'weiqiang', 5, '石头砌的围墙,比木栅栏更结实,可以抵御5次攻击'],
  ['火焰隔离带', 20, 'huo', 'huo', 6, '“小心火焰”,可以抵御6次攻击'],
  ['冰冻栅栏', 30, 'bing', 'bing', 7, '散发寒冷气息的栅栏,可以抵御7次攻击'],
  ['除草机', 45, 'chucao', 'chucaoji', 8, '一排除草机组成,可以抵御8次攻击'],
  ['军事基地', 60, 'jidi', 'jidi', 9, '散发生人勿进气息的栅栏,可以抵御9次攻击'],
];
/**
 * Only the fence with num 0 gets type 1, all others 5. Picture and icon are separate because they
 * can differ: the fifth uses chucao for one and chucaoji for the other. The description repeats
 * the blows in words, so change both together.
 */
export const fences: ZhaLanCfg[] = walls.map(([name, num, pic, icon, hp, desc], index) => ({
  id: index + 1,
  name,
  type: num === 0 ? 1 : 5,
  num,
  icon: `icon_${icon}`,
  pic,
  zhaopai: `zhaopai_${icon}`,
  hp,
  desc,
}));

/** The wave that brings the monster, the monster, the diamonds. */
const meetings: readonly (readonly [number, number, number])[] = [
  [101, 13, 50],
  [301, 14, 60],
  [601, 15, 60],
  [901, 18, 70],
  [1103, 17, 70],
  [1501, 19, 80],
  [1801, 7, 80],
  [2201, 16, 100],
  [2501, 12, 100],
  [2802, 10, 120],
  [3401, 11, 120],
];
export const bestiary: TuJianCfg[] = meetings.map(([unlockid, monsterid, diamond], index) => ({
  id: index + 1,
  unlockid,
  monsterid,
  diamond,
}));

const map = (id: number, name: string, unlock: number, pic: string, decorate: string): MapCfg => ({
  id,
  name,
  unlock,
  road_pic: `${pic}_road`,
  land_pic: `${pic}_land`,
  enclosure_pic: `${pic}_enclosure`,
  decorate,
});
export const maps: MapCfg[] = [map(1, '沙漠', 1, 'shamo', ''), map(2, '都市', 30, 'dushi', 'light')];

/**
 * The row is spread last, so a mutation names only what differs from these neutral values; the
 * first one even replaces type 1 with 2. Name and description have no default, and the type
 * demands them.
 */
const mutation = (id: number, icon: number, row: Partial<BianyiCfg> & Pick<BianyiCfg, 'name' | 'dsc'>): BianyiCfg => ({
  id,
  type: 1,
  icon: `vupra_icon_tsbji${icon}`,
  attack: 0,
  atkspeed: 0,
  frozen: '0',
  poisoning: '0',
  die: 0,
  ...row,
});
/**
 * The bianyi texts in plants.ts refer to these ids behind each comma: 1 and 2 for every plant,
 * then 5 for single, 3 for range and 4 for buff. Renumbering here means changing them there.
 */
export const mutations: BianyiCfg[] = [
  mutation(1, 2, { name: '攻速变异', type: 2, atkspeed: 0.5, dsc: `变异的植物${marked('攻击速度+50%')}` }),
  mutation(2, 1, { name: '力量变异', attack: 1.5, dsc: `变异的植物${marked('伤害+50%')}` }),
  mutation(3, 3, {
    name: '减速变异',
    frozen: '0.5,1,0.8',
    dsc: `变异的植物发射的子弹有概率造成${marked('减速')}效果，持续1秒`,
  }),
  mutation(4, 4, {
    name: '剧毒变异',
    poisoning: '0.25,0.10,3,1,0.8',
    dsc: `变异的植物发射的子弹有概率造成${marked('中毒')}，持续3秒`,
  }),
  mutation(5, 5, {
    name: '必杀变异',
    die: 0.35,
    dsc: `变异的植物发射的子弹有概率${marked('一击必杀')}（对BOSS无效）`,
  }),
];
