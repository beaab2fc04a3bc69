import { UIID } from '../config/uiid';
import type { BallRunner } from '../game';
import { GameViewControl } from './game-view-control';
import { IndexControl } from './index-control';
import { MatchControl } from './match-control';
import { DiamondResultControl, ResultControl } from './result-control';
import type { ScreenPlans } from './ui-module';

/** Every screen that can be opened. */
export const screenPlans = (game: BallRunner): ScreenPlans => ({
  [UIID.IndexView]: { layer: 'view', make: () => new IndexControl(game) },
  [UIID.MatchDialog]: { layer: 'dialog', make: () => new MatchControl(game) },
  [UIID.GameView]: { layer: 'view', make: () => new GameViewControl(game) },
  [UIID.Result]: { layer: 'dialog', make: () => new ResultControl(game) },
  [UIID.DiamondResult]: { layer: 'dialog', make: () => new DiamondResultControl(game) },
});
