/*
 * Lists today's tasks and lifelong achievements on two tabs and hands out their rewards. The page
 * keeps a copy of each list; one method per list fetches it again, then sets the row count and the
 * dot on the tab. The functions that fill rows look up their goal by index in that copy and share
 * fillGoal for the common parts. After a reward is taken the list is fetched anew, and tasks are
 * also fetched every second.
 */
import type { Achievements } from '../player/achievements';
import type { Goal, Tasks } from '../player/tasks';
import { GUtil } from '../shell/g-util';
import { faceOf } from './pieces';
import { portrait, SILHOUETTE } from './portrait';
import { type Pages, UIBase } from './ui-base';
import { UIAchieve_CellSkin, UITask_CellSkin, UITaskSkin } from './ui-task-skin';

/**
 * Keyed by the task's row id; others get 'icon/task'.
 */
const TASK_ICONS: Readonly<Record<number, string>> = {
  1: 'icon/calendar',
  2: 'icon/merge',
  3: 'icon/crate-video',
  4: 'icon/speed',
  5: 'icon/boss',
};

/** What to do today, and what to reach one day. */
export class UITask extends UIBase<typeof UITaskSkin> {
  private tasks: Tasks['open'] = [];
  private goals: Achievements['open'] = [];

  constructor(pages: Pages) {
    super(pages, UITaskSkin, true);
    const { parts } = this;
    const { achievements, tasks } = pages.game;
    this.BandTap(parts.btnPage1, () => this.show('tasks'));
    this.BandTap(parts.btnPage2, () => this.show('achievements'));
    // Begins with no rows, since the lists are still empty; the two calls below fetch them and set
    // the real counts.
    parts.gTaskView.show(UITask_CellSkin, 0, (row, index) => this.fillTask(row.parts, index));
    parts.gAchieveView.show(UIAchieve_CellSkin, 0, (row, index) => this.fillAchieve(row.parts, index));
    this.UpdataTaskCell();
    this.UpdataAchieveCell();
    // A task that can be taken wins, even if an achievement is ready too. Without one, the
    // achievements open if one of them is ready or TaskComplete says so.
    const isForGoals = !tasks.ShowTaskDoc() && (achievements.ShowAchieveDoc() || tasks.TaskComplete());
    this.show(isForGoals ? 'achievements' : 'tasks');
    // Seconds count while one looks.
    this.engine.timers.every(this, 1000, () => this.UpdataTaskCell());
  }

  /** What can be taken is in sight. */
  override opened(): void {
    super.opened();
    // Gives -1 when nothing is ready, and the list then stays where it is.
    const ready = this.goals.findIndex(({ isDone }) => isDone);
    if (ready >= 0) this.parts.gAchieveView.showIndex(ready);
  }

  UpdataTaskCell(): void {
    const { game } = this.pages;
    // Fetched before setCount, because fillTask reads its goal from this list by index.
    this.tasks = game.tasks.open;
    this.parts.gTaskView.setCount(this.tasks.length);
    this.parts.taskDot.visible = game.tasks.ShowTaskDoc();
    this.sayWhenAllIsTaken();
  }

  UpdataAchieveCell(): void {
    const { game } = this.pages;
    this.goals = game.achievements.open;
    this.parts.gAchieveView.setCount(this.goals.length);
    this.parts.achieveDot.visible = game.achievements.ShowAchieveDoc();
  }

  private show(page: 'tasks' | 'achievements'): void {
    const { parts } = this;
    const isTasks = page === 'tasks';
    parts.gTaskView.visible = isTasks;
    parts.gAchieveView.visible = !isTasks;
    parts.face1.src = faceOf(isTasks);
    parts.face2.src = faceOf(!isTasks);
    // Comes after the visibility of the lists is set, since the notice depends on it.
    this.sayWhenAllIsTaken();
  }

  /** An empty list would look broken. */
  private sayWhenAllIsTaken(): void {
    const { allTaken, gTaskView } = this.parts;
    allTaken.visible = gTaskView.visible && this.tasks.length === 0;
  }

  private fillTask(cell: UITask_CellSkin, index: number): void {
    const { tasks, ui } = this.pages.game;
    const goal = this.tasks[index]!;
    const { row } = goal;
    const { kind, amount } = tasks.reward(row);
    cell.icon.src = TASK_ICONS[row.id] ?? 'icon/task';
    cell.rewardIcon.src = kind === 'money' ? 'icon/sun' : 'icon/diamond';
    this.fillGoal(cell, goal, row.count, amount);
    this.BandTap(cell.btnGetReward, () => {
      // Asked again at the tap, because the row was drawn earlier and may be out of date. If
      // nothing is due, the list is fetched anew and nothing is paid.
      if (!tasks.isDue(row)) {
        this.UpdataTaskCell();
        return;
      }
      tasks.take(row, this.pour());
      this.UpdataTaskCell();
      // Diamonds get a window to confirm, sunshine a passing tip; both name the amount worked out
      // when the row was filled.
      if (kind === 'star') ui.UIPopDialog.ShowOKOnly(`获得${amount}钻石`, 'icon/diamonds');
      // It flies once the page has closed.
      else ui.UIPopTips.ShowTips(`获得${GUtil.BigNumber(amount)}阳光`);
    });
  }

  private fillAchieve(cell: UIAchieve_CellSkin, index: number): void {
    const { achievements, data, ui } = this.pages.game;
    const goal = this.goals[index]!;
    const { row } = goal;
    const plant = portrait(this.engine, row.count2);
    // A plant beyond the player's best stays dark: level 12 while the highest is 10.
    if (row.count2 > data.role.highestTank) plant.tint = SILHOUETTE;
    cell.tank.figure = plant;
    this.fillGoal(cell, goal, row.count1, row.reward);
    this.BandTap(cell.btnGetReward, () => {
      // take marks the achievement as taken at once and returns the call that pays, which the
      // window receives. With a reward of 20, calling it with 1 pays 20, and a later call with 3
      // pays the remaining 40. Fetching the list afterwards brings up the next goal of the chain.
      ui.UIPopReward.Show(row.reward, achievements.take(row));
      this.UpdataAchieveCell();
    });
  }

  /**
   * Count and reward are passed in, because the two kinds of row keep them under different names
   * or work them out.
   */
  private fillGoal(
    cell: UITask_CellSkin | UIAchieve_CellSkin,
    { row, done, isDone }: Goal<{ readonly des: string }>,
    count: number,
    reward: number,
  ): void {
    cell.row.src = isDone ? 'ui/row-ready' : 'ui/row';
    cell.des.text = row.des;
    // 3 of 5 fills the bar to 0.6. Achievements cap done at the count, so theirs stops at 1.
    cell.countBar.value = done / count;
    cell.countNum.text = `${done}/${count}`;
    cell.rewardNum.text = GUtil.BigNumber(reward);
    // The reward stays hidden along with the button until the goal is reached; until then 'locked'
    // takes their place.
    for (const part of [cell.btnGetReward, cell.rewardIcon, cell.rewardNum]) part.visible = isDone;
    cell.locked.visible = !isDone;
  }
}
