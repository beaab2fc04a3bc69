/*
 * Runs whole games step by step and measures what plants, batteries and slowing effects do to
 * zombies. One helper keeps waves and deliveries away, one puts a zombie where the case needs it,
 * and one notes each blow on its way into the zombie. Sixty steps make a second, so noted times
 * can be held against waits. A zombie's blows must be listened to before the wait whose hits are
 * to count.
 */
import { expect, it } from 'vitest';
import { SteppedGame } from '../testing/stepped-game';
import { plantClips } from './clips';
import { type Enemy, EnumHitType } from './enemy';
import { EEnemyType } from './enemy-mgr';

/** A target that stands there and doesn't go away. */
function dummy({ game }: SteppedGame, x: number, y: number, HpMulti = 1e6, ID = 2001): Enemy {
  const info = { ID, Type: EEnemyType.ordinary, HP: 1, HpMulti, SPMulti: 1.5, Speed: 1, IsBoss: false };
  const enemy = game.enemies.GetEnemy(ID, info);
  return Object.assign(enemy, { x, y });
}

/** Blows that it has taken: when, and how much. */
function blows(stepped: SteppedGame, enemy: Enemy) {
  const list: { at: number; damage: number }[] = [];
  // Taken off its zombie, the method must be called with it again. Noting comes first, so the blow
  // that kills is in the list too.
  const { reduceHp } = enemy;
  enemy.reduceHp = (damage: number, ...rest) => {
    list.push({ at: stepped.engine.steps / 60, damage });
    reduceHp.call(enemy, damage, ...rest);
  };
  return list;
}

const quiet = (given: ConstructorParameters<typeof SteppedGame>[0]): SteppedGame => {
  const stepped = new SteppedGame(given);
  stepped.game.enemies.CanCreateNextWave = false;
  stepped.game.deliveries.stopDrop();
  return stepped;
};

it('shoots once a second however long its clip is, twice in a frenzy, and the sixth hit kills the first zombie', () => {
  const stepped = quiet({ plants: { 0: 1 } });
  const { board, plants, player } = stepped.game;
  // A plant reads its clip's length only when it turns to attack, so the longer clip must be
  // learned before the wait. For one shot a second, 1700 ms run at rate 1.7, and at 3.4 in a
  // frenzy.
  board.plantMap[0]!.plant!.head.learn({ ...plantClips, attack: { ...plantClips.attack, ms: 1700 } });
  const target = dummy(stepped, 384, 1040);
  const list = blows(stepped, target);
  stepped.wait(10_000);
  expect(list).toHaveLength(10);
  plants.startViolent();
  list.length = 0;
  stepped.wait(10_000);
  expect(list).toHaveLength(20);

  const weak = quiet({ plants: { 0: 1 } });
  const first = dummy(weak, 384, 1040, 1);
  const hits = blows(weak, first);
  const before = weak.game.player.Coin;
  weak.wait(8000);
  expect([hits.map(({ damage }) => damage), weak.game.enemies.EnemyList]).toEqual([[10, 10, 10, 10, 10, 10], []]);
  expect(weak.game.player.Coin).toBe(before + 225);
  expect(player.Coin).toBe(before);
});

it('aims at the first that came, and keeps it while it is nearer than 350', () => {
  const stepped = quiet({ plants: { 0: 1 } });
  const first = dummy(stepped, 384 + 349, 875);
  const second = dummy(stepped, 384, 900);
  const [far, near] = [blows(stepped, first), blows(stepped, second)];
  stepped.wait(3500);
  expect([far.length > 1, near.length]).toEqual([true, 0]);
  // The range is open at its end: 349 was still near, 350 is not, so the plant turns to the next
  // in the list.
  first.x = 384 + 350;
  stepped.wait(2000);
  // Shots that were on their way have had two seconds to land. Back at 10 the first is in range
  // again, but the plant now keeps the second.
  far.length = 0;
  first.x = 384 + 10;
  stepped.wait(3000);
  expect([far.length, near.length > 2]).toEqual([0, true]);
});

