import type { PetRecord } from '../records';

const BITES = { type: 0, bltRes: '', closeToSqr: 70 ** 2, triggerRange: 0, damageRange: 0 };
const throws = (bltRes: string) => ({ type: 1, bltRes, closeToSqr: 230 ** 2, triggerRange: 0, damageRange: 0 });
const BOMBS = { type: 2, bltRes: '', closeToSqr: 0, triggerRange: 60, damageRange: 120 };

const plain = { scale: 1, speed: 210, scanDisSqr: 330 ** 2, disToMaster: 95, slowTime: 0, maxLevel: 10, currLevel: 0 };

/** A hit does a fifth of damage per second, times what the equipped gun is stronger than the first one. */
export const pets: readonly PetRecord[] = [
  {
    ...plain,
    ...BITES,
    id: 1,
    name: '小狐灯灯',
    res: 'fox',
    icon: 'pet/1.png',
    desc: '尾巴一摇就扑上去，最爱咬僵尸的裤脚。',
    damage: 75,
    attackFreq: 1,
    adCnt: 1,
    starCnt: 1,
  },
  {
    ...plain,
    ...throws('bullet/pebble.png'),
    id: 2,
    name: '浣熊毛豆',
    res: 'raccoon',
    icon: 'pet/2.png',
    desc: '翻垃圾桶的高手，随手捡到什么就扔什么。',
    damage: 150,
    attackFreq: 1.4,
    adCnt: 6,
    starCnt: 1,
  },
  {
    ...plain,
    ...BITES,
    id: 3,
    name: '面包柯基',
    res: 'corgi',
    icon: 'pet/3.png',
    desc: '腿短心急，撞得僵尸晕头转向，走路都慢了。',
    damage: 95,
    attackFreq: 1,
    slowTime: 1.5,
    adCnt: 15,
    starCnt: 2,
  },
  {
    ...plain,
    ...throws('bullet/snowball.png'),
    id: 4,
    name: '企鹅冰冰',
    res: 'penguin',
    icon: 'pet/4.png',
    desc: '自带小冰箱，雪球又圆又冷，打中就减速。',
    damage: 200,
    attackFreq: 1.4,
    slowTime: 2,
    adCnt: 30,
    starCnt: 2,
  },
  {
    ...plain,
    ...BOMBS,
    id: 5,
    name: '地鼠轰轰',
    // Never seen itself: this is the bomb that it pushes out of the ground.
    res: 'mole-bomb',
    icon: 'pet/5.png',
    desc: '从不露面，只把炸弹一颗颗从地里推出来。',
    damage: 420,
    attackFreq: 3,
    adCnt: 50,
    starCnt: 3,
  },
  {
    ...plain,
    ...throws('bullet/fireball.png'),
    id: 6,
    name: '小龙辣辣',
    res: 'dragon',
    icon: 'pet/6.png',
    desc: '吃多了辣椒的龙宝宝，打个嗝就是一团火。',
    damage: 290,
    attackFreq: 1.3,
    adCnt: 80,
    starCnt: 3,
  },
];
