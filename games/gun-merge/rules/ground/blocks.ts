import { pointInPolygon } from '../../shell/geometry';
import type { MapBlock, Point } from '../../tables/records';

/** Polygons of this type are walkable inside, and blocked outside. All others are obstacles. */
const WALKABLE = -1;

const isBlockedBy = ({ type, points }: MapBlock, x: number, y: number): boolean =>
  pointInPolygon(x, y, points) !== (type === WALKABLE);

/** Where figures can't walk: the stage's obstacles, and all that lies outside its walkable areas. */
export class Blocks {
  blockInfoArray: MapBlock[] = [];

  addBlockInfo(block: MapBlock): void {
    this.blockInfoArray.push(block);
  }

  /**
   * Takes out of a move what would lead into a blocked place, each axis by itself: so one slides along an edge.
   * Returns whether anything was taken.
   */
  calMoveBlockInfo({ x, y }: Point, move: Point): boolean {
    let blocked = false;
    for (const block of this.blockInfoArray) {
      if (move.x === 0 && move.y === 0) break;
      // A figure outside a walkable area isn't held by it, and can get back in.
      if (block.type === WALKABLE && isBlockedBy(block, x, y)) continue;
      if (move.x !== 0 && isBlockedBy(block, x + move.x, y)) {
        move.x = 0;
        blocked = true;
      }
      // Past a corner each axis alone may be free, and both together lead out of the field or into an obstacle.
      if (move.y !== 0 && (isBlockedBy(block, x, y + move.y) || isBlockedBy(block, x + move.x, y + move.y))) {
        move.y = 0;
        blocked = true;
      }
    }
    return blocked;
  }

  isPointInBlockArea(x: number, y: number, ignoreWalkable = false): boolean {
    for (const block of this.blockInfoArray) {
      if (ignoreWalkable && block.type === WALKABLE) continue;
      if (isBlockedBy(block, x, y)) return true;
    }
    return false;
  }
}
