/*
 * Ties the id of each screen to its kind and to a function that builds its control. `addScreens`
 * only stores this table in `uiCenter.plans`; no control is built until its function is called.
 * Values read inside the functions are therefore those of that moment: the match dialog gets the
 * skin that is chosen when it is built. The `satisfies` clause makes the compiler reject a table
 * that lacks an id.
 */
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
import type { UIModule } from './ui-module';

/** Every screen that can be opened, and what it is given. Offers after a run lie over its result. */
export function addScreens(game: BallRunner): void {
  // These references are taken once, so the objects must exist before this call and must not be
  // replaced after it. `game.ballStage` is left out of the list and read when a screen that needs
  // it is built.
  const { engine, uiCenter, gameModule, storageData, gameData, owed, awards, h5, notice, latePictures } = game;
  uiCenter.plans = {
    [UIID.IndexView]: ['view', () => new IndexControl(game)],
    [UIID.MatchDialog]: ['dialog', () => new MatchControl(engine, gameModule, latePictures, storageData.skinIndex)],
    [UIID.GameView]: ['view', () => new GameViewControl(game)],
    [UIID.Relive]: ['dialog', () => new ReliveControl(engine, uiCenter, gameModule, storageData, h5)],
    [UIID.Result]: ['dialog', () => new ResultControl(game)],
    [UIID.DiamondResult]: ['dialog', () => new DiamondResultControl(game)],
    [UIID.Congratulations]: ['dialog', () => new CongratulationsControl(engine, awards, storageData, h5)],
    [UIID.ShowBall]: ['popup', () => new ShowBallControl(engine, uiCenter, awards, gameData, h5, game.ballStage)],
    [UIID.Faker]: ['popup', () => new FakerControl(engine, uiCenter, awards, storageData, game.ballStage)],
    [UIID.Sign]: ['dialog', () => new SignControl(engine, uiCenter, storageData, awards)],
    [UIID.SkinDialog]: ['dialog', () => new SkinControl(game)],
    [UIID.Ticket]: ['dialog', () => new TicketControl(engine, uiCenter, storageData, owed, h5, notice)],
    [UIID.SettingDialog]: ['dialog', () => new SettingControl(engine, uiCenter, storageData)],
  } satisfies Required<UIModule['plans']>;
}
