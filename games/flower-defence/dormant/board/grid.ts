import type { Engine } from '#engine/engine';
import { picturedPlant } from '../../view/plant-figure';
import type { fui_grid } from '../components/unused';
import { EnumMapGrid } from '../shell/enums';

/** What a cell shows; whatever isn't named here is a wall. */
const pages: { readonly [K in EnumMapGrid]?: number } = {
  [EnumMapGrid.Start]: 0,
  [EnumMapGrid.End]: 1,
  [EnumMapGrid.Road1]: 2,
  [EnumMapGrid.Road2]: 2,
  [EnumMapGrid.Road3]: 2,
  [EnumMapGrid.Tower]: 3,
  [EnumMapGrid.HasTower]: 6,
};
const WALL = 4;

export const pageOf = (kind: EnumMapGrid): number => pages[kind] ?? WALL;

/** A board of squares: a tap puts the first plant on a cell, or takes it away. */
export class Grid {
  private readonly plants = new Map<fui_grid, ReturnType<typeof picturedPlant>>();

  constructor(private readonly engine: Engine) {}

  tap(cell: fui_grid): void {
    this.plants.get(cell)?.destroy();
    if (this.plants.delete(cell)) {
      cell.state.page = pageOf(EnumMapGrid.Tower);
      return;
    }
    const plant = picturedPlant(this.engine, 1);
    plant.position.set(cell.wide / 2, cell.high / 2);
    cell.addChild(plant);
    this.plants.set(cell, plant);
    cell.state.page = pageOf(EnumMapGrid.HasTower);
  }
}
