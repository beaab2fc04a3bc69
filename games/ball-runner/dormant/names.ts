import { targets } from '../rules/bend';
import { GameDefine as defines } from '../shell/game-define';
import { GameEvent as events } from '../shell/game-event';
import { SoundDefine as sounds } from '../shell/sound-define';
import { UIID as screens } from '../shell/uiid';

export const Version = { client: 34 } as const;
export const Config = { SCREEN_WIDTH: 750, SCREEN_HEIGHT: 1334 } as const;

export enum EnumFunny {
  Invalid = -1,
  Diamond = 1,
}

/** With two screens that were never made: opening them leaves a note in the log. */
export const UIID = { ...screens, GameRank: 'GameRank', MiniProgram: 'MiniProgram' } as const;

export const GameEvent = {
  ...events,
  HIDE_REWARD: 'hide_reward',
  ShowBalled: 'ShowBalled',
  UpdateMiniGame: 'UpdateMiniGame',
} as const;

/** What lies on the road, by the names that a ball tells it apart by. */
export const ObjectDefine = {
  PLAYER: 'player',
  JUMP: 'jump',
  ACCELERATE: 'Accelerate',
  BLOCK: 'block',
  DIAMOND: 'diamond',
  BUILDING: 'building',
  DEAD_POINT: 'dead_point',
  PLANE: 'plane',
} as const;

/** With the sizes of pools that this game has no need of: it draws all things of one kind at once. */
export const GameDefine = {
  ...defines,
  DST_ANGLES: targets.map(({ x, y }) => [x, y, 0, 0] as const),
  BEND_TIMES: targets.map(({ ms }) => ms),
  MAX_BOX_NUM: 50,
  MAX_ACCELERATE_BLOCL_NUM: 10,
  MAX_DEA_POINT_NUM: 10,
  MAX_DIAMOND_NUM: 10,
} as const;

/** Two sounds that nothing plays. */
export const SoundDefine = {
  ...sounds,
  BGM_INDEX: 'bgm_index',
  CongratulationsSkin: 'congratulationsSkin',
} as const;

const under = (folder: string, names: string, ending: string): readonly string[] =>
  names.split(' ').map((name) => `res/${folder}/${name}.${ending}`);

/** The files that the game was once loaded from. */
export const ResConfig = {
  UIUrls: under('atlas', 'index game rank sign congratulations store', 'atlas'),
  ConfigUrls: under('data', 'sign online diamondLv normalLv ball trail scene push', 'json'),
  FontNames: ['yahei120', 'yahei'],
} as const;
