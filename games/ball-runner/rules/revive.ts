import { EGameState } from '../shell/enums';
import { SoundDefine } from '../shell/sound-define';
import type { GameScene } from './game-scene';
import { TOP_SPEED } from './player-script';
import { NO_ROOF, type Place } from './road';

const WAIT_MS = 3000;

/** Clears the road around the crashed ball and sets it on the middle lane. A moment later it runs on at full speed. */
export function revive(scene: GameScene): void {
  const { player, road, course, camera, needs } = scene;
  const isBeyond = (free: number) => (thing: Place) => thing.z < player.z - free;
  road.blocks = road.blocks.filter(isBeyond(60));
  road.pads = road.pads.filter(isBeyond(30));
  road.diamonds = road.diamonds.filter(isBeyond(30));
  course.cameraDownPosZ = NO_ROOF;
  player.shown = true;
  player.put(0, player.z);
  camera.rest(player.z);
  needs.timers.after(scene, WAIT_MS, () => {
    needs.sound.music(SoundDefine.BGM_GAME);
    scene.gameState = EGameState.GAME;
    player.gameOver = false;
    player.speed = TOP_SPEED;
  });
}
