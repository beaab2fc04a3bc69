import { Toasts } from '#kit/toasts/toasts';
import { type Around, PageBase } from './page-base';
import { page } from './pieces';

/** Milliseconds in which a toast comes, and in which it goes. */
const FADE = 300;

const nothing = page([]);

/** Short messages that go by themselves and take no touches. */
export class PageTip extends PageBase<typeof nothing> {
  override readonly layer = 'popup';
  override readonly entrance = 'none';
  private readonly toasts: Toasts;

  constructor(game: Around) {
    super(game, nothing);
    const look = {
      plate: 'ui/toast',
      high: 60,
      air: 80,
      cover: 0.6,
      words: { size: 26, face: 'plain' },
      // Between the hero's hearts and what stands at the upper edge.
      above: 308,
      pops: true,
      come: [0, FADE],
      stay: 3000 - 2 * FADE,
      go: [[0, FADE]],
    } as const;
    this.toasts = new Toasts(game.engine, this.root, look, () => this.hide());
  }

  override onEnable(): void {
    this.root.eventMode = 'none';
  }

  showTip(text: string, seconds = 3): void {
    this.add(text, seconds, 'ui/toast');
  }

  showWarningTip(text: string, seconds = 3): void {
    this.add(text, seconds, 'ui/toast-warning');
  }

  showTipAndClearOtherTips(text: string, seconds = 3): void {
    this.clearTip();
    this.showTip(text, seconds);
  }

  clearTip(): void {
    this.toasts.clear();
  }

  private add(text: string, seconds: number, plate: string): void {
    this.show();
    this.toasts.show(text, { stay: 1000 * seconds - 2 * FADE, plate });
  }
}
