/*
 * Draws the wheel page and runs a turn on it. A free turn or a watched video leads to
 * `StartWheel`, which has the activity roll the prize first; `run` then only acts out that result
 * with the light, and `PlayAnimEnd` pays and shows it. `isRunning` ties the two halves together:
 * while it is set, the per-step refresh hides the controls. `_step` outlives a turn, so the next
 * one starts where the light stopped.
 */
import { component } from '#engine/layout/component';
import type { Box } from '#engine/layout/layout';
import { beat, close, page, panel, print, smallGreen, smallVideo } from '../../pages/pieces';
import { type Pages, UIBase } from '../../pages/ui-base';
import { GUtil } from '../../shell/g-util';
import { type Activity, cells } from './activity';
import { UIBoxIcon } from './ui-box-icon';
import { UISkinConversion } from './ui-skin-conversion';

/**
 * A cell is 150 wide, which leaves a gap of 12; four cells in a row take 3 * 162 + 150 = 636, the
 * design size of the ring.
 */
const PITCH = 162;
/** Clockwise along the border of a square of four by four, three cells a side. */
const cell = <const N extends number>(n: N) => {
  // `n % 3` is the place along a side and `n / 3` rounded down is the side. Cell 4 has far = 162
  // and side 1, so it stands at l 486, t 162; cell 11 has far = 324 and side 3, so it stands at l
  // 0, t 162, just below cell 0.
  const far = PITCH * (n % 3);
  const end = PITCH * 3;
  const sides: readonly Box[] = [
    { l: far, t: 0 },
    { l: end, t: far },
    { l: end - far, t: end },
    { l: 0, t: end - far },
  ];
  return { k: 'comp', id: `cell${n}`, of: UIBoxIcon, box: sides[Math.floor(n / 3)]! } as const;
};

/** How long the light stays on a cell: slowly, two laps fast, and out. */
const [SLOW_MS, FAST_MS] = [300, 80];
/**
 * The pause between the last move of the light and the payment.
 */
const BREATH_MS = 300;
const FREE_TURN_S = 300;

export class UILuckyWheel_51ActivitySkin extends component({
  ...page([
    panel('panel', { title: '限时抽奖', guest: 'chili' }, [
      { ...print, id: 'lActivityTime', size: 32, box: { cx: 0, t: 66, w: 560, h: 44 } },
      {
        k: 'grp',
        id: 'ring',
        design: [3 * PITCH + 150, 3 * PITCH + 150],
        box: { l: 44, r: 44, t: 122, b: 250 },
        kids: [
          ...([0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11] as const).map((n) => cell(n)),
          {
            k: 'btn',
            id: 'btnSkinConversion',
            box: { cx: 0, cy: 0, w: 220, h: 250 },
            kids: [
              { k: 'img', src: 'gift/fragment', whole: 'middle', ghost: true, box: { cx: 0, t: 10, w: 170, h: 170 } },
              { k: 'txt', text: '碎片兑换', size: 38, box: { l: 0, r: 0, b: 10, h: 50 } },
            ],
          },
        ],
      },
      smallVideo('btnVideo', '抽一次', { l: 40, b: 130, w: 290, h: 104 }),
      smallGreen('btnFree', '免费抽奖', { r: 40, b: 130, w: 290, h: 104 }),
      {
        ...print,
        id: 'lVideoDesc',
        text: '看视频可获得抽奖次数',
        size: 25,
        align: 'center',
        box: { l: 40, b: 84, w: 290, h: 36 },
      },
      { ...print, id: 'freeCount', size: 30, align: 'center', box: { r: 40, b: 84, w: 290, h: 36 } },
      { ...print, id: 'lDisTime', size: 25, box: { l: 40, r: 40, b: 44, h: 34 } },
    ]),
    close('btnClose'),
  ]),
  moves: { anim: beat('btnVideo', 1.1) },
}) {}

/** A light runs round twelve cells and stops on the prize. */
export class UILuckyWheel_51Activity extends UIBase<typeof UILuckyWheel_51ActivitySkin> {
  private readonly cells: readonly UIBoxIcon[];
  /**
   * Index of the lit cell. It must agree with the one visible `icursor`, which is why the
   * constructor lights cell 0.
   */
  private _step = 0;
  private isRunning = false;

