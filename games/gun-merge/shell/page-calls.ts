import type { Reward } from './reward';

/**
 * All that the rules ask of pages. Rules never wait for an answer: what a page decides comes back later through the
 * functions that it was handed.
 */
export interface PageCalls {
  readonly tip: Toasts;
  readonly block: Blocker;
  readonly main: MainPage;
  readonly guide: Guide;
  readonly gaming: BattlePage;
  readonly offers: Offers;
}

export interface Toasts {
  /** For 3 seconds unless told otherwise. */
  showTip(text: string, seconds?: number): void;
  showWarningTip(text: string, seconds?: number): void;
  showTipAndClearOtherTips(text: string, seconds?: number): void;
  clearTip(): void;
}

/** Blocks touches until the blocker is cleared: no visit lasts so many seconds. */
export const UNTIL_CLEARED = 999999;

/** Swallows every touch for a while. */
export interface Blocker {
  showBlock(seconds: number, onFinish?: () => void): void;
  clearBlock(): void;
}

export interface MainPage {
  readonly isOpen: boolean;
  RefreshAllRedPoint(): void;
  playCoinFlyEffect(amount: number): void;
  playDiamondFlyEffect(amount: number): void;
  showPetUnlockTipDialog(petId: number): void;
  /** A stage was won: the marks of the stage cycle move the next time the page opens. */
  updateBonusStage(): void;
}

export interface Guide {
  /** The new player's first lesson: an arrow at the start button. */
  showStartLesson(): void;
  /** An arrow at the first skill of a battle, with the words that tell what it does. */
  showSkillLesson(): void;
  clearGuideMask(): void;
}

/** The layer over a running battle. It shows by itself what `BattleHud` knows. */
export interface BattlePage {
  hide(): void;
  /** Announces the boss across the whole screen. */
  showBossComing(): void;
}

/** Coins or diamonds for a video, when the player can't pay. */
export interface FreeRewardOffer {
  adPos: number;
  title: string;
  amountText: string;
  icon: string;
  /** The words on its button, if not the usual ones. */
  button?: string;
  /** What `onSuccess` gives. */
  reward: Reward;
  onSuccess(): void;
}

export interface OfflineOffer {
  amount: number;
  amountText: string;
  takeDouble(): void;
  takePlain(): void;
}

/** A merged gun may rise further for a video. */
export interface LuckyMergeOffer {
  curUpLvCarId: number;
  curParkIdx: number;
  newLv: number;
}

export interface ReviveOffer {
  revive(): void;
  noRevive(): void;
}

export interface BattleResult {
  isWin: boolean;
  coins: number;
  diamonds: number;
  /** Pays the battle's coins and diamonds so many times and goes back to the demonstration. */
  collect(times: 1 | 4): void;
}

/** Pages that open by themselves and hold something for the player. */
export interface Offers {
  showFreeReward(offer: FreeRewardOffer): void;
  showOfflineReward(offer: OfflineOffer): void;
  showLuckyMerge(offer: LuckyMergeOffer): void;
  /** The lucky box; goes on once it is closed. */
  showLuckyBox(onFinish: () => void): void;
  showRevive(offer: ReviveOffer): void;
  showResult(result: BattleResult): void;
}
