// Serves a web build: each page address gives the app, which reads the address itself.
import { existsSync, statSync } from 'node:fs';
import { readFile } from 'node:fs/promises';
import { createServer, type Server } from 'node:http';
import { extname, join, normalize } from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress, constants, gzip } from 'node:zlib';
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

/** The highest quality saves another tenth, and takes seconds. */
export const BROTLI = { params: { [constants.BROTLI_PARAM_QUALITY]: 9 } };

const compressBrotli = promisify(brotliCompress);
const ENCODERS = {
  br: (content: Buffer) => compressBrotli(content, BROTLI),
  gzip: promisify(gzip),
};
type Encoding = keyof typeof ENCODERS;

/** The best that the browser takes. */
function chooseEncoding(ending: string, accepted = ''): Encoding | undefined {
  if (!COMPRESSED.has(ending)) return undefined;
  return (['br', 'gzip'] as const).find((name) => new RegExp(`\\b${name}\\b`).test(accepted));
}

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
  return (file: string, encoding?: Encoding): Promise<Buffer> => {
    if (!encoding) return readFile(file);
    const key = `${encoding} ${file} ${statSync(file).mtimeMs}`;
    const known = ready.get(key) ?? readFile(file).then(ENCODERS[encoding]);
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
    const encoding = chooseEncoding(ending, String(request.headers['accept-encoding'] ?? ''));
    try {
      const content = await read(file, encoding);
      response.writeHead(200, {
        ...HEADERS,
        'Content-Type': TYPES[ending] ?? 'application/octet-stream',
        'Content-Length': content.length,
        'Cache-Control': isBuilt ? 'max-age=31536000, immutable' : 'no-cache',
        ...(encoding ? { 'Content-Encoding': encoding } : {}),
        Vary: 'Accept-Encoding',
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
