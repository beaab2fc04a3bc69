import './headless/pixi';
import { updateRenderGroupTransforms } from 'pixi.js';
import { Drive } from './drive';
import { Engine } from './engine';
import type { FileSource } from './files/file-source';
import { Files } from './files/files';
import { EmptySource } from './headless/empty-source';
import { consoleLog, type Log } from './seams/log';
import { seeded } from './seams/random';
import { MemoryStorage } from './seams/storage';
import { SetClock } from './seams/wall-clock';
import { SilentSound } from './sound/silent-sound';
import { type Design, Stage } from './stage/stage';

export interface HeadlessOptions {
  readonly design: Design;
  readonly seed?: number;
  /** Milliseconds since 1970. */
  readonly now?: number;
  readonly storage?: MemoryStorage;
  /** Without one, all pictures are placeholders. */
  readonly source?: FileSource;
  readonly log?: Log;
}

/** An engine without a screen: time passes only when it is stepped. */
export class Headless extends Engine {
  declare readonly clock: SetClock;
  declare readonly storage: MemoryStorage;
  declare readonly sound: SilentSound;
  readonly drive: Drive;

  constructor({ design, seed = 1, now = Date.UTC(2026, 0, 5, 4), storage, source, log = consoleLog }: HeadlessOptions) {
    const seams = { random: seeded(seed), clock: new SetClock(now), storage: storage ?? new MemoryStorage(), log };
    const files = new Files(source ?? new EmptySource(), log);
    super({ ...seams, stage: new Stage(design), files, sound: new SilentSound() });
    this.drive = new Drive(this);
  }

  /** The wall clock moves with the steps. */
  override step(ms?: number): void {
    super.step(ms);
    this.clock.pass(this.lastMs);
    // PixiJS notes what has moved until the next drawing. Here none comes, and the notes would grow for ever.
    if (this.steps % 60 === 0) updateRenderGroupTransforms(this.stage.root.renderGroup!, true);
  }
}
