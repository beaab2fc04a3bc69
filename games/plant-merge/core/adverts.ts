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

/** A video that was asked for. */
interface Request {
  readonly pay: () => void;
  readonly over: () => void;
  /** The player is not back yet. */
  isWaiting: boolean;
}

/** Rewards for videos. Each request pays once, however often the portal reports its end. */
export class Adverts {
  /** Requests that have neither been paid nor failed, the newest last. */
  private readonly open = new Set<Request>();

  constructor(private readonly game: PlantMerge) {}

  canPlayAd(): boolean {
    return this.game.portal.canPlayAd();
  }

  /**
   * Plays a video and pays when it has been watched. `over` runs once the player is back, with or without a reward:
   * portals that report no failure are found out by the next touch.
   */
  playAd(pay: () => void, over: () => void = () => {}): void {
    const { engine, portal } = this.game;
    if (!this.canPlayAd()) {
      engine.log.note('没有广告资源可播放');
      over();
      return;
    }
    const request = { pay, over, isWaiting: true };
    this.open.add(request);
    engine.sound.muted = true;
    portal.playAd(({ code }) => {
      if (Number(code) === STARTED) return;
      if (Number(code) === FINISHED) this.payFor(request);
      else {
        this.open.delete(request);
        this.end(request);
      }
    });
  }

  /** The player touches the game, so no video covers it any more. */
  touched(): void {
    for (const request of this.open) this.end(request);
  }

  /** A portal may tell the end of every video to whoever asked last: once he has been paid, an earlier one is meant. */
  private payFor(request: Request): void {
    const { gameData, messages } = this.game;
    const due = this.open.has(request) ? request : [...this.open].at(-1);
    if (!due) return;
    this.open.delete(due);
    due.pay();
    // The page may be hidden, and closed before there is another step.
    gameData.upload();
    if (!this.canPlayAd()) messages.dispatch('no_ad');
    this.end(due);
  }

  private end(request: Request): void {
    if (!request.isWaiting) return;
    request.isWaiting = false;
    this.game.engine.sound.muted = false;
    request.over();
  }
}
