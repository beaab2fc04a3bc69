/*
 * Lists the talents that invited friends would activate, each marked as active or not. The dialog
 * supplies the rows and the answer for each index; render turns one pair into icon, text and
 * colours. The list is filled once, when the page is built.
 */
import type { Engine } from '#engine/engine';
import type { Built } from '#engine/layout/build';
import type { InviteNewPlayerDialog } from '../rules/dialogs/invite-new-player-dialog';
import type { TianFuCfg } from '../tables/rows';
import { DialogPage } from './dialog-page';
import { framed, listRow, panelPage, paper, print } from './pieces';

/**
 * The row is 106 high and the list below sets one every 113, which leaves a gap of 7.
 */
export const talentRow = listRow(106, [
  framed('ui/token', { l: 16, cy: -3, w: 80, h: 80 }, 'iconImg', 54),
  { k: 'txt', id: 'tipsTxt', size: 29, ...print, box: { l: 116, cy: -4, w: 280 } },
  { k: 'txt', id: 'stateTxt', size: 27, ...paper, box: { r: 26, cy: -4, w: 110 } },
]);

const WHY = '每邀请一位好友，激活一个天赋。\n这里暂时不能邀请好友，先靠自己守住花园吧！';

const invitations = panelPage({ title: '好友助力', guest: 'tur_10103' }, [
  { k: 'txt', text: WHY, size: 24, wrap: true, ...print, box: { l: 36, r: 36, t: 48, h: 76 } },
  { k: 'list', id: 'list', pitch: 113, box: { l: 26, r: 26, t: 134, b: 26 } },
]);

export class InviteNewPlayerPage extends DialogPage<InviteNewPlayerDialog, typeof invitations> {
  constructor(engine: Engine, dialog: InviteNewPlayerDialog) {
    super(engine, dialog, invitations);
    // The index ties a talent to its state: dialog.rows and dialog.isActive must count in the same
    // order.
    this.parts['panel/list'].show(talentRow, dialog.rows.length, (row, index) =>
      this.render(row.parts, dialog.rows[index]!, dialog.isActive(index)),
    );
  }

  /**
   * Everything that depends on the state is set in both cases, never just for active rows, so a
   * row that showed another talent before carries nothing over. An inactive talent keeps its text
   * readable and merely fades its icon to 0.45.
   */
  protected render(row: Built<typeof talentRow>['parts'], { icon, tips }: TianFuCfg, active: boolean): void {
    row.bg.src = active ? 'ui/row-ready' : 'ui/row';
    row.iconImg.src = `main/${icon}`;
    row.iconImg.alpha = active ? 1 : 0.45;
    row.tipsTxt.text = tips;
    row.tipsTxt.fill = active ? '#ae4500' : '#876147';
    row.stateTxt.text = active ? '已激活' : '未激活';
    row.stateTxt.fill = active ? '#3e740f' : '#876147';
  }
}
