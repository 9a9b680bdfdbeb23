import { readFileSync } from 'node:fs';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { join } from 'node:path';

/** The engine alone, as the page of `serveBareEngine` offers it under the name `shaka`. */
export interface BareEngine {
  configure(settings: object): void;
  attach(video: HTMLVideoElement): Promise<void>;
  load(url: string, start?: number | null): Promise<void>;
  unload(): Promise<void>;
  destroy(): Promise<void>;
}

const ENGINE = join(
  process.cwd(),
  'node_modules/shaka-player/dist/shaka-player.compiled-es2021.js',
);

/**
 * Serves a page with a video element and the engine that the app has. On machines that draw by
 * themselves the size of the picture costs time, so it has to be that of the app's.
 */
export async function serveBareEngine(videoStyle: string) {
  const page = `<!doctype html><style>body { margin: 0; background: black } video { ${videoStyle} }</style>
<video></video><script src="/engine.js"></script>`;
  const server = createServer((request, response) => {
    const isEngine = request.url === '/engine.js';
    response.setHeader('Content-Type', isEngine ? 'text/javascript' : 'text/html');
    response.end(isEngine ? readFileSync(ENGINE) : page);
  });
  await new Promise<void>((resolve) => server.listen(0, resolve));
  return { server, url: `http://localhost:${(server.address() as AddressInfo).port}/` };
}
