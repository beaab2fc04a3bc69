import type { Engine } from '#engine/engine';

const AGAIN_AFTER_MS = 3000;

/**
 * Pictures that nobody waits for at the start. They come one file after the other, what the player meets first first;
 * what fails is asked for again until it is there. A `Picture` shown too early fills in by itself.
 */
export class LatePictures {
  constructor(private readonly engine: Pick<Engine, 'files' | 'timers'>) {}

  async load(files: readonly string[]): Promise<void> {
    let missing = files;
    for (let pause = AGAIN_AFTER_MS; missing.length > 0; pause *= 2) {
      const failed: string[] = [];
      for (const file of missing) failed.push(...(await this.engine.files.load([file])).missing);
      missing = failed;
      if (missing.length > 0) await new Promise<void>((done) => this.engine.timers.after(this, pause, done));
    }
  }

  /** What a screen shows, ahead of all that waits. */
  async need(files: readonly string[]): Promise<void> {
    await this.load(files);
  }
}
