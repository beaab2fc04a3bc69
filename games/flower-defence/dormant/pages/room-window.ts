/*
 * Gives the windows of the rooms their base class and the table of what a host is told about each.
 * WindowBase gets its row through the overridden getter, which looks in the rooms' table before
 * the general one. An order runs from onClickOrder through the share or video callback to
 * getAward, where a subclass does the paying.
 */
import type { Pattern } from '#engine/layout/layout';
import { WindowBase } from '../../pages/window-base';
import { type WindowRow, windowRows } from '../../pages/window-rows';
import type { WindowName } from '../../shell/windows';
import type { Rooms } from '../rooms';
import { ReportDef } from '../shell/report-def';

export type { Around } from '../../pages/window-base';

/** What a host hears of these windows, and what it may put there. */
const roomRows: { readonly [N in WindowName]?: WindowRow } = {
  WinGardenBank: {
    opened: ReportDef.WINGARDENBANK_OPEN,
    banner: true,
    views: 'below',
    share: ReportDef.SHARE_WINGARDENBANK,
    bonus: ReportDef.WINGARDENBANK_VIDEO,
  },
  WinGardenSunshine: {
    opened: ReportDef.WINGARDENSUNSHINE_OPEN,
    banner: true,
    views: 'below',
    share: ReportDef.SHARE_WINGARDENSUNSHINE,
    bonus: ReportDef.WINGARDENSUNSHINE_VIDEO,
  },
  WinMystery: {
    banner: true,
    share: ReportDef.SHARE_MYSTERY,
    bonus: ReportDef.MYSTERY_RECEIVE_ALL,
    isTold: true,
  },
  WinInvestment: { opened: ReportDef.WININVESTMENT_OPEN, banner: true, views: 'below' },
  WinFreeEarn: { opened: ReportDef.EXCITATION_OPEN, banner: true },
  WinCardShop: { opened: ReportDef.WINCARDSHOP_OPEN },
  WinGardenHandbook: { opened: ReportDef.WINGARDENHANDBOOK_OPEN, banner: true },
};

/** Below these some hosts show other games. */
const strips: ReadonlySet<WindowName> = new Set<WindowName>(['WinCardLevelUp', 'WinCardShop']);
/**
 * Rows aren't merged: a window listed in roomRows gets nothing from windowRows. WinCardShop, for
 * example, has only its opened report. A window in neither table gets an empty row.
 */
export const roomRowOf = (name: WindowName): WindowRow => roomRows[name] ?? windowRows[name] ?? {};

/** What a window asks for before it pays. */
export const EOrderType = { Invalid: -1, Share: 0, Ad: 1 } as const;
/**
 * The union of the values above, -1, 0 or 1, under the same name as the object.
 */
export type EOrderType = (typeof EOrderType)[keyof typeof EOrderType];

/** A window that knows the rooms. */
export abstract class RoomWindow<Param = unknown, P extends Pattern = Pattern> extends WindowBase<Param, P> {
  protected _orderType: EOrderType = EOrderType.Invalid;
  /**
   * Read while the window is constructed, so the view must have its rooms before any of these
   * windows is made.
   */
  protected readonly rooms: Rooms = this.view.rooms!.rules;

  override opened(): void {
    super.opened();
    // Must mirror the test in closed(), or the strip would stay after its window has gone.
    if (strips.has(this.name)) this.view.rooms!.guessYouLike.showGuessYouLike(true);
  }

  override closed(): void {
    super.closed();
    if (strips.has(this.name)) this.view.rooms!.guessYouLike.showGuessYouLike(false);
  }

  protected override get row(): WindowRow {
    return roomRowOf(this.name);
  }

  /** Pays at once, except on hosts of mini-games: what an order is there isn't decided yet. */
  onClickOrder(): void {
    const { isqqgame, iswxgame } = this.game.common.platform;
    if (!isqqgame && !iswxgame) this.onShareCallBack(true);
    else if (this._orderType === EOrderType.Invalid) this.engine.log.note('为什么传递了一个无效值 ？？？？');
  }

  onShareCallBack(isOver: boolean): void {
    this.getAward(isOver);
  }

  onVideoCallBack(isOver: boolean, _extra?: unknown): void {
    this.getAward(isOver);
  }

  /**
   * Does nothing by itself. Both callbacks end here with their isOver, so a subclass overrides
   * this one method to pay for shares and videos alike.
   */
  protected getAward(_isOver: boolean): void {}
}
