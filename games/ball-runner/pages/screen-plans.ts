import type { BallRunner } from '../ball-runner';
import { UIID } from '../shell/uiid';
import { CongratulationsControl } from './congratulations-control';
import { DiamondResultControl } from './diamond-result-control';
import { FakerControl } from './faker-control';
import { GameViewControl } from './game-view-control';
import { IndexControl } from './index-control';
import { MatchControl } from './match-control';
import { ReliveControl } from './relive-control';
import { ResultControl } from './result-control';
import { SettingControl } from './setting-control';
import { ShowBallControl } from './show-ball-control';
import { SignControl } from './sign-control';
import { SkinControl } from './skin-control';
import { TicketControl } from './ticket-control';
import type { ScreenPlans } from './ui-module';

/** Every screen that can be opened. Offers after a run lie over its result. */
export const screenPlans = (game: BallRunner): ScreenPlans => ({
  [UIID.IndexView]: { layer: 'view', make: () => new IndexControl(game) },
  [UIID.MatchDialog]: { layer: 'dialog', make: () => new MatchControl(game) },
  [UIID.GameView]: { layer: 'view', make: () => new GameViewControl(game) },
  [UIID.Relive]: { layer: 'dialog', make: () => new ReliveControl(game) },
  [UIID.Result]: { layer: 'dialog', make: () => new ResultControl(game) },
  [UIID.DiamondResult]: { layer: 'dialog', make: () => new DiamondResultControl(game) },
  [UIID.Congratulations]: { layer: 'dialog', make: () => new CongratulationsControl(game) },
  [UIID.ShowBall]: { layer: 'popup', make: () => new ShowBallControl(game) },
  [UIID.Faker]: { layer: 'popup', make: () => new FakerControl(game) },
  [UIID.Sign]: { layer: 'dialog', make: () => new SignControl(game) },
  [UIID.SkinDialog]: { layer: 'dialog', make: () => new SkinControl(game) },
  [UIID.Ticket]: { layer: 'dialog', make: () => new TicketControl(game) },
  [UIID.SettingDialog]: { layer: 'dialog', make: () => new SettingControl(game) },
});
