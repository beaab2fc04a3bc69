/*
 * Runs the button of the online prize: the countdown, the light and pulse when it is ready, and
 * the tap that either collects or shows a preview. The remaining time comes from the player data
 * through a callback, and opening the page feeds the present value through the same path.
 * Collecting advances the step and opens the button again for the next prize.
 */
import { minutesText } from '#kit/words/clock-text';
import { DIAMOND_FROM } from '../../platform/ad-positions';
import type { OnlinePrizeRecord } from '../../tables/records';
import { Pulse } from '../restless';
import type { Home } from './main-layout';

/** How long a tap shows what comes next. */
const PREVIEW_MS = 4000;

/** A prize that ripens while the player is there; then the next one begins. */
export class OnlinePrize {
  private readonly pulse: Pulse;

  constructor(private readonly page: Home) {
    this.pulse = new Pulse(page.engine, page.parts.ImgOnlinePrize);
    page.parts.ImgOnlinePrize.onTap(() => this.onClickOnlinePrize());
    page.game.playerData.onOnlinePrizeRemainTimeChange.push((seconds) => this.onOnlinePrizeRemainTimeChange(seconds));
  }

  /**
   * Null once the step has no entry in the table; then open hides the button, and ticks and taps
   * do nothing.
   */
  private get prize(): OnlinePrizeRecord | null {
    const { playerData, tables } = this.page.game;
    return tables.onlinePrize.getConfig(playerData.curOnlinePStep);
  }

  open(): void {
    this.page.parts.ImgOnlinePrize.visible = this.prize !== null;
    this.page.parts['ImgOnlinePrize/ImgKuang'].visible = false;
    // Dark until it is known to be ready: it begins to turn when it lights up.
    this.page.parts['ImgOnlinePrize/ImgLight'].visible = false;
    this.onOnlinePrizeRemainTimeChange(this.page.game.playerData.onlinePrizeRemainTime);
  }

  private onOnlinePrizeRemainTimeChange(seconds: number): void {
    const { parts, engine, visible } = this.page;
    // The callback is registered once and stays while the page is hidden, so ticks that come then
    // are dropped.
    if (!visible || !this.prize) return;
    const ready = seconds <= 0;
    const light = parts['ImgOnlinePrize/ImgLight'];
    parts['ImgOnlinePrize/txtTime'].text = ready ? '点击领取' : minutesText(seconds);
    parts['ImgOnlinePrize/ImgRedPoint'].visible = ready;
    this.pulse.on = ready;
    // The light's visibility doubles as the memory of the last state. Without this check, later
    // ticks at zero would start the turning afresh.
    if (ready === light.visible) return;
    light.visible = ready;
    engine.tweens.clear(light);
    if (ready) engine.tweens.repeat(light, { angle: 0 }, { angle: 360 }, 5000);
  }

  private onClickOnlinePrize(): void {
    const { game } = this.page;
    const { prize } = this;
    if (!prize) return;
    if (game.playerData.isCanGetOnlinePrize === 1) {
      game.pages.page('PageRewardItem').showWith(prize.name, prize.icon, () => this.take(prize));
    } else this.preview(prize);
  }

  private take({ type, count, name }: OnlinePrizeRecord): void {
    const { playerData, tip } = this.page.game;
    // The step moves on first: whatever happens next, no prize is taken twice.
    playerData.nextOnlinePrize();
    if (type === 1) playerData.addCoinNum(count);
    else if (type === 2) playerData.addDiamondNum(count, DIAMOND_FROM.onlinePrize);
    else {
      playerData.GiveDoubleTime(count);
      tip.showTip(name);
    }
    // The page may have closed before the prize is taken; its next opening then sets up the
    // button.
    if (this.page.visible) this.open();
  }

  private preview({ icon, name }: OnlinePrizeRecord): void {
    const { parts, engine } = this.page;
    const box = parts['ImgOnlinePrize/ImgKuang'];
    parts['ImgOnlinePrize/ImgKuang/Icon'].src = icon;
    parts['ImgOnlinePrize/ImgKuang/txtPrize'].text = name;
    box.visible = true;
    engine.timers.after(this.page, PREVIEW_MS, () => (box.visible = false), { name: 'preview' });
  }
}
