/*
 * On top of the usual walking and striking, counts battle time and, once cfg.flash seconds have
 * passed, shrinks the monster away and regrows it in another lane.
 */
import { randomInt } from '../../../shell/chance';
import { MaxPath } from '../../../shell/places';
import { BaseMonster } from './base-monster';

const HALF_MS = 500;

/** Vanishes into a hole and comes out of another one, in another lane. */
export class FlashMonster extends BaseMonster {
  private passTime = 0;

  override updateLogic(dt: number): void {
    super.updateLogic(dt);
    this.passTime += dt;
    if (this.passTime <= this.cfg.flash * 1000) return;
    this.passTime = 0;
    // The count has already restarted, so a frozen monster misses this jump and waits the whole
    // time again.
    if (!this.isIce && !this.isDead) this.jump();
  }

  private jump(): void {
    const { effects, engine } = this.game;
    // One of the four others.
    const lane = (this.path + randomInt(engine.random, 1, MaxPath - 1)) % MaxPath;
    // Reads x and y when called, so the second hole opens in the new lane because moveTo runs
    // first.
    const showHeiDong = (): void => effects.play('heidong', { x: this.x, y: this.y - 50 }, { below: true });
    showHeiDong();
    engine.tweens.to<BaseMonster>(this, { scale: 0 }, HALF_MS, {
      done: () => {
        this.moveTo(lane);
        showHeiDong();
        engine.tweens.to<BaseMonster>(this, { scale: 1 }, HALF_MS);
      },
    });
  }
}
