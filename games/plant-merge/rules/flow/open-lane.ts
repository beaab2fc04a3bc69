import type { GameData } from '../../player/game-data';
import { isFree } from '../../player/plant-slot-vo';
import { laneOf, type Point, slotPlace } from '../../shell/places';
import type { GameControl } from '../battle/game-control';
import type { BasePlant } from '../battle/plants/base-plant';

/** From a plant that its lane can spare to a lane where monsters meet none. */
export function wayToOpenLane(data: GameData, field: GameControl): readonly [from: Point, to: Point] | undefined {
  const attacked = new Set(field.monsterList.filter(({ isDead }) => !isDead).map(({ path }) => path));
  const guards = (lane: number): BasePlant[] => field.plantList.filter(({ index }) => laneOf(index) === lane);
  const open = [...attacked].find((lane) => guards(lane).length === 0);
  const slot = data.slots.find((each) => isFree(each) && laneOf(each.slot) === open);
  const spare = field.plantList
    .filter(({ index }) => !attacked.has(laneOf(index)) || guards(laneOf(index)).length > 1)
    .sort((a, b) => b.data.level - a.data.level)[0];
  return slot && spare && [slotPlace(spare.index), slotPlace(slot.slot)];
}

/**
 * Only plants of its own lane and of those beside it fire at a boss. From the others the best idle one can come, and
 * change places with the weakest where there is no room.
 */
export function wayToBoss(data: GameData, field: GameControl): readonly [from: Point, to: Point] | undefined {
  const monsters = field.monsterList.filter(({ isDead }) => !isDead);
  const boss = monsters.find(({ isBoss }) => isBoss);
  if (!boss) return undefined;
  const isNear = (index: number): boolean => Math.abs(laneOf(index) - boss.path) <= 1;
  const plants = [...field.plantList].sort((a, b) => b.data.attack - a.data.attack);
  const idle = plants.find(({ index }) => !isNear(index) && monsters.every(({ path }) => path !== laneOf(index)));
  if (!idle) return undefined;
  const weakest = plants.filter(({ data, index }) => isNear(index) && data.attack < idle.data.attack).at(-1);
  const to = data.slots.find((each) => isFree(each) && isNear(each.slot))?.slot ?? weakest?.index;
  return to === undefined ? undefined : [slotPlace(idle.index), slotPlace(to)];
}
