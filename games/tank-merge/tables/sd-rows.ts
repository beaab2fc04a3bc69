// One row of each table, with what a missing column stands for.

/** A plant's level. */
export const SD_Tank = {
  id: 0,
  name: '',
  /** Which kind of shot it fires. */
  bulletId: 0,
  /** Damage of one attack, before all rates. */
  atk: 0,
  /** Seconds from one attack to the next. */
  atkCD: 0,
  /** Degrees a second. */
  rotSpd: 0,
  /** Sunshine for the first one. */
  price: 0,
  /** Each purchase makes the next one so many times as dear. */
  priceRate: 0,
  /** Worth so many plants of level 1. */
  composeRate: 0,
  power: 0,
  /** Bars on pages, in per cent. */
  showAtk: 0,
  showSpd: 0,
  /** Diamonds for reaching it first. */
  rewardStars: 0,
  priceStars: 0,
};
export type SD_Tank = Readonly<typeof SD_Tank>;

export const SD_Zombie = {
  id: 0,
  name: '',
  hp: 0,
  /** 1 pays sunshine, 2 diamonds. */
  rewardType: 1,
  objId: 0,
  rewardNumber: 0,
  exp: 0,
  /** The number of its figure. */
  skin: 0,
};
export type SD_Zombie = Readonly<typeof SD_Zombie>;

export const SD_PlayerRank = {
  lv: 0,
  /** Two characters for the tier, and the step from 5 down to 1. */
  name: '',
  nextExp: 0,
  /** Which zombies come, and how often. */
  enemyGroup: {} as Readonly<Record<string, number>>,
  enemyGroupSumRate: 0,
  enemyHpRate: 0,
  rewardMoneyRate: 0,
  /** Pixels a second. */
  enemyMoveSpd: 0,
  rewardStar: 0,
  atkRate: 0,
  costSubRate: 0,
  /** The power that a player should have here. */
  rightPower: 0,
  spdUpCostStar: 0,
  autoComposeCostStar: 0,
  /** What the piggy bank holds. */
  maxMoney2: 0,
  getMoney2CostStar: 0,
  /** Sunshine for an hour away. */
  offlineMoney: 0,
  offlineCostStar: 0,
};
export type SD_PlayerRank = Readonly<typeof SD_PlayerRank>;

export const SD_PrivilegesLv = { lv: 0, name: '', rate: 0, cost: 0, desc: '' };
export type SD_PrivilegesLv = Readonly<typeof SD_PrivilegesLv>;

/** A card that lowers prices (1) or strengthens plants (2). */
export interface SD_Privileges {
  readonly id: number;
  readonly lvs: Readonly<Record<string, SD_PrivilegesLv>>;
}

export const SD_BuyStarLv = { lv: 0, count: 0, starNum: 0 };
export type SD_BuyStarLv = Readonly<typeof SD_BuyStarLv>;

export const SD_DungeonLv = {
  lvId: 0,
  /** Enemies are as strong as at this rank. */
  rank: 0,
  rewardStars: 0,
  bossIds: [] as readonly number[],
  bossSizes: [] as readonly number[],
  /** Columns, from 0 to 7. */
  bossX: [] as readonly number[],
  /** So many seconds of walking above the upper edge. */
  bossY: [] as readonly number[],
  /** 1: only bosses come. */
  bossOnly: 0,
};
export type SD_DungeonLv = Readonly<typeof SD_DungeonLv>;

export const SD_Task = { id: 1, icon: '', des: '', count: 0, reward: 0, rewardIcon: '' };
export type SD_Task = Readonly<typeof SD_Task>;

export const SD_Achieve = { id: 0, des: '', count1: 0, count2: 0, reward: 0, type: 0 };
export type SD_Achieve = Readonly<typeof SD_Achieve>;
