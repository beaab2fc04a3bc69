import { whenRefused } from '#kit/record/refused';
import type { BallRunner } from '../ball-runner';
import { EnumCurrency } from '../shell/enums';
import { GameEvent } from '../shell/game-event';
import { SoundDefine } from '../shell/sound-define';
import { UIID } from '../shell/uiid';

const MINUTE = 60_000;

/** Leads the player by the game's events: home, search for opponents, race, result, home. */
export class GameFlow {
  /** A new day has begun during a run: its sign-in waits until the player is home. */
  private signInWaits = false;

  constructor(private readonly game: BallRunner) {}

  init(): void {
    const { gameModule, gameScene, storageData, uiCenter, engine, calendar, notice } = this.game;
    // These listen before the race does: the run display is closed before the race tells its zeros.
    gameModule.on(GameEvent.ENTER_GAME, this, () => this.onEnterGame());
    gameModule.on(GameEvent.BACK, this, () => this.onBack());
    gameModule.on(GameEvent.GAME_OVER, this, () => this.onGameOver());
    gameModule.on(GameEvent.MATCH_OVER, this, () => this.closeMatchDialog());
    gameModule.on(GameEvent.START_AGAIN, this, () => this.onStartAgain());
    gameScene.init(storageData);
    this.initData();
    uiCenter.openUI(UIID.IndexView);
    engine.timers.every(this, MINUTE, () => calendar.refill());
    whenRefused(engine, (text) => notice.show(text));
  }

  /** The checks of each start, on a record that may be years old. */
  initData(): void {
    const { storageData, owed, calendar, gameModule, uiCenter } = this.game;
    storageData.migrateBallIds();
    storageData.unlockSkin(0);
    storageData.unlockSkin(1);
    gameModule.event(GameEvent.Achieve, storageData.signCount, EnumCurrency.Sign);
    // Records from before runs were counted open the diamond runs at once.
    if (storageData.version > 0 && storageData.playCount < 1) storageData.playCount = 6;
    if (calendar.signInIsDue) uiCenter.openUI(UIID.Sign);
    calendar.start();
    // A ticket that comes back comes first, as if it had never been spent.
    owed.payLastVisit();
    calendar.refill();
  }

  /** The page was away for more than a minute. Tickets grew meanwhile, and a new day counts as a new start. */
  comeBack(): void {
    const { calendar, uiCenter } = this.game;
    calendar.refill();
    if (calendar.isNewDay) calendar.start();
    this.signInWaits = calendar.signInIsDue && !uiCenter.isOpen(UIID.Sign);
    if (uiCenter.isOpen(UIID.IndexView)) this.offerSignIn();
  }

  private offerSignIn(): void {
    if (this.signInWaits) this.game.uiCenter.openUI(UIID.Sign);
    this.signInWaits = false;
  }

  private onEnterGame(): void {
    this.game.engine.sound.music(SoundDefine.BGM_GAME);
    this.game.uiCenter.closeUI(UIID.IndexView);
    this.game.uiCenter.openUI(UIID.MatchDialog);
    this.countRun();
  }

  private closeMatchDialog(): void {
    this.game.uiCenter.openUI(UIID.GameView);
    this.game.uiCenter.closeUI(UIID.MatchDialog);
  }

  private onStartAgain(): void {
    this.game.uiCenter.closeUI(UIID.GameView);
    this.game.uiCenter.openUI(UIID.MatchDialog);
    this.countRun();
  }

  private onBack(): void {
    this.game.uiCenter.closeUI(UIID.GameView);
    this.game.uiCenter.openUI(UIID.IndexView);
    this.offerSignIn();
  }

  private onGameOver(): void {
    if (this.game.storageData.skinIndex === 0) this.game.storageData.randomSkinIndex();
  }

  private countRun(): void {
    this.game.gameData.playCount += 1;
    this.game.storageData.playCount += 1;
  }
}
