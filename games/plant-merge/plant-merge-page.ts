import type { Engine } from '#engine/engine';
import type { Game } from '#engine/game';
import { Screens } from '#engine/screens/screens';
import { onTouch } from '#engine/touch/touch';
import { LatePictures } from '#kit/pictures/late-pictures';
import { pagePortal } from '#kit/videos/portal-player';
import { PlantMerge } from './plant-merge';
import { startDay } from './player/new-day';
import { GameConfig } from './shell/places';
import type { EffectName } from './shell/sound-names';
import { loadTables, tableFiles } from './tables/load-tables';
import { Announcements } from './view/announcements';
import { DialogScreens } from './view/dialog-screens';
import { FieldView } from './view/field-view';
import { GuideOverlay } from './view/guide-overlay';
import { HandHints } from './view/hand-hints';
import { LoadingScene, POSTER } from './view/loading-scene';
import { MainScreen } from './view/main-screen';
import { groundFile, neededPictures, pictureFiles } from './view/pictures';
import { Purse } from './view/purse';
import { Tips } from './view/tips';

/** Set by the build: whether the page has `window.drive`. */
declare const DRIVE: boolean;

/** The whole stage is always visible. Taller windows show more road: the thumb reaches what lies below. */
export const design = { ...GameConfig, fit: 'whole', below: 0.2, shortest: 5 / 3 } as const;

/** Of the game's pictures and sounds. */
const VERSION = 'v1.0.147';

/** So far a finger may wander and still click. */
const SLACK = 14;

/** The game with its looks: loads it, draws it, and hands it the fingers. */
export class PlantMergePage implements Game {
  classes: Game['classes'] = {};
  private game: PlantMerge | undefined;
  private readonly latePictures: LatePictures;

  constructor(
    private readonly engine: Engine,
    private readonly portal = pagePortal,
  ) {
    this.latePictures = new LatePictures(engine);
  }

  async start(): Promise<void> {
    const { engine } = this;
    void engine.files.load(tableFiles);
    // The frame around the game shows a cover until there is a picture.
    await engine.files.load([POSTER]);
    const loading = new LoadingScene(engine);
    loading.bar.showTips('登陆游戏(1/3)');
    const tables = loadTables(engine.files);
    loading.bar.showTips('加载游戏配置(2/3)');
    const game = new PlantMerge(engine, await tables, this.portal);
    game.messages.dispatch('loading_msg', '当前加载主UI资源');
    game.login();
    loading.bar.setProgress(0.25, true);
    loading.bar.showTips('加载游戏界面(3/3)');
    const { road_pic, land_pic } = game.confings.getMapById()!;
    const ground = [road_pic, land_pic].map(groundFile);
    const { missing } = await engine.files.load([...neededPictures(game.gameData), ...ground], (share) =>
      loading.bar.setProgress(0.25 + 0.75 * share),
    );
    if (missing.length > 0) throw new Error(`No pictures: ${missing.join(', ')}`);
    this.game = game;
    engine.log.note(`资源版本：${VERSION}`);
    const names = DRIVE ? await import('./dormant/classes') : undefined;
    engine.tapSound = 'tap' satisfies EffectName;
    this.show(game);
    if (names) this.classes = names.classesOf(game, engine);
    game.messages.dispatch('loading_complete');
    loading.close();
    game.start();
    if (game.gameData.createToday) game.reports.add('lodingsuccess');
    // Sounds and the pictures of later levels come while the game runs.
    void engine.sound.load('sound-plant-merge.json');
    void this.latePictures.load(pictureFiles);
  }

  /** Whatever changed since the last half second is stored, with all that is on its way. */
  hide(): void {
    this.game?.gameData.upload();
  }

  /** A page that was left open overnight begins its day, and dialogs offer what there is today. */
  comeBack(): void {
    if (!this.game) return;
    const { gameData, layers } = this.game;
    startDay(gameData);
    for (const dialog of layers.dialogs) layers.changed.send(dialog);
  }

  private show(game: PlantMerge): void {
    const { engine } = this;
    const screens = new Screens(engine);
    const { dialog, top, view } = screens.layers;
    const field = new FieldView(engine, game);
    const main = new MainScreen(engine, game);
    view.addChild(field.root);
    const purse = new Purse(engine, game.gameData);
    screens.show(main, 'view');
    view.addChild(field.hand);
    screens.show(purse, 'popup');
    new Announcements(engine, game.banners, game.layers, game.sounds, view);
    new HandHints(engine, game.hints, game.layers, view);
    new GuideOverlay(engine, game.guide, game.layers, top);
    new Tips(engine, game, purse, top, view);
    new DialogScreens(engine, game.layers, game.news, screens, this.latePictures);
    this.hearClicks(game);
    dialog.label = 'dialogLayer';
    engine.onStep((ms) => {
      game.step(ms);
      field.update(ms);
      main.update();
    });
  }

  /** Every touch climbs up to the stage: it ends hints and leads the lesson on. */
  private hearClicks(game: PlantMerge): void {
    const { root, view } = this.engine.stage;
    root.hitArea = view;
    onTouch(root, {
      press: () => game.hints.onStageClick(),
      release: ({ x, y, startX, startY }) => {
        if (Math.hypot(x - startX, y - startY) < SLACK) game.guide.onClick({ x, y });
      },
    });
  }
}
