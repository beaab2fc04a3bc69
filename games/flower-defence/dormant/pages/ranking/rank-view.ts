/*
 * Shows two rankings, of which one is visible at a time. That of friends is drawn elsewhere on a
 * shared canvas, which this window only places and steers by messages, while the world ranking
 * arrives as data and is drawn here in rows. Opening starts with the friends and fetches the world
 * list in advance if the player is known; otherwise the fetch waits until WinGetAuthor reports
 * success. Closing removes the canvas sprite, empties the rows and tells the other context to
 * close.
 */
import { LatePictures } from '#kit/pictures/late-pictures';
import { fui_Rank, fui_rankItem } from '../../components/ranking';
import type { WorldEntry } from '../../platform/host';
import { ReportDef } from '../../shell/report-def';
import { type Around, RoomWindow } from '../room-window';
import { SharedCanvas } from './shared-canvas';

const MEDALS = 3;

/** Name and picture of a player. What can't be read stays empty: others wrote it. */
function personOf(show: unknown): { readonly nickName: string; readonly avatarUrl: string } {
  try {
    // Text that is no JSON throws and ends in the catch, and so does null, which can't be taken
    // apart. A plain number passes, but has neither field, so textOf makes both empty.
    const { avatarUrl, nickName } = JSON.parse(`${show}`);
    const textOf = (value: unknown): string => (typeof value === 'string' ? value : '');
    return { nickName: textOf(nickName), avatarUrl: textOf(avatarUrl) };
  } catch {
    return { nickName: '', avatarUrl: '' };
  }
}

/** How far players have come: friends, whom only a context of its own may know, and all others. */
export class RankView extends RoomWindow<undefined, typeof fui_Rank> {
  private _rankSprite: SharedCanvas | undefined;
  private _areaList: readonly WorldEntry[] = [];
  /**
   * Counts the openings, so that an answer can be matched to the one that asked: if the window
   * closes and opens again during a request, the number has gone from 1 to 2 and the old answer is
   * dropped.
   */
  private openings = 0;

  constructor(around: Around) {
    super(around, fui_Rank);
    const { engine, game } = this;
    const { btn_close, btnArea, btnFriends, btnShare, listRank } = this.parts;
    void new LatePictures(engine).need(['rooms-0.json']);
    btn_close.onTap(() => this.Hide());
    btnFriends.onTap(() => this._onClickFriends());
    btnArea.onTap(() => this._onClickArea());
    btnShare.onTap(() => game.common.platform.host.shareAppMessage({ shareid: ReportDef.SHARE_RANK }));
    listRank.show(fui_rankItem, 0, ({ parts }, index) => this._onlistRender(parts, index, this._areaList[index]!));
  }

  override opened(): void {
    super.opened();
    const { host } = this.rooms;
    this.openings += 1;
    this.game.policy.showBannerAd(false);
    const canvas = host.sharedCanvas && new SharedCanvas(this.engine, host.sharedCanvas);
    // The upper edge of boxRank in the coordinates of the root, sent along so that the other
    // context knows where the ranking begins.
    const { y } = this.root.toLocal({ x: 0, y: 0 }, this.parts.boxRank);
    host.postMessage({ command: 'openrank', top: Math.round(y) });
    if (canvas) this._rankSprite = this.root.addChild(canvas);
    this._onClickFriends();
    if (this.isKnown) void this._getAreaData();
  }

  override closed(): void {
    super.closed();
    if (this._rankSprite) {
      // Taken from the engine before it is destroyed. The texture and its source go too, because
      // each opening makes a new SharedCanvas.
      this.engine.forget(this._rankSprite);
      this._rankSprite.destroy({ texture: true, textureSource: true });
    }
    this._rankSprite = undefined;
    this.showAll([]);
    this.rooms.host.postMessage({ command: 'close' });
  }

  private _onClickFriends(): void {
    this.turn(false);
  }

  /** Players see the others once they are known themselves. */
  private _onClickArea(): void {
    this.turn(true);
    if (this.isKnown) return;
    this.view.showWindow('WinGetAuthor', { win: () => void this._getAreaData(), isFailShow: true });
  }

  private turn(isWorld: boolean): void {
    const { boxRank, btnArea, btnFriends } = this.parts;
    boxRank.visible = isWorld && this.isKnown;
    if (this._rankSprite) this._rankSprite.visible = !isWorld;
    // Page 0 marks the chosen button and 1 the other: for the world list btnFriends gets 1 and
    // btnArea 0.
    btnFriends.c1.page = Number(isWorld);
    btnArea.c1.page = Number(!isWorld);
  }

  private async _getAreaData(): Promise<void> {
    const { openings } = this;
    // A failed request counts as no answer, and the rows stay as they are.
    const answer = await this.rooms.host.SNS.rankList('world').catch(() => undefined);
    // The window may have closed meanwhile, or opened again.
    if (!this.isOpen || openings !== this.openings || !Array.isArray(answer?.rank)) return;
    this.showAll(answer.rank);
    // Needed when the player became known only after turn had hidden the box. If the friends are
    // chosen by now, the page of btnArea is 1 and the box stays hidden.
    this.parts.boxRank.visible = this.parts.btnArea.c1.page === 0;
  }

  private showAll(entries: readonly WorldEntry[]): void {
    const { listRank, selfRank } = this.parts;
    // The place in the list is also the rank, so the entries must come in order. A player who
    // isn't among them gives -1, and selfRank is hidden.
    const mine = entries.findIndex((entry) => this.isMine(entry));
    this._areaList = entries;
    listRank.setCount(entries.length);
    selfRank.visible = mine >= 0;
    if (mine >= 0) this._onlistRender(selfRank, mine, entries[mine]!);
  }

  private _onlistRender(cell: fui_rankItem, index: number, entry: WorldEntry): void {
    const { avatarUrl, nickName } = personOf(entry.show);
    const hasMedal = index < MEDALS;
    cell.imgRank.visible = hasMedal;
    // Index 0 shows the picture rank/1 and no number; index 3 is the first without a medal and
    // shows 4.
    if (hasMedal) cell.imgRank.src = `rank/${index + 1}`;
    cell.tfRank.text = hasMedal ? '' : `${index + 1}`;
    cell.imgBg.src = this.isMine(entry) ? 'ui/row-ready' : 'ui/row';
    cell.imgHead.src = avatarUrl || 'icon/player';
    cell.tfName.text = nickName;
    // A value that is missing, zero or no number is shown as level 1.
    cell.tfEarn.text = `第${Number(entry.dataValue) || 1}关`;
  }

  private isMine({ openId }: WorldEntry): boolean {
    // Without the first test, an entry that has no openId would match a player whose own id is
    // undefined as well.
    return openId !== undefined && openId === this.game.common.mpsdk.openid;
  }

  private get isKnown(): boolean {
    return this.game.common.platform.userInfo !== undefined;
  }
}
