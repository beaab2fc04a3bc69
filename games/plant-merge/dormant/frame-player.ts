import { FramePlayer } from '../rules/battle/frame-player';

/** Begins anywhere in an effect. */
export class SeekingPlayer extends FramePlayer {
  gotoFrame(frame: number): void {
    this.index = Math.max(0, frame);
  }

  gotoPlay(frame: number, loops = 0): void {
    this.gotoFrame(frame);
    this.play(loops || 1);
  }
}
