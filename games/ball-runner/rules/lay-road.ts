import type { GameScene } from './game-scene';

/** How far ahead of the player's ball each kind of thing begins. */
const SIGHT = { planes: 130, blocks: 60, buildings: 70, pads: 60 };
const TILE = 100;
const BUILDING_GAP = 10;
const PAD_GAP = 20;
/** Where the towers stand on either side. */
const ROADSIDE = 7;

/** Keeps the road ahead full: at most one thing of each kind in a step. */
export function layRoad(scene: GameScene): void {
  const { course, road, player, exceedNum, dice } = scene;
  const isDue = (mark: number, sight: number): boolean => player.z - mark <= sight;

  if (scene.diamondControl.isDiamonds(exceedNum)) {
    scene.diamondControl.update();
    scene.skinManager.randomIndex();
  } else scene.diamondControl.singleDiamonds(exceedNum);

  if (isDue(course.planePosZ, SIGHT.planes)) {
    scene.planeControl.createPlane(course.planePosZ);
    course.planePosZ -= TILE;
  }
  if (isDue(course.blockPosZ, SIGHT.blocks)) scene.blockControl.updateBlock(exceedNum);
  if (isDue(course.buildPosZ, SIGHT.buildings)) {
    for (const x of [-ROADSIDE, ROADSIDE]) {
      scene.buildings.createBuild(x, course.buildPosZ, player.speed, scene.planeControl.goal);
    }
    course.buildPosZ -= BUILDING_GAP;
  }
  if (isDue(course.accPosZ, SIGHT.pads)) {
    road.pads.push({ kind: 'Accelerate', x: dice.randomInt(-2, 2), y: 0, z: course.accPosZ });
    course.accPosZ -= PAD_GAP;
  }
}
