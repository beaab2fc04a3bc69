/*
 * Draws a pet's bullet, as a still picture if it flies and as an animated figure if not, and on
 * each update takes place and shadow over from the bullet of the rules.
 */
import { Sprite } from 'pixi.js';
import { SKY_ZORDER } from '../rules/ground/depths';
import type { Pet } from '../rules/pet/pet';
import type { PetBullet } from '../rules/pet/pet-bullet';
import { BodyNode } from './body-node';
import type { Scene } from './scene';

/** A bomb that a pet has called, or a thing that it throws. */
export class PetBulletNode extends BodyNode {
  constructor(
    scene: Scene,
    { config }: Pet,
    private readonly bullet: PetBullet,
  ) {
    const { animations, files } = scene.game.engine;
    const look = bullet.flies
      ? new Sprite({ texture: files.picture(config.bltRes), anchor: 0.5 })
      : animations.figure(config.res);
    super(scene, look, bullet.s);
    if (bullet.flies) this.zIndex = SKY_ZORDER;
    this.shadow.scale.set(0.6);
  }

  update(): void {
    const { s, flies, shadow } = this.bullet;
    this.follow(s);
    this.shadow.visible = shadow !== null;
    // Without a shadow a flying bullet is hidden altogether, while one that doesn't fly stays
    // visible.
    this.visible = !flies || this.shadow.visible;
    if (shadow) this.shadow.position.copyFrom(shadow);
  }
}
