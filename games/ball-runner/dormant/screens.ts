/*
 * Wraps the one UI module in small managers, each tied to a single screen, so that a script can
 * open, close and query a screen without knowing its id. They hold no state of their own: isOpen
 * asks the module every time, so it also sees screens opened by other means.
 */
import type { UIModule } from '../pages/ui-module';
import { UIID } from '../shell/uiid';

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
  // Fixes the module, so the list below needs only ids.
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
