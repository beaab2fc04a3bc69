import type { Area } from '#engine/controls/area';
import type { Engine } from '#engine/engine';
import type { WindowName } from '../../shell/windows';
import { fui_winTurnGroup, fui_winTurnGroupB, fui_winTurnOut } from '../components/promotion';
import { type Host, Place, type Promotion } from '../platform/host';
import { roomRowOf } from './room-window';

/** A window's parts by their names. */
type Parts = Readonly<Record<string, unknown>>;

/** Other games beside windows, where a host offers some. Here these views stay empty and hidden. */
export class TurnOutMgr {
  readonly view_l: Area;
  readonly view_r: Area;
  readonly group_l: Area;
  readonly group_r: Area;
  readonly group_b: Area;
  /** The window that has them. */
  private owner: WindowName | undefined;

  constructor(
    engine: Engine,
    private readonly host: Pick<Host, 'Ad'>,
  ) {
    const hidden = (area: Area): Area => Object.assign(area, { visible: false });
    this.view_l = hidden(new fui_winTurnOut(engine));
    this.view_r = hidden(new fui_winTurnOut(engine));
    this.group_l = hidden(new fui_winTurnGroup(engine));
    this.group_r = hidden(new fui_winTurnGroup(engine));
    this.group_b = hidden(new fui_winTurnGroupB(engine));
  }

  /** Puts the views of a window into their places. The window that had them before has none any more. */
  attach(name: WindowName, parts: Parts): void {
    const { views } = roomRowOf(name);
    if (!views) return;
    this.owner = name;
    const put = (view: Area, ...places: string[]): void => {
      const place = places.map((part) => parts[part]).find((part) => part !== undefined) as Area | undefined;
      place?.addChild(view);
    };
    if (views === 'below') put(this.group_b, 'group_b');
    else if (views === 'pair') {
      put(this.view_l, 'outRootL');
      put(this.view_r, 'outRootR');
    } else if (views === 'group') {
      put(this.group_l, 'group_l', 'outRootL');
      put(this.group_r, 'group_r', 'outRootR');
    }
  }

  /** A window has closed. */
  detach(name: WindowName): void {
    if (name !== this.owner) return;
    this.owner = undefined;
    for (const view of [this.view_l, this.view_r, this.group_l, this.group_r, this.group_b]) view.removeFromParent();
  }

  _onClickItem(game: Promotion): void {
    this.host.Ad.click(game, Place.CELL);
  }

  showOneMoreGame(): void {}
  refreshPluralGame(): void {}
}
