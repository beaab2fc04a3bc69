import { AD_POS, DIAMOND_FROM } from '../../platform/ad-positions';
import { numberToString } from '../../shell/number-text';
import type { Home } from './main-layout';
import type { Park } from './park';

/** The buy button: it offers one gun after another, and nods when the player can pay. */
export class RecommendedGun {
  private isBuyFingerPlaying = false;

  constructor(private readonly page: Home & { readonly park: Park }) {
    page.parts.ImgBuy.onTap(() => this.onClickBuyBtn());
    page.game.playerData.onCoinChange.push(() => this.refreshFinger());
    // A gun that came as a gift makes the next one of its kind dearer.
    page.game.playerData.onAddCar.push(() => this.RefreshRecommendCar(false));
  }

  /** Shows the gun and its price. A bought gun makes room for another offer. */
  RefreshRecommendCar(renew: boolean): void {
    const { parts, game } = this.page;
    const { playerData, tables } = game;
    if (renew) playerData.setRecommendCar(tables.gun.RandomOneBuyCar());
    const gun = tables.gun.getConfig(playerData.curRecommendCarId)!;
    const price = tables.gun.getPrice(gun.level);
    parts['ImgBuy/ImgCar'].src = gun.res;
    parts['ImgBuy/ImgMoney'].src = price.kind === 2 ? 'icon/diamond' : 'icon/coin';
    parts['ImgBuy/LabelPrice'].text = numberToString(price.price);
    this.refreshFinger();
  }

  onClickBuyBtn(): void {
    const { game, park, engine, parts } = this.page;
    const { playerData, tip } = game;
    const step = playerData.newbieGuideStep;
    if (step >= 1 && step <= 7 && playerData.carMaxLvl <= 1) return;
    const slot = playerData.getEmptyParkIdx();
    if (slot < 0) {
      tip.showTip('位置已满，请合成或回收枪');
      park.ShowImgDeleteTween();
      engine.motion.play('refuse', { button: parts.ImgBuy });
    } else if (this.pay() && playerData.AddCar(playerData.curRecommendCarId, slot)) {
      this.RefreshRecommendCar(true);
      engine.motion.play('pop', { thing: parts['ImgBuy/ImgCar'] });
      playerData.playSound('buycar', true);
    }
    if (step === 8) this.guideToMerge();
  }

  stopBuyFingerTipAnimate(): void {
    if (!this.isBuyFingerPlaying) return;
    this.isBuyFingerPlaying = false;
    const finger = this.page.parts['ImgBuy/ImgFinger'];
    finger.visible = false;
    this.page.engine.tweens.clear(finger);
  }

  private pay(): boolean {
    const { playerData, tables } = this.page.game;
    const { kind, price } = tables.gun.getPrice(playerData.curRecommendCarId);
    // The lesson must go on: a player who lacks the coins for the second gun gets them.
    const missing = playerData.newbieGuideStep === 8 && kind === 1 ? price - playerData.coinNum : 0;
    if (missing > 0) playerData.addCoinNum(missing, false);
    return playerData.payForGun(playerData.curRecommendCarId, DIAMOND_FROM.mainBuy, AD_POS.mainBuyLacksMoney);
  }

  private guideToMerge(): void {
    const { playerData, guide } = this.page.game;
    playerData.newbieGuideStep = 9;
    guide.clearGuideMask();
    guide.showLater('merge', this.page.parts.ImgP1, this.page.parts.ImgP2);
  }

  /** The player has the coins for the gun on offer. */
  get canPay(): boolean {
    const { playerData, tables } = this.page.game;
    return playerData.coinNum >= tables.gun.getPrice(playerData.curRecommendCarId).price;
  }

  private refreshFinger(): void {
    const { playerData } = this.page.game;
    if (!this.page.visible || playerData.curRecommendCarId <= 0) return;
    if (this.canPay && playerData.newbieGuideStep <= 0) this.playBuyFingerTipAnimate();
    else this.stopBuyFingerTipAnimate();
  }

  private playBuyFingerTipAnimate(): void {
    if (this.isBuyFingerPlaying) return;
    this.isBuyFingerPlaying = true;
    const finger = this.page.parts['ImgBuy/ImgFinger'];
    const { tweens } = this.page.engine;
    finger.visible = true;
    finger.alpha = 0.5;
    finger.scale.set(1);
    tweens.swing(finger, [{ alpha: 0 }, { alpha: 0.5 }], 800);
    tweens.breathe(finger, [1.1, 1], 800);
  }
}
