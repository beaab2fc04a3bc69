import type { Sprite } from 'pixi.js';
import type { FlipBook } from '#engine/figures/flip-book';
import { GROUND_ZORDER, SKY_LOWER_ZORDER } from '../ground/depths';
import { DamageNumber } from './damage-number';
import type { Enemy } from './enemy';
import { HealthBar } from './health-bar';
import { OffScreenTip } from './off-screen-tip';

const CHARGER = 8;

/** Of the ice around an enemy, as it is drawn. */
const ICE_HEIGHT = 90;

/** Steps. Fast guns would make an enemy flicker, which hurts the eyes. */
const FLASH_EVERY = 24;

const SLOWED = 0x5462ff;
const AS_DRAWN = 0xffffff;

/** What is seen around an enemy and changes nothing: shadow, marker, health, wounds, ice. */
export class EnemyLooks {
  readonly borderTip: OffScreenTip;
  private readonly shadow: Sprite;
  private readonly keyEffect: Sprite | null;
  private health: HealthBar | null = null;
  private number: DamageNumber | null = null;
  private iceEffect: FlipBook | null = null;
  private flashedAt = Number.NEGATIVE_INFINITY;

  constructor(private readonly enemy: Enemy) {
    const { effects } = enemy.game;
    this.borderTip = new OffScreenTip(enemy);
    this.shadow = effects.picture('battle/shadow', 0, 0, GROUND_ZORDER);
    this.keyEffect = enemy.isKeyEnemy ? effects.picture('battle/key-mark', 0, 0, GROUND_ZORDER) : null;
    if (this.keyEffect) effects.breathe(this.keyEffect, [0.5, 1], [1, 1.3]);
  }

  /** How far above its feet its health is shown: higher for those who are tall. */
  private get height(): number {
    const { s, config, size } = this.enemy;
    return Math.max(config.type === CHARGER ? 200 : 140, -0.9 * s.data.bounds.y * size);
  }

  /** Follows the enemy. */
  update(dt: number): void {
    const { s } = this.enemy;
    this.shadow.position.set(s.x, s.y);
    this.keyEffect?.position.set(s.x, s.y);
    if (!this.health) return;
    this.health.position.set(s.x, s.y - this.height);
    this.health.update(dt);
  }

  showHit(damage: number, isCritHit: boolean): void {
    const { game, s, hp, hpMax } = this.enemy;
    this.health ??= new HealthBar(game);
    this.health.show(hp / hpMax);
    // Nobody is hurt while a new player learns to walk.
    if (damage <= 0) return;
    this.number ??= new DamageNumber(game);
    this.number.show(damage, isCritHit, s.x, s.y - this.height + 20);
    const { steps } = game.engine;
    if (steps - this.flashedAt < FLASH_EVERY) return;
    this.flashedAt = steps;
    s.flash();
  }

  /** Stays on its last picture, and where the enemy was. */
  showIce(): void {
    this.hideIce();
    const { game, s, config } = this.enemy;
    const ice = game.engine.animations.flipBook('battle/ice', 8);
    ice.pivot.set(86, 120);
    ice.position.set(s.x, s.y);
    ice.scale.set(config.colliderH / ICE_HEIGHT);
    ice.zIndex = SKY_LOWER_ZORDER;
    ice.play();
    this.iceEffect = game.ground.map.addChild(ice);
  }

  hideIce(): void {
    this.iceEffect?.destroy();
    this.iceEffect = null;
  }

  turnBlue(isSlowed: boolean): void {
    this.enemy.s.tint = isSlowed ? SLOWED : AS_DRAWN;
  }

  destroy(): void {
    this.hideIce();
    this.borderTip.hide();
    this.shadow.destroy();
    this.keyEffect?.destroy();
    this.health?.destroy({ children: true });
    this.number?.leave();
  }
}
