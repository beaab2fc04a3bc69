import type { Log } from '#engine/seams/log';

/** Brings the text behind an address, or sends one there. */
export type Ask = (address: string, patience: number, body?: string) => Promise<string>;

export async function askPage(address: string, patience: number, body?: string): Promise<string> {
  const abort = new AbortController();
  const timer = setTimeout(() => abort.abort(), patience);
  try {
    const options = body === undefined ? {} : { method: 'POST', body };
    const answer = await fetch(address, { signal: abort.signal, ...options });
    if (!answer.ok) throw new Error(`${answer.status}`);
    return await answer.text();
  } finally {
    clearTimeout(timer);
  }
}

export const isSecure = (address: string): boolean => address.startsWith('https://');

/** Escapes values, so none is read as another parameter. */
export function withValues(address: string, values: Readonly<Record<string, string | number | null>>): string {
  const query = Object.entries(values).map(([name, value]) => `${name}=${encodeURIComponent(`${value}`)}`);
  return `${address}?${query.join('&')}`;
}

/** Asks only over https. The log learns codes and lengths: addresses hold ids, and texts hold saves. */
export function discreet(ask: Ask, log: Log): Ask {
  return async (address, patience, body) => {
    if (!isSecure(address)) throw new Error('There is no such service');
    const service = address.replace(/\?.*/, '').split('/').at(-1);
    try {
      const answer = await ask(address, patience, body);
      log.note(`${service}: ${body?.length ?? 0} characters sent, ${answer.length} received`);
      return answer;
    } catch (error) {
      const { message } = error as Error;
      log.note(`${service}: ${/^\d+$/.test(message) ? message : 'no answer'}`);
      throw error;
    }
  };
}
