/*
 * Turns calls from the game's rules into calls on pages, so that the rules need to know only the
 * `PageCalls` interface. Most entries look their page up at the moment of the call. Those for home
 * go through `main` and are dropped, not kept for later, while that page does not exist; the
 * others use `page`, which makes a missing page.
 */
import type { PageCalls } from '../shell/page-calls';
import type { NewbieGuide } from './guide/newbie-guide';
import type { PageMain } from './main/page-main';
import type { Pages } from './pages';

/** Lets the rules reach the pages. */
export function pageScreens(pages: Pages, guide: NewbieGuide): PageCalls {
  // Before the home page has been open once, it shows nothing of what the rules tell it.
  const main = (): PageMain | null => pages.getPage('PageMain');
  return {
    // A getter, so the page is made when it is first asked for and not while this object is being
    // built.
    get tip() {
      return pages.page('PageTip');
    },
    get block() {
      return pages.page('PageBlock');
    },
    main: {
      get isOpen() {
        return pages.isPageVisible('PageMain');
      },
      RefreshAllRedPoint: () => main()?.redPoints.RefreshAllRedPoint(),
      playCoinFlyEffect: (amount) => main()?.counters.playCoinFlyEffect(amount),
      playDiamondFlyEffect: (amount) => main()?.counters.playDiamondFlyEffect(amount),
      showPetUnlockTipDialog: (id) => main()?.unlocks.showPetUnlockTipDialog(id),
      updateBonusStage: () => {
        // An assignment cannot go through `?.`, hence the check. The flag only marks the stage
        // display as due for an update.
        const page = main();
        if (page) page.toUpdateBonusStageUI = true;
      },
    },
    guide: {
      showStartLesson: () => guide.showNow('start', pages.page('PageMain').parts.ImgStartGame),
      showSkillLesson: () => guide.showNow('skill', pages.page('PageGaming').parts.ImgSkill1),
      clearGuideMask: () => guide.clearGuideMask(),
    },
    gaming: {
      // Unlike the entry below, this makes no page: hiding one that was never opened does nothing.
      hide: () => pages.hidePage('PageGaming'),
      showBossComing: () => pages.page('PageGaming').showBossComing(),
    },
    offers: {
      showFreeReward: (offer) => pages.page('PageAdReward').showWith(offer),
      // The one offer that goes through `announce`, so it may open later than the call, once the
      // dialogs' pictures are loaded.
      showOfflineReward: (offer) => pages.announce(() => pages.page('PageOfflineReward').showWith(offer)),
      showLuckyMerge: (offer) => pages.page('PageGunUpLvPro').showWith(offer),
      showLuckyBox: (onFinish) => pages.page('PageLuckyBonus').showWith(1, onFinish),
      showRevive: (offer) => pages.page('PageRevive').showWith(offer),
      showResult: (result) => pages.page('PageFinish').showWithData(result),
    },
  };
}
