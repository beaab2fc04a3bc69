import { Container, Sprite, Texture } from 'pixi.js';
import type { Engine } from '#engine/engine';

const DROPS = 90;
/** Pixels in a millisecond, and the way the wind blows. */
const SPEED = 1.3;
const SLANT = 0.18;

/** A grey sky, and drops that fall all over the stage, again and again. */
export class Rain extends Container {
  private readonly drops: Sprite[] = [];

  constructor(private readonly engine: Pick<Engine, 'random' | 'stage'>) {
    super({ label: 'rain', eventMode: 'none' });
    const { random, stage } = engine;
    const sky = new Sprite({ texture: Texture.WHITE, tint: '#24406e', alpha: 0.3 });
    sky.setSize(stage.width, stage.height);
    this.addChild(sky);
    for (let drop = 0; drop < DROPS; drop++) {
      // The larger ones are nearer.
      const near = 0.5 + 0.5 * random();
      const sprite = new Sprite({ texture: Texture.WHITE, tint: '#d9f1ff', alpha: 0.9 * near, rotation: SLANT });
      sprite.setSize(5 * near, 64 * near);
      sprite.position.set(random() * stage.width, random() * stage.height);
      this.drops.push(this.addChild(sprite));
    }
  }

  update(ms: number): void {
    const { random, stage } = this.engine;
    for (const drop of this.drops) {
      const way = SPEED * ms * (drop.alpha + 0.25);
      drop.x -= SLANT * way;
      drop.y += way;
      if (drop.y > stage.height) drop.position.set(random() * stage.width * (1 + SLANT), -60);
    }
  }
}
