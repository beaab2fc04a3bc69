import { type EnemyRecord, enemyLayout } from '../records';

/**
 * Most zombies: a little smaller than the hero, unarmed, one heart a blow. Rows say what is different. Figures are
 * drawn about 260 high.
 */
const plain = {
  ...enemyLayout.blank,
  scale: 0.6,
  damage: 1,
  closeToSqr: 60 ** 2,
  attackFreq: 1.5,
  colliderW: 70,
  colliderH: 130,
};

type Zombie = Partial<EnemyRecord> &
  Pick<EnemyRecord, 'name' | 'res' | 'hp' | 'speed' | 'desc' | 'descHp' | 'descSpeed'>;

/** The toddler that others carry, lob or send ahead. */
const TODDLER = 20;
const toddlers = (childNum: number) => ({ childId: TODDLER, childNum });
const boss = { colliderW: 130, colliderH: 200, scale: 0.68, damage: 2 };

/** From how many pixels it attacks, and every how many seconds. */
const attacks = ({ reach, every }: { reach: number; every: number }) => ({ closeToSqr: reach ** 2, attackFreq: every });

/** What it throws or lays, the effect in which that ends, and how far from there it hurts. */
const throws = (bltType: number, bltRes: string, { speed = 0, end = '', reach = 0 } = {}) => ({
  bltType,
  bltRes,
  bltSpeed: speed,
  bltDeadResName: end,
  bltDamageSizeSqr: reach ** 2,
});

/** How it is introduced: in a sentence, with 1 to 3 marks for toughness and pace. */
const intro = (desc: string, { toughness: descHp, pace: descSpeed }: { toughness: number; pace: number }) => ({
  desc,
  descHp,
  descSpeed,
});

