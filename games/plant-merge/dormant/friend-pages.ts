import type { Area } from '#engine/controls/area';
import type { Engine } from '#engine/engine';
import { build } from '#engine/layout/build';
import { type Layout, layout, type Parts } from '#engine/layout/layout';
import type { GuankaFailPage } from '../pages/guanka-fail-page';
import type { GuankaWinPage } from '../pages/guanka-win-page';
import { InviteNewPlayerPage, talentRow } from '../pages/invite-new-player-page';
import { dot, fill, frame, page, paper } from '../pages/pieces';
import type { RankPage } from '../pages/rank-page';
import type { InviteNewPlayerDialog } from '../rules/dialogs/invite-new-player-dialog';
import type { DailyAwardDialog } from './dialogs/daily-award-dialog';
import { DailyAwardPage, placeRow } from './dialogs/daily-award-page';
import type { Friends } from './friends';

const turning = page([
  { k: 'btn', id: 'preBtn', skin: 'blue', label: '上一页', size: 30, box: { cx: -190, b: 230, w: 160, h: 78 } },
  { k: 'btn', id: 'yaoqingBtn', skin: 'green', label: '邀请', size: 30, box: { cx: 0, b: 230, w: 160, h: 78 } },
  { k: 'btn', id: 'nextBtn', skin: 'blue', label: '下一页', size: 30, box: { cx: 190, b: 230, w: 160, h: 78 } },
]);

const friend = layout({
  size: [200, 106],
  root: [
    { k: 'img', id: 'headImg', src: 'icon/friends', box: { l: 8, cy: -3, w: 56, h: 56 } },
    // Below the state of the talent.
    { k: 'txt', id: 'inviteNameTxt', size: 20, ...paper, box: { r: 12, t: 64, w: 110 } },
    { k: 'btn', id: 'shareBtn', skin: 'green', label: '邀请', size: 28, box: { r: 0, cy: -3, w: 120, h: 70 } },
  ],
});

const asking = layout({
  size: [240, 106],
  root: [
    { k: 'btn', id: 'addBtn', skin: 'blue', label: '添加', size: 28, box: { l: 0, cy: -3, w: 114, h: 70 } },
    { k: 'btn', id: 'inviteBtn', skin: 'green', label: '邀请', size: 28, box: { r: 0, cy: -3, w: 114, h: 70 } },
  ],
});

/** Beside the way out, where no page has anything else. */
const beside = { b: frame.out - 39, w: 130, h: 78 } as const;

const corners = page([
  {
    k: 'btn',
    id: 'strongBtn',
    skin: 'green',
    label: '变强',
    size: 30,
    box: { r: 24, ...beside },
    kids: [{ ...dot('hongdian', { r: -6, t: -10 }), hidden: false }],
  },
  { k: 'btn', id: 'btnAddprogram', skin: 'blue', label: '添加', size: 30, box: { l: 24, ...beside } },
]);

/** The ranking where a host draws it, page by page. */
export function addPages({ engine, root }: RankPage, friends: Friends): void {
  const built = build(engine, turning);
  root.lay(built.root, fill);
  built.parts.preBtn.onTap(() => friends.onPre());
  built.parts.nextBtn.onTap(() => friends.onNext());
}

/** A further layout at the right end of each row of a list, made once for each. */
function besideRows<const L extends Layout>(engine: Engine, pattern: L): (row: { readonly root: Area }) => Parts<L> {
  const known = new WeakMap<object, Parts<L>>();
  return (row) => {
    const made = known.get(row);
    if (made) return made;
    const { parts, root } = build(engine, pattern);
    row.root.lay(root, { r: 14, t: 0, w: pattern.size[0], h: pattern.size[1] });
    known.set(row, parts);
    return parts;
  };
}

/** Talents with the friends who have brought them, and a button for each that is still to come. */
export class FriendInvitationsPage extends InviteNewPlayerPage {
  constructor(engine: Engine, dialog: InviteNewPlayerDialog, friends: Friends) {
    super(engine, dialog);
    const partsOf = besideRows(engine, friend);
    this.parts['panel/list'].show(talentRow, dialog.rows.length, (row, index) => {
      this.render(row.parts, dialog.rows[index]!, dialog.isActive(index));
      const parts = partsOf(row);
      const { headImg, invite, inviteNameTxt, shareBtn } = friends.invitation(index);
      parts.headImg.visible = headImg;
      parts.inviteNameTxt.text = inviteNameTxt;
      parts.shareBtn.visible = shareBtn;
      parts.shareBtn.onTap(invite);
      row.parts.stateTxt.visible = !shareBtn;
    });
  }
}

/** The places for friends of today. An empty one has buttons that ask a friend. */
export class FriendDailyPage extends DailyAwardPage {
  constructor(engine: Engine, dialog: DailyAwardDialog, friends: Friends) {
    super(engine, dialog);
    const partsOf = besideRows(engine, asking);
    this.parts['panel/list'].show(placeRow, dialog.rows.length, (row, index) => {
      const place = dialog.rows[index]!;
      this.render(row.parts, place);
      const { addBtn, inviteBtn } = partsOf(row);
      row.parts.emptyTxt.visible = false;
      addBtn.visible = inviteBtn.visible = place.openid === '';
      addBtn.onTap(() => friends.onDailyAdd());
      inviteBtn.onTap(() => friends.onDailyInvite());
    });
  }
}

/** The two buttons that wait on the pages of won and lost levels until a host has something behind them. */
export function addButtons({ engine, root }: GuankaWinPage | GuankaFailPage, { buttons }: Friends): void {
  const built = build(engine, corners);
  root.lay(built.root, fill);
  for (const name of ['strongBtn', 'btnAddprogram'] as const) {
    built.parts[name].visible = buttons[name].visible;
    built.parts[name].onTap(buttons[name].tap);
  }
}
