import type { PlantsConfigRow } from '../../../games/flower-defence/tables/rows';
import { bookPlaces } from './book';
import { growing, levels, sloping, twoDigits } from './columns';
import { bestSold } from './shop';

/** What a family shoots: its picture, and the colour of its tail. */
interface Family {
  readonly bullet: number;
  readonly colour: string;
  readonly plants: readonly (readonly [name: string, joke: string])[];
}

/**
 * A flower with an animal in its name, four levels each: the child, the flower, its wild cousin, the one from the
 * legends.
 */
export const families: readonly Family[] = [
  {
    bullet: 1,
    colour: 'f0d23a',
    plants: [
      ['汪汪苗', '不浇水也摇尾巴，浇了水摇得更快。'],
      ['狗尾草', '名字里有尾巴，所以天天摇。'],
      ['狼尾草', '小时候也是狗尾草，别告诉别人。'],
      ['哮天草', '对着月亮叫了一声，月亮搬家了。'],
    ],
  },
  {
    bullet: 2,
    colour: 'ffffff',
    plants: [
      ['蛋生苗', '先有鸡还是先有花？它说先吃早饭。'],
      ['鸡毛菜', '一根鸡毛也没有，全是菜。'],
      ['鸡冠花', '每天五点叫醒全花园，从不请假。'],
      ['凤仙花', '飞上枝头那天，请大家吃了瓜子。'],
    ],
  },
  {
    bullet: 3,
    colour: '8a7aff',
    plants: [
      ['牛奶苗', '吹喇叭还跑调，跑得比牛快。'],
      ['牵牛花', '花牵牛还是牛牵花？它俩吵了三年。'],
      ['斗牛花', '看见红色就想吹一曲。'],
      ['牛魔花', '扇子借出去了，到现在没还。'],
    ],
  },
  {
    bullet: 4,
    colour: 'ff7aa8',
    plants: [
      ['哼哼苗', '头上长草，是因为想得太少。'],
      ['猪笼草', '笼子是自己织的，住着很放心。'],
      ['野猪笼', '脸上的疤是切菜时留下的。'],
      ['天蓬草', '九个齿的耙子，专门用来挠背。'],
    ],
  },
  {
    bullet: 5,
    colour: 'c9b28a',
    plants: [
      ['吱吱苗', '牙痒的时候，整个花园都听得见。'],
      ['鼠尾草', '切碎了放汤里很香，它不爱听这个。'],
      ['松鼠草', '坚果埋了三百颗，记得的有两颗。'],
      ['锦毛草', '房梁上来去自如，下来要搭梯子。'],
    ],
  },
  {
    bullet: 6,
    colour: 'ffa53a',
    plants: [
      ['奶虎苗', '练了一上午吼叫，吓跑了自己。'],
      ['虎皮兰', '条纹显瘦，它有十二件一样的。'],
      ['猛虎兰', '一山不容二虎，花盆也是。'],
      ['白虎兰', '守着西边，下班以后也守。'],
    ],
  },
  {
    bullet: 7,
    colour: 'f4e6ff',
    plants: [
      ['蹦蹦苗', '昨天种在左边，今天自己到了右边。'],
      ['兔尾草', '摸过的人都说软，它收门票。'],
      ['野兔草', '跑赢过乌龟，只有那一次没有。'],
      ['玉兔草', '捣药的手艺，打年糕也用得上。'],
    ],
  },
  {
    bullet: 8,
    colour: '4ab8f5',
    plants: [
      ['龙蛋苗', '打个喷嚏，把自己的叶子烤焦了。'],
      ['龙胆花', '胆子很大，就是怕打雷。'],
      ['龙舌兰', '舌头太长，秘密一个也留不住。'],
      ['青龙花', '负责下雨，偶尔忘了关。'],
    ],
  },
  {
    bullet: 9,
    colour: '7ad84a',
    plants: [
      ['嘶嘶苗', '想系鞋带，发现自己就是鞋带。'],
      ['蛇莓花', '看起来很甜，它自己也想尝尝。'],
      ['眼镜莓', '戴上眼镜才发现，旁边也是莓。'],
      ['白娘莓', '等一把伞，等了一千年。'],
    ],
  },
  {
    bullet: 10,
    colour: 'd98a4a',
    plants: [
      ['哒哒苗', '还没长腿，已经报名了赛跑。'],
      ['马蹄莲', '四只鞋都合脚，就是没有脚。'],
      ['斑马莲', '过马路的时候，车都停下来。'],
      ['龙马莲', '背过经书，也背过乘法口诀。'],
    ],
  },
  {
    bullet: 11,
    colour: 'fff0b0',
    plants: [
      ['咩咩苗', '数自己数到三，就睡着了。'],
      ['羊蹄甲', '做指甲要做四个，打八折。'],
      ['羚羊甲', '站在悬崖上，只为了看日出。'],
      ['开泰花', '三只一起来，新年就到了。'],
    ],
  },
  {
    bullet: 12,
    colour: 'ffd84a',
    plants: [
      ['毛猴苗', '给它一根香蕉，它还你一张皮。'],
      ['猴面花', '照镜子的时候，镜子先笑了。'],
      ['金丝花', '头发很贵，从不借梳子。'],
      ['大圣花', '当过园丁，桃子的事它不想谈。'],
    ],
  },
  {
    bullet: 1,
    colour: 'ff8a5a',
    plants: [
      ['泡泡苗', '记性只有七秒，所以天天都很新鲜。'],
      ['金鱼草', '捏一下会张嘴，捏两下会生气。'],
      ['锦鲤草', '转发它没有用，浇水有用。'],
      ['龙门草', '跳过去就是龙，它先热热身。'],
    ],
  },
  {
    bullet: 3,
    colour: '3ad0c8',
    plants: [
      ['小翎苗', '尾巴只有三根毛，也要开屏。'],
      ['孔雀草', '有人夸它好看，它说再说一遍。'],
      ['蓝孔雀', '开屏一次，花园停电一次。'],
      ['朱雀草', '守着南边，冬天最受欢迎。'],
    ],
  },
  {
    bullet: 6,
    colour: 'ff5a4a',
    plants: [
      ['横走苗', '排队的时候，总是排到旁边去。'],
      ['蟹爪兰', '握手很热情，下次还是挥手吧。'],
      ['帝王蟹', '王冠是自己剪的，用左手。'],
      ['巡海兰', '海里的事归它管，水坑也算。'],
    ],
  },
  {
    bullet: 11,
    colour: 'f2fcff',
    plants: [
      ['单脚苗', '一只脚站着，另一只脚在放假。'],
      ['鹤望兰', '望了一辈子，脖子越来越长。'],
      ['丹顶兰', '头顶那点红，是晒的。'],
      ['仙鹤兰', '送过很多神仙，从来不收小费。'],
    ],
  },
];