/** By their ids. Each zombie still does its old job, or can't let go of a hobby. */
const zombies: Readonly<Record<number, Zombie>> = {
  1: {
    name: '背娃奶爸',
    // A baby carrier on the back with two toddlers looking out, a milk bottle in the hand.
    res: 'daddy',
    hp: 195,
    speed: 50,
    ...attacks({ reach: 260, every: 3.8 }),
    ...toddlers(2),
    ...throws(8, 'bullet/milk-bottle.png', { speed: 250, end: 'a04_dj_xrz', reach: 34 }),
    ...intro('奶瓶说扔就扔，背上那两个小家伙更难缠。', { toughness: 2, pace: 1 }),
  },
  2: {
    name: '快递小哥',
    // An open parcel on the head, another under the arm.
    res: 'courier',
    type: 3,
    hp: 300,
    speed: 90,
    ...throws(3, 'bullet/parcel.png', { end: 'd02_baozha', reach: 45 }),
    ...intro('包裹放脚边了，踩到就算签收！', { toughness: 2, pace: 2 }),
  },
  3: {
    name: '潜水教练',
    // A round goldfish bowl as a helmet, a heavy diving suit.
    res: 'diver',
    isEquip: 1,
    scale: 0.66,
    hp: 185,
    speed: 45,
    colliderW: 80,
    colliderH: 140,
    ...intro('鱼缸头盔又厚又硬，里面还养着一条金鱼。', { toughness: 3, pace: 1 }),
  },
  4: {
    name: '摇滚青年',
    // Pink mohawk, torn vest, an electric guitar on the back.
    res: 'punk',
    type: 4,
    hp: 220,
    speed: 48,
    ...attacks({ reach: 80, every: 2 }),
    ...intro('唱到副歌就会突然加速，一嗓子能把地面震裂。', { toughness: 2, pace: 3 }),
  },
  5: {
    name: '保龄球冠军',
    // Bowling shirt, two-tone shoes, a shiny ball in the hand.
    res: 'bowler',
    hp: 230,
    speed: 48,
    ...attacks({ reach: 250, every: 5 }),
    ...throws(2, 'bullet/bowling-ball.png', { speed: 200, end: 'd01_baozha', reach: 48 }),
    ...intro('他只想打出全中，而你就是那只球瓶。', { toughness: 2, pace: 1 }),
  },
  6: {
    name: '航模大叔',
    // Aviator cap with goggles, a remote control in both hands, a toy plane on the shoulder.
    res: 'modeller',
    type: 5,
    hp: 800,
    speed: 60,
    ...attacks({ reach: 260, every: 4 }),
    ...throws(6, 'bullet/target.png', { reach: 85 }),
    ...intro('抬头看！脚下出现红圈时，赶紧离开。', { toughness: 3, pace: 2 }),
  },
  7: {
    ...boss,
    name: '游乐场场长',
    // Ringmaster's coat, a top hat like a merry-go-round, a fistful of balloons.
    res: 'showman',
    type: 7,
    hp: 950,
    speed: 62,
    ...attacks({ reach: 260, every: 4 }),
    ...toddlers(3),
    ...throws(1, 'toddler', { speed: 260 }),
    ...intro('今天免票，他会亲自把小淘气送到你面前。', { toughness: 3, pace: 2 }),
  },
  8: {
    ...boss,
    name: '相扑横纲',
    // Huge belly, a thick rope with paper tassels, a topknot.
    res: 'sumo',
    type: 8,
    hp: 540,
    speed: 110,
    damage: 1,
    closeToSqr: 91 ** 2,
    ...intro('他蹲下的时候，千万别站在正前方。', { toughness: 3, pace: 3 }),
  },
  9: {
    ...boss,
    name: '废品站大王',
    // A crown of forks, tyres on the shoulders, a stop sign as a club.
    res: 'scrap-king',
    hp: 500,
    speed: 48,
    closeToSqr: 95 ** 2,
    ...toddlers(3),
    ...intro('头戴刀叉皇冠，见什么都想收走，包括你。', { toughness: 3, pace: 1 }),
  },
  10: {
    ...boss,
    name: '烟花厂厂长',
    // Singed beard, a festive coat full of rockets, a lit fuse on the hat.
    res: 'fireworker',
    type: 5,
    hp: 500,
    speed: 58,
    ...attacks({ reach: 260, every: 1.6 }),
    ...throws(6, 'bullet/target.png', { reach: 120 }),
    ...intro('每一发都是新年祝福，只是落点不太吉利。', { toughness: 3, pace: 2 }),
  },
  11: {
    name: '孩子王',
    // Round glasses, a whistle, an apron with hand prints, a toddler by the hand.
    res: 'teacher',
    type: 7,
    hp: 420,
    speed: 58,
    ...attacks({ reach: 250, every: 4.5 }),
    ...toddlers(2),
    ...throws(9, 'toddler', { speed: 300 }),
    ...intro('“小的们，集合！”哨子一响，全冲向了你。', { toughness: 3, pace: 2 }),
  },
  12: {
    name: '棒球投手',
    // Cap, striped shirt, a big glove.
    res: 'pitcher',
    hp: 170,
    speed: 52,
    ...attacks({ reach: 290, every: 3.2 }),
    ...throws(8, 'bullet/baseball.png', { speed: 270, end: 'a04_dj_xrz', reach: 32 }),
    ...intro('直球，永远是直球。往旁边迈一步就好。', { toughness: 2, pace: 1 }),
  },
  13: {
    name: '瓜农老李',
    // Half a watermelon as a helmet, blue dungarees.
    res: 'farmer',
    isEquip: 1,
    hp: 70,
    speed: 52,
    ...intro('自家种的西瓜头盔，又脆又甜又挡子弹。', { toughness: 2, pace: 1 }),
  },
  14: {
    name: '掌勺大厨',
    // Tall hat, moustache, a pan with a fried egg.
    res: 'chef',
    hp: 65,
    speed: 46,
    ...attacks({ reach: 240, every: 6.5 }),
    ...throws(7, 'bullet/fried-egg.png', { speed: 210, end: 'b04_dj_dzh', reach: 34 }),
    ...intro('今日特价：刚出锅的煎蛋，空投到家。', { toughness: 2, pace: 1 }),
  },
  15: {
    name: '烧烤摊主',
    // Bandana, a grill as a belly, skewers in the hand.
    res: 'griller',
    hp: 250,
    speed: 64,
    ...attacks({ reach: 100, every: 2.6 }),
    ...throws(5, 'js01_jssb_zhada'),
    ...intro('离他太近，你就是下一串。', { toughness: 2, pace: 2 }),
  },
  16: {
    name: '矿工阿土',
    // Helmet with a lamp, a pickaxe, soil on the shoulders.
    res: 'miner',
    type: 1,
    hp: 60,
    speed: 55,
    ...intro('地铁太挤，他习惯自己挖条路来找你。', { toughness: 1, pace: 2 }),
  },
  17: {
    name: '金矿大亨',
    // Golden suit, sunglasses, a sack from which coins fall.
    res: 'tycoon',
    type: 2,
    hp: 90,
    speed: 95,
    ...attacks({ reach: 55, every: 3 }),
    ...intro('挖到金矿乐得狂奔，追上他就有金币捡！', { toughness: 1, pace: 3 }),
  },
  18: {
    name: '晨跑达人',
    // Headband, running vest, tongue out.
    res: 'jogger',
    hp: 50,
    speed: 92,
    colliderW: 64,
    ...intro('每天五点起床，变成僵尸也没断过一天。', { toughness: 1, pace: 3 }),
  },
  19: {
    name: '泳池救生员',
    // Swimming ring, goggles, flippers.
    res: 'swimmer',
    type: 2,
    hp: 115,
    speed: 75,
    ...attacks({ reach: 110, every: 2 }),
    ...intro('岸上也要绕着圈巡逻，别让他转到你身后。', { toughness: 2, pace: 2 }),
  },
  [TODDLER]: {
    name: '小淘气',
    // A toddler in a bib with a dummy, half as tall as the others.
    res: 'toddler',
    scale: 0.38,
    hp: 38,
    speed: 105,
    closeToSqr: 45 ** 2,
    colliderW: 50,
    colliderH: 80,
    ...intro('个子虽小，跑得飞快，谁也哄不住。', { toughness: 1, pace: 3 }),
  },
  21: {
    name: '马戏团团长',
    // Strongman's leotard, a curled moustache, a toddler on the raised hand.
    res: 'strongman',
    hp: 380,
    speed: 50,
    ...attacks({ reach: 280, every: 4.5 }),
    ...toddlers(1),
    ...throws(1, 'toddler', { speed: 250 }),
    ...intro('接下来请欣赏：空中飞人，落点随缘！', { toughness: 3, pace: 1 }),
  },
  22: {
    name: '梦游小哥',
    // Pyjamas with moons, a nightcap, a pillow under the arm.
    res: 'sleeper',
    hp: 31,
    speed: 48,
    ...intro('闭着眼睛也能找到你，可能是闻到了夜宵。', { toughness: 1, pace: 1 }),
  },
  23: {
    name: '火锅掌柜',
    // A steaming hot-pot on the head, a ladle, red cheeks.
    res: 'hotpot',
    type: 9,
    hp: 300,
    speed: 62,
    ...attacks({ reach: 230, every: 2.4 }),
    ...throws(3, 'bullet/hot-soup.png', { end: 'c04_bullet_red', reach: 42 }),
    ...intro('汤底洒了一路，打翻那口锅时记得躲远点。', { toughness: 2, pace: 2 }),
  },
  24: {
    name: '橄榄球前锋',
    // Cage helmet, broad shoulder pads, a ball under the arm.
    res: 'rugby',
    type: 8,
    scale: 0.66,
    hp: 380,
    speed: 120,
    closeToSqr: 75 ** 2,
    colliderW: 85,
    ...intro('他眼里只有达阵，而你挡在了球门线上。', { toughness: 3, pace: 3 }),
  },
  25: {
    name: '退休机长',
    // Captain's hat, a cardboard plane around the waist with a propeller.
    res: 'captain',
    type: 6,
    hp: 340,
    speed: 170,
    ...attacks({ reach: 85, every: 1.8 }),
    ...intro('各位乘客请注意，本次航班将从你头顶掠过。', { toughness: 2, pace: 3 }),
  },
};

export const enemies: readonly EnemyRecord[] = Object.entries(zombies).map(([id, zombie]) => ({
  ...plain,
  id: Number(id),
  ...zombie,
}));
