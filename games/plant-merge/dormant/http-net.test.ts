/*
 * Checks the request queue with a fake transport that records each address, and the web transport
 * with a stubbed fetch. The first test covers order, retries, dropped answers and callbacks that
 * throw; the second covers encoding and error statuses.
 */
import { expect, it, vi } from 'vitest';
import { HttpNet, overWeb } from './http-net';

it('sends one request at a time, the newest first, and ends each in its callback', async () => {
  const sent: string[] = [];
  const answers: unknown[] = [];
  const errors: unknown[] = [];
  const net = new HttpNet({ note() {}, error: (text) => errors.push(text) }, async ({ url }) => {
    sent.push(url);
    if (url === 'lost') throw new Error('offline');
    return url === 'text' ? 'no JSON' : `{"ok":"${url}"}`;
  });
  const hear = (answer: unknown, url: string): void => {
    answers.push([url, answer]);
    if (url === 'text') throw new Error('careless');
  };
  // The queue is idle, so "first" goes out at once. The others pile up while it is awaited and are
  // then taken from the end.
  for (const url of ['first', 'last', 'lost', 'text']) net.request(url, hear, net);
  net.request('unheard', hear);
  await vi.waitFor(() => expect(answers.length).toBe(4));
  // "unheard" is sent but has no caller, so it is missing from the answers. "lost" throws each
  // time and uses up all six tries before "last" gets its turn.
  expect(sent).toEqual(['first', 'unheard', 'text', ...Array<string>(6).fill('lost'), 'last']);
  expect(answers).toEqual([
    ['first', { ok: 'first' }],
    ['text', undefined],
    ['lost', { errMsg: 'fail' }],
    ['last', { ok: 'last' }],
  ]);
  expect(errors).toEqual(['[requestData run err]']);
  // A queue that has run empty must start again on the next request.
  net.request('later', hear, net);
  await vi.waitFor(() => expect(answers.length).toBe(5));
});

it('sends every text of a record as it is, and takes no error page for an answer', async () => {
  const fetched = vi.fn(async (_url: string, _post?: { body: URLSearchParams }) => new Response('{}'));
  vi.stubGlobal('fetch', fetched);
  // Unencoded, the characters &, =, # and + would split or change these values in an address.
  const param = { openid: 'a&b=c#d', udata: '{"gold":"1 + 2"}' };
  const request = { url: 'https://play.test/x', param, callback: undefined, caller: undefined };
  await overWeb({ ...request, method: 'GET' });
  await overWeb({ ...request, method: 'POST' });
  const [[asked], [posted, post]] = fetched.mock.calls as [[string], [string, { body: URLSearchParams }]];
  expect(Object.fromEntries(new URL(asked).searchParams)).toEqual(param);
  expect([posted, Object.fromEntries(post.body)]).toEqual([request.url, param]);
  fetched.mockResolvedValue(new Response('{}', { status: 502 }));
  await expect(overWeb({ ...request, method: 'GET' })).rejects.toThrow('502');
});
