import { Sprite } from 'pixi.js';
import { onTouch } from '#engine/touch/touch';
import { RandomBetweenInt } from '../../shell/math-utils';
import { SoundDef } from '../../shell/sound-def';
import { fui_winFallRed } from '../components/red-packets';
import { type Around, WindowBase } from '../window-base';

/** A packet falls so long on a stage as high as the design. */
const USING_TIME = 2000;
const DESIGN = 1280;
const FALL_MIN = 3;
const FALL_MAX = 4;
const FALL_TIME = 10_000;
/** The last ones are still falling. */
const END_MS = USING_TIME + 500;
const BURST = { size: 1.6, ms: 140 } as const;
/** What the countdown says, and when. */
const COUNT = [
  [2000, '3'],
  [3000, '2'],
  [4000, '1'],
] as const;

/** Ten seconds of red packets that burst below the finger. What they bring was booked before. */
export class WinFallRed extends WindowBase<undefined, typeof fui_winFallRed> {
  protected override readonly stopsBattle = true;
  private readonly pool: Sprite[] = [];
  private readonly flying = new Set<Sprite>();
  /** Since the rain began, and in its present second. */
  private passed = 0;
  private second = 0;
  private interval = 0;
  private fallen = 0;

  constructor(around: Around) {
    super(around, fui_winFallRed);
  }

  override opened(): void {
    super.opened();
    const { policy } = this.game;
    const { c1, page1 } = this.parts;
    policy.stopMusic();
    c1.page = 0;
    page1.count.text = '准备';
    for (const [ms, text] of COUNT) {
      this.engine.timers.after(this, ms, () => {
        policy.playSound('FALL_RED_CD');
        page1.count.text = text;
      });
    }
    page1.t0.play(() => this.begin());
  }

  override closed(): void {
    super.closed();
    const { policy, welfare } = this.game;
    this.parts.page1.t0.stop();
    for (const red of [...this.flying]) this.remove(red);
    policy.playMusic();
    welfare.rain.finish();
  }

  private begin(): void {
    if (!this.isOpen) return;
    this.game.common.sound.playMusic(SoundDef.FALL_RED_BGM);
    this.parts.c1.page = 1;
    this.passed = 0;
    this.nextSecond();
    this.engine.timers.everySteps(this, 1, () => this.update(1000 / 60), { name: 'rain' });
  }

  private update(ms: number): void {
    const { timers } = this.engine;
    this.passed += ms;
    this.second += ms;
    this.parts.left.text = `${Math.max(0, Math.ceil((FALL_TIME - this.passed) / 1000))} 秒`;
    if (this.second >= this.interval * (this.fallen + 1)) this.fall();
    if (this.second >= 1000) this.nextSecond();
    if (this.passed < FALL_TIME) return;
    timers.clear(this, 'rain');
    timers.after(this, END_MS, () => this.Hide());
  }

  /** Three or four of them in each second. */
  private nextSecond(): void {
    this.interval = Math.floor(1000 / RandomBetweenInt(this.engine.random, FALL_MIN, FALL_MAX + 1));
    this.second = 0;
    this.fallen = 0;
  }

  private fall(): void {
    const { random, stage, tweens } = this.engine;
    const red = this.pool.pop() ?? this.make();
    const { height, width } = red;
    this.fallen += 1;
    this.flying.add(red);
    const column = width + RandomBetweenInt(random, stage.width - 2 * width);
    // A finger after one in the corner would leave the game.
    red.position.set(Math.max(column, stage.hostCorner.right + width), -height);
    red.angle = RandomBetweenInt(random, 360);
    this.parts.page2.addChild(red);
    tweens.to(red, { x: column, y: stage.height + height }, (USING_TIME * stage.height) / DESIGN, {
      done: () => this.remove(red),
    });
  }

  private make(): Sprite {
    const red = new Sprite({ texture: this.engine.files.picture('page/fall'), anchor: 0.5, label: 'packet' });
    onTouch(red, { press: () => this.burst(red) });
    return red;
  }

  private burst(red: Sprite): void {
    if (!this.flying.delete(red)) return;
    this.game.policy.playSound('FALL_RED_CLICK');
    const { tweens } = this.engine;
    const { ms, size } = BURST;
    // The next tap is for what lies behind it.
    red.eventMode = 'none';
    tweens.clear(red);
    tweens.to(red.scale, { x: size, y: size }, ms, { ease: 'cubicOut', owner: red });
    tweens.to(red, { alpha: 0 }, ms, { done: () => this.remove(red) });
  }

  private remove(red: Sprite): void {
    this.engine.tweens.clear(red);
    red.removeFromParent();
    this.flying.delete(red);
    // It falls again as if it were new.
    red.scale.set(1);
    red.alpha = 1;
    red.eventMode = 'static';
    this.pool.push(red);
  }
}
