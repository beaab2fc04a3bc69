/*
 * Lists other games, each of them to be tried, paid or played, with the one button that fits its
 * state. On opening the games are fetched from the host, and updataList sorts them and draws the
 * rows from _adArray by index. A trial that counts moves its game from Try to Award; taking the
 * award opens WinGetReward, settles the game and closes the page. The states themselves are kept
 * by trials, so a row reads them anew whenever it is drawn.
 */
import { changeCompanyNumber } from '../../../shell/math-utils';
import { EGEM_ADD } from '../../../shell/report-def';
import { fui_FreeEarnCell, fui_FreeEarnForm } from '../../components/promotion';
import { Place, type Promotion } from '../../platform/host';
import { ReportDef } from '../../shell/report-def';
import { EAwardStae } from '../../trials/ad-mgr';
import { tryGame } from '../../trials/trial';
import { type Around, RoomWindow } from '../room-window';

/** Other games, and what each pays for being tried today. */
export class WinFreeEarn extends RoomWindow<undefined, typeof fui_FreeEarnForm> {
  private _adArray: Promotion[] = [];

  constructor(around: Around) {
    super(around, fui_FreeEarnForm);
    const { btn_close, list_game } = this.parts;
    btn_close.onTap(() => this.Hide());
    list_game.show(fui_FreeEarnCell, 0, ({ parts }, index) => this.rendList(parts, this._adArray[index]!));
    this.game.events.on('UPDATA_TRYPLAYLIST', this, () => this.updataList());
  }

  override opened(): void {
    super.opened();
    void this.updataInfo();
  }

  override closed(): void {
    super.closed();
    // Emptied on closing, so the next opening doesn't begin with old rows while the host has yet
    // to answer.
    this._adArray = [];
    this.updataList();
  }

  private async updataInfo(): Promise<void> {
    const { host, trials } = this.rooms;
    trials.checkLastRestFreeEardDate();
    const games = await host.Ad.getExcitationList(true, 0, this.game.player.GetMaxUnlockPlantLevel());
    // The window may have closed meanwhile.
    if (!this.isOpen) return;
    // A copy, because sortGame reorders the array in place.
    this._adArray = [...games];
    this.updataList();
  }

  private updataList(): void {
    this.rooms.trials.sortGame(this._adArray);
    this.parts.list_game.setCount(this._adArray.length);
  }

  private rendList(cell: fui_FreeEarnCell, promotion: Promotion): void {
    const { trials } = this.rooms;
    const { n0: plate } = cell;
    const { appid, icon, title } = promotion;
    const state = trials.GetGameState(appid);
    cell.img_game.src = icon;
    cell.txtGameName.text = title;
    cell.txtGoldCost.text = `+${changeCompanyNumber(trials.getDemoAward(appid))}`;
    plate.src = state === EAwardStae.Award ? 'ui/row-ready' : 'ui/row';
    // Exactly the button of the present state is visible: in Award that is get, while go and
    // startGame are hidden. The actions are bound again each time, since sorting can put another
    // game in this row.
    for (const [button, shownIn, act] of [
      [cell.go, EAwardStae.Try, () => this.onTryPlay(promotion)],
      [cell.get, EAwardStae.Award, () => this.onGetAward(promotion)],
      [cell.startGame, EAwardStae.Play, () => this.onBeginGame(promotion)],
    ] as const) {
      button.visible = state === shownIn;
      button.onTap(act);
    }
  }

  private onTryPlay(promotion: Promotion): void {
    const { trials } = this.rooms;
    const { appid } = promotion;
    this.report(ReportDef.EXCITATION_JUMP);
    tryGame(this.rooms, promotion, Place.FREE_EARN, () => {
      // Only a game still in Try moves on, so one that is already owed or paid doesn't become
      // payable again.
      if (trials.GetGameState(appid) === EAwardStae.Try) trials.setGameState(appid, EAwardStae.Award);
      this.updataList();
    });
  }

  private onGetAward(promotion: Promotion): void {
    const { trials } = this.rooms;
    // Read before settle, because a settled game may promise less, such as 50 after 100.
    const count = trials.getDemoAward(promotion.appid);
    this.view.showWindow('WinGetReward', { type: 'diamond', count, eventID: EGEM_ADD.GEM_DEMO });
    trials.settle(promotion);
    this.Hide();
  }

  private onBeginGame(promotion: Promotion): void {
    this.rooms.moreGames.clickMoreGame(promotion);
    this.report(ReportDef.EXCITATION_JUMP);
  }
}
