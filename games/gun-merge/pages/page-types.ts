/*
 * Gathers the page classes into one table, from which both the values and the types of pages by
 * name are drawn. The keys are shorthand, so each key is the name of its class, and renaming a
 * class here renames its key. `PageName` comes from the separate list in `PageNames`, so a page
 * that is to be opened by name needs an entry there too. Importing this table loads the modules of
 * all pages in it.
 */
import { PageFeeTry } from './battle/page-fee-try';
import { PageFinish } from './battle/page-finish';
import { PageLuckyBonus } from './battle/page-lucky-bonus';
import { PageNewZombie } from './battle/page-new-zombie';
import { PageRevive } from './battle/page-revive';
import { PageAirGift } from './daily/page-air-gift';
import { PageCheckIn } from './daily/page-check-in';
import { PageDoubleProfit } from './daily/page-double-profit';
import { PageRandomPrize } from './daily/page-random-prize';
import { PageSetting } from './daily/page-setting';
import { PageAchi } from './lists/page-achi';
import { PageCharacter } from './lists/page-character';
import { PageDailyTask } from './lists/page-daily-task';
import { PagePet } from './lists/page-pet';
import { PageShop } from './lists/page-shop';
import { PageSkill } from './lists/page-skill';
import { PageMain } from './main/page-main';
import { PageBlock } from './page-block';
import { PageConfirm } from './page-confirm';
import { PageGaming } from './page-gaming';
import { PageLoading } from './page-loading';
import { PageTip } from './page-tip';
import { PageAdReward } from './rewards/page-ad-reward';
import { PageGunUpLvPro } from './rewards/page-gun-up-lv-pro';
import { PageLvUp } from './rewards/page-lv-up';
import { PageOfflineReward } from './rewards/page-offline-reward';
import { PageParkBonus } from './rewards/page-park-bonus';
import { PageRewardItem } from './rewards/page-reward-item';

/** Every page by its name. Adding a page is adding a line. */
export const pageTypes = {
  PageLoading,
  PageMain,
  PageGaming,
  PageTip,
  PageBlock,
  PageConfirm,
  PageAchi,
  PageAdReward,
  PageAirGift,
  PageCharacter,
  PageCheckIn,
  PageDailyTask,
  PageDoubleProfit,
  PageFeeTry,
  PageFinish,
  PageGunUpLvPro,
  PageLuckyBonus,
  PageLvUp,
  PageNewZombie,
  PageOfflineReward,
  PageParkBonus,
  PagePet,
  PageRandomPrize,
  PageRevive,
  PageRewardItem,
  PageSetting,
  PageShop,
  PageSkill,
};

/**
 * Gives for each key what `new` makes of its class: `PageTypes['PageTip']` is a `PageTip`, not its
 * constructor. It is derived from the table, so it grows with it.
 */
export type PageTypes = { readonly [N in keyof typeof pageTypes]: InstanceType<(typeof pageTypes)[N]> };
