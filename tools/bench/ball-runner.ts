import type { BallRunner } from '../../games/ball-runner/ball-runner';
import type { EnumLvModel } from '../../games/ball-runner/shell/enums';
import type { ResConfigData } from '../../games/ball-runner/tables/res-config-data';
import type { Load } from './load';

/** The record of a player with all balls. */
const record = {
  diamond: 100_000,
  skinUnlocks: Array.from({ length: 37 }, (_, ball) => ball),
  playCount: 30,
  diamondTickets: 3,
};

/** One field of diamonds after the other at full speed, and no block to end it. */
function timeFrames(frames: number): Promise<number[]> {
  const { gameModule, gameScene, uiCenter } = window.drive!.game.game as BallRunner;
  const { player, course, road, diamondControl } = gameScene;
  // It opens by itself.
  uiCenter.closeUI('Sign');
  gameModule.lvModel = 1 satisfies EnumLvModel.Diamond;
  for (const event of ['enter_game', 'match_over', 'start'] as const) gameModule.event(event);
  return window.bench!.timeFrames(frames, 600, () => {
    player.speed = 42;
    road.blocks = [];
    if (player.z - course.blockPosZ <= 60) diamondControl.update();
  });
}

/** Every ball, trail and ground is drawn, and every screen that the player can ask for is opened many times. */
function openEverything(): void {
  const { game, step } = window.drive!;
  const { wait } = window.bench!;
  const { gameScene, uiCenter } = game.game as BallRunner;
  const { trailSkin, sceneSkin } = game.ResConfigData as typeof ResConfigData;
  const { player } = gameScene;
  for (let i = 0; i < 37; i++) {
    player.skinIndex = i;
    player.trailIndex = i % trailSkin.length;
    gameScene.sceneIndex = i % sceneSkin.length;
    step();
  }
  const screens = ['SkinDialog', 'SettingDialog', 'Sign', 'ticket', 'Result', 'showBall', 'Faker'] as const;
  for (let i = 0; i < 100; i++) {
    const id = screens[i % screens.length]!;
    uiCenter.openUI(id);
    wait(30);
    if (i < screens.length) step();
    uiCenter.closeUI(id);
    wait(30);
  }
}

/** One run after the other, steered by chance, each crash followed by some taps anywhere. */
function playMinute(): void {
  const { engine, game, tap } = window.drive!;
  const { touches, stage, random } = engine;
  const { gameScene } = game.game as BallRunner;
  window.bench!.playMinute((i) => {
    // Most runs last half a minute.
    if (i % 1800 > 300) gameScene.player.gameOver = false;
    if (i % 300 === 0) tap(random() < 0.5 ? 'btnStart' : 'btnDiamonds');
    if (i % 20 === 0) {
      const place = { id: 1, x: stage.width * random(), y: stage.height * random() };
      touches.report({ kind: 'down', ...place });
      touches.report({ kind: 'move', ...place, x: stage.width * random() });
      touches.report({ kind: 'up', ...place });
    }
  });
}

export const load: Load = {
  saved: { version: '40', IsNewData: '1', packData: JSON.stringify(record) },
  busiest: 'diamonds at full speed',
  timeFrames,
  openEverything,
  playMinute,
};
