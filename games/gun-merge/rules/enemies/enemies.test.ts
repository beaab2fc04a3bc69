/*
 * Puts enemies of the table on an empty field, lets simulated time pass, and checks where they
 * stand, what they play and what the hero has left of his 4 hit points. `come` adjusts an enemy's
 * record and creates the enemy; `pass` or `engine.step` then moves the fight on. Many tests look
 * just before and just after the moment of a change, so their numbers depend on the speeds and
 * ranges they set.
 */
import { expect, it } from 'vitest';
import type { EnemyRecord, Point } from '../../tables/records';
import { emptyField, pass, type TestBattle } from '../../testing/new-battle';
import type { Enemy } from './enemy';

/** Enemies of the table by what they do. */
const WALKER = 22;
const ARMOURED = 13;
const RISER = 16;
const CIRCLER = 19;
const BOMBER = 6;
const THROWER = 11;
const CHARGER = 24;
const FLYER = 25;
const SPRINTER = 4;
const BURNER = 23;
const CHILD_THROWER = 21;
const MISSILE_MAN = 12;

/** An enemy so far from the hero, who stands at (0, -100), with what the test relies on. */
function come(game: TestBattle, id: number, distance: number, config: Partial<EnemyRecord> = {}): Enemy {
  // This changes the record in the game's table, so later enemies with the same id in that game
  // have the values too.
  Object.assign(game.tables.enemy.getConfig(id)!, config);
  return game.enemies.createEnemy(id, distance, -100)!;
}

/** Puts up a rectangular obstacle, or with type -1 the edge of the field. */
function fence(game: TestBattle, left: number, top: number, right: number, bottom: number, type = 0): void {
  const at = (x: number, y: number): Point => ({ x, y });
  game.ground.addBlockInfo({ type, points: [at(left, top), at(right, top), at(right, bottom), at(left, bottom)] });
}

const distanceOf = ({ s, game }: Enemy): number => Math.hypot(s.x - game.hero.role.x, s.y - game.hero.role.y);

// The values fit 100 + 14.2 for each stage: 114.2 at stage 1, 2230 at stage 150. The last is 3 ×
// 2230 and not 3 × 5780, which fits a growth that has ended by stage 400 and a key enemy with
// three times the health.
it.each([
  { stage: 1, isKey: false, hp: 114.2 },
  { stage: 150, isKey: false, hp: 2230 },
  { stage: 400, isKey: true, hp: 6690 },
])('has $hp hit points at stage $stage', ({ stage, isKey, hp }) => {
  const game = emptyField();
  game.player.stageId = stage;
  game.tables.enemy.getConfig(WALKER)!.hp = 100;
  expect(game.enemies.createEnemy(WALKER, 0, 0, isKey)!.hp).toBeCloseTo(hp);
});

it('walks up, strikes, and waits a second before it follows', () => {
  const game = emptyField();
  const enemy = come(game, WALKER, 100, { speed: 50, closeToSqr: 60 ** 2, attackFreq: 3, damage: 1 });
  // From 100 to 60 pixels at 50 a second takes 0.8 s, so the first look comes just before the blow
  // and the second just after it.
  pass(game, 0.7);
  expect(game.hero.hp).toBe(4);
  pass(game, 0.3);
  expect(game.hero.hp).toBe(3);
  game.hero.role.put(-200, -100);
  const { x } = enemy.s;
  // The hold runs from the last step in range: 0.9 s later it still stands, 1.2 s later it has
  // moved.
  pass(game, 0.9);
  expect(enemy.s.x).toBe(x);
  pass(game, 0.3);
  expect(enemy.s.x).toBeLessThan(x);
});

it('turns to a hero who runs past it, but not in ice', () => {
  const game = emptyField();
  const enemy = come(game, MISSILE_MAN, 150);
  const facesHeroAt = (x: number): boolean => {
    game.hero.role.put(x, -100);
    pass(game, 0.1);
    // A figure looks left unless it is mirrored, so it faces the hero when "mirrored" and "he is
    // on its right" are both true or both false.
    return enemy.s.scale.x < 0 === x > enemy.s.x;
  };
  expect([facesHeroAt(0), facesHeroAt(300)]).toEqual([true, true]);
  enemy.ice(1);
  expect(facesHeroAt(0)).toBe(false);
});

