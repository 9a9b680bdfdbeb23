// Serves a web build: each page address gives the app, which reads the address itself.
import { createReadStream, existsSync, statSync } from 'node:fs';
import { createServer, type Server } from 'node:http';
import { extname, join, normalize } from 'node:path';
import { pipeline } from 'node:stream';
import { createGzip } from 'node:zlib';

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

function findFile(folder: string, address: string): string {
  try {
    const path = join(folder, normalize(decodeURIComponent(new URL(address, 'http://x').pathname)));
    if (path.startsWith(folder) && existsSync(path) && statSync(path).isFile()) return path;
  } catch {
    // A malformed address is no file.
  }
  return join(folder, 'index.html');
}

export function serveWeb(folder: string, port: number): Promise<Server> {
  const server = createServer((request, response) => {
    const file = findFile(folder, request.url ?? '/');
    const ending = extname(file);
    response.setHeader('Content-Type', TYPES[ending] ?? 'application/octet-stream');
    // Names of built files change with their content.
    const isBuilt = file.includes('_expo') || file.includes('assets');
    response.setHeader('Cache-Control', isBuilt ? 'max-age=31536000, immutable' : 'no-cache');
    const zips =
      COMPRESSED.has(ending) && /\bgzip\b/.test(request.headers['accept-encoding'] ?? '');
    if (zips) response.setHeader('Content-Encoding', 'gzip');
    const done = () => {};
    if (zips) pipeline(createReadStream(file), createGzip(), response, done);
    else pipeline(createReadStream(file), response, done);
  });
  return new Promise((resolve, reject) => {
    server.once('error', reject);
    server.listen(port, () => resolve(server));
  });
}
