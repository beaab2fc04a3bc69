import { FramedPage } from '#engine/browser/framed-page';
import { fetchShared } from './fetch-ahead';
import { type GameName, games } from './games';
import { bring, showCover, showPicture } from './pictures';
import { fromTemplate } from './template';
import { playTestVideo } from './test-video';

/** After so long without a picture the player hears that the game is lost. It may still come. */
const PATIENCE_MS = 30_000;
/** It needn't be so long where the device itself knows that it has no line. */
const OFFLINE_MS = 1000;
/** So long a game waits for its cover: on a slow line they would come together, seconds later. */
const COVER_FIRST_MS = 1000;
/** By then the game has what it starts with, and the line is free for the list. */
const STARTED_MS = 10_000;

/** One game in its frame, with the way back to the list. Its cover stands before it until it has something to show. */
export class FramedGame {
  private readonly section = fromTemplate('framed-game');
  private readonly frame = this.section.querySelector('iframe')!;
  private readonly curtain = this.section.querySelector<HTMLElement>('.curtain')!;
  private readonly page: FramedPage;
  private waiting: ReturnType<typeof setTimeout> | undefined;

  constructor(name: GameName, leave: () => void) {
    const { title, page } = games[name];
    const { frame, curtain, section } = this;
    void showPicture(curtain.querySelector('img')!, `${name}-name`);
    curtain.querySelector('button')!.addEventListener('click', () => this.open());
    frame.title = title;
    frame.addEventListener('drawn', () => {
      curtain.classList.add('open');
      curtain.classList.remove('lost');
      // The list will show it as its largest card, which would be blank for a moment.
      setTimeout(() => void bring(`${name}-wide`), STARTED_MS);
    });
    // The second of two fast taps would lead out of the box.
    section.querySelector('.leave')!.addEventListener('click', leave, { once: true });
    document.body.append(section);
    this.page = new FramedPage(frame, page, () => curtain.classList.add('lost'));
    const late = new Promise((done) => setTimeout(done, COVER_FIRST_MS));
    void Promise.race([showCover(curtain, name), late]).then(() => {
      if (!section.isConnected) return;
      // The line would do nothing until the game's page has come.
      fetchShared();
      this.open();
    });
    frame.focus();
  }

  private open(): void {
    const { classList } = this.curtain;
    classList.remove('lost');
    clearTimeout(this.waiting);
    const patience = navigator.onLine ? PATIENCE_MS : OFFLINE_MS;
    this.waiting = setTimeout(() => classList.toggle('lost', !classList.contains('open')), patience);
    void this.page.open();
  }

  /** The game has asked for a rewarded video. */
  playVideo(seconds: number): void {
    const page = this.frame.contentWindow;
    playTestVideo(this.frame.parentElement!, seconds, () => page?.QV_CloseAd?.());
  }

  sendTip(text: string): void {
    this.frame.contentWindow?.QV_ShowTips?.(text);
  }

  close(): void {
    this.section.remove();
  }
}
