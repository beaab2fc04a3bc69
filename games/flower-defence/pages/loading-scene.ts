import type { Engine } from '#engine/engine';
import { LoadingBar } from '#kit/pages/loading-bar';
import { fui_loadingscene } from './components/loading';
import { SceneBase } from './scene-base';

const FADE_MS = 260;

/** Shown until the garden is there. */
export class LoadingScene extends SceneBase<typeof fui_loadingscene> {
  private readonly bar: LoadingBar;

  constructor(engine: Engine) {
    super(engine, fui_loadingscene);
    const colours = { frame: '#4a1f3d', fill: '#6fd63a', light: '#c4f59a' };
    this.bar = this.parts.txt_loading.addChild(new LoadingBar(engine, colours, '正在打开花园的门'));
  }

  OnProgress(share: number): void {
    this.bar.setProgress(share);
  }

  /** The garden comes out from behind it. Whoever is quick can touch it already. */
  fade(): void {
    const { root, engine } = this;
    root.eventMode = 'none';
    engine.stage.root.addChild(root);
    engine.tweens.to(root, { alpha: 0 }, FADE_MS, { done: () => root.destroy({ children: true }) });
  }
}
