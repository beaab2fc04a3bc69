/*
 * Shows a bar with a line of text while files load. OnProgress() has the shape that
 * LoadMgr.loadGame() reports to, so the scene itself can be handed over as the report; fade()
 * takes it away.
 */
import type { Engine } from '#engine/engine';
import { fadeAway } from '#kit/pages/fade-away';
import { LoadingBar } from '#kit/pages/loading-bar';
import { fui_loadingscene } from './components/loading';
import { SceneBase } from './scene-base';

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

  fade(): void {
    fadeAway(this.engine, this.root);
  }
}
