import { Container, Rectangle, Sprite, Texture } from 'pixi.js';
import type { Engine } from '#engine/engine';

/** Nothing but grass and flowers, in pixels of the board's picture. */
const patch = new Rectangle(336, 240, 280, 200);

/** A meadow of any size, made of one patch of the board's: each neighbour is its mirror image, so no seam is seen. */
export class Meadow extends Container {
  constructor(engine: Engine, wide: number, high: number) {
    super({ label: 'meadow', eventMode: 'none' });
    const { source } = engine.files.picture('board@1.5x.webp');
    const texture = new Texture({ source, frame: patch });
    for (let row = 0; row * patch.height < high; row++) {
      for (let column = 0; column * patch.width < wide; column++) {
        const sprite = new Sprite({ texture, anchor: 0.5 });
        sprite.position.set((column + 0.5) * patch.width, (row + 0.5) * patch.height);
        sprite.scale.set(column % 2 === 0 ? 1 : -1, row % 2 === 0 ? 1 : -1);
        this.addChild(sprite);
      }
    }
  }
}
