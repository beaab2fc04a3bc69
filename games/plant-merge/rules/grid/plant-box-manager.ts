import { Signal } from '#engine/signal';
import { clearSlotPlantByIndex, POT } from '../../player/plant-slot-vo';
import { numbers } from '../../tables/numbers';
import type { GuankaCfg } from '../../tables/rows';
import { REPORTED_LEVELS } from '../dialogs/lucky-plant-box-dialog';
import type { Garden } from '../garden';

/** Lets lucky flower pots spring up on free slots. They stay until they are opened. */
export class PlantBoxManager {
  readonly appeared = new Signal<[slot: number]>();
  private left = 0;
  private cooldown = 0;
  private chance = 0;
  private passTime = 0;

  constructor(private readonly game: Garden) {}

  /** Pots of an earlier visit stand there again. */
  initPots(): void {
    const { gameData, reports } = this.game;
    for (const { id } of gameData.slots) if (id === POT) reports.add('xingyunbox');
  }

  init({ plantBoxCount, plantBoxCD, plantBoxRate }: GuankaCfg): void {
    this.left = plantBoxCount;
    this.cooldown = plantBoxCD;
    this.chance = numbers(plantBoxRate)[0] ?? 0;
    // The first wait is a moment shorter than the others.
    this.passTime = plantBoxCD;
  }

  updateLogic(dt: number): void {
    this.passTime += dt;
    if (this.left === 0 || this.passTime <= this.cooldown * 1000) return;
    this.passTime = 0;
    const { engine, grid, videos } = this.game;
    if (engine.random() < this.chance && !grid.isMoving && videos.canPlay) this.showPlantBox();
  }

  /** The slot is free again. If the page closes before the player has chosen, the pot will be back. */
  open(slot: number): void {
    const { gameControl, gameData, layers } = this.game;
    clearSlotPlantByIndex(gameData, slot);
    gameControl.pauseGame();
    layers.openScene('dialog/LuckyPlantBox.scene', [slot, gameData.debts.owe('pot', { slot })]);
  }

  private showPlantBox(): void {
    const { gameData, grid, reports } = this.game;
    const slot = grid.getEmptyPos();
    if (slot === undefined) return;
    gameData.slots[slot]!.id = POT;
    this.left -= 1;
    if (gameData.guanka < REPORTED_LEVELS) reports.add(`plantboxinit${gameData.guanka}`);
    reports.add('xingyunbox');
    this.appeared.send(slot);
  }
}
