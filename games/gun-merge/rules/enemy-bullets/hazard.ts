import { ENEMY_TYPE } from '../enemies/enemy-type';
import type { BulletKind } from './enemy-bullet';
import { splash } from './splash';

/** Seconds until it blinks, and until it is gone. A burner's fire is short. */
const MINE = { blink: 25, life: 30 };
const FIRE = { blink: 4, life: 6 };

/** Lies on the ground until the hero steps on it. */
export const hazard: BulletKind = {
  begin(bullet) {
    if (bullet.config.type === ENEMY_TYPE.burner) return;
    bullet.isFlat = true;
    bullet.s.resize(1.3);
  },

  step(bullet) {
    const { blink, life } = bullet.config.type === ENEMY_TYPE.burner ? FIRE : MINE;
    if (bullet.passes(blink)) bullet.warning = 'blinks';
    return bullet.hit(bullet.s) || bullet.currTime >= life;
  },

  end: splash,
};
