import type { BallRunner } from '../../games/ball-runner/ball-runner';
import type { EnumLvModel } from '../../games/ball-runner/shell/enums';
import type { Load } from './load';

/** Somebody who has all balls. */
const record = {
  diamond: 100_000,
  skinUnlocks: Array.from({ length: 37 }, (_, ball) => ball),
  playCount: 30,
  diamondTickets: 3,
};

/** One field of diamonds after the other at full speed, and no block to end it. Milliseconds for each drawn frame. */
async function timeFrames(frames: number): Promise<number[]> {
  const { engine, game, step } = window.drive!;
  const { gameModule, gameScene, uiCenter } = game.game as BallRunner;
  const { player, course, road, diamondControl } = gameScene;
  // It opens by itself.
  uiCenter.closeUI('Sign');
  gameModule.lvModel = 1 satisfies EnumLvModel.Diamond;
  for (const event of ['enter_game', 'match_over', 'start'] as const) gameModule.event(event);
  const times: number[] = [];
  for (let i = -600; i < frames; i++) {
    player.speed = 42;
    road.blocks = [];
    if (player.z - course.blockPosZ <= 60) diamondControl.update();
    // What is drawn for the first time takes longer.
    if (i < -60) engine.step();
    else {
      await new Promise(requestAnimationFrame);
      const start = performance.now();
      step();
      if (i >= 0) times.push(performance.now() - start);
    }
  }
  return times;
}

/** Every ball, trail and ground is drawn, and every screen that the player can ask for is opened many times. */
function openEverything(): void {
  const { engine, game, step } = window.drive!;
  const { gameScene, resConfigData, uiCenter } = game.game as BallRunner;
  const { player } = gameScene;
  for (let i = 0; i < 37; i++) {
    player.skinIndex = i;
    player.trailIndex = i % resConfigData.trailSkin.length;
    gameScene.sceneIndex = i % resConfigData.sceneSkin.length;
    step();
  }
  const screens = ['SkinDialog', 'SettingDialog', 'Sign', 'ticket', 'Result', 'showBall', 'Faker'] as const;
  for (let i = 0; i < 100; i++) {
    const id = screens[i % screens.length]!;
    uiCenter.openUI(id);
    for (let wait = 0; wait < 30; wait++) engine.step();
    if (i < screens.length) step();
    uiCenter.closeUI(id);
    for (let wait = 0; wait < 30; wait++) engine.step();
  }
}

/** One run after the other, steered by chance, each crash followed by some taps anywhere. Now and then it is drawn. */
function playMinute(): void {
  const { engine, game, step, tap } = window.drive!;
  const { touches, stage, random } = engine;
  const { gameScene } = game.game as BallRunner;
  for (let i = 1; i <= 3600; i++) {
    // Most runs last half a minute.
    if (i % 1800 > 300) gameScene.player.gameOver = false;
    if (i % 300 === 0) tap(random() < 0.5 ? 'btnStart' : 'btnDiamonds');
    if (i % 20 === 0) {
      const place = { id: 1, x: stage.width * random(), y: stage.height * random() };
      touches.report({ kind: 'down', ...place });
      touches.report({ kind: 'move', ...place, x: stage.width * random() });
      touches.report({ kind: 'up', ...place });
    }
    if (i % 600 === 0) step();
    else engine.step();
  }
}

export const load: Load = {
  saved: { version: '40', IsNewData: '1', packData: JSON.stringify(record) },
  busiest: 'diamonds at full speed',
  timeFrames,
  openEverything,
  playMinute,
};
