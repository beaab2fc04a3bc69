import type { WindowTypes } from '../view-mgr';
import { winAirDrop } from './win-air-drop';
import { WinBuff } from './win-buff';
import { WinExchangeGold } from './win-exchange-gold';
import { WinGetDoubleReword } from './win-get-double-reword';
import { WinGetLuckyCoins } from './win-get-lucky-coins';
import { WinGetNewPlant } from './win-get-new-plant';
import { WinGetReward } from './win-get-reward';
import { WinHamsetReward } from './win-hamset-reward';
import { WinLuckyBox } from './win-lucky-box';
import { WinSuperLevelUp } from './win-super-level-up';
import { WinTimeReward } from './win-time-reward';

/** Rewards and offers around the battle. */
export const rewardWindows = {
  winAirDrop,
  WinBuff,
  WinExchangeGold,
  WinGetDoubleReword,
  WinGetLuckyCoins,
  WinGetNewPlant,
  WinGetReward,
  WinHamsetReward,
  WinLuckyBox,
  WinSuperLevelUp,
  WinTimeReward,
} satisfies WindowTypes;
