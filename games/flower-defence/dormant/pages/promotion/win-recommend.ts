/*
 * Lays a drawer with other games over the given scene and opens or shuts it through the page of
 * two states, 0 for shut and 1 for open. Each opening empties the list and asks the host again,
 * and the rows are drawn from games by index once the answer is there.
 */
import type { Area } from '#engine/controls/area';
import type { Engine } from '#engine/engine';
import { onTouch } from '#engine/touch/touch';
import { fill } from '../../../pages/pieces';
import { fui_recommendItem, fui_winRecommend } from '../../components/promotion';
import { Place, type Promotion } from '../../platform/host';
import type { Rooms } from '../../rooms';

/** Longer names don't fit. */
const NAME = 6;
/** A game with so much to tell gets a red point. */
const MUCH = 100;

/** Other games in a drawer at the edge of the main scene. */
export class WinRecommend {
  readonly View: fui_winRecommend;
  private games: readonly Promotion[] = [];

  constructor(
    engine: Engine,
    private readonly rooms: Pick<Rooms, 'game' | 'host'>,
    scene: Area,
  ) {
    this.View = new fui_winRecommend(engine);
    scene.lay(this.View, fill);
    const { RPanel, bg } = this.View;
    RPanel.btn_Recommend.onTap(() => this.onClickBtnBL());
    onTouch(bg, { tap: () => this.turn(0) });
    RPanel.list_Recommend.show(fui_recommendItem, 0, ({ parts }, index) =>
      this.gameListItem(parts, this.games[index]!),
    );
  }

  private onClickBtnBL(): void {
    // Read before turn changes the page, since it decides both the new page and whether to fetch.
    const isClosed = this.View.state.page === 0;
    this.View.RPanel.redPoint.visible = false;
    this.turn(Number(isClosed));
    if (isClosed) void this.initListSouce();
  }

  private turn(page: number): void {
    // The drawer and its panel have a state each, and both must show the same page.
    this.View.state.page = this.View.RPanel.state.page = page;
  }

  /** Anew each time that it opens. */
  private async initListSouce(): Promise<void> {
    const { game, host } = this.rooms;
    const { list_Recommend } = this.View.RPanel;
    // Emptied first, so that no rows of the last opening are shown during the wait.
    list_Recommend.setCount(0);
    this.games = await host.Ad.getSuggestList(false, 0, game.player.GetMaxUnlockPlantLevel());
    list_Recommend.setCount(this.games.length);
  }

  private gameListItem(cell: fui_recommendItem, promotion: Promotion): void {
    const { count = 0, icon, title } = promotion;
    // Spreading splits by code points, so a character outside the basic plane isn't cut in half. A
    // name of ten characters keeps its first six.
    cell.t_Name.text = [...title].slice(0, NAME).join('');
    cell.img_Icon.src = icon;
    cell.redPoint.visible = count >= MUCH;
    cell.onTap(() => this.rooms.host.Ad.click(promotion, Place.CELL));
  }
}
