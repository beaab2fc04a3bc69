import { getBuyPlantByType } from '../../player/prices';
import { PlantType } from '../../shell/constant';
import type { PlantCfg } from '../../tables/rows';
import { Dialog } from './dialog';

/** Up to here pots are reported with the level. */
export const REPORTED_LEVELS = 30;
/** Up to here a pot often holds the next better plant. */
const GENEROUS_UP_TO = 15;

/** An opened flower pot: a plant for a video, or for nothing where there are no videos. */
export class LuckyPlantBoxDialog extends Dialog<[slot: number, settle?: () => unknown]> {
  cfg!: PlantCfg;

  override onOpened(): void {
    this.cfg = this.draw();
    this.checkBtnVideo('luckybox');
  }

  onGet(): void {
    this.watch(() => this.take());
  }

  onFree(): void {
    if (!this.isOpen || this.hasVideo) return;
    this.take();
    this.game.reports.add('xingyunboxsuccess');
  }

  protected override onClosed(): void {
    const [, settle] = this.given;
    settle?.();
  }

  private take(): void {
    const { core, gameControl, gameData, reports } = this.game;
    if (gameData.guanka < REPORTED_LEVELS) reports.add(`plantboxget${gameData.guanka}`);
    gameControl.createPlantBySlot(this.cfg, this.given[0], 0);
    core.tipMsg(`成功领取 ${this.cfg.name}`);
    this.close();
  }

  private draw(): PlantCfg {
    const { confings, engine, gameData } = this.game;
    const type = engine.random() < 0.5 ? PlantType.Single : PlantType.Range;
    const offered = getBuyPlantByType(gameData, type)!;
    const better = engine.random() < (gameData.guanka <= GENEROUS_UP_TO ? 0.5 : 0.25);
    return (better && confings.getPlantsByType(type).find(({ level }) => level > offered.level)) || offered;
  }
}
