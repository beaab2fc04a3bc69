/*
 * Lays a full-stage sheet with a title and a progress bar over what the stage root already holds.
 * Constructing it puts it up at once; the share of loaded pictures then goes straight to the bar,
 * until closing hands the whole container to the fade.
 */
import { Container, FillGradient, Graphics } from 'pixi.js';
import { Label } from '#engine/controls/label';
import type { Engine } from '#engine/engine';
import { fadeAway } from '#kit/pages/fade-away';
import { LoadingBar } from '#kit/pages/loading-bar';

/** Covers the road until it has its pictures. */
export class LoadingView {
  private readonly root = new Container({ label: 'LoadingView' });
  private readonly bar: LoadingBar;

  constructor(private readonly engine: Engine) {
    const { root, width, height } = engine.stage;
    const night = new FillGradient({
      end: { x: 0, y: 1 },
      colorStops: [
        { offset: 0, color: '#2a1466' },
        { offset: 0.6, color: '#7a3fd0' },
        { offset: 1, color: '#24104e' },
      ],
    });
    const title = new Label({ size: 130, shine: ['#8ff0ff', '#3a7bff'] }, '滚球快跑');
    title.position.set(width / 2, height * 0.38);
    this.bar = new LoadingBar(engine, { frame: '#24104e', fill: '#4fb8ff', light: '#c9f3ff' }, '载入中，请稍等');
    this.bar.position.set(width / 2, height * 0.62);
    // Children are drawn in this order, so the filled rectangle has to come first or it would hide
    // the title and the bar.
    this.root.addChild(new Graphics().rect(0, 0, width, height).fill(night), title, this.bar);
    root.addChild(this.root);
  }

  setProgress(progress: number): void {
    this.bar.setProgress(progress, true);
  }

  close(): void {
    fadeAway(this.engine, this.root);
  }
}
