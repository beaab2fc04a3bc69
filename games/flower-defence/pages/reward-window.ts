import type { Area } from '#engine/controls/area';
import type { Pattern } from '#engine/layout/layout';
import { type Prize, type Reward, type Starts, times } from '../player/rewards';
import { WindowBase } from './window-base';

export type { Around } from './window-base';

/** A window that hands over a reward. However it closes, the player gets what it shows, unless they refuse. */
export abstract class RewardWindow<Param, P extends Pattern = Pattern> extends WindowBase<Param, P> {
  protected reward: Reward | undefined;
  /** What it has won starts its flight there. */
  protected abstract readonly prizeIcon: Area;
  /** Gems start here where they stand beside coins. */
  protected readonly gemIcon?: Area;

  /** What it showed before is paid at once. */
  protected present(reward: Reward): void {
    this.settle();
    this.reward = reward;
  }

  protected collect(prize?: Prize, reason?: number): void {
    this.reward?.take(prize, this.start, reason);
    this.Hide();
  }

  /** More of it for the asking. */
  protected grow(prize: Prize, reason?: number): void {
    const { reward } = this;
    this.bonus(() => {
      reward?.take(prize, this.start, reason);
      if (this.isOpen && this.reward === reward) this.Hide();
    });
  }

  protected refuse(): void {
    this.reward?.refuse();
    this.Hide();
  }

  /** More of it for a video, which pays also after the window has closed. */
  protected watch(factor: number, prize?: Prize, reason?: number): void {
    const { reward } = this;
    if (!reward) return;
    const request = reward.video(factor, prize ?? times(factor, reward.prize), {
      reason,
      from: () => this.start,
      paid: () => {
        if (this.isOpen && this.reward === reward) this.Hide();
      },
    });
    this.bonusFor(request);
  }

  override closed(): void {
    super.closed();
    this.settle();
  }

  private settle(): void {
    if (this.reward && !this.reward.isOver) this.reward.take();
  }

  /** On the stage; none once the window has closed. */
  private get start(): Starts {
    if (!this.isOpen) return {};
    const { root } = this.engine.stage;
    const { prizeIcon, gemIcon = prizeIcon } = this;
    return { coins: prizeIcon.middleIn(root), gems: gemIcon.middleIn(root) };
  }
}
