import { Container, type Sprite } from 'pixi.js';
import { Picture } from '#engine/controls/picture';
import { SKY_ZORDER } from '../rules/ground/depths';
import type { Scene } from './scene';

/** Above his hair, and small: the page shows them large at its upper edge. */
const ABOVE_FEET = 186;
const SIZE = 0.6;
/** Around the hearts. */
const PLATE = { ends: 18, high: 44 };

/** The row of hearts above the hero's head. */
export class Hearts {
  readonly hpHeart = new Container({ label: 'hearts', scale: SIZE, zIndex: SKY_ZORDER });
  /** Red hearts could not be counted before red apples. */
  private readonly plate: Picture;
  private hearts: Sprite[] = [];
  /** Full hearts when they were last drawn. */
  private hp = 0;

  constructor(private readonly scene: Scene) {
    const { engine } = scene;
    this.plate = this.hpHeart.addChild(new Picture(engine.files, 'ui/counter'));
    scene.map.addChild(this.hpHeart);
    engine.between.add(this.hpHeart);
  }

  update(): void {
    const { gameStatus, hero } = this.scene.game;
    const { hp, hpMax, role } = hero;
    this.hpHeart.visible = gameStatus === 1;
    this.hpHeart.position.set(role.x, role.y - ABOVE_FEET);
    const isNew = hpMax !== this.hearts.length;
    if (isNew) this.build(hpMax);
    if (isNew || hp !== this.hp) this.refresh(hp, !isNew && hp < this.hp);
    this.hp = hp;
  }

  /** Makes a row of full hearts. */
  build(count: number): void {
    for (const heart of this.hearts) heart.destroy();
    this.hearts = Array.from({ length: count }, (_, i) => {
      const heart = this.scene.picture('battle/heart', 0, 0, 0, this.hpHeart);
      heart.x = (i - (count - 1) / 2) * heart.width;
      return heart;
    });
    const wide = this.hearts.reduce((sum, { width }) => sum + width, PLATE.ends);
    this.plate.fit(wide, PLATE.high);
    // It counts from its middle.
    this.plate.position.set(0, 0);
  }

  /** Shows how many are left. The one just lost may burst. */
  refresh(left: number, burst: boolean): void {
    const { engine } = this.scene;
    for (const [i, heart] of this.hearts.entries()) {
      heart.texture = engine.files.picture(i < left ? 'battle/heart' : 'battle/heart-lost');
    }
    const lost = this.hearts[left];
    if (!burst || !lost) return;
    const ghost = this.scene.picture('battle/heart', lost.x, lost.y, 0, this.hpHeart);
    engine.tweens.to(ghost, { alpha: 0 }, 1000);
    engine.tweens.to(ghost.scale, { x: 3, y: 3 }, 1000, { owner: ghost, done: () => ghost.destroy() });
  }
}
