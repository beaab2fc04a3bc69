import { fromTemplate } from './template';
import { playTestVideo } from './test-video';

/** One game in its frame, with the way back to the list. */
export class FramedGame {
  private readonly section = fromTemplate('framed-game');
  private readonly frame = this.section.querySelector('iframe')!;

  constructor({ title, page }: { title: string; page: string }, leave: () => void) {
    this.frame.title = title;
    this.frame.src = page;
    this.section.querySelector('button')!.addEventListener('click', leave);
    document.body.append(this.section);
    this.frame.focus();
  }

  /** The game has asked for a rewarded video. */
  playVideo(text: string, seconds: number): void {
    const page = this.frame.contentWindow;
    playTestVideo(this.frame.parentElement!, text, seconds, () => page?.QV_CloseAd?.());
  }

  sendTip(text: string): void {
    this.frame.contentWindow?.QV_ShowTips?.(text);
  }

  close(): void {
    this.section.remove();
  }
}
