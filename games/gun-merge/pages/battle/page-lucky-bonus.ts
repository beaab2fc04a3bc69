/*
 * Runs a box that fills with quick taps and sinks by itself, then pays a random prize. Each step
 * progressUpdate lowers the bar and the countdown, while taps raise it through progressGo;
 * whichever gets there first calls finish. That draws the prize and notes it as owed before the
 * burst, and givePrize hands it to the reward page. Confirming there pays it and closes the box,
 * and closing runs the callback given to showWith.
 */
import { minutesText, twoDigits } from '#kit/words/clock-text';
import { DIAMOND_FROM } from '../../platform/ad-positions';
import { numberToString } from '../../shell/number-text';
import { type Around, PageBase } from '../page-base';
import { main, moment, onDark, page, rays } from '../pieces';

/** The bar: where it begins, how fast it sinks in a second, how far it never falls, what a tap is worth. */
const bar = { start: 0.5, sink: 0.08, least: 0.05, tap: 0.06 };
/**
 * Filled or not, the box opens after this long.
 */
const SECONDS = 30;
/** From here on the countdown's pulse is felt. */
const HURRY = 10;

const box = page([
  ...rays,
  moment([
    { k: 'txt', text: '幸运倒计时', size: 40, ...onDark, box: { cx: 0, cy: -352 } },
    { k: 'num', id: 'LabelTime', size: 64, fill: '#ffe14a', box: { cx: 0, cy: -288 } },
    { k: 'img', id: 'ImgBonus', src: 's2/chest', ghost: true, box: { cx: 0, cy: -62, w: 300, h: 260 } },
    { k: 'img', id: 'ImgEnd', src: 's2/chest', ghost: true, hidden: true, box: { cx: 0, cy: -62, w: 300, h: 260 } },
    {
      k: 'img',
      src: 'ui/bar',
      ghost: true,
      box: { cx: 0, cy: 158, w: 440, h: 50 },
      kids: [
        { k: 'bar', id: 'ImgProgress', src: 'ui/fill-gold', box: { l: 6, r: 6, t: 6, b: 8 } },
        { k: 'num', id: 'LabelProgress', size: 30, box: { cx: 0, cy: -2 } },
      ],
    },
    { k: 'txt', text: '快速点击，奖励高！', size: 36, fill: '#ffe14a', box: { cx: 0, cy: 228 } },
  ]),
  main('ImgGet', 'gold', '点击领取'),
  { k: 'img', id: 'ImgFinger', src: 'ui/hand', ghost: true, box: { cx: 130, b: 90, w: 90, h: 90 } },
]);

/** One of the two is 0. */
interface Prize {
  /**
   * A prize in coins leaves diamonds at 0, and the other way round, so their sum is the amount
   * won.
   */
  readonly coins: number;
  readonly diamonds: number;
}

/** A box that opens for quick fingers, before a result or an air gift. */
export class PageLuckyBonus extends PageBase<typeof box> {
  private progressValue = bar.start;
  private time = 0;
  private onFinish: (() => void) | undefined;

  constructor(game: Around) {
    super(game, box);
    this.parts.ImgGet.onTap(() => this.progressGo());
  }

  /** `_from` is 0 before an air gift and 1 before a battle's result; what waits behind the box opens once it closes. */
  showWith(_from: 0 | 1, onFinish: () => void): void {
    // Kept until onDisable, which calls it after the box has closed.
    this.onFinish = onFinish;
    this.show();
  }

  override onEnable(): void {
    const { parts, engine } = this;
    // The same page is shown again and again, so time, bar and parts all go back to their start
    // here.
    this.time = 0;
    this.setProgress(bar.start);
    for (const part of [parts.ImgGet, parts.ImgFinger, parts.ImgBonus]) part.visible = true;
    parts.ImgEnd.visible = false;
    engine.timers.everySteps(this, 1, () => this.progressUpdate(engine.lastMs / 1000), { name: 'bar' });
    // Draws bar and clock once without time passing, so nothing old is seen before the first step.
    this.progressUpdate(0);
  }

