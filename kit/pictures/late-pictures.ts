import type { Engine } from '#engine/engine';

const AGAIN_AFTER_MS = 3000;
const LONGEST_MS = 24_000;

/**
 * Pictures that nobody waits for at the start. They come one file after the other, what the player meets first first;
 * what fails is asked for again until it is there. A `Picture` shown too early fills in by itself.
 */
export class LatePictures {
  /** What a screen waits for goes ahead of all others. */
  private urgent: Promise<unknown> = Promise.resolve();

  constructor(private readonly engine: Pick<Engine, 'files' | 'timers'>) {}

  async load(files: readonly string[]): Promise<void> {
    this.engine.files.expect(files);
    await this.untilThere(files, async (missing) => {
      const failed: string[] = [];
      for (const file of missing) {
        await this.urgent;
        failed.push(...(await this.engine.files.load([file])).missing);
      }
      return failed;
    });
  }

  /** Brings what a screen shows, now. */
  async need(files: readonly string[]): Promise<void> {
    this.engine.files.expect(files);
    await this.untilThere(files, async (missing) => {
      const loading = this.engine.files.load(missing);
      this.urgent = Promise.all([this.urgent, loading]);
      return (await loading).missing;
    });
  }

  private async untilThere(
    files: readonly string[],
    load: (files: readonly string[]) => Promise<readonly string[]>,
  ): Promise<void> {
    let missing = await load(files);
    for (let pause = AGAIN_AFTER_MS; missing.length > 0; pause = Math.min(2 * pause, LONGEST_MS)) {
      await new Promise<void>((done) => this.engine.timers.after(this, pause, done));
      missing = await load(missing);
    }
  }
}
