import type { Sprite } from 'pixi.js';
import type { Figure } from '#engine/figures/figure';
import type { FlipBook } from '#engine/figures/flip-book';
import type { Enemy } from '../rules/enemies/enemy';
import { ENEMY_TYPE } from '../rules/enemies/enemy-type';
import { GROUND_ZORDER, SKY_LOWER_ZORDER } from '../rules/ground/depths';
import type { Point } from '../tables/records';
import { DamageNumber } from './damage-number';
import { HealthBar } from './health-bar';
import { OffScreenTip } from './off-screen-tip';

/** Of the ice around an enemy, as it is drawn. */
const ICE_HEIGHT = 90;
const MELTING_MS = 160;

/** Steps. Fast guns would make an enemy flicker, which hurts the eyes. */
const FLASH_EVERY = 24;

/** Steps from one push to the next: a flame would make an enemy tremble. */
const PUSH_EVERY = 8;
/** A hit pushes an enemy so many pixels back and lets it lean by so many radians; the last one throws it. */
const PUSH = 9;
const LEAN = 0.1;
const THROW = 2.2;
/** What is left of a push after each step. */
const CALMING = 0.82;

/** Seconds in which a dead enemy sinks into the cloud that takes it away. */
const SINKING = 0.16;
/** Most fall backwards: their middle lies so far behind their feet. */
const LYING = 45;

const SLOWED = 0x5462ff;
const AS_DRAWN = 0xffffff;

/** What is seen around an enemy and changes nothing: shadow, marker, health, wounds, ice. */
export class EnemyLooks {
  readonly borderTip: OffScreenTip;
  private readonly shadow: Sprite;
  private readonly keyEffect: Sprite | null;
  private health: HealthBar | null = null;
  private number: DamageNumber | null = null;
  private cloud: Figure | null = null;
  private iceEffect: FlipBook | null = null;
  private flashedAt = Number.NEGATIVE_INFINITY;
  private pushedAt = Number.NEGATIVE_INFINITY;
  /** How far the last hit still moves it, from 1 to 0. Only its drawing moves: the rules know nothing of it. */
  private push = 0;
  /** How far beside its place it is drawn, because others stand there too. */
  readonly aside: Point = { x: 0, y: 0 };

  constructor(private readonly enemy: Enemy) {
    const { effects } = enemy.game;
    this.borderTip = new OffScreenTip(enemy);
    this.shadow = effects.picture('battle/shadow', 0, 0, GROUND_ZORDER);
    this.keyEffect = enemy.isKeyEnemy ? effects.picture('battle/key-mark', 0, 0, GROUND_ZORDER) : null;
    if (this.keyEffect) effects.breathe(this.keyEffect, [0.5, 1], [1, 1.3]);
  }

  /** How far above its feet its health is shown: higher for tall ones. */
  private get height(): number {
    const { s, config, size } = this.enemy;
    return Math.max(config.type === ENEMY_TYPE.charger ? 200 : 140, -0.9 * s.data.bounds.y * size);
  }

  /** Where it is drawn. */
  get x(): number {
    return this.enemy.s.x + this.aside.x;
  }

  get y(): number {
    return this.enemy.s.y + this.aside.y;
  }

  /** Follows the enemy. */
  update(dt: number): void {
    const { s, size, hp, clearDelay } = this.enemy;
    const { x, y } = this;
    this.shadow.position.set(x, y);
    this.keyEffect?.position.set(x, y);
    this.sway();
    if (clearDelay > 0 && clearDelay < SINKING) this.sink(clearDelay / SINKING);
    this.shadow.alpha = s.alpha * Math.min(1, s.scale.y / size);
    if (!this.health) return;
    this.health.position.set(x, y - this.height);
    this.health.update(dt, hp <= 0);
  }

  showHit(damage: number, isCritHit: boolean): void {
    const { game, s, hp, hpMax, hasLargeBar } = this.enemy;
    const { x, y } = this;
    if (!hasLargeBar) {
      this.health ??= new HealthBar(game);
      this.health.position.set(x, y - this.height);
      this.health.show(hp / hpMax);
    }
    // No hit counts while a new player learns to walk.
    if (damage <= 0) return;
    this.number ??= new DamageNumber(game);
    this.number.show(damage, isCritHit, x, y - this.height - 22);
    const { steps } = game.engine;
    if (hp <= 0 || steps - this.pushedAt >= PUSH_EVERY) {
      this.pushedAt = steps;
      this.push = hp <= 0 ? THROW : 1;
    }
    if (steps - this.flashedAt < FLASH_EVERY) return;
    this.flashedAt = steps;
    s.flash();
  }

  /** A cloud takes the dead away. Burners leave in a fire of their own. */
  private sink(left: number): void {
    const { s, config, game } = this.enemy;
    const x = this.x + LYING * s.scale.x;
    if (!this.cloud && config.type !== ENEMY_TYPE.burner) this.cloud = game.effects.play('d01_baozha', x, this.y);
    s.alpha = left;
  }

  /** It faces the hero, so backwards is the same way in its own drawing whichever side it comes from. */
  private sway(): void {
    const { s, size } = this.enemy;
    this.push = this.push > 0.02 ? this.push * CALMING : 0;
    s.pivot.x = (-PUSH * this.push - Math.sign(s.scale.x) * this.aside.x) / size;
    s.pivot.y = -this.aside.y / size;
    s.rotation = Math.sign(s.scale.x) * LEAN * this.push;
  }

  /** Stays on its last picture, and where the enemy was. */
  showIce(): void {
    this.hideIce();
    const { game, config } = this.enemy;
    const ice = game.engine.animations.flipBook('battle/ice', 8);
    ice.pivot.set(86, 120);
    ice.position.set(this.x, this.y);
    ice.scale.set(config.colliderH / ICE_HEIGHT);
    ice.zIndex = SKY_LOWER_ZORDER;
    ice.play();
    this.iceEffect = game.ground.map.addChild(ice);
  }

  /** It breaks: bursts a little and is gone. */
  hideIce(): void {
    const { iceEffect: ice, enemy } = this;
    if (!ice) return;
    this.iceEffect = null;
    const { tweens } = enemy.game.engine;
    const { x, y } = ice.scale;
    tweens.to(ice.scale, { x: 1.25 * x, y: 1.1 * y }, MELTING_MS, { owner: ice, ease: 'cubicOut' });
    tweens.to(ice, { alpha: 0 }, MELTING_MS, { done: () => ice.destroy() });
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
