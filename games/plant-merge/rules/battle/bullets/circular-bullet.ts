import { numbers } from '../../../tables/numbers';
import { BaseBullet } from './base-bullet';

/** Stays where it is and strikes all around it, again and again. Its time runs on while the battle is paused. */
export class CircularBullet extends BaseBullet {
  private startTime = 0;
  private overTime = 0;

  protected override get pierces(): number {
    return 1;
  }

  override startMove(): void {
    this.flying = false;
    const [, seconds = 0] = numbers(this.cfg.circularRadius);
    this.overTime = this.game.gameControl.onlineTime + seconds * 1000;
  }

  override updateLogic(dt: number): void {
    super.updateLogic(dt);
    const { cfg, game, radius, x, y } = this;
    const now = game.gameControl.onlineTime;
    if (now > this.overTime) {
      game.gameControl.removeBullet(this);
      return;
    }
    if (now < this.startTime) return;
    const [, , interval = 0] = numbers(cfg.circularRadius);
    this.startTime = now + interval * 1000;
    game.gameControl.doAOE(
      { x: x - radius, y: y - radius, width: 2 * radius, height: 2 * radius },
      cfg.dps * game.gameData.turnAddDpsFactor,
    );
  }
}
