import type { Engine } from '#engine/engine';

const AGAIN_AFTER_MS = 3000;
const LONGEST_MS = 24_000;

/**
 * Pictures that the start doesn't wait for. They come one file after the other, what the player meets first first;
 * what gets lost is asked for again until it is there. A `Picture` or figure shown too early fills in by itself.
 */
export class LatePictures {
  /** Still to come, soonest first. */
  private queue: string[] = [];
  private lost: string[] = [];
  private isBringing = false;
  /** What a screen waits for goes ahead of all others. */
  private urgent: Promise<unknown> = Promise.resolve();

  constructor(private readonly engine: Pick<Engine, 'files' | 'timers'>) {}

  /** Resolves when all of them are there. */
  load(paths: readonly string[]): Promise<void> {
    const { files } = this.engine;
    files.expect(paths);
    const known = [...this.queue, ...this.lost];
    this.queue.push(...paths.filter((path) => !files.isLoaded(path) && !known.includes(path)));
    void this.bring();
    return this.arrival(paths);
  }

  /** The same for what a screen shows: it comes now. */
  need(paths: readonly string[]): Promise<void> {
    const { files } = this.engine;
    files.expect(paths);
    if (!paths.every((path) => files.isLoaded(path))) this.urgent = Promise.all([this.urgent, files.load(paths)]);
    return this.load(paths);
  }

  private async bring(): Promise<void> {
    if (this.isBringing) return;
    this.isBringing = true;
    const { files, timers } = this.engine;
    for (let pause = AGAIN_AFTER_MS; this.queue.length + this.lost.length > 0; ) {
      await this.urgent;
      const path = this.queue.shift();
      if (path !== undefined) {
        this.lost.push(...(await files.load([path])).missing);
      } else {
        await new Promise<void>((done) => timers.after(this, pause, done));
        pause = Math.min(2 * pause, LONGEST_MS);
        this.queue.push(...this.lost.splice(0));
      }
    }
    this.isBringing = false;
  }

  private arrival(paths: readonly string[]): Promise<void> {
    const { files } = this.engine;
    return new Promise((done) => {
      const look = (): void => {
        if (!paths.every((path) => files.isLoaded(path))) return;
        files.arrived.off(look);
        done();
      };
      files.arrived.on(look, look);
      look();
    });
  }
}
