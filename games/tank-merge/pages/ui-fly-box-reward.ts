/*
 * Offers what the flying box held, either boxes or a bonus, for a video or for diamonds. The kind
 * is fixed when the page is made, while the way to pay can be switched. Both ways lead to the same
 * reward function, which also closes the page. The visibility of the video button doubles as the
 * state of the switch, so there is no field to keep in step with it.
 */
import { component } from '#engine/layout/component';
import { glow } from '#kit/moments/glow';
import { aboveMain, amount, close, fill, forDiamonds, mainBox, page, panel, print, video } from './pieces';
import { type Pages, UIBase } from './ui-base';

/**
 * One of two pictures with a count that lie in the same place. Both start hidden, and the
 * constructor shows the one for its kind.
 */
const prize = <const I extends string, const C extends string>(id: I, count: C, picture: string, text: string) =>
  ({
    k: 'grp',
    id,
    ghost: true,
    hidden: true,
    box: fill,
    kids: [
      { k: 'img', src: picture, whole: 'foot', box: { cx: 0, t: 76, w: 340, h: 220 } },
      amount(count, text, { cx: 0, t: 306, w: 240, h: 84 }),
    ],
  }) as const;

/** Six boxes, or a minute in which sunshine counts five times. */
export class UIFlyBoxRewardSkin extends component(
  page([
    panel('gView', { title: '飞行宝箱', guest: 'bamboo', height: 520, foot: aboveMain }, [
      { k: 'img', id: 'light', src: 'ui/rays', ghost: true, alpha: 0.9, box: { cx: 0, t: 20, w: 400, h: 400 } },
      prize('boxReward', 'boxCount', 'page/crates', '×6'),
      prize('buffReward', 'buffCount', 'page/suns', '×5'),
      {
        k: 'btn',
        id: 'toggle',
        hidden: true,
        box: { cx: 0, t: 406, w: 500, h: 84 },
        kids: [
          { k: 'img', id: 'imgChecked', src: 'ui/toggle-on', ghost: true, box: { l: 0, cy: 0, w: 124, h: 62 } },
          {
            ...print,
            id: 'toggleText',
            text: '观看激励视频领取',
            size: 34,
            align: 'left',
            box: { l: 142, r: 0, cy: 0 },
          },
        ],
      },
    ]),
    video('btnVideo', '免费开启'),
    forDiamonds('btnStar', '钻石开启', '', mainBox()),
    close('btnClose'),
  ]),
) {}

/** The flying box was hit. A switch decides what its one button asks for: a video or diamonds. */
export class UIFlyBoxReward extends UIBase<typeof UIFlyBoxRewardSkin> {
  constructor(pages: Pages, kind: 'boxes' | 'buff') {
    super(pages, UIFlyBoxRewardSkin);
    const { parts } = this;
    const { ads, buffs, data, field, offers } = pages.game;
    const cost = data.GetAutoComposeCostStar();
    // Hands out the reward without asking whether it was paid for. Its callers see to that.
    const GetReward = (): void => {
      if (kind === 'boxes') field.boxes.addForVideo();
      else buffs.fivefold();
      this.CloseUI();
    };
    parts.boxReward.visible = kind === 'boxes';
    parts.buffReward.visible = kind === 'buff';
    parts.price.text = String(cost);
    this.BandVideo(parts.btnVideo, GetReward);
    // The diamonds go first. If they do not suffice, the reward is skipped and the page stays open
    // for another choice.
    this.BandTap(parts.btnStar, () => offers.payWithStars(cost) && GetReward());
    // Turns the switch to the opposite of what is shown now. It shares the tap lock with the
    // buttons, so a tap on one of them within the next 200 ms is ignored.
    this.BandTap(parts.toggle, () => this.choose(!parts.btnVideo.visible));
    // Without videos there is nothing to choose.
    parts.toggle.visible = ads.canPlay;
    // Comes after BandVideo, whose visibility it replaces. If an ad can play, the page starts with
    // the video. If not, the diamond button stands there alone and the switch is hidden.
    this.choose(ads.canPlay);
    this.holdBack(parts.btnClose);
    glow(this, parts.light);
  }

  /**
   * Keeps one rule: of the two buttons exactly one is visible, and the picture of the switch
   * agrees with it.
   */
  private choose(isVideo: boolean): void {
    const { parts } = this;
    parts.imgChecked.src = isVideo ? 'ui/toggle-on' : 'ui/toggle-off';
    parts.btnVideo.visible = isVideo;
    parts.btnStar.visible = !isVideo;
  }
}