/** Plant 22 costs little more than the one before: the buy button sells it twice as long as others. */
const coinOf = growing(
  [100, 800, 5200, 12000, 30000, 65000, 200000, 750000],
  [9, 1.25],
  [21, 2.6],
  [22, 1.05],
  [23, 6.4381],
  [26, 2.6],
  [64, 3.29819],
);

const atkOf = (level: number): number => (level === 1 ? 10 : 16.83 * 2.24733 ** (level - 2));

/** 30 at level 9, 895 at level 64, in steps of five. */
const gemOf = (level: number): number => {
  const more = level - 9;
  return more < 0 ? 0 : 5 * Math.round((30 + 4.80135 * more + 0.19865 * more * more) / 5);
};

/** The figures' numbers are older than the levels. */
const figureOf = (level: number): number => (level > 8 ? level + 7 : level === 2 ? 8 : level === 8 ? 2 : level);

/** The buy button sells one level until the player has outgrown it. Beginners get all sizes. */
const buyLevelOf = (level: number): number => (level > 11 ? bestSold(level) : Math.max(1, level - 7));

/** Gems that come with a new plant, the factor after a video, and up to which level. */
const prizes = [
  [1, 0, 0],
  [5, 5, 2],
  [20, 10, 5],
  [37, 15, 4],
  [54, 20, 3],
  [64, 25, 2],
] as const;

/** Yuan in the packet of a new plant. */
const moneyOf = sloping([0, 0, 2, 0.8, 0.3, 0.15], [35, 0.15, 0.11], [50, 0.1, 0.07], [64, 0.06, 0.04]);

/** Slows, hits twice as hard, or stuns: the second and most fourth ones of a family are the hard hitters. */
function effectOf(level: number): Partial<PlantsConfigRow> {
  const family = Math.floor((level - 1) / 4);
  const place = (level - 1) % 4;
  const chance = twoDigits(0.1 + (0.15 * (level - 1)) / 63);
  const stuns = place === 3 ? family % 2 === 1 : place === 2 && (family === 5 || family === 11);
  if (stuns) return { StunChance: twoDigits(chance / 2), StunTime: 1000 };
  if (place % 2 === 1) return { Crit: chance, CritMultiply: 2 };
  // From the tenth family on the children freeze.
  return { SlowChance: chance, SlowPer: place === 0 && family >= 9 ? 0 : 0.45, SlowTime: 1000 };
}

export const plants: readonly PlantsConfigRow[] = levels(64).map((level) => {
  const { bullet, colour, plants: members } = families[Math.floor((level - 1) / 4)]!;
  const [Name, Doc] = members[(level - 1) % 4]!;
  const [, PrizeGem, DoubleReward] = prizes.find(([last]) => level <= last)!;
  return {
    Level: level,
    ID: figureOf(level),
    Name,
    Doc,
    Atk: atkOf(level),
    Rpm: 1,
    Range: 350,
    Bullet: `bullet_${`${bullet}`.padStart(2, '0')}`,
    BulletColor: colour,
    Bulletspeed: 0.58,
    ...effectOf(level),
    Scale: 1,
    Coin: coinOf(level),
    Gem: gemOf(level),
    BuyLevel: buyLevelOf(level),
    unlockCoin: Math.floor(coinOf(level) / 2),
    PrizeGem,
    DoubleReward,
    Money: moneyOf(level),
    ...bookPlaces(`plant-${level}`),
  };
});
