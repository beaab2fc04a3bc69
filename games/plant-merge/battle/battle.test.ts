/*
 * Plays battles of plants against monsters in a stepped game and checks their outcome in exact
 * numbers: waves, won and lost levels, buffs, bullets, special monsters and skills. The helper
 * `battle` builds a game from a stored record, steps until the fight runs and hands back shortcuts
 * that put monsters and bullets on the field. Tests move time on with `step`, `run` and `until`,
 * so an expected value often depends on how long the test has run before. Many call `alone` first,
 * so that the numbers come from the monsters they place themselves.
 */
import { describe, expect, it } from 'vitest';
import { STEP_MS } from '#engine/time/step';
import { BuffType, SkillType } from '../constant';
import type { GuankaFailDialog } from '../dialogs/guanka-fail-dialog';
import type { GuankaWinDialog } from '../dialogs/guanka-win-dialog';
import { groundRect, laneX, slotPlace } from '../places';
import { type Given, SteppedGame } from '../testing/stepped-game';
import { DefenseBuff, IceBuff, MoveSpeedBuff } from './buffs';
import { neighbours } from './bullets/jia-su-bullet';
import { fanAngles } from './bullets/on-impact';
import { entranceLanes } from './monster-manager';
import { fissionLanes } from './monsters/fission-monster';

/** A running battle on this level. */
function battle(level: number, plants: Record<number, number> = {}, given: Given = {}) {
  // Widens the short form to the stored one: `{ 1: 10101 }` becomes a shown, unlocked plant 10101
  // in slot 1. Object keys arrive as strings, so the slot is turned back into a number.
  const slotPlants = Object.fromEntries(
    Object.entries(plants).map(([slot, id]) => [slot, { slot: Number(slot), id, isShow: true, isUnlock: true }]),
  );
  // `guanka` counts the levels already won, so a battle on level 8 starts from 7.
  const record = {
    gold: '1000',
    guanka: level - 1,
    guideIds: [1],
    newModuleIds: ['skill'],
    tujianIds: [13, 14, 15, 17, 18],
    slotPlants,
  };
  // `given` is spread last: a `record` in it would replace this one as a whole, not be merged with
  // it.
  const stepped = new SteppedGame({ record, ...given });
  const { game } = stepped;
  stepped.until(() => game.gameControl.running);
  const { gameControl: field } = game;
  /** Nobody else comes. */
  const alone = () => {
    // Waits for the first monster of the wave, so that it is cleared away too and can't turn up
    // later among those a test counts.
    stepped.until(() => field.monsterList.length > 0);
    field.clear();
  };
  // Lanes run from 0 to 4, so 2 is the middle one. y grows towards the fence: a bullet put at 500
  // has a monster at 300 ahead of it.
  const monster = (kind: number, lane = 2, y = 300) => field.createMonster(game.confings.getShuZhiById(kind), lane, y)!;
  // Slots run five to a row, so `10 + lane` is a slot in the bullet's own lane: 12 for lane 2.
  const bullet = (id: number, lane = 2, y = 500) =>
    field.addBullet(
      game.confings.getBulletById(id)!,
      { rotation: 0, index: 10 + lane, laneOffset: 0, bianyiId: 0 },
      { x: laneX(lane), y },
    );
  // The cast is unchecked: the caller must know which dialog lies on top, and gets undefined if
  // none is open.
  const dialog = <T>() => game.layers.dialogs.at(-1) as unknown as T;
  return { stepped, game, field, alone, monster, bullet, dialog };
}

