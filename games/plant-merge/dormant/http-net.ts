import type { Log } from '#engine/seams/log';

type Data = Readonly<Record<string, string>>;

export interface RequestData {
  readonly url: string;
  readonly method: 'GET' | 'POST';
  readonly param: Data;
  readonly callback: ((answer: unknown, url: string) => void) | undefined;
  readonly caller: object | undefined;
}

/** Gives the text of the answer, or throws. */
export type Transport = (request: RequestData) => Promise<string>;

const TRIES = 6;

/** The page's own transport. The record goes out as a form: in the address, or as the body of a post. */
export async function overWeb({ method, param, url }: RequestData): Promise<string> {
  const form = new URLSearchParams(param);
  const answer = await (method === 'GET' ? fetch(`${url}?${form}`) : fetch(url, { method, body: form }));
  if (!answer.ok) throw new Error(`${answer.status}`);
  return answer.text();
}

function parse(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}

/**
 * Requests to the game server, one at a time, the newest first. Each ends in its callback, answered or not. Without a
 * caller the answer is dropped.
 */
export class HttpNet {
  private readonly requests: RequestData[] = [];
  private busy = false;

  constructor(
    private readonly log: Log,
    public transport: Transport = overWeb,
  ) {}

  request(
    url: string,
    callback?: RequestData['callback'],
    caller?: object,
    param: Data = {},
    method: RequestData['method'] = 'GET',
  ): void {
    this.requests.push({ url, method, param, callback, caller });
    if (!this.busy) void this.work();
  }

  private async work(): Promise<void> {
    this.busy = true;
    for (let request = this.requests.pop(); request; request = this.requests.pop()) {
      this.run(request, await this.send(request));
    }
    this.busy = false;
  }

  private async send(request: RequestData): Promise<unknown> {
    for (let tries = 0; tries < TRIES; tries++) {
      try {
        return parse(await this.transport(request));
      } catch (error) {
        this.log.note(`[http error]:${request.url} ${error}`);
      }
    }
    return { errMsg: 'fail' };
  }

  private run({ callback, caller, url }: RequestData, answer: unknown): void {
    try {
      if (caller) callback?.call(caller, answer, url);
    } catch (error) {
      this.log.error('[requestData run err]', error);
    }
  }
}
