import type { Engine } from '#engine/engine';
import { type Game, LONG_AWAY_MS } from '#engine/game';
import { LatePictures } from '#kit/pictures/late-pictures';
import { whenRefused } from '#kit/record/refused';
import { type HostPage, ownPage } from '#kit/videos/host-player';
import { NewbieGuide } from './pages/guide/newbie-guide';
import type { PageBlock } from './pages/page-block';
import { pageScreens } from './pages/page-screens';
import type { PageTip } from './pages/page-tip';
import { Pages } from './pages/pages';
import { Purse } from './pages/purse';
import { PlatformManager } from './platform/platform-manager';
import { PlayerData } from './player/player-data';
import { GameManager } from './rules/game-manager';
import type { PageCalls } from './shell/page-calls';
import type { EffectName } from './shell/sound-names';
import { loadFirst, loadRest } from './shell/start-up';
import { type Tables, tablesOf } from './tables/tables';
import { BattleView } from './view/battle-view';

declare const DRIVE: boolean;

/** So many guns come with the first pictures. */
const FIRST_GUNS = 3;

/** The gun-merge shooter: merge guns at home, then walk out and use them. */
export class GunMerge implements Game {
  readonly pages: Pages;
  /** What the rules may ask of the pages. */
  readonly screens: PageCalls;
  tables!: Tables;
  playerData!: PlayerData;
  purse: Purse | undefined;
  platformManager!: PlatformManager;
  gameManager!: GameManager;
  battleView!: BattleView;
  readonly guide: NewbieGuide;
  /** Pictures that load while the game is already played. */
  readonly latePictures: LatePictures;
  classes: Game['classes'] = {};

  constructor(
    readonly engine: Engine,
    private readonly host: HostPage = ownPage(),
  ) {
    engine.tapSound = 'set0' satisfies EffectName;
    this.latePictures = new LatePictures(engine);
    this.pages = new Pages(this);
    // A gun that is let go outside a lesson's light goes back to its slot.
    this.guide = new NewbieGuide(this, this.pages.screens.layers.top, () => this.pages.page('PageMain').drag.endDrag());
    this.screens = pageScreens(this.pages, this.guide);
  }

  /** Short messages. */
  get tip(): PageTip {
    return this.pages.page('PageTip');
  }

  /** Swallows touches. */
  get block(): PageBlock {
    return this.pages.page('PageBlock');
  }

  async start(): Promise<void> {
    const { engine, screens, pages } = this;
    const texts = await loadFirst(engine.files);
    const loading = pages.showPage('PageLoading');
    this.tables = tablesOf(texts, engine.random, () => this.playerData);
    this.playerData = new PlayerData(engine, this.tables, screens);
    this.playerData.initLocalData();
    this.purse = new Purse(engine, pages, this.playerData);
    this.platformManager = new PlatformManager(engine, this.playerData, this.host);
    const { stageId, isNewbiePlayer, settings, carMaxLvl, driverId, petId } = this.playerData;
    const { map } = this.tables;
    const rest = {
      files: engine.files,
      latePictures: this.latePictures,
      map: map.getMapImageList(map.clamMapId(stageId)),
      isNewPlayer: isNewbiePlayer,
      hasLaterGuns: carMaxLvl > FIRST_GUNS,
      hasFriends: driverId > 1 || petId > 1,
      progress: (share: number) => loading.setProgress(share),
    };
    settings.read(await loadRest(rest));
    // The start doesn't wait for sounds: one played before its file is there stays silent.
    void engine.sound.load('sound-gun-merge.json');
    loading.hide();
    this.enter();
    if (DRIVE) this.classes = (await import('./dormant/classes')).classesOf(this);
  }

  /** Everything is there: the demonstration runs, the home page opens over it. */
  private enter(): void {
    this.gameManager = new GameManager(this.engine, this.playerData, this.tables, this.screens);
    this.gameManager.start();
    this.battleView = new BattleView(this.engine, this.gameManager);
    this.pages.showPage('PageMain');
    this.playerData.onEnterGame();
    whenRefused(this.engine, (text) => this.tip.showTip(text));
  }

  hide(): void {
    this.playerData?.saveLogoutTime();
  }

  comeBack(awayMs: number): void {
    if (awayMs > LONG_AWAY_MS) {
      this.playerData?.onComeBack();
      for (const page of this.pages.openPages()) page.onComeBack();
    }
    this.pages.getPage('PageGaming')?.waitForThumb();
  }
}
