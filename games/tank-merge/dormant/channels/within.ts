import type { Timers } from '#engine/time/timers';

/** A call that takes longer than this has failed. */
export async function within<T>(timers: Pick<Timers, 'after' | 'clear'>, ms: number, work: Promise<T>): Promise<T> {
  const waiting = {};
  const late = new Promise<never>((_, fail) => {
    timers.after(waiting, ms, () => fail(new Error('timeout')));
  });
  try {
    return await Promise.race([work, late]);
  } finally {
    timers.clear(waiting);
  }
}
