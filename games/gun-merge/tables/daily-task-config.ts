/*
 * Adds to the player's progress on a daily task and announces the task once its need is met. The
 * text is shown at once or queued in taskFinishTips.
 */
import type { DailyTaskRecord } from './records';
import { LiveTable } from './table';

/** What counts for each daily task, by its id. */
export const DAILY_TASK = { merge: 1, watch: 2, wheel: 3, battle: 4, airGift: 5, doubleTime: 6 } as const;

export class DailyTaskConfig extends LiveTable<DailyTaskRecord> {
  /** Texts that were to be shown later. */
  taskFinishTips: string[] = [];

  checkTask(id: number, add = 1, showTipNow = true): void {
    const player = this.around.player();
    const task = this.getConfig(id);
    const progress = player.getTask(id);
    // A finished task is skipped, so further calls neither save nor announce it again.
    if (task && progress && !progress.finish) {
      // Capped at the need: with a need of 5, progress 4 plus 3 gives 5, which finishes the task.
      progress.finishNum = Math.min(task.need, progress.finishNum + add);
      progress.finish = progress.finishNum >= task.need;
      player.saveTask();
      if (progress.finish) this.tell(`完成每日任务：${task.name}`, showTipNow);
    }
    player.screens.main.RefreshAllRedPoint();
  }

  private tell(text: string, now: boolean): void {
    if (now) this.around.player().screens.tip.showTip(text);
    else this.taskFinishTips.push(text);
  }
}
