import type { Engine } from '#engine/engine';
import { type Game, LONG_AWAY_MS } from '#engine/game';
import { Screens } from '#engine/screens/screens';
import type { Design } from '#engine/stage/stage';
import { LatePictures } from '#kit/pictures/late-pictures';
import { Toasts } from '#kit/toasts/toasts';
import { pagePortal } from '#kit/videos/portal-player';
import type { BallStage } from './pages/ball-preview';
import { GameFlow } from './pages/game-flow';
import { UIModule } from './pages/ui-module';
import { noticeLook } from './pages/widgets/notice';
import { RewardFly } from './pages/widgets/reward-fly';
import { H5API } from './platform/h5-api';
import { AchieveControl } from './player/achieve-control';
import { Calendar } from './player/calendar';
import { CongratulationOpenParam } from './player/congratulation-open-param';
import { GameDataMoudle } from './player/game-data-moudle';
import { OnlineGift } from './player/online-gift';
import { Owed } from './player/owed';
import { StorageData } from './player/storage-data';
import { GameScene } from './rules/game-scene';
import { GameEvent } from './shell/game-event';
import { GameModule } from './shell/game-module';
import { MathUtil } from './shell/math-util';
import type { EffectName } from './shell/sound-define';
import { StateHolder } from './shell/state-holder';
import { later, StateName, startStates } from './shell/states';

/** Whether the page answers to `window.drive`. */
declare const DRIVE: boolean;

export const design: Design = { width: 750, height: 1334, fit: 'width', shortest: 5 / 3 };

/** What the game stands on: it is there before the first of its parts is made. */
class Needs {
  constructor(
    readonly engine: Engine,
    protected readonly portal: () => PortalApi | undefined,
  ) {}
}

/** The ball runner. Its parts meet through the events of `gameModule`; the race knows no screen, the screens no road. */
export class BallRunner extends Needs implements Game {
  /** The way from the opened page to the home screen. */
  readonly states = new StateHolder(this.engine.log);
  /** Events, and what the next run is about. */
  readonly gameModule = new GameModule();
  readonly dice = new MathUtil(this.engine.random);
  /** What the player has reached, saved with every change. */
  readonly storageData = new StorageData(this.engine, this.gameModule, this.dice);
  /** What is remembered for this visit only. */
  readonly gameData = new GameDataMoudle(this.storageData);
  /** What is on its way to the player and must not be lost. */
  readonly owed = new Owed(this.engine, this.gameModule, this.storageData);
  /** Tickets, gifts and counts of the day. */
  readonly calendar = new Calendar(this.storageData, this.engine.clock);
  /** Unlocks grounds. */
  readonly achieveControl = new AchieveControl(this.gameModule, this.storageData);
  /** Gifts for staying. */
  readonly onlineGift = new OnlineGift(this.storageData, this.engine.clock);
  /** The race by its rules. */
  readonly gameScene = new GameScene(this.engine, this.gameModule, this.dice);
  readonly screens = new Screens(this.engine);
  /** Opens and closes the screens. */
  readonly uiCenter = new UIModule(this.screens, this.gameModule, this.engine.log);
  readonly notice = new Toasts(this.engine, this.screens.layers.top, noticeLook);
  readonly rewardFly = new RewardFly(this.engine, this.screens.layers.top);
  /** Rewarded videos and sharing. */
  readonly h5 = new H5API(this.engine, this.notice, this.portal);
  /** What the award dialog hands over. */
  readonly awards = new CongratulationOpenParam(this.gameModule, this.storageData, this.owed, this.uiCenter);
  /** The way from home to the race and back. */
  readonly flow = new GameFlow(this);
  /** Pictures that the start does without. */
  readonly latePictures = new LatePictures(this.engine);
  /** Shows balls in 3D on the screens; it takes a renderer. */
  ballStage: BallStage = { show() {} };
  /** What the two result screens are opened with. */
  readonly resultOpenParam = { score: 0 };
  readonly diamondResultOpenParam = { Diamond: 0 };
  classes: Game['classes'] = {};

  constructor(engine: Engine, portal = pagePortal) {
    super(engine, portal);
    engine.tapSound = 'press_button' satisfies EffectName;
    engine.soundsOnPress = true;
    engine.onStep((ms) => this.gameScene.onLoop(ms));
  }

  async start(): Promise<void> {
    await new Promise<void>((done, failed) => startStates(this, done, failed).changeState(StateName.Loading));
    if (DRIVE) this.classes = (await import('./dormant/classes')).classesOf(this);
    // The start does not wait for sounds: until they are there the game is silent.
    void this.engine.sound.load('sound-ball-runner.json');
    void this.latePictures.load(later);
  }

  /** A run stands still until the player is back and touches the road. */
  hide(): void {
    this.gameModule.event(GameEvent.PAUSE, true);
  }

  comeBack(awayMs: number): void {
    if (awayMs > LONG_AWAY_MS) this.flow.comeBack();
  }
}
