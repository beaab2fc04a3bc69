import { addressOf } from '#engine/files/address';
import { type GameName, games } from './games';
import { fromTemplate } from './template';
import { playTestVideo } from './test-video';

/** One game in its frame, with the way back to the list. Its cover stands before it until it has something to show. */
export class FramedGame {
  private readonly section = fromTemplate('framed-game');
  private readonly frame = this.section.querySelector('iframe')!;
  private readonly curtain = this.section.querySelector<HTMLElement>('.curtain')!;

  constructor(name: GameName, leave: () => void) {
    const { title, page } = games[name];
    const { frame, curtain, section } = this;
    curtain.style.setProperty('--cover', `url(${addressOf(`box/${name}.webp`)})`);
    curtain.querySelector('img')!.src = addressOf(`box/${name}-name.webp`);
    curtain.querySelector('button')!.addEventListener('click', () => {
      curtain.classList.remove('lost');
      // Not by its address in the frame: the browser's way back would lead through each try.
      frame.contentWindow!.location.replace(new URL(page, location.href));
    });
    frame.title = title;
    frame.src = page;
    frame.addEventListener('drawn', () => curtain.classList.add('open'));
    // The browser has put a page of its own there, which nobody may look into.
    frame.addEventListener('load', () => curtain.classList.toggle('lost', frame.contentDocument === null));
    // The second of two fast taps would lead out of the box.
    section.querySelector('.leave')!.addEventListener('click', leave, { once: true });
    document.body.append(section);
    frame.focus();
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
