// The columns of each sheet. A cell that was left empty has no member in its row, and some sheets end in empty rows.

export interface AchievementRow {
  /** "Q1" to "Q6" come every day, "A1" and so on once. */
  readonly ID: string;
  /** 1 daily, 2 once. */
  readonly Type?: 1 | 2;
  /** What is counted: 1 daily missions, 2 merges, 3 waves, 4 videos, 5 deliveries by bee, 6 hamsters. */
  readonly Type2?: 1 | 2 | 3 | 4 | 5 | 6;
  readonly Quest1?: number;
  /** For merges: the level of the plant that they must make. */
  readonly Quest2?: number;
  /** Without gems the reward is gold. */
  readonly Gem?: number;
  /** The best plant from which on it is listed. */
  readonly PlanteLevel?: number;
}

/** Which plants come by themselves, by the best plant. */
export interface AirDropRow {
  readonly Level?: number;
  readonly FreePlant1?: number;
  /** A second level that is as likely; 0 for none. */
  readonly FreePlant2?: number;
  readonly PaidPlant1?: number;
}

/** Garden items. */
export interface DressRow {
  readonly ID?: number;
  /** 1 decoration, 2 background, 3 gem jar. */
  readonly type?: 1 | 2 | 3;
  readonly Name?: string;
  readonly Icon?: string;
  readonly Gem?: number;
  readonly Drag?: 0 | 1;
  readonly Scale?: number;
}

export interface FunctionUnlockRow {
  readonly ID: number;
  readonly Function: string;
  readonly UnlockLevel: number;
  readonly Icon: string;
  readonly Introduce: string;
}

/** One wave. Its groups are numbered columns; the boss's wave has one. */
export interface LevelRow {
  readonly ID: number;
  readonly Level: number;
  readonly Wave: number;
  readonly Enemy1: number;
  readonly Count1: number;
  /** The balance level from which the group takes hit points and coins. */
  readonly HP1: number;
  readonly HpMulti1: number;
  readonly SPMulti1: number;
  readonly Speed1: number;
  readonly Enemy2?: number;
  readonly Count2?: number;
  readonly HP2?: number;
  readonly HpMulti2?: number;
  readonly SPMulti2?: number;
  readonly Speed2?: number;
  /** The treasure zombie's factor on its hit points. */
  readonly Goblin: number;
}

/** A plot of the board, in pixels of the board's picture. */
export interface MapUnlockRow {
  readonly ID: number;
  readonly PosX: number;
  readonly PosY: number;
  readonly Coin: number;
  /** The best plant that opens it; 0 is open from the start. */
  readonly UnlockLevel: number;
  readonly Unlock: number;
  readonly Invite?: number;
  /** Only where a plant works one of the two batteries. */
  readonly Atk?: number;
  readonly AtkSpd?: number;
}

/** Red packets, one a level. */
export interface MoneyRow {
  readonly Level?: number;
  readonly Moneynum?: number;
}

export interface NameRow {
  readonly ID: number;
  readonly Name: string;
}

/** The figures of one day in the ledger. */
export interface RedRow {
  readonly id: number;
  readonly red: number;
  readonly today_Plants: number;
  readonly total_Plants: number;
  readonly today_no: number;
  readonly total_income: number;
  readonly yesterday_income: number;
}

export type Range = readonly [least: number, most: number];
export type ByStar = readonly [number, number, number, number, number];
export type ByRise = readonly [number, number, number, number];
/** Where a figure stands in its cell, and its scale. */
export type BookPlace = readonly [x: number, y: number, scale: number];

export interface PlantsCardRow {
  readonly Level: number;
  readonly Name: string;
  /** 1 harm, 2 control, 3 income. */
  readonly Class: 1 | 2 | 3;
  readonly Buff: number;
  readonly Multiple: ByStar;
  readonly StarNumber: ByRise;
  readonly Diamond: ByRise;
  readonly GemPrice: number;
  readonly CaseIcon: string;
  readonly IconName: string;
  readonly BookLocation: BookPlace;
  readonly sex: string;
  readonly age: string;
  readonly interest: string;
  readonly Time1: number;
  readonly Weight1: number;
  readonly Weight2: number;
  readonly Float1: Range;
  readonly Gem1: number;
  readonly EXP1: number;
  readonly Time2: number;
  readonly Float2: Range;
  readonly Gem2: number;
  readonly EXP2: number;
}

