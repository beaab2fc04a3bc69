import type { Area } from '#engine/controls/area';
import type { Tryout } from '../rules/try-offer';
import type { FreeRewardOffer } from '../shell/page-calls';

/** What lies in a box that has dropped into the park. */
export interface GiftBox {
  readonly coins: number;
  readonly diamonds: number;
  readonly gunId: number;
  readonly slot: number;
  /** The box is gone, however that came. */
  onFinish(): void;
}

interface Page {
  readonly visible: boolean;
}

/** Home, where most of what other pages give can be seen. */
interface HomePage extends Page {
  readonly parts: { readonly ImgStartGame: Area };
  readonly counters: {
    playCoinFlyEffect(amount: number, from: Area): void;
    playDiamondFlyEffect(amount: number, from: Area): void;
  };
  readonly giftBoxes: { giveCarsFromAirGift(guns: readonly number[]): number };
  readonly mergeTip: { clearParkTipShadow(): void };
  readonly offers: { refreshFreeUse(): void };
  readonly park: {
    playMegreEffect(slot: number, ms: number, alpha: number): void;
    refreshParkUI(slot: number): void;
    ShowImgDeleteTween(): void;
  };
  readonly redPoints: { RefreshAllRedPoint(): void };
  readonly recommended: { RefreshRecommendCar(renew: boolean): void };
  readonly unlocks: { NEED_GUIDE_PET: boolean };
  onOtherPageAllHide(): void;
}

/** Shows gains, one after the other. */
interface GainPage extends Page {
  readonly isShowingOrCacheNotEmpty: boolean;
  showWith(amountText: string, icon: string, onGet?: () => void, title?: string): void;
  showWithHeroUnlock(id: number): void;
  showWithPetUnlock(id: number): void;
  showWithSkillUnlock(id: number): void;
}

/** All pages by the names of their classes, with what other pages tell them. */
export interface PageNames {
  // The battle.
  PageFeeTry: Page & { setUI(tryouts: readonly Tryout[]): void };
  PageFinish: Page;
  PageGaming: Page & { readonly parts: { readonly ImgJoystickBg: Area } };
  PageLuckyBonus: Page & { showWith(from: 0 | 1, onFinish: () => void): void };
  PageNewZombie: Page & { showWith(enemyId: number): void };
  PageRevive: Page;

  // Home, and what it leads to.
  PageMain: HomePage;
  PageAchi: Page;
  PageAirGift: Page & { showPageAirGift(id: number): void };
  PageCharacter: Page;
  PageCheckIn: Page;
  PageDailyTask: Page;
  PageDoubleProfit: Page;
  PagePet: Page;
  PageRandomPrize: Page;
  PageSetting: Page;
  PageShop: Page;
  PageSkill: Page;

  // Rewards.
  PageAdReward: Page & { showWith(offer: FreeRewardOffer): void };
  PageGunUpLvPro: Page;
  PageLvUp: Page & { oweReward(level: number): void; showWith(gunId: number): void };
  PageOfflineReward: Page;
  PageParkBonus: Page & { showWith(box: GiftBox): void };
  PageRewardItem: GainPage;

  // Over all others.
  PageBlock: Page;
  PageConfirm: Page;
  PageLoading: Page;
  PageTip: Page;
}

export type PageName = keyof PageNames;
