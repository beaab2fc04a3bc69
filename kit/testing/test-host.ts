import type { HostPage } from '../videos/host-player';

/** A host that shows a video whenever it is asked, and closes it when the test says so. */
export class TestHost implements HostPage {
  QV_CloseAdVideo?: () => void;
  QV_ShowTips2?: (text: string) => void;
  /** Videos asked for so far. */
  asked = 0;
  /** Undefined: nobody frames the page, and no video comes. */
  parent: HostPage['parent'] = { showAD: () => {} };

  QV_ShowAds = (): void => {
    this.asked += 1;
  };

  close(): void {
    this.QV_CloseAdVideo?.();
  }
}
