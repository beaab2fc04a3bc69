/*
 * Lets the player start automatic merging, either with a free use or for a video, and closes as
 * soon as one of them was taken. The constructor decides once which of the two buttons is shown.
 */
import { component } from '#engine/layout/component';
import { aboveMain, close, main, page, panel, print, video } from './pieces';
import { type Pages, UIBase } from './ui-base';

/** Plants that merge by themselves. */
export class UIAutoComposeSkin extends component(
  page([
    panel('gView', { title: '自动合成', guest: 'spinach', height: 400, foot: aboveMain }, [
      { k: 'img', src: 'page/merge', ghost: true, box: { cx: 0, t: 62, w: 210, h: 210 } },
      { ...print, text: '180秒内植物自动合并', size: 38, box: { cx: 0, t: 294, w: 560 } },
    ]),
    video('btnVideo', '免费获得时间x2', undefined, 42),
    main('btnStar1', 'gold', '免费'),
    close('btnClose'),
  ]),
) {}

/** The battle goes on behind it. */
export class UIAutoCompose extends UIBase<typeof UIAutoComposeSkin> {
  constructor(pages: Pages) {
    super(pages, UIAutoComposeSkin);
    const { parts } = this;
    const { buffs, data } = pages.game;
    this.BandVideo(parts.btnVideo, () => {
      buffs.mergeByVideo();
      this.CloseUI();
    });
    this.BandTap(parts.btnStar1, () => {
      buffs.mergeFree();
      this.CloseUI();
    });
    parts.btnStar1.visible = data.GetCompound() > 0;
    // Must follow BandVideo, which has set the visibility by whether an ad can play. If
    // GetCompound gives 1, the free button stands alone. If it gives 0, the video button stays as
    // BandVideo left it.
    parts.btnVideo.visible &&= !parts.btnStar1.visible;
    this.holdBack(parts.btnClose);
  }
}