export interface PlantsConfigRow {
  readonly Level: number;
  /** The number of its figure. */
  readonly ID: number;
  readonly Name: string;
  readonly Doc: string;
  readonly Atk: number;
  /** Shots a second. */
  readonly Rpm: number;
  readonly Range: number;
  readonly Bullet: string;
  /** Six digits without "#". */
  readonly BulletColor: string;
  /** Pixels a millisecond. */
  readonly Bulletspeed: number;
  readonly Crit?: number;
  readonly CritMultiply?: number;
  readonly SlowChance?: number;
  readonly SlowPer?: number;
  readonly SlowTime?: number;
  readonly StunChance?: number;
  readonly StunTime?: number;
  readonly Scale: number;
  readonly Coin: number;
  readonly Gem: number;
  /** While this level is the best, the buy button offers nothing lower. */
  readonly BuyLevel: number;
  readonly unlockCoin: number;
  readonly PrizeGem: number;
  readonly DoubleReward: number;
  /** Yuan of the packet for reaching this level. */
  readonly Money: number;
  readonly BookLocation: BookPlace;
  readonly BookScaleIn: BookPlace;
}

export interface PlantsUpgradeRow {
  readonly id: number;
  readonly Level: number;
  readonly Limit: number;
  readonly probabilty: number;
  readonly LevelUp: Range;
}

/** How a plant is to be had: for gold, for gems, for a video, not yet. */
export type BuyType = 'M' | 'G' | 'AD' | 'U';

/** The shop's offers, by the best plant: the plant itself, and those one to seven levels below. */
export interface ShopSortRow {
  readonly level?: number;
  readonly MAX?: BuyType;
  readonly [below: `MAX_${number}`]: BuyType | undefined;
  readonly [weight: `MAX_WEIGHT${number}`]: number | undefined;
  /** The wheel's plant. */
  readonly TurnLevel?: number;
}

export interface SigninRow {
  readonly ID: number;
  readonly type: 'diamond' | 'diamond_pocket';
  readonly Number: number;
  readonly type1: 'money';
  readonly Number1: number;
  readonly type2?: 'plant';
  readonly Number2?: number;
}

export interface Loot {
  readonly type: 'gold' | 'gold_big' | 'diamond' | 'red_packets' | 'mystery';
  readonly skin: string;
  readonly num: number;
  readonly weight: number;
}

export interface TreasureDropRow {
  readonly ID: number;
  readonly Num?: number;
  readonly StunGroup: readonly Loot[];
  readonly HitGroup?: readonly Loot[];
}

/** The money tree's steps. */
export interface TreeRow {
  readonly id?: number;
  readonly addProgressValue?: number;
}

export interface TurnTableRow {
  readonly id?: number;
  readonly rarity?: 'S' | 'A' | 'B' | 'C';
  readonly type?: 'coin' | 'gem' | 'plant' | 'card' | 'speedup' | 'drone';
  readonly weight?: number;
}

export interface WithdrawRow {
  readonly ID: number;
  /** Hundredths of a yuan. */
  readonly Withdrawnum: number;
  readonly Count: number;
}

/** By a zombie's balance level, and for all that counts as loot by the level that is played. */
export interface ZombieBalanceRow {
  readonly Level: number;
  readonly HP: number;
  readonly Coin: number;
  readonly Coin1?: number;
  readonly Coin2?: number;
  /** Gold a minute of the timed reward. */
  readonly Coin3?: number;
  readonly Coin4?: number;
  readonly Diamond?: number;
}

export interface ZombieRow {
  readonly ID: number;
  /** 0 ordinary, 1 boss and companion, 2 with a treasure. */
  readonly Type: 0 | 1 | 2;
  readonly Name: string;
  readonly Doc: string;
  readonly Skin: string;
  readonly Skin_1?: string;
  readonly Scale: number;
  /** Pixels a millisecond. */
  readonly Speed: number;
  readonly Weight?: number;
  /** 1 is listed in the handbook. */
  readonly ShowType: 0 | 1;
  readonly Gem?: number;
  readonly BookLocation?: BookPlace;
  readonly BookScaleIn?: BookPlace;
}
