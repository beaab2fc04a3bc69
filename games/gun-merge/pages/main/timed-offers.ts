/*
 * Runs the two offers that depend on a clock: double time and the free gift. The player's data
 * reports the remaining seconds of both, and each report sets the label and the movement of its
 * button; double time also switches the rain of coins. Reports are ignored while the page is
 * hidden, so `open` passes the current values through the same two methods.
 */
import { minutesText } from '#kit/words/clock-text';
import { AD_POS } from '../../platform/ad-positions';
import { MAX_FREE_DIAMOND_CNT } from '../../player/money';
import { Pulse, Rocking } from '../restless';
import { CoinRain } from './coin-rain';
import { giftPlace, type Home } from './main-layout';

/** Double time asks for attention while this many seconds or fewer are left. */
const SOON_OVER = 300;
/** Seconds from one free gift to the next. */
const GIFT_WAIT = 30;

/** Double time with its coins that rain, and the gift that is ready every half minute. */
export class TimedOffers {
  private readonly doublePulse: Pulse;
  private readonly giftPulse: Pulse;
  private readonly freeTag: Rocking;
  readonly rain: CoinRain;

  constructor(private readonly page: Home) {
    const { parts, engine, game } = page;
    this.doublePulse = new Pulse(engine, parts.ImgDouble);
    this.doublePulse.size = 1.1;
    this.giftPulse = new Pulse(engine, parts.ImgGetFree);
    this.freeTag = new Rocking(engine, parts['ImgDouble/ImgFree']);
    this.rain = new CoinRain(engine);
    parts.ImgDouble.onTap(() => game.pages.showPage('PageDoubleProfit'));
    parts.ImgGetFree.onTap(() => this.onClickOpenGetFree());
    // Called once here and then at every change of the stage's size, since the place depends on
    // its height.
    const placeGift = (): void => parts.ImgGetFree.moveTo(giftPlace(engine.stage.height));
    engine.stage.resized.on(this, placeGift);
    placeGift();
    game.playerData.onDoubleRemainTimeChange.push((seconds) => this.onDoubleRemainTimeChange(seconds));
    game.playerData.ongetFreeTimeChange.push((seconds) => this.onGetFreeTimeChange(seconds));
  }

  open(): void {
    const { playerData } = this.page.game;
    this.refreshFreeUse();
    this.onDoubleRemainTimeChange(playerData.doubleRemainTime);
    this.onGetFreeTimeChange(playerData.timeGetFree);
  }

  /**
   * A report that comes later can't start the rain again, because the handler returns while the
   * page is hidden.
   */
  close(): void {
    this.rain.on = false;
    this.freeTag.on = false;
  }

  /** Whether today's free double time is still there. */
  refreshFreeUse(): void {
    const isFree = this.page.game.playerData.doubleTimeFreeCnt > 0;
    this.page.parts['ImgDouble/ImgFree'].visible = isFree;
    this.freeTag.on = isFree;
  }

  private onDoubleRemainTimeChange(seconds: number): void {
    if (!this.page.visible) return;
    this.page.parts['ImgDouble/remainTime'].text = seconds > 0 ? this.page.game.playerData.doubleTimeText() : '×2';
    // Still on at 0, when double time is over and the label reads ×2. At 301 seconds the button
    // rests, at 300 it moves.
    this.doublePulse.on = seconds <= SOON_OVER;
    this.rain.on = seconds > 0;
  }

  private onGetFreeTimeChange(seconds: number): void {
    if (!this.page.visible) return;
    const ready = seconds <= 0;
    this.page.parts['ImgGetFree/txtTime'].text = ready ? '领取福利' : minutesText(seconds);
    // Only ever switched on here. It goes out when the gift is taken.
    if (ready) this.page.parts['ImgGetFree/ImgRedPoint'].visible = true;
    this.giftPulse.on = ready;
  }

  private onClickOpenGetFree(): void {
    const { game, parts } = this.page;
    const { playerData, tip } = game;
    if (playerData.timeGetFree > 0) {
      tip.showTip('福利礼包正在途中~');
      return;
    }
    // Drawn once per tap and kept, so that the callback counts the same kind that was offered.
    // Once today's diamonds have reached their limit it is coins, whatever the draw says.
    const inCoins = game.engine.random() > 0.5 || playerData.todayGetFreeDiamondCnt >= MAX_FREE_DIAMOND_CNT;
    playerData.offerFree(inCoins ? 'coins' : 'diamonds', AD_POS.freeGift, () => {
      if (!inCoins) playerData.countFreeDiamondGift();
      // The wait begins in the callback. Until that runs, the gift stays ready and can be tapped
      // again.
      playerData.timeGetFree = GIFT_WAIT;
      parts['ImgGetFree/ImgRedPoint'].visible = false;
    });
  }
}
