const FIRST_PAUSE_MS = 200;
const LONGEST_PAUSE_MS = 24_000;
/** Lines often break for some seconds. Who waits longer than this wants to hear of it. */
const PATIENCE_MS = 12_000;

/** One lost request is no reason to fail: asks again with growing pauses, as long as it has patience. */
export async function persist<T>(ask: (isAgain: boolean) => Promise<T>, patience = PATIENCE_MS): Promise<T> {
  const end = performance.now() + patience;
  for (let pause = FIRST_PAUSE_MS; ; pause = Math.min(2 * pause, LONGEST_PAUSE_MS)) {
    try {
      return await ask(pause > FIRST_PAUSE_MS);
    } catch (error) {
      if (performance.now() > end) throw error;
      await new Promise((done) => setTimeout(done, pause));
    }
  }
}
