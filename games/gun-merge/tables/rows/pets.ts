import { type PetRecord, petLayout } from '../records';

const BITES = { type: 0, closeToSqr: 70 ** 2 };
const throws = (bltRes: string) => ({ type: 1, bltRes, closeToSqr: 230 ** 2 });
const BOMBS = { type: 2, triggerRange: 60, damageRange: 120 };

const plain = {
  ...petLayout.blank,
  scale: 0.66,
  speed: 210,
  scanDisSqr: 330 ** 2,
  disToMaster: 95,
  maxLevel: 10,
};

type Pet = Partial<PetRecord> &
  Pick<PetRecord, 'name' | 'desc' | 'type' | 'res' | 'damage' | 'attackFreq' | 'adCnt' | 'starCnt'>;

/** By their ids. A hit does a fifth of damage per second, times what the equipped gun is stronger than the first one. */
const friends: Readonly<Record<number, Pet>> = {
  1: {
    ...BITES,
    name: '小狐灯灯',
    res: 'fox',
    desc: '尾巴一摇就扑，最爱咬裤脚。',
    damage: 35,
    attackFreq: 1,
    adCnt: 1,
    starCnt: 1,
  },
  2: {
    ...throws('bullet/pebble.png'),
    name: '浣熊毛豆',
    res: 'raccoon',
    desc: '翻垃圾桶的高手，捡到就扔。',
    damage: 70,
    attackFreq: 1.4,
    adCnt: 6,
    starCnt: 1,
  },
  3: {
    ...BITES,
    name: '面包柯基',
    res: 'corgi',
    desc: '腿短心急，撞得僵尸走路都慢。',
    damage: 45,
    attackFreq: 1,
    slowTime: 1.5,
    adCnt: 15,
    starCnt: 2,
  },
  4: {
    ...throws('bullet/snowball.png'),
    name: '企鹅冰冰',
    res: 'penguin',
    desc: '自带小冰箱，雪球打中就减速。',
    damage: 95,
    attackFreq: 1.4,
    slowTime: 2,
    adCnt: 30,
    starCnt: 2,
  },
  5: {
    ...BOMBS,
    name: '地鼠轰轰',
    // Never seen itself: this is the bomb that it pushes out of the ground.
    res: 'mole-bomb',
    desc: '从不露面，只从地里推出炸弹。',
    damage: 200,
    attackFreq: 3,
    adCnt: 50,
    starCnt: 3,
  },
  6: {
    ...throws('bullet/fireball.png'),
    name: '小龙辣辣',
    res: 'dragon',
    desc: '吃多了辣椒，打个嗝就是一团火。',
    damage: 135,
    attackFreq: 1.3,
    adCnt: 80,
    starCnt: 3,
  },
};

export const pets: readonly PetRecord[] = Object.entries(friends).map(([id, pet]) => ({
  ...plain,
  id: Number(id),
  icon: `pet/${id}.png`,
  ...pet,
}));
