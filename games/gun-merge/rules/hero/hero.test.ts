/*
 * Plays short battles on an empty field to check the hero's gun, bullets, hearts, walking and
 * bombs. Two helpers set up a gun with plain numbers and enemies that stay put, so that the
 * expected damage and angles follow from simple sums. A test then lets battle time pass and
 * compares health, directions or positions.
 */
import { expect, it } from 'vitest';
import type { GunRecord } from '../../tables/records';
import { emptyField, pass, type TestBattle } from '../../testing/new-battle';

/** The hero stands at (0, -100) and holds a gun that does exactly this. */
function armed(gun: Partial<GunRecord>): TestBattle {
  const game = emptyField();
  const plain = { type: 0, bltFreq: 1, bltCnt: 1, duration: 1, bltSpeed: 300, size: 10, damage: 10 };
  const still = { critRate: 0, slowRate: 0, passCnt: 0, blastR: 0, blastDamage: 0 };
  // The given values are copied last and win over the plain ones. The gun's record is changed in
  // place, not replaced.
  Object.assign(game.heroGun.gunConfig!, plain, still, gun);
  game.player.autoShoot = true;
  return game;
}

/** An enemy that waits where it is put. */
function target(game: TestBattle, x: number, y = -100) {
  const enemy = game.enemies.createEnemy(22, x, y)!;
  enemy.catchHoldTime = 1000;
  enemy.config.closeToSqr = 0;
  return enemy;
}

it('fires a fan around its aim', () => {
  const game = armed({ bltCnt: 5 });
  // Level with the hero, so the aim is 0 degrees and the fan's own angles show.
  target(game, 300);
  pass(game, 0.1);
  const angles = game.bullets.bltArray.map(({ dir }) => Math.round((Math.atan2(dir.y, dir.x) * 180) / Math.PI));
  expect(angles).toEqual([0, -10, 10, -20, 20]);
});

// The gun reaches 350 pixels, so these two lie just inside and just outside. With a second between
// volleys, 0.1 seconds allow a single shot.
it.each([
  { distance: 340, shots: 1 },
  { distance: 360, shots: 0 },
])('fires $shots times at $distance pixels', ({ distance, shots }) => {
  const game = armed({});
  target(game, distance);
  pass(game, 0.1);
  expect(game.bullets.bltArray).toHaveLength(shots);
});

it.each([
  { what: 'ends in the first', passCnt: 0, hurt: [10, 0, 0] },
  { what: 'passes through two', passCnt: 2, hurt: [10, 10, 10] },
])('$what', ({ passCnt, hurt }) => {
  // The long wait between volleys leaves one bullet to do all the damage.
  const game = armed({ passCnt, bltFreq: 100 });
  const enemies = [120, 200, 280].map((x) => target(game, x));
  pass(game, 1.5);
  expect(enemies.map(({ hp, hpMax }) => Math.round(hpMax - hp))).toEqual(hurt);
});

it('bursts once and hurts all enemies around', () => {
  const game = armed({ bltFreq: 100, blastR: 90, blastDamage: 25 });
  const enemies = [200, 250, 400].map((x) => target(game, x));
  pass(game, 1.5);
  // The first takes the bullet's 10 and the blast's 25; the last stands beyond the blast radius of
  // 90.
  expect(enemies.map(({ hp, hpMax }) => Math.round(hpMax - hp))).toEqual([35, 25, 0]);
});

it.each([
  { after: 'a lost battle', defeat: { isPreWin: false } },
  { after: 'a revival', defeat: { reviveCntLeft: 1 } },
])('hits harder after $after', ({ defeat }) => {
  const game = armed({ bltFreq: 100 });
  Object.assign(game.outcome, defeat);
  const enemy = target(game, 150);
  pass(game, 1);
  expect(enemy.hpMax - enemy.hp).toBeCloseTo(15);
});

it('lets a flame roar only while it burns', () => {
  const game = armed({ type: 1 });
  const roars = () => game.engine.sound.played.filter(({ how }) => how.loop).map(({ over }) => over);
  target(game, 200);
  pass(game, 0.1);
  expect(roars()).toEqual([false]);
  game.pauseBattle(true);
  pass(game, 0.1);
  // Still one entry: the pause stopped the loop that was playing and began no other.
  expect(roars()).toEqual([true]);
});

it('loses hearts to one hit in two seconds, also on a slow phone', () => {
  const game = emptyField();
  const { hero, engine } = game;
  const hits: number[] = [];
  for (let i = 0; i < 50; i++) {
    const before = hero.hp;
    hero.onBeAttack(1);
    if (hero.hp < before) hits.push(i);
    engine.step(100);
  }
  // Two seconds are 20 steps of 100 ms. Three hits take three of his four hearts, so he is alive
  // throughout.
  expect(hits).toEqual([0, 20, 40]);
});

it('may dodge a hit, and the next one counts', () => {
  const { hero } = emptyField();
  hero.characterConfig!.miss = 1;
  hero.onBeAttack(1);
  expect(hero.hp).toBe(4);
  // A dodge doesn't start the pause that follows a real hit, so the next attack counts at once.
  hero.characterConfig!.miss = 0;
  hero.onBeAttack(1);
  expect(hero.hp).toBe(3);
});

it('never dies during the lessons', () => {
  const game = emptyField();
  game.player.newbieGuideStep = 5;
  // A hit that would take the last heart is dropped whole, while the later one for 3 of 4 hearts
  // counts.
  game.hero.onBeAttack(9);
  expect(game.hero.hp).toBe(4);
  game.hero.onBeAttack(3);
  expect(game.hero.hp).toBe(1);
});

it('slides along a wall and takes the camera along', () => {
  const game = emptyField();
  const { hero, ground, hud } = game;
  const { x: mapX, y: mapY } = ground.origin;
  ground.addBlockInfo({
    type: 0,
    points: [
      { x: 50, y: -500 },
      { x: 90, y: -500 },
      { x: 90, y: 500 },
      { x: 50, y: 500 },
    ],
  });
  hud.joystick.press({ x: 100, y: 900 });
  hud.joystick.move({ x: 140, y: 940 });
  pass(game, 1);
  // The finger moved equally far right and down, so each axis gets the speed times 0.707. The wall
  // stops x short of 50 while y keeps its full share.
  const way = hero.characterConfig!.speed * Math.SQRT1_2;
  expect(hero.role.x).toBeLessThan(50);
  expect(hero.role.y).toBeCloseTo(-100 + way, 0);
  expect(ground.origin.x).toBeCloseTo(mapX - hero.role.x);
  expect(ground.origin.y).toBeCloseTo(mapY - way, 0);
});

it('takes a share of health with each bomb, a third of it from key enemies', () => {
  const game = emptyField();
  const plain = target(game, 100);
  const key = game.enemies.createEnemy(22, 120, -100, true)!;
  const far = target(game, 400);
  game.enemies.onRangeDamage_skill3(100, -100, 0.03, 210);
  const lost = [plain, key, far].map(({ hp, hpMax }) => 1 - hp / hpMax);
  expect(lost[0]).toBeCloseTo(0.03);
  // The third is 0.33 here: 0.03 * 0.33 = 0.0099.
  expect(lost[1]).toBeCloseTo(0.0099);
  expect(lost[2]).toBe(0);
});
