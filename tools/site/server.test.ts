/*
 * Starts the real server on its own source folder and asks it over HTTP, so the expected answers
 * depend on which files lie in `tools/site`.
 */
import { request } from 'node:http';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { type SiteServer, serveFolder } from './server';

let server: SiteServer;
beforeAll(async () => {
  server = await serveFolder('tools/site');
});
afterAll(() => server.close());

/** The plain path, which `fetch` would tidy up first. */
const statusOf = (path: string): Promise<number | undefined> =>
  new Promise((done, failed) => {
    const { hostname, port } = new URL(server.address);
    request({ hostname, port, path }, (reply) => done(reply.resume().statusCode))
      .on('error', failed)
      .end();
  });

// Both ways up end at `/run.js`, which this folder lacks; the last address can't be decoded.
test.each([
  ['/server.ts', 200],
  ['/server.ts?v=1', 200],
  ['/stand-in/page.ts', 200],
  ['/stand-in', 404],
  ['/none.js', 404],
  ['/../run.js', 404],
  ['/..%2frun.js', 404],
  ['/%E0%A4%A', 404],
])('answers %s with %i', async (path, status) => {
  expect(await statusOf(path)).toBe(status);
});

test('takes the next port when one is in use', async () => {
  const port = Number(new URL(server.address).port);
  const next = await serveFolder('tools/site', port);
  // Not exactly one more, since that port may be taken too and the server counts on.
  expect(Number(new URL(next.address).port)).toBeGreaterThan(port);
  next.close();
});
