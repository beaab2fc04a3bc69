/*
 * Draws a wheel of six sectors and turns it to the angle the dialog sends. A button calls the
 * dialog, whose `turned` signal starts the animation and whose `landed` signal refreshes the
 * buttons and lets the money fly. The page decides no prize. Sectors and `TURN_MS` come from the
 * dialog's module, so picture and outcome rest on the same values.
 */
import type { Engine } from '#engine/engine';
import { glow } from '#kit/moments/glow';
import { turnWheel } from '#kit/moments/turn-wheel';
import { adMaxTimes, freeMaxTimes, sectors, TURN_MS, type ZhuanPanDialog } from '../rules/dialogs/zhuan-pan-dialog';
import { decimalFormat } from '../shell/decimal-format';
import type { Point } from '../shell/places';
import { DialogPage } from './dialog-page';
import { close, frame, gold, mainBox, onDark, page, video } from './pieces';

/** Seven times around before the wheel looks for its place. */
const TURNS = 7 * 360;
/** It runs a little too far and swings back. */
const TOO_FAR = 9;
/**
 * Taken out of `TURN_MS` and not added to it, so both legs of the turn together last exactly that
 * long.
 */
const SWING_MS = 450;

/**
 * Places a prize 162 from the centre. Angle 0 gives -90 degrees and so the top, at (0, -162), and
 * angle 60 gives -150 degrees, at about (-140, -81). The group itself is tilted by `-angle`, so it
 * stands upright once the disc has turned by `angle`.
 */
const award = <const I extends string>(id: I, type: number) => {
  const { angle, money, pieces } = sectors[type]!;
  // The wheel turns clockwise, so a sector that stops late stands on the left.
  const way = ((-angle - 90) * Math.PI) / 180;
  // From 8 pieces on the picture is a heap, and its size grows with the number: 58 + 8 * 1.6 =
  // 70.8.
  const heap = pieces > 7;
  const src = money === 'gold' ? (heap ? 'icon/coins' : 'icon/coin') : heap ? 'icon/diamonds' : 'icon/diamond';
  const size = 58 + pieces * 1.6;
  return {
    k: 'grp',
    id,
    angle: -angle,
    box: { cx: Math.cos(way) * 162, cy: Math.sin(way) * 162, w: 150, h: 130 },
    kids: [
      { k: 'txt', id: 'goldTxt', size: 32, face: 'number', box: { cx: 0, t: 0, w: 140 } },
      { k: 'img', src, box: { cx: 0, t: 40, w: size, h: size } },
    ],
  } as const;
};

/**
 * The prizes are children of `zhuanpanBox` and turn with it, while rim and pointer are its
 * siblings and stay still. The free button and the video button share one box, so `refresh` must
 * never show both.
 */
const wheel = page([
  { k: 'img', id: 'light', src: 'ui/rays', ghost: true, box: { cx: 0, b: 250, w: 1000, h: 1000 } },
  { k: 'txt', text: '幸运转盘', size: 58, shine: gold, box: { cx: 0, b: 965, w: 560 } },
  {
    k: 'grp',
    ghost: true,
    box: { cx: 0, b: 362, w: 580, h: 580 },
    kids: [
      {
        k: 'img',
        id: 'zhuanpanBox',
        src: 'page/wheel',
        box: { cx: 0, cy: 0, w: 540, h: 540 },
        kids: [
          award('award0', 0),
          award('award1', 1),
          award('award2', 2),
          award('award3', 3),
          award('award4', 4),
          award('award5', 5),
        ],
      },
      { k: 'img', id: 'goldPos', src: 'page/wheel-rim', box: { cx: 0, cy: 0, w: 580, h: 580 } },
      { k: 'img', id: 'pointer', src: 'page/wheel-pointer', box: { cx: 0, t: -30, w: 82, h: 100 } },
    ],
  },
  {
    k: 'img',
    src: 'ui/button-quiet',
    ghost: true,
    box: { cx: 0, b: 300, w: 400, h: 60 },
    kids: [{ k: 'txt', id: 'txt', size: 28, ...onDark, fill: '#ffe9a0', box: { cx: 0, cy: -3, w: 360 } }],
  },
  { k: 'btn', id: 'freeBtn', skin: 'gold', label: '免费抽奖', size: 52, box: mainBox(400) },
  video('adBtn', '抽奖', mainBox(400)),
  close('closeBtn'),
]);

