/*
 * Shows a poster with a progress bar that the caller fills through `setProgress`; the page starts
 * no timers and does not close itself.
 */
import { type Around, PageBase } from './page-base';
import { page } from './pieces';

const poster = page([
  { k: 'img', id: 'ImgPoster', src: 'loading/loading_bg.webp', box: { cx: 0, cy: 0, w: 562, h: 1311 } },
  {
    k: 'img',
    src: 'loading/progress1',
    box: { cx: 0, b: 120, w: 440, h: 46 },
    kids: [
      { k: 'bar', id: 'Loading', src: 'loading/progress1$bar', box: { l: 6, r: 6, t: 6, b: 8 } },
      { k: 'txt', id: 'LabelLoading', text: '加载中', size: 26, box: { cx: 0, cy: -2 } },
    ],
  },
]);

/** The poster, while everything else is on its way. */
export class PageLoading extends PageBase<typeof poster> {
  /**
   * As a view it does not make `Pages.open` ask for the late pictures, as dialogs do.
   */
  override readonly layer = 'view';
  override readonly entrance = 'none';

  constructor(game: Around) {
    super(game, poster);
  }

  /** From 0 to 1. */
  setProgress(value: number): void {
    // Passed on as it is, without clamping.
    this.parts.Loading.value = value;
  }
}
