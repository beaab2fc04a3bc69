/*
 * Tests what reaches the player beside the waves: free plants, the hamster's gifts, the treasure
 * zombie and the purse. Games are moved on by steps or milliseconds, and a limit is checked from
 * both sides. To show what a closed page would keep, a test copies the storage and starts a second
 * game on it. That game's coins include what the first one still owed, so the two can be compared
 * while the first goes on.
 */
import { describe, expect, it } from 'vitest';
import { TestHost } from '#kit/testing/test-host';
import { SteppedGame } from '../../testing/stepped-game';
import type { Enemy_Treasure } from '../enemy-treasure';
import { HamsetState } from '../hamster';
import { EnumPot } from '../pot';

/**
 * Levels 1 to 14 on plots 0 to 13: no room for a delivery, and no two plants that could merge.
 */
const full = Object.fromEntries(Array.from({ length: 14 }, (_, plot) => [plot, plot + 1]));

describe('deliveries', () => {
  it('bring a free plant after 15 s, which waits for a plot and is owed meanwhile', () => {
    const stepped = new SteppedGame({ plants: full, player: { maxPlantLevel: 14 } });
    const { board, enemies, gameMgr, owed } = stepped.game;
    enemies.CanCreateNextWave = false;
    stepped.wait(14_900);
    expect(owed.all).toEqual([]);
    stepped.wait(20_000);
    // 34.9 s have passed, enough for two deliveries, but one is owed: no second plant piles up
    // behind the one that waits.
    expect(owed.all).toEqual([{ kind: 'plant', what: { level: 4, pot: EnumPot.NORMAL } }]);
    // The debt survives the page: the new game hands the plant over as soon as plot 5 is free, and
    // then owes nothing.
    const again = new SteppedGame({ storage: stepped.engine.storage.copy() });
    again.game.board.RemovePlant(again.game.board.plantMap[5]!.plant!);
    again.wait(300);
    expect([again.levels[5], again.game.owed.all]).toEqual([4, []]);

    // Two plots become free for one waiting plant. It takes plot 2, and plot 7 stays empty until
    // the next delivery.
    board.RemovePlant(board.plantMap[2]!.plant!);
    board.RemovePlant(board.plantMap[7]!.plant!);
    gameMgr.IsPause = true;
    stepped.wait(5300);
    // Its pot has opened by itself, also while the battle stands still.
    expect([stepped.levels[2], board.plantMap[2]!.plant!.pot]).toEqual([4, null]);
    // 14.9 s after the plots were freed plot 7 is still empty, and at 15.4 s it is filled. The 15
    // s thus start anew once the waiting plant has found its place.
    stepped.wait(9600);
    expect(stepped.levels[7]).toBe(0);
    stepped.wait(500);
    expect(stepped.levels[7]).toBe(4);
  });
});

