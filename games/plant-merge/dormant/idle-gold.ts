import type { PlantMerge } from '../plant-merge';

/** More than this doesn't gather. */
const MOST_MS = 30 * 60_000;

/** Gold that gathers while the game is open, and opens its dialog when it is tapped. Nothing drives it yet. */
export class AwardView {
  visible = false;
  gold = 0;

  constructor(private readonly game: PlantMerge) {
    game.messages.addListener('award_get_succ', this.clear, this);
  }

  /** Half of what the level is worth, each second. */
  updateLogic(dt: number): void {
    const { gameData, levels } = this.game;
    gameData.userData.lastAwardTime += dt;
    const { timeMoney = 0 } = levels.guankaCfgs[0] ?? {};
    this.gold = Math.floor((Math.min(MOST_MS, gameData.userData.lastAwardTime) / 1000) * (timeMoney / 2));
  }

  onTap(): void {
    if (this.visible) this.game.layers.openScene('dialog/Award.scene', [this.gold]);
  }

  private clear(): void {
    this.gold = 0;
    this.game.gameData.userData.lastAwardTime = 0;
  }
}