it.each([
  { plot: 12, damage: 14, every: 2, at: [550, 950], beside: [226, 1140] },
  { plot: 13, damage: 10, every: 1.43, at: [470, 1000], beside: [700, 1000] },
])('works the battery beside plot $plot', ({ plot, damage, every, at, beside }) => {
  const stepped = quiet({ plants: { [plot]: 1 } });
  const inside = [0, 5].map((dx) => dummy(stepped, at[0]! + dx, at[1]!));
  const outside = dummy(stepped, beside[0]!, beside[1]!);
  // It reaches only over the short end.
  if (plot === 12) Object.assign(outside, { width: 50, height: 40 });
  const lists = inside.map((enemy) => blows(stepped, enemy));
  const spared = blows(stepped, outside);
  // Mean time between the last six blows: at 4, 6, 8, 10, 12 and 14 seconds it is 10 / 5 = 2.
  // Taking the last ones leaves out those from before the frenzy.
  const gap = (): number => {
    const times = lists[0]!.slice(-6).map(({ at: time }) => time);
    return Math.round((100 * (times.at(-1)! - times[0]!)) / (times.length - 1)) / 100;
  };
  stepped.wait(15_000);
  expect([gap(), spared.length]).toEqual([every, 0]);
  expect(new Set(lists.flat().map((blow) => blow.damage))).toEqual(new Set([damage]));
  expect(lists[1]!.length).toBe(lists[0]!.length);
  stepped.game.plants.startViolent();
  stepped.wait(12_000);
  expect(gap()).toBeCloseTo(every / 2, 1);
});

it('counts no frenzy while the battle stands still', () => {
  const stepped = quiet({});
  const { gameMgr, plants } = stepped.game;
  plants.startViolent();
  stepped.wait(5000);
  gameMgr.IsPause = true;
  stepped.wait(10_000);
  gameMgr.IsPause = false;
  // Five seconds counted before the pause and 24 after it make 29 of 30. The half second keeps the
  // check away from the moment of a count.
  stepped.wait(24_500);
  expect([plants.violent, plants.violentCD]).toEqual([true, 1]);
  stepped.wait(1000);
  expect(plants.violent).toBe(false);
});

it('pays twice for zombies that fall while plants are in a bought frenzy', () => {
  const stepped = quiet({});
  const { player, speedUp } = stepped.game;
  const worth = (): number => {
    const before = player.Coin;
    dummy(stepped, 384, 1040, 1).reduceHp(1e6);
    return player.Coin - before;
  };
  const plain = worth();
  speedUp.watched();
  expect([plain > 0, worth()]).toEqual([true, 2 * plain]);
  stepped.wait(31_000);
  expect(worth()).toBe(plain);
});

it('lets the slowest of all effects count, and replaces one that would end sooner', () => {
  const stepped = quiet({});
  const { enemies } = stepped.game;
  const calmed: Enemy[] = [];
  enemies.calmed.on(calmed, (enemy) => calmed.push(enemy));
  const walked = (set: (enemy: Enemy) => void, ms: number): number => {
    const enemy = dummy(stepped, 0, 0);
    // One far point straight to the right: the zombie can't arrive, and its x is the way it has
    // gone.
    Object.assign(enemy, { PathPoint: [{ x: 1e6, y: 0 }], mapIndex: 0 });
    set(enemy);
    stepped.wait(ms);
    return Math.round(enemy.x);
  };
  const long = (enemy: Enemy): void => enemy.SetSlowBuff(3000, 0.5);
  const hard = (enemy: Enemy): void => enemy.SetSlowBuff(300, 0.1);
  expect(walked(() => {}, 1000)).toBe(50);
  const both = walked((enemy) => void [long(enemy), hard(enemy)], 1000);
  const replaced = walked((enemy) => void [hard(enemy), long(enemy)], 1000);
  // Plain walking makes 50 a second. Hard after long: 0.3 s at a tenth is 1.5, then 0.7 s at half
  // is 17.5, together 19. Long after hard drops the shorter one at once, so a full second at half
  // gives 25.
  expect([both, replaced]).toEqual([19, 25]);
  expect(walked((enemy) => enemy.SetFrozenBuff(500), 1000)).toBe(25);
  expect(calmed.length).toBeGreaterThan(0);
});

it('neither shoots nor forgets whom it aims at while it is carried', () => {
  const stepped = quiet({ plants: { 0: 1 } });
  const { board } = stepped.game;
  const target = dummy(stepped, 384, 1040);
  const list = blows(stepped, target);
  stepped.wait(2000);
  board.press(board.plantMap[0]!.plant!);
  stepped.wait(1000);
  list.length = 0;
  stepped.wait(3000);
  expect(list).toHaveLength(0);
  // A carried plant goes idle without looking for zombies, so its target stays. The newcomer must
  // not get the aim.
  dummy(stepped, 384, 1000);
  board.cancel();
  stepped.wait(2000);
  expect(list.length).toBeGreaterThan(0);
  target.reduceHp(0);
  target.reduceHp(-5, false, EnumHitType.Max);
  expect(target.CurHp).toBeLessThan(target.TotalHp);
});
