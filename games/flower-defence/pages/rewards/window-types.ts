// Rewards and offers around the battle.

export { winAirDrop } from './win-air-drop';
export { WinBuff } from './win-buff';
export { WinExchangeGold } from './win-exchange-gold';
export { WinGetDoubleReword } from './win-get-double-reword';
export { WinGetLuckyCoins } from './win-get-lucky-coins';
export { WinGetNewPlant } from './win-get-new-plant';
export { WinGetReward } from './win-get-reward';
export { WinHamsetReward } from './win-hamset-reward';
export { WinLuckyBox } from './win-lucky-box';
export { WinSuperLevelUp } from './win-super-level-up';
export { WinTimeReward } from './win-time-reward';
