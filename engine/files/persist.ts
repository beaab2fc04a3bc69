const TRIES = 4;
const APART_MS = 200;

/** One lost request is no reason to fail: asks three more times. */
export async function persist<T>(ask: () => Promise<T>): Promise<T> {
  for (let left = TRIES - 1; ; left--) {
    try {
      return await ask();
    } catch (error) {
      if (left === 0) throw error;
      await new Promise((done) => setTimeout(done, APART_MS));
    }
  }
}
