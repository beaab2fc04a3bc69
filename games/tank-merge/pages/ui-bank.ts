/*
 * Pays out the sunshine saved in the bank, once for diamonds or three times for a video. The sum
 * may still grow while the page is open, so the amount, the bar and the buttons are refreshed by a
 * timer.
 */
import { component } from '#engine/layout/component';
import { GUtil } from '../shell/g-util';
import { aboveMain, amount, close, page, pair, panel, wideBar } from './pieces';
import { type Pages, UIBase } from './ui-base';

const THREE = 3;

/** What zombies had to leave behind: the fuller, the better. */
export class UIBankSkin extends component(
  page([
    panel('gView', { title: '存钱罐', guest: 'tomato', height: 520, foot: aboveMain }, [
      { k: 'img', id: 'img', src: 'page/pig', ghost: true, box: { cx: 0, t: 56, w: 300, h: 240 } },
      amount('lMoney', '', { cx: 0, t: 294, w: 320, h: 84 }),
      { k: 'img', src: 'icon/sun', ghost: true, box: { cx: -150, t: 286, w: 100, h: 100 } },
      wideBar('slider_388', 400),
    ]),
    ...pair(['btnStar', '领取', ''], ['btnVideo', '三倍领取']),
    close('btnBack'),
  ]),
) {}

export class UIBank extends UIBase<typeof UIBankSkin> {
  /**
   * Whether a video could be played on opening. It is kept apart because `update` overwrites the
   * visibility of the button from which it was read.
   */
  private readonly hasVideos: boolean;

  constructor(pages: Pages) {
    super(pages, UIBankSkin, true);
    const { parts } = this;
    const { data, offers } = pages.game;
    const price = data.GetBankCostStar();
    const take = offers.bank.offer();
    parts.price.text = String(price);
    // Both ways end here, with `times` at 1 or 3. `pour` rings and gives the point from which the
    // payment starts.
    const pay = (times: number): void => {
      take(times, this.pour());
      this.CloseUI();
    };
    this.BandVideo(parts.btnVideo, () => pay(THREE));
    // The stars are charged first. If that fails, `pay` is not reached and the page stays open.
    this.BandTap(parts.btnStar, () => offers.payWithStars(price) && pay(1));
    this.hasVideos = parts.btnVideo.visible;
    // Has to run before `update`, which hides the video button for an empty bank as well. The star
    // button would then move to the middle and stay there.
    this.alone(parts.btnStar, parts.btnVideo);
    this.update();
    // Sunshine of the last zombies may still be on its way.
    this.engine.timers.everySteps(this, 1, () => this.update());
  }

  private update(): void {
    const { hasVideos, parts } = this;
    const { data, offers } = this.pages.game;
    const sum = offers.openBank();
    parts.lMoney.text = GUtil.BigNumber(sum);
    parts.slider_388.value = sum / data.GetBankMaxValue();
    parts.btnStar.visible = sum > 0;
    parts.btnVideo.visible = sum > 0 && hasVideos;
  }
}
