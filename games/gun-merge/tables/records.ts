import type { Point } from '../shell/geometry';

export type { Point };

/** One level of gun. Its id always equals its level, since two guns of level n merge into gun n + 1. */
export interface GunRecord {
  id: number;
  level: number;
  name: string;
  /** 1 flame, 2 scattered, any other value plain bullets. */
  type: number;
  /** Pictures of the gun and of its bullet; a flame gun's bullet is the picture of its particles. */
  res: string;
  bltRes: string;
  sound: string;
  /** Of one bullet. */
  damage: number;
  /** Hit radius of a bullet in pixels; its picture is drawn at 0.1 × size. */
  size: number;
  /** Chances from 0 to 1 for a critical hit and for slowing the enemy, the latter for `slowTime` seconds. */
  critRate: number;
  slowRate: number;
  slowTime: number;
  /** Seconds between two volleys. */
  bltFreq: number;
  /** Life of a bullet in seconds, and its pixels a second. */
  duration: number;
  bltSpeed: number;
  /** How many further enemies a bullet passes through after its first hit. */
  passCnt: number;
  /** Bullets in a volley. */
  bltCnt: number;
  /** Above 0 the bullet ends in a blast of this radius in pixels. */
  blastR: number;
  blastDamage: number;
  /** What the bin pays. */
  sellCoin: number;
  /** While this is the highest level: up to which level guns are sold for coins, and for diamonds (0: all for coins). */
  coinLevel: number;
  diamondLevel: number;
  /** Base price, and the factor for each copy that was ever placed in the park. */
  coinPrice: number;
  coinAddPrice: number;
  /** Base price, and the diamonds added for each such copy. */
  diamondPrice: number;
  diamondAddPrice: number;
  /** Coins that a copy in the park pays, and every how many seconds. */
  output_gold: number;
  gold_interval: number;
  /** Coins a second that count while the player is away. */
  output_gold_second: number;
  /** Diamonds for reaching this level. */
  lvlupReward: number;
  desc: string;
  /** Attack value that the shop shows. */
  showDamage: number;
}

export interface EnemyRecord {
  id: number;
  name: string;
  /** How it behaves. */
  type: number;
  /** Its figure. */
  res: string;
  /** 1 while it wears armour that breaks before it does. */
  isEquip: number;
  scale: number;
  /** Pixels a second. */
  speed: number;
  /** Before the stage raises them. */
  hp: number;
  /** Hearts that one hit takes. */
  damage: number;
  /** Attack distance in pixels, squared. */
  closeToSqr: number;
  /** Where the hit box stands, from the enemy's feet; x is mirrored with its facing. */
  closeOffsetX: number;
  closeOffsetY: number;
  /** Seconds between attacks. */
  attackFreq: number;
  colliderW: number;
  colliderH: number;
  /** The enemies that come out when it dies (0: none), and how many. */
  childId: number;
  childNum: number;
  /** Kind of projectile, its pixels a second, its picture or figure, and the effect where it ends. */
  bltType: number;
  bltSpeed: number;
  bltRes: string;
  bltDeadResName: string;
  /** Hit distance of the projectile in pixels, squared. */
  bltDamageSizeSqr: number;
  desc: string;
  /** 1 to 3 marks for toughness and speed on the page that introduces it. */
  descHp: number;
  descSpeed: number;
}

/** A hero. */
export interface CharacterRecord {
  id: number;
  name: string;
  desc: string;
  /** 1: joins after `adCnt` check-ins. 0: won on the lucky wheel. */
  type: number;
  icon: string;
  headIcon: string;
  res: string;
  /** Hearts. */
  hp: number;
  /** Pixels a second. */
  speed: number;
  /** Chance from 0 to 1 to dodge a hit. */
  miss: number;
  /** Shares from 0 to 1: off every skill cooldown, onto critical damage, bullet damage and critical chance. */
  skillCDTimeReduce: number;
  critDamageAdd: number;
  damageAdd: number;
  critRateAdd: number;
  maxLevel: number;
  adCnt: number;
  starCnt: number;
  /** The owned level; 0 until the player owns the hero. */
  currLevel: number;
}

export interface PetRecord {
  id: number;
  name: string;
  desc: string;
  /** 0 bites, 1 throws, 2 calls bombs. */
  type: number;
  res: string;
  bltRes: string;
  scale: number;
  speed: number;
  damage: number;
  /** Pixels at which a called bomb goes off, and its blast radius. */
  triggerRange: number;
  damageRange: number;
  attackFreq: number;
  /** Squared: attack distance, and the distance within which it picks a target. */
  closeToSqr: number;
  scanDisSqr: number;
  /** Pixels around the hero within which it strolls. */
  disToMaster: number;
  slowTime: number;
  icon: string;
  maxLevel: number;
  /** Watched videos plus shares that unlock it. */
  adCnt: number;
  starCnt: number;
  /** The owned level; 0 until the player owns the pet. */
  currLevel: number;
}

/** A picture of the ground: "map/" + name + ".webp". */
export interface MapPiece {
  name: string;
  x: number;
  y: number;
  pivotX: number;
  pivotY: number;
  sx: number;
  sy: number;
  zOrder: number;
}

/** Something that stands on the map: "map/" + name + ".png", drawn in the order of its y. */
export interface MapTile {
  name: string;
  type: number;
  x: number;
  y: number;
  pivotX: number;
  pivotY: number;
  sx: number;
  sy: number;
}

/** Type 0 blocks its inside; type -1 is the walkable area, and all outside it is blocked. */
export interface MapBlock {
  type: number;
  points: Point[];
}

export interface AchievementRecord {
  id: number;
  /** Neighbours in the chain of goals; 0 at its ends. */
  prevId: number;
  nextId: number;
  /** What is counted: 1 stages, 2 check-ins, 3 videos and shares, 4 highest gun level, 5 killed enemies. */
  type: number;
  name: string;
  need: number;
  /** In diamonds. */
  award: number;
  icon: string;
}

export interface DailyTaskRecord {
  id: number;
  name: string;
  need: number;
  /** 0 coins, otherwise diamonds. */
  awardType: number;
  award: number;
  icon: string;
}

/** A slot of the lucky wheel. */
export interface PrizeRecord {
  id: number;
  name: string;
  /** 1 or 3 coins, 2 or 4 diamonds. */
  type: number;
  /** A multiple of the free-coin amount, or the number of diamonds. */
  count: number;
  weight: number;
  icon: string;
  textImage: string;
}

export interface CheckInRecord {
  day: number;
  diamondNum: number;
}

export interface AirGiftRecord {
  id: number;
  name: string;
  /** Above 0: the gift holds coins, or diamonds; the amounts follow the player's best gun. */
  coin: number;
  diamond: number;
  /** Guns of the recommended level. */
  carCnt: number;
  doubleSecond: number;
  weight: number;
  costDiamond: number;
}

export interface OnlinePrizeRecord {
  id: number;
  name: string;
  /** 1 coins, 2 diamonds, 3 seconds of double output. */
  type: number;
  count: number;
  /** Seconds of play before it can be taken. */
  time: number;
  icon: string;
}

/** Kind 0: not for sale, 1: coins, 2: diamonds. The price isn't rounded. */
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
