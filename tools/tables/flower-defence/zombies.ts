/*
 * Builds the zombie table from one list of figures. Each of three series goes through the figures
 * again and again until it has a row for every level, and differs from the others in its first id,
 * type and scale. Two thieves with fixed ids follow. The handbook's columns go only to the first
 * round of the first series, so no figure is listed twice.
 */
import type { ZombieRow } from '../../../games/flower-defence/tables/rows';
import { bookPlaces } from './book';
import { levels } from './columns';

/** Zombies with a figure of their own, in the order of the levels, with what the handbook says of them. */
export const visitors: readonly (readonly [Skin: string, Name: string, Doc: string])[] = [
  ['sleeper', '赖床僵尸', '闹钟响了三年，他终于起来了，\n可是走错了门。'],
  ['jogger', '晨跑僵尸', '每天跑一万步，其中九千步是找鞋。'],
  ['farmer', '下田僵尸', '他种什么都长不出来，\n所以来看看你怎么种。'],
  ['chef', '大厨僵尸', '拿手菜是凉拌，因为他够不着火。'],
  ['swimmer', '泳圈僵尸', '听说花园里有水，没听说是浇花的。'],
  ['punk', '摇滚僵尸', '头发是自己立起来的，吓的。'],
  ['courier', '快递僵尸', '您的包裹到了，您的门呢？'],
  ['diver', '潜水僵尸', '在群里潜水太久，上来透口气。'],
  ['rival', '隔壁花匠僵尸', '隔壁花园的，来打听你用什么肥料。'],
  ['angler', '钓鱼僵尸', '钓了一辈子，\n钓上来的全是靴子，左脚的。'],
  ['beekeeper', '养蜂僵尸', '蜜蜂都认识他，他一只也不认识。'],
  ['streamer', '直播僵尸', '家人们，今天带大家走进一座花园！'],
  ['gnome', '小矮人僵尸', '在草坪上站了二十年，终于想走走了。'],
  ['painter', '画家僵尸', '画了一百朵花，每一朵都像土豆。'],
  ['partygoer', '派对僵尸', '没有人请他，所以他自己带了气球。'],
  ['birdwatcher', '观鸟僵尸', '找了一上午的鸟，鸟也找了他一上午。'],
  ['scarecrow', '稻草人僵尸', '负责吓跑乌鸦，乌鸦负责给他发工资。'],
  ['pumpkin', '南瓜头僵尸', '万圣节的帽子，一直没有摘下来。'],
  ['sprinkler', '喷头僵尸', '走到哪里，哪里就是雨季。'],
  ['catcher', '捕蝶僵尸', '蝴蝶教会了他什么是耐心。'],
  ['surfer', '冲浪僵尸', '听说这里有花海，他连板都带来了。'],
  ['tubist', '大号手僵尸', '邻居凑钱请他来你家练习。'],
  ['florist', '卖花僵尸', '花都是你家的，还给你打八折。'],
  ['knight', '厨房骑士僵尸', '头盔会漏水，所以面条从不粘锅。'],
  ['snail', '蜗牛僵尸', '房价太高，他把自己的背了出来。'],
  ['sunbather', '日光浴僵尸', '翻过三次面，现在外焦里嫩。'],
  ['topiary', '绿篱僵尸', '发型师是园丁，每周浇两次水。'],
  ['king', '花园国王僵尸', '他说这里都是他的，包括你。'],
];

/** Handbook rows: later zombies bring more. */
const gemsOf = (place: number): number => (place < 10 ? 5 : place < 20 ? 10 : 15);

/** How many levels have zombies. */
const COUNT = 110;

/**
 * Ids start one above the given number, so 2000 gives 2001 to 2110.
 */
const series = (first: number, place: Pick<ZombieRow, 'Type' | 'Scale'>): ZombieRow[] =>
  levels(COUNT).map((number) => {
    // After the 28 figures the list starts again: number 29 gives (29 - 1) % 28 = 0, the sleeper.
    const [Skin, Name, Doc] = visitors[(number - 1) % visitors.length]!;
    // Type 0 keeps the bosses out of the handbook, and the limit keeps out the repeats.
    const isListed = place.Type === 0 && number <= visitors.length;
    return {
      ID: first + number,
      Name,
      Doc,
      Skin,
      Speed: 0.05,
      ...place,
      ShowType: isListed ? 1 : 0,
      ...(isListed && { Gem: gemsOf(number), ...bookPlaces(Skin) }),
    };
  });

/**
 * Spread first in both rows below, so that each can add its own id, speed and weight.
 */
const thief = {
  Type: 2,
  Name: '宝藏僵尸',
  Doc: '袋子里装的全是你的金币，他说是捡的。',
  Skin: 'thief',
  Scale: 1.3,
  ShowType: 0,
} as const;

/**
 * The ids of the two thieves also stand in the treasure drops, so change them together.
 */
export const zombies: readonly ZombieRow[] = [
  ...series(2000, { Type: 0, Scale: 1 }),
  // Bosses, then the last zombie of each wave.
  ...series(12000, { Type: 1, Scale: 1.3 }),
  ...series(22000, { Type: 1, Scale: 1.3 }),
  { ...thief, ID: 90000, Skin_1: 'thiefbag', Speed: 0.06, Weight: 100 },
  { ...thief, ID: 90001, Speed: 0.05, Weight: 0 },
];
