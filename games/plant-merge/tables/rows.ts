import type { PlantType } from '../shell/constant';
import type { Voice } from '../shell/sound-names';

/**
 * One row of each table. Texts that hold numbers join them with commas, and groups of them with semicolons
 * ("7,1;7,2"); "0" stands for none. `numbers.ts` reads them. The files have some more columns, which no rule reads.
 */

/** A plant at one level. Merging two equal ones gives the next row. */
export interface PlantCfg {
  id: number;
  type: PlantType;
  name: string;
  /** Shown to the player. The damage itself is the bullet's. */
  attack: number;
  /** Seconds between two shots. */
  attackGap: number;
  level: number;
  /** Volleys of a shot, seconds between them. */
  colCount: string;
  /** Bullets side by side, a lane apart. */
  channel: number;
  /** A fan: its angle in degrees, its bullets. */
  ray: string;
  /** After so many shots, one with this bullet. "-1,0" for none. */
  others: string;
  /** How far up its lane it notices a monster, in pixels. */
  range: number;
  pic: string;
  shellid: number;
  fireVoice: Voice;
  sale: number;
  /** By how much each purchase raises the price, as a share. */
  saleRate: number;
  diamond: number;
  diamondAdd: number;
  /** What can be bought for gold once this plant has been made. */
  unlock: number;
  /** What can be bought for diamonds once this plant has been made. */
  diamunlock: number;
  /** Groups of percent, mutation. */
  bianyi: string;
  /** Groups of percent, plant that a merge of two of these may become instead. */
  lucky: string;
  /** Gold offered when the player makes this plant for the first time. */
  newTurret: number;
  desc: string;
}

export interface BulletCfg {
  id: number;
  /** A `BulletType`. */
  type: number;
  /** Pixels a step. */
  speed: number;
  pic: string;
  /** 0: `pic` is a picture; else a frame animation. */
  pictype: number;
  dps: number;
  /** Fragments of a hit: how many, how far, of which bullet. */
  split: string;
  /** Bullets that a hit sends to both sides: angle, how many, which. */
  towRay: string;
  /** The burst or ring that a hit sets off. */
  circular: number;
  /** Radius; a ring also has its seconds and the seconds between two blows. */
  circularRadius: string;
  /** Slows: factor, seconds. May freeze instead: chance, seconds. */
  frozen: string;
  push: number;
  /** Degrees a step. */
  spin: number;
  effect_Hit: string;
  /** Scale of the frame animations. */
  bili: number;
  /** 0: ends at its first hit; else the share of damage that is left for each further monster. */
  chuantou: number;
  /** 1: turns back at the upper edge and may hit every monster again. */
  huili: number;
  /** Speeds up neighbours: factor on their gap, seconds, which neighbours. */
  atkspeed: string;
  /** Grows and shrinks: scale, seconds. */
  scale: string;
  boomVoice: Voice;
}

/** How a monster looks and sounds, and its share of the level's hit points. */
export interface MonsterCfg {
  id: number;
  name: string;
  icon: string;
  bone: string;
  damageVoice: Voice;
  deathVoice: Voice;
  /** Seconds between two blows at the fence. */
  attackCD: number;
  hpratio: number;
  desc: string;
}

/** One wave of a level: level × 100 + wave. */
export interface GuankaCfg {
  id: number;
  guanka: number;
  turn: number;
  allTurn: number;
  /** In the level's last row: the wave with which the next level begins. */
  nextId: number;
  /** Rows of `ShuZhiCfg`, and in `monstrCount` how many of each. */
  monsterId: string;
  monstrCount: string;
  allCount: number;
  /** Seconds from one monster to the next in a lane. */
  rate: string;
  /** Seconds from one batch to the next. */
  allRate: string;
  /** 2 in the first row of a gold level. */
  guankatype: number;
  hp: number;
  timeMoney: number;
  /** Lanes that monsters come down, counted from the middle. */
  entrance: number;
  plantBoxCount: number;
  plantBoxCD: number;
  plantBoxRate: string;
}

/** What one kind of monster does at one strength: kind × 100 + strength. */
export interface ShuZhiCfg {
  id: number;
  name: string;
  /** A `MonsterType`. */
  type: number;
  monsterid: number;
  isBoss: number;
  level: number;
  hp: number;
  /** Pixels a step. */
  speed: number;
  money: number;
  /** The figure's scale. */
  big: number;
  /** Changes its lane after so many seconds: from, to. */
  moonWalk: string;
  /** Jumps to another lane every so many seconds. */
  flash: number;
  /** Cannot be seen for so many seconds: from, to. */
  invisible: string;
  invisibleCD: number;
  /** Splits into so many of `fissionID`. */
  fission: number;
  fissionID: number;
  /** Shields handed out on death, each worth this share of the giver's hit points. */
  shieldCount: number;
  shieldHP: number;
}

/** From which level a slot of the grid shows, and what it costs. */
export interface UnLockCfg {
  location: number;
  guanka: number;
  cost: number;
}

export interface TianFuCfg {
  id: number;
  /** A `TianFuType`. */
  type: number;
  des: string;
  tips: string;
  /** Percent. */
  value: number;
  /** It is the draw made with so many talents in hand. */
  unlock: number;
  icon: string;
}

export interface SkillCfg {
  id: number;
  /** A `SkillType`. */
  type: number;
  pic: string;
  name: string;
  /** Seconds. */
  time: number;
  value: number;
  bossvalue: number;
}

export interface ZhaLanCfg {
  id: number;
  name: string;
  /** 1: from the start; 5: from level `num` on. */
  type: number;
  num: number;
  icon: string;
  pic: string;
  zhaopai: string;
  /** Blows that it stands. */
  hp: number;
  desc: string;
}

/** A monster in the bestiary. It joins when the wave `unlockid` starts. */
export interface TuJianCfg {
  id: number;
  unlockid: number;
  monsterid: number;
  diamond: number;
}

export interface MapCfg {
  id: number;
  name: string;
  unlock: number;
  road_pic: string;
  land_pic: string;
  enclosure_pic: string;
  decorate: string;
}

export interface BianyiCfg {
  id: number;
  name: string;
  /** 1: acts through the plant's bullets; 2: on the plant. */
  type: number;
  icon: string;
  attack: number;
  atkspeed: number;
  /** Factor, seconds, chance. */
  frozen: string;
  /** Share of hit points a tick, the same for bosses, seconds, seconds between ticks, chance. */
  poisoning: string;
  /** Chance to kill at once. */
  die: number;
  dsc: string;
}

/** The tables by the names of their files, in the order in which they are loaded. */
export interface Tables {
  Bullet: BulletCfg[];
  Monster: MonsterCfg[];
  Plant: PlantCfg[];
  Guanka: GuankaCfg[];
  ShuZhi: ShuZhiCfg[];
  UnLock: UnLockCfg[];
  tianfu: TianFuCfg[];
  Skill: SkillCfg[];
  zhalan: ZhaLanCfg[];
  Tujian: TuJianCfg[];
  Map: MapCfg[];
  Bianyi: BianyiCfg[];
}
