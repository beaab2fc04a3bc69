/*
 * Offers a gift of six plants in exchange for a video. The skin supplies the layout and a pulse
 * for the video button; the page connects that button to the gift store and to the alert that
 * confirms the prize. Closing comes last in that chain, from the alert's own callback.
 */
import { component } from '#engine/layout/component';
import { aboveMain, amount, beat, out, page, panel, print, video } from './pieces';
import { type Pages, UIBase } from './ui-base';

/** Boxes after the first lessons. */
export class UILuckyBagSkin extends component({
  ...page([
    panel('bg', { title: '幸运礼包', guest: 'cabbage', height: 560, foot: aboveMain }, [
      {
        ...print,
        text: '恭喜您完成新手教程，我们为您准备了一份大礼，助您更容易的对抗僵尸',
        size: 32,
        wrap: true,
        box: { l: 54, r: 54, t: 74, h: 130 },
      },
      { k: 'img', src: 'gift/lucky-bag', ghost: true, whole: 'foot', box: { cx: -130, t: 222, w: 240, h: 268 } },
      { k: 'img', src: 'page/crates', ghost: true, whole: 'foot', box: { cx: 140, t: 230, w: 260, h: 160 } },
      amount('count', '×6', { cx: 140, t: 406, w: 220, h: 84 }),
    ]),
    video('btnVideo', '获得礼包'),
    out('btnClose', '放弃'),
  ]),
  moves: { btnVideoAnim: beat('btnVideo') },
}) {}

/** Offered once. Afterwards it lies among the gift bags. */
export class UILuckyBag extends UIBase<typeof UILuckyBagSkin> {
  constructor(pages: Pages) {
    super(pages, UILuckyBagSkin, true);
    const { parts } = this;
    const { gifts, ui } = pages.game;
    this.BandVideo(parts.btnVideo, () => {
      // When takeLucky() refuses, no alert appears and the page stays as it is.
      if (gifts.takeLucky()) ui.UIAlert.Show('恭喜获得6个植物', 'page/crates', 0, () => this.CloseUI());
    });
    // Checked once, while the page is built: a button that became visible later would not pulse.
    if (parts.btnVideo.visible) parts.btnVideoAnim.loop();
  }
}
