// The windows of these rooms. The view manager learns them with the rooms.

export { WinCardLevelUp } from './cards/win-card-level-up';
export { WinCardShop } from './cards/win-card-shop';
export { WinGardenHandbook } from './cards/win-garden-handbook';
export { WinHandBookActive } from './cards/win-hand-book-active';
export { WinShopCardInfo } from './cards/win-shop-card-info';
export { WinGardenBank } from './garden/win-garden-bank';
export { WinGardenLevelUp } from './garden/win-garden-level-up';
export { WinGardenRule } from './garden/win-garden-rule';
export { WinGardenSunshine } from './garden/win-garden-sunshine';
export { GuidedBuff as WinBuff } from './guided-buff';
export { HostPurse as WinExtractRed } from './host-purse';
export { WinInvestment } from './offers/win-investment';
export { WinMystery } from './offers/win-mystery';
export { WinFreeEarn } from './promotion/win-free-earn';
export { WinGuessReward } from './promotion/win-guess-reward';
export { WinRecommendMax } from './promotion/win-recommend-max';
export { RankView } from './ranking/rank-view';
export { WinGetAuthor } from './ranking/win-get-author';
export { winGM } from './win-gm';