/**
 * The index of a name is the number of its sector, as in the `award` calls above.
 */
const awards = ['award0', 'award1', 'award2', 'award3', 'award4', 'award5'] as const;

/** The wheel itself. What it wins was drawn before it turns. */
export class ZhuanPanPage extends DialogPage<ZhuanPanDialog, typeof wheel> {
  /** Where money comes out of the wheel. */
  private goldFlyPos: Point = { x: frame.width / 2, y: frame.height / 2 };

  constructor(engine: Engine, dialog: ZhuanPanDialog) {
    super(engine, dialog, wheel);
    const { parts } = this;
    parts.freeBtn.onTap(() => dialog.onFree());
    parts.adBtn.onTap(() => dialog.onShare());
    awards.forEach((name, type) => {
      parts[`zhuanpanBox/${name}/goldTxt`].text = decimalFormat(dialog.getMoneyByType(type));
    });
    dialog.turned.on(this, ({ angle }) => this.turn(angle));
    dialog.landed.on(this, () => this.refresh());
    // Also when the wheel was closed while it turned.
    dialog.landed.on(dialog, ({ money, pieces }) => this.fly(money, pieces));
  }

  override opened(): void {
    super.opened();
    glow(this, this.parts.light);
    // Measured while the page is open and kept as a plain point, because `fly` may still need it
    // after the page has closed.
    this.goldFlyPos = this.parts.goldPos.middleIn(this.engine.stage.root);
  }

  override closed(): void {
    // Only the page's own listeners end here. The one that belongs to `dialog` stays, so the money
    // still flies.
    this.dialog.turned.off(this);
    this.dialog.landed.off(this);
  }

  override refresh(): void {
    const { dialog, parts } = this;
    const { hasVideo, isFree, optioning, timesLeft } = dialog;
    // While `optioning` is set neither button can start another turn.
    for (const button of [parts.freeBtn, parts.adBtn]) button.enabled = !optioning;
    parts.freeBtn.visible = isFree;
    // With no free turn and no video there is no button at all, and the text still counts the
    // videos.
    parts.adBtn.visible = !isFree && hasVideo;
    parts.txt.text = isFree ? `今日免费次数: ${timesLeft}/${freeMaxTimes}` : `今日视频次数: ${timesLeft}/${adMaxTimes}`;
  }

  /** Each turn starts from the first sector, wherever the last one ended. */
  private turn(angle: number): void {
    const { pointer, zhuanpanBox: disc } = this.parts;
    this.refresh();
    // The legs aim at absolute angles. If the last turn had ended at 2520 + 60 = 2580, a next one
    // to 2520 would run backwards without this. For an angle of 120 the disc runs from 0 to 2649
    // and swings back to 2640, seven rounds and 120 degrees.
    disc.angle = 0;
    turnWheel(this.engine, {
      disc,
      pointer,
      sectors: sectors.length,
      legs: [
        { to: { angle: TURNS + angle + TOO_FAR }, ms: TURN_MS - SWING_MS, ease: 'quartOut' },
        { to: { angle: TURNS + angle }, ms: SWING_MS, ease: 'elasticOut' },
      ],
      tick: () => this.dialog.game.sounds.playName('tap'),
    });
  }

  private fly(money: 'gold' | 'diamond', pieces: number): void {
    const { core } = this.dialog.game;
    if (money === 'gold') core.showFlyGold(this.goldFlyPos, pieces, pieces + 1);
    else core.showFlyDiamond(this.goldFlyPos, pieces, pieces + 1);
  }
}
