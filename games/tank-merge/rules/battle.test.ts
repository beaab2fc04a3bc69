/*
 * Checks the rules of the main battle on a game that is driven step by step, 60 steps to the
 * second. A test sets up a role, plays for some steps or seconds, and then reads the field and the
 * player's record. Listeners and replaced methods have to be in place before the steps that they
 * watch. The tests of shots switch the waves off, so that no further zombies get into the count.
 */
import { describe, expect, it } from 'vitest';
import type { GD_Role } from '../player/gd-role';
import { SteppedGame } from '../testing/stepped-game';
import type { GBullet } from './g-bullet';

const game = (role: Partial<GD_Role> = {}, seed = 1): SteppedGame => new SteppedGame({ seed, role });
const five = (level: number): Record<number, number> => ({ 0: level, 1: level, 2: level, 3: level, 4: level });

describe('zombies', () => {
  it('come in rows of four to seven, each in a column of its own', () => {
    const one = game();
    const rows = new Map<number, number[]>();
    let step = 0;
    one.game.field.came.on(rows, ({ x }) => rows.set(step, [...(rows.get(step) ?? []), x]));
    // The listener files a zombie under the present value of step, so those of one step form a
    // row. The loop ends with step 539: rows lie 181 steps apart, and a fourth would come at step
    // 544.
    for (step = 1; step < 540; step++) one.step();
    expect([...rows.keys()]).toEqual([1, 182, 363]);
    for (const row of rows.values()) {
      expect(row.length).toBeGreaterThanOrEqual(4);
      expect(row.length).toBeLessThanOrEqual(7);
      expect(new Set(row).size).toBe(row.length);
    }
  });

  it('keep the strength of the rank for which they came', () => {
    const one = game({ lv: 3, maxPlayerRank: 3 });
    one.step();
    const { waves } = one.game.field;
    const [zombie] = waves._enemys;
    one.game.data.role.lv = 10;
    // The first row came in step 1, at rank 3. These 186 steps go past step 182, so the last
    // zombie in the list belongs to the second row and has the strength of rank 10.
    one.seconds(3.1);
    expect(zombie!.hpMax / zombie!.sd.hp).toBe(15);
    expect(waves._enemys.at(-1)!.hpMax / waves._enemys.at(-1)!.sd.hp).toBe(3045);
  });

  it('that pass the deck fill the piggy bank: all fall, and two seconds later the next come', () => {
    const one = game();
    const { field, data } = one.game;
    const { waves } = field;
    let isOver = false;
    field.breached.on(field, () => {
      isOver = true;
    });
    let worth = 0;
    while (!isOver) {
      // Taken anew before the step, so that it still holds the worth of the zombies on the field
      // when the breach empties the list. Those with another reward type than 1 add nothing.
      worth = waves._enemys.reduce((sum, { sd }) => sum + (sd.rewardType === 1 ? sd.rewardNumber * 5 : 0), 0);
      one.step();
    }
    const bank = data.GetCustomData('owed_money2');
    expect([bank, waves._enemys]).toEqual([worth, []]);
    one.seconds(1.9);
    expect(waves._doUpdateEnemys).toBe(false);
    one.seconds(3.2);
    expect(waves._enemys.length).toBeGreaterThan(3);
    expect([data.role.money2, data.GetCustomData('owed_money2'), data.role.exp]).toEqual([bank, 0, 0]);
  });

  it('show somebody who is too weak once at each rank that he can go down, after he has learnt how', () => {
    const one = game({ lv: 5 });
    const { data, field, ui } = one.game;
    const shown: number[] = [];
    ui.UIRank.Show = () => shown.push(data.role.lv);
    const fail = (): void => {
      field.BattleFail();
      one.seconds(3);
    };
    fail();
    data.SetCustomData('BattleFailedGuide_Passed', 1);
    // The first failure, before the guide was passed, showed nothing. Of these four, the first at
    // rank 5 and the first at rank 4 show the page; the repeats of 5 don't.
    for (const lv of [5, 5, 4, 5]) {
      data.role.lv = lv;
      fail();
    }
    expect(shown).toEqual([5, 4]);
  });

  it('pay sunshine and experience, five times as much in the right hour, and never more than fills the bar', () => {
    const one = game({ money: 0, exp: 18, customData: { X5_Money_EndTick: 1e15 } });
    const { field, data } = one.game;
    const three = field.waves.RefreshZombie(3, 1, 0);
    const jeweller = field.waves.RefreshZombie(15, 1, 1);
    const last = field.waves.RefreshZombie(1, 1, 2);
    for (const zombie of [three, jeweller, last]) zombie.Die(false);
    // It counts once.
    expect(data.GetRefreshData('Task_5')).toBe(3);
    field.pause = true;
    one.seconds(2);
    expect([data.role.money, data.role.star, data.role.exp]).toEqual([150 + 50, 1, 20]);
  });
});

