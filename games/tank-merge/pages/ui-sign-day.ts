/*
 * Offers one gift a day out of a row of seven, plain or doubled by a video. The skin builds seven
 * plates whose part ids end in the day's number, and the page reaches them through those ids. An
 * offer is fetched when the page is built, and both buttons claim through it. UpdateView runs at
 * the start, after a claim and once a second; it redraws plates and buttons from the player's data
 * and fetches a fresh offer when a new day begins while the window is open.
 */
import { component } from '#engine/layout/component';
import type { Box } from '#engine/layout/layout';
import { GUtil } from '../shell/g-util';
import { aboveMain, beat, close, fill, frame, out, page, panel, paper, video } from './pieces';
import { type Pages, UIBase } from './ui-base';

/**
 * Literal numbers rather than plain number, so that a template such as `lDay${number}` is checked
 * against the ids in the skin.
 */
type Day = 1 | 2 | 3 | 4 | 5 | 6 | 7;
const NAMES = ['第一天', '第二天', '第三天', '第四天', '第五天', '第六天', '第七天'] as const;
const TWICE = 2;
/** Beside the way out that takes the plain gift. */
const CLOSE_X = 268;

/** Whole hours stand in the picture, so it has the plate for itself. */
const giftBox = (icon: string): Box =>
  icon === 'icon/sun-hours' || icon === 'icon/sun-day'
    ? { cx: 0, t: 54, w: 112, h: 112 }
    : { cx: 0, t: 46, w: 84, h: 84 };

/** A plate, the gift, how much of it, and what covers a day that is over. */
const day = <const D extends Day>(number: D, icon: string, box: Box) => {
  // The seventh plate spans the whole width, so its gift stands left of the middle with a larger
  // number to the right, instead of one above the other.
  const isLast = number === 7;
  return {
    k: 'img',
    src: isLast ? 'ui/cell-gold' : 'ui/cell-teal',
    box,
    kids: [
      { k: 'img', id: `check${number}`, src: 'ui/cell-now', hidden: true, box: { l: -7, r: -7, t: -7, b: -7 } },
      { k: 'txt', text: NAMES[number - 1]!, size: 30, ...paper, box: { cx: 0, t: 15, w: 170 } },
      {
        k: 'img',
        src: icon,
        whole: 'middle',
        box: isLast ? { cx: -70, t: 56, w: 104, h: 104 } : giftBox(icon),
      },
      {
        k: 'num',
        id: `lDay${number}`,
        size: isLast ? 58 : 38,
        align: 'center',
        box: isLast ? { cx: 66, t: 74, w: 200 } : { cx: 0, b: 17, w: 170 },
      },
      {
        k: 'img',
        id: `imgH${number}`,
        src: 'ui/cell-past',
        hidden: true,
        box: fill,
        kids: [{ k: 'img', src: 'icon/check', box: { cx: 0, cy: 4, w: 84, h: 84 } }],
      },
    ],
  } as const;
};

/**
 * Columns run from 0 to 2 and lines from 0 to 1, with gaps of 7 and 8 between plates. Day 6 is
 * cell(2, 1): l = 46 + 398 = 444, t = 78 + 194 = 272. Day 7 continues the pattern at t = 78 + 388
 * = 466.
 */
const cell = (column: number, line: number): Box => ({ l: 46 + column * 199, t: 78 + line * 194, w: 192, h: 186 });

/** Seven days; the one to be taken shines. */
export class UISignDaySkin extends component({
  ...page([
    panel('panel', { title: '签 到', guest: 'pineapple', height: 692, foot: aboveMain - 6 }, [
      day(1, 'icon/suns', cell(0, 0)),
      day(2, 'icon/diamonds', cell(1, 0)),
      day(3, 'icon/crate', cell(2, 0)),
      day(4, 'icon/sun-hours', cell(0, 1)),
      day(5, 'icon/crate', cell(1, 1)),
      day(6, 'icon/sun-day', cell(2, 1)),
      day(7, 'icon/diamonds', { l: 46, r: 46, t: 466, h: 186 }),
    ]),
    {
      k: 'grp',
      id: 'gCanSign',
      box: { l: 0, r: 0, b: 0, h: frame.main + 90 },
      kids: [video('btnVideo', '双倍领取'), out('btnFree', '领取')],
    },
    {
      k: 'txt',
      id: 'gSigned',
      text: '今日已领取\n请明日再来',
      size: 46,
      hidden: true,
      box: { cx: 0, b: frame.main - 70, w: 600, h: 130 },
    },
    { ...close('btnClose'), box: { ...close('btnClose').box, cx: CLOSE_X } },
  ]),
  moves: { call: beat('btnVideo') },
}) {}

/** A gift for each day on which the player comes. */
export class UISignDay extends UIBase<typeof UISignDaySkin> {
  /**
   * Set right after super returns, so this.pages has to be in place by then. UpdateView replaces
   * it when a new day comes.
   */
  private take = this.pages.game.returns.day.offer();

  constructor(pages: Pages) {
    super(pages, UISignDaySkin, true);
    const { parts } = this;
    // The handler reads this.take when it runs, not when it is built, so it claims through the
    // newest offer.
    const claim = (times: number) => (): void => {
      // An empty result means that nothing was paid: the view is still brought up to date, but no
      // message appears.
      const paid = this.take(times, this.pour());
      // A video may end after the window was closed; the view is then left alone, while the
      // message below still comes.
      if (this.isOpen) this.UpdateView();
      if (!paid) return;
      // The message counts what was really due, not what was asked for: a count of 50 with due 2
      // reads 100.
      const [{ desc, picture, count }, due] = paid;
      pages.game.ui.UIAlert.Show(desc, picture, count * due);
    };
    this.BandVideo(parts.btnVideo, claim(TWICE));
    this.BandTap(parts.btnFree, claim(1));
    if (parts.btnVideo.visible) parts.call.loop();
    this.UpdateView();
    // Midnight may pass.
    this.engine.timers.every(this, 1000, () => this.UpdateView());
  }

  private UpdateView(): void {
    const { parts } = this;
    const { data, returns } = this.pages.game;
    const { signDay } = data.role;
    const canSign = data.CanSign();
    // It was left open, and a new day has come.
    if (canSign && parts.gSigned.visible) this.take = returns.day.offer();
    for (const [index, { kind, count }] of returns.days.entries()) {
      // The cast holds for up to seven entries; an eighth would find no parts in the skin.
      const number = (index + 1) as Day;
      // For whole hours the picture says it.
      parts[`lDay${number}`].text = kind === 'money' && index > 0 ? '' : `×${GUtil.BigNumber(count)}`;
      // signDay is the number of gifts taken. At 2, days 1 and 2 are covered, and day 3 shines if
      // it can be claimed now. At 7 all are covered and none shines.
      parts[`imgH${number}`].visible = signDay > index;
      parts[`check${number}`].visible = signDay === index && canSign;
    }
    parts.gCanSign.visible = canSign;
    // Also the memory for the next call: the test for a new day above reads this before it is
    // overwritten. It starts hidden, so the first call keeps the offer made at the start.
    parts.gSigned.visible = !canSign;
    // Moves aside while the plain gift's button is there, and back to its usual box once that is
    // gone.
    parts.btnClose.moveTo(canSign ? { ...close('').box, cx: CLOSE_X } : close('').box);
  }
}
