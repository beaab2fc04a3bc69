/*
 * Each update turns the enemy's place on the map into stage coordinates and asks for the matching
 * point on the stage's border. While there is one, a marker is kept at it; otherwise the marker is
 * destroyed and made anew when next needed.
 */
import { Sprite } from 'pixi.js';
import type { Enemy } from '../rules/enemies/enemy';
import { boxBorderPoint } from '../shell/geometry';
import type { Scene } from './scene';

/** Shows at the edge of the screen where an enemy is that can't be seen. */
export class OffScreenTip {
  private tip: Sprite | null = null;

  constructor(
    private readonly scene: Scene,
    private readonly enemy: Enemy,
  ) {}

  update(): void {
    const { game, s } = this.enemy;
    const { width, height } = this.scene.engine.stage;
    const { map } = this.scene;
    const edge = game.gameStatus === 1 && boxBorderPoint({ x: map.x + s.x, y: map.y + s.y }, 0, 0, width, height);
    if (!edge) {
      this.hide();
      return;
    }
    this.tip ??= this.scene.tips.addChild(
      new Sprite({ texture: this.scene.engine.files.picture('battle/enemy-tip'), anchor: 0.5 }),
    );
    const [w, h] = [this.tip.width / 2, this.tip.height / 2];
    // Keeps the whole marker on the stage: 40 px wide on a stage of 600, its middle stays between
    // 20 and 580.
    this.tip.position.set(Math.max(w, Math.min(width - w, edge.x)), Math.max(h, Math.min(height - h, edge.y)));
  }

  hide(): void {
    this.tip?.destroy();
    this.tip = null;
  }
}