describe('a wave', () => {
  it('of level 1 sends one monster at once and one after 1 to 3 s, each down after six hits', () => {
    const { stepped, game, field } = battle(1, { 1: 10101, 2: 10101 });
    const hits: number[] = [];
    stepped.until(() => field.monsterList.length === 1);
    const start = field.onlineTime;
    const [first] = field.monsterList;
    expect(first).toMatchObject({ path: 2, hp: 30 });
    stepped.until(() => field.monsterList.length === 2);
    // The limits of 1 and 3 s are widened by 50 ms each, as time moves in whole steps.
    expect(field.onlineTime - start).toBeGreaterThan(950);
    expect(field.onlineTime - start).toBeLessThan(3050);
    let hp = first!.hp;
    // Hits are read from the drop in hp between two looks. Six drops of 5 use up the 30 hp; two
    // hits between looks would show up as a single 10.
    stepped.until(() => {
      if (first!.hp < hp) hits.push(hp - first!.hp);
      hp = first!.hp;
      return first!.isDead;
    });
    expect(hits).toEqual([5, 5, 5, 5, 5, 5]);
    expect(game.levels.monsterDeadCount).toBe(1);
  });

  it('comes down the middle first', () => {
    // Each list has as many lanes as the argument says and begins with lane 2. The side that
    // follows depends on the count: lane 3 for five or three lanes, lane 1 for four or two.
    expect([5, 4, 3, 2, 1].map(entranceLanes)).toEqual([[2, 3, 1, 4, 0], [2, 1, 3, 0], [2, 3, 1], [2, 1], [2]]);
    // Seven monsters on five lanes, who are gone as soon as they come.
    const { stepped, game, field, alone } = battle(7);
    alone();
    const row = { ...game.confings.getGuankaById(701)!, monsterId: '10101', monstrCount: '7', allCount: 7 };
    game.spawner.init(row);
    const lanes: number[] = [];
    // Whoever comes is noted and removed in the same step, so nobody is counted twice.
    for (let step = 0; step < 900; step++) {
      stepped.step();
      for (const monster of field.monsterList) {
        lanes.push(monster.path);
        field.removeMonster(monster);
      }
    }
    expect(lanes[0]).toBe(2);
    // Seven monsters fill the five lanes once, and the two left over take 2 and 3, the first two
    // lanes of the order for five.
    expect(lanes.sort()).toEqual([0, 1, 2, 2, 3, 3, 4]);
  });

  it('ends although a monster is unknown', () => {
    const { stepped, game, alone } = battle(7);
    alone();
    // No monster has the id 999. Each of the five attempts leaves an error, yet the wave must
    // still come to its end and the turn move on to 2.
    game.spawner.init({ ...game.confings.getGuankaById(701)!, monsterId: '999', monstrCount: '5', allCount: 5 });
    stepped.until(() => game.levels.currTurn === 2, 20_000);
    expect(stepped.errors.length).toBe(5);
  });

  it('waits while everybody is frozen, and goes on where it stood', () => {
    const { stepped, game, field } = battle(8, {}, { seed: 4 });
    stepped.until(() => field.monsterList.length === 1);
    game.scene.skills[SkillType.Ice]!.useSkill();
    const { y } = field.monsterList[0]!;
    // Just before 15 s the same monster is still alone and hasn't moved. Five seconds later at
    // least two more have come, so the wave was held up and not dropped.
    stepped.run(14_900);
    expect(field.monsterList.map((monster) => monster.y)).toEqual([y]);
    stepped.run(5000);
    expect(field.monsterList.length).toBeGreaterThan(2);
  });
});

describe('a won level', () => {
  const win = (videos: boolean) => {
    const played = battle(1, {}, { videos });
    const { stepped, field, game } = played;
    // The condition does the killing: `changeBlood` takes the loss as a positive number, and 1000
    // is far above the 30 hp of a monster of level 1.
    stepped.until(() => {
      for (const monster of field.monsterList) monster.changeBlood(1000);
      return game.levels.currTurn === 2;
    });
    return played;
  };

  it('is stored after a second, pays 158 and leads on', () => {
    const { stepped, game, field, dialog } = win(false);
    expect(field.running).toBe(false);
    // 980 ms and another 40 ms lie on either side of the one-second mark: before it nothing is
    // stored or shown, after it both are done.
    stepped.run(980);
    expect(stepped.stored.guanka).toBe(0);
    expect(game.layers.dialogs).toEqual([]);
    stepped.run(40);
    expect(stepped.stored.guanka).toBe(1);
    const won = dialog<GuankaWinDialog>();
    expect(won).toMatchObject({ gold: 158, hasVideo: false, canClose: false });
    stepped.run(2700);
    expect(won.canClose).toBe(true);
    // Has to be read before `close`, which is what pays the gold.
    const before = game.gameData.gold;
    won.close();
    expect(game.gameData.gold.minus(before).toNumber()).toBe(158);
    const banners: [string, number][] = [];
    game.banners.waveShown.on(banners, () => banners.push(['wave', field.onlineTime]));
    const closed = field.onlineTime;
    stepped.until(() => banners.length > 0);
    // One step is added to the time noted in the handler, so that the step in which the banner
    // appears counts as well.
    expect(banners[0]![1] + STEP_MS - closed).toBeCloseTo(1900);
    // A row's id is made of the level and the place of the wave in it: 201 opens level 2, as 701
    // opens level 7.
    expect(game.levels.guankaCfg!.id).toBe(201);
  });

  it('pays three times for a video, and never more', () => {
    // Closing the dialog while the video is still out must not pay the plain 158 on top. In both
    // orders the sum is 3 × 158 = 474, and the second answer adds nothing.
    for (const closeFirst of [false, true]) {
      const { stepped, game, dialog } = win(true);
      stepped.run(1100);
      const won = dialog<GuankaWinDialog>();
      const before = game.gameData.gold;
      won.onShare();
      if (closeFirst) won.close();
      stepped.portal.answer();
      stepped.portal.answer();
      expect(game.gameData.gold.minus(before).toNumber()).toBe(474);
    }
  });

  it('is not lost when the page closes before the gold is paid', () => {
    // 300 ms falls before the dialog opens and 1500 ms after it, with the gold unpaid both times.
    // A second game on the same storage must have the level and 158 more than the first one holds
    // in memory.
    for (const ms of [300, 1500]) {
      const { stepped, game } = win(false);
      stepped.run(ms);
      game.gameData.upload();
      const next = new SteppedGame({ storage: stepped.storage }).game.gameData;
      expect(next.guanka).toBe(1);
      expect(next.gold.minus(game.gameData.gold).toNumber()).toBe(158);
    }
  });
});

