/*
 * Runs four requests side by side on fake timers, with `ends` noting how each came out. They share
 * one silence timer in `receive`, so a byte for one keeps the others alive.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { receive } from './receive';

afterEach(() => {
  vi.useRealTimers();
});

/** The browser, with a byte every `apart` seconds from `after` seconds on, `count` in all. */
const line = (answers: Readonly<Record<string, readonly [after: number, apart: number, count: number]>>) =>
  vi.stubGlobal('fetch', async (address: string, { signal }: RequestInit) => {
    const [after, apart, count] = answers[address]!;
    const wait = (seconds: number): Promise<void> =>
      new Promise((done, failed) => {
        setTimeout(done, 1000 * seconds);
        // Rejects a pending answer or byte alike, as an aborted fetch does.
        signal!.addEventListener('abort', () => failed(new Error('cut')));
      });
    await wait(after);
    let sent = 0;
    const body = new ReadableStream({
      async pull(stream) {
        await wait(apart);
        if (sent++ < count) stream.enqueue(new Uint8Array(1));
        else stream.close();
      },
    });
    return new Response(body);
  });

it('waits for a slow line as long as anything comes, and not for one that is silent', async () => {
  vi.useFakeTimers();
  line({ slow: [9, 9, 5], waiting: [50, 1, 1], unanswered: [1e6, 0, 0], broken: [0, 1e6, 1] });
  const ends: Record<string, number | string> = {};
  const asked = ['slow', 'waiting', 'unanswered', 'broken'].map((address) =>
    receive(address, 'default').then(
      ({ length }) => (ends[address] = length),
      () => (ends[address] = 'failed'),
    ),
  );
  // `slow` got its bytes at 18 to 54 seconds and closed at 63: gaps of 9, below the 10 of silence.
  await vi.advanceTimersByTimeAsync(64_000);
  expect(ends).toEqual({ slow: 5, waiting: 1 });
  // Silence counts from 63, so the abort comes at 73, before the 76 reached here.
  await vi.advanceTimersByTimeAsync(12_000);
  await Promise.all(asked);
  expect(ends).toEqual({ slow: 5, waiting: 1, unanswered: 'failed', broken: 'failed' });
});
