/*
 * Presents a diamond reward and lets the player take it once, or threefold after a video. Both
 * buttons run the same inner function with a different multiplier. The caller's take() does the
 * granting and reports the amount, which the closing dialog then repeats.
 */
import { component } from '#engine/layout/component';
import { glow } from '#kit/moments/glow';
import { amount, beat, moment, out, page, video } from './pieces';
import { type Pages, UIBase } from './ui-base';

const THREE = 3;

/** Diamonds for an achievement. */
export class UIPopRewardSkin extends component({
  ...page([
    moment([
      { k: 'img', id: 'rays', src: 'ui/rays', box: { cx: 0, cy: 20, w: 1080, h: 1080 } },
      { k: 'img', src: 'ui/ribbon', box: { cx: 0, t: 120, w: 640, h: 118 } },
      { k: 'txt', text: '获得了', size: 46, box: { cx: 0, t: 129, w: 440, h: 84 } },
      { k: 'img', src: 'page/stand', box: { cx: 0, t: 500, w: 470, h: 176 } },
      { k: 'img', src: 'icon/diamonds', whole: 'foot', large: /diamonds/, box: { cx: 0, t: 290, w: 400, h: 300 } },
      amount('rewardNum', '', { cx: 0, t: 700, w: 380, h: 104 }),
    ]),
    video('btnDoubleReward', '三倍领取'),
    out('btnGetReward', '领取'),
  ]),
  moves: { call: beat('btnDoubleReward') },
}) {}

/** Plain, or three times as many for a video. There is no other way out. */
export class UIPopReward extends UIBase<typeof UIPopRewardSkin> {
  /**
   * The reward is only for display; the sum paid is whatever take() returns. The multiplication is
   * left to take() as well, which receives 1 or 3.
   */
  constructor(pages: Pages, reward: number, take: (times: number) => number) {
    super(pages, UIPopRewardSkin);
    const { parts } = this;
    // Returns a handler instead of paying, so pay(1) can be bound without granting anything yet.
    const pay = (times: number) => (): void => {
      const stars = take(times);
      this.CloseUI();
      pages.game.audio.PlaySoundByName('coins', 1);
      // The page is closed by now, so the dialog does not open on top of it. A result of 0 still
      // closes the page and plays the coins, but names no sum.
      if (stars > 0) pages.game.ui.UIPopDialog.ShowOKOnly(`获得${stars}钻石`, 'icon/diamonds');
    };
    parts.rewardNum.text = `×${reward}`;
    this.BandVideo(parts.btnDoubleReward, pay(THREE));
    this.BandTap(parts.btnGetReward, pay(1));
    if (parts.btnDoubleReward.visible) parts.call.loop();
    glow(this, parts.rays);
  }
}
