/*
 * Tests a pet inside a running game: its damage, the rhythm of its attacks, its bombs and its
 * strolls. Each test builds a field with one pet and one motionless enemy, lets the engine step,
 * and then looks at the enemy's hp or the pet's position. Upper and lower bounds stand in for
 * exact values where chance has a say.
 */
import { expect, it } from 'vitest';
import type { PetRecord } from '../../tables/records';
import { emptyField, pass, type TestBattle } from '../../testing/new-battle';
import type { Enemy } from '../enemies/enemy';

const BITER = 1;
const THROWER = 2;
const SUMMONER = 5;

function withPet(id: number, config: Partial<PetRecord> = {}): { game: TestBattle; enemy: Enemy } {
  const game = emptyField();
  // Fixed numbers keep the expectations apart from the real tables; what a test passes in config
  // comes last and wins.
  Object.assign(game.tables.pet.getConfig(id)!, { damage: 10, attackFreq: 2, slowTime: 0 }, config);
  game.player.givePet(id);
  game.player.setPetId(id);
  game.resetPet();
  const enemy = game.enemies.createEnemy(22, 180, -100)!;
  Object.assign(enemy.config, { speed: 0, closeToSqr: 0 });
  return { game, enemy };
}

it('hits as hard as the equipped gun lets it', () => {
  const { game } = withPet(BITER);
  const perSecond = (id: number): number => {
    const { damage, bltFreq, bltCnt } = game.tables.gun.getConfig(id)!;
    return (damage / bltFreq) * bltCnt;
  };
  // 0.2 * (10 / 2) * 1 = 1: with the first gun the growth factor is 1.
  expect(game.pet!.GetPetDamage()).toBeCloseTo(1);
  game.player.changeUseCar(20);
  expect(game.pet!.GetPetDamage()).toBeCloseTo(perSecond(20) / perSecond(1));
});

it.each([
  { what: 'bites', id: BITER },
  { what: 'throws', id: THROWER },
])('$what every other second once it is near', ({ id }) => {
  const { game, enemy } = withPet(id);
  const times: number[] = [];
  for (let step = 0; step < 60 * 9; step++) {
    const { hp } = enemy;
    game.engine.step();
    if (enemy.hp < hp) times.push(step / 60);
  }
  expect(times.length).toBeGreaterThan(2);
  // The bound is below 1, not 2, because a thrower may fall back to idle one second after a throw,
  // find the same enemy and throw again at once.
  expect(Math.min(...times.slice(1).map((time, i) => time - times[i]!))).toBeGreaterThan(0.9);
});

it('calls bombs that go off when an enemy comes near', () => {
  // The first bomb is called at once; an attackFreq of 100 keeps a second one out of the test.
  const { game, enemy } = withPet(SUMMONER, { triggerRange: 60, damageRange: 120, attackFreq: 100 });
  expect(game.pet!.s.isSeen).toBe(false);
  enemy.s.x = 900;
  pass(game, 3);
  expect(game.pet!.bltArr).toHaveLength(1);
  // It lies 95 pixels from the hero.
  const near = Array.from({ length: 12 }, (_, i) => (i * Math.PI) / 6);
  // Twelve points, 30 degrees apart on the circle around the hero at (0, -100). Wherever the bomb
  // lies on it, one of them is within about 25 pixels, well inside the trigger range of 60.
  for (const angle of near) {
    enemy.s.put(95 * Math.cos(angle), -100 + 95 * Math.sin(angle));
    game.engine.step();
  }
  expect(game.pet!.bltArr).toHaveLength(0);
  expect(enemy.hp).toBeLessThan(enemy.hpMax);
});

it('does no harm while the hero lies on the ground', () => {
  const { game, enemy } = withPet(BITER);
  game.hero.hp = 0;
  pass(game, 6);
  expect(enemy.hp).toBe(enemy.hpMax);
});

it('strolls beside the hero while no enemy is near', () => {
  const { game, enemy } = withPet(BITER);
  enemy.onDead();
  let farthest = 0;
  for (let i = 0; i < 60 * 20; i++) {
    game.engine.step();
    const { s } = game.pet!;
    farthest = Math.max(farthest, Math.hypot(s.x, s.y + 100));
  }
  expect(farthest).toBeGreaterThan(60);
  expect(farthest).toBeLessThan(130);
});

it('comes back to a hero who stands still behind a fence', () => {
  const { game, enemy } = withPet(BITER);
  enemy.onDead();
  const corners = [
    [-900, 200],
    [900, 200],
    [900, 240],
    [-900, 240],
  ] as const;
  // The fence is 360 pixels from the hero at its nearest edge. That is beyond the 250 within which
  // obstacles hold the pet up, so it can climb across.
  game.ground.addBlockInfo({ type: 0, points: corners.map(([x, y]) => ({ x, y })) });
  game.hero.role.put(0, 600);
  pass(game, 10);
  const { x, y } = game.pet!.s;
  expect(Math.hypot(x, y - 600)).toBeLessThan(130);
});

it('begins a battle at the side of the hero, wherever he has strolled before', () => {
  const { game } = withPet(BITER);
  game.hero.role.put(400, 300);
  game.startBattle();
  expect([game.pet!.s.x, game.pet!.s.y]).toEqual([0, -100]);
});
