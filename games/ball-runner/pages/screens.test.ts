/*
 * Plays the game by hand, step by step, and looks at what a player would find on the stage.
 * `openRun` sends the events that lead into a run and returns the handles for touching, reading
 * texts and telling events. The first group covers the run display, a single test then walks from
 * home through a race into the next one, and the last group checks opening and closing by id. Time
 * passes only through `step`, so the numbers of steps are part of what is tested.
 */
import { describe, expect, it } from 'vitest';
import { EGameState, EnumLvModel } from '../shell/enums';
import { GameEvent } from '../shell/game-event';
import type { UIID } from '../shell/uiid';
import { newGame } from '../testing/by-hand';
import type { GameViewControl } from './game-view-control';

/** A game whose run display has opened so many steps ago. */
function openRun(mode = EnumLvModel.Normal, ago = 31) {
  const made = newGame();
  const { game, engine, step } = made;
  game.gameModule.lvModel = mode;
  game.gameModule.event(GameEvent.ENTER_GAME);
  game.gameModule.event(GameEvent.MATCH_OVER);
  // After 31 steps a press starts the run. The test of the early thumb passes 10, when a press
  // alone isn't enough yet.
  step(ago);
  const touch = (kind: 'down' | 'move' | 'up', x: number): void => engine.touches.report({ kind, id: 1, x, y: 900 });
  const text = (name: string): string | undefined => engine.drive.find(name)?.text;
  return { ...made, scene: game.gameScene, touch, text, tell: game.gameModule };
}

describe('the run display', () => {
  it('starts with the first press, which already steers', () => {
    const { scene, step, touch, engine } = openRun();
    expect([engine.drive.find('boxGuide') !== null, scene.gameState]).toEqual([true, EGameState.WAIT]);
    touch('down', 300);
    touch('move', 350);
    step();
    expect(engine.drive.find('boxGuide')).toBeNull();
    expect(scene.gameState).toBe(EGameState.GAME);
    // The finger moved 50 to the right, which is 0.5 on the road: a hundredth for each unit. The
    // other steering tests use the same measure.
    expect(scene.player.x).toBeCloseTo(0.5);
  });

  it('starts for a thumb that came too early as soon as it steers', () => {
    const { scene, step, touch } = openRun(EnumLvModel.Normal, 10);
    const states = (['down', 'move', 'move'] as const).map((kind, i) => {
      touch(kind, 300 + 20 * i);
      step();
      return scene.gameState;
    });
    // The press at 300 and the move to 320 leave the run waiting, and the move to 340 starts it.
    expect(states).toEqual([EGameState.WAIT, EGameState.WAIT, EGameState.GAME]);
  });

  it('goes on with the finger that is still down when a second one has only touched', () => {
    const { scene, step, engine } = openRun();
    const touch = (kind: 'down' | 'move' | 'up', id: number, x: number): void => {
      engine.touches.report({ kind, id, x, y: 900 });
      step();
    };
    touch('down', 1, 300);
    touch('down', 2, 600);
    touch('move', 1, 320);
    // The second finger has taken over the steering, so the 20 that the first one moves count for
    // nothing.
    expect(scene.player.x).toBeCloseTo(0);
    touch('up', 2, 600);
    touch('move', 1, 370);
    // Steering goes on from 320, where the first finger was last seen. Measured from 300, the ball
    // would be at 0.7.
    expect(scene.player.x).toBeCloseTo(0.5);
  });

  it('shares the way of a finger out over the steps of a slow frame', () => {
    const { scene, step, touch, engine } = openRun();
    touch('down', 100);
    step();
    engine.frameSteps = 4;
    touch('move', 300);
    const places = [1, 2, 3, 4].map(() => {
      step();
      return scene.player.x;
    });
    // A way of 200 is worth 2 on the road, given out as 0.5 in each of the four steps and not all
    // in the first.
    expect(places.map((x) => +x.toFixed(2))).toEqual([0.5, 1, 1.5, 2]);
  });

  it('stands still for a player who was called away, until the next touch on the road', () => {
    const { scene, step, touch, engine, game } = openRun();
    touch('down', 300);
    step(30);
    const { z } = scene.player;
    game.hide();
    step(100);
    // The guide is back and the ball hasn't moved in 100 steps.
    expect([engine.drive.find('boxGuide') !== null, scene.player.z]).toEqual([true, z]);
    touch('down', 500);
    step(2);
    expect(engine.drive.find('boxGuide')).toBeNull();
    // The finger comes down 200 away from where it was before, yet x stays 0: a new touch sets a
    // new starting point and doesn't steer.
    expect(scene.player).toMatchObject({ x: 0, speed: 15 });
    // Rolling forward makes z smaller.
    expect(scene.player.z).toBeLessThan(z);
    game.gameModule.event('pause', true);
    game.gameModule.event('pause', false);
    expect(engine.drive.find('boxGuide')).toBeNull();
  });

  it('never takes back a point', () => {
    const { text, tell } = openRun();
    for (const score of [1, 2, 1, 0]) tell.event('score_change', score);
    // The scores after 2 are lower, and the text keeps the highest.
    expect(text('tfScore')).toBe('已超过 2 名玩家');
  });

  it('measures a diamond run from one award to the next', () => {
    const { text, tell, step, engine, game } = openRun(EnumLvModel.Diamond);
    const display = game.screens.in('view').at(-1) as GameViewControl;
    const bar = display.parts['boxExceed/progressDiamonds'];
    expect(text('tfExceed')).toBe('超过0/10 名玩家');
    for (let score = 1; score <= 10; score++) tell.event('score_change', score);
    step(20);
    expect(engine.sound.played.at(-1)?.name).toBe('awardTimes');
    expect(engine.drive.find('imgAwardTime')).not.toBeNull();
    tell.event('score_change', 11);
    expect(text('tfExceed')).toBe('超过11/10 名玩家');
    // With 11 of 10 the text runs past the goal while the bar stops at full.
    expect(bar.value).toBe(1);
    // Together with the 20 steps above, this is 329 steps after the tenth point, and the old goal
    // still stands. Two steps later the goal is 30.
    step(309);
    expect(text('tfExceed')).toBe('超过11/10 名玩家');
    step(2);
    expect(text('tfExceed')).toBe('超过11/30 名玩家');
    expect(bar.value).toBeCloseTo(11 / 30);
  });

  it('counts a diamond when it has reached the counter', () => {
    const { text, tell, step } = openRun(EnumLvModel.Diamond);
    tell.event('diamond', 1);
    tell.event('diamond', 2);
    step(47);
    // Both diamonds are still on their way after 47 steps. By step 49 the counter has gone from 0
    // to 2.
    expect(text('tfDiamonds')).toBe('0');
    step(2);
    expect(text('tfDiamonds')).toBe('2');
  });

  it('counts a revive down to the step in which the ball rolls again', () => {
    const { scene, tell, step, touch, text, engine } = openRun();
    touch('down', 300);
    step();
    scene.player.gameOver = true;
    step();
    tell.event('ReliveSucce');
    const shown = new Set<string | undefined>();
    // The set keeps each text once, in the order it was first seen. A 0, or a step without the
    // text, would appear as an extra entry and fail the check.
    while (scene.gameState === EGameState.GAME_OVER) {
      shown.add(text('tfReviving'));
      step();
    }
    expect([...shown]).toEqual(['3', '2', '1']);
    expect(engine.drive.find('boxReviving')).toBeNull();
  });
});

