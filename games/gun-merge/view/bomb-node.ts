import { Sprite } from 'pixi.js';
import { GROUND_ZORDER, SKY_LOWER_ZORDER } from '../rules/ground/depths';
import type { SkillBomb } from '../rules/hero/bombs';
import type { Scene } from './scene';

/** It comes out of nowhere within this share of its fall. */
const COMING = 0.15;

/** A bomb that falls from the sky, and its shadow. */
export class BombNode extends Sprite {
  private readonly shadow: Sprite;

  constructor(
    scene: Scene,
    private readonly bomb: SkillBomb,
  ) {
    const { x, fromY, toY } = bomb;
    super({ texture: scene.engine.files.picture('battle/bomb'), anchor: { x: 0.5, y: 1 }, x, y: fromY });
    this.zIndex = SKY_LOWER_ZORDER;
    this.shadow = scene.picture('battle/shadow', x, toY, GROUND_ZORDER);
  }

  update(): void {
    const { fromY, toY, y, t, duration } = this.bomb;
    const way = t / duration;
    // Things that fall grow faster.
    this.y = fromY + (toY - fromY) * way * way;
    this.scale.set(Math.min(1, way / COMING));
    if (way > 0.8) this.zIndex = y;
    this.shadow.scale.set(way > 0 ? 0.9 + 0.4 * way : 0);
  }

  override destroy(): void {
    this.shadow.destroy();
    super.destroy();
  }
}
