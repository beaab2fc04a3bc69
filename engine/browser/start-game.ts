import { type Renderer, WebGLRenderer } from 'pixi.js';
import 'pixi.js/browser';
import { lettering } from '../controls/label';
import { Engine } from '../engine';
import { FetchSource } from '../files/fetch-source';
import { Files } from '../files/files';
import { keepOnCard, packUnseen, relieveCard } from '../files/packed-picture';
import type { Game } from '../game';
import { Changeable } from '../seams/changeable';
import { consoleLog } from '../seams/log';
import { seeded } from '../seams/random';
import { PageStorage } from '../seams/storage';
import { systemClock } from '../seams/wall-clock';
import { Signal } from '../signal';
import { PageSound } from '../sound/page-sound';
import { type Design, Stage } from '../stage/stage';
import { Frames } from '../time/frames';
import { addCanvas, hearTouches, placeCanvas, surviveLoss } from './canvas';
import { installDrive } from './drive';
import { loadFonts, loadLaterLetters } from './fonts';
import { forgetDrawn, forgetTexts } from './forget';
import { tellFrames } from './frames';
import { OneWriter, renewOldPage } from './one-writer';
import { runFrames } from './real-time';
import { Sharpness } from './sharpness';
import { sayCannotShow, saySorry, takeBackSorry } from './sorry';
import { forgetTries } from './try-again';
import { tellGame, watchPage } from './watch-page';

/** The build sets it: whether `window.drive` exists. */
declare const DRIVE: boolean;

/** What only a game with drawings of its own needs. */
export interface View {
  readonly renderer: Renderer;
  /** Told just before each drawing, with the way from the last step to the next. */
  readonly drawing: Signal<[way: number]>;
}

export interface GamePage {
  readonly design: Design;
  /** Pixels of the canvas to one of the page at most, where a game's pictures leave too little memory for the usual 3. */
  readonly finest?: number;
  make(engine: Engine, view: View): Game;
}

/** Runs a game in its page: canvas, real time, fingers, and everything that a browser does to a page. */
export async function startGame(page: GamePage): Promise<void> {
  try {
    await run(page);
  } catch (error) {
    consoleLog.error('The game cannot be shown', error);
    sayCannotShow();
  }
}

async function run({ design, finest, make }: GamePage): Promise<void> {
  const log = consoleLog;
  const canvas = addCanvas();
  const stage = new Stage(design);
  const sharpness = new Sharpness(finest);
  const renderer = new WebGLRenderer();
  await Promise.all([
    renderer.init({
      canvas,
      resolution: sharpness.now,
      autoDensity: true,
      background: '#1b0b35',
      // What PixiJS would fetch only now is imported above.
      skipExtensionImports: true,
      // Fingers are ours: PixiJS would look a second time for what lies below each of them.
      eventFeatures: { move: false, globalMove: false, click: false, wheel: false },
    }),
    loadFonts(log),
  ]);

  surviveLoss(canvas, renderer);
  forgetDrawn(renderer);

  const stored = new OneWriter(() => localStorage);
  renewOldPage(stored);
  const chance = new Changeable(seeded(Date.now()), systemClock);
  const engine = new Engine({
    random: chance.random,
    clock: chance.clock,
    storage: new PageStorage(() => stored, log),
    log,
    stage,
    files: new Files(new FetchSource(), log),
    sound: new PageSound(log),
  });
  const view: View = { renderer, drawing: new Signal() };
  const frames = new Frames();

  // Before any screen hears of the new size. Below one pixel to one, letters would blur.
  stage.resized.on(lettering, () => {
    lettering.sharpness = Math.max(1, sharpness.now * stage.scale);
  });
  const fitWindow = (): void => {
    stage.fit(window.innerWidth, window.innerHeight);
    placeCanvas(canvas, stage);
    renderer.resize(stage.column.width, stage.column.height, sharpness.now);
  };
  window.addEventListener('resize', fitWindow);
  fitWindow();
  hearTouches(canvas, stage, engine.touches);

  const game = make(engine, view);
  // Only what is played is judged: while files come in, every device is late.
  let isPlayable = false;
  let isSeen = false;
  const draw = (): void => {
    engine.between.show(frames.way, () => {
      view.drawing.send(frames.way);
      renderer.render(stage.root);
    });
    // What a page covers is back the moment that it closes.
    keepOnCard(
      stage.root.children.filter(({ renderable }) => !renderable),
      renderer,
    );
    relieveCard(renderer.gc.now);
    // Until then all that comes is for the first screen.
    if (isPlayable) packUnseen(renderer.gc.now);
    if (isSeen || stage.root.getLocalBounds().width === 0) return;
    isSeen = true;
    takeBackSorry();
    tellFrames();
  };
  engine.timers.every(renderer, 5_000, forgetTexts);
  const clock = runFrames(engine, frames, draw, (ms) => {
    if (isPlayable && sharpness.tooFine(ms)) fitWindow();
  });
  watchPage(engine, clock);
  const ready = game.start();
  if (DRIVE) installDrive({ engine, game, chance, clock, draw, ready });
  try {
    await ready;
  } catch (error) {
    log.error('The game could not start', error);
    // The first frame takes back what was said before it. It may still come, with the loading screen.
    isSeen = true;
    saySorry();
    return;
  }
  isPlayable = true;
  performance.mark('playable');
  void loadLaterLetters(log);
  forgetTries();
  tellGame(engine, game);
}
