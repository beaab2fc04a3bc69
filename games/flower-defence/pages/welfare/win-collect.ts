/*
 * Shows two pages of instructions and, for players who come from the right scene, passes on to a
 * gem reward. Opening returns to the first page, then checks the day's reward and the scene; if
 * both fit, the window arranges its own closing and opens WinGetReward with the amount.
 */
import { SceneID_WX } from '../../platform/zk-common-def';
import { EGEM_ADD } from '../../shell/report-def';
import { breathe } from '../breathe';
import { fui_CollectForm } from '../components/collect';
import { type Around, WindowBase } from '../window-base';

const FIRST_GEMS = 100;
const GEMS = 30;

/** How to find the game again. Some hosts know which players came from their own list of favourites: they get gems for it. */
export class WinCollect extends WindowBase<undefined, typeof fui_CollectForm> {
  constructor(around: Around) {
    super(around, fui_CollectForm);
    const { collect } = this.parts;
    const isFirst = !this.game.income.IsHadGetColReward();
    collect.first_img.visible = isFirst;
    collect.other_img.visible = !isFirst;
    collect.btn_close.onTap(() => this.Hide());
    collect.btn_col_last.onTap(() => this.turn(0));
    collect.btn_col_next.onTap(() => this.turn(1));
  }

  override opened(): void {
    super.opened();
    this.turn(0);
    const { common, guide, income } = this.game;
    // Without a reward to give, the window stays until the player closes it.
    if (income.getHasGetDailyColReward() || !common.platform.ShowInBy(SceneID_WX.COLLECT)) return;
    // Arranged before the guide is checked: during the guide the window goes away as well, but
    // offers no gems.
    this.engine.later.call(this, this.goAway);
    if (guide.IsGuide) return;
    const count = income.IsHadGetColReward() ? GEMS : FIRST_GEMS;
    const eventID = EGEM_ADD.GEM_COLLECTION;
    this.view.showWindow('WinGetReward', { type: 'diamond', count, winType: 'WinCollect', eventID });
  }

  private readonly goAway = (): void => this.Hide();

  private turn(page: number): void {
    const { anipanel, state } = this.parts.collect;
    state.page = page;
    breathe(this.engine, anipanel, page === 1, 1.12, 500, this);
  }
}
