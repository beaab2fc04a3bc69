/*
 * Shows why sharing failed. Any close but '1' tells the handler false; a '1' leaves it uncalled
 * here.
 */
import { type CloseType, Dialog } from './dialog';

export interface ShareFailParams {
  readonly shareType: string;
  readonly failMsg: string;
  /** Told whether it counts after all. */
  readonly handler: (shared: boolean) => void;
}

export class ShareFailDialog extends Dialog<ShareFailParams> {
  readonly message = this.given.failMsg;

  protected override onClosed(type: CloseType): void {
    if (type !== '1') this.given.handler(false);
  }
}
