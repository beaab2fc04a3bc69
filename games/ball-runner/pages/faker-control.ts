import type { Engine } from '#engine/engine';
import { Screen } from '#engine/screens/screen';
import { STEP_MS } from '#engine/time/step';
import { REACTION } from '#engine/touch/touches';
import type { CongratulationOpenParam } from '../player/congratulation-open-param';
import type { StorageData } from '../player/storage-data';
import { EnumAward } from '../shell/enums';
import { timeToString } from '../shell/number-texts';
import { type UICenter, UIID } from '../shell/uiid';
import { BallPreview, type BallStage } from './ball-preview';
import { backdrop, CYAN, fill, frame, gold, main, page, soft } from './pieces';

/** What the ball and its ribbon may cover. */
const VIEW = { x: 0, y: 600, w: 750, h: 1040 };
const GAUGE = { w: 324, h: 118 };
const REST_SPEED = 2;
const TOP_SPEED = 100;
/** The game ends after so long at any speed. */
const LONGEST_MS = 15_000;
/** A thumb that taps like mad doesn't stop at once: so many steps long it means this screen. */
const SLOWS_DOWN = 60;

const FakerUI = page([
  ...backdrop,
  { k: 'grp', id: 'boxBall', ghost: true, box: { cx: 0, cy: VIEW.y + VIEW.h / 2 - 667, w: VIEW.w, h: VIEW.h } },
  { k: 'txt', text: '疯狂加速', size: 110, shine: gold, box: { t: 150, w: 680 } },
  { k: 'txt', text: '已用时间', size: 36, ...soft, align: 'right', box: { cx: -100, t: 318, w: 200 } },
  { k: 'num', id: 'tfTimes', size: 46, fill: CYAN, align: 'left', box: { cx: 116, t: 312, w: 200 } },
  {
    k: 'grp',
    id: 'boxSpeed',
    ghost: true,
    box: { cx: 0, cy: -190, w: GAUGE.w, h: GAUGE.h },
    kids: [
      { k: 'img', src: 'index/img_speedBg', box: fill },
      // A tiled picture is cut where its area ends.
      { k: 'img', id: 'spSpeed', src: 'index/img_speed', tiled: true, box: { l: 0, t: 0, w: 0, h: GAUGE.h } },
      { k: 'num', id: 'tfSpeed', size: 42, box: { b: -54, w: 240 } },
    ],
  },
  // The ribbon runs behind it.
  { k: 'img', src: 'ui/toast', box: { b: frame.main + 86, w: 700, h: 76 } },
  { k: 'txt', text: '疯狂点击，点的越快钻石越多', size: 34, ...soft, box: { b: frame.main + 104, w: 640 } },
  { ...main('btnAccelerate', 'green', '加 速'), size: 66, box: { cx: 0, b: frame.main - 97, w: 470, h: 174 } },
]);

/** What a run to full speed within so many whole seconds is worth. */
function prizeFor(seconds: number): readonly [diamonds: number, title: string] {
  if (seconds <= 3) return [100 + 100 * (3 - seconds), '专业赛球手'];
  if (seconds <= 5) return [50 + 50 * (5 - seconds), '高级赛球手'];
  if (seconds <= 9) return [10 * (10 - seconds), '初级赛球手'];
  return [10, '业余赛球手'];
}

/** A game of taps: each makes the ball faster, and it slows down by itself. The sooner it is at full speed, the better. */
export class FakerControl extends Screen<typeof FakerUI> {
  override readonly entrance = 'page';
  private speed = REST_SPEED;
  /** Counted in steps, so that a phone call costs nothing. */
  private passed = 0;
  private readonly preview: BallPreview;

  constructor(
    engine: Engine,
    private readonly uiCenter: UICenter,
    private readonly awards: CongratulationOpenParam,
    private readonly record: StorageData,
    private readonly ballStage: BallStage,
  ) {
    super(engine, FakerUI);
    this.preview = new BallPreview(record.showSkinIndex, VIEW);
    this.preview.zoom = 1.4;
    this.parts.btnAccelerate.onTap(() => this.onClickAcc());
  }

  override opened(): void {
    this.record.fakerCount += 1;
    this.ballStage.show(this.preview, this.parts.boxBall);
    this.setProgress();
    this.countTime(0);
    const { timers } = this.engine;
    timers.everySteps(this, 1, () => this.onLoop());
    // A new screen takes no taps at first: the clock waits for the first that counts.
    timers.after(this, REACTION * STEP_MS, () => {
      timers.everySteps(this, 1, () => this.countTime(this.engine.lastMs));
    });
  }

  private onLoop(): void {
    const { ball, camera } = this.preview;
    ball.z -= 0.1;
    ball.roll -= this.speed;
    camera.z = ball.z + 3;
    this.preview.trailMs = Math.max(200, this.speed * 10);
    this.speed = Math.max(REST_SPEED, this.speed - 0.5);
    this.setProgress();
  }

  private countTime(ms: number): void {
    this.passed += ms;
    this.parts.tfTimes.text = timeToString(Math.floor(this.passed));
    if (this.passed >= LONGEST_MS) this.runOver();
  }

  private onClickAcc(): void {
    this.speed += 15;
    this.setProgress();
    if (this.speed >= TOP_SPEED) this.runOver();
  }

  private setProgress(): void {
    this.parts['boxSpeed/tfSpeed'].text = `${Math.floor(this.speed)}KM/H`;
    const share = Math.min(1, this.speed / TOP_SPEED);
    this.parts.boxSpeed.move(this.parts['boxSpeed/spSpeed'], { l: 0, t: 0, w: GAUGE.w * share, h: GAUGE.h });
  }

  private runOver(): void {
    const { awards, engine, uiCenter } = this;
    uiCenter.closeUI(UIID.Faker);
    const [diamonds, title] = prizeFor(Math.floor(this.passed / 1000));
    awards.give(EnumAward.Diamond, diamonds, title);
    engine.touches.startle(SLOWS_DOWN);
  }
}
