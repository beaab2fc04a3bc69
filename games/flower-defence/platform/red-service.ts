import type { ZkCommon } from './zk-common';

/** Longer than this nobody waits. */
const PATIENCE_MS = 2000;

type Values = Readonly<Record<string, string | number>>;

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

/** A service that hears of the play money. The box has none: without an https address nothing is ever sent. */
export class RedService {
  constructor(
    private readonly common: Pick<ZkCommon, 'config' | 'mpsdk' | 'settings'>,
    private readonly ask: Ask = askPage,
  ) {}

  get isThere(): boolean {
    return this.common.settings.serverURL.startsWith('https://');
  }

  /** All that the player has, in yuan. Nobody waits for an answer. */
  report(money: number, barrier: number): void {
    if (!this.isThere) return;
    void this.send(' ', { money: Math.round(100 * money) / 100, level: 1, barrier }).catch(() => {});
  }

  /** Asks for one of the seven amounts. */
  draw(cashId: number): Promise<string> {
    return this.send('redMoneyDraw.action', { cashId, channel: 'QQ' });
  }

  private send(action: string, values: Values): Promise<string> {
    if (!this.isThere) return Promise.reject(new Error('Nobody runs this service'));
    const { config, mpsdk, settings } = this.common;
    const all: Values = { openId: mpsdk.openid ?? '', ...values, gameId: config.gameid };
    const query = Object.entries(all).map(([name, value]) => `${name}=${encodeURIComponent(value)}`);
    return this.ask(`${settings.serverURL}${encodeURIComponent(action)}?${query.join('&')}`, PATIENCE_MS);
  }
}
