// React's compiler leaves a component or hook that it can't compile as it is, without a word, and all
// below it is then drawn anew each time. This names them, save those that say 'use no memo'.
import { createHash } from 'node:crypto';
import { existsSync, globSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { isMainThread, parentPort, Worker, workerData } from 'node:worker_threads';
import { findSkipped } from './findSkipped.ts';

/** Other files hold neither a component nor a hook. */
const WORTH_COMPILING = /\buse[A-Z]|<\/|\/>/;
/** A thread takes about as long to start as to compile so many. */
const LEAST_SHARE = 50;
/** Marks of the files that were found good: to compile them all takes many times as long. */
const CACHE = '.cache/compiled.json';
/** What else the outcome depends on. */
const DECIDING = ['package-lock.json', 'babel.config.js', 'scripts/findSkipped.ts'];

interface Source {
  file: string;
  code: string;
  mark: string;
}

interface Outcome {
  mark: string;
  skipped: string[];
}

function listSources(): Source[] {
  const base = createHash('sha1');
  for (const file of DECIDING) base.update(readFileSync(file));
  return globSync('src/**/*.{ts,tsx}')
    .filter((file) => !file.includes('.test.'))
    .map((file) => ({ file, code: readFileSync(file, 'utf8') }))
    .filter(({ code }) => WORTH_COMPILING.test(code))
    .map((source) => ({ ...source, mark: base.copy().update(source.code).digest('base64') }));
}

const compile = (share: Source[]): Outcome[] =>
  share.map(({ file, code, mark }) => ({ mark, skipped: findSkipped(file, code) }));

const compileInThread = (share: Source[]) =>
  new Promise<Outcome[]>((resolve, reject) => {
    const worker = new Worker(new URL(import.meta.url), { workerData: share });
    worker.once('message', resolve).once('error', reject);
  });

async function check(): Promise<void> {
  const sources = listSources();
  const good = new Set<string>(existsSync(CACHE) ? JSON.parse(readFileSync(CACHE, 'utf8')) : []);
  const unknown = sources.filter(({ mark }) => !good.has(mark));
  const count = Math.min(availableParallelism(), Math.ceil(unknown.length / LEAST_SHARE));
  const shares = Array.from({ length: count }, (_, share) =>
    unknown.filter((_source, index) => index % count === share),
  );
  const outcomes = (await Promise.all(shares.map(compileInThread))).flat();

  const bad = new Set(outcomes.filter(({ skipped }) => skipped.length > 0).map(({ mark }) => mark));
  const marks = sources.map(({ mark }) => mark).filter((mark) => !bad.has(mark));
  mkdirSync('.cache', { recursive: true });
  writeFileSync(CACHE, JSON.stringify(marks));

  for (const line of outcomes.flatMap(({ skipped }) => skipped).sort()) console.error(line);
  if (bad.size > 0) {
    console.error("React's compiler skips these. Rewrite them, or say 'use no memo' and why.");
    process.exitCode = 1;
  } else console.log(`React Compiler: ${sources.length} files, nothing left out`);
}

if (isMainThread) await check();
else parentPort?.postMessage(compile(workerData));
