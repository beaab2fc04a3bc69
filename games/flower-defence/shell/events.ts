import type { Area } from '#engine/controls/area';
import type { GemReason } from './report-def';
import type { PlantOnBoard, RewardWindowParam, WindowName } from './windows';

/** A zombie that shall come. */
export interface EnemySpawnInfo {
  readonly ID: number;
  readonly Type: number;
  readonly HP: number;
  readonly HpMulti: number;
  readonly SPMulti: number;
  readonly Speed: number;
  readonly IsBoss: boolean;
}

export interface EnemyDieInfo {
  readonly x: number;
  readonly y: number;
  readonly coin: number;
}

export interface EnemyReachEndInfo {
  readonly IsBoss: boolean;
  /** How much of its life was taken, from 0 to 1. */
  readonly multi: number;
  readonly amount: number;
}

export interface WaveClearedInfo {
  readonly IsBoss: boolean;
}

export interface AddPlantRequest {
  readonly level: number;
  readonly pot?: number;
}

export interface PlantLevelEvent {
  readonly level: number;
}

export interface SpinPlantAward {
  readonly level: number;
  readonly pot: number;
  readonly num: number;
}

/** Coins or gems that the player has won. The purse has them at once; what flies is only a picture. */
export interface RewardFlight {
  readonly amount: number;
  /** Where the icons start on the stage; else in its middle. */
  readonly point?: { readonly x: number; readonly y: number };
  /** Gems: the reason that is reported. -1 for none. */
  readonly eventID?: GemReason | -1;
  /** In the garden: what the icons fly in. */
  readonly parent?: Area;
}

/** A place on the board, or a plant there. */
export interface GuidePlace {
  readonly x: number;
  readonly y: number;
  readonly level?: number;
}

/** What a step points at. */
export const GuideType = {
  /** A control to press. */
  CLICK: 0,
  /** Something to be dragged from one place to another. */
  MOVE: 1,
  /** A place that only gets a finger: nothing is dark, and everything can be touched. */
  FINGER: 2,
} as const;

/** What the player shall do now, and where. */
export type GuideStep = {
  /** 0 for the first lessons, which speak in pictures. */
  readonly id: number;
  readonly text?: string;
  /** The control was pressed. */
  readonly callBack?: () => void;
} & (
  | { readonly type: typeof GuideType.CLICK; readonly param: Area }
  | { readonly type: typeof GuideType.MOVE; readonly param: readonly GuidePlace[] }
  | { readonly type: typeof GuideType.FINGER; readonly param: Area }
);

/** All events, with what their listeners are told. */
export interface Events {
  // Loading.
  RES_LOADINGOVER: [];
  RES_GAMEOVER: [];

  // Windows.
  UI_SHOWWINDOW: [window: WindowName];
  UI_HIDEWINDOW: [window: WindowName];
  UI_WINFAILVIDEOOK: [];

  // The battle.
  GAME_PASSLEVEL: [];
  GAME_BOSSWIN_CLOSE: [];
  GAME_START_NEWWAVE: [];
  GAME_CREATE_ONEENEMY: [enemy: EnemySpawnInfo];
  /** 0: the treasure zombie comes, 1: a zombie has fallen, 2: a result is shown. */
  GAME_TREASURE_TIPS: [step: 0 | 1 | 2];
  ENEMY_CLEER_INMAP: [wave?: WaveClearedInfo];
  ENEMY_REACH_END: [enemy: EnemyReachEndInfo];
  ENEMY_CREATE_BOSS: [];
  ENEMY_BOSS_END: [];
  ENEMY_DIE: [enemy: EnemyDieInfo];
  UPDATE_HAMSTER: [];
  TREASURE_CHANGED: [];
  ON_DOUBLE_ATK: [];
  ZOMBIEUNLOCK: [level: number];
  REFRESHZOMBIE: [isMarked: boolean];

  // Plants, drops and the board.
  GAME_ADDPLANT_INMAIN: [plant: AddPlantRequest];
  SPIN_ADDPLANT: [plant: SpinPlantAward];
  SHOP_ADDPLANT: [plant: PlantLevelEvent];
  GET_PLANTS: [plant?: PlantLevelEvent];
  MERGE_PLANTS: [plant: PlantLevelEvent];
  UNLOCK_NEW_PLANT: [plant: PlantLevelEvent];
  DRAGSTART: [];
  /** Where on the stage it was dropped. Without a place the finger was taken away, and the plant is back. */
  DRAGEND: [drag: { readonly plant: PlantOnBoard; readonly at?: { readonly x: number; readonly y: number } }];
  SHOWAIR: [];
  HIDEAIR: [isTaken?: boolean];
  AIRLEAVE: [];
  GET_ONCE_DRONE: [];
  GET_ONCE_NORMAL_DROP: [];
  ADD_BUFF_TIME: [seconds?: number];
  REMOVE_LUCKYBOX: [plant: PlantOnBoard];
  GET_LUCKYBOX: [plant: PlantOnBoard];

  // The purse.
  GET_MANY_COIN: [flight: RewardFlight];
  GET_MANY_GEM: [flight: RewardFlight];
  GET_MANY_COIN_INGARDEN: [flight: RewardFlight];
  GET_MANY_GEM_INGARDEN: [flight: RewardFlight];
  GET_RED: [];
  /** An amount in yuan. */
  GET_REDPACKET: [yuan: number];
  UI_GET_REDPACKET: [];
  UPDATE_GOLD: [];
  UPDATE_DIAMOND: [];
  UPDATE_SPIN: [];
  SHOW_GET_REWARD: [reward: RewardWindowParam];
  UPDATE_TIMEREWARDCOIN_INMAIN: [];
  GET_PLANT_RED: [];
  MAIN_PHONE_UPDATE: [];
  GAME_GETREWARDCOLLECTION: [];

  // Shop and missions.
  SHOP_UPDATE: [];
  SHOP_UPDATE_ONLYLIST: [];
  MISSION_UPDATE: [];
  MYSTERY_CHOICE: [type: number];

  // Lessons.
  GUIDE_STEP_START: [step: GuideStep];
  GUIDE_STEP_OVER: [step: number];
  GUIDE_ALL_OVER: [];
  GUIDE_EXTRATYPE_OVER: [];

  GARDEN_ADD_GEMJAR: [];

  // The platform.
  PLATFORMCONFIGOVER: [];
}

export type EventName = keyof Events;

/** Where the text of an event isn't its name. The two of the shop are one event. */
export const eventTexts: { readonly [E in EventName]?: string } = {
  PLATFORMCONFIGOVER: 'PlatformConfigOver',
  GARDEN_ADD_GEMJAR: 'GARDEN_ADD_SGEMJAR',
  GAME_ADDPLANT_INMAIN: 'GAME_BUYPLANT_INMAIN',
  SHOP_UPDATE_ONLYLIST: 'SHOP_UPDATE',
  UPDATE_HAMSTER: 'UPDATE_ONLINE',
  UPDATE_TIMEREWARDCOIN_INMAIN: 'UPDATE_TIMEREWARD_INMAIN',
  ZOMBIEUNLOCK: 'ZombieUnlock',
  REFRESHZOMBIE: 'RefreshZombie',
  MYSTERY_CHOICE: 'Mystery_Choice',
};
