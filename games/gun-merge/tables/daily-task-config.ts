import type { PlayerData } from '../player/player-data';
import type { DailyTaskRecord } from './records';
import { Table } from './table';
import type { Layout } from './table-text';

export const dailyTaskLayout: Layout<DailyTaskRecord> = {
  blank: { id: 0, name: '', need: 0, awardType: 0, award: 0, icon: '' },
};

/** What counts for each daily task, by its id. */
export const DAILY_TASK = { merge: 1, watch: 2, wheel: 3, battle: 4, airGift: 5, doubleTime: 6 } as const;

export class DailyTaskConfig extends Table<DailyTaskRecord> {
  constructor(
    text: string,
    private readonly player: () => PlayerData,
  ) {
    super(text, dailyTaskLayout, (task) => task.id);
  }

  checkTask(id: number, add = 1): void {
    const player = this.player();
    const task = this.getConfig(id);
    const progress = player.getTask(id);
    if (task && progress && !progress.finish) {
      progress.finishNum = Math.min(task.need, progress.finishNum + add);
      progress.finish = progress.finishNum >= task.need;
      player.saveTask();
      if (progress.finish) player.screens.tip.showTip(`完成每日任务：${task.name}`);
    }
    player.screens.main.RefreshAllRedPoint();
  }
}
