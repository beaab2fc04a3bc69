/*
 * Brings a running game into named situations, such as a lesson, a fight or an open window. Each
 * entry of pageStates changes the live game through its managers and events, then lets steps pass
 * until the wished moment is on the stage. The two saves hold what the player owns beforehand;
 * entries that name plots by number count on the plants of progress. The reward, welfare, garden
 * and room states are spread in last, so a name used twice would go to the later one.
 */
import type { FlowerDefence } from '../flower-defence';
import { HamsetState } from '../rules/hamster';
import { gardenStates } from './garden-states';
import { rewardStates } from './reward-states';
import { roomStates } from './room-states';
import { welfareStates } from './welfare-states';

/** A player with a full garden: the buttons show long numbers, and one of everything stands somewhere. */
const levels = [11, 8, 16, 14, 5, 12, 7, 2, 10, 13, 4, 15, 6, 3];

/**
 * Plot 0 is left empty, so the 11 is never planted; plots 1 to 13 hold 8, 16, 14 and so on, each
 * level once. States that add a single plant need this free plot.
 */
const plantMapData = levels.map((level, index) => ({ index, isLock: false, level: index === 0 ? 0 : level, type: 0 }));

/**
 * Both values are strings, as a storage holds them. Date.now() is read once, when the module
 * loads, and not when a state is shown.
 */
export const progress: Readonly<Record<string, string>> = {
  GAMEDATA: JSON.stringify({
    levelData: { level: 12, plantMapData },
    playerData: {
      coinAmount: 128_400,
      gemAmount: 1280,
      maxPlantLevel: 16,
      plantsCount: { 9: 4 },
      // The player has signed in today: no window opens by itself.
      lastAwardTime: Date.now(),
    },
  }),
  gameMoney: '1126.66',
};

/** At the end of the game: amounts are as wide as they get. */
export const late: Readonly<Record<string, string>> = {
  GAMEDATA: JSON.stringify({
    levelData: {
      level: 91,
      plantMapData: plantMapData.map((plot) => ({ ...plot, level: plot.level && plot.level + 44 })),
    },
    playerData: {
      coinAmount: 8.888e26,
      gemAmount: 8888,
      maxPlantLevel: 60,
      plantsCount: Object.fromEntries(Array.from({ length: 56 }, (_, i) => [i + 1, 16])),
      lastAwardTime: Date.now(),
    },
  }),
  gameMoney: '8888.88',
};

/**
 * Lets the given number of game steps pass when step is called. Where a promise is returned, the
 * state is reached only once it has resolved.
 */
type Show = (game: FlowerDefence, step: (count: number) => void) => void | Promise<void>;

/** A zombie on the path who can take a lot. */
function visitor({ enemies, events }: FlowerDefence, ID: number, x: number, y: number, way: number, IsBoss = false) {
  // An ID from 90000 on gets Type 2, so the treasure's 90000 does; the boss 12012 gets 0 and is
  // marked by IsBoss alone.
  const Type = ID >= 90000 ? 2 : 0;
  // The event has to put the new enemy into EnemyList before it returns, for the last entry is
  // then taken as the one just made.
  events.event('GAME_CREATE_ONEENEMY', { ID, Type, HP: 22, HpMulti: 20, SPMulti: 1.5, Speed: 1, IsBoss });
  const enemy = enemies.EnemyList.at(-1)!;
  // Spot and way belong together: whoever changes x and y has to choose the mapIndex that fits
  // them. The enemy is handed back so that a caller can slow, freeze or hurt it.
  return Object.assign(enemy, { x, y, mapIndex: way });
}

/** Zombies all along the path, and both batteries at work. */
const crowd: Show = (game, step) => {
  // Set before any step passes, so that no further wave mixes with the zombies placed here.
  game.enemies.CanCreateNextWave = false;
  visitor(game, 2001, 60, 890, 1);
  visitor(game, 2004, 300, 1040, 2);
  visitor(game, 2007, 560, 960, 3).SetSlowBuff(5000, 0.5);
  visitor(game, 2010, 600, 560, 4).SetFrozenBuff(9000);
  visitor(game, 2011, 420, 440, 4).SetStunBuff(9000);
  game.hamster.onClick();
  step(100);
};

/** What a player of the tenth level has on his plots. */
const garden10 = [10, 9, 9, 8, 8, 7, 7, 6, 6, 5, 5, 4, 8, 7];

/** Half a minute into the longest wave of the tenth level, as it is played. */
const fourthWave: Show = ({ board, enemies, gameMgr, plants }, step) => {
  // A copy is walked, because removing plants may shorten the list itself and entries would then
  // be skipped.
  for (const plant of [...plants.PlantListInView]) board.RemovePlant(plant);
  for (const [index, level] of garden10.entries()) board.AddPlant(plants.CreatePlantInViewByLevel(level), index);
  gameMgr.SetLevel(10);
  enemies.ClearListInViewByType();
  enemies.Start();
  // Each round gives the wave 60 steps to send zombies and then deals far more damage than they
  // can bear. The loop has no other end than CurWave reaching 4, so the game must count waves up
  // as they are cleared.
  while (enemies.CurWave < 4) {
    step(60);
    for (const enemy of [...enemies.EnemyList]) enemy.reduceHp(1e30);
  }
  // At 60 steps a second, 1700 steps are a good 28 seconds.
  step(1700);
};

