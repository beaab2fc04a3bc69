import { type CloseType, Dialog } from './dialog';

export interface ShareFailParams {
  /** What the share was for. */
  readonly shareType: string;
  readonly failMsg: string;
  /** Whoever asked for the share learns how it went. */
  readonly handler: (shared: boolean) => void;
}

/** A share did not count. */
export class ShareFailDialog extends Dialog<ShareFailParams> {
  readonly message = this.given.failMsg;

  protected override onClosed(type: CloseType): void {
    if (type !== '1') this.given.handler(false);
  }
}
