import type { RulesEngine } from '#engine/engine';
import { whenRefused } from '#kit/record/refused';
import type { Videos } from '#kit/videos/videos';
import { makeVideos } from './platform/adverts';
import { HttpNet } from './platform/http-net';
import { ShareManager } from './platform/share-manager';
import { VideoManager } from './platform/video-manager';
import { WxSDK } from './platform/wx-sdk';
import { GameData } from './player/game-data';
import { BuffManager } from './rules/battle/buffs';
import { Fence } from './rules/battle/fence';
import { FramePlayerManager } from './rules/battle/frame-player';
import { GameControl } from './rules/battle/game-control';
import { Happenings } from './rules/battle/happenings';
import { MonsterManager } from './rules/battle/monster-manager';
import { LayerRoot } from './rules/dialogs/layer-root';
import { Banners } from './rules/flow/banners';
import { GuideView } from './rules/flow/guide-view';
import { Hints } from './rules/flow/hints';
import { Levels } from './rules/flow/levels';
import { StartScene } from './rules/flow/start-scene';
import { Grid } from './rules/grid/grid';
import { PlantBoxManager } from './rules/grid/plant-box-manager';
import { CoreFunction } from './shell/core-function';
import { MessageCenter } from './shell/message-center';
import { Reports } from './shell/reports';
import { SoundManager } from './shell/sound-manager';
import { Confings } from './tables/confings';
import type { Tables } from './tables/rows';

/** The whole game without its looks. Whoever draws it listens to its parts; whoever tests it steps it by hand. */
export class PlantMerge {
  /** Carries events from part to part. */
  readonly messages = new MessageCenter();
  /** What players do. */
  readonly reports = new Reports();
  /** The twelve tables. */
  readonly confings: Confings;
  /** The player's record. */
  readonly gameData: GameData;
  /** Rewards for videos. */
  readonly videos: Videos;
  /** Short messages and flying coins. */
  readonly core: CoreFunction;
  /** Effects and music by name. */
  readonly sounds: SoundManager;
  /** Dialogs over the main screen. */
  readonly layers: LayerRoot;

  /** The fifteen slots on which plants are carried and merged. */
  readonly grid: Grid;
  /** Lucky flower pots on free slots. */
  readonly pots: PlantBoxManager;

  /** The field with everybody on it. */
  readonly gameControl: GameControl;
  /** Releases the monsters of a wave. */
  readonly spawner: MonsterManager;
  /** The fence that must not fall. */
  readonly ground: Fence;
  /** Slows, shields and poisons, with their clocks. */
  readonly buffs: BuffManager;
  /** Effects that play picture by picture. */
  readonly framePlayers: FramePlayerManager;
  /** What flashes up on the field. */
  readonly effects: Happenings;

  /** From level to level and from wave to wave. */
  readonly levels: Levels;
  /** Announcements that the battle waits for. */
  readonly banners: Banners;
  /** Help in the first levels. */
  readonly hints: Hints;
  /** The new player's lesson. */
  readonly guide: GuideView;
  /** Buy buttons, skills and the flying box. */
  readonly scene: StartScene;

  /** The game server's address. As long as there is none, nothing is sent. */
  server = '';
  /** Requests to it. */
  readonly httpNet: HttpNet;
  /** What a host platform would do. */
  readonly wxSDK: WxSDK;
  /** Its videos. */
  readonly videoManager: VideoManager;
  /** Whether it wants a video or a share for a reward. */
  readonly shareManager: ShareManager;

  constructor(
    readonly engine: RulesEngine,
    tables: Tables,
    /** The advert object of the page, which may come late. */
    readonly portal: () => PortalApi | undefined,
  ) {
    this.confings = new Confings(this, tables);
    this.gameData = new GameData(this);
    this.videos = makeVideos(this);
    this.core = new CoreFunction(this);
    this.sounds = new SoundManager(this);
    this.layers = new LayerRoot(this);
    this.grid = new Grid(this);
    this.pots = new PlantBoxManager(this);
    this.gameControl = new GameControl(this);
    this.spawner = new MonsterManager(this);
    this.ground = new Fence(this);
    this.buffs = new BuffManager();
    this.framePlayers = new FramePlayerManager();
    this.effects = new Happenings(this);
    this.levels = new Levels(this);
    this.banners = new Banners(this);
    this.hints = new Hints(this);
    this.guide = new GuideView(this);
    this.scene = new StartScene(this);
    this.httpNet = new HttpNet(engine.log);
    this.wxSDK = new WxSDK(this);
    this.videoManager = new VideoManager();
    this.shareManager = new ShareManager(this);
  }

  /** Loads the player's record. After this the main screen can be shown. */
  login(): void {
    this.gameData.login();
    this.ground.recover();
  }

  /** The main screen is up: the first level prepares itself and begins without a tap. */
  start(): void {
    this.gameData.upload();
    whenRefused(this.engine, (text) => this.core.tipMsg(text));
    this.scene.checkSystemOpen();
    this.sounds.playBgm();
    this.wxSDK.createUserInfoButton(() => {
      this.levels.prepareGame();
      this.messages.dispatch('plant_pos_init_complete');
      if (this.gameData.createToday) this.reports.add('touchstart');
      this.wxSDK.loadSubpackage('package1', () => this.levels.startGame());
    });
  }

  /** One step of the engine. */
  step(ms: number): void {
    this.gameControl.step(ms);
  }
}
