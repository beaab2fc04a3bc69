import { GameDefine } from '../shell/game-define';
import { SoundDefine } from '../shell/sound-define';
import type { GameScene } from './game-scene';
import type { PlayerScript } from './player-script';
import type { Block } from './road';

const { FALL_BACK_LENGTH, FORWARD_LENGTH, REBORN_POS } = GameDefine;
const SIDESTEP = 0.2;
const FORESIGHT = 5;

/**
 * One step of a computer ball. It looks only a little ahead, minds blocks that are long behind it, and walks sideways
 * in steps that never quite add up: its crashes are most of what there is to win.
 */
export function driveRival(scene: GameScene, ball: PlayerScript, ms: number): void {
  const { player, dice } = scene;
  ball.destPosX = processBeHitAIBall(ball.x, blockedBefore(ball, scene.road.blocks));
  const way = ball.destPosX - ball.x;
  ball.slowDown(ms / 1000);
  if (Math.abs(way) >= 0.05) ball.x += way > 0 ? SIDESTEP : -SIDESTEP;
  ball.rollOn(ms / 1000);

  if (ball.z - player.z < FORWARD_LENGTH) {
    ball.isExceed = false;
    reappear(scene, ball, player.z + FALL_BACK_LENGTH - 3 * dice.random(0, 1));
  }
  countOvertakes(scene, ball);
  const fellBack = ball.z - player.z > FALL_BACK_LENGTH;
  if (!ball.isDead && !fellBack) return;
  if (!fellBack) {
    scene.needs.sound.play(SoundDefine.DEAD);
    scene.createDeadPoint(ball);
  }
  ball.isExceed = true;
  reappear(scene, ball, player.z - REBORN_POS + 3 * dice.random(0, 1));
}

/** The lane to make for: its own, else the first free one from the left. */
export function processBeHitAIBall(x: number, blocked: readonly number[]): number {
  const free = [-2, -1, 0, 1, 2].filter((lane) => !blocked.includes(lane));
  // A hair below a lane counts as the lane on its left.
  const own = Math.floor(x);
  return free.includes(own) ? own : (free[0] ?? 0);
}

/** The places of blocks on the ground, also between lanes: those block nobody. What a slider takes along is ignored. */
const blockedBefore = (ball: PlayerScript, blocks: readonly Block[]): number[] =>
  blocks.filter(({ y, z }) => y < 1 && z > ball.z - FORESIGHT).map(({ x }) => x);

function countOvertakes(scene: GameScene, ball: PlayerScript): void {
  const behind = ball.z - scene.player.z;
  if (behind > 0 && ball.isExceed) {
    ball.isExceed = false;
    scene.countPassed();
  } else if (behind < 0 && !ball.isExceed) {
    ball.isExceed = true;
    if (scene.exceedNum > 0) scene.setScore(scene.exceedNum - 1);
  }
}

/** Somewhere else on the road, as somebody else. The outer right lane is never taken. */
function reappear(scene: GameScene, ball: PlayerScript, z: number): void {
  scene.hideTrail(ball);
  ball.put(scene.dice.randomInt(-2, 1), z);
  ball.isDead = false;
  scene.disguise(ball);
}
