import { Container, FillGradient, Graphics } from 'pixi.js';
import { Label } from '#engine/controls/label';
import type { Engine } from '#engine/engine';
import { GameConfig } from '../places';

const bar = { x: 100, y: 940, width: 440, height: 34 } as const;
const middle = GameConfig.width / 2;

/** Stands over everything until the main screen is up. It needs no pictures: they are what it waits for. */
export class LoadingScene {
  private readonly root = new Container({ label: 'LoadingScene' });
  private readonly fill = new Graphics({ label: 'progressBar' });
  private readonly progressTxt = new Label({ size: 27, face: 'number' }, '0%');
  private readonly progressMsg = new Label({ size: 28, face: 'plain' }, '正在进入游戏...');

  constructor(private readonly engine: Engine) {
    const title = new Label({ size: 124, shine: ['#e9ff9a', '#4fc41f'] }, '植物合体');
    const frame = new Graphics()
      .roundRect(bar.x - 7, bar.y - 7, bar.width + 14, bar.height + 14, 24)
      .fill('#3b2154')
      .stroke({ color: '#ffffff', width: 4 });
    this.fill.roundRect(0, 0, bar.width, bar.height, 17).fill('#6fd63a');
    this.fill.roundRect(10, 6, bar.width - 20, 8, 4).fill('#c4f59a');
    this.fill.position.set(bar.x, bar.y);
    this.root.addChild(this.garden(), frame, this.fill);
    this.put(title, 300);
    this.put(this.progressMsg, bar.y - 42);
    this.put(this.progressTxt, bar.y + bar.height / 2);
    this.setProgress(0);
    engine.stage.root.addChild(this.root);
  }

  showTips(text: string): void {
    this.progressMsg.text = text;
  }

  setProgress(progress: number, tween = false): void {
    this.progressTxt.text = `${Math.floor(100 * progress)}%`;
    this.engine.tweens.to(this.fill.scale, { x: Math.max(0.08, progress) }, tween ? 150 : 0, { owner: this.fill });
  }

  close(): void {
    this.root.destroy({ children: true });
  }

  /** A clear morning over the lawn. */
  private garden(): Graphics {
    const { x, y, width, height } = this.engine.stage.view;
    const sky = new FillGradient({
      end: { x: 0, y: 1 },
      colorStops: [
        { offset: 0, color: '#4fb4ee' },
        { offset: 0.6, color: '#d8f6ff' },
      ],
    });
    return new Graphics()
      .rect(x, y, width, height)
      .fill(sky)
      .ellipse(90, 980, 520, 260)
      .fill('#a6e06a')
      .ellipse(600, 1060, 620, 300)
      .fill('#8fd650')
      .rect(x, 1060, width, height)
      .fill('#8fd650');
  }

  private put(label: Label, y: number): void {
    label.fit(GameConfig.width, 10);
    label.position.set(middle, y);
    this.root.addChild(label);
  }
}