it('loses its armour at half its health and stands still for it', () => {
  const game = emptyField();
  const enemy = come(game, ARMOURED, 300);
  pass(game, 0.5);
  // This leaves 60 % of its health and the armour stays on; the next blow leaves 40 %, which is
  // below half.
  enemy.onBeAttack(enemy.hpMax * 0.4);
  expect(enemy.skPlayName).toBe('walk_e');
  enemy.onBeAttack(enemy.hpMax * 0.2);
  expect(enemy.skPlayName).toBe('dead_2');
  const { x } = enemy.s;
  pass(game, 0.55);
  expect(enemy.s.x).toBe(x);
  pass(game, 0.2);
  expect(enemy.skPlayName).toBe('walk');
  expect(enemy.s.x).toBeLessThan(x);
});

it('comes out of the ground before it can be shot', () => {
  const game = emptyField();
  const enemy = come(game, RISER, 180);
  pass(game, 0.4);
  // While it rises it has status -1 and no height; 1.5 s after its creation it is active and
  // full-grown.
  expect([enemy.status, enemy.s.scale.y]).toEqual([-1, 0]);
  pass(game, 1.1);
  expect(enemy.isActive).toBe(true);
  expect(enemy.s.scale.y).toBe(enemy.size);
});

// At 50 pixels a second, 2 s make 100 pixels. One second in ice leaves 50, and one second slowed
// gives 0.33 × 50 + 50 = 66.5.
it.each([
  { what: 'walks', hinder: () => {}, way: 100 },
  { what: 'stands still while it is frozen', hinder: (enemy: Enemy) => enemy.ice(1), way: 50 },
  { what: 'has a third of its time while it is slowed', hinder: (enemy: Enemy) => enemy.iceSlow(1), way: 66.5 },
])('$what', ({ hinder, way }) => {
  const game = emptyField();
  const enemy = come(game, WALKER, 500, { speed: 50 });
  hinder(enemy);
  pass(game, 2);
  expect(Math.abs(500 - enemy.s.x - way)).toBeLessThan(1);
});

it.each([
  { distance: 140, orbits: false },
  { distance: 180, orbits: true },
  { distance: 210, orbits: false },
])('starts an orbit at $distance pixels: $orbits', ({ distance, orbits }) => {
  const game = emptyField();
  // With a range and a speed of 0 it neither strikes nor walks up to him, so the distance at the
  // start decides about the orbit.
  const enemy = come(game, CIRCLER, distance, { closeToSqr: 0, speed: 0 });
  pass(game, 0.1);
  expect(enemy.type3CirclePoint).toEqual(orbits ? { x: 0, y: -100 } : null);
  if (!orbits) return;
  expect(enemy.type3CircleTime).toBeGreaterThan(4.9);
  expect(enemy.type3CircleTime).toBeLessThan(10);
  // Around where the hero stood, not around him.
  game.hero.role.put(0, 0);
  // At least 4.9 s of the orbit are left, so it is still under way after these 3 s.
  pass(game, 3);
  expect(Math.hypot(enemy.s.x, enemy.s.y + 100)).toBeCloseTo(180, 0);
});

it.each([
  { who: CHILD_THROWER, windUp: 0.92 },
  { who: MISSILE_MAN, windUp: 0.7 },
  { who: THROWER, windUp: 0.92 },
])('enemy $who fires after $windUp s, or never if it falls before', ({ who, windUp }) => {
  const game = emptyField();
  const { bltArr } = game.enemyBullets;
  const throwAt = (life: number): void => {
    const enemy = come(game, who, 200);
    pass(game, life);
    enemy.onDead();
    pass(game, 0.3);
  };
  // It falls 0.05 s before the shot is due, and the 0.3 s after that go past the moment: a timer
  // that outlived its enemy would show here.
  throwAt(windUp - 0.05);
  expect(bltArr).toHaveLength(0);
  throwAt(windUp + 0.1);
  expect(bltArr).toHaveLength(1);
});