describe('the fence', () => {
  const besieged = (level: number, videos = false) => {
    const played = battle(level, {}, { videos });
    played.alone();
    // Starts 10 px short of where an ordinary monster halts, so the blows begin soon.
    played.monster(10101, 1, groundRect.y + 10);
    return played;
  };

  it('cannot fall on level 5', () => {
    const { stepped, game } = besieged(5);
    stepped.run(30_000);
    expect(game.ground).toMatchObject({ isGameOver: false, currHp: 4 });
  });

  it('falls with the fourth blow on level 6, and a revive brings the wave again', () => {
    const { stepped, game, field, bullet, dialog, monster } = besieged(6, true);
    stepped.until(() => game.ground.isGameOver);
    expect(game.ground.currHp).toBe(0);
    stepped.run(990);
    expect(game.layers.dialogs).toEqual([]);
    stepped.run(3000);
    expect(game.layers.dialogs.length).toBe(1);
    const lost = dialog<GuankaFailDialog>();
    expect(lost.tip).toMatch(/^tip:/);
    lost.onShare();
    stepped.portal.answer();
    // The answered video restores all four points of the fence, empties the field and starts the
    // wave again with no deaths counted.
    expect(game.ground).toMatchObject({ isGameOver: false, currHp: 4 });
    expect(game.levels).toMatchObject({ currTurn: 1, monsterDeadCount: 0 });
    expect(field.monsterList).toEqual([]);
    // The plants are angry now.
    const target = monster(10301, 4, 300);
    bullet(10101, 4);
    stepped.run(500);
    // The same bullet takes 5 from a monster at other times; 6.5 is 1.3 times that.
    expect(target.maxHp - target.hp).toBeCloseTo(6.5);
    field.removeMonster(target);
    expect(field.monsterList.length).toBe(1);
    // The same video ends once more, in a wave that goes well.
    stepped.portal.answer();
    // Another revive would have emptied the field, as the first one did.
    expect(field.monsterList.length).toBe(1);
  });

  it('is not won any more once it has fallen, and the lost wave sends nobody into the next try', () => {
    const { stepped, game, field, dialog } = besieged(6);
    // `besieged` has cleared the wave, so the spawner is given a row again: there have to be
    // monsters still to come when the fence falls.
    game.spawner.init(game.confings.getGuankaById(601)!);
    stepped.until(() => game.ground.isGameOver);
    // Enough reported deaths to finish a wave. Coming after the fall, they must not bring a win:
    // the one dialog that opens is for the loss.
    for (let death = 0; death < 10; death++) game.messages.dispatch('monster_dead_update');
    stepped.run(1100);
    expect(game.layers.dialogs.length).toBe(1);
    dialog<GuankaFailDialog>().close();
    stepped.run(1800);
    expect(game.levels).toMatchObject({ currTurn: 1 });
    expect(field.monsterList).toEqual([]);
  });

  it('is hurt when a blow ends, also while a dialog is open; a dead monster hurts nobody', () => {
    const { stepped, game, field, monster } = besieged(6);
    const [attacker] = field.monsterList;
    // Stops at the beginning of a blow. The fence loses its point only later, here during the
    // pause, so the blow runs on under an open dialog.
    stepped.until(() => attacker!.skeleton.clip === 'atk');
    field.pauseGame();
    expect(game.ground.currHp).toBe(4);
    stepped.run(600);
    expect(game.ground.currHp).toBe(3);
    field.recoveryGame();
    stepped.until(() => attacker!.skeleton.clip === 'atk');
    // Killed in the middle of a blow: the clip changes to the death, and the blow that had begun
    // never lands.
    attacker!.changeBlood(1000);
    expect(attacker!.skeleton.clip).toBe('dead');
    stepped.run(2000);
    expect(game.ground.currHp).toBe(3);
    expect(field.monsterList).toEqual([]);
    expect(monster(10501, 0, 500).x).toBe(laneX(0));
  });

  it('stops everybody: 20 px below its edge, a boss at 70 px', () => {
    const { stepped, field, alone, monster } = battle(5);
    alone();
    // Both start above their stopping places, and 20 s are enough to reach them. The second one is
    // the boss.
    const both = [monster(10201, 1, 560), monster(10501, 0, 560)];
    stepped.run(20_000);
    expect(both.map(({ y }) => Math.round(y - groundRect.y))).toEqual([20, 70]);
    expect(field.monsterList.length).toBe(2);
  });
});

