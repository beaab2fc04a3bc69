/*
 * Fills the goal rows with the daily tasks and pays a finished one in coins or diamonds, as its
 * awardType says.
 */
import { DIAMOND_FROM } from '../../platform/ad-positions';
import type { ProgressRecord } from '../../tables/owner';
import type { Around } from '../page-base';
import { type Goal, GoalPage } from './goal-page';

/** Small goals that begin anew every day. */
export class PageDailyTask extends GoalPage {
  constructor(game: Around) {
    super(game, { title: '每日任务', guest: 'chef', rows: 6 });
  }

  protected goals(): readonly Goal[] {
    // Type 0 pays coins, any other type diamonds; the row's icon and claim() both follow this
    // flag.
    return this.game.tables.dailyTask.getAllConfig().map((task) => ({ ...task, inCoins: task.awardType === 0 }));
  }

  protected progress(id: number): ProgressRecord | null {
    return this.game.playerData.getTask(id);
  }

  protected claim({ award, inCoins }: Goal): void {
    const { playerData } = this.game;
    // The caller has already marked the record, so this stores it as paid.
    playerData.saveTask();
    if (inCoins) playerData.addCoinNum(award);
    else playerData.addDiamondNum(award, DIAMOND_FROM.dailyTask);
  }
}
