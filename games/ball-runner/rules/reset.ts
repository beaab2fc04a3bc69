import { EGameState } from '../shell/enums';
import { GameEvent } from '../shell/game-event';
import { Bend } from './bend';
import type { GameScene } from './game-scene';
import { drawnSpeed } from './player-script';
import { startOfCourse } from './road';

const START_Z = 3.5;

/** Puts the balls on the start line: the player behind, the others to its left and right, this far apart. */
export function lineUp(scene: GameScene, apart: number): void {
  const { player, aiBalls, camera } = scene;
  player.gameOver = false;
  player.shown = true;
  player.speed = player.getInitSpeed();
  player.put(0, START_Z);
  camera.rest(START_Z);
  for (const [place, ball] of aiBalls.entries()) {
    ball.put(place % 2 === 0 ? 1 : -1, START_Z - 2 - apart * place);
    scene.disguise(ball);
    ball.isExceed = true;
    ball.isDead = false;
    ball.nameShown = false;
  }
}

/** Back to the start, with an empty road and other opponents. */
export function reset(scene: GameScene): void {
  const { player, aiBalls, needs, hub, skinManager } = scene;
  // A revive that was still counting down.
  needs.timers.clear(scene);
  Object.assign(scene.course, startOfCourse());
  scene.road.clear();
  scene.diamond = 0;
  hub.event(GameEvent.DIAMOND, 0);
  scene.setScore(0);
  scene.finger.press(0);
  scene.bend = new Bend(scene.dice, 2000);
  lineUp(scene, 2);
  for (const ball of aiBalls) ball.speed = drawnSpeed(needs.random());
  for (const ball of [player, ...aiBalls]) {
    needs.timers.clear(ball);
    ball.trailShown = false;
  }
  skinManager.curSkinIndex = (skinManager.curSkinIndex + 1) % skinManager.fogColors.length;
  scene.gameState = EGameState.WAIT;
  scene.planeControl.colorIndex = 0;
  scene.diamondControl.onReset();
}
