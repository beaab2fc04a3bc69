/*
 * Fires single bullets at monsters in known places and compares the hit points lost with exact
 * numbers. This covers piercing, pushing, returning, blasts, rings and beams. The last test calls
 * the two geometry helpers directly, without a battle.
 */
import { describe, expect, it } from 'vitest';
import { battle } from '../../../testing/battle';
import { HitBackBuff } from '../buffs';
import { neighbours } from './jia-su-bullet';
import { fanAngles } from './on-impact';

describe('bullets', () => {
  it('that pierce lose strength with each monster', () => {
    const { stepped, alone, bullet, monster } = battle(41);
    alone();
    const row = [400, 250, 100].map((y) => monster(10102, 2, y));
    const hp = row[0]!.hp;
    bullet(50101);
    stepped.run(1500);
    // The bullet flies up and meets the monster at 400 first. Each one passed leaves 0.8 of the
    // damage: 12, then 12 * 0.8 = 9.6, then 9.6 * 0.8 = 7.68.
    expect(row.map((each) => Number((hp - each.hp).toFixed(3)))).toEqual([12, 9.6, 7.68]);
  });

  // Each push is 25 px. The monster goes from 40 to 15 and then stops at 0, not at -10. The boss
  // goes from 210 to 185 and then stops at 170, not at 160; one that is still above 170 is not
  // moved at all.
  it.each([
    { who: 'a monster', kind: 10302, from: 40, places: [15, 0] },
    { who: 'a boss', kind: 10501, from: 210, places: [185, 170] },
    { who: 'a boss who still comes in', kind: 10501, from: 40, places: [40, 40] },
  ])('that push never drive $who out of sight', ({ kind, from, places }) => {
    const { alone, monster } = battle(41);
    alone();
    const victim = monster(kind, 2, from);
    for (const place of places) {
      victim.addBuff(new HitBackBuff(25));
      expect(victim.y).toBe(place);
    }
  });

  it('that return hit again on their way down', () => {
    const { stepped, alone, field, bullet, monster } = battle(41);
    alone();
    const victim = monster(10302, 2, 300);
    const { hp } = victim;
    bullet(10301);
    stepped.run(3000);
    // The sum of both hits. A row with huili may hit a monster again although it is in behitList,
    // and the bullet turns round at the top edge instead of being removed there.
    expect(hp - victim.hp).toBe(68);
    expect(field.bulletList).toEqual([]);
  });

  it('burst around the monster that they hit, and send others to both sides that spare it', () => {
    const { stepped, alone, bullet, monster } = battle(41);
    alone();
    const victims = [1, 2, 3].map((lane) => monster(10302, lane, 300));
    const { hp } = victims[0]!;
    bullet(20301);
    stepped.run(1500);
    // The blast takes 4 from all three, and the middle one also takes the direct hit: 20 + 4 = 24.
    expect(victims.map((each) => hp - each.hp)).toEqual([4, 24, 4]);
    bullet(10401);
    stepped.run(1500);
    // These are totals; the second bullet adds 40, 90 and 40. The bullets to the sides start with
    // the parent's behitList, so they do not hurt the middle monster again.
    expect(victims.map((each) => hp - each.hp)).toEqual([44, 114, 44]);
  });

  it('of the three in a row each take their own lane', () => {
    const { stepped, alone, monster } = battle(41, { 12: 10306 });
    alone();
    const victims = [0, 1, 2, 3, 4].map((lane) => monster(10302, lane, 300));
    stepped.run(3500);
    // The plant on slot 12 stands in lane 2, so its bullets reach lanes 1, 2 and 3 and leave the
    // outer two alone.
    expect(victims.map((each) => each.hp < each.maxHp)).toEqual([false, true, true, true, false]);
  });

  it('stand as a ring and strike four times, or light up a whole lane', () => {
    const { stepped, game, alone, bullet, monster } = battle(41);
    alone();
    const near = monster(10302, 1, 300);
    const { hp } = near;
    bullet(50301, 2, 260);
    stepped.run(3000);
    // It also hits each monster that it touches, once.
    expect(hp - near.hp).toBe(9 + 4 * 9);
    const [inLane, beside] = [monster(10302, 3, 20), monster(10302, 4, 20)];
    bullet(40101, 3, 660);
    stepped.run(700);
    // After 700 ms the beam has not struck yet. When it does, it goes by lane and not by distance,
    // so it reaches a monster at the far end.
    expect(inLane!.hp).toBe(hp);
    stepped.run(1000);
    expect([inLane!.hp, beside!.hp]).toEqual([hp - 250, hp]);
    expect(game.gameControl.bulletList).toEqual([]);
  });

  it('light up a whole lane although a boss at the fence stands in the light', () => {
    const { stepped, alone, bullet, monster } = battle(41);
    alone();
    const lane = [monster(10501, 2, 671), monster(10302, 2, 100)];
    bullet(40101, 2, 660);
    stepped.run(2000);
    // The boss loses 250 by touching the gathering light and 250 to the beam. If that touch used
    // the bullet up, the beam would never come and the other monster would lose nothing.
    expect(lane.map(({ hp, maxHp }) => maxHp - hp)).toEqual([500, 250]);
  });

  it('fly at these angles and reach these neighbours', () => {
    expect(fanAngles(30, 5)).toEqual([-15, -7.5, 0, 7.5, 15]);
    const reached = (slot: number, pattern: number) => neighbours(slot, pattern).map((each) => each.slot);
    // Neighbours off the beds drop out: slot 12 has none in front, slot 0 none to the left and
    // slot 4 none to the right.
    expect([reached(12, 4), reached(0, 3), reached(4, 3), reached(5, 1)]).toEqual([[7, 11, 13], [5, 1], [9, 3], [10]]);
  });
});
