import type { RulesEngine } from '#engine/engine';
import { whenRefused } from '#kit/record/refused';
import { makeVideos } from './platform/adverts';
import { noHost } from './platform/host-rules';
import { WxSDK } from './platform/wx-sdk';
import { GameData } from './player/game-data';
import { login } from './player/log-in';
import { BuffManager } from './rules/battle/buffs';
import { Fence } from './rules/battle/fence';
import { FramePlayerManager } from './rules/battle/frame-player';
import { GameControl } from './rules/battle/game-control';
import { Happenings } from './rules/battle/happenings';
import { MonsterManager } from './rules/battle/monster-manager';
import { LayerRoot } from './rules/dialogs/layer-root';
import { News } from './rules/dialogs/news';
import { Banners } from './rules/flow/banners';
import { GuideView } from './rules/flow/guide-view';
import { Hints } from './rules/flow/hints';
import { Levels } from './rules/flow/levels';
import { StartScene } from './rules/flow/start-scene';
import { Grid } from './rules/grid/grid';
import { PlantBoxManager } from './rules/grid/plant-box-manager';
import { CoreFunction } from './shell/core-function';
import { MessageCenter } from './shell/message-center';
import { startPlace } from './shell/places';
import { Reports } from './shell/reports';
import { SoundManager } from './shell/sound-manager';
import { Confings } from './tables/confings';
import type { Tables } from './tables/rows';

/** What the game stands on: it is there before the first of its parts is made. */
class Needs {
  constructor(
    readonly engine: RulesEngine,
    protected readonly tables: Tables,
    /** The advert object of the page, which may come late. */
    readonly portal: () => PortalApi | undefined,
  ) {}
}

/**
 * The whole game without its looks, with its parts in the order in which they are made. The view listens to their
 * signals; tests step it by hand.
 */
export class PlantMerge extends Needs {
  /** Carries events from part to part. */
  readonly messages = new MessageCenter();
  /** What players do. */
  readonly reports = new Reports();
  /** The twelve tables. */
  readonly confings = new Confings(this.tables, () => this.gameData.currGuanka);
  /** The player's record. */
  readonly gameData: GameData = new GameData(this);
  readonly videos = makeVideos(this.gameData, this.portal);
  /** Short messages and flying coins. */
  readonly core = new CoreFunction(this.engine.timers);
  /** Effects and music by name. */
  readonly sounds = new SoundManager(this.engine.sound);
  /** Dialogs over the main screen. */
  readonly layers = new LayerRoot(this);

  /** The fifteen slots on which plants are carried and merged. */
  readonly grid: Grid = new Grid(this);
  /** Lucky flower pots on free slots. */
  readonly pots = new PlantBoxManager(this);

  /** The field with its plants, monsters and bullets. */
  readonly gameControl: GameControl = new GameControl(this);
  /** Releases the monsters of a wave. */
  readonly spawner = new MonsterManager(this.gameData, this.gameControl);
  /** The fence that must not fall. */
  readonly ground = new Fence(this.gameData);
  /** Slows, shields and poisons, with their clocks. */
  readonly buffs = new BuffManager();
  /** Effects that play picture by picture. */
  readonly framePlayers = new FramePlayerManager();
  /** What flashes up on the field. */
  readonly effects = new Happenings(this.framePlayers);

  /** From level to level and from wave to wave. */
  readonly levels = new Levels(this);
  /** Announcements that the battle waits for. */
  readonly banners = new Banners(this.gameData);
  /** Help in the first levels. */
  readonly hints = new Hints(this.gameData, this.gameControl, this.grid);
  /** The new player's lesson. */
  readonly guide = new GuideView(this.gameData, this.grid);
  /** Dialogs that open by themselves, one at a time. */
  readonly news = new News(this);
  /** Buy buttons, skills and the flying box. */
  readonly scene = new StartScene(this);

  /** What a host platform would do. */
  readonly wxSDK = new WxSDK(this.engine.timers);
  /** What it would decide. */
  host = noHost;

  /** Loads the player's record. After this the main screen can be shown. */
  login(): void {
    login(this.gameData);
    this.ground.recover();
  }

  /** The main screen is up: the first level prepares itself and begins without a tap. */
  start(): void {
    this.gameData.upload();
    whenRefused(this.engine, (text) => this.core.tipMsg(text));
    this.scene.checkSystemOpen();
    this.sounds.playBgm();
    this.wxSDK.createUserInfoButton(startPlace, () => {
      this.levels.prepareGame();
      this.messages.dispatch('plant_pos_init_complete');
      if (this.gameData.createToday) this.reports.add('touchstart');
      this.wxSDK.loadSubpackage('package1', () => this.levels.startGame());
    });
  }

  step(ms: number): void {
    this.gameControl.step(ms);
  }
}
