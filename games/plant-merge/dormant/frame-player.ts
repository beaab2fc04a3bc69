import { FramePlayer } from '../rules/battle/frame-player';

const FASTEST = 60;

/** Begins anywhere in an effect, at a pace of its own, and tells the end of each pass. */
export class SeekingPlayer extends FramePlayer {
  /** Runs at the end of each pass, also of the last one. Not of those that go on for ever. */
  onceCallBack: (player: this) => void = () => {};

  /** Pictures a second. */
  set frameRate(rate: number) {
    this.animation = { ...this.animation, frame: Math.min(FASTEST, Math.max(1, rate)) };
  }

  gotoFrame(frame: number): void {
    this.index = Math.max(0, frame);
  }

  gotoPlay(frame: number, loops = 0): void {
    this.gotoFrame(frame);
    this.play(loops);
  }

  /** No number of passes means one. */
  override play(loops?: number): this {
    return super.play(loops === 0 ? 1 : loops);
  }

  override updateLogic(dt: number): void {
    const { loops } = this;
    super.updateLogic(dt);
    if (this.loops < loops) this.onceCallBack(this);
  }
}
