import type { WindowTypes } from '../../pages/view-mgr';
import { WinCardLevelUp } from './cards/win-card-level-up';
import { WinCardShop } from './cards/win-card-shop';
import { WinGardenHandbook } from './cards/win-garden-handbook';
import { WinHandBookActive } from './cards/win-hand-book-active';
import { WinShopCardInfo } from './cards/win-shop-card-info';
import { WinGardenBank } from './garden/win-garden-bank';
import { WinGardenLevelUp } from './garden/win-garden-level-up';
import { WinGardenRule } from './garden/win-garden-rule';
import { WinGardenSunshine } from './garden/win-garden-sunshine';
import { GuidedBuff } from './guided-buff';
import { HostPurse } from './host-purse';
import { WinInvestment } from './offers/win-investment';
import { WinMystery } from './offers/win-mystery';
import { WinFreeEarn } from './promotion/win-free-earn';
import { WinGuessReward } from './promotion/win-guess-reward';
import { WinRecommendMax } from './promotion/win-recommend-max';
import { RankView } from './ranking/rank-view';
import { WinGetAuthor } from './ranking/win-get-author';
import { winGM } from './win-gm';

/** The windows of these rooms. The view manager learns them with the rooms. */
export const roomWindows: WindowTypes = {
  RankView,
  WinBuff: GuidedBuff,
  WinCardLevelUp,
  WinCardShop,
  WinExtractRed: HostPurse,
  WinFreeEarn,
  WinGardenBank,
  WinGardenHandbook,
  WinGardenLevelUp,
  WinGardenRule,
  WinGardenSunshine,
  WinGetAuthor,
  WinGuessReward,
  WinHandBookActive,
  WinInvestment,
  WinMystery,
  WinRecommendMax,
  WinShopCardInfo,
  winGM,
};