  constructor(
    pages: Pages,
    private readonly activity: Activity,
  ) {
    super(pages, UILuckyWheel_51ActivitySkin, true);
    const { parts } = this;
    const { ui } = pages.game;
    // The order of the prize list is the order round the ring, so a prize's index is also its cell
    // and the number that `run` aims for.
    this.cells = cells.map(({ badge, picture, text }, n) => {
      // The cast only satisfies the type of the part names; at run time `n` goes from 0 to 11.
      const icon = parts[`cell${n as 0}`];
      icon.icon.src = picture;
      icon.lDesc.text = text;
      if (badge) icon[badge].visible = true;
      return icon;
    });
    this.cells[0]!.icursor.visible = true;
    this.BandTap(parts.btnSkinConversion, () => new UISkinConversion(pages, activity).AddUI());
    // The turn is taken before the wheel starts, and a refusal only shows a tip. The video button
    // below starts the wheel without `useTurn`, so it costs no free turn.
    this.BandTap(parts.btnFree, () => {
      if (activity.useTurn()) this.StartWheel();
      else ui.UIPopTips.ShowTips('当前抽奖次数不足');
    });
    this.BandTap(parts.btnVideo, () => this.watch(() => this.StartWheel()));
    parts.anim.loop();
    this.engine.timers.everySteps(this, 1, () => this.UpdateEndTime());
    this.UpdateEndTime();
  }

  private UpdateEndTime(): void {
    const { activity, isRunning, parts } = this;
    const { ads, data, _51FreeTick } = this.pages.game;
    const left = data.GetActivityDisEndTime();
    parts.lActivityTime.text = left === 0 ? '活动结束' : `距离活动结束:${GUtil.FormatTime_DDHHMMSS_Full(left)}`;
    // Rounded up to whole seconds, then turned into milliseconds: with a tick of 12.4, 287.6
    // becomes 288 and 288000 is formatted.
    const next = GUtil.FormatTime_DDHHMMSS_Full(1000 * Math.ceil(FREE_TURN_S - _51FreeTick));
    parts.lDisTime.text = `（距离下次增加机会剩余：${next}）`;
    parts.freeCount.text = `剩余${activity.turns}次`;
    const { btnClose, btnFree, btnSkinConversion, btnVideo, freeCount, lDisTime, lVideoDesc } = parts;
    // With these hidden, the player can neither leave by the close button nor start a second turn
    // while the light runs.
    for (const part of [btnClose, btnFree, btnSkinConversion, freeCount, lDisTime]) part.visible = !isRunning;
    for (const part of [btnVideo, lVideoDesc]) part.visible = !isRunning && ads.canPlay;
  }

  private StartWheel(): void {
    // The prize is settled before anything moves, so a turn whose light cannot run is still paid,
    // straight away.
    const rewardId = this.activity.roll();
    // A video may end late: the cells are out of sight, or the light runs already.
    if (!this.isOpen || this.isRunning) this.PlayAnimEnd();
    else this.run(rewardId);
  }

  private run(rewardId: number): void {
    const { cells } = this;
    this.isRunning = true;
    const count = cells.length;
    // Prize 0 would mean no steps at all in the last stretch, so it gets a full lap of 12 instead
    // and ends on cell 0 just the same.
    const slowing = rewardId || count;
    // One entry is one move of the light. The first stretch drops as many entries as the light is
    // past cell 0, so it ends there; two laps return there; the last stretch then has as many
    // moves as the prize's index. From cell 3 to prize 5 that makes 9 + 24 + 5 = 38 moves, and (3
    // + 38) % 12 = 5.
    const times = [
      ...cells.map((_, n) => SLOW_MS - ((SLOW_MS - FAST_MS) * n) / count).slice(this._step),
      ...Array<number>(2 * count).fill(FAST_MS),
      ...Array.from({ length: slowing }, (_, n) => FAST_MS + ((SLOW_MS - FAST_MS) * n) / slowing),
    ];
    // Waits are chained one by one because their lengths differ. An empty list gives `undefined`,
    // which means one last pause and then the payment.
    const next = (): void => {
      const ms = times.shift();
      this.engine.timers.after(this, ms ?? BREATH_MS, () => {
        if (ms === undefined) {
          this.isRunning = false;
          this.PlayAnimEnd();
          return;
        }
        cells[this._step]!.icursor.visible = false;
        this._step = (this._step + 1) % count;
        cells[this._step]!.icursor.visible = true;
        next();
      });
    };
    next();
  }

  private PlayAnimEnd(): void {
    // The result may be empty, for instance when there is nothing left to pay; then no alert
    // appears.
    const won = this.activity.payOwed(this.pour());
    if (won) this.pages.game.ui.UIAlert.Show(won.desc, won.picture, won.count);
  }
}