it('sprints two and a half times as fast as it walks', () => {
  const game = emptyField();
  const enemy = come(game, SPRINTER, 900, { speed: 40 });
  const speeds = new Set<number>();
  for (let i = 0; i < 100; i++) {
    const { x } = enemy.s;
    pass(game, 0.1);
    speeds.add(Math.round((x - enemy.s.x) * 10));
  }
  // In 0.1 s it covers 4 pixels walking or 10 sprinting. Intervals in which the pace changes give
  // values between these, and the filter drops them.
  expect([...speeds].sort((a, b) => a - b).filter((speed) => speed === 40 || speed === 100)).toEqual([40, 100]);
});

it('bombs twice as often once it is badly hurt', () => {
  const game = emptyField();
  const enemy = come(game, BOMBER, 200, { attackFreq: 2, closeToSqr: 500 ** 2 });
  const seen = new Set<number>();
  // Counts ids after every step, because one bomb can lie in the array for many steps.
  const bombs = (seconds: number): number => {
    seen.clear();
    for (let i = 0; i < seconds * 60; i++) {
      game.engine.step();
      for (const { id } of game.enemyBullets.bltArr) seen.add(id);
    }
    return seen.size;
  };
  bombs(0.1);
  const calm = bombs(8);
  enemy.onBeAttack(enemy.hpMax * 0.6);
  // Calm, one bomb in 2 s makes about 4 in 8 s; badly hurt, it is about 8. The factor 1.5 leaves
  // room for bombs at the edges of the two stretches.
  expect(bombs(8)).toBeGreaterThan(calm * 1.5);
});

it('charges at where the hero stood', () => {
  const game = emptyField();
  const enemy = come(game, CHARGER, 220, { speed: 120, closeToSqr: 0 });
  let left = 60 * 20;
  // Waits for the charge, state 3, but for 20 s at most, so the loop ends even if none comes.
  while (enemy.attackState !== 3 && left-- > 0) game.engine.step();
  expect(enemy.targetPoint).toEqual({ x: 0, y: -100 });
  game.hero.role.put(0, 900);
  // The charge lasts 2 s, so it is still running. At speed 120 it covers 0.02 × 120 = 2.4 times
  // the remaining way a second, which leaves about 1 % after 1.9 s.
  pass(game, 1.9);
  expect(Math.hypot(enemy.s.x, enemy.s.y + 100)).toBeLessThan(30);
});

it('strolls around what stopped it, and reaches a hero who stands still', () => {
  const game = emptyField();
  // The wall stands across the straight way at height -100 and reaches 300 pixels to either side
  // of it.
  fence(game, 350, -400, 400, 200);
  come(game, CHARGER, 900);
  pass(game, 20);
  expect(game.hero.hp).toBeLessThan(4);
});

it('flies to and fro over everything', () => {
  const game = emptyField();
  const enemy = come(game, FLYER, 0, { speed: 300, closeToSqr: 0 });
  const sides: number[] = [];
  for (let i = 0; i < 60 * 12; i++) {
    game.engine.step();
    const side = Math.sign(enemy.s.scale.x);
    if (side !== sides.at(-1)) sides.push(side);
    // It turns back once it is more than 550 pixels to the right, and a step of 300 / 60 = 5
    // pixels takes it to 555 at most.
    expect(Math.abs(enemy.s.x)).toBeLessThan(560);
  }
  expect(sides.length).toBeGreaterThan(3);
});

it.each([
  { distance: 100, hp: 3 },
  { distance: 300, hp: 4 },
])('explodes $distance pixels from the hero', ({ distance, hp }) => {
  const game = emptyField();
  const enemy = come(game, BURNER, distance, { closeToSqr: 0, speed: 0, damage: 1 });
  enemy.onDead();
  // The blast comes between 1.1 and 1.3 s after its death, and reaches 100 pixels but not 300.
  pass(game, 1.1);
  expect(game.hero.hp).toBe(4);
  pass(game, 0.2);
  expect(game.hero.hp).toBe(hp);
});

