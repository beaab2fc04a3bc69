import { BitmapFontManager, CanvasPool, CanvasTextMetrics, type Renderer, TexturePool, WebGLRenderer } from 'pixi.js';
import 'pixi.js/browser';
import { lettering } from '../controls/label';
import { Engine } from '../engine';
import { FetchSource } from '../files/fetch-source';
import { Files } from '../files/files';
import { packUnseen, relieveCard } from '../files/packed-picture';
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
import { tellFrames } from './frames';
import { OneWriter, renewOldPage } from './one-writer';
import { Sharpness } from './sharpness';
import { saySorry, takeBackSorry } from './sorry';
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
  /** Bytes of pictures that stay on the graphics card while a page covers the scene, which then is back at once. */
  readonly kept?: number;
  /** Pixels of the canvas to one of the page at most, where a game's pictures leave too little memory for the usual 3. */
  readonly finest?: number;
  make(engine: Engine, view: View): Game;
}

/** Runs a game in its page: canvas, real time, fingers, and everything that a browser does to a page. */
export async function startGame(page: GamePage): Promise<void> {
  try {
    await run(page);
  } catch (error) {
    consoleLog.error('The game could not start', error);
    saySorry();
  }
}

async function run({ design, kept, finest, make }: GamePage): Promise<void> {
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
  // PixiJS would remember the words of every text that it has ever drawn. Its own cleaning takes them along.
  renderer.gc.addCollection(renderer.canvasText, '_activeTextures', 'hash');
  // Its lists of what has been drawn keep a place for all that is destroyed, up to ten thousand each.
  // biome-ignore lint/complexity/useLiteralKeys: the lists are private
  for (const { context, hash } of renderer.gc['_managedResourceHashes'])
    renderer.gc.addCollection(context, hash, 'hash');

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
    const isCovered = stage.root.children.some(({ renderable }) => !renderable);
    relieveCard(renderer.gc.now, isCovered ? kept : undefined);
    // Until then all that comes is for the first screen.
    if (isPlayable) packUnseen(renderer.gc.now);
    if (isSeen || stage.root.getLocalBounds().width === 0) return;
    isSeen = true;
    takeBackSorry();
    tellFrames();
  };
  CanvasPool.getOptimalSize = TexturePool.getOptimalSize = closeSize;
  // PixiJS keeps the canvases and textures of texts that are gone.
  engine.timers.every(renderer, 5_000, () => {
    TexturePool.clear();
    // Each text that is shown holds on to the canvas that it came from: only one without a size is light.
    // biome-ignore lint/complexity/useLiteralKeys: the canvases are private
    for (const spare of CanvasPool['_buckets'].values()) for (const { canvas } of spare) canvas.width = 0;
    CanvasPool.clear();
    // It remembers the measures of a thousand texts too, most of them under styles that are gone.
    BitmapFontManager.measureCache.clear();
    // biome-ignore lint/complexity/useLiteralKeys: the measures are private
    CanvasTextMetrics['_measurementCache'].clear();
  });
  const clock = runFrames(engine, frames, draw, (ms) => {
    if (isPlayable && sharpness.tooFine(ms)) fitWindow();
  });
  watchPage(engine, clock);
  const ready = game.start();
  if (DRIVE) installDrive({ engine, game, chance, clock, draw, ready });
  await ready;
  isPlayable = true;
  performance.mark('playable');
  void loadLaterLetters(log);
  forgetTries();
  tellGame(engine, game);
}

/** PixiJS would round the sides of texts up to powers of two: nearly half of what they take would be empty. */
function closeSize(width: number, height: number, resolution = 1): { width: number; height: number } {
  const rounded = (side: number): number => 32 * Math.ceil((side * resolution - 1e-6) / 32);
  return { width: rounded(width), height: rounded(height) };
}

/** Real time stands still while the page is hidden, and while a driver holds it. */
export interface RealTime {
  pause(by: 'page' | 'driver'): void;
  resume(by: 'page' | 'driver'): void;
}

function runFrames(engine: Engine, frames: Frames, draw: () => void, took: (ms: number) => void): RealTime {
  let asked = 0;
  let last = 0;
  const pausedBy = new Set<string>();
  const frame = (now: number): void => {
    asked = requestAnimationFrame(frame);
    const steps = last ? frames.take((now - last) * engine.pace) : 1;
    if (last) took(now - last);
    last = now;
    engine.frameSteps = steps;
    for (let i = 0; i < steps; i++) engine.step();
    engine.frameSteps = 1;
    draw();
  };
  const clock: RealTime = {
    pause(by) {
      pausedBy.add(by);
      cancelAnimationFrame(asked);
    },
    resume(by) {
      pausedBy.delete(by);
      if (pausedBy.size > 0) return;
      cancelAnimationFrame(asked);
      frames.skip();
      last = 0;
      asked = requestAnimationFrame(frame);
    },
  };
  clock.resume('page');
  return clock;
}
