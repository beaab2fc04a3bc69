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

/** Home, where most of what other pages give can be seen. */
interface HomePage {
  readonly parts: { readonly ImgStartGame: Area };
  readonly counters: {
    playCoinFlyEffect(amount: number, from: Area): void;
    playDiamondFlyEffect(amount: number, from: Area): void;
  };
  readonly giftBoxes: { giveCarsFromAirGift(guns: readonly number[]): number };
  readonly mergeTip: { clearParkTipShadow(): void };
  readonly park: {
    playMegreEffect(slot: number, ms: number, alpha: number): void;
    refreshParkUI(slot: number): void;
    ShowImgDeleteTween(): void;
  };
  readonly recommended: { RefreshRecommendCar(renew: boolean): void };
  readonly unlocks: { NEED_GUIDE_PET: boolean };
  onOtherPageAllHide(): void;
}

/** Shows gains, one after the other. */
interface GainPage {
  readonly isShowingOrCacheNotEmpty: boolean;
  showWith(amountText: string, icon: string, onGet?: () => void, title?: string): void;
  showWithHeroUnlock(id: number): void;
  showWithPetUnlock(id: number): void;
  showWithSkillUnlock(id: number): void;
}

/** All pages by the names of their classes, with what other pages tell them. */
export interface PageNames {
  // The battle.
  PageFeeTry: { setUI(tryouts: readonly Tryout[]): void };
  PageFinish: unknown;
  PageGaming: { readonly parts: { readonly ImgJoystickBg: Area } };
  PageLuckyBonus: { showWith(from: 0 | 1, onFinish: () => void): void };
  PageNewZombie: { showWith(enemyId: number): void };
  PageRevive: unknown;

  // Home, and what it leads to.
  PageMain: HomePage;
  PageAchi: unknown;
  PageAirGift: { showPageAirGift(id: number): void };
  PageCharacter: unknown;
  PageCheckIn: unknown;
  PageDailyTask: unknown;
  PageDoubleProfit: unknown;
  PagePet: unknown;
  PageRandomPrize: unknown;
  PageSetting: unknown;
  PageShop: unknown;
  PageSkill: unknown;

  // Rewards.
  PageAdReward: { showWith(offer: FreeRewardOffer): void };
  PageGunUpLvPro: unknown;
  PageLvUp: { oweReward(level: number): void; showWith(gunId: number): void };
  PageOfflineReward: unknown;
  PageParkBonus: { showWith(box: GiftBox): void };
  PageRewardItem: GainPage;

  // Over all others.
  PageBlock: unknown;
  PageConfirm: unknown;
  PageLoading: unknown;
  PageTip: unknown;
}

export type PageName = keyof PageNames;
