import { Container, Graphics } from 'pixi.js';
import { Label } from '#engine/controls/label';
import type { Engine } from '#engine/engine';
import { fadeAway } from '#kit/pages/fade-away';
import { LoadingBar } from '#kit/pages/loading-bar';
import { DECK, FIELD } from '../tables/places';
import { Scenery, sceneryFiles } from './scenery';

export const COLOURS = { frame: '#17335a', fill: '#ff9a2a', light: '#ffd08a' } as const;
const TANK = '#1d8f93';

/** The empty field with the game's name, until the game itself is up. */
export class UILoading {
  private readonly root = new Container({ label: 'UILoading' });
  private readonly bar: LoadingBar;

  constructor(private readonly engine: Engine) {
    const { height, width } = engine.stage;
    const title = new Label({ size: 150, shine: ['#ffe98a', '#ff7a1f'] }, '坦克小队');
    title.position.set(FIELD.width / 2, (height - DECK) * 0.56);
    this.bar = new LoadingBar(engine, COLOURS, '正在加载中...');
    this.bar.position.set(FIELD.width / 2, height - DECK + 250);
    this.bar.scale.set(1.15);
    this.root.addChild(new Graphics().rect(0, 0, width, height).fill(TANK), title, this.bar);
    engine.stage.root.addChild(this.root);
  }

  /** The scenery comes first. Until then there is the colour of the tank. */
  async showField(): Promise<void> {
    const { engine, root } = this;
    const { missing } = await engine.files.load(sceneryFiles);
    if (missing.length > 0) return;
    const { ground, deck, clouds } = new Scenery(engine, engine.stage.height);
    // Their upper edge lies behind the display, which isn't there yet.
    clouds.y = -90;
    for (const [at, part] of [ground, deck, clouds].entries()) root.addChildAt(part, at + 1);
  }

  onProgress(share: number): void {
    this.bar.setProgress(share);
  }

  close(): void {
    fadeAway(this.engine, this.root);
  }
}
