// What browsers load before the first page: the scripts that index.html names, and the root component,
// which the first of them asks for.
import { readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { brotliCompressSync } from 'node:zlib';
import { BROTLI } from './serveWeb.ts';

/** In kB, compressed. More of it keeps viewers on slow lines waiting: `latePages` of src/shared/pages. */
const LIMIT = 450;

const ROOT = /\[("[^"\]]*\/App-[0-9a-f]+\.js"[^\]]*)\]/;
const listSources = (html: string) =>
  [...html.matchAll(/<script src="([^"]+)"/g)].flatMap(([, source]) => source ?? []);

const measure = (folder: string, address: string) =>
  brotliCompressSync(readFileSync(join(folder, address)), BROTLI).length / 1000;

/**
 * Lets browsers ask for the root component at once, beside the script that needs it, and gives the
 * size of the first load in kB.
 */
export function prepareFirstLoad(folder: string): number {
  const page = join(folder, 'index.html');
  const html = readFileSync(page, 'utf8');
  const sources = listSources(html);
  const found = sources
    .map((source) => ROOT.exec(readFileSync(join(folder, source), 'utf8')))
    .find(Boolean);
  if (!found) throw new Error(`No script of ${folder} names the root component`);
  const later: string[] = JSON.parse(`[${found[1]}]`);
  const links = later.map((address) => `<link rel="preload" as="script" href="${address}">`);
  writeFileSync(page, html.replace('</head>', `${links.join('')}</head>`));
  return [...sources, ...later].reduce((sum, address) => sum + measure(folder, address), 0);
}

export function checkFirstLoad(size: number): void {
  const told = `First load: ${Math.round(size)} kB of scripts, at most ${LIMIT}`;
  if (size >= LIMIT) throw new Error(told);
  console.log(told);
}
