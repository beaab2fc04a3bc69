import { GameDef as live } from '../../shell/game-def';

const SECOND = 1000;
const MINUTE = 60 * SECOND;
const HOUR = 60 * MINUTE;

/** The game's fixed figures, with those that only these rooms read. */
export const GameDef = {
  ...live,

  // What time brings.
  OFFLINE_GET_MIN_TIME: 5 * MINUTE,
  OFFLINE_GET_MAX_TIME: 3 * HOUR,
  OFFLINE_GET_MULTI: 4,
  TIMEREWARD_UPDATAPROGRESS_Time_MS: 6 * SECOND,

  // Lessons, offers and adverts.
  Guide_tip_SpeedUp_level: 7,

  // Cards, investments and exchange.
  CardMax: 5,
  Card_Shop_Refresh_Price: [0, 5, 10, 15, 20],
  Invest_Gem_UseCount: 20,

  // Welfare.
  Welfare_Sprites: [20, 10, 2, 0],

  // The garden.
  Garden_Guide_1: 11,
  Garden_Guide_2: 12,
  Garden_Guide_3: 13,
  Garden_Guide_4: 14,
  Garden_Sleeptime: 5 * MINUTE,
  Garden_SleepWakeUp_ClickCount: 20,
  Garden_ClickPlant_Happy_Value: [10, 15],
  Garden_Happy_Max: 100,
  Garden_Click_Exciting_AddGem: 1,
  Garden_Exciting_Time_MS: MINUTE,
  Garden_ClickHappy_Time_MS: 500,
  Garden_ExcitingTime_ByLevelTime: 30 * MINUTE,
  Garden_OffReward_MinTime_MS: 5 * MINUTE,
  Garden_OffReward_MaxTime_MS: 4 * HOUR,
  Garden_Sunshine_Time_MS: 2 * MINUTE,
  Garden_Sunshine_Count: 2,
  Garden_Bank_MaxDiamondCount: 70,
  Garden_Online_MaxEXP: 150000,
  Garden_Drop_WaitFlyTime_MS: SECOND,
  Garden_Shop_UnlockLevel: 1,
  Garden_Rule_HideLevel: 10,

  // Layers, from back to front.
  IMG_BG_INDEX: 0,
  PLANT_LAYER_INDEX: 1,
  DEFAULT_LAYER_INDEX: 2,
  BULLET_LAYER_INDEX: 3,
  SPECIALBATTER_LAYER_INDEX: 4,
  DROP_LAYER_INDEX: 5,
  GUIDE_LAYER_INDEX: 6,
  UI_LAYER_INDEX: 7,
  Top_LAYER_INDEX: 8,
  GUESSYOULIKE_LAYER_INDEX: 9,
  NOTICE_UI_LAYER_INDEX: 10,

  // Kinds of rewards and drops.
  DIAMOND: 'diamond',
  DIAMOND_POCKET: 'diamond_pocket',
  SEED: 'seed',
  MYSTERY: 'mystery',
  RED_PACKETS: 'red_packets',
  GOLDINGARDEN: 'goldInGarden',
  DIAMONDINGARDEN: 'diamondInGarden',
  EXPINGARDEN: 'ExpInGarden',

  // Pictures.
  PACKAGENAME: 'ui://game/',
  TITLE_MISSION: 'ui://5jhcbbv1n3ho44',
  TITLE_DAILY: 'ui://5jhcbbv1n3ho45',
  /** What the player can't pay for is darker: a matrix for its colours. */
  NoMoneyFilter: [0.7, 0, 0, 0, 0, 0, 0.7, 0, 0, 0, 0, 0, 0.7, 0, 0, 0, 0, 0, 1, 0],
} as const;
