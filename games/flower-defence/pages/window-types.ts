import { WinFinishBoss } from './battle/win-finish-boss';
import { WinFinishTurn } from './battle/win-finish-turn';
import { WinShowBoss } from './battle/win-show-boss';
import { WinShowTreasure } from './battle/win-show-treasure';
import { progressWindows } from './progress/window-types';
import { rewardWindows } from './rewards/window-types';
import type { WindowTypes } from './view-mgr';
import { welfareWindows } from './welfare/window-types';

/** The windows that are written. What asks for another one gets none. */
export const windowTypes: WindowTypes = {
  WinShowBoss,
  WinShowTreasure,
  winFinishBoss: WinFinishBoss,
  winFinishTurn: WinFinishTurn,
  ...progressWindows,
  ...rewardWindows,
  ...welfareWindows,
};
