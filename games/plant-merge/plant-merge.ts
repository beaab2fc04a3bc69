import type { RulesEngine } from '#engine/engine';
import { whenRefused } from '#kit/record/refused';
import type { Videos } from '#kit/videos/videos';
import { BuffManager } from './battle/buffs';
import { EffectView } from './battle/effect-view';
import { FramePlayerManager } from './battle/frame-player';
import { GameControl } from './battle/game-control';
import { GroundView } from './battle/ground-view';
import { MonsterManager } from './battle/monster-manager';
import { makeVideos } from './core/adverts';
import { CoreFunction } from './core/core-function';
import { MessageCenter } from './core/message-center';
import { Reports } from './core/reports';
import { SoundManager } from './core/sound-manager';
import { GameData } from './data/game-data';
import { LayerRoot } from './dialogs/layer-root';
import { Banners } from './flow/banners';
import { GuideView } from './flow/guide-view';
import { Hints } from './flow/hints';
import { Levels } from './flow/levels';
import { StartScene } from './flow/start-scene';
import { PlantBoxManager } from './grid/plant-box-manager';
import { PlantView } from './grid/plant-view';
import { HttpNet } from './platform/http-net';
import { ShareManager } from './platform/share-manager';
import { VideoManager } from './platform/video-manager';
import { WxSDK } from './platform/wx-sdk';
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
  readonly grid: PlantView;
  /** Lucky flower pots on free slots. */
  readonly pots: PlantBoxManager;

  /** The field with everybody on it. */
  readonly gameControl: GameControl;
  /** Releases the monsters of a wave. */
  readonly spawner: MonsterManager;
  /** The fence that must not fall. */
  readonly ground: GroundView;
  /** Slows, shields and poisons, with their clocks. */
  readonly buffs: BuffManager;
  /** Effects that play picture by picture. */
  readonly framePlayers: FramePlayerManager;
  /** What flashes up on the field. */
  readonly effects: EffectView;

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
    this.grid = new PlantView(this);
    this.pots = new PlantBoxManager(this);
    this.gameControl = new GameControl(this);
    this.spawner = new MonsterManager(this);
    this.ground = new GroundView(this);
    this.buffs = new BuffManager();
    this.framePlayers = new FramePlayerManager();
    this.effects = new EffectView(this);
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
