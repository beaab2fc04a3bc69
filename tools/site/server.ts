import { createReadStream } from 'node:fs';
import { stat } from 'node:fs/promises';
import { createServer, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { extname, join, normalize } from 'node:path';
import { createGzip } from 'node:zlib';

const types: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json',
  '.txt': 'text/plain; charset=utf-8',
  '.svg': 'image/svg+xml',
  '.webp': 'image/webp',
  '.png': 'image/png',
  '.woff2': 'font/woff2',
  '.mp3': 'audio/mpeg',
};

/** Texts travel packed, as from every web server; pictures, sounds and fonts are packed already. */
const PACKED = /^text|json/;

export interface SiteServer {
  /** `http://localhost:8080/` */
  readonly address: string;
  close(): void;
}

/** Serves a folder to this machine, on the first free port from `port` on; 0 takes any. */
export async function serveFolder(folder: string, port = 0): Promise<SiteServer> {
  const server = createServer(async ({ url = '/', headers }, reply) => {
    const file = join(folder, pathOf(url));
    const found = await stat(file).catch(() => null);
    if (!found?.isFile()) {
      reply.writeHead(404).end();
      return;
    }
    const type = types[extname(file)] ?? 'application/octet-stream';
    // A build may follow at any time, but then such a file has another address.
    const isStamped = /\?v=|-[\da-f]{8}\.js$/.test(url);
    const head = { 'content-type': type, 'cache-control': isStamped ? 'max-age=31536000, immutable' : 'no-cache' };
    if (PACKED.test(type) && headers['accept-encoding']?.includes('gzip')) {
      reply.writeHead(200, { ...head, 'content-encoding': 'gzip' });
      createReadStream(file).pipe(createGzip()).pipe(reply);
    } else {
      reply.writeHead(200, { ...head, 'content-length': found.size });
      createReadStream(file).pipe(reply);
    }
  });
  await listen(server, port);
  return {
    address: `http://localhost:${(server.address() as AddressInfo).port}/`,
    close: () => server.close(),
  };
}

/** The file that an address asks for. It can't lead out of the folder. */
function pathOf(url: string): string {
  try {
    const path = normalize(decodeURIComponent(new URL(url, 'http://localhost').pathname));
    return path.endsWith('/') ? `${path}index.html` : path;
  } catch {
    // Not an address at all: no file has this name.
    return '/?';
  }
}

function listen(server: Server, port: number): Promise<void> {
  return new Promise((done, failed) => {
    server.once('listening', done);
    server.on('error', (error: NodeJS.ErrnoException) => {
      if (error.code === 'EADDRINUSE') server.listen(++port, 'localhost');
      else failed(error);
    });
    server.listen(port, 'localhost');
  });
}
