// Serves a web build: each page address gives the app, which reads the address itself.
import { existsSync, statSync } from 'node:fs';
import { readFile } from 'node:fs/promises';
import { createServer, type Server } from 'node:http';
import { extname, join, normalize } from 'node:path';
import { promisify } from 'node:util';
import { gzip } from 'node:zlib';
import { findListenHost } from './listenHost.ts';
import { makeWebHeaders } from './webHeaders.ts';

const TYPES: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json',
  '.map': 'application/json',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.svg': 'image/svg+xml',
  '.ico': 'image/x-icon',
  '.ttf': 'font/ttf',
  '.woff2': 'font/woff2',
};
const COMPRESSED = new Set(['.html', '.js', '.css', '.json', '.map', '.svg', '.ttf']);
const compress = promisify(gzip);

// The demo back end has no certificate.
const HEADERS = makeWebHeaders('http://localhost:*');

function findFile(folder: string, address: string): string {
  try {
    const path = join(folder, normalize(decodeURIComponent(new URL(address, 'http://x').pathname)));
    if (path.startsWith(folder) && existsSync(path) && statSync(path).isFile()) return path;
  } catch {
    // A malformed address is no file.
  }
  return join(folder, 'index.html');
}

/** Journeys load the same megabytes hundreds of times, so they are compressed once. */
function createReader() {
  const ready = new Map<string, Promise<Buffer>>();
  return (file: string, isCompressed: boolean): Promise<Buffer> => {
    if (!isCompressed) return readFile(file);
    const key = `${file} ${statSync(file).mtimeMs}`;
    const known = ready.get(key) ?? readFile(file).then((content) => compress(content));
    ready.set(key, known);
    known.catch(() => ready.delete(key));
    return known;
  };
}

export function serveWeb(folder: string, port: number): Promise<Server> {
  const read = createReader();
  const server = createServer(async (request, response) => {
    const file = findFile(folder, request.url ?? '/');
    const ending = extname(file);
    // Names of built files change with their content.
    const isBuilt = file.includes('_expo') || file.includes('assets');
    const isCompressed =
      COMPRESSED.has(ending) && /\bgzip\b/.test(request.headers['accept-encoding'] ?? '');
    try {
      const content = await read(file, isCompressed);
      response.writeHead(200, {
        ...HEADERS,
        'Content-Type': TYPES[ending] ?? 'application/octet-stream',
        'Content-Length': content.length,
        'Cache-Control': isBuilt ? 'max-age=31536000, immutable' : 'no-cache',
        ...(isCompressed ? { 'Content-Encoding': 'gzip' } : {}),
      });
      response.end(request.method === 'HEAD' ? undefined : content);
    } catch (error) {
      // A new build takes the place of this one at the moment.
      console.error(`${file} could not be read:`, error);
      response.writeHead(503).end();
    }
  });
  return new Promise((resolve, reject) => {
    server.once('error', reject);
    server.listen(port, findListenHost(), () => resolve(server));
  });
}
