import type { Point } from '../shell/geometry';
import type { EffectName } from '../shell/sound-names';
import { columns } from './table-text';

export type { Point };

/** One level of gun. Its id always equals its level, since two guns of level n merge into gun n + 1. */
export const gunLayout = columns(
  {
    id: 0,
    level: 0,
    name: '',
    /** 1 flame, 2 scattered, any other value plain bullets. */
    type: 0,
    /** Pictures of the gun and of its bullet; a flame gun's bullet is the picture of its particles. */
    res: '',
    bltRes: '',
    sound: 'gun_pistol' as EffectName,
    /** Of one bullet. */
    damage: 0,
    /** Hit radius of a bullet in pixels; its picture is drawn at 0.1 × size. */
    size: 0,
    /** Chances from 0 to 1 for a critical hit and for slowing the enemy, the latter for `slowTime` seconds. */
    critRate: 0,
    slowRate: 0,
    slowTime: 0,
    /** Seconds between two volleys. */
    bltFreq: 0,
    /** Life of a bullet in seconds, and its pixels a second. */
    duration: 0,
    bltSpeed: 0,
    /** How many further enemies a bullet passes through after its first hit. */
    passCnt: 0,
    /** Bullets in a volley. */
    bltCnt: 0,
    /** Above 0 the bullet ends in a blast of this radius in pixels. */
    blastR: 0,
    blastDamage: 0,
    /** What the bin pays. */
    sellCoin: 0,
    /** While this is the highest level: up to which level guns are sold for coins, and for diamonds (0: all for coins). */
    coinLevel: 0,
    diamondLevel: 0,
    /** Base price, and the factor for each copy that was ever placed in the park. */
    coinPrice: 0,
    coinAddPrice: 0,
    /** Base price, and the diamonds added for each such copy. */
    diamondPrice: 0,
    diamondAddPrice: 0,
    /** Coins that a copy in the park pays, and every how many seconds. */
    output_gold: 0,
    gold_interval: 0,
    /** Coins a second that count while the player is away. */
    output_gold_second: 0,
    /** Diamonds for reaching this level. */
    lvlupReward: 0,
    desc: '',
    /** Attack value that the shop shows. */
    showDamage: 0,
  },
  { gold_interval: 'milliseconds' },
);
export type GunRecord = typeof gunLayout.blank;

export const enemyLayout = columns(
  {
    id: 0,
    name: '',
    /** How it behaves. */
    type: 0,
    /** Its figure. */
    res: '',
    /** 1 while it wears armour that breaks before it does. */
    isEquip: 0,
    scale: 0,
    /** Pixels a second. */
    speed: 0,
    /** Before the stage raises them. */
    hp: 0,
    /** Hearts that one hit takes. */
    damage: 0,
    /** Attack distance in pixels, squared. */
    closeToSqr: 0,
    /** Where the hit box stands, from the enemy's feet; x is mirrored with its facing. */
    closeOffsetX: 0,
    closeOffsetY: 0,
    /** Seconds between attacks. */
    attackFreq: 0,
    colliderW: 0,
    colliderH: 0,
    /** The enemies that come out when it dies (0: none), and how many. */
    childId: 0,
    childNum: 0,
    /** Kind of projectile, its pixels a second, its picture or figure, and the effect where it ends. */
    bltType: 0,
    bltSpeed: 0,
    bltRes: '',
    bltDeadResName: '',
    /** Hit distance of the projectile in pixels, squared. */
    bltDamageSizeSqr: 0,
    desc: '',
    /** 1 to 3 marks for toughness and speed on the page that introduces it. */
    descHp: 0,
    descSpeed: 0,
  },
  { closeToSqr: 'squared', closeOffsetX: 'pair', bltDamageSizeSqr: 'squared' },
);
export type EnemyRecord = typeof enemyLayout.blank;

/** A hero. */
export const characterLayout = columns(
  {
    id: 0,
    name: '',
    desc: '',
    /** 1: joins after `adCnt` check-ins. 0: won on the lucky wheel. */
    type: 0,
    icon: '',
    headIcon: '',
    res: '',
    /** Hearts. */
    hp: 0,
    /** Pixels a second. */
    speed: 0,
    /** Chance from 0 to 1 to dodge a hit. */
    miss: 0,
    /** Shares from 0 to 1: off every skill cooldown, onto critical damage, bullet damage and critical chance. */
    skillCDTimeReduce: 0,
    critDamageAdd: 0,
    damageAdd: 0,
    critRateAdd: 0,
    maxLevel: 0,
    adCnt: 0,
    starCnt: 0,
    /** The owned level; 0 until the player owns the hero. */
    currLevel: 0,
  },
  { currLevel: 'runtime' },
);
export type CharacterRecord = typeof characterLayout.blank;

