/*
 * Sells diamonds for videos, as long as `offers` still has a next portion. An undefined `diamonds`
 * means that none is left, and the page then swaps the heap for a notice. The view is derived anew
 * on opening, after each reward and once a second, so that an offer that returns shows up by
 * itself.
 */
import { component } from '#engine/layout/component';
import { aboveMain, amount, close, fill, page, panel, paper, video } from './pieces';
import { type Pages, UIBase } from './ui-base';

/** Diamonds for videos. Below the heap stands what the next one brings. */
export class UIBuyDiamondSkin extends component(
  page([
    panel('gView', { title: '钻 石', guest: 'lotus', height: 400, foot: aboveMain }, [
      {
        k: 'grp',
        id: 'gHasCount',
        ghost: true,
        box: fill,
        kids: [
          { k: 'img', src: 'icon/diamonds', whole: 'middle', large: /diamonds/, box: { l: 70, t: 92, w: 230, h: 230 } },
          amount('lStarNum', '', { r: 56, t: 164, w: 270, h: 96 }),
        ],
      },
      {
        k: 'grp',
        id: 'gNoCount',
        ghost: true,
        hidden: true,
        box: fill,
        kids: [
          {
            k: 'img',
            src: 'icon/diamonds',
            whole: 'middle',
            large: /diamonds/,
            alpha: 0.35,
            box: { cx: 0, t: 74, w: 170, h: 170 },
          },
          { k: 'txt', text: '今日购买次数已用完', size: 46, ...paper, box: { cx: 0, t: 268, w: 540 } },
        ],
      },
    ]),
    video('btnVideo', '领取(0/10)'),
    close('btnClose'),
  ]),
) {}

export class UIBuyDiamond extends UIBase<typeof UIBuyDiamondSkin> {
  constructor(pages: Pages) {
    super(pages, UIBuyDiamondSkin, true);
    const { parts } = this;
    const { offers, ui } = pages.game;
    // Bound without BandVideo, since the button must also vanish when no portion is left, and
    // UpdateView sets that.
    this.BandTap(parts.btnVideo, () => {
      // The portion is fetched at the tap and kept for the callback. What is paid and what the
      // message names thus come from the same offer, even if `offers` has moved on during the
      // video.
      const { diamonds } = offers;
      if (!diamonds) return;
      this.watch(() => {
        offers.payDiamonds(diamonds.stars);
        ui.UIPopDialog.ShowOKOnly(`获得${diamonds.stars}钻石`, 'icon/diamonds');
        // The reward may arrive after the page was closed. It is paid all the same, but there is
        // no view left to refresh.
        if (this.isOpen) this.UpdateView();
      });
    });
    this.UpdateView();
    // Midnight may pass.
    this.engine.timers.every(this, 1000, () => this.UpdateView());
  }

  private UpdateView(): void {
    const { parts } = this;
    const { ads, offers } = this.pages.game;
    const { diamonds } = offers;
    parts.gHasCount.visible = diamonds !== undefined;
    parts.gNoCount.visible = !diamonds;
    parts.btnVideo.visible = diamonds !== undefined && ads.canPlay;
    // Below this line a portion exists. The texts keep their old values otherwise, which does not
    // show, as their parts are hidden.
    if (!diamonds) return;
    parts.lStarNum.text = `+ ${diamonds.stars}`;
    // With 3 of 10 videos seen, the button reads 领取(3/10).
    parts.btnVideo.text = `领取(${diamonds.seen}/${diamonds.count})`;
  }
}
