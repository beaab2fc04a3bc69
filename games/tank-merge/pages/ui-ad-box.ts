/*
 * Offers more boxes for a video, with a plain way out that appears late. What the video brings is
 * decided by the caller, who passes it in as `onVideo`.
 */
import { component } from '#engine/layout/component';
import { aboveMain, amount, beat, out, page, panel, video } from './pieces';
import { type Pages, UIBase } from './ui-base';

const OUT_AFTER_MS = 3000;

/** Behind one box wait six more. */
export class UIADBoxSkin extends component({
  ...page([
    panel('gView', { title: '幸运宝箱x6', guest: 'watermelon', height: 420, foot: aboveMain }, [
      { k: 'img', src: 'page/crates', ghost: true, whole: 'foot', box: { cx: 0, t: 62, w: 320, h: 210 } },
      amount('count', '×6', { cx: 0, t: 284, w: 240, h: 84 }),
    ]),
    video('btnVideo', '免费领取'),
    out('btnCancel', '继续'),
  ]),
  moves: { call: beat('btnVideo') },
}) {}

/** The box that was opened belongs to the player in any case. */
export class UIADBox extends UIBase<typeof UIADBoxSkin> {
  constructor(pages: Pages, onVideo: () => void) {
    super(pages, UIADBoxSkin);
    const { parts } = this;
    // The page closes first and `onVideo` runs after that.
    this.BandVideo(parts.btnVideo, this.leaving(onVideo));
    this.BandTap(parts.btnCancel, () => this.CloseUI());
    this.holdBack(parts.btnCancel, OUT_AFTER_MS);
    // BandVideo has set the visibility by now, so the button beats just where a video can be
    // played.
    if (parts.btnVideo.visible) parts.call.loop();
  }
}
