import type { Engine } from '#engine/engine';

/** `watched`: the reward is due. `failed`: none came, or the player left it early. */
export type VideoResult = 'started' | 'watched' | 'failed';

/** Plays videos: a host that frames the page, or a portal. It may answer late, twice or never. */
export interface VideoPlayer {
  canPlay(): boolean;
  play(answer: (result: VideoResult) => void): void;
}

/** A page that asks again with the same request, since nothing seemed to come, is still paid once. */
export interface VideoRequest {
  /** Gives what the video is for. It comes once, and also when the page that asked has closed meanwhile. */
  pay(): void;
  started?(): void;
  /** The player is back: after `pay` or `failed`, or at his first touch when the host says nothing. */
  back?(): void;
  /** The host says that no reward will follow. */
  failed?(): void;
  /** Books what `pay` will give while the game still counts down to it. The call that comes back strikes it off. */
  owes?(): () => unknown;
}

/** Rules that run without a screen have no touches. */
type Needs = Pick<Engine, 'sound' | 'clock'> & Partial<Pick<Engine, 'touches'>>;

/** For so long a further tap is still the one that asked for the video. */
const SAME_TAP_MS = 1000;

/** Rewarded videos. Each request is paid once, however often and to whom the host reports an end. */
export class Videos {
  /** Requests that have neither been paid nor failed, the newest last, and how many videos may still end for each. */
  private readonly open = new Map<VideoRequest, number>();
  /** Those who wait for the player. As long as there are any, the game is silent. */
  private readonly waiting = new Set<VideoRequest>();
  private askedAt = 0;
  /** Gives the reward that a countdown holds back. */
  private payNow: (() => void) | undefined;

  constructor(
    private readonly engine: Needs,
    private readonly player: VideoPlayer,
    /** What a game puts between a video and its reward. */
    private readonly countDown: (pay: () => void, request: VideoRequest) => void = (pay) => pay(),
  ) {
    engine.touches?.pressed.on(this, () => this.touched());
  }

  get canPlay(): boolean {
    return this.player.canPlay();
  }

  /** Its answers may come within this call. */
  ask(request: VideoRequest): void {
    const isSameTap = this.waiting.size > 0 && !this.hasTime;
    this.waiting.add(request);
    if (isSameTap) return;
    if (!this.canPlay) {
      this.comeBack(() => request.failed?.());
      return;
    }
    const videos = this.open.get(request) ?? 0;
    this.open.delete(request);
    this.open.set(request, videos + 1);
    this.askedAt = this.engine.clock.now();
    this.engine.sound.muted = true;
    this.player.play((result) => {
      if (result === 'started') request.started?.();
      else if (result === 'watched') this.close(request);
      else this.fail(request);
    });
  }

  /** The player touches the game, so no video covers it any more. A late end still pays. */
  touched(): void {
    if (this.waiting.size === 0 || !this.hasTime) return;
    // The player has only just seen what lies below the finger.
    this.engine.touches?.startle();
    this.comeBack();
  }

  /** Enough has passed since the last request for the player to be back; also when he has set the clock back. */
  private get hasTime(): boolean {
    return Math.abs(this.engine.clock.now() - this.askedAt) >= SAME_TAP_MS;
  }

  /** A host may tell every end to the last caller: once that one is paid, an earlier request is meant. */
  private close(request: VideoRequest): void {
    const due = this.open.has(request) ? request : [...this.open.keys()].at(-1);
    if (!due) return;
    this.open.delete(due);
    // A video that ended just before gets its reward first.
    this.payNow?.();
    const settle = due.owes?.();
    const pay = (): void => {
      if (this.payNow !== pay) return;
      this.payNow = undefined;
      settle?.();
      this.comeBack(() => due.pay());
    };
    this.payNow = pay;
    this.countDown(pay, due);
  }

  private fail(request: VideoRequest): void {
    const videos = this.open.get(request);
    if (!videos) return;
    if (videos > 1) {
      this.open.set(request, videos - 1);
      this.comeBack();
    } else {
      this.open.delete(request);
      this.comeBack(() => request.failed?.());
    }
  }

  /** Sound first: a reward may be heard. */
  private comeBack(tell?: () => void): void {
    const back = [...this.waiting];
    this.waiting.clear();
    if (back.length > 0) this.engine.sound.muted = false;
    tell?.();
    for (const request of back) request.back?.();
  }
}
