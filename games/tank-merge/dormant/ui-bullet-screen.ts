import { Container } from 'pixi.js';
import { Label } from '#engine/controls/label';
import type { Engine } from '#engine/engine';
import { letThrough } from '#engine/touch/touch';

/** What others seem to say about the battle. */
const desc = [
  '注意！前方僵尸来袭！',
  '歪比歪比 ，歪比巴卜？',
  '走开让专业的来',
  '启战歌',
  '233333',
  '有点东西啊',
  '真好玩，带感，啦啦啦啦',
  '大神',
  '吃个瓜，围观。',
  '666！！！！！！',
  '真的是秀',
  '前方高能预警',
  '不要吵，专心玩游戏了',
  '哈哈',
  '呵呵',
  '真是搞笑，腻害了',
  '帅的一批',
  '么么哒',
  '弹幕笑尿了3333',
  '来啊，快活啊，一起快活啊',
] as const;

interface Way {
  /** Seconds between two comments. */
  readonly pause: number;
  /** A lane is so far below the middle of the view, and its comments have this colour. */
  readonly lanes: readonly (readonly [below: number, fill: string])[];
}

const ways: Readonly<Record<'right' | 'left', Way>> = {
  /** They come from the right. */
  right: {
    pause: 3,
    lanes: [
      [-260, '#fdda00'],
      [-120, '#db4520'],
      [20, '#16ec2d'],
      [160, '#6e00ff'],
    ],
  },
  left: {
    pause: 2,
    lanes: [
      [-200, '#ffffff'],
      [-60, '#f21a1a'],
      [80, '#0055ff'],
      [220, '#f40d64'],
    ],
  },
};

/** The middle of the view lies so far above the stage's. */
const ABOVE = 104;
const SIZE = 35;
/** Milliseconds for one crossing. */
const rollSpeed = 7000;

/** One comment at a time. */
interface Lane {
  readonly from: keyof typeof ways;
  readonly fill: string;
  readonly y: number;
  label?: Label | undefined;
}

/** Comments that run over the upper field, four each way. One channel shows them, with a button that turns them off. */
export class UIBulletScreen extends Container {
  isShowing = true;
  private readonly lanes: readonly Lane[];
  /** Seconds since the last comment of each way. */
  private readonly waited = { right: 0, left: 0 };

  constructor(private readonly engine: Engine) {
    super({ label: 'uiBulletScreen' });
    letThrough(this);
    const middle = engine.stage.height / 2 - ABOVE;
    this.lanes = (['right', 'left'] as const).flatMap((from) =>
      ways[from].lanes.map(([below, fill]) => ({ from, fill, y: middle + below })),
    );
    this.start();
  }

  /** The button's new look. */
  OnBtnBSClick(): 'check' | 'uncheck' {
    this.isShowing = !this.isShowing;
    if (this.isShowing) this.start();
    else {
      this.engine.timers.clear(this);
      for (const lane of this.lanes) this.RecoverView(lane);
    }
    return this.isShowing ? 'check' : 'uncheck';
  }

  /** Also while a page has stopped the battle. */
  private start(): void {
    this.engine.timers.everySteps(this, 1, () => {
      this.play('right');
      this.play('left');
    });
  }

  private play(from: keyof typeof ways): void {
    const { random } = this.engine;
    this.waited[from] += 1 / 60;
    if (this.waited[from] <= ways[from].pause) return;
    this.waited[from] = 0;
    const free = this.lanes.filter((lane) => lane.from === from && !lane.label);
    const lane = free[Math.floor(random() * free.length)];
    if (lane) this.launch(lane, desc[Math.floor(random() * desc.length)]!);
  }

  private launch(lane: Lane, text: string): void {
    const { stage, tweens } = this.engine;
    const label = new Label({ size: SIZE, face: 'plain', fill: lane.fill, outline: 'none', align: 'left' }, text);
    const [outLeft, outRight] = [-label.textWidth, stage.width];
    const [start, x] = lane.from === 'right' ? [outRight, outLeft] : [outLeft, outRight];
    label.position.set(start, lane.y);
    lane.label = this.addChild(label);
    tweens.to<{ x: number }>(label, { x }, rollSpeed, { done: () => this.RecoverView(lane) });
  }

  private RecoverView(lane: Lane): void {
    const { label } = lane;
    if (!label) return;
    this.engine.tweens.clear(label);
    label.destroy({ children: true });
    lane.label = undefined;
  }
}
