/*
 * A bullet that never moves: it throbs where it was laid, and the hero's distance from that spot
 * is measured only once, as it ends.
 */
import type { BulletKind } from './enemy-bullet';

const STRIKES_AT = 2;

/** Marks a place that blows up two seconds later. */
export const markedStrike: BulletKind = {
  begin(bullet) {
    bullet.s.resize(1.8);
    bullet.warning = 'throbs';
  },

  step: (bullet) => bullet.passes(STRIKES_AT),

  end(bullet) {
    const { game, s } = bullet;
    game.player.playSound('boom1');
    bullet.hit(s);
    game.effects.play('a03_zd_dl', s.x + 5, s.y - 370, { scale: 2, angle: -90 });
    game.effects.play('c04_bullet', s.x, s.y, { scale: 0.5 });
  },
};
