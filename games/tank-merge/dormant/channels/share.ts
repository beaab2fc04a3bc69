import type { MainData } from '../../player/main-data';
import type { UI } from '../../shell/ui';

/** A share counts when the player was away for so long. */
const LEAST_MS = 3000;

/** Shares that pay. No host tells whether anything was sent, so the time away decides. */
export class Shares {
  private pending: { readonly since: number; readonly onSucc: () => void } | undefined;

  constructor(
    private readonly clock: { now(): number },
    private readonly data: Pick<MainData, 'GetCustomData'>,
    private readonly ui: Pick<UI, 'UIPopDialog'>,
    /** Opens the host's own page for it. */
    private readonly shareAppMessage: (title: string, imageUrl: string) => void,
  ) {}

  Share(onSucc: () => void): void {
    this.pending = { since: this.clock.now(), onSucc };
    this.shareAppMessage('注意，僵尸大军即将来袭! ', 'resource/imgs/shareImg.png');
  }

  /** The player is back. */
  ShareCallBack(): void {
    const { data, pending } = this;
    this.pending = undefined;
    if (!pending || data.GetCustomData('GameOnEnterGuide_Step') < 1) return;
    const isLong = this.clock.now() - pending.since >= LEAST_MS;
    if (isLong) pending.onSucc();
    else this.ui.UIPopDialog.ShowOKOnly('分享失败', null);
  }
}
