import { MaxPath } from '../../../shell/places';
import { BaseMonster } from './base-monster';

/** The lanes around this one, from left to right. An even number leaves the middle free. */
export function fissionLanes(lane: number, count: number): number[] {
  const lanes: number[] = [];
  for (let next = lane - Math.floor(count / 2); lanes.length < count; next++) {
    if (count % 2 === 0 && next === lane) continue;
    lanes.push(Math.min(MaxPath - 1, Math.max(0, next)));
  }
  return lanes;
}

/** Several small ones take its place when it dies. */
export class FissionMonster extends BaseMonster {
  override dead(): void {
    const { confings, gameControl } = this.game;
    const child = confings.getShuZhiById(this.cfg.fissionID);
    for (const lane of fissionLanes(this.path, this.cfg.fission)) gameControl.createMonster(child, lane, this.y);
    super.dead();
  }
}
