/*
 * Runs each bullet kind and checks when it ends, whom it hurts and what it leaves behind. The
 * helper makes one bullet through a short-lived enemy; the tests then move the hero by hand, let
 * time run, and read the bullet list, the hero's hearts or the enemy list. The hero starts with 4
 * hearts, and a hit takes one.
 */
import { expect, it } from 'vitest';
import type { EnemyRecord } from '../../tables/records';
import { emptyField, pass, type TestBattle } from '../../testing/new-battle';
import type { EnemyBullet } from './enemy-bullet';

interface Shot {
  id?: number;
  from?: [x: number, y: number];
  to?: [x: number, y: number];
  config?: Partial<EnemyRecord>;
}

/** A bullet of an enemy who has gone since. The hero stands at (0, -100). */
function shoot(
  game: TestBattle,
  bltType: number,
  { id = 22, from = [200, -100], to = [0, -100], config }: Shot = {},
): EnemyBullet {
  const record = game.tables.enemy.getConfig(id)!;
  // Written into the table record before the enemy is created from it; the test's own values come
  // last and win. A hit reaches 50 units, the limit included.
  Object.assign(record, { bltType, bltSpeed: 200, damage: 1, bltDamageSizeSqr: 50 ** 2, bltRes: 'toddler' }, config);
  const enemy = game.enemies.createEnemy(id, 900, 900)!;
  const bullet = game.enemyBullets.createEnemyBullet(enemy, ...from, ...to);
  // The bullet holds its own references to the enemy and its record, so it goes on without it, and
  // no enemy is left to hurt the hero.
  game.enemies.destroyAllEnemy();
  return bullet;
}

const HAZARD = 3;
const STRIKE = 6;
const MISSILE = 8;
const BURNER = 23;

it.each([
  { what: 'a mine', id: 22, blinks: 25, gone: 30 },
  { what: 'a burner’s fire', id: BURNER, blinks: 4, gone: 6 },
])('$what blinks at $blinks s and is gone at $gone s', ({ id, blinks, gone }) => {
  const game = emptyField();
  const { bltArr } = game.enemyBullets;
  const bullet = shoot(game, HAZARD, { id });
  // For the mine the checks fall at 24.9, 25.3, 29.9 and 30.1 s, close to either side of both
  // marks.
  pass(game, blinks - 0.1);
  expect(bullet.warning).toBeNull();
  pass(game, 0.4);
  expect(bullet.warning).toBe('blinks');
  pass(game, gone - blinks - 0.4);
  expect(bltArr).toHaveLength(1);
  pass(game, 0.2);
  expect(bltArr).toHaveLength(0);
  expect(game.hero.hp).toBe(4);
});

it('a mine ends with the step onto it', () => {
  const game = emptyField();
  shoot(game, HAZARD);
  pass(game, 1);
  game.hero.role.put(160, -100);
  pass(game, 0.1);
  expect(game.hero.hp).toBe(3);
  expect(game.enemyBullets.bltArr).toHaveLength(0);
});

it.each([
  { what: 'who stays', during: 20, at: 20, hp: 3 },
  { what: 'who comes too late', during: 300, at: 300, hp: 4 },
  { what: 'who leaves in time', during: 20, at: 300, hp: 4 },
  { what: 'who walks into it', during: 300, at: 20, hp: 3 },
])('a marked strike meets $what with $hp hearts left', ({ during, at, hp }) => {
  const game = emptyField();
  shoot(game, STRIKE, { from: [0, -100] });
  game.hero.role.put(during, -100);
  pass(game, 1.9);
  // The blast comes at 2 s, between 1.9 and 2.05, so only this second place counts.
  game.hero.role.put(at, -100);
  pass(game, 0.15);
  game.hero.role.put(0, -100);
  pass(game, 1);
  expect(game.hero.hp).toBe(hp);
});

it.each([
  { what: 'a lobbed shell', bltType: 2, bltSpeed: 200 },
  { what: 'a lobbed thing', bltType: 7, bltSpeed: 200 },
  { what: 'one that is faster than its landing circle', bltType: 7, bltSpeed: 6600 },
])('$what comes down where it was aimed', ({ bltType, bltSpeed }) => {
  const game = emptyField();
  const lob = (heroStays: boolean): number => {
    game.hero.role.put(0, -100);
    const { s } = shoot(game, bltType, { config: { bltSpeed } });
    const scale = s.scale.x;
    // Moved after the throw, so the target stays where it was; 60 units away is out of reach.
    if (!heroStays) game.hero.role.put(0, -160);
    pass(game, 0.02);
    // As large as it was thrown, and larger on its way up.
    expect(s.scale.x).toBeGreaterThanOrEqual(scale);
    pass(game, 3);
    expect(game.enemyBullets.bltArr).toHaveLength(0);
    return game.hero.hp;
  };
  expect(lob(false)).toBe(4);
  expect(lob(true)).toBe(3);
});

it('a missile flies straight on until it is far away', () => {
  const game = emptyField();
  const { s } = shoot(game, MISSILE);
  // 100 units beside the path is out of reach. The missile gives up about 447 units from the hero,
  // here after some 3.2 s.
  game.hero.role.put(0, 0);
  pass(game, 2);
  expect(s.x).toBeCloseTo(-200, 0);
  pass(game, 2);
  expect(game.enemyBullets.bltArr).toHaveLength(0);
  expect(game.hero.hp).toBe(4);
  shoot(game, MISSILE, { to: [0, 0] });
  pass(game, 1.5);
  expect(game.hero.hp).toBe(3);
});

it.each([
  { what: 'thrown', bltType: 1, activeAfter: 0.9 },
  { what: 'jumping', bltType: 9, activeAfter: 0 },
])('a $what child becomes an enemy where it lands', ({ bltType, activeAfter }) => {
  const game = emptyField();
  shoot(game, bltType, { config: { childId: 20 } });
  let left = 300;
  // Goes step by step, so that the child is seen in the very step in which it lands; the cap ends
  // the loop if it never does.
  while (game.enemyBullets.bltArr.length > 0 && left-- > 0) game.engine.step();
  const [child] = game.enemies.enemyArr;
  expect(child!.config.id).toBe(20);
  expect(Math.abs(child!.s.x)).toBeLessThan(25);
  expect(child!.isActive).toBe(activeAfter === 0);
  pass(game, activeAfter);
  expect(child!.isActive).toBe(true);
});
