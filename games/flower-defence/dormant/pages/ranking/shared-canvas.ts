import { CanvasSource, Sprite, Texture } from 'pixi.js';
import type { Engine } from '#engine/engine';
import type { Canvas } from '../../open/host';

/** What another context draws, for as long as it is shown. */
export class SharedCanvas extends Sprite {
  constructor(engine: Pick<Engine, 'stage' | 'timers'>, canvas: Canvas) {
    const { height, width } = engine.stage;
    canvas.width = width;
    canvas.height = height;
    // The two contexts name the same thing differently.
    const source = new CanvasSource({ resource: canvas as HTMLCanvasElement });
    super({ texture: new Texture({ source }), eventMode: 'none', label: 'shared canvas' });
    engine.timers.everySteps(this, 2, () => {
      if (this.visible) source.update();
    });
  }
}