  override onDisable(): void {
    const { onFinish } = this;
    // Cleared before the call, so it runs once, and a callback that opens the box again doesn't
    // lose its new one.
    this.onFinish = undefined;
    onFinish?.();
  }

  setProgress(value: number): void {
    this.progressValue = value;
    this.parts.ImgProgress.value = value;
    this.parts.LabelProgress.text = `${Math.round(100 * value)}%`;
  }

  private progressUpdate(dt: number): void {
    const { parts } = this;
    this.time += dt;
    // A second without taps takes the bar from 0.5 to 0.42; it never drops below 0.05.
    this.setProgress(Math.min(1, Math.max(bar.least, this.progressValue - bar.sink * dt)));
    parts.ImgFinger.scale.set(1 + 0.15 * Math.sin(8 * this.time));
    // Measured from the resting place, so the bobbing can't add up and carry the chest away.
    parts.ImgBonus.y = parts.ImgBonus.rest.y + 5 * Math.sin(3 * this.time);
    const left = Math.max(0, SECONDS - this.time);
    // The second part is hundredths: with 7.25 s left it reads 25.
    parts.LabelTime.text = `${minutesText(left)}:${twoDigits(Math.floor((left % 1) * 100))}`;
    // Until 10 s are left the sine gets 0 and the scale stays 1, so the pulse begins without a
    // jump.
    parts.LabelTime.scale.set(1 + 0.04 * Math.sin(10 * Math.max(0, HURRY - left)));
    // Slow fingers get it, too.
    if (left === 0) this.finish();
  }

  private progressGo(): void {
    // finish sets the bar to 1, so taps after that can't draw a second prize.
    if (this.progressValue >= 1) return;
    this.setProgress(Math.min(1, this.progressValue + bar.tap));
    this.engine.motion.play('count', { number: this.parts.ImgBonus });
    // Sums of 0.06 aren't exact in floating point, so a bar that is a hair short counts as full.
    if (this.progressValue >= 1 - 1e-9) this.finish();
  }

  /** The box bursts and shows what was in it. */
  private finish(): void {
    const { parts, engine } = this;
    // Without this the next step would sink the bar again, or finish a second time once the time
    // is up.
    engine.timers.clear(this, 'bar');
    this.setProgress(1);
    for (const part of [parts.ImgGet, parts.ImgFinger, parts.ImgBonus]) part.visible = false;
    const prize = this.draw();
    // Noted before the burst, so the prize is on record although the player has yet to confirm it.
    this.game.playerData.owed.keep('luckyBox', prize);
    const burst = parts.ImgEnd;
    burst.visible = true;
    // The last opening left the chest faded out and three times as large.
    burst.alpha = 1;
    burst.scale.set(1);
    engine.tweens.to(burst.scale, { x: 3, y: 3 }, 1000, { owner: burst });
    engine.tweens.to(burst, { alpha: 0 }, 1000, { done: () => this.givePrize(prize) });
  }

  private draw(): Prize {
    const { playerData, tables, engine } = this.game;
    // An even chance between coins and diamonds.
    const isCoins = engine.random() < 0.5;
    return {
      coins: isCoins ? 300 * playerData.offlineCarsProfit(true) : 0,
      diamonds: isCoins ? 0 : tables.gun.GetFreeDiamondByCarLvMax(),
    };
  }

  private givePrize({ coins, diamonds }: Prize): void {
    const { playerData, pages } = this.game;
    // Runs when the reward page calls it. The debt is settled in the same go as the payment, so
    // the prize isn't paid twice.
    const take = (): void => {
      playerData.owed.settle('luckyBox');
      if (coins > 0) playerData.addCoinNum(coins);
      else playerData.addDiamondNum(diamonds, DIAMOND_FROM.luckyBox);
      this.hide();
    };
    const icon = coins > 0 ? 's2/SomeCoin' : 's2/SomeDiamond';
    pages.page('PageRewardItem').showWith(`×${numberToString(coins + diamonds)}`, icon, take, '打开幸运宝箱');
  }
}
