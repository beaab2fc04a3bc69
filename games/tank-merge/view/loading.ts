import { Container, Graphics } from 'pixi.js';
import { Label } from '#engine/controls/label';
import type { Engine } from '#engine/engine';
import { DECK, FIELD } from '../tables/places';
import { Scenery, sceneryFiles } from './scenery';

const BAR = { wide: 480, high: 38 } as const;
const FADE_MS = 260;

/** The empty field with the game's name, until the game itself is up. */
export class UILoading {
  private readonly root = new Container({ label: 'UILoading' });
  private readonly imgProgress = new Graphics();
  private readonly lProgress = new Label({ size: 30, face: 'number' }, '0%');

  constructor(private readonly engine: Engine) {
    const { height } = engine.stage;
    const middle = FIELD.width / 2;
    const y = height - DECK + 200;
    const title = new Label({ size: 150, shine: ['#ffe98a', '#ff7a1f'] }, '坦克小队');
    const words = new Label({ size: 32, face: 'plain' }, '正在加载中...');
    const left = middle - BAR.wide / 2;
    const frame = new Graphics()
      .roundRect(left - 8, y - 8, BAR.wide + 16, BAR.high + 16, BAR.high)
      .fill('#17335a')
      .stroke({ color: '#ffffff', width: 5 });
    this.imgProgress.roundRect(0, 0, BAR.wide, BAR.high, BAR.high / 2).fill('#ff9a2a');
    this.imgProgress.roundRect(12, 7, BAR.wide - 24, 8, 4).fill('#ffd08a');
    this.imgProgress.position.set(left, y);
    title.position.set(middle, (height - DECK) * 0.56);
    this.lProgress.position.set(middle, y + BAR.high / 2);
    words.position.set(middle, y + 84);
    this.root.addChild(title, frame, this.imgProgress, this.lProgress, words);
    this.onProgress(0);
    engine.stage.root.addChild(this.root);
  }

  /** The scenery comes first. Until then there is the colour of the tank. */
  async showField(): Promise<void> {
    const { engine, root } = this;
    const { height, width } = engine.stage;
    const plain = new Graphics().rect(0, 0, width, height).fill('#1d8f93');
    root.addChildAt(plain, 0);
    const { missing } = await engine.files.load(sceneryFiles);
    if (missing.length > 0) return;
    const scenery = new Scenery(engine);
    scenery.fit(height);
    // Their upper edge lies behind the display, which isn't there yet.
    scenery.clouds.y = -90;
    root.addChildAt(scenery.ground, 1);
    root.addChildAt(scenery.deck, 2);
    root.addChildAt(scenery.clouds, 3);
  }

  onProgress(share: number): void {
    this.lProgress.text = `${Math.floor(100 * share)}%`;
    this.imgProgress.scale.x = Math.max(0.08, share);
  }

  /** Whoever is quick can touch the field already. */
  close(): void {
    const { root, engine } = this;
    root.eventMode = 'none';
    engine.stage.root.addChild(root);
    engine.tweens.to<{ alpha: number }>(root, { alpha: 0 }, FADE_MS, { done: () => root.destroy({ children: true }) });
  }
}
