import { Sprite } from 'pixi.js';
import type { EnemyBullet } from '../rules/enemy-bullets/enemy-bullet';
import { GROUND_ZORDER, SKY_ZORDER } from '../rules/ground/depths';
import { BodyNode } from './body-node';
import type { Scene } from './scene';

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
    const look = scene.look(config.bltRes);
    super(scene, look, s, isFlat ? GROUND_ZORDER : SKY_ZORDER);
    this.high = look instanceof Sprite ? look.texture.height : 0;
    this.shadow.zIndex = s.y + this.high;
  }

  override update(): void {
    // From now on it breathes by itself.
    if (this.isWarning) return;
    super.update();
    const { s, warning } = this.bullet;
    // A missile never touches the ground.
    this.shadow.y += (s.shadow === s ? 0.9 : 0.5) * this.high;
    if (!warning) return;
    this.isWarning = true;
    this.scene.breathe(this, [1, 0.2], warning === 'throbs' ? [2.3, 1.8] : undefined);
  }
}
