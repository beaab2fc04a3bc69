import { laneOf } from '../../../shell/places';
import { BaseBullet } from './base-bullet';

const STRETCH_MS = 300;
const FADE_MS = 200;

/** Gathers light, and then strikes all monsters in its lane at once. */
export class JiGuangBullet extends BaseBullet {
  /** How long and how wide the beam is, from 0 to 1. */
  beamLength = 0;
  beamWidth = 1;

  /** Monsters that stand in the light while it gathers don't use it up. */
  protected override get pierces(): number {
    return 1;
  }

  override startMove(): void {
    this.flying = false;
    const { cfg, game } = this;
    game.effects.play(cfg.effect_Hit, this, { scale: cfg.bili }, () => this.stretch());
  }

  private stretch(): void {
    if (!this.active) return;
    const { engine, gameControl, gameData } = this.game;
    engine.tweens.to<JiGuangBullet>(this, { beamLength: 1 }, STRETCH_MS, {
      done: () => {
        gameControl.doAOEByPath(laneOf(this.shot.index), this.cfg.dps * gameData.turnAddDpsFactor);
        engine.tweens.to<JiGuangBullet>(this, { beamWidth: 0 }, FADE_MS, {
          done: () => gameControl.removeBullet(this),
        });
      },
    });
  }
}