describe('shots', () => {
  /** Steps until the shot is gone, and the ways that it went. */
  function follow(one: SteppedGame, bullet: GBullet): { ways: number[]; distances: number[] } {
    // The starting direction is the first entry, so a shot with five turns has at most six ways.
    const ways = [bullet.rotation];
    const distances: number[] = [];
    while (bullet.used && distances.length < 300) {
      const [x, y] = [bullet.x, bullet.y];
      one.step();
      distances.push(Math.hypot(bullet.x - x, bullet.y - y));
      if (bullet.rotation !== ways.at(-1)) ways.push(bullet.rotation);
    }
    return { ways, distances };
  }

  it('fly 20 px a step, leap between walls and zombies, and end at their fifth turn', () => {
    const one = game({ tanks: { 2: 1 } });
    const { field } = one.game;
    field.waves._doUpdateEnemys = false;
    const tank = field.tanks[2]!;
    // It mustn't shoot by itself: the bullet added below has to be the first in the pool.
    tank.enableAI = false;
    const zombie = field.waves.RefreshZombie(14, 10, 3, -300);
    tank.atank.rotation = 10;
    field.AddBullet(tank, { x: 300, y: 700, r: 1 });
    const [bullet] = [...field.pools.bullets.all()];
    const { hp } = zombie;
    const { ways, distances } = follow(one, bullet!);
    expect(distances[0]).toBeCloseTo(20);
    expect(zombie.hp).toBeLessThan(hp);
    expect(ways.length).toBeLessThanOrEqual(6);
    expect(bullet!.used).toBe(false);
  });

  it('still hurt with the turn that ends them', () => {
    const one = game({ tanks: { 2: 1 } });
    const { field } = one.game;
    field.waves._doUpdateEnemys = false;
    field.tanks[2]!.enableAI = false;
    // Up and down between two zombies.
    const above = field.waves.RefreshZombie(14, 10, 3, -200);
    const below = field.waves.RefreshZombie(14, 10, 3, -500);
    field.AddBullet(field.tanks[2]!, { x: above.x, y: 600, r: 1 });
    one.seconds(3);
    // A hit takes 5 here: 25 hit points lost by both together make 5, a hit for each of the five
    // turns, the last one included.
    expect((above.hpMax - above.hp) / 5 + (below.hpMax - below.hp) / 5).toBeCloseTo(5);
  });

  it('leave from the mouth of a barrel that is turned', () => {
    const one = game({ tanks: { 2: 1 } });
    const { field } = one.game;
    field.waves._doUpdateEnemys = false;
    field.aim = { x: 740, y: 500 };
    one.seconds(1.2);
    // Others have come off the wall already.
    const flying = [...field.pools.bullets.all()].filter(
      ({ rotation, used }) => used && rotation > 30 && rotation < 60,
    );
    expect(flying.length).toBeGreaterThan(0);
  });

  it('do as much as the table says, from every barrel', () => {
    for (const [level, share] of [
      [1, 1],
      [15, 0.65],
      [24, 0.6],
      [50, 2.5],
    ] as const) {
      const one = game({ tanks: { 2: level } });
      const { field } = one.game;
      field.waves._doUpdateEnemys = false;
      field.aim = { x: 375, y: 300 };
      let shots = 0;
      const { AddBullet } = field;
      // The sum takes r instead of counting shots, so that volleys from one barrel and from
      // several can be compared. The former method still runs, with the field as its this.
      field.AddBullet = (tank, shot) => {
        shots += shot.r;
        AddBullet.call(field, tank, shot);
      };
      one.seconds(10);
      const { atkCD } = one.game.allSeeds.tanks[level]!;
      // The sum divided by share gives volleys. With an atkCD of 0.5 a volley takes ceil(30) + 1 =
      // 31 steps, 600 steps hold 19.35 of them, and 2 may be missing: 18 would pass, 17 would not.
      expect(shots / share, `level ${level}`).toBeGreaterThan((10 / (Math.ceil(atkCD * 60) + 1)) * 60 - 2);
    }
  });
});

