import { Graphics } from 'pixi.js';
import type { Engine } from '#engine/engine';
import { fui_loadingscene } from './components/loading';
import { SceneBase } from './scene-base';

const FADE_MS = 260;

/** Shown until the garden is there. Its bar is drawn here: no picture of the interface has come yet. */
export class LoadingScene extends SceneBase<typeof fui_loadingscene> {
  private readonly bar = new Graphics();

  constructor(engine: Engine) {
    super(engine, fui_loadingscene);
    const { n15, n23 } = this.parts;
    const frame = new Graphics().roundRect(0, 0, n23.wide, n23.high, n23.high / 2).fill('#4a1f3d');
    this.bar.roundRect(0, 0, n15.wide, n15.high, n15.high / 2).fill('#6fd63a');
    this.bar.roundRect(12, 5, n15.wide - 24, 8, 4).fill('#c4f59a');
    n23.addChild(frame);
    n15.addChild(this.bar);
    this.OnProgress(0);
  }

  OnProgress(share: number): void {
    this.parts.txt_loading.text = `${Math.round(100 * share)}%`;
    this.bar.scale.x = Math.max(0.07, share);
  }

  /** The garden comes out from behind it. Whoever is quick can touch it already. */
  fade(): void {
    const { root, engine } = this;
    root.eventMode = 'none';
    engine.stage.root.addChild(root);
    engine.tweens.to(root, { alpha: 0 }, FADE_MS, { done: () => root.destroy({ children: true }) });
  }
}
