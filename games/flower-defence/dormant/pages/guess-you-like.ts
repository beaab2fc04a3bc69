/*
 * Shows up to four other games in a strip at the bottom of the stage and leads a tap to one of
 * them. Showing builds the strip the first time, asks the host for a list, sorts it and sets the
 * number of cells, which are drawn from `games`. Hiding only makes the strip invisible, so its
 * listeners stay. A game that hasn't paid goes through `tryGame` and ends in a reward window,
 * while one that has is just opened.
 */
import type { Engine } from '#engine/engine';
import type { ViewMgr } from '../../pages/view-mgr';
import { changeCompanyNumber } from '../../shell/math-utils';
import { fui_GuessYouLick, fui_guessItem } from '../components/guess-you-like';
import { Place, type Promotion } from '../platform/host';
import type { Rooms } from '../rooms';
import { ReportDef } from '../shell/report-def';
import { EAwardStae } from '../trials/ad-mgr';
import { tryGame } from '../trials/trial';

const MOST = 4;
const EDGE = 30;

/** A strip of other games below some windows, each with what it pays for being tried. Some settings allow none. */
export class GuessYouLike {
  private strip: fui_GuessYouLick | undefined;
  private games: Promotion[] = [];

  constructor(
    private readonly engine: Engine,
    private readonly rooms: Rooms,
    private readonly view: ViewMgr,
  ) {}

  /** Each time with a new list. */
  showGuessYouLike(isShown: boolean): void {
    if (this.rooms.game.common.settings.app) return;
    if (isShown) void this.ShowGuesee();
    else this.HideGuesee();
  }

  async ShowGuesee(): Promise<void> {
    const { game, host, trials } = this.rooms;
    this.strip ??= this.build();
    const { strip } = this;
    trials.checkLastRestFreeEardDate();
    strip.visible = true;
    // Emptied before the wait, so that no cell of the former list stands there while the host is
    // being asked.
    strip.list_Game.setCount(0);
    // A copy, because `updateList` sorts in place and would otherwise reorder the host's own
    // array.
    this.games = [...(await host.Ad.getExcitationList(false, 0, game.player.GetMaxUnlockPlantLevel()))];
    this.updateList();
  }

  HideGuesee(): void {
    if (this.strip) this.strip.visible = false;
  }

  private build(): fui_GuessYouLick {
    const { engine } = this;
    const strip = this.view.screens.layers.top.addChild(new fui_GuessYouLick(engine));
    const { wide, high } = strip.natural as { wide: number; high: number };
    // Placed by its middle: on a stage 1000 high, a strip 200 high gets y = 1000 - 100 - 30 = 870,
    // which leaves 30 below it.
    const place = (): void => {
      strip.fit(wide, high);
      strip.position.set(engine.stage.width / 2, engine.stage.height - high / 2 - EDGE);
    };
    // The index always has a game, since the count is never set above the length of `games`.
    strip.list_Game.show(fui_guessItem, 0, ({ parts }, index) => this.render(parts, this.games[index]!));
    engine.stage.resized.on(this, place);
    place();
    this.rooms.game.events.on('UPDATA_TRYPLAYLIST', this, () => this.updateList());
    return strip;
  }

  private updateList(): void {
    this.rooms.trials.sortGame(this.games);
    this.strip?.list_Game.setCount(Math.min(MOST, this.games.length));
  }

  private render(cell: fui_guessItem, promotion: Promotion): void {
    const { trials } = this.rooms;
    const { appid, icon } = promotion;
    cell.gameIcon.src = icon;
    cell.state.page = Number(trials.GetGameState(appid) === EAwardStae.Play);
    cell.t_Count.text = `+${changeCompanyNumber(trials.getDemoAward(appid))}`;
    cell.onTap(() => this.jump(promotion));
  }

  private jump(promotion: Promotion): void {
    const { game, host, trials } = this.rooms;
    game.common.mpsdk.reportEvent(ReportDef.GUESSYOULIKE_JUMP);
    if (trials.GetGameState(promotion.appid) === EAwardStae.Play) {
      host.Ad.click(promotion, Place.PAID);
      return;
    }
    // The reward is read when the callback runs, not at the tap, so the window names the amount
    // that holds by then.
    tryGame(this.rooms, promotion, Place.STRIP, () => {
      const count = trials.getDemoAward(promotion.appid);
      game.windows.showWindow('WinGuessReward', { count, data: promotion });
    });
  }
}