it('slides along what stands in its way, and walks around it where that leads nowhere', () => {
  const game = emptyField();
  fence(game, 150, -180, 180, -20);
  game.hero.role.put(0, 80);
  const slider = come(game, WALKER, 180.1, { speed: 60, closeToSqr: 60 ** 2 });
  game.engine.step();
  // A step is 60 / 60 = 1 pixel, here diagonal. The wall stops the part along x, and the part
  // along y, 0.7071, remains.
  expect([slider.s.x, slider.s.y]).toEqual([180.1, expect.closeTo(-100 + Math.SQRT1_2)]);
  game.enemies.destroyAllEnemy();
  game.hero.role.put(0, -100);
  // Now the hero is straight behind the wall, so there is no sideways part to slide with. Speed
  // and range are still those set for the first enemy.
  const enemy = come(game, WALKER, 300);
  pass(game, 9);
  expect(distanceOf(enemy)).toBeLessThan(61);
});

it('turns back where it can’t walk around something on the first side', () => {
  const game = emptyField();
  // An L whose arm, from x = 100 to 180, lies between the enemy at (150, -100) and the hero at
  // (150, 0). The upright at 160 closes the right side, so the short way leads around the left
  // end.
  const nook = [
    [160, -300],
    [180, -300],
    [180, -70],
    [100, -70],
    [100, -90],
    [160, -90],
  ] as const;
  game.ground.addBlockInfo({ type: 0, points: nook.map(([x, y]) => ({ x, y })) });
  game.hero.role.put(150, 0);
  const enemy = come(game, WALKER, 150, { speed: 60, closeToSqr: 60 ** 2 });
  pass(game, 6);
  expect(distanceOf(enemy)).toBeLessThan(61);
});

it('turns back where the way around an obstacle ends at the edge of the field', () => {
  const game = emptyField();
  fence(game, -300, -300, 300, 300, -1);
  // It touches the edge at x = 300, so the enemy below it can get past only on the left, around x
  // = 150.
  fence(game, 150, 0, 300, 50);
  game.hero.role.put(250, -200);
  game.enemies.createEnemy(WALKER, 232, 280);
  pass(game, 20);
  expect(game.hero.hp).toBeLessThan(4);
});

it('keeps a little distance from its neighbours', () => {
  const game = emptyField();
  const crowd = [0, 1, 2, 3].map((i) => come(game, WALKER, 400 + i, { speed: 20 }));
  pass(game, 2);
  const [a, b] = crowd;
  expect(Math.max(Math.abs(a!.s.x - b!.s.x), Math.abs(a!.s.y - b!.s.y))).toBeGreaterThan(15);
});

it('is drawn beside those who stand on the same spot, but never far from its place', () => {
  const game = emptyField();
  const crowd = [0, 1, 2, 3, 4, 5].map(() => come(game, WALKER, 60));
  pass(game, 2);
  const places = crowd.map(({ drawn, s }) => {
    // The shift is capped at 42 pixels, so 45 leaves a small margin.
    expect(Math.hypot(drawn.x - s.x, drawn.y - s.y)).toBeLessThan(45);
    return drawn;
  });
  const gaps = places.flatMap((a, i) => places.slice(0, i).map((b) => Math.hypot(a.x - b.x, a.y - b.y)));
  expect(Math.min(...gaps)).toBeGreaterThan(20);
});

it('is aimed at only while it lives, the newest first among equals', () => {
  const game = emptyField();
  const [first, second] = [come(game, WALKER, 200, { speed: 0 }), come(game, WALKER, -200, { speed: 0 })];
  pass(game, 0.1);
  expect(game.enemies.ENEMY_NEAREST).toBe(second);
  second.onDead();
  pass(game, 0.1);
  expect(game.enemies.ENEMY_NEAREST).toBe(first);
  // The fallen one is no target any more, but it still counts while it is on the field.
  expect(game.enemies.getEnemyCnt()).toBe(2);
  expect(distanceOf(first)).toBe(200);
  // Taken off the field between two steps, it is no longer a target, and the fight goes on.
  game.enemies.destroyOneEnemy();
  pass(game, 2);
  expect(game.enemies.getEnemyCnt()).toBe(0);
});
