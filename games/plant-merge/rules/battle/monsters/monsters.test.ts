/*
 * Stages short battles in simulated time and checks how buffs combine and what the special
 * monsters do. Each case gets a battle of its own, calls `alone`, places its monsters by lane and
 * height, then lets the clock run and reads their state. The ids pick rows of the game's tables,
 * and many expected numbers rest on those rows, so a change to the tables can break a case here.
 */
import { describe, expect, it } from 'vitest';
import { BuffType } from '../../../shell/constant';
import { laneX, slotPlace } from '../../../shell/places';
import { battle } from '../../../testing/battle';
import { DefenseBuff, IceBuff, MoveSpeedBuff } from '../buffs';
import { fissionLanes } from './fission-monster';

describe('buffs', () => {
  it('keep their first value, and a second one only starts the clock again', () => {
    const { stepped, game, alone, monster } = battle(8);
    alone();
    const walker = monster(10301, 2, 0);
    // Plays one step and gives the way walked as a share of the monster's own speed: 1 is
    // unhindered, 0 stands still.
    const speed = (): number => {
      const before = walker.y;
      stepped.step();
      return Number(((walker.y - before) / walker.cfg.speed).toFixed(3));
    };
    walker.addBuff(new MoveSpeedBuff(0.8, 1500));
    stepped.run(1000);
    walker.addBuff(new MoveSpeedBuff(0.6, 1500));
    // 2450 ms after the first buff and 1450 after the second. The first alone would have ended at
    // 1500, so a pace of 0.8 shows both the restarted clock and the kept value.
    stepped.run(1450);
    expect(speed()).toBe(0.8);
    stepped.run(100);
    expect(speed()).toBe(1);
    // A monster that was frozen once is never slowed again.
    walker.addBuff(new IceBuff(1, 500));
    expect(speed()).toBe(0);
    // Outlasts the 500 ms of ice, so the pace measured next can't be put down to the freeze.
    stepped.run(600);
    walker.addBuff(new MoveSpeedBuff(0.5, 1500));
    expect(speed()).toBe(1);
    expect(game.gameControl.running).toBe(true);
  });

  it('shields take whole blows; only a broken one is replaced', () => {
    const { alone, monster } = battle(8);
    alone();
    const guarded = monster(10101);
    guarded.addBuff(new DefenseBuff(50));
    guarded.addBuff(new DefenseBuff(900));
    // The shield of 50 swallows all 80. Had the 900 been taken in its place, the next blow of 30
    // wouldn't reach the health.
    guarded.beHit(undefined, 80);
    expect(guarded.hp).toBe(100);
    guarded.beHit(undefined, 30);
    expect(guarded.hp).toBe(70);
    // The first shield is broken by now, so this one counts: 900 - 80 leaves 820.
    guarded.addBuff(new DefenseBuff(900));
    guarded.beHit(undefined, 80);
    expect(guarded.buffs[BuffType.Defense]!.defenseHp).toBe(820);
  });

  it('a poison of 3 s ticks twice', () => {
    const { stepped, game, alone, monster } = battle(8);
    alone();
    const victim = monster(10101, 2, 0);
    game.gameControl.addBullet(
      game.confings.getBulletById(30301)!,
      { rotation: 0, index: 12, laneOffset: 0, bianyiId: 4 },
      { x: victim.x, y: 40 },
    );
    Object.assign(game.engine, { random: () => 0.5 });
    stepped.run(5000);
    // The hit costs 40 and each tick 25, which leaves 10. The 5 s outlast the poison, so a third
    // tick would show.
    expect(victim.hp).toBe(100 - 40 - 25 - 25);
  });
});

describe('special monsters', () => {
  it('a guard stops bullets beside it unhurt, and is hurt in its own lane and by lasers', () => {
    const { stepped, field, alone, bullet, monster } = battle(41);
    alone();
    const guard = monster(11001, 2, 300);
    const behind = monster(10302, 1, 100);
    // Lane, bullet and the health it should cost the guard.
    for (const [lane, id, lost] of [
      [1, 10101, 0],
      [2, 10101, 5],
      [2, 40101, 250],
    ] as const) {
      const { hp } = guard;
      bullet(id, lane, 500);
      stepped.run(2000);
      expect(hp - guard.hp).toBe(lost);
    }
    // It stands farther up lane 1 than the guard, so a bullet that got past the arm would have hit
    // it.
    expect(behind.hp).toBe(behind.maxHp);
    expect(field.bulletList).toEqual([]);
  });

  it('a ghost cannot be hit while it is half transparent, unless it holds a shield', () => {
    const { stepped, alone, bullet, monster } = battle(41);
    alone();
    const ghost = monster(10401, 2, 300);
    bullet(10101, 2, 400);
    stepped.run(400);
    expect([ghost.transparent, ghost.hp]).toEqual([true, ghost.maxHp]);
    ghost.addBuff(new DefenseBuff(2));
    expect(ghost.transparent).toBe(false);
    // The shield holds only 2 but takes the whole 5. With it gone the ghost is transparent again.
    ghost.beHit(undefined, 5);
    expect(ghost.transparent).toBe(true);
    stepped.until(() => !ghost.transparent, 3000);
    bullet(10101, 2, 400);
    stepped.run(400);
    // Only the last bullet has cost health: the first went through, and the shield took the blow.
    expect(ghost.hp).toBe(ghost.maxHp - 5);
  });

  it('one splits into the lanes around it, and its children count', () => {
    const lanes = [
      [2, 3],
      [2, 2],
      [2, 4],
      [0, 3],
      [0, 2],
      [4, 2],
      [3, 1],
    ].map(([lane, count]) => fissionLanes(lane!, count!).join(''));
    // An even count leaves out the own lane: 2 from lane 2 give '13'. A child that would land off
    // the field goes to the edge lane, so 3 from lane 0 give '001'.
    expect(lanes).toEqual(['123', '13', '0134', '001', '01', '34', '3']);
    const { stepped, game, field, alone, monster } = battle(18);
    alone();
    monster(10901, 2, 200).changeBlood(1e6);
    stepped.run(1500);
    expect(field.monsterList.map(({ path, cfg }) => [path, cfg.id])).toEqual([
      [1, 10801],
      [3, 10801],
    ]);
    expect(game.levels.fisionCount).toBeGreaterThan(0);
  });

  it('one leaves shields, one jumps, one throws ice cream at the best plant', () => {
    const { stepped, game, field, alone, monster } = battle(41, { 2: 10101, 8: 10105 });
    alone();
    const heir = monster(10302, 0, 0);
    const giver = monster(10701, 2, 0);
    giver.changeBlood(1e6);
    expect(heir.buffs[BuffType.Defense]!.defenseHp).toBeCloseTo(giver.maxHp * giver.cfg.shieldHP);
    const jumper = monster(10601, 2, 0);
    stepped.until(() => jumper.path !== 2, 9000);
    expect(jumper.x).toBe(laneX(jumper.path));
    field.clear();
    monster(11201, 2, 400);
    stepped.run(4000);
    const gaps = field.plantList.map(({ index, speedBuff }) => [index, speedBuff?.value]);
    // Only the plant in slot 8 is slowed. The value 2 doubles the time between its shots.
    expect(Object.fromEntries(gaps)).toEqual({ 2: undefined, 8: 2 });
    expect(game.grid.plantAt(8)).toMatchObject(slotPlace(8));
  });
});
