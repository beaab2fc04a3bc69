import { Container, Graphics, Sprite } from 'pixi.js';
import { Label } from '#engine/controls/label';
import type { Engine } from '#engine/engine';
import { fadeAway } from '#kit/pages/fade-away';
import { LoadingBar } from '#kit/pages/loading-bar';
import { GameConfig } from '../shell/places';

export const POSTER = 'loading/poster.webp';
/** Its pixels, and the height that it has on the stage. */
const poster = { width: 832, height: 1846, high: 1420 } as const;

/** The calm places of the poster, counted from its upper edge. */
const TITLE = 226;
const BAR = 1186;

/** Stands over everything until the main screen is up. */
export class LoadingScene {
  private readonly root = new Container({ label: 'LoadingScene' });
  readonly bar: LoadingBar;

  constructor(private readonly engine: Engine) {
    const { view } = engine.stage;
    const middle = { x: GameConfig.width / 2, y: view.y + view.height / 2 };
    const top = middle.y - poster.high / 2;
    const title = new Label({ size: 124, shine: ['#e9ff9a', '#4fc41f'] }, '植物合体');
    title.position.set(middle.x, top + TITLE);
    this.bar = new LoadingBar(engine, { frame: '#3b2154', fill: '#6fd63a', light: '#c4f59a' }, '正在进入游戏...');
    this.bar.position.set(middle.x, top + BAR);
    this.root.addChild(...this.backdrop(middle), title, this.bar);
    engine.stage.root.addChild(this.root);
  }

  close(): void {
    fadeAway(this.engine, this.root);
  }

  /** The poster covers every window. Until it is there, the sky does. */
  private backdrop({ x, y }: { readonly x: number; readonly y: number }): [Graphics, Sprite] {
    const { files, stage } = this.engine;
    const { view } = stage;
    const sky = new Graphics().rect(view.x, view.y, view.width, view.height).fill('#7cc8f0');
    const picture = new Sprite({ texture: files.picture(POSTER), anchor: 0.5, x, y });
    picture.scale.set(Math.max(poster.high, view.height) / poster.height);
    return [sky, picture];
  }
}
