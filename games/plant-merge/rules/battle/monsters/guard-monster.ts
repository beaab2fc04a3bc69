import type { BaseBuff } from '../buffs';
import { BaseMonster, type Collider } from './base-monster';

/** Stops the bullets of the neighbouring lanes with its arms, which feel nothing. */
export class GuardMonster extends BaseMonster {
  /** They reach into the lanes beside it, and end above the feet: its own lane can hurt it. */
  private readonly arms: Collider = { x: -135, y: -120, width: 270, height: 80 };

  constructor(...birth: ConstructorParameters<typeof BaseMonster>) {
    super(...birth);
    this.colliders.push(this.arms);
  }

  override beHit(collider: Collider | undefined, damage: number, buff?: BaseBuff, bianyiBuff?: BaseBuff): void {
    if (collider !== this.arms) super.beHit(collider, damage, buff, bianyiBuff);
  }
}
