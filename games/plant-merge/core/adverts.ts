import type { PlantMerge } from '../plant-merge';

export interface AdResult {
  /** 10000: started. 10001: finished, the reward is due. Anything else is a failure. */
  readonly code: number | string;
  readonly message?: string;
}

/** What a web portal offers for adverts, or whoever stands in for it. */
export interface Portal {
  canPlayAd(): boolean;
  playAd(answer: (result: AdResult) => void): void;
  /** A level has ended. */
  showScreen(): void;
  /** The battle stands still: there is time for a banner. */
  showBannerAd(): void;
  hideBannerAd(): void;
}

const STARTED = 10000;
const FINISHED = 10001;

/** Rewards for videos. Each request pays once, however often the portal reports its end. */
export class Adverts {
  /** Those who wait for the end of a video. */
  private waiting: (() => void)[] = [];

  constructor(private readonly game: PlantMerge) {}

  canPlayAd(): boolean {
    return this.game.portal.canPlayAd();
  }

  /**
   * Plays a video and pays when it has been watched. `over` runs once the player is back, with or without a reward:
   * portals that report no failure are found out by the next touch.
   */
  playAd(pay: () => void, over: () => void = () => {}): void {
    const { engine, messages, portal } = this.game;
    if (!this.canPlayAd()) {
      engine.log.note('没有广告资源可播放');
      over();
      return;
    }
    let paid = false;
    const end = (): void => {
      this.waiting = this.waiting.filter((each) => each !== end);
      engine.sound.muted = false;
      over();
    };
    this.waiting.push(end);
    engine.sound.muted = true;
    portal.playAd(({ code }) => {
      if (Number(code) === STARTED) return;
      if (Number(code) === FINISHED && !paid) {
        paid = true;
        pay();
        // The page may be hidden, and closed before there is another step.
        this.game.gameData.upload();
        if (!this.canPlayAd()) messages.dispatch('no_ad');
      }
      if (this.waiting.includes(end)) end();
    });
  }

  /** The player touches the game, so no video covers it any more. */
  touched(): void {
    for (const end of this.waiting) end();
  }
}
