import { Container, Graphics } from 'pixi.js';
import { Label } from '#engine/controls/label';
import type { Engine } from '#engine/engine';
import { GameConfig } from '../places';

const bar = { x: 100, y: 800, width: 440, height: 30 } as const;

/** Stands over everything until the main screen is up. It needs no pictures: they are what it waits for. */
export class LoadingScene {
  private readonly root = new Container({ label: 'LoadingScene' });
  private readonly fill = new Graphics({ label: 'progressBar' });
  private readonly progressTxt = new Label({ size: 30, face: 'number' }, '0%');
  private readonly progressMsg = new Label({ size: 30 }, '正在进入游戏...');
  private readonly title = new Label({ size: 110, fill: '#ffe14a' }, '植物合体');

  constructor(private readonly engine: Engine) {
    const { view } = engine.stage;
    const back = new Graphics().rect(view.x, view.y, view.width, view.height).fill('#2b1747');
    const frame = new Graphics()
      .roundRect(bar.x - 6, bar.y - 6, bar.width + 12, bar.height + 12, 21)
      .fill('#3b2154')
      .stroke({ color: '#8b78ea', width: 4 });
    this.fill.roundRect(0, 0, bar.width, bar.height, 15).fill('#5ac92f');
    this.fill.position.set(bar.x, bar.y);
    this.root.addChild(back, frame, this.fill);
    this.put(this.title, 460, 140);
    this.put(this.progressMsg, bar.y - 70, 40);
    this.put(this.progressTxt, bar.y + 50, 40);
    this.setProgress(0);
    engine.stage.root.addChild(this.root);
  }

  showTips(text: string): void {
    this.progressMsg.text = text;
  }

  setProgress(progress: number, tween = false): void {
    this.progressTxt.text = `${Math.floor(100 * progress)}%`;
    this.engine.tweens.to(this.fill.scale, { x: Math.max(0.07, progress) }, tween ? 150 : 0, { owner: this.fill });
  }

  close(): void {
    this.root.destroy({ children: true });
  }

  private put(label: Label, y: number, height: number): void {
    label.fit(GameConfig.width, height);
    label.position.set(GameConfig.width / 2, y + height / 2);
    this.root.addChild(label);
  }
}
