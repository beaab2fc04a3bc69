import { checkHechengBianyi, checkLuckyHecheng, hechengPlant } from '../../player/merge-plants';
import { slotPlace } from '../../shell/places';
import type { PlantCfg } from '../../tables/rows';
import type { BasePlant } from '../battle/plants/base-plant';
import type { Carried, Grid } from './grid';

const MERGE_MS = 300;
/** Both stand so far beside the slot and run into each other. */
const RUN_UP = 60;

/** Two equal plants become the next one. Until then both are safe in the record. */
export function merge(grid: Grid, carried: Carried, target: BasePlant): void {
  const { engine } = grid.game;
  const slot = target.index;
  const { x, y } = slotPlace(slot);
  for (const [plant, side] of [[carried.plant, -1] as const, [target, 1] as const]) {
    Object.assign(plant, { x: x + side * RUN_UP, y });
    engine.tweens.to(plant, { x }, MERGE_MS, { ease: 'backInOut' });
  }
  grid.merging.send(slot);
  grid.rest(MERGE_MS, () => become(grid, carried, target));
}

function become(grid: Grid, carried: Carried, target: BasePlant): void {
  const { confings, gameControl, gameData, layers, videos } = grid.game;
  const source = target.data;
  const next = confings.getPlantById(source.id + 1)!;
  gameControl.removePlant(carried.plant);
  grid.carried = undefined;

  const grow = (result: PlantCfg, mutation = 0): void => {
    grid.isMoving = false;
    carried.settle();
    grid.createItem(target, result, target.index, mutation);
    hechengPlant(gameData, result);
  };
  const mutation = checkHechengBianyi(gameData, next, target.index);
  const lucky = mutation === undefined && videos.canPlay ? checkLuckyHecheng(gameData, source) : undefined;
  if (lucky) {
    // The plant stays where it is while the player chooses what becomes of it.
    grid.isMoving = true;
    layers.openScene('dialog/LuckyHecheng.scene', [source, lucky, grow]);
  } else grow(next, mutation);
}
