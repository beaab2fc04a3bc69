import type { Container, Sprite } from 'pixi.js';
import type { Figure } from '#engine/figures/figure';
import type { FlipBook } from '#engine/figures/flip-book';
import type { Enemy } from '../rules/enemies/enemy';
import { ENEMY_TYPE } from '../rules/enemies/enemy-type';
import { BURIED } from '../rules/enemies/status';
import { GROUND_ZORDER, SKY_LOWER_ZORDER } from '../rules/ground/depths';
import { BodyNode } from './body-node';
import { DamageNumber } from './damage-number';
import { HealthBar } from './health-bar';
import { OffScreenTip } from './off-screen-tip';
import type { Scene } from './scene';

/** Of the ice around an enemy, as it is drawn. */
const ICE_HEIGHT = 90;
const MELTING_MS = 160;

/** Steps. Fast guns would make an enemy flicker, which hurts the eyes. */
const FLASH_EVERY = 24;

/** Steps from one push to the next: a flame would make an enemy tremble. */
const PUSH_EVERY = 8;
/** Pixels by which a hit pushes an enemy back, and radians by which it leans. The deadly one does more, by this factor. */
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

/** How an enemy looks: its figure, and what is seen around it. */
export class EnemyNode extends BodyNode<Figure> {
  private readonly borderTip: OffScreenTip;
  private readonly keyEffect: Sprite | null;
  private health: HealthBar | null = null;
  private number: DamageNumber | null = null;
  private cloud: Figure | null = null;
  /** Its age when it was last drawn. */
  private age = 0;
  private iceEffect: FlipBook | null = null;
  private flashedAt = Number.NEGATIVE_INFINITY;
  private pushedAt = Number.NEGATIVE_INFINITY;
  /** How far the last hit still moves it, from 1 to 0. */
  private push = 0;

  constructor(
    scene: Scene,
    private readonly enemy: Enemy,
  ) {
    const { config, s } = enemy;
    const { engine, game } = scene;
    super(scene, scene.figure(config.res), s);
    this.borderTip = new OffScreenTip(scene, enemy);
    this.keyEffect = enemy.isKeyEnemy ? scene.picture('battle/key-mark', 0, 0, GROUND_ZORDER) : null;
    if (this.keyEffect) scene.breathe(this.keyEffect, [0.5, 1], [1.3, 1]);
    if (enemy.status === BURIED) scene.showGoUpEnemy(enemy);
    else if (enemy.fadesIn) {
      this.alpha = 0;
      engine.tweens.to<Container>(this, { alpha: 1 }, game.enemyOutManager.OUT_FADEIN_TIME);
    }
    enemy.wounded.on(this, (damage, isCritHit) => this.showHit(damage, isCritHit));
  }

  /** How far above its feet its health is shown: higher for tall ones. */
  private get top(): number {
    const { config, size } = this.enemy;
    return Math.max(config.type === ENEMY_TYPE.charger ? 200 : 140, -0.9 * this.look.data.bounds.y * size);
  }

  override update(): void {
    const { age, clearDelay, drawn, hp, iceSlowDuration, isActive, isInIce, s, size } = this.enemy;
    const { x, y } = drawn;
    super.update();
    this.zIndex = y;
    this.look.head.rate = this.enemy.getPlaybackRate();
    this.tint = iceSlowDuration > 0 ? SLOWED : AS_DRAWN;
    this.sway();
    if (clearDelay > 0 && clearDelay < SINKING) this.sink(clearDelay / SINKING);
    if (!isInIce) this.hideIce();
    else if (!this.iceEffect) this.showIce();
    if (isActive) this.borderTip.update();
    this.shadow.alpha = this.alpha * Math.min(1, s.scale.y / size);
    this.keyEffect?.position.copyFrom(drawn);
    this.health?.position.set(x, y - this.top);
    this.health?.update(age - this.age, hp <= 0);
    this.age = age;
  }

  private showHit(damage: number, isCritHit: boolean): void {
    const { drawn, hp, hpMax, hasLargeBar } = this.enemy;
    const { x, y } = drawn;
    if (!hasLargeBar) {
      this.health ??= new HealthBar(this.scene);
      this.health.position.set(x, y - this.top);
      this.health.show(hp / hpMax);
    }
    // No hit counts while a new player learns to walk.
    if (damage <= 0) return;
    this.number ??= new DamageNumber(this.scene);
    this.number.show(damage, isCritHit, x, y - this.top - 22);
    const { steps } = this.scene.engine;
    if (hp <= 0 || steps - this.pushedAt >= PUSH_EVERY) {
      this.pushedAt = steps;
      this.push = hp <= 0 ? THROW : 1;
    }
    if (steps - this.flashedAt < FLASH_EVERY) return;
    this.flashedAt = steps;
    this.look.flash();
  }

  /** A cloud takes the dead away. Burners leave in a fire of their own. */
  private sink(left: number): void {
    const { s, config, drawn } = this.enemy;
    const x = drawn.x + LYING * s.scale.x;
    if (!this.cloud && config.type !== ENEMY_TYPE.burner) this.cloud = this.scene.play('d01_baozha', x, drawn.y);
    this.alpha = left;
  }

  /** It faces the hero, so backwards is the same way in its own drawing whichever side it comes from. */
  private sway(): void {
    const { s, size, drawn } = this.enemy;
    const { aside } = drawn;
    this.push = this.push > 0.02 ? this.push * CALMING : 0;
    this.pivot.x = (-PUSH * this.push - Math.sign(s.scale.x) * aside.x) / size;
    this.pivot.y = -aside.y / size;
    this.rotation = Math.sign(s.scale.x) * LEAN * this.push;
  }

  /** Stays on its last picture, and where the enemy was. */
  private showIce(): void {
    const { config, drawn } = this.enemy;
    const { engine, map } = this.scene;
    const ice = engine.animations.flipBook('battle/ice', 8);
    ice.pivot.set(86, 120);
    ice.position.copyFrom(drawn);
    ice.scale.set(config.colliderH / ICE_HEIGHT);
    ice.zIndex = SKY_LOWER_ZORDER;
    ice.play();
    this.iceEffect = map.addChild(ice);
  }

  /** It breaks: bursts a little and is gone. */
  private hideIce(): void {
    const { iceEffect: ice, scene } = this;
    if (!ice) return;
    this.iceEffect = null;
    const { tweens } = scene.engine;
    const { x, y } = ice.scale;
    tweens.to(ice.scale, { x: 1.25 * x, y: 1.1 * y }, MELTING_MS, { owner: ice, ease: 'cubicOut' });
    tweens.to(ice, { alpha: 0 }, MELTING_MS, { done: () => ice.destroy() });
  }

  override destroy(): void {
    this.hideIce();
    this.borderTip.hide();
    this.keyEffect?.destroy();
    this.health?.destroy({ children: true });
    this.number?.leave();
    super.destroy();
  }
}
