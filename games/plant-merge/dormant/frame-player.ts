import type { FrameAnimation } from '../rules/battle/frame-animations';
import { FramePlayer } from '../rules/battle/frame-player';

const FASTEST = 60;

/** Begins anywhere in an effect, at a pace of its own, and tells the end of each pass. It can be used for another one. */
export class SeekingPlayer extends FramePlayer {
  /** Runs at the end of each pass, also of the last one. Not of those that go on for ever. */
  onceCallBack: (player: this) => void = () => {};

  constructor(animation: FrameAnimation = { frame: 30, skins: [] }) {
    super(animation);
  }

  /** Pictures a second. */
  set frameRate(rate: number) {
    this.animation = { ...this.animation, frame: Math.min(FASTEST, Math.max(1, rate)) };
  }

  set skins(skins: readonly string[] | undefined) {
    if (skins) this.animation = { ...this.animation, skins };
  }

  gotoFrame(frame: number): void {
    this.index = Math.max(0, frame);
  }

  gotoPlay(frame: number, loops = 0): void {
    this.gotoFrame(frame);
    this.play(loops);
  }

  /** No number of passes means one, any below that for ever. Without pictures there is nothing to play. */
  override play(loops = -1): this {
    return this.animation.skins.length > 0 ? super.play(Math.max(-1, loops || 1)) : this;
  }

  override updateLogic(dt: number): void {
    const { loops } = this;
    super.updateLogic(dt);
    if (this.loops < loops) this.onceCallBack(this);
  }

  /** Is taken into use again. */
  onCreate(): void {
    this.picture = undefined;
    this.index = this.passTime = 0;
  }

  dispose(): void {
    this.stop();
    this.skins = [];
    this.onceCallBack = this.completeCallBack = () => {};
  }
}
