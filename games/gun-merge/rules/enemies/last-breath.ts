/*
 * Carries out the end of an enemy whose death countdown has run out. Children start at the
 * parent's hit box and tween outwards, inactive until they arrive; a burner can hurt the hero. The
 * outcome is told of the death before the enemy leaves the list.
 */
import { distanceSqr, getPointCircleRandom } from '../../shell/geometry';
import type { Point } from '../../tables/records';
import type { Enemy } from './enemy';
import { ENEMY_TYPE } from './enemy-type';
import { ACTIVE, EMERGING } from './status';

/**
 * Compared with a squared distance, so the blast reaches about 245 units.
 */
const EXPLOSION_SQR = 60000;

/** A dead enemy leaves the field: children come out, a burner explodes, its coins fly. */
export function breatheOut(enemy: Enemy): void {
  const { game, config, s } = enemy;
  const { effects, player, hero } = game;
  enemy.clearDelay = 0;
  if (config.childId > 0 && config.childNum > 0) bearChildren(enemy);
  if (config.type === ENEMY_TYPE.burner) {
    effects.play('c04_bullet_red', s.x, s.y, { scale: 1.8 });
    effects.play('kuangbao_icon', s.x, s.y, { scale: 1.5 });
    player.playSound('boom1');
    if (distanceSqr(hero.role, s) <= EXPLOSION_SQR) hero.onBeAttack(config.damage);
  }
  game.outcome.onEnemyDead(enemy);
  game.enemies.destroyEnemy(enemy.id);
}

function bearChildren(parent: Enemy): void {
  const { game, config, refPoint } = parent;
  game.player.playSound('zombieShenYin1');
  for (let i = 0; i < config.childNum; i++) {
    const child = game.enemies.createEnemy(config.childId, refPoint.x, refPoint.y, parent.isKeyEnemy);
    if (!child) return;
    child.isKeyEnemyChild = parent.isKeyEnemy;
    hatch(child, getPointCircleRandom(game.engine.random, refPoint.x, refPoint.y, 30));
  }
}

/** Grows out of nothing on its way to a place, and does nothing else until it is there. */
export function hatch(child: Enemy, { x, y }: Point): void {
  const { s, size } = child;
  const from = { x: s.x, y: s.y };
  child.status = EMERGING;
  s.resize(0);
  const each = (way: number): void => {
    s.put(from.x + (x - from.x) * way, from.y + (y - from.y) * way);
    // Full size comes before the goal: at way 0.5 the child has 0.65 of its size, from about 0.77
    // on all of it.
    s.resize(Math.min(1.3 * way, 1) * size);
  };
  const done = (): void => {
    child.status = ACTIVE;
  };
  // The tween runs on a throwaway object, so the body is named as owner: `onDead` and `destroy`
  // clear tweens by it.
  child.game.engine.tweens.to({ way: 0 }, { way: 1 }, 800, { owner: s, each, done });
}
