const FIRST_PAUSE_MS = 200;
const LONGEST_PAUSE_MS = 24_000;
/** Lines often break for some seconds. */
const PATIENCE_MS = 10_000;

/** One lost request is no reason to fail: from then on it asks again with growing pauses, as long as it has patience. */
export async function persist<T>(ask: (isAgain: boolean) => Promise<T>, patience = PATIENCE_MS): Promise<T> {
  let end: number | undefined;
  for (let pause = FIRST_PAUSE_MS; ; pause = Math.min(1.5 * pause, LONGEST_PAUSE_MS)) {
    try {
      return await ask(pause > FIRST_PAUSE_MS);
    } catch (error) {
      end ??= performance.now() + patience;
      if (performance.now() > end) throw error;
      await new Promise((done) => setTimeout(done, pause));
    }
  }
}
