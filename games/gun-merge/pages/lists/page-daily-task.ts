import type { GunMerge } from '../../gun-merge';
import { DIAMOND_FROM } from '../../platform/ad-positions';
import { PageBase } from '../../shell/page-base';
import { GoalList } from './goal-list';
import { listPage } from './list-page';

const tasks = listPage('每日任务', 'chef', 132, 6);

/** Small goals that begin anew every day. */
export class PageDailyTask extends PageBase<typeof tasks> {
  override readonly entrance = 'page';
  private readonly goals: GoalList;

  constructor(game: GunMerge) {
    super(game, 'PageDailyTask', tasks);
    const { playerData, tables } = game;
    const all = tables.dailyTask.getAllConfig().map((task) => ({ ...task, inCoins: task.awardType === 0 }));
    this.goals = new GoalList(this, {
      list: this.parts['ImgBg/ItemList'],
      goals: () => all,
      progress: (id) => playerData.getTask(id),
      claim: ({ award, inCoins }, progress) => {
        progress.got = true;
        playerData.saveTask();
        if (inCoins) playerData.addCoinNum(award);
        else playerData.addDiamondNum(award, DIAMOND_FROM.dailyTask);
      },
    });
    this.parts.ImgClose.onTap(() => this.hide());
  }

  override onEnable(): void {
    this.goals.open();
  }

  override onDisable(): void {
    this.game.screens.main.RefreshAllRedPoint();
  }
}