describe('buffs', () => {
  it('keep their first value, and a second one only starts the clock again', () => {
    const { stepped, game, alone, monster } = battle(8);
    alone();
    const walker = monster(10301, 2, 0);
    // Way made in one step as a share of the speed in the table, so 1 is full speed. Each
    // measurement itself uses up a step.
    const speed = (): number => {
      const before = walker.y;
      stepped.step();
      return Number(((walker.y - before) / walker.cfg.speed).toFixed(3));
    };
    walker.addBuff(new MoveSpeedBuff(0.8, 1500));
    stepped.run(1000);
    // The clock starts again at 1000 ms and now ends at 2500. At 2450 the walker still goes at
    // 0.8, not 0.6; 100 ms later it is free.
    walker.addBuff(new MoveSpeedBuff(0.6, 1500));
    stepped.run(1450);
    expect(speed()).toBe(0.8);
    stepped.run(100);
    expect(speed()).toBe(1);
    // Who was frozen once is never slowed again.
    walker.addBuff(new IceBuff(1, 500));
    expect(speed()).toBe(0);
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
    // Ignored, since the shield of 50 is still whole. The blow of 80 breaks that one, but none of
    // the 30 beyond it reaches the monster; only the next blow does.
    guarded.addBuff(new DefenseBuff(900));
    guarded.beHit(undefined, 80);
    expect(guarded.hp).toBe(100);
    guarded.beHit(undefined, 30);
    expect(guarded.hp).toBe(70);
    guarded.addBuff(new DefenseBuff(900));
    // The broken shield could be replaced, so 900 − 80 = 820 are left.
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
    // Holds the engine's random numbers at 0.5, so that chance can't change the result.
    Object.assign(game.engine, { random: () => 0.5 });
    stepped.run(5000);
    // The hit takes 40 and each of the two ticks 25, which leaves 10.
    expect(victim.hp).toBe(100 - 40 - 25 - 25);
  });
});

