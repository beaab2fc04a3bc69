import { component } from '#engine/layout/component';
import { glow } from '#kit/moments/glow';
import { turnWheel } from '#kit/moments/turn-wheel';
import { beat, close, frame, main, page, video } from './pieces';
import { type Pages, UIBase } from './ui-base';

const SECTOR = 60;
const ROUNDS = 360 * 8;
/** Half the full speed, in degrees a second: the mean of a leg that speeds up or slows down. */
const SPEED = 720;
const CRUISE_MS = 2000;
/** Between the stop of the disk and the prize. */
const BREATH_MS = 350;
const TICK = 0.5;

/** Upside down a six would be a nine: amounts stay upright however the disk turns. */
const amount = <const I extends string>(id: I, cx: number, cy: number) =>
  ({ k: 'num', id, size: 46, align: 'center', box: { cx, cy, w: 110, h: 50 } }) as const;

/** The disk turns, the turret in its middle points at the prize. */
export class UILuckyWheelSkin extends component({
  ...page([
    {
      k: 'grp',
      ghost: true,
      design: [750, 880],
      box: { l: 0, r: 0, t: 70, b: frame.main + 90 },
      kids: [
        { k: 'img', id: 'rays', src: 'ui/rays', box: { cx: 0, cy: 90, w: 1100, h: 1100 } },
        { k: 'img', src: 'ui/lid', box: { cx: 150, t: -22, w: 186, h: 178 } },
        { k: 'img', src: 'crew/pepper', whole: 'foot', box: { cx: 150, t: -8, w: 166, h: 156 } },
        { k: 'img', src: 'ui/ribbon', box: { cx: 0, t: 124, w: 560, h: 118 } },
        { k: 'txt', id: 'img', text: '幸运转盘', size: 58, box: { cx: 0, t: 133, w: 340, h: 84 } },
        {
          k: 'img',
          id: 'arr',
          src: 'wheel/disk',
          box: { cx: 0, t: 256, w: 544, h: 549 },
          kids: [amount('stars', 88, -100), amount('boxes', -88, 100)],
        },
        { k: 'img', src: 'wheel/pointer', box: { cx: 0, t: 406.5, w: 147, h: 190 } },
        {
          k: 'img',
          src: 'ui/counter',
          box: { cx: 0, t: 818, w: 330, h: 62 },
          kids: [{ k: 'txt', id: 'lVCount', size: 33, face: 'plain', box: { l: 20, r: 20, cy: -1 } }],
        },
      ],
    },
    video('btnVideo', '免费抽奖'),
    main('btnstarday', 'gold', '免费'),
    close('btnClose'),
  ]),
  moves: { BtnVideoAnim: beat('btnVideo') },
}) {}

/** A prize a day, and a few more for videos. */
export class UILuckyWheel extends UIBase<typeof UILuckyWheelSkin> {
  private isTurning = false;

  constructor(pages: Pages) {
    super(pages, UILuckyWheelSkin, true);
    const { parts } = this;
    const { wheel } = pages.game;
    this.BandTap(parts.btnstarday, () => this.BuySucc('free'));
    this.BandTap(parts.btnVideo, () => this.VideoBuy());
    parts.BtnVideoAnim.loop();
    glow(this, parts.rays);
    parts.stars.text = `×${wheel.prize(0).count}`;
    parts.boxes.text = `×${wheel.prize(3).count}`;
    this.engine.timers.everySteps(this, 1, () => {
      for (const amount of [parts.stars, parts.boxes]) amount.angle = -parts.arr.angle;
    });
    this.UpdateView();
    // Midnight may pass.
    this.engine.timers.every(this, 1000, () => this.UpdateView());
  }

  private UpdateView(): void {
    const { isTurning, parts } = this;
    const { ads, data, wheel } = this.pages.game;
    const isFree = data.GetLuckWheelDay() > 0;
    parts.lVCount.text = `免费次数 ${wheel.turns}/${wheel.turnsADay}`;
    parts.btnstarday.visible = isFree && !isTurning;
    parts.btnVideo.visible = !isFree && !isTurning && ads.canPlay;
    parts.btnClose.visible = !isTurning;
  }

  private VideoBuy(): void {
    const { ui, wheel } = this.pages.game;
    if (wheel.turns <= 0) ui.UIPopTips.ShowTips('今日次数已经用完');
    else this.watch(() => this.BuySucc('video'));
  }

  private BuySucc(by: 'free' | 'video'): void {
    const { wheel } = this.pages.game;
    const rewardId = wheel.turn(by);
    // A video may end late: the page has closed, or the disk turns already.
    if (!this.isOpen || this.isTurning) this.PlayWheelEnd(rewardId);
    else this.PlayWheel(rewardId);
  }

  /** Faster and faster, some rounds at full speed, and out. */
  private PlayWheel(rewardId: number): void {
    const { engine, parts } = this;
    const { arr } = parts;
    const rest = 360 - SECTOR * (rewardId + 0.5);
    this.isTurning = true;
    this.UpdateView();
    const { angle } = arr;
    // Two turns, more or less: at their end the disk stands upright and runs at full speed, wherever it rested.
    const start = 720 - (angle > 180 ? angle - 360 : angle);
    const stop = 720 + rest;
    const end = angle + start + ROUNDS;
    turnWheel(engine, {
      disc: arr,
      sectors: 360 / SECTOR,
      rest: SECTOR / 2,
      legs: [
        { to: { angle: angle + start }, ms: (1000 * start) / SPEED, ease: 'quadIn' },
        { to: { angle: end }, ms: CRUISE_MS },
        { to: { angle: end + stop }, ms: (1000 * stop) / SPEED, ease: 'quadOut' },
      ],
      tick: () => this.pages.game.audio.PlaySoundByName('buttonclick', TICK),
      done: () =>
        engine.timers.after(this, BREATH_MS, () => {
          this.isTurning = false;
          this.PlayWheelEnd(rewardId);
          this.UpdateView();
        }),
    });
  }

  private PlayWheelEnd(rewardId: number): void {
    const { ui, wheel } = this.pages.game;
    const { count, desc, picture } = wheel.prize(rewardId);
    wheel.payOwed(this.pour());
    ui.UIAlert.Show(desc, picture, count);
  }
}
