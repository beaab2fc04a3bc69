/*
 * Builds the garden's ornaments for sale and one card for each plant. Ornaments get their IDs and
 * icons from their position in a list, and cards get their traits by cycling short lists with the
 * plant's level. Reordering a list therefore changes what an ID or a level stands for.
 */
import type { DressRow, PlantsCardRow } from '../../../games/flower-defence/tables/rows';
import { plants } from './plants';

const decorations: readonly (readonly [name: string, gems: number])[] = [
  ['白花', 50],
  ['红花', 50],
  ['菊花', 50],
  ['郁金香白色', 50],
  ['郁金香红色', 50],
  ['白色花瓣', 100],
  ['枫叶', 100],
  ['银杏叶', 100],
  ['樱花', 100],
  ['小石子', 150],
  ['石头', 150],
  ['蘑菇', 150],
  ['蜡烛', 150],
  ['树桩', 150],
  ['四叶草', 200],
  ['绣球花', 200],
  ['日本小和尚雕像', 200],
  ['日式假山', 200],
  ['苹果树', 300],
  ['樱桃树', 300],
  ['榭寄生花环', 300],
  ['圣诞礼物盒', 300],
  ['糖果手杖', 300],
  ['雪人', 500],
  ['原木栅栏', 200],
  ['尖栅栏', 300],
  ['高级栅栏', 500],
];

const backgrounds: typeof decorations = [
  ['农场建筑', 1000],
  ['远景房屋', 300],
  ['桥', 300],
  ['鸭子', 200],
  ['圣诞树', 500],
  ['背景树', 500],
  ['拱门栅栏', 600],
];

/**
 * The third decoration becomes ID 10003 with icon `Dress3`. New items belong at the end of a list,
 * or the later IDs move. Only type 1 can be dragged.
 */
const items = (list: typeof decorations, first: number, icon: string, type: 1 | 2): DressRow[] =>
  list.map(([Name, Gem], index) => ({
    ID: first + index,
    type,
    Name,
    Icon: `${icon}${index + 1}`,
    Gem,
    Drag: type === 1 ? 1 : 0,
    Scale: 1,
  }));

/**
 * The two ranges start 10000 apart, so the lists can grow without sharing an ID.
 */
export const dress: readonly DressRow[] = [
  ...items(decorations, 10001, 'Dress', 1),
  ...items(backgrounds, 20001, 'Background', 2),
];

/** What a card improves: its buff, its class, its sign. Each seventh card is a rare one. */
const kinds = [
  { Buff: 9, Class: 3, IconName: 'jingyan' },
  { Buff: 2, Class: 1, IconName: 'gongsu' },
  { Buff: 3, Class: 2, IconName: 'jiansu' },
  { Buff: 4, Class: 2, IconName: 'xuanyun' },
  { Buff: 5, Class: 1, IconName: 'baoji' },
  { Buff: 6, Class: 3, IconName: 'jinbi' },
  { Buff: 1, Class: 1, IconName: 'gongji' },
] as const;

const common = {
  Multiple: [0.05, 0.1, 0.15, 0.2, 0.25],
  Diamond: [50, 200, 400, 1000],
  GemPrice: 100,
  CaseIcon: 'kapaikuang1',
} as const;
const rare = {
  Multiple: [0.15, 0.3, 0.45, 0.6, 0.8],
  Diamond: [100, 300, 500, 1200],
  GemPrice: 300,
  CaseIcon: 'kapaikuang2',
} as const;

/**
 * Four ages match the four plants of a family, so the first of each is always the youngest.
 */
const ages = ['刚发芽', '三个春天', '记不清了', '比围墙还老'];
const interests = ['晒太阳', '数蚂蚁', '听雨', '和邻居聊天', '发呆', '追蝴蝶', '做早操'];

/**
 * Kinds, rarity and interests all turn in sevens, so a rare card always has `Buff` 1. Level 14,
 * for example, takes the last kind, the rare prices, the second age and the last interest, and its
 * `EXP1` is 24.
 */
export const cards: readonly PlantsCardRow[] = plants.map(({ Level, Name }) => ({
  Level,
  Name,
  ...kinds[(Level - 1) % 7]!,
  ...(Level % 7 === 0 ? rare : common),
  StarNumber: [2, 4, 6, 8],
  BookLocation: [0, 0, 1],
  sex: Level % 2 === 0 ? '女' : '男',
  age: ages[(Level - 1) % 4]!,
  interest: interests[(Level - 1) % 7]!,
  Time1: 5,
  Weight1: 9,
  Weight2: 1,
  Float1: [1, 2],
  Gem1: 1,
  EXP1: 10 + Level,
  Time2: 300,
  Float2: [1.5, 2.5],
  Gem2: 2,
  EXP2: 10,
}));
