import { CLOSE } from '#engine/time/step';
import { Cover } from '#engine/touch/cover';
import { type Around, PageBase } from './page-base';
import { page } from './pieces';

const nothing = page([]);

/** Swallows every touch for a while, so that nothing is pressed twice or out of turn. */
export class PageBlock extends PageBase<typeof nothing> {
  override readonly layer = 'top';
  override readonly entrance = 'none';
  private delayHideTime = 0;
  private onFinish: (() => void) | undefined;

  constructor(game: Around) {
    super(game, nothing);
    this.root.addChild(new Cover());
  }

  /** A call while the blocker is up replaces time and function; the earlier function never runs. */
  showBlock(seconds: number, onFinish?: () => void): void {
    this.delayHideTime = seconds;
    this.onFinish = onFinish;
    this.show();
  }

  clearBlock(): void {
    this.hide();
  }

  override onEnable(): void {
    const countDown = (): void => {
      this.delayHideTime -= this.engine.lastMs / 1000;
      if (this.delayHideTime > CLOSE) return;
      const { onFinish } = this;
      this.onFinish = undefined;
      this.engine.timers.clear(this);
      onFinish?.();
      // The function may have raised the blocker anew.
      if (this.delayHideTime <= CLOSE) this.hide();
      else this.onEnable();
    };
    this.engine.timers.everySteps(this, 1, countDown, { name: 'count down' });
  }
}
