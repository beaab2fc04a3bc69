import type { WindowTypes } from '../../pages/view-mgr';
import { WinGardenBank } from './garden/win-garden-bank';
import { WinGardenSunshine } from './garden/win-garden-sunshine';
import { WinInvestment } from './offers/win-investment';
import { WinGuessReward } from './promotion/win-guess-reward';
import { winGM } from './win-gm';

/** The windows of these rooms. The view manager learns them with the rooms. */
export const roomWindows: WindowTypes = { WinGardenBank, WinGardenSunshine, WinGuessReward, WinInvestment, winGM };
