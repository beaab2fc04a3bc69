/*
 * Plays whole battles in steps, sixty to the second, and checks when zombies come, when waves and
 * levels end, and when coins are paid. One helper writes events down with their time, the other
 * strikes down whoever is on the path. Time moves only when a case steps or waits, and an event is
 * noted only if the listener was there before it.
 */
import { expect, it } from 'vitest';
import { SteppedGame } from '../testing/stepped-game';

/** Seconds at which something was told, and what it was. */
function heard(stepped: SteppedGame) {
  const list: [at: number, what: string | number][] = [];
  const note = (what: string | number): void => {
    // Six steps are a tenth of a second: 264 steps give 44, noted as 4.4.
    list.push([Math.round(stepped.engine.steps / 6) / 10, what]);
  };
  const { events } = stepped.game;
  events.on('GAME_CREATE_ONEENEMY', null, ({ ID }) => note(ID));
  for (const event of ['ENEMY_REACH_END', 'ENEMY_CLEER_INMAP', 'ENEMY_CREATE_BOSS', 'GAME_PASSLEVEL'] as const) {
    events.on(event, null, () => note(event));
  }
  return list;
}

const kill = ({ game }: SteppedGame): void => {
  // Goes through a copy, as a zombie that falls may leave the list during the loop.
  for (const enemy of [...game.enemies.EnemyList]) enemy.reduceHp(1e9);
};

it('sends zombies one after another, and begins anew when one of them is in the house', () => {
  const stepped = new SteppedGame();
  const list = heard(stepped);
  stepped.wait(51_000);
  // Zombies come 2.2 s apart. Once one is in the house, the next takes 6.4 s, which is 2 more than
  // the 4.4 of the first start.
  expect(list).toEqual([
    [4.4, 2001],
    [6.6, 2001],
    [8.8, 2001],
    [11, 22002],
    [43.7, 'ENEMY_REACH_END'],
    [50.1, 2001],
  ]);
  expect([stepped.opened, stepped.game.enemies.CurWave]).toEqual([['winFinishTurn'], 1]);
});

it('knows what a zombie of the level is worth before any has come', () => {
  const { enemies, gameMgr } = new SteppedGame({ player: { guide: 0 } }).game;
  const first = enemies.getSmallEnemyReward();
  gameMgr.PassLevel();
  expect([first, enemies.getSmallEnemyReward()]).toEqual([225, 450]);
});

it('ends a wave with its last zombie, not before all have been asked for', () => {
  const stepped = new SteppedGame();
  const list = heard(stepped);
  // The first three come at 4.4, 6.6 and 8.8 and fall at the next full second. The path is then
  // empty, but the fourth is due only at 11, so the wave goes on.
  for (let second = 0; second < 10; second++) {
    stepped.wait(1000);
    kill(stepped);
  }
  expect(list.filter(([, what]) => what === 'ENEMY_CLEER_INMAP')).toEqual([]);
  stepped.wait(2000);
  kill(stepped);
  stepped.wait(1000);
  expect(list.filter(([, what]) => what === 'ENEMY_CLEER_INMAP')).toHaveLength(1);
  expect(stepped.game.enemies.CurWave).toBe(2);
});

it('announces the boss, passes the level with it, and then pays', () => {
  const stepped = new SteppedGame();
  const { enemies, events, gameMgr, player } = stepped.game;
  const list = heard(stepped);
  const levels: number[] = [];
  // Notes the level that was passed and the one that stands at that moment. They are 1 and 2, so
  // the level has moved on before listeners hear of it.
  events.on('ZOMBIEUNLOCK', null, (level) => levels.push(level, gameMgr.level));
  for (let wave = 0; wave < 2; wave++) {
    while (enemies.CurWave === wave + 1) stepped.wait(100);
    kill(stepped);
  }
  const from = stepped.engine.steps / 60;
  stepped.wait(3000);
  const [announced, boss] = list.slice(-2).map(([at, what]) => [Math.round(10 * (at - from)) / 10, what]);
  expect([announced, boss]).toEqual([
    [2, 'ENEMY_CREATE_BOSS'],
    [2.2, 12001],
  ]);
  expect(enemies.EnemyList[0]).toMatchObject({ isBoss: true, TotalHp: 600 });
  const before = player.Coin;
  kill(stepped);
  expect([levels, player.Coin, stepped.opened.at(-1)]).toEqual([[1, 2], before, 'winFinishBoss']);

  // The page closes while the result still counts down.
  stepped.step();
  // A copy of the save, so that the first game can go on by itself. The new game finds the 3000
  // still owed and pays them at its start; opened once more from the same save, it must not pay
  // again.
  const again = new SteppedGame({ storage: stepped.engine.storage.copy() });
  expect(again.game.player.Coin).toBe(before + 3000);
  again.step();
  expect(new SteppedGame({ storage: again.engine.storage }).game.player.Coin).toBe(before + 3000);

  // Left alone, the reward comes after about five seconds, and collecting afterwards adds nothing.
  stepped.wait(4900);
  expect(player.Coin).toBe(before);
  stepped.wait(200);
  expect(player.Coin).toBe(before + 3000);
  stepped.game.bossResult.collect();
  expect(player.Coin).toBe(before + 3000);
});

