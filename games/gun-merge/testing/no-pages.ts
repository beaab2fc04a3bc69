import type { PageCalls } from '../shell/page-calls';

const nothing = (): void => {};

/** For games without a screen: a revive is declined, a result is claimed once, all other offers pass by. */
export const noPages: PageCalls = {
  tip: { showTip: nothing, showWarningTip: nothing, showTipAndClearOtherTips: nothing, clearTip: nothing },
  block: { showBlock: nothing, clearBlock: nothing },
  main: {
    isOpen: false,
    RefreshAllRedPoint: nothing,
    playCoinFlyEffect: nothing,
    playDiamondFlyEffect: nothing,
    showPetUnlockTipDialog: nothing,
    updateBonusStage: nothing,
  },
  guide: { showStartLesson: nothing, showSkillLesson: nothing, clearGuideMask: nothing },
  gaming: { hide: nothing, showBossComing: nothing },
  offers: {
    showFreeReward: nothing,
    showOfflineReward: nothing,
    showLuckyMerge: nothing,
    showLuckyBox: (onFinish) => onFinish(),
    showRevive: (offer) => offer.noRevive(),
    showResult: (result) => result.collect(1),
  },
};
