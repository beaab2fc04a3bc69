/*
 * Shows goals as rows with a progress bar and a reward button, and pays a finished goal once. A
 * subclass supplies the goals, their progress records and the payment; this class decides what a
 * row looks like and when a claim counts. Opening the page sets the row count and scrolls to the
 * first goal ready to be claimed. A tap marks the record, hands over to claim(), redraws the list
 * and scrolls on to the next ready goal.
 */
import type { Built } from '#engine/layout/build';
import { layout } from '#engine/layout/layout';
import { numberToString } from '../../shell/number-text';
import type { ProgressRecord } from '../../tables/owner';
import type { Around } from '../page-base';
import { fill, good, paper } from '../pieces';
import { type ListLook, ListPage } from './list-page';

const goalRow = layout({
  size: [478, 124],
  root: [
    { k: 'img', id: 'ImgRow', src: 'ui/row', box: fill },
    {
      k: 'img',
      src: 'ui/token',
      ghost: true,
      box: { l: 14, cy: -3, w: 92, h: 92 },
      kids: [{ k: 'img', id: 'Icon', box: { cx: 0, cy: -2, w: 66, h: 66 } }],
    },
    { k: 'txt', id: 'name', size: 27, ...paper, box: { l: 118, t: 16, w: 200 } },
    { k: 'txt', id: 'deed', size: 21, face: 'plain', ...paper, box: { l: 118, t: 36, w: 200 } },
    {
      k: 'img',
      src: 'ui/bar',
      ghost: true,
      box: { l: 118, t: 62, w: 196, h: 32 },
      kids: [
        { k: 'bar', id: 'bar', src: 'ui/fill-green', box: { l: 5, r: 5, t: 5, b: 7 } },
        { k: 'num', id: 'progress', size: 20, box: { cx: 0, cy: -1 } },
      ],
    },
    {
      k: 'btn',
      id: 'ImgGet',
      skin: 'gold',
      box: { r: 10, t: 20, w: 142, h: 80 },
      kids: [
        { k: 'txt', id: 'LabelTip', text: '领取', size: 26, box: { cx: 0, t: 4 } },
        { k: 'img', id: 'ImgIcon', src: 'icon/diamond', box: { l: 20, b: 13, w: 30, h: 30 } },
        { k: 'txt', id: 'LabelAward', size: 24, face: 'number', fill: '#fff3a0', box: { l: 52, r: 8, b: 13 } },
      ],
    },
    { k: 'txt', id: 'LabelOver', text: '已完成', size: 28, ...good, box: { r: 34, cy: -4 } },
  ],
});

/** So much higher stands a name that has a line below it. */
const ABOVE_DEED = 10;

export type GoalRow = Built<typeof goalRow>;

/** A task, or the present stage of an achievement. */
export interface Goal {
  readonly id: number;
  readonly name: string;
  readonly icon: string;
  readonly need: number;
  readonly award: number;
  readonly inCoins: boolean;
}

/** Rows with a bar that fills and a reward behind it: daily tasks and achievements. */
export abstract class GoalPage extends ListPage {
  constructor(game: Around, look: ListLook) {
    super(game, look, 132);
    // Starts with no rows; onEnable() sets the count. goals() is asked again at each render,
    // because a claim can put another achievement stage at the same index.
    this.list.show(goalRow, 0, (row, index) => this.onRender(row, this.goals()[index]!));
  }

  /** What the rows show now. */
  protected abstract goals(): readonly Goal[];
  /**
   * Null means no record yet: it is drawn as progress 0 and can't be claimed.
   */
  protected abstract progress(id: number): ProgressRecord | null;
  /** Saves that it is paid, and pays. */
  protected abstract claim(goal: Goal): void;

  override onEnable(): void {
    this.list.setCount(this.goals().length);
    this.scrollToUnGet();
  }

  private isReady({ id }: Goal): boolean {
    const progress = this.progress(id);
    return progress?.finish === true && !progress.got;
  }

  private scrollToUnGet(): void {
    // findIndex() gives -1 when nothing waits to be claimed, and the list then stays where it is.
    const index = this.goals().findIndex((goal) => this.isReady(goal));
    if (index >= 0) this.list.showIndex(index, 250);
  }

  private onRender({ parts }: GoalRow, goal: Goal): void {
    const progress = this.progress(goal.id);
    const count = progress?.finishNum ?? 0;
    const ready = this.isReady(goal);
    const claimed = progress?.got === true;
    parts.ImgRow.src = ready ? 'ui/row-ready' : 'ui/row';
    parts.Icon.src = goal.icon;
    // An achievement has a name, and behind a colon what is to be done for it.
    const [name = '', deed = ''] = goal.name.split('：');
    parts.name.text = name;
    parts.deed.text = deed;
    // Counted from the resting place, not from the present y: a row drawn again would otherwise
    // climb 10 further each time.
    parts.name.y = parts.name.rest.y - (deed ? ABOVE_DEED : 0);
    parts.progress.text = `${numberToString(count)}/${numberToString(goal.need)}`;
    // 3 done out of 5 fills the bar to 0.6.
    parts.bar.value = count / goal.need;
    parts.ImgGet.visible = !claimed;
    parts.ImgGet.enabled = ready;
    parts.LabelOver.visible = claimed;
    parts['ImgGet/ImgIcon'].src = goal.inCoins ? 'icon/coin' : 'icon/diamond';
    parts['ImgGet/LabelAward'].text = numberToString(goal.award);
    // Bound anew at each render, so that the button claims the goal now shown in the row.
    parts.ImgGet.onTap(() => this.onClickGet(goal));
  }

  private onClickGet(goal: Goal): void {
    const progress = this.progress(goal.id);
    // Asked again at the tap: the state may have changed since the row was drawn, and a paid goal
    // must not pay twice.
    if (!progress?.finish || progress.got) return;
    // Has to be set before claim(), which saves the records; saved earlier, the goal would be
    // stored as unpaid.
    progress.got = true;
    this.claim(goal);
    this.game.playerData.playSound('buycar', true);
    this.list.refresh();
    this.scrollToUnGet();
  }
}
