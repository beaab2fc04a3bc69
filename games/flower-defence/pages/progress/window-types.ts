// What gives the player something to aim for.

export { WinFunctionUnlock } from './win-function-unlock';
export { WinHandbook } from './win-handbook';
export { WinMission } from './win-mission';
export { WinNotice } from './win-notice';
export { WinShop } from './win-shop';
