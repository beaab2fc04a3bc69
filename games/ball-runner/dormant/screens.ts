import { CongratulationsControl } from '../pages/congratulations-control';
import { DiamondResultControl } from '../pages/diamond-result-control';
import { FakerControl } from '../pages/faker-control';
import { GameViewControl } from '../pages/game-view-control';
import { IndexControl } from '../pages/index-control';
import { MatchControl } from '../pages/match-control';
import { ReliveControl } from '../pages/relive-control';
import { ResultControl } from '../pages/result-control';
import { SettingControl } from '../pages/setting-control';
import { ShowBallControl } from '../pages/show-ball-control';
import { SignControl } from '../pages/sign-control';
import { SkinBallTabConrol } from '../pages/skin-ball-tab-conrol';
import { SkinControl } from '../pages/skin-control';
import { TicketControl } from '../pages/ticket-control';
import type { UIModule } from '../pages/ui-module';
import { UIID } from '../shell/uiid';

/** What each screen does, by the name of its class. */
export const controls = {
  CongratulationsControl,
  DiamondResultControl,
  FakerControl,
  GameViewControl,
  IndexControl,
  MatchControl,
  ReliveControl,
  ResultControl,
  SettingControl,
  ShowBallControl,
  SignControl,
  SkinBallTabConrol,
  SkinControl,
  TicketControl,
} as const;

/** Opens and closes one screen. */
class UIManager {
  constructor(
    private readonly screens: UIModule,
    private readonly id: UIID,
  ) {}

  get isOpen(): boolean {
    return this.screens.isOpen(this.id);
  }

  doOpen(): void {
    this.screens.openUI(this.id);
  }

  doClose(): void {
    this.screens.closeUI(this.id);
  }
}

export function managersOf(screens: UIModule) {
  const manager = (id: UIID): UIManager => new UIManager(screens, id);
  return {
    UIManager,
    IndexManager: manager(UIID.IndexView),
    GameViewManager: manager(UIID.GameView),
    SettingManager: manager(UIID.SettingDialog),
    SkinViewManager: manager(UIID.SkinDialog),
    MatchManager: manager(UIID.MatchDialog),
    SignManager: manager(UIID.Sign),
    CongratulationsManager: manager(UIID.Congratulations),
    ReliveManager: manager(UIID.Relive),
    ResultManager: manager(UIID.Result),
    TicketManager: manager(UIID.Ticket),
    DiamondResultManager: manager(UIID.DiamondResult),
    ShowBallManager: manager(UIID.ShowBall),
    FakerManager: manager(UIID.Faker),
  } as const;
}
