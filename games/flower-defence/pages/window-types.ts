import { WinGetReward } from './rewards/win-get-reward';
import type { WindowTypes } from './view-mgr';
import { welfareWindows } from './welfare/window-types';

/** The windows that are written. What asks for another one gets none. */
export const windowTypes: WindowTypes = { ...welfareWindows, WinGetReward };
