/*
 * Makes the selling button answer the grid: a tap explains it, a sale squashes it and sends gold
 * flying, and `update` follows the held plant.
 */
import type { Button } from '#engine/controls/button';
import type { Engine } from '#engine/engine';
import type { Grid } from '../rules/grid/grid';
import { recoverPlace } from '../shell/places';

/** Plants that are dropped here are sold. It opens while a plant is held over it. */
export class RecycleBin {
  private isOpen = false;

  constructor(
    private readonly engine: Engine,
    private readonly grid: Grid,
    private readonly button: Button,
  ) {
    const { core } = grid.game;
    button.onTap(() => core.tipMsg('拖动植物到这出售'));
    grid.sold.on(this, () => {
      engine.motion.play('squash', { thing: button });
      core.showFlyGold(recoverPlace, 3, 4, { x: -30, y: -60 });
    });
  }

  update(): void {
    const { isOverBin } = this.grid;
    // Only a change starts a motion; otherwise each update would start the lift anew.
    if (isOverBin === this.isOpen) return;
    this.isOpen = isOverBin;
    this.engine.motion.play(isOverBin ? 'lift' : 'lower', { thing: this.button });
  }
}
