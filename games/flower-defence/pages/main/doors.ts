import type { FlowerDefence } from '../../flower-defence';
import type { EventName } from '../../shell/events';
import { GameDef } from '../../shell/game-def';
import type { WindowName } from '../../shell/windows';

/** A control of the main scene that opens a window. */
export interface Door {
  readonly part:
    | 'btn_Shop'
    | 'btn_Quest'
    | 'btn_Handbook'
    | 'btn_Buff'
    | 'btn_SpinTable'
    | 'btn_levelreward'
    | 'btn_floral'
    | 'btn_phone'
    | 'btn_Red'
    | 'btn_bonus_ex'
    | 'btn_toboss';
  readonly opens: WindowName;
  /** When it shows; always, if it doesn't say. */
  readonly isThere?: (game: FlowerDefence) => boolean;
  /** Whether something waits behind it: then its red point is lit. */
  readonly isLit?: (game: FlowerDefence) => boolean;
  /** What may change either. */
  readonly hears?: readonly EventName[];
}

/** The garden's first minutes belong to plants and zombies alone. */
const hasWon = ({ gameMgr }: FlowerDefence): boolean => gameMgr.level > 1;

/** One whose window has no class stays hidden. */
export const doors: readonly Door[] = [
  { part: 'btn_Shop', opens: 'WinShop', isLit: ({ shop }) => shop.getADIndex() >= 0, hears: ['SHOP_UPDATE'] },
  {
    part: 'btn_Quest',
    opens: 'WinMission',
    isLit: ({ missions }) => missions.hasFinishQuest(),
    hears: ['MISSION_UPDATE'],
  },
  {
    part: 'btn_Handbook',
    opens: 'WinHandbook',
    isLit: ({ handbook }) => handbook.IsTipsRed(),
    hears: ['REFRESHZOMBIE'],
  },
  { part: 'btn_Buff', opens: 'WinBuff' },
  {
    part: 'btn_SpinTable',
    opens: 'WinSpinTable',
    isThere: ({ gameMgr }) => gameMgr.level >= GameDef.spinTableLevel,
    isLit: ({ welfare }) => welfare.wheel.tickets > 0,
    hears: ['UPDATE_SPIN', 'GAME_PASSLEVEL'],
  },
  {
    part: 'btn_levelreward',
    opens: 'WinLevelReward',
    isThere: hasWon,
    isLit: ({ welfare }) => welfare.levelPackets.hasUnreceivedRed,
    hears: ['GET_REDPACKET', 'GAME_PASSLEVEL'],
  },
  {
    part: 'btn_phone',
    opens: 'WinLottery',
    isThere: hasWon,
    isLit: ({ welfare }) => welfare.lottery.isLit,
    hears: ['MAIN_PHONE_UPDATE', 'GAME_PASSLEVEL'],
  },
  { part: 'btn_floral', opens: 'WinWelfare', isThere: hasWon, hears: ['GAME_PASSLEVEL'] },
  { part: 'btn_Red', opens: 'WinRed', isThere: hasWon, hears: ['GAME_PASSLEVEL'] },
  { part: 'btn_bonus_ex', opens: 'WinRedDividend', isThere: hasWon, hears: ['GAME_PASSLEVEL'] },
  {
    part: 'btn_toboss',
    opens: 'WinChallengeBoss',
    isThere: ({ flow, gameMgr }) => flow.canChallenge && !gameMgr.isTreasure,
    hears: ['ENEMY_REACH_END', 'ENEMY_BOSS_END', 'ON_DOUBLE_ATK', 'TREASURE_CHANGED'],
  },
];
