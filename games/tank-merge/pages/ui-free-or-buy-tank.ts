import { component } from '#engine/layout/component';
import { GUtil } from '../shell/g-util';
import { aboveMain, amount, close, page, pair, panel } from './pieces';
import { type Pages, UIBase } from './ui-base';

const TWICE = 2;

/** A plant is wanted and the purse is empty. */
export class UIFreeOrBuyTankSkin extends component(
  page([
    panel('gView', { title: '当前没有阳光', guest: 'persimmon', height: 400, foot: aboveMain }, [
      { k: 'img', src: 'page/suns', ghost: true, box: { l: 46, t: 106, w: 300, h: 204 } },
      amount('lMoney', '', { r: 52, t: 160, w: 270, h: 96 }),
    ]),
    ...pair(['btnStar', '钻石购买', ''], ['btnVideo', '双倍购买']),
    close('btnClose'),
  ]),
) {}

/** Sells the sunshine for one plant; a video brings twice as much. */
export class UIFreeOrBuyTank extends UIBase<typeof UIFreeOrBuyTankSkin> {
  constructor(pages: Pages, tankLv: number) {
    super(pages, UIFreeOrBuyTankSkin, true);
    const { parts } = this;
    const { ads, data, flights, offers, ui } = pages.game;
    const moneyCost = data.GetTankCost(tankLv);
    const cost = data.allSeeds.tanks[tankLv]!.priceStars;
    parts.lMoney.text = `×${GUtil.BigNumber(moneyCost)}`;
    parts.price.text = String(cost);
    const pay = (times: number): void => {
      flights.FlyMoneys(this.pour(), moneyCost * times);
      this.CloseUI();
    };
    parts.btnVideo.visible = ads.canPlay;
    this.BandTap(parts.btnVideo, () => {
      // One is on its way: a host may take a moment, and impatient taps cost none of the day's videos.
      if (ads._VideoADLock) return;
      if (offers.startSunVideo()) this.watch(() => pay(TWICE));
      else ui.UIPopTips.ShowTips('今日次数已用完');
    });
    this.BandTap(parts.btnStar, () => offers.payWithStars(cost) && pay(1));
    this.alone(parts.btnStar, parts.btnVideo);
  }
}
