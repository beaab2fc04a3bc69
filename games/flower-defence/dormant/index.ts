import { loadDormantLetters } from '#engine/browser/fonts';
import type { Engine } from '#engine/engine';
import { LatePictures } from '#kit/pictures/late-pictures';
import type { FlowerDefence } from '../flower-defence';
import { MainScene } from '../pages/main-scene';
import { named, type ViewMgr } from '../pages/view-mgr';
import { roomsHost } from './hosts/rooms-host';
import { GardenScene } from './pages/garden/garden-scene';
import { GuessYouLike } from './pages/guess-you-like';
import { SideDoors } from './pages/main/side-doors';
import { TurnOutMgr } from './pages/turn-out-mgr';
import * as roomWindows from './pages/window-types';
import type { Host } from './platform/host';
import { Rooms } from './rooms';
import { GameDef } from './shell/game-def';
import { ReportDef } from './shell/report-def';

// The build cuts a game where this module shares only some of it. Naming all of it here keeps the start in few files.
export { FlowerDefencePage } from '../flower-defence-page';
export { joinHost } from './hosts/join-host';

/** What only these rooms show. */
const files = ['garden-0.json'] as const;

/** The rooms behind the battle with their looks. No button leads here yet. */
export class RoomsPage {
  readonly rules: Rooms;
  /** Other games below some windows. */
  readonly guessYouLike: GuessYouLike;
  /** Other games beside windows. */
  readonly turnOut: TurnOutMgr;
  /** What stands beside the battle. */
  readonly sideDoors: SideDoors | undefined;
  /** Made at the first visit. */
  garden: GardenScene | undefined;

  constructor(
    private readonly engine: Engine,
    private readonly game: FlowerDefence,
    private readonly view: ViewMgr,
    host?: Host,
  ) {
    this.rules = new Rooms(game, host ?? roomsHost(game.common));
    this.guessYouLike = new GuessYouLike(engine, this.rules, view);
    view.learn(named(roomWindows));
    this.turnOut = new TurnOutMgr(engine, this.rules.host);
    game.events.on('UI_SHOWWINDOW', this, (name) => {
      this.turnOut.attach(name, view.getWindow(name)!.parts as unknown as Readonly<Record<string, unknown>>);
    });
    game.events.on('UI_HIDEWINDOW', this, (name) => this.turnOut.detach(name));
    void engine.sound.load('sound-flower-defence-rooms.json');
    void loadDormantLetters(engine.log);
    const { currentScene: scene } = view;
    if (scene instanceof MainScene) this.sideDoors = new SideDoors(engine, this.rules, view, scene);
  }

  /** Pictures that haven't come yet fill in by themselves. */
  openGarden(): void {
    const { engine, game, view } = this;
    const { common, events, gameMgr, own } = game;
    if (!view.currentScene || view.currentScene === this.garden) return;
    common.mpsdk.reportEvent(ReportDef.EVENT_CLICK_GARDEN);
    if (own.guide === GameDef.Garden_Guide_0) {
      own.guide = game.guide.curGuide = GameDef.Garden_Guide_1;
      gameMgr.SaveData();
    }
    void new LatePictures(engine).need(files).then(() => events.event('RES_GARDENOVER'));
    void this.tellLoading();
    this.garden ??= new GardenScene(engine, this.rules, view, view.currentScene);
    view.showScene(this.garden);
  }

  /** The host covers the page until the pictures have come. What got lost is no reason to lock the player out. */
  private async tellLoading(): Promise<void> {
    const { files: shelf } = this.engine;
    const { host } = this.game.common.platform;
    if (files.every((path) => shelf.isLoaded(path))) return;
    host.showLoading('加载中', true);
    await shelf.load(files);
    host.hideLoading();
  }
}
