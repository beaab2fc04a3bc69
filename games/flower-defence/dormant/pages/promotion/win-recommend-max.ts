/*
 * Fills a page with two lists of the same games, a long strip of small icons and a list of large
 * ones with titles, and sends the player to the game that is tapped. The games are fetched once,
 * when the window is built, and both lists stay empty until the answer comes. The two lists report
 * different places, so that clicks on them can be told apart.
 */
import { fui_recommend_max_Item, fui_recommend_min_Item, fui_winRecommendMax } from '../../components/promotion';
import type { Promotion } from '../../platform/host';
import { ReportDef } from '../../shell/report-def';
import { type Around, RoomWindow } from '../room-window';

/** So many times the small icons come round before the strip ends. */
const ROUNDS = 20;

/** A whole page of other games. The battle stands still until the player goes on. */
export class WinRecommendMax extends RoomWindow<undefined, typeof fui_winRecommendMax> {
  protected override readonly stopsBattle = true;
  private games: readonly Promotion[] = [];

  constructor(around: Around) {
    super(around, fui_winRecommendMax);
    const { btn_Continue, maxList, minList } = this.parts;
    const { WINRECOMMENDMAX_JUMP_MAX: large, WINRECOMMENDMAX_JUMP_MIN: small } = ReportDef;
    btn_Continue.onTap(() => this.goOn());
    // The index wraps round the games: with 3 games the strip has 60 icons, and index 4 shows the
    // second game.
    minList.show(fui_recommend_min_Item, 0, ({ parts }, index) =>
      this.fill(parts, this.games[index % this.games.length]!, small),
    );
    maxList.show(fui_recommend_max_Item, 0, ({ parts }, index) => {
      const promotion = this.games[index]!;
      this.fill(parts, promotion, large);
      parts.t_Name.text = promotion.title;
    });
    void this.fetch();
  }

  private async fetch(): Promise<void> {
    const { game, rooms } = this;
    const { maxList, minList } = this.parts;
    this.games = await rooms.host.Ad.getExcitationList(true, 0, game.player.GetMaxUnlockPlantLevel());
    // With no games the count is 0, so no row is drawn and the remainder by zero is never taken.
    minList.setCount(ROUNDS * this.games.length);
    maxList.setCount(this.games.length);
  }

  private fill(cell: fui_recommend_min_Item | fui_recommend_max_Item, promotion: Promotion, place: number): void {
    cell.gameIcon.src = promotion.icon;
    cell.onTap(() => this.rooms.host.Ad.click(promotion, place));
  }

  private goOn(): void {
    const battle = this.view.rooms!.sideDoors?.scene;
    this.Hide();
    // Without such a scene the page just closes and the current scene stays.
    if (battle) this.view.showScene(battle);
    this.report(ReportDef.WINRECOMMENDMAX_CONTINUE);
  }
}
