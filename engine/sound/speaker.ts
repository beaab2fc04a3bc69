export type Page = Pick<Document, 'hidden' | 'addEventListener'>;

/** Browsers stay silent until one of these. A press is none of them: it may still become a scroll. */
const TOUCHES = ['pointerup', 'touchend', 'keydown'] as const;
/** The first sounds are asked for while the browser still wakes its speaker. */
const WAKING_MS = 500;

/** The browser's speaker. It sleeps until the first touch, while the page is hidden and while it is muted. */
export class Speaker {
  /** Nothing may be started earlier: the first touch, or a browser that has woken the speaker without one. */
  readonly woken: Promise<void>;
  private wake!: () => void;
  private isWoken = false;
  private opened: AudioContext | undefined;
  private touched = Number.NEGATIVE_INFINITY;
  private isMuted = false;

  constructor(
    private readonly open: () => AudioContext,
    private readonly page: Page,
  ) {
    this.woken = new Promise((done) => {
      this.wake = () => {
        this.isWoken = true;
        done();
      };
    });
    const touch = (): void => {
      this.touched = performance.now();
      this.wake();
      this.turn();
    };
    for (const event of TOUCHES) page.addEventListener(event, touch, { capture: true, passive: true });
    page.addEventListener('visibilitychange', () => this.turn());
  }

  /** A browser takes its time to open it, so that waits until there is a sound. */
  get context(): AudioContext {
    if (!this.opened) {
      const opened = this.open();
      this.opened = opened;
      // After a tap in the page around this one it may run at once.
      const look = (): void => {
        if (opened.state === 'running') this.wake();
      };
      opened.onstatechange = look;
      look();
      this.turn();
    }
    return this.opened;
  }

  /** Whether a sound that starts now will be heard. */
  get awake(): boolean {
    if (this.isMuted || this.page.hidden) return false;
    return this.context.state === 'running' || performance.now() - this.touched < WAKING_MS;
  }

  get muted(): boolean {
    return this.isMuted;
  }

  set muted(muted: boolean) {
    this.isMuted = muted;
    this.turn();
  }

  /** Time stands still in a sleeping speaker: what was heard goes on later. */
  private turn(): void {
    if (this.isMuted || this.page.hidden) void this.opened?.suspend();
    else if (this.isWoken) void this.context.resume();
  }
}
