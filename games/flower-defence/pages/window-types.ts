import { WinGetReward } from './rewards/win-get-reward';
import type { WindowTypes } from './view-mgr';

/** The windows that are written. What asks for another one gets none. */
export const windowTypes: WindowTypes = { WinGetReward };
