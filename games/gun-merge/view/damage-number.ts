import { Container } from 'pixi.js';
import { Digits } from '#engine/controls/digits';
import { SKY_HIGHER_ZORDER } from '../rules/ground/depths';
import { numberToString } from '../shell/number-text';
import type { Scene } from './scene';

/** Hits within this many steps add up in one number: a flame would write a column of them. */
const TOGETHER = 11;
const FADED_MS = 530;

/** The damage of the last hits, above the enemy. */
export class DamageNumber extends Container {
  private readonly digits = this.addChild(new Digits({ size: 34 }));
  private firstHit = Number.NEGATIVE_INFINITY;
  private sum = 0;

  constructor(private readonly scene: Scene) {
    super({ label: 'damage', zIndex: SKY_HIGHER_ZORDER });
    this.digits.fit(0, 0);
    scene.map.addChild(this);
  }

  show(damage: number, isCritHit: boolean, x: number, y: number): void {
    const { steps, motion } = this.scene.engine;
    const goesOn = steps - this.firstHit < TOGETHER;
    this.sum = goesOn ? this.sum + damage : damage;
    this.digits.text = `-${numberToString(this.sum)}`;
    if (isCritHit || !goesOn) this.digits.fill = isCritHit ? '#ff9a3a' : '#ffe14a';
    if (goesOn) return;
    this.firstHit = steps;
    this.position.set(x, y);
    motion.play('hit', { number: this.digits });
  }

  /** The enemy is gone; the last number still fades out. */
  leave(): void {
    this.scene.engine.timers.after(this, FADED_MS, () => this.destroy({ children: true }));
  }
}
