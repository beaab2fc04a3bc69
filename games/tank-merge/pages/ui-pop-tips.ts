import type { Container } from 'pixi.js';
import { Label } from '#engine/controls/label';
import { Picture } from '#engine/controls/picture';
import type { Engine } from '#engine/engine';

const SIZE = 34;
const RISE = 50;

/** A short message that goes by itself. Several may lie over each other, the newest on top. */
export function showTips({ files, stage, tweens }: Engine, layer: Container, tips: string): void {
  const band = new Picture(files, 'ui/toast');
  const words = new Label({ size: SIZE, face: 'plain' }, tips);
  band.label = 'gTips';
  band.lay(words, { l: 30, r: 30, cy: 0 });
  band.fit(stage.width, 96);
  band.position.set(stage.width / 2, stage.height / 2);
  band.alpha = 0;
  band.eventMode = 'none';
  layer.addChild(band);
  const { y } = band;
  tweens.line<{ y: number; alpha: number }>(
    band,
    [
      { to: { y: y - RISE, alpha: 1 }, ms: 200 },
      { to: { alpha: 0.99 }, ms: 1000 },
      { to: { y: y - 2 * RISE, alpha: 0 }, ms: 200 },
    ],
    { done: () => band.destroy({ children: true }) },
  );
}
