import { Sprite } from 'pixi.js';
import type { EnemyBullet } from '../rules/enemy-bullets/enemy-bullet';
import { GROUND_ZORDER, SKY_ZORDER } from '../rules/ground/depths';
import { BodyNode } from './body-node';
import type { Scene } from './scene';

const isPicture = (name: string): boolean => /\.(jpg|png)$/.test(name);

/** What an enemy has thrown or laid. */
export class EnemyBulletNode extends BodyNode {
  /** Figures stand on their place, pictures lie around it. */
  private readonly high: number;
  private isWarning = false;

  constructor(
    scene: Scene,
    private readonly bullet: EnemyBullet,
  ) {
    const { config, s, isFlat } = bullet;
    const { animations, files } = scene.game.engine;
    const look = isPicture(config.bltRes)
      ? new Sprite({ texture: files.picture(config.bltRes), anchor: 0.5 })
      : animations.figure(config.bltRes);
    super(scene, look, s);
    this.high = look instanceof Sprite ? look.texture.height : 0;
    this.zIndex = isFlat ? GROUND_ZORDER : SKY_ZORDER;
    this.shadow.zIndex = s.y + this.high;
  }

  update(): void {
    const { s, shadow, warning } = this.bullet;
    this.shadow.visible = shadow !== null;
    if (shadow) {
      this.follow(s);
      // A missile never touches the ground.
      this.shadow.position.set(shadow.x, shadow.y + (shadow === s ? 0.9 : 0.5) * this.high);
    }
    if (!warning || this.isWarning) return;
    this.isWarning = true;
    this.scene.breathe(this, [1, 0.2], warning === 'throbs' ? [1.8, 2.3] : undefined);
  }
}
