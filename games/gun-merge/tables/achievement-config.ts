import type { AchievementRecord } from './records';
import { LiveTable } from './table';

/** Chains of goals, one for each thing that is counted over the player's whole life. */
export class AchievementConfig extends LiveTable<AchievementRecord> {
  /** Texts that wait until a battle's reward has been taken. */
  achiFinishTips: string[] = [];

  /** The first goal of each chain. */
  getAllConfigPrevNull(): AchievementRecord[] {
    return this.getAllConfig().filter((goal) => goal.prevId === 0);
  }

  getFirstConfigByType(type: number): AchievementRecord | null {
    const chains = this.getAllConfigPrevNull().filter((goal) => goal.type === type);
    return chains.at(-1) ?? null;
  }

  checkStageUnlock(showTipNow = true): void {
    const { stageId, stageMode } = this.around.player();
    // While its boss waits, the stage before counts as the last one won.
    this.check(1, stageMode === 0 ? stageId : stageId - 1, showTipNow);
  }

  checkCheckInDays(showTipNow = true): void {
    this.check(2, this.around.player().totalCheckInDays, showTipNow);
  }

  checkWatchAdCnt(showTipNow = true): void {
    this.check(3, this.around.player().watchAdCount + this.around.player().shareCount, showTipNow);
  }

  checkGunUnlock(showTipNow = true): void {
    this.check(4, this.around.player().carMaxLvl, showTipNow);
  }

  checkKillEnemyCnt(showTipNow = true): void {
    this.check(5, this.around.player().killEnemyCount, showTipNow);
  }

  /** Brings a chain up to its counter, as far as the first goal that isn't reached. */
  private check(type: number, count: number, showTipNow: boolean): void {
    const player = this.around.player();
    const reached: string[] = [];
    let changed = false;

    // A chain that leads back into itself ends there.
    const met = new Set<AchievementRecord>();
    for (let goal = this.getFirstConfigByType(type); goal && !met.has(goal); goal = this.getConfig(goal.nextId)) {
      met.add(goal);
      const progress = player.getAchi(goal.id) ?? player.newAchi(goal.id);
      if (progress.finish) continue;
      changed = true;
      progress.finish = count >= goal.need;
      progress.finishNum = Math.min(count, goal.need);
      if (!progress.finish) break;
      reached.push(goal.name);
    }

    if (changed) player.saveAchi();
    if (reached[0] !== undefined) this.tell(`完成成就：${reached[0]}`, showTipNow);
    player.screens.main.RefreshAllRedPoint();
  }

  private tell(text: string, now: boolean): void {
    if (now) this.around.player().screens.tip.showTip(text);
    else this.achiFinishTips.push(text);
  }
}
