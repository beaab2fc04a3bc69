/*
 * Shows a short text as a toast that is built for that one call, floats up over 1.3 seconds and
 * then destroys itself. Nothing is kept between calls, so toasts may overlap.
 */
import type { Container } from 'pixi.js';
import type { Engine } from '#engine/engine';
import { type Built, build } from '#engine/layout/build';
import { layout } from '#engine/layout/layout';

const NoticeUI = layout({
  size: [600, 60],
  root: [
    { k: 'img', id: 'imgBG', src: 'ui/bar', box: { w: 200, h: 60 } },
    { k: 'txt', id: 'tfNotice', face: 'plain', size: 36, outline: '#10668d', box: { h: 60 } },
  ],
});

const RISE = 60;

/** Short texts that rise from the middle of the stage and fade. Each goes its own way; none waits for another. */
export class Notice {
  constructor(
    private readonly engine: Engine,
    private readonly layer: Container,
  ) {}

  show(text: string): void {
    const { tweens, stage } = this.engine;
    const toast: Built<typeof NoticeUI> = build(this.engine, NoticeUI);
    const { root, parts } = toast;
    parts.tfNotice.text = text;
    // The text has to be set before this, since the bar is measured from it: a text 300 wide gets
    // a bar of 340, one of 100 keeps the least width of 200.
    root.move(parts.imgBG, { w: Math.max(200, parts.tfNotice.textWidth + 40), h: 60 });
    root.position.set(stage.width / 2, stage.height / 2);
    root.eventMode = 'none';
    root.alpha = 0;
    this.layer.addChild(root);
    const { y } = root;
    // Heights count from the starting y, so the legs end 60, 60, 120 and 180 above it.
    tweens.line(
      root,
      [
        { to: { alpha: 1, y: y - RISE }, ms: 200 },
        { to: { y: y - RISE }, ms: 600 },
        { to: { y: y - 2 * RISE }, ms: 200 },
        { to: { alpha: 0, y: y - 3 * RISE }, ms: 300 },
      ],
      { done: () => root.destroy({ children: true }) },
    );
  }
}
