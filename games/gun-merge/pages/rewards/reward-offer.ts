import type { Button } from '#engine/controls/button';
import type { AwardAdCallback } from '../../platform/platform-manager';
import type { Reward } from '../../shell/reward';
import type { Around } from '../page-base';

interface OfferLook<Item> {
  /** Where in the game the video is asked for. */
  adId(item: Item): number;
  /** They ask for what is on offer. Their film shows a play sign, or a share arrow once a video has failed. */
  readonly buttons: readonly Button[];
  /** Gives what was asked for. It runs once, however often the player has tapped before the video came. */
  grant(item: Item): void;
  /** The same as it is paid at the next start, if the player leaves before it runs. */
  owes?(item: Item): Reward;
  /** No video can be shown: the button now shares. */
  failed?(): void;
  /** Nothing was given; the page may go on waiting. */
  again?(): void;
}

const skins = { ad: 'video', share: 'share' } as const;

/** A reward for a video, or for a share once a video has failed. Each request keeps what it was for. */
export class RewardOffer<Item = void> {
  /** What is on offer now; null once it is taken or declined. */
  item: Item | null = null;
  freeType: keyof typeof skins = 'ad';
  /** The latest wish, and the callback of its video. */
  private wish: { readonly item: Item; readonly answer: AwardAdCallback } | undefined;

  constructor(
    private readonly game: Around,
    private readonly look: OfferLook<Item>,
  ) {
    for (const button of look.buttons) button.onTap(() => this.item !== null && this.ask(this.item));
  }

  get skin(): 'video' | 'share' {
    return skins[this.freeType];
  }

  /** Each opening of a page starts with a video again. */
  open(): void {
    this.turnTo('ad');
  }

  ask(item: Item): void {
    const { platformManager, tip } = this.game;
    const { look } = this;
    if (this.freeType === 'share') {
      platformManager.shareGame((ok) => {
        if (ok) look.grant(item);
        else {
          tip.showTip(platformManager.shareFailTip, 4);
          look.again?.();
        }
      });
      return;
    }
    if (!this.wish || this.wish.item !== item) this.wish = { item, answer: this.answerFor(item) };
    platformManager.tryShowAwardAd(look.adId(item), this.wish.answer, look.owes?.(item));
  }

  private answerFor(item: Item): AwardAdCallback {
    const { look } = this;
    return (ok, notEnded) => {
      if (ok && !notEnded) look.grant(item);
      else if (ok) look.again?.();
      else {
        this.turnTo('share');
        look.failed?.();
      }
    };
  }

  private turnTo(type: keyof typeof skins): void {
    this.freeType = type;
    for (const button of this.look.buttons) button.skin = skins[type];
  }
}
