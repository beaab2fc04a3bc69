import { persist } from '../files/persist';

/** Pages are small: one that isn't there by then won't come. */
const LIMIT_MS = 10_000;

/** A page of ours in a frame. It is asked for again when it gets lost or is never answered. */
export class FramedPage {
  private isAsking = false;

  constructor(
    private readonly frame: HTMLIFrameElement,
    private readonly address: string,
    /** Told when it can't be had. */
    private readonly lost: () => void,
  ) {
    // It may load itself anew at any time, also without a line.
    frame.addEventListener('load', () => {
      if (!this.isThere) void this.open();
    });
  }

  async open(): Promise<void> {
    if (this.isAsking) return;
    this.isAsking = true;
    await persist(() => this.ask()).catch(this.lost);
    this.isAsking = false;
  }

  /** A page of the browser's own can't be looked into, and one with which the server says that it fails runs nothing. */
  private get isThere(): boolean {
    return Boolean(this.frame.contentDocument?.querySelector('script'));
  }

  private ask(): Promise<void> {
    const { frame, address } = this;
    return new Promise((done, failed) => {
      const look = (): void => {
        clearTimeout(limit);
        frame.removeEventListener('load', look);
        if (this.isThere) done();
        else failed();
      };
      const limit = setTimeout(look, LIMIT_MS);
      frame.addEventListener('load', look);
      // Not by its address in the frame: the browser's way back would lead through each try.
      frame.contentWindow?.location.replace(new URL(address, location.href));
    });
  }
}