describe('the hamster', () => {
  // A game in which the hamster has had half a second to come out, with no further waves to
  // disturb the count.
  const out = () => {
    const stepped = new SteppedGame({ level: 2 });
    stepped.game.enemies.CanCreateNextWave = false;
    stepped.wait(500);
    return stepped;
  };

  it('comes with the second level, and gives something for nineteen taps', () => {
    const first = new SteppedGame();
    // On the first level it is locked, so this tap changes nothing.
    first.game.hamster.onClick();
    expect([first.game.hamster.isLocked, first.game.hamster.state]).toEqual([true, HamsetState.Birth]);
    first.game.gameMgr.PassLevel();
    expect(first.game.hamster.state).toBe(HamsetState.Idle);

    const stepped = out();
    const { drops, hamster } = stepped.game;
    const kinds: string[] = [];
    const { CreateDropItem } = drops;
    // Notes each kind and passes the call on. The method was taken off its object and needs `this`
    // for its list and its bookings, hence `call`; `rest` keeps a booking that was made
    // beforehand.
    drops.CreateDropItem = (target, place, data, ...rest) => {
      kinds.push(data.type);
      CreateDropItem.call(drops, target, place, data, ...rest);
    };
    for (let tap = 0; tap < 20; tap++) hamster.onClick();
    expect([kinds.length, hamster.state, hamster.hint]).toEqual([19, HamsetState.Vertigo, 0]);
    stepped.wait(2900);
    // Dizzy, it gives something for each of these taps too, which makes 19 + 100 = 119. The tap
    // after its end adds nothing to that.
    for (let tap = 0; tap < 100; tap++) hamster.onClick();
    // A hand says to go on.
    expect(hamster.hint).toBe(1);
    // Gems are limited: 119 taps have brought five.
    expect(kinds.filter((kind) => kind === 'diamond')).toHaveLength(5);
    stepped.wait(200);
    expect(hamster.state).toBe(HamsetState.Dead);
    hamster.onClick();
    stepped.wait(900);
    expect([kinds.length, hamster.state]).toEqual([119, HamsetState.Birth]);
  });

  it('laughs at kills 13 and 25, and comes at 35', () => {
    const stepped = new SteppedGame({ level: 2, player: { guide: 5, hamsetGuide: 1 } });
    const { events, gameMgr, hamster } = stepped.game;
    stepped.game.enemies.CanCreateNextWave = false;
    const states: [number, number][] = [];
    for (let kill = 1; kill <= 35; kill++) {
      // The event doesn't count the kill itself, so the test raises the record first and then has
      // the hamster look at it.
      gameMgr.data.playerData.hamstekillCnt += 1;
      events.event('GAME_TREASURE_TIPS', 1);
      if (hamster.state !== HamsetState.Birth) states.push([kill, hamster.state]);
      // The last laugh is still heard when it comes out.
      stepped.wait(kill === 34 ? 0 : 2000);
    }
    expect(states).toEqual([
      [13, HamsetState.Laugh],
      [25, HamsetState.Laugh],
      [35, HamsetState.Idle],
    ]);
    expect(gameMgr.data.playerData.hamsetAppearTimes).toBe(1);
  });

  // The record starts one kill short of 105, so the hamster stays in. A day later the same 104
  // kills are more than the 35 needed, and its count of appearances starts again at 1.
  it('needs 105 kills from its twelfth time on, and 35 again after midnight', () => {
    const hamsetLastTime = Date.UTC(2026, 0, 5, 4);
    const player = { guide: 5, hamsetGuide: 1, hamsetAppearTimes: 11, hamsetLastTime, hamstekillCnt: 104 };
    const { engine, game } = new SteppedGame({ level: 2, player });
    const states = [0, 86_400_000].map((ms) => {
      engine.clock.pass(ms);
      game.events.event('GAME_TREASURE_TIPS', 1);
      return game.hamster.state;
    });
    expect([states, game.gameMgr.data.playerData.hamsetAppearTimes]).toEqual([
      [HamsetState.Birth, HamsetState.Idle],
      1,
    ]);
  });

  it('has paid everything when the page closes while its coins lie or fly, and nothing twice', () => {
    const stepped = out();
    const { drops, hamster, player } = stepped.game;
    for (let tap = 0; tap < 12; tap++) hamster.onClick();
    const owned = ({ game }: SteppedGame) => [Math.round(game.player.Coin), game.player.Gem];
    // What the player would own if the page were closed now and opened again.
    const closed = () => owned(new SteppedGame({ storage: stepped.engine.storage.copy() }));
    stepped.step();
    const all = closed();
    // The coins still on the board are missing from the running game but already part of what a
    // reopened page would hold.
    expect(all[0]).toBeGreaterThan(player.Coin);
    // Four seconds in steps of 100 ms cover falling, lying and flying. The total must stay the
    // same throughout: a coin struck off before it is paid would lower it, and one paid while
    // still owed would raise it.
    for (let time = 0; time < 40; time++) {
      stepped.wait(100);
      expect(closed()).toEqual(all);
    }
    expect([owned(stepped), drops.items]).toEqual([all, []]);
  });
});

