import type { Engine } from '#engine/engine';
import type { Game } from '#engine/game';
import type { Design } from '#engine/stage/stage';
import { whenRefused } from '#kit/record/refused';
import { ownPage } from '#kit/videos/host-player';
import { FlowerDefence, type Surroundings } from './flower-defence';
import { LoadMgr } from './pages/load-mgr';
import { LoadingScene } from './pages/loading-scene';
import { MainScene } from './pages/main-scene';
import { ProcessMgr } from './pages/process-mgr';
import { RewardComing } from './pages/reward-coming';
import { fetchModule } from './pages/rooms-module';
import { ViewMgr } from './pages/view-mgr';
import { WinTop } from './pages/win-top';
import { windowTypes } from './pages/window-types';
import { isElsewhere } from './platform/elsewhere';
import { becomesWindow } from './rules/loot/drop-item';
import type { SoundName } from './shell/sound-def';
import { BoardView } from './view/board-view';
import { showNotices } from './view/notices';

/** Set by the build: whether the page can be driven from outside. */
declare const DRIVE: boolean;

/** The width always fills the screen. The board's picture ends with the tallest phones. */
export const design: Design = { width: 720, height: 1280, fit: 'width', tallest: 7 / 3 };

/** The game with its looks: loads it, draws it, and hands it the fingers. */
export class FlowerDefencePage implements Game {
  readonly game: FlowerDefence;
  classes: Game['classes'] = {};
  private readonly view: ViewMgr;

  constructor(
    private readonly engine: Engine,
    private readonly surroundings: Surroundings = {},
  ) {
    this.game = new FlowerDefence(engine, surroundings);
    this.view = new ViewMgr(engine, this.game, windowTypes);
    this.game.windows = this.view;
  }

  async start(): Promise<void> {
    const { engine, game, view } = this;
    const loading = new LoadingScene(engine);
    view.showScene(loading);
    const { page = ownPage() } = this.surroundings;
    if (isElsewhere(page, game.common.settings)) (await fetchModule()).joinHost(engine, game, page);
    if (DRIVE) this.classes = (await import('./dormant/classes')).classesOf(engine, game, view);
    const load = new LoadMgr(engine, game);
    const process = new ProcessMgr(engine, game, load);
    await process.Start(loading, () => this.enter());
    loading.fade();
    load.loadLater();
    // Sounds come behind the running game.
    void engine.sound.load('sound-flower-defence.json');
  }

  /** The page may never come back. */
  hide(): void {
    this.game.gameMgr.writeNow();
  }

  private enter(): void {
    const { engine, game, view } = this;
    const { layers } = view.screens;
    engine.tapSound = 'CLICK3' satisfies SoundName;
    const board = new BoardView(engine, game);
    const main = new MainScene(engine, game, view);
    layers.view.addChildAt(board.root, 0);
    showNotices(engine, layers.top, game.notice);
    view.showScene(main);
    const top = new WinTop(engine, game, view);
    // Coins that lie about stay below windows.
    layers.view.addChild(board.hand, board.loot);
    view.screens.show(top, 'popup');
    new RewardComing(engine, view.screens, game.share);
    main.around.push(board.root, board.hand, board.loot, layers.popup);
    // Purses and packets grow over the garden, where their windows open.
    const { unlock_tips_icon: middle } = main.parts;
    game.drops.goalOf = (type) => (becomesWindow(type) ? middle.middleIn(engine.stage.root) : top.goalOf(type));
    view.begin();
    game.play();
    main.teach();
    engine.onStep((ms) => board.update(ms));
    board.carried.on(main, (pointer) => main.carry(pointer));
    whenRefused(engine, (text) => game.notice.show(text));
  }
}
