/*
 * Draws one bullet of the rules as its picture over a tinted tail. The rules own all movement:
 * update() only copies place, angle and tail length from the bullet, and writes nothing back.
 */
import { Container, Sprite } from 'pixi.js';
import type { Engine } from '#engine/engine';
import type { Bullet } from '../rules/bullet';

/** A tail is drawn so long. */
const TAIL = 130;

/** What a plant shoots, with a tail in its colour. */
export class BulletNode extends Container {
  private readonly tail: Sprite;

  constructor(
    engine: Engine,
    private readonly bullet: Bullet,
  ) {
    super({ label: 'bullet' });
    const { Bullet: picture, BulletColor } = bullet.From.config;
    this.tail = new Sprite({ texture: engine.files.picture('bullet/tail'), tint: `#${BulletColor}`, alpha: 0.75 });
    // Pinned at its left end, the tail stretches away from the bullet's middle when its x scale
    // changes.
    this.tail.anchor.set(0, 0.5);
    this.addChild(this.tail, new Sprite({ texture: engine.files.picture(picture), anchor: 0.5, scale: 0.9 }));
    engine.between.add(this);
  }

  update(): void {
    const { bullet } = this;
    this.position.set(bullet.x, bullet.y);
    this.rotation = bullet.angle;
    // A tail of 65 gives 65 / 130 = 0.5, half the drawn length.
    this.tail.scale.x = bullet.tail / TAIL;
  }
}
