const FIRST_PAUSE_MS = 200;
/** Lines often break for some seconds. Who waits longer than this wants to hear of it. */
const PATIENCE_MS = 12_000;

/** One lost request is no reason to fail: asks again, with growing pauses. */
export async function persist<T>(ask: (isAgain: boolean) => Promise<T>): Promise<T> {
  const end = performance.now() + PATIENCE_MS;
  for (let pause = FIRST_PAUSE_MS; ; pause *= 2) {
    try {
      return await ask(pause > FIRST_PAUSE_MS);
    } catch (error) {
      if (performance.now() > end) throw error;
      await new Promise((done) => setTimeout(done, pause));
    }
  }
}