describe('bullets', () => {
  it('that pierce lose strength with each monster', () => {
    const { stepped, alone, bullet, monster } = battle(41);
    alone();
    // Ordered from the nearest to the farthest, as the bullet comes from y 500. Each one loses 0.8
    // of what the one before lost: 12, 9.6, 7.68.
    const row = [400, 250, 100].map((y) => monster(10102, 2, y));
    const hp = row[0]!.hp;
    bullet(50101);
    stepped.run(1500);
    expect(row.map((each) => Number((hp - each.hp).toFixed(3)))).toEqual([12, 9.6, 7.68]);
  });

  it('that return hit again on their way down', () => {
    const { stepped, alone, field, bullet, monster } = battle(41);
    alone();
    const victim = monster(10302, 2, 300);
    const { hp } = victim;
    bullet(10301);
    stepped.run(3000);
    expect(hp - victim.hp).toBe(68);
    expect(field.bulletList).toEqual([]);
  });

  it('burst around whom they hit, and send others to both sides that spare him', () => {
    const { stepped, alone, bullet, monster } = battle(41);
    alone();
    const victims = [1, 2, 3].map((lane) => monster(10302, lane, 300));
    const { hp } = victims[0]!;
    bullet(20301);
    stepped.run(1500);
    expect(victims.map((each) => hp - each.hp)).toEqual([4, 24, 4]);
    bullet(10401);
    stepped.run(1500);
    // Losses are counted from the start, so this bullet alone took 40, 90 and 40.
    expect(victims.map((each) => hp - each.hp)).toEqual([44, 114, 44]);
  });

  it('of the three in a row each take their own lane', () => {
    // Slot 12 lies in lane 2, so the shots go into lanes 1, 2 and 3 and the outer lanes stay
    // unhurt.
    const { stepped, alone, monster } = battle(41, { 12: 10306 });
    alone();
    const victims = [0, 1, 2, 3, 4].map((lane) => monster(10302, lane, 300));
    stepped.run(3500);
    expect(victims.map((each) => each.hp < each.maxHp)).toEqual([false, true, true, true, false]);
  });

  it('stand as a ring and strike four times, or light up a whole lane', () => {
    const { stepped, game, alone, bullet, monster } = battle(41);
    alone();
    const near = monster(10302, 1, 300);
    const { hp } = near;
    bullet(50301, 2, 260);
    stepped.run(3000);
    // It also hits whoever it touches, once.
    expect(hp - near.hp).toBe(9 + 4 * 9);
    // Of the same kind as `near`, so `hp` is their full health too.
    const [inLane, beside] = [monster(10302, 3, 20), monster(10302, 4, 20)];
    bullet(40101, 3, 660);
    // The lane is not struck at once: after 700 ms nobody is hurt, and by 1700 ms the monster in
    // the lane has lost 250.
    stepped.run(700);
    expect(inLane!.hp).toBe(hp);
    stepped.run(1000);
    expect([inLane!.hp, beside!.hp]).toEqual([hp - 250, hp]);
    expect(game.gameControl.bulletList).toEqual([]);
  });

  it('fly at these angles and reach these neighbours', () => {
    // Five angles over 30 degrees leave four gaps of 7.5, laid evenly around 0.
    expect(fanAngles(30, 5)).toEqual([-15, -7.5, 0, 7.5, 15]);
    const reached = (slot: number, pattern: number) => neighbours(slot, pattern).map((each) => each.slot);
    // Neighbours outside the grid are left out. Slot 4 ends its row, so 5 is not beside it
    // although it is the next number.
    expect([reached(12, 4), reached(0, 3), reached(4, 3), reached(5, 1)]).toEqual([[7, 11, 13], [5, 1], [9, 3], [10]]);
  });
});

describe('special monsters', () => {
  it('a guard stops bullets beside it unhurt, and is hurt in its own lane and by lasers', () => {
    const { stepped, field, alone, bullet, monster } = battle(41);
    alone();
    const guard = monster(11001, 2, 300);
    const behind = monster(10302, 1, 100);
    // Lane of the bullet, its id, and what the guard in lane 2 loses by it. The first would have
    // met the monster behind in lane 1 if the guard let it pass.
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
    // The shield of 2 takes the whole blow of 5 and breaks, so no health is lost and the ghost
    // turns transparent again.
    ghost.beHit(undefined, 5);
    expect(ghost.transparent).toBe(true);
    stepped.until(() => !ghost.transparent, 3000);
    bullet(10101, 2, 400);
    stepped.run(400);
    expect(ghost.hp).toBe(ghost.maxHp - 5);
  });

  it('one splits into the lanes around it, and its children count', () => {
    // Lane and number of children. An even number leaves the own lane free: 2 from lane 2 go to 1
    // and 3. Whoever would land outside is moved to the outermost lane, so 3 from lane 0 give 0, 0
    // and 1.
    const lanes = [
      [2, 3],
      [2, 2],
      [2, 4],
      [0, 3],
      [0, 2],
      [4, 2],
      [3, 1],
    ].map(([lane, count]) => fissionLanes(lane!, count!).join(''));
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
    monster(10701, 2, 0).changeBlood(1e6);
    expect(heir.buffs[BuffType.Defense]!.defenseHp).toBeCloseTo(2608 * 1.1 * 0.5);
    const jumper = monster(10601, 2, 0);
    stepped.until(() => jumper.path !== 2, 9000);
    // In the step in which its path changes it already stands at the x of the new lane.
    expect(jumper.x).toBe(laneX(jumper.path));
    field.clear();
    monster(11201, 2, 400);
    stepped.run(4000);
    const slowed = field.plantList.filter((plant) => plant.speedBuff).map((plant) => plant.index);
    // Only the plant 10105 in slot 8 is slowed, not the 10101 in slot 2.
    expect(slowed).toEqual([8]);
    expect(game.grid.plantAt(8)).toMatchObject(slotPlace(8));
  });
});