it('pays for a boss at a tap, and not at all when it gets into the house', () => {
  const stepped = new SteppedGame();
  const { bossResult, enemies, gameMgr, player } = stepped.game;
  const meetBoss = () => {
    enemies.turnToBoss();
    while (enemies.EnemyList.length === 0) stepped.step();
    stepped.step(10);
    return enemies.EnemyList[0]!;
  };
  meetBoss().reduceHp(1e9);
  const before = player.Coin;
  bossResult.collect({ x: 300, y: 600 });
  stepped.wait(1000);
  expect([gameMgr.level, player.Coin]).toEqual([2, before + 3000]);

  stepped.wait(2000);
  const boss = meetBoss();
  stepped.opened.length = 0;
  // An index past the end of the path puts the boss in the house at once.
  boss.mapIndex = 99;
  stepped.wait(1900);
  expect([gameMgr.level, player.Coin, enemies.EnemyList, stepped.opened]).toEqual([2, before + 3000, [], []]);
  stepped.wait(200);
  expect(enemies.CurWave).toBe(1);
});

it('skips to the boss once', () => {
  const stepped = new SteppedGame({ level: 10 });
  const { enemies } = stepped.game;
  stepped.wait(10_000);
  const list = heard(stepped);
  expect(enemies.EnemyList.length).toBeGreaterThan(1);
  enemies.turnToBoss();
  // The zombies are gone within the call and without the event of a cleared wave; the boss is
  // announced later.
  expect([enemies.EnemyList.length, enemies.CurWave, list]).toEqual([0, 5, []]);
  stepped.wait(4500);
  enemies.turnToBoss();
  expect(list.map(([, what]) => what)).toEqual(['ENEMY_CREATE_BOSS', 12010]);
  expect(enemies.EnemyList).toHaveLength(1);
});

it('stands still in a pause, while plants are delivered', () => {
  const stepped = new SteppedGame({ plants: { 3: 1 } });
  const { bullets, enemies, gameMgr } = stepped.game;
  stepped.wait(6000);
  // Waits for a shot in the air, so the comparison covers shots as well as zombies.
  while (bullets.BulletListInView.length === 0) stepped.step();
  const look = () => JSON.stringify([...enemies.EnemyList, ...bullets.BulletListInView].map(({ x, y }) => [x, y]));
  const before = look();
  const plants = stepped.levels.filter(Boolean).length;
  gameMgr.IsPause = true;
  stepped.wait(10_000);
  expect([look(), stepped.levels.filter(Boolean).length]).toEqual([before, plants + 1]);
});

it('announces in a pause, too, and brings home what has fallen', () => {
  const stepped = new SteppedGame({ level: 2 });
  const { drops, enemies, gameMgr, hamster, player } = stepped.game;
  stepped.wait(1000);
  const before = player.Coin;
  hamster.onClick();
  enemies.turnToBoss();
  gameMgr.IsPause = true;
  // Makes sure that something lies there, else the empty list at the end would show nothing.
  expect(drops.items.length).toBeGreaterThan(0);
  stepped.wait(10_000);
  expect([drops.items, player.Coin > before, stepped.opened]).toEqual([[], true, ['WinShowBoss']]);
  expect(enemies.EnemyList).toEqual([]);
});

it('has no zombie left after the last level', () => {
  const stepped = new SteppedGame({ level: 110 });
  stepped.wait(20_000);
  // Starting by hand brings no zombie either, and the message has been told a single time.
  stepped.game.enemies.Start();
  expect([stepped.told, stepped.game.enemies.EnemyList]).toEqual([['通全关'], []]);
});
