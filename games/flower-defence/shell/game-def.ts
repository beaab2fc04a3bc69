/** A place on the board, in pixels of its picture. */
export interface Point {
  readonly x: number;
  readonly y: number;
}

const points = (...places: readonly (readonly [x: number, y: number])[]): readonly Point[] =>
  places.map(([x, y]) => ({ x, y }));

const SECOND = 1000;
const MINUTE = 60 * SECOND;
const HOUR = 60 * MINUTE;

/** The game's fixed figures. Times are milliseconds unless they say otherwise. */
export const GameDef = {
  // Plants.
  PLANTS_MIN: 1,
  PLANTS_SECOND: 2,
  /** Figures of plants that exist. A higher number begins again at the first. */
  PLANTS_MAX: 95,
  /** Plants of this level never merge. */
  PLANTS_CONFIG_LEVELMAX: 64,
  /** So many levels above its own a locked plant of the shop opens. */
  UNLOCK_LEVEL: 2,
  /** The first one for gems costs nothing. */
  NewPlayerFreeGemPlantLevel: 3,
  POT_TO_PLANT: 5 * SECOND,

  // The board.
  /** Its two last plots work the fire hydrant and the popcorn machine. */
  Special_Map_Index1: 12,
  Special_Map_Index2: 13,
  Batter_Special1_Level: 10,
  Batter_Special2_Level: 20,
  /** In the layer of plants and zombies: the plant in the player's hand, and the house. */
  PLANT_DRAGING_zOrder: 9999,
  MASK_LAYER_INDEX: 500,

  // Zombies.
  DEFAULT_ENEMY_INTERVAL_MS: 2200,
  PathPointList: points([-60, 800], [290, 1040], [450, 1040], [865, 747], [155, 240]),
  Treasure_Num: 40,
  UnlockTreasure: 4,
  TreasureCount: 10,
  Hamste_Num: 35,
  UnlockHamste: 2,
  HamsteCount: 20,

  // The two batteries.
  Battery_Special1_Point: { x: 250, y: 1150 },
  Battery_Special2_Point: { x: 520, y: 1130 },
  Bullet_Special1_Start: { x: 250, y: 1140 },
  Bullet_Special1_End: { x: 850, y: 740 },
  Bullet_Special1_width: 20,
  Bullet_Special2_List: points([470, 1060], [470, 870], [220, 1060]),
  Bullet_Special_Buff_Chance: 0.2,
  Bullet_Special1_SlowTime: 300,
  Bullet_Special1_Slowper: 0.1,
  Bullet_Special2_StunTime: 300,

  // Deliveries, and so many that wait for a free plot.
  AIRDROP_COUNT: 4,
  AIR_CACHE_MAX: 1,
  BOX_CACHE_MAX: 1,
  DRONE_CACHE_MAX: Number.POSITIVE_INFINITY,

  // Frenzy, in seconds.
  VIOLENT: 30,
  VIOLENT_MAX: 150,
  GemViolent: 50,

  // What time brings.
  TIMEREWARD_GET_MAX_TIME: 4 * HOUR,
  TIMEREWARD_SHOWWIN_Time_MS: 30 * MINUTE,

  // The wheel.
  GemAmountPerTime: 50,
  TicketNum: 3,
  SpinTableMaxRewardMaxCount: 2,
  spinTableLevel: 6,

  // Lessons, offers and adverts.
  SIGNLEVEL: 7,
  GUIDE_MAX: 4,
  CheckSuperLevelUpMinPlantLevel: 7,
  CheckSuperLevelUpMergeCount: 5,
  GetOneRewardBtn_DelayTime: 3 * SECOND,
  SendServerData_Interval_ByFail: 3 * MINUTE,
  DailyBanner_refresh_MaxCount: 20,
  Interstitial_Interval_Count: 0,
  Interstitial_Interval_Time: 2 * MINUTE,

  // Exchange.
  Exchange_Gold_Max: 10,
  Exchange_Gold_Base: 50,
  Exchange_Gold_Int: 5,

  // Welfare.
  Welfare_Sprite_Level: 50,
  Welfare_Sprite_Max: 5,
  Phone_Max: 200,
  Redpacket_Max: 100,
  Red_Receive_Count_Max: 10,
  Red_Plant_Max: 50,

  // The garden.
  Garden_Unlock_level: 5,
  Garden_Guide_0: 10,

  // Kinds of rewards and drops.
  GOLD: 'gold',
  GOLD_BIG: 'gold_big',
  PURSE: 'purse',
} as const;

/** What an actor is called in its pool and in the lists of those on the board. */
export const defs = {
  Plant: 'Plant',
  Enemy: 'Enemy',
  Enemy_Treasure: 'Enemy_Treasure',
  Enemy_Hamste: 'Enemy_Hamste',
  Entmy_Seed: 'seed',
  Bullet: 'Bullet',
  Bullet_Special1: 'Bullet_Special1',
  Bullet_Special2: 'Bullet_Special2',
  Pot: 'Pot',
} as const;

export type EntityName = (typeof defs)[keyof typeof defs];
