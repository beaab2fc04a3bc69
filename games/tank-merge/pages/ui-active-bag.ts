/*
 * Offers two gift bags on one page: both can be had for a video, and the second one also for
 * nothing once its waiting time is over. Small helpers build the layout, and the ids given to them
 * become the parts that the page addresses. The page keeps no copy of what was taken. It reads
 * `gifts` and `ads` afresh in every update and derives from them what is visible, so the reward
 * methods need no redraw of their own. They ask `gifts` for the bag first and announce what came
 * of it through UIAlert.
 */
import { component } from '#engine/layout/component';
import type { Node } from '#engine/layout/layout';
import { GUtil } from '../shell/g-util';
import { beat, fill, good, out, page, panel, print, smallGreen, smallVideo } from './pieces';
import { type Pages, UIBase } from './ui-base';

/** All ways to a bag share one place. */
const action = { r: 28, t: 152, w: 310, h: 108 } as const;

/** A bag, what is in it, and how to get it. */
const bag = <const K extends readonly Node[]>(t: number, picture: string, text: string, kids: K) =>
  ({
    k: 'img',
    src: 'ui/row',
    box: { l: 42, r: 42, t, h: 300 },
    kids: [
      { k: 'img', src: picture, ghost: true, whole: 'foot', box: { l: 34, t: 20, w: 176, h: 188 } },
      { ...print, text, size: 25, wrap: true, align: 'left', box: { l: 226, r: 16, t: 18, h: 116 } },
      ...kids,
    ],
  }) as const;

/**
 * An icon and its number, spread into the kids of a bag. With l = 70 the icon covers 70 to 120 and
 * the number starts at 122. The id stays a literal type, so that `parts` knows it by name.
 */
const inside = <const I extends string>(id: I, icon: string, text: string, l: number) =>
  [
    { k: 'img', src: icon, ghost: true, box: { l, t: 222, w: 50, h: 50 } },
    { k: 'num', id, text, size: 30, align: 'left', box: { l: l + 52, t: 233, w: 70 } },
  ] as const;

/**
 * Takes the place of the buttons once a bag is gone. It runs from 166 to 246 and `action` from 152
 * to 260, so both have their middle at 206.
 */
const taken = <const I extends string>(id: I) =>
  ({ k: 'txt', id, text: '已领取', size: 50, align: 'center', ...good, box: { ...action, t: 166, h: 80 } }) as const;

const word = (text: string, fill: string = print.fill) => ({ ...print, text, size: 25, fill }) as const;

/**
 * The elite bag's video button sits 18 higher than `action` and ends at 242, which leaves room for
 * the countdown row at 246. The free button keeps the usual place, where it would touch that row,
 * but the two are never visible together.
 */
export class UIActiveBagSkin extends component({
  ...page([
    panel('panel', { title: '礼 包', guest: 'aubergine', height: 800 }, [
      {
        k: 'grp',
        design: [682, 800],
        box: fill,
        kids: [
          bag(70, 'gift/lucky-bag', '欢迎您首次进入坦克小队，我们为您准备了一份礼包，助您更容易的对抗僵尸哦~', [
            ...inside('boxes1', 'icon/crate', '×6', 70),
            taken('lIsGetLB'),
            smallVideo('btnLuckyBagVideo', '获得礼包', action),
          ]),
          bag(384, 'gift/elite-bag', '我们为您准备了一份神秘大礼，助您能更顺利的对抗僵尸', [
            ...inside('boxes2', 'icon/crate', '×6', 18),
            ...inside('stars', 'icon/diamond', '', 116),
            taken('iIsGetEB'),
            smallVideo('btnEliteBagVideo', '直接领取', { ...action, t: 134 }),
            smallGreen('btnEliteBagFree', '领取礼包', action),
            {
              k: 'row',
              id: 'gEliteFreeTime',
              gap: 4,
              ghost: true,
              box: { r: 18, t: 246, w: 330, h: 36 },
              kids: [
                word('在线'),
                { ...print, id: 'lEBTime', text: '00:00', size: 27 },
                word('后可以'),
                word('免费', '#d8322c'),
                word('领取'),
              ],
            },
          ]),
          { ...print, text: '更多神秘礼包准备中。', size: 28, box: { cx: 0, t: 706, w: 500 } },
        ],
      },
    ]),
    out('btnClose', '放弃礼包'),
  ]),
  moves: { callLucky: beat('btnLuckyBagVideo', 1.08), callElite: beat('btnEliteBagVideo', 1.08) },
}) {}

/** Bags that wait: one for ever, one each day. */
export class UIActiveBag extends UIBase<typeof UIActiveBagSkin> {
  /** The bag whose video was asked for last. */
  asked: 'lucky' | 'elite' = 'lucky';

  constructor(pages: Pages) {
    super(pages, UIActiveBagSkin, true);
    const { engine, parts } = this;
    // Not bound with BandVideo, which would set the visibility just once and from the ads alone.
    // Here it depends on the bags too, and UpdateView looks after it.
    this.BandTap(parts.btnLuckyBagVideo, () => {
      this.asked = 'lucky';
      this.watch(() => this.GetLuckyBagReward());
    });
    this.BandTap(parts.btnEliteBagVideo, () => {
      this.asked = 'elite';
      this.watch(() => this.GetEliteBagReward());
    });
    this.BandTap(parts.btnEliteBagFree, () => this.GetEliteBagReward());
    parts.callLucky.loop();
    parts.callElite.loop();
    this.UpdateView();
    // Keeps the countdown moving, and also brings the change of buttons after a bag was taken.
    engine.timers.everySteps(this, 1, () => this.UpdateView());
  }

  /** Play goes on meanwhile, and so does the time until the elite bag is free. */
  private UpdateView(): void {
    const { parts } = this;
    const { ads, gifts } = this.pages.game;
    const { hasElite, hasLucky, untilFree } = gifts;
    // With the elite bag still there and untilFree at 90, the countdown shows, and the video
    // button too if an ad can play. At 0 both give way to the free button. Once the bag is taken,
    // all three are hidden.
    const isEarly = hasElite && untilFree > 0;
    parts.btnLuckyBagVideo.visible = hasLucky && ads.canPlay;
    parts.lIsGetLB.visible = !hasLucky;
    parts.btnEliteBagVideo.visible = isEarly && ads.canPlay;
    parts.btnEliteBagFree.visible = hasElite && !isEarly;
    parts.gEliteFreeTime.visible = isEarly;
    parts.iIsGetEB.visible = !hasElite;
    parts.stars.text = hasElite ? `×${gifts.eliteStars}` : '';
    parts.lEBTime.text = GUtil.FormatTime_HHMMSS(untilFree);
    parts.btnClose.text = hasLucky || hasElite ? '放弃礼包' : '关闭';
  }

  private GetLuckyBagReward(): void {
    const { gifts, ui } = this.pages.game;
    if (gifts.takeLucky()) ui.UIAlert.Show('恭喜获得6个植物', 'page/crates', 0);
  }

  /** Two prizes, one after the other. */
  private GetEliteBagReward(): void {
    const { gifts, ui } = this.pages.game;
    // The video and the free button both end here. A result of 0 means that nothing was handed
    // out, so neither of the two messages may appear.
    const stars = gifts.takeElite();
    if (stars === 0) return;
    ui.UIAlert.Show('恭喜获得6个植物', 'page/crates', 0);
    ui.UIAlert.Show('恭喜获得钻石', 'page/diamonds', stars);
  }
}
