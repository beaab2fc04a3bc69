import type { MathUtil } from '../shell/math-util';
import type { BlockControl } from './block-control';
import type { Buildings } from './buildings';
import type { DiamondControl } from './diamond-control';
import type { PlaneControl } from './plane-control';
import type { PlayerScript } from './player-script';
import type { Course, Road } from './road';
import type { SkinManager } from './skin-manager';

/** How far ahead of the player's ball each kind of thing begins. */
const SIGHT = { planes: 130, blocks: 60, buildings: 70, pads: 60 };
const TILE = 100;
const BUILDING_GAP = 10;
const PAD_GAP = 20;
/** Where the towers stand on either side. */
const ROADSIDE = 7;

/** What each kind of thing is laid by, and how far the road has come. */
interface Site {
  readonly road: Road;
  readonly course: Course;
  readonly dice: MathUtil;
  readonly skinManager: SkinManager;
  readonly blockControl: BlockControl;
  readonly diamondControl: DiamondControl;
  readonly planeControl: PlaneControl;
  readonly buildings: Buildings;
}

/** Keeps the road ahead full: at most one thing of each kind in a step. */
export function layRoad(site: Site, player: PlayerScript, score: number): void {
  const { course, road, dice } = site;
  const isDue = (mark: number, sight: number): boolean => player.z - mark <= sight;

  if (site.diamondControl.isDiamonds(score)) {
    site.diamondControl.update();
    site.skinManager.randomIndex();
  } else site.diamondControl.singleDiamonds(score);

  if (isDue(course.planePosZ, SIGHT.planes)) {
    site.planeControl.createPlane(course.planePosZ);
    course.planePosZ -= TILE;
  }
  if (isDue(course.blockPosZ, SIGHT.blocks)) site.blockControl.updateBlock(score);
  if (isDue(course.buildPosZ, SIGHT.buildings)) {
    for (const x of [-ROADSIDE, ROADSIDE]) {
      site.buildings.createBuild(x, course.buildPosZ, player.speed, site.planeControl.goal);
    }
    course.buildPosZ -= BUILDING_GAP;
  }
  if (isDue(course.accPosZ, SIGHT.pads)) {
    road.pads.push({ kind: 'Accelerate', x: dice.randomInt(-2, 2), y: 0, z: course.accPosZ });
    course.accPosZ -= PAD_GAP;
  }
}
