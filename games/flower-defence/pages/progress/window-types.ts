import type { WindowTypes } from '../view-mgr';
import { WinFunctionUnlock } from './win-function-unlock';
import { WinHandbook } from './win-handbook';
import { WinMission } from './win-mission';
import { WinNotice } from './win-notice';
import { WinShop } from './win-shop';

/** What gives the player something to aim for. */
export const progressWindows = { WinFunctionUnlock, WinHandbook, WinMission, WinNotice, WinShop } satisfies WindowTypes;
