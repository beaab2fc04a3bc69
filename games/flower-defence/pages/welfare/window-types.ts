// The small festivals, and the play money.

export { WinWelfareGet, WinWelfareTip, WinWelfareTips } from './plain-windows';
export { WinChallengeBoss } from './win-challenge-boss';
export { WinCollect } from './win-collect';
export { WinExtractRed } from './win-extract-red';
export { WinFallRed } from './win-fall-red';
export { WinLevelReward } from './win-level-reward';
export { WinLottery } from './win-lottery';
export { WinRed } from './win-red';
export { WinRedDividend } from './win-red-dividend';
export { WinRedOpen } from './win-red-open';
export { WinRedPacket } from './win-red-packet';
export { WinSign } from './win-sign';
export { WinSpinTable } from './win-spin-table';
export { WinWelfare } from './win-welfare';
