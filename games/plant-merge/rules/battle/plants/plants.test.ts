/*
 * Measures when a plant shoots, how fast and with which bullet. `shooter` sets up a battle with
 * one plant and records every bullet that goes through `addBullet`; the cases then place targets
 * and compare times and ids. Frozen targets keep their distance, so a long run measures the plant
 * and not the walk of the monster.
 */
import { describe, expect, it } from 'vitest';
import { SkillType } from '../../../shell/constant';
import { slotPlace } from '../../../shell/places';
import { battle } from '../../../testing/battle';
import { AttackSpeedBuff, IceBuff } from '../buffs';

/** One plant in the middle lane that was idle for a while, and what it shoots from now on. */
function shooter(id: number, slot = 12) {
  const played = battle(41, { [slot]: id });
  const { field, game, stepped, alone } = played;
  alone();
  // Longer than the gap between two shots, so the plant is loaded and the first target needn't
  // wait for it.
  stepped.run(5000);
  const shots: { readonly ms: number; readonly id: number }[] = [];
  const begun = field.onlineTime;
  const { addBullet } = field;
  // Replaced on the field itself, since plants look it up there for each shot. The original still
  // runs, so bullets fly as usual.
  field.addBullet = (row, ...more) => {
    shots.push({ ms: field.onlineTime - begun, id: row.id });
    addBullet.call(field, row, ...more);
  };
  /** Seconds between one shot and the next, in so much time. */
  const gaps = (ms: number): number[] => {
    shots.length = 0;
    stepped.run(ms);
    // `slice(1)` shifts the index by one, so `shots[index]` is the shot before. The first shot has
    // no gap.
    return shots.slice(1).map((shot, index) => Number(((shot.ms - shots[index]!.ms) / 1000).toFixed(1)));
  };
  /** A target that never comes nearer. */
  const target = (kind: number, lane = 2, y = 0) =>
    played.monster(kind, lane, y).addBuff(new IceBuff(1, Number.POSITIVE_INFINITY));
  return { ...played, gaps, plant: game.grid.plantAt(slot)!, shots, target };
}

describe('a plant', () => {
  it('shoots as soon as a monster comes within reach, and at its own pace from then on', () => {
    const { monster, stepped, shots, gaps, plant } = shooter(10101);
    const { y } = slotPlace(12);
    // One pixel short of the reach, which includes its own border.
    monster(10302, 2, y - plant.data.range - 1);
    stepped.run(17);
    expect(shots).toEqual([]);
    // Leaves time to walk that pixel and for the 120 ms between the decision and the bullet.
    stepped.until(() => shots.length > 0, 200);
    expect(new Set(gaps(9000))).toEqual(new Set([1.7]));
  });

  it('heeds its own lane, and bosses beside it', () => {
    // Slot 12 lies in lane 2. Lanes 1 and 3 are one away, near enough for a boss only; lane 4 is
    // two away.
    for (const [kind, lane, shoots] of [
      [10101, 1, false],
      [10501, 1, true],
      [10501, 3, true],
      [10501, 4, false],
    ] as const) {
      const { shots, stepped, target } = shooter(10101);
      target(kind, lane);
      stepped.run(200);
      expect([kind, lane, shots.length > 0]).toEqual([kind, lane, shoots]);
    }
  });

  it('follows four ordinary shots with a special one', () => {
    const { shots, stepped, target } = shooter(10105);
    target(10501);
    stepped.run(20_000);
    expect(shots.slice(0, 10).map(({ id }) => id)).toEqual([
      ...[10201, 10201, 10201, 10201, 50101],
      ...[10201, 10201, 10201, 10201, 50101],
    ]);
  });

  it('is hurried by the skill, slowed by ice cream, and forgets a mutation for pace after that', () => {
    const { game, gaps, plant, target } = shooter(10101);
    target(10501);
    // The new id makes `initData` treat it as a grown plant. With the same id it would return
    // before it looks at the mutation.
    plant.initData({ ...plant.data, id: 1 }, 12, 1);
    expect(gaps(4000)).toContain(0.9);
    plant.addBuff(new AttackSpeedBuff(game.gameData, 2, 10_000));
    // Still within the 10 s of the buff: 1.7 × 2. Only the last gap is read, because earlier ones
    // may span the change of pace.
    expect(gaps(9900).at(-1)).toBe(3.4);
    // The buff has run out but stays in `buffs`, so the pace falls back to the table's 1.7 and not
    // to the mutation's 0.9.
    expect(gaps(6000).at(-1)).toBe(1.7);
    game.scene.skills[SkillType.AtkSpeedUp]!.useSkill();
    expect(gaps(6000).at(-1)).toBe(0.9);
  });
});
