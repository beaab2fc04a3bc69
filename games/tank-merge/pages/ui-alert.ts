/*
 * Presents a single prize with a text, a picture and, if there is one, a number, and waits for the
 * player to confirm it. The constructor fills the parts before it starts the entrance animation,
 * and the button then runs the caller's action and closes the page.
 */
import { component } from '#engine/layout/component';
import { ease } from '#engine/time/tweens';
import { glow } from '#kit/moments/glow';
import { GUtil } from '../shell/g-util';
import { amount, main, moment, page } from './pieces';
import { type Pages, UIBase } from './ui-base';

/** Something that was won, on the turntable. */
export class UIAlertSkin extends component({
  ...page([
    moment([
      { k: 'img', id: 'effectPos', src: 'ui/rays', box: { cx: 0, cy: 20, w: 1080, h: 1080 } },
      { k: 'img', id: 'headBg', src: 'ui/ribbon', box: { cx: 0, t: 120, w: 640, h: 118 } },
      { k: 'txt', id: 'desc', size: 46, box: { cx: 0, t: 129, w: 440, h: 84 } },
      { k: 'img', src: 'page/stand', box: { cx: 0, t: 500, w: 470, h: 176 } },
      { k: 'img', id: 'flash', src: 'field/union', alpha: 0, box: { cx: 0, t: 130, w: 620, h: 620 } },
      { k: 'img', id: 'img', src: 'ui/none', whole: 'foot', box: { cx: 0, t: 290, w: 400, h: 300 } },
      { ...amount('num', '', { cx: 0, t: 700, w: 380, h: 104 }), id: 'counter' },
    ]),
    main('btnOK', 'green', '确定'),
  ]),
  moves: {
    anim1: [
      ['headBg', 'scale', 0, 1, 0, 400, ease.elasticOut],
      ['desc', 'alpha', 0, 1, 0, 400, ease.quadIn],
      ['img', 'scale', 0, 1, 400, 400, ease.elasticOut],
      ['btnOK', 'scale', 0, 1, 800, 400, ease.elasticOut],
      ['counter', 'alpha', 0, 1, 1200, 400, ease.quadIn],
      ['flash', 'alpha', 0, 1, 1200, 60, ease.linear],
      ['flash', 'scale', 0.3, 1, 1200, 340, ease.cubicOut],
      ['flash', 'alpha', 1, 0, 1440, 360, ease.linear],
    ],
  },
}) {}

/**
 * Numbers above this are shortened by BigNumber.
 */
const LARGE = 10000;

export class UIAlert extends UIBase<typeof UIAlertSkin> {
  constructor(pages: Pages, desc: string, img: string, num: number, onOk?: () => void) {
    super(pages, UIAlertSkin);
    const { parts } = this;
    parts.desc.text = desc;
    parts.img.src = img;
    // A prize without a number passes 0, which hides the whole counter and not just its text.
    parts.counter.visible = num !== 0;
    // 10000 is still written out as x10000, while 10001 goes through BigNumber. Smaller fractions
    // are cut off, so 12.7 becomes x12.
    parts.num.text = `x${num > LARGE ? GUtil.BigNumber(num) : Math.floor(num)}`;
    glow(this, parts.effectPos);
    // The ribbon and text come first, the picture at 400 ms, the button at 800, and the counter
    // together with the flash at 1200. The flash has faded at 1800.
    parts.anim1.play();
    this.BandTap(parts.btnOK, () => {
      // A page that closes with it goes while it still lies in the dark. Afterwards it would flash up.
      onOk?.();
      this.CloseUI();
    });
  }
}
