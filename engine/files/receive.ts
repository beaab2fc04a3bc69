import type { Progress } from './file-source';

/** What a file holds. A `Blob` would go through another process, and back for each look into it. */
export type Bytes = Uint8Array<ArrayBuffer>;

/** A line that brings nothing for so long is dead. */
const SILENCE_MS = 10_000;

/** Ends for each request that is on its way. */
const onWay = new Set<AbortController>();
let silence: ReturnType<typeof setTimeout> | undefined;

/**
 * Something has come, for whichever request: browsers let many of them wait for a few, so on a slow line one may get
 * its first byte after minutes.
 */
function heard(): void {
  clearTimeout(silence);
  if (onWay.size > 0) silence = setTimeout(() => onWay.forEach((request) => void request.abort()), SILENCE_MS);
}

/** Asks once for a file and brings it whole. It fails when nothing comes any more: no browser ends such a request. */
export async function receive(address: string, cache: RequestCache, progress?: Progress): Promise<Bytes> {
  const request = new AbortController();
  onWay.add(request);
  heard();
  try {
    const answer = await fetch(address, { cache, signal: request.signal });
    if (!answer.ok) throw new Error(`${address}: ${answer.status} ${answer.statusText}`);
    const parts: Bytes[] = [];
    // Not known where the server sends the file packed.
    const size = Number(answer.headers.get('content-length'));
    let received = 0;
    const reader = answer.body!.getReader();
    for (;;) {
      heard();
      const { done, value } = await reader.read();
      if (done) break;
      parts.push(value);
      received += value.length;
      if (received <= size) progress?.(received / size);
    }
    const whole = new Uint8Array(received);
    let at = 0;
    for (const part of parts) {
      whole.set(part, at);
      at += part.length;
    }
    return whole;
  } finally {
    onWay.delete(request);
    heard();
  }
}
