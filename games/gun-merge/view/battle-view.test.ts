/*
 * Runs the rules without a screen, lets `pass` move time on, and then checks what `BattleView` has
 * made of them: the gun's direction, the nodes left on the map and the hero's face.
 */
import { expect, it, vi } from 'vitest';
import { emptyField, pass } from '../testing/new-battle';
import { BattleView } from './battle-view';

it('points the barrel at the target in every direction', () => {
  const game = emptyField();
  const { map } = new BattleView(game.engine, game).scene;
  const gun = map.getChildByLabel('gun', true)!;
  // The muzzle is the picture's upper left corner.
  expect(gun.getLocalBounds()).toMatchObject({ x: 0, y: 0 });
  // Moves the grip to (94.38, 66), away from the muzzle at (0, 0), so that the line between them
  // has a direction to measure.
  gun.pivot.set(0.66 * 143, 0.66 * 100);
  for (let turn = 0; turn < 8; turn++) {
    const aim = { x: Math.cos((turn * Math.PI) / 4), y: Math.sin((turn * Math.PI) / 4) };
    Object.assign(game.steering.draggingDir, aim);
    // Just turned round, he doesn't turn back at once.
    pass(game, 0.15);
    const muzzle = map.toLocal({ x: 0, y: 0 }, gun);
    const grip = map.toLocal(gun.pivot, gun);
    // The difference of two angles may be off by a full turn, as `atan2` jumps from π to -π. The
    // cosine ignores that; above 0.99 means within about 8 degrees.
    const off = Math.atan2(muzzle.y - grip.y, muzzle.x - grip.x) - Math.atan2(aim.y, aim.x);
    expect(Math.cos(off)).toBeGreaterThan(0.99);
  }
});

it('shows all that fights, and leaves nothing on the map once it has gone', () => {
  const game = emptyField({ saved: { petId: '2', petList: '2,1' } });
  const { map, tips } = new BattleView(game.engine, game).scene;
  // Counted after the view's first update, so what it draws at once belongs to the baseline.
  const before = map.children.length;
  const [thrower] = [12, 16, 23].map((id) => game.enemies.createEnemy(id, 150, -100, true)!);
  game.enemyBullets.createEnemyBullet(thrower!, 200, 0, 0, -100);
  game.hero.HERO_NOT_BE_HURT = true;
  game.player.autoShoot = true;
  game.skills.playSkill2();
  game.skills.playSkill3();
  pass(game, 2);
  expect(map.children.length).toBeGreaterThan(before + 10);
  game.player.autoShoot = false;
  game.enemies.destroyAllEnemy();
  game.enemyBullets.destroyAllEnemyBullet();
  pass(game, 8);
  expect([map.children.length, tips.children.length]).toEqual([before, 0]);
});

it('lets a revived hero look about as before he fell', () => {
  const game = emptyField();
  new BattleView(game.engine, game);
  const pictures = vi.spyOn(game.engine.files, 'picture');
  // The last head or ouch picture asked for, taken from all requests since the spy was set.
  const face = (): unknown => pictures.mock.calls.flatMap(([name]) => /head$|ouch$/.exec(name) ?? []).at(-1);
  game.hero.onBeAttack(99);
  pass(game, 0.9);
  expect(face()).toBe('ouch');
  game.outcome.revive();
  pass(game, 0.1);
  expect(face()).toBe('head');
});
