import { whenRefused } from '#kit/record/refused';
import type { BallRunner } from '../ball-runner';
import type { UIModule } from '../pages/ui-module';
import type { GameScene } from '../rules/game-scene';
import { EnumCurrency, EnumLvModel } from './enums';
import { EventHub } from './event-hub';
import { GameEvent, type GameEvents } from './game-event';
import { SoundDefine } from './sound-define';
import { UIID } from './uiid';

const MINUTE = 60_000;

/** Carries the game's events and leads the player by them: home, search for opponents, race, result, home. */
export class GameModule extends EventHub<GameEvents> {
  /** What the next run is about. Set before `ENTER_GAME`, kept when a run starts again. */
  lvModel = EnumLvModel.Normal;
  /** A new day has begun during a run: its sign-in waits until the player is home. */
  private signInWaits = false;

  constructor(private readonly game: BallRunner) {
    super();
  }

  get uiCenter(): UIModule {
    return this.game.uiCenter;
  }

  get gameScene(): GameScene {
    return this.game.gameScene;
  }

  /** From the search for opponents to the result nothing comes between the player and the road. */
  get isRacing(): boolean {
    const isOpen = (id: UIID): boolean => this.uiCenter.isOpen(id);
    return isOpen(UIID.MatchDialog) || (isOpen(UIID.GameView) && !isOpen(UIID.Result) && !isOpen(UIID.DiamondResult));
  }

  init(): void {
    // These listen before the race does: the run display is closed before the race tells its zeros.
    this.on(GameEvent.ENTER_GAME, this, () => this.onEnterGame());
    this.on(GameEvent.BACK, this, () => this.onBack());
    this.on(GameEvent.GAME_OVER, this, () => this.onGameOver());
    this.on(GameEvent.MATCH_OVER, this, () => this.closeMatchDialog());
    this.on(GameEvent.START_AGAIN, this, () => this.onStartAgain());
    this.game.gameScene.init(this.game.storageData);
    this.initData();
    this.uiCenter.openUI(UIID.IndexView);
    this.game.engine.timers.every(this, MINUTE, () => this.game.calendar.refill());
    whenRefused(this.game.engine, (text) => this.game.notice.show(text));
  }

  /** The checks of each start, on a record that may be years old. */
  initData(): void {
    const { storageData, owed, calendar } = this.game;
    storageData.migrateBallIds();
    storageData.unlockSkin(0);
    storageData.unlockSkin(1);
    storageData.extendVideoNums();
    this.event(GameEvent.Achieve, storageData.signCount, EnumCurrency.Sign);
    // Who has played before runs were counted sees the diamond runs at once.
    if (storageData.version > 0 && storageData.playCount < 1) storageData.playCount = 6;
    if (calendar.signInIsDue) this.uiCenter.openUI(UIID.Sign);
    calendar.start();
    // A ticket that comes back comes first, as if it had never been spent.
    owed.payLastVisit();
    calendar.refill();
  }

  /** The page was away for more than a minute. Tickets grew meanwhile, and a new day counts as a new start. */
  comeBack(): void {
    const { calendar } = this.game;
    calendar.refill();
    if (calendar.isNewDay) calendar.start();
    this.signInWaits = calendar.signInIsDue && !this.uiCenter.isOpen(UIID.Sign);
    if (this.uiCenter.isOpen(UIID.IndexView)) this.offerSignIn();
  }

  private offerSignIn(): void {
    if (this.signInWaits) this.uiCenter.openUI(UIID.Sign);
    this.signInWaits = false;
  }

  private onEnterGame(): void {
    this.game.engine.sound.music(SoundDefine.BGM_GAME);
    this.uiCenter.closeUI(UIID.IndexView);
    this.uiCenter.openUI(UIID.MatchDialog);
    this.countRun();
  }

  private closeMatchDialog(): void {
    this.uiCenter.openUI(UIID.GameView);
    this.uiCenter.closeUI(UIID.MatchDialog);
  }

  private onStartAgain(): void {
    this.uiCenter.closeUI(UIID.GameView);
    this.uiCenter.openUI(UIID.MatchDialog);
    this.countRun();
  }

  private onBack(): void {
    this.uiCenter.closeUI(UIID.GameView);
    this.uiCenter.openUI(UIID.IndexView);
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