/** A newcomer's garden, in one of the lessons. */
const lesson =
  (step: number, ...levels: number[]): Show =>
  ({ board, buying, events, gameMgr, guide, functions, hamster, plants, player }) => {
    for (const plant of [...plants.PlantListInView]) board.RemovePlant(plant);
    gameMgr.SetLevel(1);
    hamster.PlayAnimation('idle2');
    // The hamster is put back to its state of birth and locked, as the save's level had already
    // brought it further.
    Object.assign(hamster, { isLocked: true, state: HamsetState.Birth, hint: null });
    Object.assign(gameMgr.data.playerData, { maxPlantLevel: 1, coinAmount: 2500, gemAmount: 50, guide: step });
    functions.refreshWin();
    buying.update();
    // The amounts were written straight into the data, so those who show them have to be told by
    // hand.
    for (const event of ['UPDATE_GOLD', 'UPDATE_DIAMOND', 'GET_PLANTS'] as const) events.event(event);
    // Setting the length empties the returned array in place, so no extra lesson is left in it to
    // cut in.
    player.GetExtraGuideList().length = 0;
    // The plots are cleared by now, so the garden holds just these: lesson(2, 1, 1) leaves two
    // plants of level 1 that can be merged.
    for (const level of levels) events.event('GAME_ADDPLANT_INMAIN', { level, pot: 0 });
    guide.curGuide = step;
    // All that comes with later levels leaves.
    for (const event of ['GAME_PASSLEVEL', 'GAME_START_NEWWAVE'] as const) events.event(event);
    // This comes last, when garden, purse and curGuide already fit the lesson.
    guide.complete();
  };

export const pageStates: Readonly<Record<string, Show>> = {
  home: () => {},
  'lesson: buy': lesson(0),
  'lesson: buy again': lesson(1, 1),
  'lesson: merge': lesson(2, 1, 1),
  'lesson: move': lesson(3, 2),
  'lessons over': (game, step) => {
    // The last lesson is set up first, since its end can only be told for a lesson that is there.
    lesson(3, 2)(game, step);
    game.events.event('GUIDE_STEP_OVER', 3);
  },
  'hint: merge': ({ board, hints }) => {
    // With progress these plots hold levels 16 and 10, which don't match; the hint is set
    // directly, so it doesn't depend on a real pair.
    const [from, to] = [board.plantMap[2]!.plant!, board.plantMap[8]!.plant!];
    hints.hint = { kind: 'merge', from, to };
  },
  'hint: hydrant': ({ hints }) => {
    hints.hint = { kind: 'hydrant' };
  },
  'wave 10-4': fourthWave,
  fight: crowd,
  'fight: hit': (game, step) => {
    crowd(game, step);
    step(13);
    for (const enemy of game.enemies.EnemyList) enemy.reduceHp(100, true);
    for (let tap = 0; tap < 5; tap++) game.hamster.onClick();
    step(1);
    // One dies a step after the blows, so that fresh hits and a death are seen together. The list
    // may have become shorter, hence the question mark.
    game.enemies.EnemyList[1]?.reduceHp(1e30);
  },
  frenzy: (game, step) => {
    // The frenzy starts first, so that the 100 steps of the crowd already run under it.
    game.plants.startViolent();
    crowd(game, step);
  },
  boss: (game, step) => {
    game.enemies.CanCreateNextWave = false;
    visitor(game, 12012, 380, 1040, 2, true);
    visitor(game, 12004, 600, 560, 4, true);
    step(70);
  },
  'boss announced': (game, step) => {
    game.windows.showWindow('WinShowBoss');
    step(20);
  },
  'treasure announced': (game, step) => {
    game.windows.showWindow('WinShowTreasure');
    step(20);
  },
  'boss won': ({ bossResult, player }, step) => {
    bossResult.show({ success: true, amount: player.Coin });
    step(60);
  },
  'wave won': ({ windows }) => windows.showWindow('winFinishTurn', { index: 0 }),
  // With all that may be offered then.
  'level lost': ({ events }, step) => {
    step(200);
    events.event('ENEMY_REACH_END', { IsBoss: false, multi: 0, amount: 0 });
  },
  treasure: (game, step) => {
    game.enemies.CanCreateNextWave = false;
    game.enemies.CanCreatnTreasure = true;
    const thief = visitor(game, 90000, 560, 960, 3);
    step(40);
    for (let i = 0; i < 4; i++) {
      // Four blows of a fiftieth each ask for 8 percent of TotalHp, so the thief is hurt but far
      // from beaten.
      thief.reduceHp(thief.TotalHp / 50);
      step(9);
    }
  },
  pots: ({ board, events }, step) => {
    for (const [pot, index] of [0, 1, 2].entries()) {
      // Plots 1 to 3 are cleared one after the other, each before a plant in pot 1, 2 or 3 is
      // added. As plot 0 was free from the start, there is room each time.
      board.RemovePlant(board.plantMap[index + 1]!.plant!);
      events.event('GAME_ADDPLANT_INMAIN', { level: 3, pot: pot + 1 });
    }
    step(30);
  },
  bought: ({ buying }) => void buying.buy(),
  'no room': ({ buying }) => {
    // The first purchase takes the only free plot of progress, and the second finds none.
    buying.buy();
    buying.buy();
  },
  'in the hand': ({ board }) => {
    // There is no drop afterwards, so the plant stays in the hand.
    board.press(board.plantMap[4]!.plant!);
    board.carry({ x: 470, y: 900 });
  },
  'above the bin': ({ board }) => {
    board.press(board.plantMap[13]!.plant!);
    board.carry({ x: 120, y: 1250 });
  },
  merged: ({ board, events }) => {
    events.event('GAME_ADDPLANT_INMAIN', { level: 8, pot: 0 });
    // The new plant is looked for on plot 0, the free one. Its partner is the level 8 that
    // progress has on plot 1.
    const { plant } = board.plantMap[0]!;
    board.press(plant!);
    // The drop is given in stage coordinates, so the board's own shift is added to the height.
    board.drop({ x: 510, y: 805 - 40 + board.move_y });
  },
  ...rewardStates,
  ...welfareStates,
  ...gardenStates,
  ...roomStates,
};
