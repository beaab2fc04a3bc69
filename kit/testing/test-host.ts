import type { Random } from '#engine/seams/random';
import type { HostPage } from '../videos/host-player';

/** Who watches a child's videos is told of each end before it comes. */
export type EndOfVideo = (close: () => void) => void;

/** A host that shows a video whenever it is asked, and closes it when the test says so. */
export class TestHost implements HostPage {
  QV_CloseAdVideo?: () => void;
  QV_ShowTips2?: (text: string) => void;
  /** Videos asked for so far. */
  asked = 0;
  private answered = 0;
  /** Undefined: no host frames the page, and no video comes. */
  parent: HostPage['parent'] = { showAD: () => {} };

  QV_ShowAds = (): void => {
    this.asked += 1;
  };

  /** Most videos end, some say so twice, and some are never heard of again. */
  answerSome(random: Random, end: EndOfVideo = (close) => close()): void {
    if (this.asked === this.answered) return;
    this.answered = this.asked;
    if (random() < 0.1) return;
    end(() => this.close());
    if (random() < 0.3) end(() => this.close());
  }

  close(): void {
    this.QV_CloseAdVideo?.();
  }
}