describe('boxes', () => {
  it('fall every twenty seconds, and the seventh wants a video', () => {
    const one = game({ highestTank: 8 });
    const { field } = one.game;
    field.waves._doUpdateEnemys = false;
    const kinds: string[] = [];
    for (let second = 0; second < 20 * 14; second++) {
      one.seconds(1);
      for (const box of field.boxes.boxList.values()) {
        if (!box.hasLanded) continue;
        kinds.push(box.kind);
        expect(box.openTankLv).toBe(3);
        box.OnClick();
        box.OnClick();
      }
      // Plants are taken off again, as a box needs an empty slot to fall onto.
      for (const tank of field.tanks) if (tank && !tank.lockTouch) field.DeleteTank(tank);
    }
    // The count that leads to an advert starts again at 1 with the advert itself, so five plain
    // boxes come between the seventh and the thirteenth, not six.
    expect(kinds.map((kind) => kind[0]).join('')).toBe('ppppppapppppap'.slice(0, kinds.length));
    expect(kinds.length).toBeGreaterThanOrEqual(13);
  });

  it('open by themselves after ten seconds of battle', () => {
    const one = game();
    const { field, time } = one.game;
    one.seconds(21);
    expect(field.boxes.boxList.size).toBe(1);
    time.Pause();
    one.seconds(30);
    expect(field.boxes.boxList.size).toBe(1);
    time.Resume();
    // With the 21 s before the break that makes 31 s of running time: enough to open the box, too
    // little for a second one at 40 s.
    one.seconds(10);
    expect([field.boxes.boxList.size, field.GetTankLength()]).toEqual([0, 1]);
  });

  it('that wait or lie unopened come back at the next start', () => {
    const one = game({ tanks: Object.fromEntries([7, 8, 9, 10, 11, 12, 13, 14].map((slot) => [slot, slot])) });
    // Two of the three are high, and high ones fall first. The bench has room for two, so these
    // lie there while one plain box and two of level 30 wait.
    one.game.field.boxes.add(3, { high: 2 });
    one.game.field.boxes.add(2, { level: 30 });
    one.seconds(2);
    expect(one.game.field.boxes.boxList.size).toBe(2);
    one.game.OnPauseGame();
    const next = new SteppedGame({ storage: one.storage });
    const { boxes } = next.game.field;
    expect(boxes.needDropBox).toBe(5);
    for (const tank of next.game.field.tanks) if (tank) next.game.field.DeleteTank(tank);
    next.seconds(1);
    const levels = [...boxes.boxList.values()].map(({ openTankLv }) => openTankLv);
    expect(levels.sort((a, b) => a - b)).toEqual([1, 2, 2, 30, 30]);
  });
});

describe('rank 10', () => {
  it.each([1, 2])('is held by five plants of level 12, and overruns five of level 8 (seed %i)', (seed) => {
    // Index 0 holds the breaches for level 12, index 1 those for level 8, from five minutes of
    // play.
    const breaches = [12, 8].map((level) => {
      const one = game({ lv: 10, maxPlayerRank: 10, highestTank: level, tanks: five(level), atkRate: 1.05 }, seed);
      let count = 0;
      one.game.field.breached.on(one, () => count++);
      one.seconds(300);
      return count;
    });
    expect(breaches[0]).toBe(0);
    expect(breaches[1]).toBeGreaterThan(5);
  });
});
