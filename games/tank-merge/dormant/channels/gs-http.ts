import type { Engine } from '#engine/engine';
import { within } from './within';

export interface GSRequest {
  readonly url: string;
  /** Sent as a form, or in the address. */
  readonly values: Readonly<Record<string, string>>;
  readonly method: 'GET' | 'POST';
}

/** Gives the text of the answer, or throws. */
export type Transport = (request: GSRequest) => Promise<string>;

const LIMIT_MS = 10_000;

export const overWeb: Transport = async ({ method, url, values }) => {
  const form = new URLSearchParams(values);
  const isGet = method === 'GET';
  const answer = await fetch(isGet && form.toString() ? `${url}?${form}` : url, isGet ? {} : { method, body: form });
  if (!answer.ok) throw new Error(`${answer.status}`);
  return answer.text();
};

/** Requests to the game's servers: one at a time, in their order. One that takes too long has failed. */
export class GSHttp {
  /** From the login at the game's server. */
  uid = '';
  token = '';
  private last: Promise<unknown> = Promise.resolve();

  constructor(
    private readonly engine: Pick<Engine, 'log' | 'timers'>,
    private readonly transport: Transport = overWeb,
  ) {}

  Send(url: string, values: GSRequest['values'], method: GSRequest['method'] = 'POST'): Promise<string> {
    const sent = this.last.then(() => this.ask({ url, values, method }));
    this.last = sent.catch(() => {});
    return sent;
  }

  private async ask(request: GSRequest): Promise<string> {
    const { log, timers } = this.engine;
    log.note('====> 发送指令 ====>');
    try {
      return await within(timers, LIMIT_MS, this.transport(request));
    } catch (error) {
      log.note(`!!!!! 发送错误: ${error}`);
      throw error;
    }
  }
}
