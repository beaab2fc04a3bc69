import { monsterLayer } from '../../../shell/places';
import { throwIceCream } from '../ice-cream';
import { BaseMonster } from './base-monster';

/** So far above the end of its way it takes aim. */
const REACH = 350;

/** Throws ice cream at the best plant, once in its life. */
export class JianSuMonster extends BaseMonster {
  private attacked = false;

  override updateLogic(dt: number): void {
    super.updateLogic(dt);
    if (this.attacked || this.isDead || this.y <= monsterLayer.height - REACH) return;
    this.attacked = true;
    throwIceCream(this);
  }
}
