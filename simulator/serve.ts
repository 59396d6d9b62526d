import { createReadStream, statSync } from 'node:fs';
import { readFile } from 'node:fs/promises';
import { createServer } from 'node:http';
import type { IncomingMessage, Server, ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { extname, join, normalize } from 'node:path';
import { promisify } from 'node:util';
import { gzip } from 'node:zlib';

import { simulate } from './index';

const TYPES: Record<string, string> = {
  '.css': 'text/css; charset=utf-8',
  '.html': 'text/html; charset=utf-8',
  '.ico': 'image/x-icon',
  '.jpg': 'image/jpeg',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.woff2': 'font/woff2',
};

/** File types worth compressing. Pictures already are. */
const PACKABLE = new Set(['.css', '.html', '.js', '.json', '.svg', '.ttf']);

/** The bundler puts a hash of the content into these names, so they can be cached forever. */
const HASH_IN_NAME = /[.-][\da-f]{32}\./;

const isFile = (file: string) => statSync(file, { throwIfNoEntry: false })?.isFile() ?? false;

const packed = new Map<string, Promise<Buffer>>();

/** Compressed at the first request and then cached, since an export never changes. */
function pack(file: string): Promise<Buffer> {
  const known = packed.get(file) ?? readFile(file).then(content => promisify(gzip)(content));
  packed.set(file, known);
  return known;
}

/** Sends a file of the exported app. Addresses without a file get the app's page. */
async function sendFile(
  folder: string,
  request: IncomingMessage,
  response: ServerResponse,
): Promise<void> {
  const path = new URL(request.url ?? '/', 'http://app').pathname;
  const asked = join(folder, normalize(path));
  const file = isFile(asked) ? asked : join(folder, 'index.html');
  if (!isFile(file)) {
    response.writeHead(404).end();
    return;
  }
  const type = extname(file);
  response.setHeader('Content-Type', TYPES[type] ?? 'application/octet-stream');
  response.setHeader(
    'Cache-Control',
    HASH_IN_NAME.test(file) ? 'public, max-age=31536000, immutable' : 'no-cache',
  );
  response.setHeader('Vary', 'Accept-Encoding');
  if (PACKABLE.has(type) && /\bgzip\b/.test(String(request.headers['accept-encoding']))) {
    const content = await pack(file);
    response.setHeader('Content-Encoding', 'gzip');
    response.end(content);
  } else {
    createReadStream(file).pipe(response);
  }
}

export interface ServedApp {
  address: string;
  close: () => void;
}

/** Serves an exported app together with the simulator, on a free port. */
export async function serveApp(folder: string): Promise<ServedApp> {
  const server: Server = createServer((request, response) =>
    simulate(request, response, () => void sendFile(folder, request, response)),
  );
  await new Promise<void>(resolve => server.listen(0, '127.0.0.1', resolve));
  return {
    address: `http://127.0.0.1:${(server.address() as AddressInfo).port}`,
    close: () => {
      server.closeAllConnections();
      server.close();
    },
  };
}
