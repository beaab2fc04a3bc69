/*
 * Leads an enemy straight to the hero until it is in range to strike. It stands still while its
 * armour falls off or a hold lasts.
 */
import type { Behaviour, Enemy } from '../enemy';
import { stride, walkOn } from '../moves';
import { strike } from '../strike';

/** Walks up to the hero and strikes. */
export const walker: Behaviour = (enemy, dt) => {
  if (enemy.equipDestroyTime > 0) return;
  if (enemy.isInRange) strike(enemy);
  else if (enemy.catchHoldTime < 0) {
    showWalk(enemy);
    stride(enemy, dt);
    walkOn(enemy);
  }
};

export function showWalk(enemy: Enemy): void {
  // `play` ignores the animation that began last, so calling this in each step does not restart
  // it.
  enemy.s.play(enemy.wearsArmour ? 'walk_e' : 'walk');
}
