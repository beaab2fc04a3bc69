import type { Engine } from '#engine/engine';

/** `watched`: the reward is due. `failed`: none came, or it was left early. */
export type VideoResult = 'started' | 'watched' | 'failed';

/** Whoever plays videos: a host that frames the page, or a portal. It may answer late, twice or never. */
export interface VideoPlayer {
  canPlay(): boolean;
  play(answer: (result: VideoResult) => void): void;
}

export interface VideoRequest {
  /** Gives what the video is for. It comes once, and also when whoever asked has closed meanwhile. */
  pay(): void;
  /** The player is back. `failed`: no reward will follow; `unknown`: nobody has said yet whether he has watched it. */
  back?(result: 'watched' | 'failed' | 'unknown'): void;
  /** Books what `pay` will give while the game still counts down to it; what comes back strikes it off. */
  owes?(): () => unknown;
}

/** A touch in the first moment is still the tap that asked for the video. */
const NOT_BACK_BEFORE_MS = 1000;

/** Rewarded videos. Each request is paid once, however often and to whom the host reports an end. */
export class Videos {
  /** Requests that have neither been paid nor failed, the newest last. */
  private readonly open = new Set<VideoRequest>();
  /** Those whose video may be playing now, and for how long. */
  private readonly watching = new Map<VideoRequest, number>();
  /** Gives the reward that a countdown holds back. */
  private payNow: (() => void) | undefined;

  constructor(
    private readonly engine: Pick<Engine, 'sound' | 'timers' | 'clock'>,
    private readonly player: VideoPlayer,
    /** What a game puts between a video and its reward. */
    private readonly countDown: (pay: () => void) => void = (pay) => pay(),
  ) {}

  get canPlay(): boolean {
    return this.player.canPlay();
  }

  ask(request: VideoRequest): void {
    this.open.add(request);
    this.watching.set(request, this.engine.clock.now());
    this.engine.sound.muted = true;
    this.player.play((result) => {
      if (result === 'watched') this.close(request);
      else if (result === 'failed' && this.open.delete(request)) this.comeBack(request, 'failed');
    });
  }

  /** The player touches the game, so no video covers it any more. A late end still pays. */
  touched(): void {
    const now = this.engine.clock.now();
    for (const [request, since] of [...this.watching]) {
      if (now - since >= NOT_BACK_BEFORE_MS) this.comeBack(request, 'unknown');
    }
  }

  /** A host may tell every end to whoever asked last: once he has been paid, an earlier request is meant. */
  private close(request: VideoRequest): void {
    const due = this.open.has(request) ? request : [...this.open].at(-1);
    if (!due) return;
    this.open.delete(due);
    const settle = due.owes?.();
    // A video that ended just before gets its reward first.
    this.payNow?.();
    const pay = (): void => {
      if (this.payNow !== pay) return;
      this.payNow = undefined;
      settle?.();
      due.pay();
    };
    this.payNow = pay;
    this.comeBack(due, 'watched');
    this.countDown(pay);
  }

  private comeBack(request: VideoRequest, result: 'watched' | 'failed' | 'unknown'): void {
    if (!this.watching.delete(request)) return;
    if (this.watching.size === 0) this.engine.sound.muted = false;
    request.back?.(result);
  }
}
