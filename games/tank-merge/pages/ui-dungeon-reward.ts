/*
 * Celebrates the won boss fights and pays their diamonds, once or, for a video, three times. The
 * page owns neither the payment nor the way back: `take` and `leave` come from the caller. Each
 * claim pays first and leaves afterwards.
 */
import { component } from '#engine/layout/component';
import { ease } from '#engine/time/tweens';
import { glow } from '#kit/moments/glow';
import type { Point } from '../shell/point';
import { amount, fill, moment, orange, out, page, video } from './pieces';
import { type Pages, UIBase } from './ui-base';

const THREE = 3;

/** All bosses have fallen. */
export class UIDungeonRewardSkin extends component({
  ...page([
    moment([
      { k: 'img', id: 'rays', src: 'ui/rays', box: { cx: 0, cy: 0, w: 1080, h: 1080 } },
      {
        k: 'grp',
        id: 'group',
        box: fill,
        kids: [
          { k: 'txt', text: '挑战成功！', size: 124, shine: orange, box: { cx: 0, t: 60, w: 690 } },
          { k: 'img', src: 'page/stand', box: { cx: 0, t: 490, w: 470, h: 176 } },
          { k: 'img', src: 'page/won', whole: 'foot', box: { cx: 0, t: 250, w: 400, h: 330 } },
          {
            ...amount('lMoney', '', { cx: 0, t: 700, w: 330, h: 104 }),
            kids: [
              { k: 'img', src: 'icon/diamond', box: { l: 26, cy: -2, w: 90, h: 90 } },
              { k: 'num', id: 'lMoney', size: 66, fill: '#ffe14a', align: 'center', box: { l: 116, r: 26, cy: -2 } },
            ],
          },
        ],
      },
    ]),
    video('btnVideo', '三倍领取'),
    out('btnOK', '领取'),
  ]),
  moves: {
    shake: [
      ['group', 'alpha', 0, 1, 0, 200, ease.linear],
      ['group', 'scale', 0, 1, 0, 1000, ease.elasticOut],
    ],
  },
}) {}

/** Its diamonds fly once the field is back. */
export class UIDungeonReward extends UIBase<typeof UIDungeonRewardSkin> {
  constructor(pages: Pages, stars: number, take: (times: number, from: Point) => void, leave: () => void) {
    super(pages, UIDungeonRewardSkin);
    const { parts } = this;
    // Makes the handler for a button: `claim(1)` pays the plain amount, `claim(THREE)` three times
    // as much.
    const claim = (times: number) => (): void => {
      take(times, this.pour());
      // A video may pay after the page has closed. The diamonds still count then, but leaving a
      // second time would disturb whatever is on the screen by now.
      if (this.isOpen) leave();
    };
    parts.lMoney.text = String(stars);
    // BandVideo sets the visibility of the button by the ads, so the check for zero stars has to
    // come after it.
    this.BandVideo(parts.btnVideo, claim(THREE));
    // Three times nothing is worth no video.
    if (stars === 0) parts.btnVideo.visible = false;
    this.BandTap(parts.btnOK, claim(1));
    // The tripled offer is seen alone for a while before the plain one appears beside it.
    this.holdBack(parts.btnOK);
    glow(this, parts.rays);
    parts.shake.play();
  }
}