it('goes from home to the race, to the result and into the next race', () => {
  const { engine, game, step } = newGame();
  expect(engine.drive.tap('btnStart')).toBe(true);
  step(2);
  // Only the player's own place is filled: 1 of 12, rounded down.
  expect(engine.drive.find('tfProgress')?.text).toBe('8%');
  // This has to cover the wait for the last head, the 500 ms after it and the opening of the run
  // display.
  step(180 + 32);
  engine.drive.tap('boxGuide');
  step();
  game.gameModule.event('score_change', 7);
  game.gameScene.player.gameOver = true;
  step(62);
  expect(game.storageData.record).toBe(7);
  step(2);
  expect(engine.storage.get('ballRunnerOwed')).toBeNull();
  // Without videos the first run is followed by a game of taps. The result doesn't flash up before it.
  expect(engine.drive.find('tfFinalScore')).toBeNull();
  game.uiCenter.closeUI('Faker');
  // The closing is told at once, but the result looks for other offers in a later call, so it
  // needs this step to appear.
  step();
  expect(engine.drive.find('tfFinalScore')?.text).toBe('7');
  engine.drive.tap('btnRestart');
  step(2);
  // Sent by hand, so that the second match needn't be waited for.
  game.gameModule.event('match_over');
  step(2);
  expect(engine.drive.find('boxGuide')).not.toBeNull();
  expect([game.gameScene.player.z, game.storageData.playCount]).toEqual([3.5, 2]);
});

describe('screens by id', () => {
  it('open once, close once and tell the closing when it is done', () => {
    const { game, notes } = newGame();
    const { uiCenter, gameModule } = game;
    const closed: string[] = [];
    gameModule.on('CloseUI', closed, (id) => {
      closed.push(id);
      // Opening the same id again from inside the listener works only if the closing is complete
      // by the time it is told.
      if (closed.length === 1) uiCenter.openUI(id);
    });
    notes.length = 0;
    // The home screen is already open in a new game, so this only leaves the first note.
    uiCenter.openUI('IndexView');
    uiCenter.closeUI('IndexView');
    uiCenter.closeUI('IndexView');
    // The first closing was answered by a new opening and the second closed that one. This third
    // finds nothing open and leaves a note, so only two closings are told.
    uiCenter.closeUI('IndexView');
    // The cast is needed because the type doesn't know this id. Both calls must leave a note and
    // not throw.
    const nowhere = 'GameRank' as UIID;
    uiCenter.openUI(nowhere);
    uiCenter.closeUI(nowhere);
    expect(closed).toEqual(['IndexView', 'IndexView']);
    expect(notes).toEqual([
      'UI已经打开：IndexView',
      'UI已经关闭：IndexView',
      'openUI:id不存在：GameRank',
      'closeUI:id不存在：GameRank',
    ]);
  });
});
