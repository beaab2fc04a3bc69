import type { Container, Sprite } from 'pixi.js';
import { seeded } from '#engine/seams/random';
import { ease } from '#engine/time/tweens';
import type { GameManager } from '../rules/game-manager';
import { GROUND_ZORDER, SKY_ZORDER } from '../rules/ground/depths';

/** Degrees a second. */
const GLOW_TURN = 250;
/** The flame of rage burns above his hearts, so far from his feet. */
const FLAME = 235;
/** Seconds in which it shoots up. */
const KINDLING = 0.25;

/** What is seen around the hero and changes nothing. */
export class HeroLooks {
  private invincibleEffect: Sprite | null = null;
  private readonly random = seeded(5);

  constructor(
    private readonly game: GameManager,
    private readonly role: Container,
  ) {}

  /** He was hit: he fades twice. */
  blink(): void {
    const { tweens } = this.game.engine;
    this.calm();
    const legs = [0.3, 1, 0.3, 1].map((alpha) => ({ to: { alpha }, ms: 400 }));
    tweens.line(this.role, legs);
  }

  calm(): void {
    this.game.engine.tweens.clear(this.role);
    this.role.alpha = 1;
  }

  showDodge(): void {
    this.game.effects.pop('battle/dodge', this.role.x, this.role.y - 50);
  }

  showGlow(): void {
    if (this.invincibleEffect) return;
    this.invincibleEffect = this.game.effects.picture('battle/glow', 0, -70, 999, this.role);
    this.invincibleEffect.scale.set(1.6);
    this.invincibleEffect.alpha = 0.8;
  }

  turnGlow(dt: number, isInvincible: boolean): void {
    if (!this.invincibleEffect) return;
    this.invincibleEffect.angle += GLOW_TURN * dt;
    if (isInvincible) return;
    this.invincibleEffect.destroy();
    this.invincibleEffect = null;
  }

  /** Dust below his feet. */
  puff(): void {
    const { engine, effects } = this.game;
    const smoke = effects.picture('battle/smoke', this.role.x, this.role.y, GROUND_ZORDER);
    smoke.scale.set(0.8);
    smoke.angle = this.random() * 360;
    engine.tweens.to(smoke, { alpha: 0 }, 750);
    engine.tweens.to(smoke.scale, { x: 0.4, y: 0.4 }, 750, { owner: smoke, done: () => smoke.destroy() });
  }

  /** A flame above his head while he shoots faster. It flickers before it goes out. */
  showRage(seconds: number): void {
    const flame = this.game.effects.picture('battle/rage', this.role.x, this.role.y - FLAME, SKY_ZORDER);
    const each = (way: number): void => {
      flame.position.set(this.role.x, this.role.y - FLAME);
      flame.visible = !this.game.hero.isDown;
      flame.scale.set(ease.backOut(Math.min(1, (way * seconds) / KINDLING)) + 0.1 * Math.sin(100 * way));
      if (way <= 0.6) return;
      const late = 6 * (1 - (1 - way) / 0.4);
      flame.alpha = Math.abs(Math.cos(late * late));
    };
    this.game.engine.tweens.to({ way: 0 }, { way: 1 }, seconds * 1000, {
      owner: flame,
      each,
      done: () => flame.destroy(),
    });
  }
}
