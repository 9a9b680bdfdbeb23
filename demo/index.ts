/*
 * Reads the settings from the environment, checks them and runs the server in a worker thread with
 * a capped young memory. The settings go over once, as `workerData`; after that the only message
 * sent is 'stop'. The process ends when the worker does and takes over its exit code.
 */
import { Worker } from 'node:worker_threads';
import '../scripts/endWithParent.ts';
import { findListenHost } from '../scripts/listenHost.ts';
import { isSize } from './control/reset.ts';
import type { ServeOptions } from './serve.ts';

const DEFAULT_PORT = 8787;
/** Answers are large and short-lived. Left alone, the space for them grows by a hundred megabytes. */
const YOUNG_MEMORY_MB = 24;

const { PORT, DEMO_SIZE, DEMO_SEED, DEMO_ZONE } = process.env;
const size = DEMO_SIZE || 'default';
// `stop` never returns, so below this line `size` has the narrowed type that `options` needs.
if (!isSize(size)) stop('DEMO_SIZE must be tiny, default or large');

const options: ServeOptions = {
  port: readWhole('PORT', PORT, DEFAULT_PORT, 65_535),
  host: findListenHost(),
  size,
  seed: readWhole('DEMO_SEED', DEMO_SEED, 1, Number.MAX_SAFE_INTEGER),
  zone: readZone(DEMO_ZONE || 'Europe/Bratislava'),
};
const worker = new Worker(new URL('./serve.ts', import.meta.url), {
  workerData: options,
  resourceLimits: { maxYoungGenerationSizeMb: YOUNG_MEMORY_MB },
});
worker.on('error', (error) => console.error(error));
// Whoever runs this program beside something else wants both to end together.
worker.on('exit', (code) => process.exit(code));
for (const signal of ['SIGTERM', 'SIGINT'] as const)
  process.once(signal, () => worker.postMessage('stop'));

function readWhole(name: string, text: string | undefined, usual: number, most: number): number {
  // An empty text has to be caught here, since Number('') is 0 and would pass the check below.
  if (!text) return usual;
  const value = Number(text);
  if (!Number.isInteger(value) || value < 0 || value > most)
    stop(`${name} must be a whole number up to ${most}`);
  return value;
}

function readZone(zone: string): string {
  try {
    // The constructor throws for a zone it doesn't know, which is the whole check.
    return new Intl.DateTimeFormat('en', { timeZone: zone }).resolvedOptions().timeZone;
  } catch {
    return stop(`DEMO_ZONE must be a time zone such as "Europe/Bratislava", not "${zone}"`);
  }
}

function stop(reason: string): never {
  console.error(reason);
  process.exit(1);
}