export const petLayout = columns(
  {
    id: 0,
    name: '',
    desc: '',
    /** 0 bites, 1 throws, 2 calls bombs. */
    type: 0,
    res: '',
    bltRes: '',
    scale: 0,
    speed: 0,
    damage: 0,
    /** Pixels at which a called bomb goes off, and its blast radius. */
    triggerRange: 0,
    damageRange: 0,
    attackFreq: 0,
    /** Squared: attack distance, and the distance within which it picks a target. */
    closeToSqr: 0,
    scanDisSqr: 0,
    /** Pixels around the hero within which it strolls. */
    disToMaster: 0,
    slowTime: 0,
    icon: '',
    maxLevel: 0,
    /** Watched videos plus shares that unlock it. */
    adCnt: 0,
    starCnt: 0,
    /** The owned level; 0 until the player owns the pet. */
    currLevel: 0,
  },
  { closeToSqr: 'squared', scanDisSqr: 'squared', currLevel: 'runtime' },
);
export type PetRecord = typeof petLayout.blank;

/** A part of the ground: "map/" + name + ".webp". */
export const pieceLayout = columns({ name: '', x: 0, y: 0, pivotX: 0, pivotY: 0, sx: 0, sy: 0, zOrder: 0 });
export type MapPiece = typeof pieceLayout.blank;

/** Something that stands on the map: "map/" + name + ".png", drawn in the order of its y. */
export const tileLayout = columns({ name: '', type: 0, x: 0, y: 0, pivotX: 0, pivotY: 0, sx: 0, sy: 0 });
export type MapTile = typeof tileLayout.blank;

/** Type 0 blocks its inside; type -1 is the walkable area, and all outside it is blocked. */
export interface MapBlock {
  type: number;
  points: Point[];
}

export const achievementLayout = columns({
  id: 0,
  /** Neighbours in the chain of goals; 0 at its ends. */
  prevId: 0,
  nextId: 0,
  /** What is counted: 1 stages, 2 check-ins, 3 videos and shares, 4 highest gun level, 5 killed enemies. */
  type: 0,
  name: '',
  need: 0,
  /** In diamonds. */
  award: 0,
  icon: '',
});
export type AchievementRecord = typeof achievementLayout.blank;

export const dailyTaskLayout = columns({
  id: 0,
  name: '',
  need: 0,
  /** 0 coins, otherwise diamonds. */
  awardType: 0,
  award: 0,
  icon: '',
});
export type DailyTaskRecord = typeof dailyTaskLayout.blank;

/** A slot of the lucky wheel. */
export const prizeLayout = columns({
  id: 0,
  name: '',
  /** 1 or 3 coins, 2 or 4 diamonds. */
  type: 0,
  /** A multiple of the free-coin amount, or the number of diamonds. */
  count: 0,
  weight: 0,
  icon: '',
  textImage: '',
});
export type PrizeRecord = typeof prizeLayout.blank;

export const checkInLayout = columns({ day: 0, diamondNum: 0 });
export type CheckInRecord = typeof checkInLayout.blank;

export const airGiftLayout = columns({
  id: 0,
  name: '',
  /** Above 0: the gift holds coins, or diamonds; the amounts follow the player's best gun. */
  coin: 0,
  diamond: 0,
  /** Guns of the recommended level. */
  carCnt: 0,
  doubleSecond: 0,
  weight: 0,
  costDiamond: 0,
});
export type AirGiftRecord = typeof airGiftLayout.blank;

export const onlinePrizeLayout = columns({
  id: 0,
  name: '',
  /** 1 coins, 2 diamonds, 3 seconds of double output. */
  type: 0,
  count: 0,
  /** Seconds of play before it can be taken. */
  time: 0,
  icon: '',
});
export type OnlinePrizeRecord = typeof onlinePrizeLayout.blank;

/** Kind 0: not for sale, 1: coins, 2: diamonds. The price is a whole number: what a button shows is what is paid. */
export interface GunPrice {
  kind: 0 | 1 | 2;
  price: number;
}

/** Type 0: coins, 1: diamonds. */
export interface UpgradePrice {
  type: 0 | 1;
  num: number;
  typeImg: string;
}
