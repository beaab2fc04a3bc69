import { randomSpan } from '../../../shell/chance';
import { BuffType } from '../../../shell/constant';
import { numbers } from '../../../tables/numbers';
import { BaseMonster } from './base-monster';

/** Comes and goes: half the time nothing can touch it. */
export class GhostMonster extends BaseMonster {
  private readonly spans = numbers(this.cfg.invisible);
  private hidden = true;
  private hiddenTime = this.draw();
  private passTime = 0;

  /** A shield can be seen, and so can the ghost behind it. */
  override get transparent(): boolean {
    return this.hidden && !this.buffs[BuffType.Defense]?.active;
  }

  override updateLogic(dt: number): void {
    super.updateLogic(dt);
    this.passTime += dt;
    this.hidden = this.passTime < this.hiddenTime;
    if (this.passTime <= this.hiddenTime + this.cfg.invisibleCD * 1000) return;
    this.passTime = 0;
    this.hiddenTime = this.draw();
  }

  private draw(): number {
    return 1000 * randomSpan(this.game.engine.random, this.spans);
  }
}
