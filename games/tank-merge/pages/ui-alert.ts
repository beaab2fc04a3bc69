import { component } from '#engine/layout/component';
import { glow } from '#kit/moments/glow';
import { amount, fill, frame, main } from './pieces';
import { type Pages, UIBase } from './ui-base';

/** What a wheel, a day or a task has brought. */
export class UIAlertSkin extends component({
  size: [frame.width, frame.height],
  root: [
    {
      k: 'grp',
      ghost: true,
      box: { l: 0, r: 0, t: 60, b: frame.main + 100 },
      kids: [
        {
          k: 'grp',
          design: [750, 850],
          box: fill,
          kids: [
            { k: 'img', id: 'light', src: 'ui/rays', box: { cx: 0, cy: 20, w: 1100, h: 1100 } },
            { k: 'img', src: 'ui/ribbon', box: { cx: 0, t: 120, w: 640, h: 118 } },
            { k: 'txt', id: 'desc', size: 50, box: { cx: 0, t: 129, w: 430, h: 84 } },
            { k: 'img', src: 'page/stand', box: { cx: 0, t: 500, w: 470, h: 176 } },
            { k: 'img', id: 'img', src: 'ui/none', whole: 'foot', box: { cx: 0, t: 290, w: 380, h: 290 } },
            { k: 'grp', id: 'gNum', box: fill, kids: [amount('num', '', { cx: 0, t: 700, w: 380, h: 104 })] },
          ],
        },
      ],
    },
    main('btnOK', 'gold', '确定'),
  ],
  moves: { come: [['img', 'scale', 0.3, 1, 0, 320, (way) => 1 + 2.7 * (way - 1) ** 3 + 1.7 * (way - 1) ** 2]] },
}) {}

export interface Won {
  readonly desc: string;
  readonly picture: string;
  /** As it is written; empty where the picture says it all. */
  readonly amount: string;
  readonly onOK?: () => void;
}

export class UIAlert extends UIBase<typeof UIAlertSkin> {
  constructor(pages: Pages, { desc, picture, amount, onOK }: Won) {
    super(pages, UIAlertSkin);
    const { parts } = this;
    parts.desc.text = desc;
    parts.img.src = picture;
    parts.num.text = amount;
    parts.gNum.visible = amount !== '';
    parts.come.play();
    glow(this, parts.light);
    pages.game.audio.PlaySoundByName('points4_m4a', 1);
    this.BandTap(parts.btnOK, () => {
      this.CloseUI();
      onOK?.();
    });
  }
}