describe('the treasure zombie', () => {
  // Leaves the game where the offer has been taken and its video asked for. Each test decides by
  // `host.close()` when that video ends.
  const called = (host = new TestHost()) => {
    const player = { treasureGuide: 1, killCnt: 40, hamsetGuide: 1 };
    const stepped = new SteppedGame({ level: 4, player, page: host });
    stepped.wait(8000);
    stepped.game.events.event('GAME_TREASURE_TIPS', 1);
    stepped.game.treasure._onImmediately();
    return { host, stepped };
  };
  // Undefined until it has come, so tests can step until it is there.
  const thief = ({ game }: SteppedGame) => game.entities.of('Enemy_Treasure')[0] as Enemy_Treasure | undefined;

  it('is offered after 40, 60 and then 80 kills, ten times a day', () => {
    const day = 86_400_000;
    const isOffered = (treasureAppearTimes: number, kills: number, ago = 0): boolean => {
      const treasureLastTime = Date.UTC(2026, 0, 5, 4) - ago;
      // Starts one kill short, so that the zombie struck down below is the one that reaches
      // `kills`. `ago` moves the last appearance into the past.
      const player = { treasureGuide: 1, killCnt: kills - 1, treasureAppearTimes, treasureLastTime };
      const stepped = new SteppedGame({ level: 5, player });
      const { enemies, treasure } = stepped.game;
      while (enemies.EnemyList.length === 0) stepped.step();
      enemies.EnemyList[0]!.reduceHp(1e9);
      return treasure.isReady;
    };
    // One kill below the goal must give false, and the goal itself true.
    const offers = ([times, goal]: readonly [number, number]) => [isOffered(times, goal - 1), isOffered(times, goal)];
    expect(
      (
        [
          [0, 40],
          [1, 60],
          [2, 80],
          [9, 80],
        ] as const
      ).map(offers),
    ).toEqual(Array(4).fill([false, true]));
    // After ten appearances 80 kills bring no offer on the same day. With the last one a day ago,
    // the first goal of 40 holds again.
    expect([isOffered(10, 80), isOffered(10, 40, day)]).toEqual([false, true]);
    // The next day also comes to a page that stays open.
    const treasureLastTime = Date.UTC(2026, 0, 5, 4);
    const { engine, game } = new SteppedGame({ level: 5, player: { treasureAppearTimes: 10, treasureLastTime } });
    expect(game.treasure.goal).toBe(80);
    engine.clock.pass(day);
    for (let i = 0; i < 3600; i++) engine.step();
    expect(game.treasure.goal).toBe(40);
  });

  it('comes 3 s after the end of its video, alone', () => {
    const { host, stepped } = called();
    const { engine, game } = stepped;
    expect([game.gameMgr.IsPause, engine.sound.muted, host.asked]).toEqual([true, true, 1]);
    host.close();
    // The game stays silent until 3 s after the video, when the sound returns and the window
    // announces the zombie.
    stepped.wait(2900);
    expect([engine.sound.muted, game.enemies.CanCreatnTreasure]).toEqual([true, false]);
    stepped.wait(100);
    expect([engine.sound.muted, game.enemies.CanCreatnTreasure]).toEqual([false, true]);
    expect(stepped.opened.at(-1)).toBe('WinShowTreasure');
    stepped.wait(3100);
    expect([thief(stepped)?.TotalHp, game.enemies.EnemyList.length]).toEqual([12_000, 1]);
    // Closing a second time must not call another one.
    host.close();
    stepped.wait(4000);
    expect(game.entities.of('Enemy_Treasure')).toHaveLength(1);
  });

  it('loses coins with every blow, and nine more when it falls', () => {
    const { host, stepped } = called();
    host.close();
    while (!thief(stepped)) stepped.step();
    const enemy = thief(stepped)!;
    const { drops, enemies, player } = stepped.game;
    enemy.onClick();
    // The first tap takes nothing. The next one, 300 ms later, takes 156 and drops one thing.
    expect(enemy.CurHp).toBe(12_000);
    stepped.wait(300);
    enemy.onClick();
    expect([enemy.CurHp, drops.items.length]).toEqual([12_000 - 156, 1]);
    enemy.reduceHp(600);
    expect(drops.items).toHaveLength(2);
    const before = player.Coin;
    enemy.reduceHp(1e9);
    const Coin2 = stepped.game.config.GetZombieBalanceConfigByLevel(4)!.Coin2!;
    // All nine are owed before the first has fallen.
    stepped.step();
    const closed = new SteppedGame({ storage: stepped.engine.storage.copy() }).game.player;
    // Eleven drops: one from the tap, one from the blow of 600, and nine from the fall. None had
    // been paid when `before` was read.
    expect(closed.Coin).toBeCloseTo(before + 11 * Coin2);
    stepped.wait(5000);
    expect(player.Coin).toBeCloseTo(before + 11 * Coin2);
    expect([enemies.CanCreatnTreasure, stepped.game.owed.all]).toEqual([false, []]);
  });

  it('shows that it can be tapped, again 4 s after the last tap', () => {
    const { host, stepped } = called();
    host.close();
    while (!thief(stepped)) stepped.step();
    const enemy = thief(stepped)!;
    const hints = [enemy.hasHint];
    // Looks right after the tap, then 3.9 s and 4.1 s after it.
    for (const wait of [0, 3900, 200]) {
      if (wait === 0) enemy.onClick();
      stepped.wait(wait);
      hints.push(enemy.hasHint);
    }
    expect(hints).toEqual([true, false, false, true]);
  });

  it('comes at the next start when the page closed before it had lost anything, and as hurt as it was', () => {
    const { host, stepped } = called();
    host.close();
    // Closes the page between the end of the video and the arrival, so the appearance is still
    // due.
    stepped.wait(1000);
    const again = new SteppedGame({ storage: stepped.engine.storage.copy() });
    again.wait(4000);
    expect(thief(again)?.CurHp).toBe(12_000);
    thief(again)!.reduceHp(9000);
    again.step();
    const third = new SteppedGame({ storage: again.engine.storage.copy() });
    third.wait(4000);
    // 12,000 less 9,000: its wounds are kept across the restart, and three games count as one
    // appearance.
    expect(thief(third)?.CurHp).toBe(3000);
    expect(third.game.gameMgr.data.playerData.treasureAppearTimes).toBe(1);
  });

  it('stays away without a host, and the battle has never stopped', () => {
    const host = new TestHost();
    host.parent = undefined;
    const { stepped } = called(host);
    expect([stepped.told.at(-1), stepped.game.gameMgr.IsPause, host.asked]).toEqual([
      '视频无法播放，过一会再试试吧。',
      false,
      0,
    ]);
  });

  it('leaves the boss announced, also when it gets away', () => {
    const { host, stepped } = called();
    const { enemies } = stepped.game;
    enemies.turnToBoss();
    host.close();
    while (!thief(stepped)) stepped.step();
    // Puts it beyond the end of its way, so that it escapes instead of being struck down.
    thief(stepped)!.mapIndex = 99;
    stepped.opened.length = 0;
    stepped.wait(3000);
    expect([stepped.opened, enemies.EnemyList.map(({ isBoss }) => isBoss)]).toEqual([['WinShowBoss'], [true]]);
  });
});

it('waits with a purse until no other window is open, and owes what is in it', () => {
  const stepped = new SteppedGame();
  const { drops, hamster, player, windows } = stepped.game;
  // The difference between a reopened game and the running one, which is what is still owed.
  const gained = (): number => {
    const { game } = new SteppedGame({ storage: stepped.engine.storage.copy() });
    return game.player.Coin - player.Coin;
  };
  Object.assign(windows, { isCovered: true });
  drops.CreateDropItem(hamster, hamster, { type: 'purse', count: 7 });
  stepped.wait(5000);
  // A purse counts fifty times its amount: 7 × 50 = 350.
  expect([stepped.opened, gained()]).toEqual([[], 350]);
  Object.assign(windows, { isCovered: false });
  // An arrived purse looks once a second whether the other window has gone, so 1.1 s are enough.
  stepped.wait(1100);
  // What the window shows is owed by the window.
  expect([stepped.opened, drops.items, gained()]).toEqual([['WinHamsetReward'], [], 0]);
});
