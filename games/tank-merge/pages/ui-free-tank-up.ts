/*
 * Shows two plant levels side by side with an arrow between them and offers the second for a
 * video. The page grants nothing itself: the caller passes both levels and two callbacks, and the
 * outcome travels back through exactly those. The constructor does all the wiring, so the page
 * keeps no state of its own.
 */
import { component } from '#engine/layout/component';
import { aboveMain, close, page, panel, plantBox, print, video } from './pieces';
import { portrait } from './portrait';
import { type Pages, UIBase } from './ui-base';

/** The plant just bought could be a better one. */
export class UIFreeTankUpSkin extends component(
  page([
    panel('gView', { title: '免费升级', guest: 'pumpkin', height: 440, foot: aboveMain }, [
      { ...print, text: '是否免费升级植物？', size: 34, box: { cx: 0, t: 78, w: 540 } },
      plantBox('gTank0', { l: 62, t: 154 }),
      { k: 'img', src: 'icon/arrow', ghost: true, box: { cx: 0, t: 208, w: 100, h: 100 } },
      plantBox('gTank1', { r: 62, t: 154 }),
    ]),
    video('btnVideo', '免费升级'),
    close('btnClose'),
  ]),
) {}

interface StepUp {
  readonly onSucc: () => void;
  readonly onFail: () => void;
  readonly clv: number;
  readonly nextlv: number;
}

/** The caller hears the answer once this is gone: a new plant has the stage for itself. */
export class UIFreeTankUp extends UIBase<typeof UIFreeTankUpSkin> {
  constructor(pages: Pages, { onSucc, onFail, clv, nextlv }: StepUp) {
    super(pages, UIFreeTankUpSkin, true);
    const { parts } = this;
    parts.gTank0.figure = portrait(this.engine, clv);
    parts.gTank1.figure = portrait(this.engine, nextlv);
    // leaving() wraps both answers, so neither callback is run directly by its button.
    this.BandVideo(parts.btnVideo, this.leaving(onSucc));
    this.BandTap(parts.btnClose, this.leaving(onFail));
    // Here the bare onFail is handed over, not the wrapped one that the close button uses.
    this.otherwise = onFail;
  }
}