describe('skills', () => {
  it('meteors take 80 % of everybody after 1200 ms, and half of a boss', () => {
    const { stepped, game, alone, monster } = battle(8);
    alone();
    const both = [monster(10101, 1, 0), monster(10501, 3, 0)];
    game.scene.skills[SkillType.YunShi]!.useSkill();
    // Together with the 40 ms below this goes just past 1200 ms, so the damage must come between
    // the two looks.
    stepped.run(1180);
    expect(both.map(({ hp, maxHp }) => hp / maxHp)).toEqual([1, 1]);
    stepped.run(40);
    expect(both.map(({ hp, maxHp }) => Number((hp / maxHp).toFixed(3)))).toEqual([0.2, 0.5]);
  });

  it('cost a video twice a page once they are used up; a failed one leaves the battle running', () => {
    const { stepped, game, field } = battle(8, {}, { videos: true });
    const ice = game.scene.skills[SkillType.Ice]!;
    const tips: string[] = [];
    game.core.shown.on(tips, (text) => tips.push(text));
    ice.useSkill();
    stepped.until(() => ice.timeout < 0);
    ice.useSkill();
    expect(field.running).toBe(false);
    // A failed video: the battle goes on, both paid uses are left and the skill hasn't started.
    stepped.portal.answer(10010);
    expect([field.running, ice.freeSkill, ice.timeout < 0]).toEqual([true, 2, true]);
    // This portal never reports how the video went.
    ice.useSkill();
    // With no report at all, a touch is what sets the battle going again.
    game.adverts.touched();
    expect(field.running).toBe(true);
    for (let use = 0; use < 2; use++) {
      ice.useSkill();
      stepped.portal.answer();
      expect(ice.timeout).toBeGreaterThan(0);
      stepped.until(() => ice.timeout < 0);
    }
    // Both videos are spent, so the third try only brings the message that the freezing skill is
    // used up.
    ice.useSkill();
    stepped.run(1000);
    expect(tips.at(-1)).toBe('冰冻技能不足');
  });
});

it('without videos there are no skills, pots, boxes or offers, and the first merge is only noted', () => {
  for (const videos of [false, true]) {
    const { stepped, game } = battle(8, { 1: 10101, 2: 10101 }, { videos });
    const seen: string[] = [];
    // Dialogs are closed as soon as they are noted, so that none holds up the minute that follows.
    game.layers.opened.on(seen, (dialog) => {
      seen.push(dialog.constructor.name);
      dialog.close();
    });
    game.pots.appeared.on(seen, () => seen.push('pot'));
    game.scene.boxChanged.on(seen, () => seen.push('box'));
    // Drags the plant in slot 1 onto its like in slot 2, which merges two 10101 into a 10102.
    game.grid.press(slotPlace(1));
    game.grid.move(slotPlace(2));
    game.grid.release();
    // Nobody comes near the fence.
    for (let second = 0; second < 60; second++) {
      stepped.run(1000);
      for (const monster of game.gameControl.monsterList) monster.y = 0;
    }
    expect(game.gameData.userData.hechengPlants).toContain(10102);
    expect(game.scene.skillsVisible).toBe(videos);
    // Capitals sort before small letters, so the dialog's name comes first.
    expect(seen.sort()).toEqual(videos ? ['UnlockPlantDialog', 'box', 'pot'] : []);
  }
});

it('a dialog stops monsters, not messages', () => {
  const { stepped, game, field, alone, monster } = battle(8);
  alone();
  const walker = monster(10101);
  const shown: number[] = [];
  field.pauseGame();
  const asked = field.onlineTime;
  game.core.shown.on(shown, () => shown.push(Math.round(field.onlineTime + STEP_MS - asked)));
  for (const text of ['一', '二', '三']) game.core.tipMsg(text);
  stepped.run(2000);
  // The clock of the field runs on during the pause, and the three messages come one by one, while
  // the walker stays at the 300 where it was put.
  expect(shown).toEqual([100, 500, 1000]);
  expect(walker.y).toBe(300);
});
