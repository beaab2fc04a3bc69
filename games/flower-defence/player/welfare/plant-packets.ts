import { GameDef } from '../../shell/game-def';
import { ReportDef } from '../../shell/report-def';
import { PlantsConfigConfig } from '../../tables/records';
import type { Household } from '../household';
import { getMoney } from './get-money';

/** A red packet for each plant that was reached. */
export class PlantPackets {
  constructor(private readonly parts: Household) {}

  /** The plant whose packet waits, 0 for none. */
  get plantRedLevel(): number {
    const best = this.parts.player.GetMaxUnlockPlantLevel();
    if (best >= GameDef.PLANTS_MAX) return 0;
    const taken = this.parts.own.plant_redPacket;
    const rows = this.parts.config.GetDataList(PlantsConfigConfig);
    return rows.find(({ Level }) => Level <= best && !taken.includes(Level))?.Level ?? 0;
  }

  /** From which plant on the next one is to be had. */
  get nextLevel(): number {
    return Math.max(3, this.plantRedLevel || this.parts.player.GetMaxUnlockPlantLevel() + 1);
  }

  /** After the last plant there is none. */
  get hasNext(): boolean {
    return this.getPlantRedCount(this.nextLevel) > 0;
  }

  getPlantRedCount(level: number): number {
    return this.parts.config.GetPlantConfigByLevel(level)?.Money ?? 0;
  }

  getPlantRedReward(level: number): void {
    const { common, events, gameMgr } = this.parts;
    const { plant_redPacket } = this.parts.own;
    if (plant_redPacket.includes(level)) return;
    common.mpsdk.reportEvent(ReportDef.PLANT_RED_GET);
    plant_redPacket.push(level);
    events.event('GET_PLANT_RED');
    gameMgr.SaveData();
  }

  take(): void {
    const level = this.plantRedLevel;
    if (level === 0) {
      this.parts.notice.show('当前不可领取');
      return;
    }
    const yuan = this.getPlantRedCount(level);
    this.getPlantRedReward(level);
    getMoney(this.parts, yuan);
  }
}
