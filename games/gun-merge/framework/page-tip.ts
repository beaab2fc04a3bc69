/*
 * Shows short messages that stack upwards, fade and remove themselves. A new toast appears at a
 * fixed place and pushes the earlier ones up by a row, while a timer that runs on each engine step
 * counts down what every toast has left. The list of toasts is the shared state: adding opens the
 * page, and the page hides itself once the list is empty.
 */
import { Container } from 'pixi.js';
import { Label } from '#engine/controls/label';
import { Picture } from '#engine/controls/picture';
import { layout } from '#engine/layout/layout';
import { letThrough } from '#engine/touch/touch';
import type { GunMerge } from '../gun-merge';
import { PageBase } from './page-base';

/** So many toasts keep their full time. */
const maxCnt = 3;
/**
 * In seconds, like secondsLeft; the tweens take milliseconds, so it is multiplied by 1000 there.
 */
const FADE = 0.3;
const ROW = 75;
/** Toasts appear so far above the middle of the stage: between the hero's hearts and what stands at the upper edge. */
const PLACE = 308;

interface Toast {
  readonly node: Container;
  readonly background: Picture;
  readonly label: Label;
  /** Where the toast is moving to. */
  y: number;
  secondsLeft: number;
  fading: boolean;
}

const toasts = layout({ size: [562, 1218], root: [] });

/** Short messages that go by themselves and take no touches. */
export class PageTip extends PageBase<typeof toasts> {
  override readonly layer = 'popup';
  override readonly entrance = 'none';
  private tipInfoList: Toast[] = [];

  constructor(game: GunMerge) {
    super(game, 'PageTip', toasts);
  }

  override onEnable(): void {
    this.root.eventMode = 'none';
    // The last step's length is turned from milliseconds into seconds, so toasts age by game time.
    this.engine.timers.everySteps(this, 1, () => this.age(this.engine.lastMs / 1000));
  }

  showTip(text: string, seconds = 3): void {
    this.add(text, seconds, 'ui/toast');
  }

  showWarningTip(text: string, seconds = 3): void {
    this.add(text, seconds, 'ui/toast-warning');
  }

  showTipAndClearOtherTips(text: string, seconds = 3): void {
    this.clearTip();
    this.showTip(text, seconds);
  }

  /**
   * Removes everything at once, without a fade. The page is hidden too, and the next toast opens
   * it again.
   */
  clearTip(): void {
    for (const { node } of this.tipInfoList) node.destroy({ children: true });
    this.tipInfoList = [];
    this.hide();
  }

  private add(text: string, seconds: number, picture: string): void {
    this.show();
    for (const [index, toast] of this.tipInfoList.entries()) {
      // Runs before the new toast joins the list. With A, B and C showing, A gets 3 - 0 >= 3 and
      // keeps at most 0.3 seconds, while B and C keep their time. A toast that is already closer
      // to its end isn't prolonged.
      if (this.tipInfoList.length - index >= maxCnt) toast.secondsLeft = Math.min(toast.secondsLeft, FADE);
      // Counts from the target, not from where the node is now. Two quick messages therefore raise
      // a toast by 150 in all, even if the first move was cut short.
      toast.y -= ROW;
      this.engine.tweens.clear(toast.node);
      this.engine.tweens.to(toast.node, { y: toast.y }, 300, { ease: 'cubicOut' });
    }
    const toast = this.make(text, seconds, picture);
    this.engine.motion.play('pop', { thing: toast.node });
    this.engine.tweens.to(toast.background, { alpha: 0.6 }, FADE * 1000);
    this.engine.tweens.to(toast.label, { alpha: 1 }, FADE * 1000);
    this.tipInfoList.push(toast);
  }

  private make(text: string, secondsLeft: number, picture: string): Toast {
    const node = letThrough(new Container());
    const background = new Picture(this.engine.files, picture);
    const label = new Label({ size: 26, face: 'plain' }, text);
    const y = this.root.high / 2 - PLACE;
    node.position.set(this.root.wide / 2, y);
    background.fit(Math.min(this.root.wide, label.textWidth + 80), 60);
    background.position.set(0, 0);
    background.alpha = label.alpha = 0;
    node.addChild(background, label);
    this.root.addChild(node);
    return { node, background, label, y, secondsLeft, fading: false };
  }

  private age(seconds: number): void {
    for (const toast of this.tipInfoList) {
      toast.secondsLeft -= seconds;
      // The flag keeps the fade from being started again on every step that follows.
      if (toast.secondsLeft < FADE && !toast.fading) {
        toast.fading = true;
        for (const part of [toast.background, toast.label]) this.engine.tweens.to(part, { alpha: 0 }, FADE * 1000);
      }
      if (toast.secondsLeft <= 0) toast.node.destroy({ children: true });
    }
    // Finished toasts leave the list only after the loop, so that it isn't changed while it is
    // walked.
    this.tipInfoList = this.tipInfoList.filter(({ node }) => !node.destroyed);
    if (this.tipInfoList.length === 0) this.hide();
  }
}
