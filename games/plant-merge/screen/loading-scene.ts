import { Container, Graphics, Sprite } from 'pixi.js';
import { Label } from '#engine/controls/label';
import type { Engine } from '#engine/engine';
import { GameConfig } from '../places';

/** Its pixels, and the height that it has on the stage. */
const poster = { width: 832, height: 1846, high: 1420 } as const;
const bar = { width: 440, height: 34 } as const;

/** The calm places of the poster, counted from its upper edge. */
const TITLE = 226;
const BAR = 1186;

const FADE_MS = 260;

/** Stands over everything until the main screen is up. */
export class LoadingScene {
  private readonly root = new Container({ label: 'LoadingScene' });
  private readonly fill = new Graphics({ label: 'progressBar' });
  private readonly progressTxt = new Label({ size: 27, face: 'number' }, '0%');
  private readonly progressMsg = new Label({ size: 28, face: 'plain' }, '正在进入游戏...');

  constructor(private readonly engine: Engine) {
    const { view } = engine.stage;
    const middle = { x: GameConfig.width / 2, y: view.y + view.height / 2 };
    const top = middle.y - poster.high / 2;
    const left = middle.x - bar.width / 2;
    const title = new Label({ size: 124, shine: ['#e9ff9a', '#4fc41f'] }, '植物合体');
    const frame = new Graphics()
      .roundRect(left - 7, top + BAR - 7, bar.width + 14, bar.height + 14, 24)
      .fill('#3b2154')
      .stroke({ color: '#ffffff', width: 4 });
    this.fill.roundRect(0, 0, bar.width, bar.height, 17).fill('#6fd63a');
    this.fill.roundRect(10, 6, bar.width - 20, 8, 4).fill('#c4f59a');
    this.fill.position.set(left, top + BAR);
    title.position.set(middle.x, top + TITLE);
    this.progressMsg.position.set(middle.x, top + BAR - 42);
    this.progressTxt.position.set(middle.x, top + BAR + bar.height / 2);
    this.root.addChild(...this.backdrop(middle), title, frame, this.fill, this.progressMsg, this.progressTxt);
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

  /** The garden comes out from behind the poster. Whoever is quick can touch it already. */
  close(): void {
    const { root } = this;
    root.eventMode = 'none';
    this.engine.stage.root.addChild(root);
    this.engine.tweens.to(root, { alpha: 0 }, FADE_MS, { done: () => root.destroy({ children: true }) });
  }

  /** The poster covers every window. Until it is there, the sky does. */
  private backdrop({ x, y }: { readonly x: number; readonly y: number }): [Graphics, Sprite] {
    const { files, stage } = this.engine;
    const { view } = stage;
    const sky = new Graphics().rect(view.x, view.y, view.width, view.height).fill('#7cc8f0');
    const picture = new Sprite({ texture: files.picture('loading/poster.webp'), anchor: 0.5, x, y });
    picture.scale.set(Math.max(poster.high, view.height) / poster.height);
    return [sky, picture];
  }
}
