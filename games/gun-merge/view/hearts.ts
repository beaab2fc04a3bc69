import { Container, type Sprite } from 'pixi.js';
import { Picture } from '#engine/controls/picture';
import type { GameManager } from '../rules/game-manager';
import { SKY_ZORDER } from '../rules/ground/depths';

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

  constructor(private readonly game: GameManager) {
    this.plate = this.hpHeart.addChild(new Picture(game.engine.files, 'ui/counter'));
    game.ground.map.addChild(this.hpHeart);
    game.engine.between.add(this.hpHeart);
  }

  /** Makes a row of so many full hearts. */
  build(count: number): void {
    for (const heart of this.hearts) heart.destroy();
    this.hearts = Array.from({ length: count }, (_, i) => {
      const heart = this.game.effects.picture('battle/heart', 0, 0, 0, this.hpHeart);
      heart.x = (i - (count - 1) / 2) * heart.width;
      return heart;
    });
    const wide = this.hearts.reduce((sum, { width }) => sum + width, PLATE.ends);
    this.plate.fit(wide, PLATE.high);
    // It counts from its middle.
    this.plate.position.set(0, 0);
    this.follow();
  }

  /** Shows how many are left. The one just lost may burst. */
  refresh(left: number, burst = false): void {
    const { engine, effects } = this.game;
    for (const [i, heart] of this.hearts.entries()) {
      heart.texture = engine.files.picture(i < left ? 'battle/heart' : 'battle/heart-lost');
    }
    const lost = this.hearts[left];
    if (!burst || !lost) return;
    const ghost = effects.picture('battle/heart', lost.x, lost.y, 0, this.hpHeart);
    engine.tweens.to(ghost, { alpha: 0 }, 1000);
    engine.tweens.to(ghost.scale, { x: 3, y: 3 }, 1000, { owner: ghost, done: () => ghost.destroy() });
  }

  follow(): void {
    const { x, y } = this.game.hero.role;
    this.hpHeart.position.set(x, y - ABOVE_FEET);
  }
}
