/*
 * Starts the demo back end as a separate process, once for each size of data, and times requests
 * to it over HTTP. The steps run in order at the top level: the first process only gives the
 * starting time and is killed before the second, which serves all the measurements. Requests go
 * out one after another, so the times show single answers and not behaviour under load.
 */
import { execFileSync, spawn } from 'node:child_process';
import { once } from 'node:events';
import { fileURLToPath } from 'node:url';
import { DAY } from './data/durations.ts';

/**
 * Prints how fast the demo back end is: the start with the default data; with the large data a page
 * of the guide, the whole live list, and the memory after as many pages as an hour's paging asks for.
 */

const ROUNDS = 200;
const PAGING_REQUESTS = 3_600;

async function start(size: string) {
  const begin = performance.now();
  const entry = fileURLToPath(new URL('./index.ts', import.meta.url));
  const program = spawn(process.execPath, [entry], {
    env: { ...process.env, PORT: '0', DEMO_SIZE: size },
    stdio: ['ignore', 'pipe', 'inherit'],
  });
  // The first output ends the timing and must hold the address after a colon and a space. The
  // colons inside an address have no space after them, so the pattern stops before it.
  const [line] = await once(program.stdout, 'data');
  const url = String(line)
    .trim()
    .replace(/^.*?: /, '');
  return { program, url, startMs: performance.now() - begin };
}

async function measure(address: (round: number) => string, rounds: number) {
  const times: number[] = [];
  let bytes = 0;
  for (let round = 0; round < rounds; round++) {
    const begin = performance.now();
    const response = await fetch(address(round));
    // Reading the whole body belongs to the time. The size kept is that of the last round.
    bytes = (await response.arrayBuffer()).byteLength;
    times.push(performance.now() - begin);
  }
  // Must be taken before the sorting, which loses the order of the rounds.
  const first = times[0] ?? 0;
  times.sort((one, other) => one - other);
  // With 200 rounds the median is index 99 of the sorted times and the 95 % mark index 189.
  const at = (part: number) => times[Math.floor((times.length - 1) * part)] ?? 0;
  return { first, median: at(0.5), slow: at(0.95), kilobytes: bytes / 1024 };
}

function report(
  name: string,
  { first, median, slow, kilobytes }: Awaited<ReturnType<typeof measure>>,
) {
  const figures = `median ${median.toFixed(1)} ms, 95 % under ${slow.toFixed(1)} ms, first ${first.toFixed(1)} ms`;
  console.log(`${name}: ${figures}, ${kilobytes.toFixed(0)} kB`);
}

function guidePage(url: string, page: number, day: number): string {
  // Rounds down to midnight in UTC, then moves by whole days; a negative day lies in the past.
  const midnight = Math.floor(Date.now() / DAY) * DAY + day * DAY;
  const iso = (at: number) => new Date(at).toISOString();
  const filter = `endTime=ge=${iso(midnight)};startTime=le=${iso(midnight + DAY)}`;
  const query = new URLSearchParams({
    filter,
    limit: '20',
    offset: String(page * 20),
    list: 'LIVE',
    lang: 'EN',
  });
  return `${url}/middleware/v2/television/epg?${query}`;
}

const usual = await start('default');
console.log(`Ready with the default data: ${usual.startMs.toFixed(0)} ms`);
usual.program.kill();

const { program, url } = await start('large');
// Twelve pages and five days give 60 different requests, so 200 rounds come back to each at least
// three times.
report(
  'Guide page of 20 channels for one day, days in turn',
  await measure((round) => guidePage(url, round % 12, (round % 5) - 2), ROUNDS),
);
report('The same page again', await measure(() => guidePage(url, 0, 0), ROUNDS));
report(
  'Whole live list',
  await measure(
    () => `${url}/middleware/v2/television/channels?list=LIVE&queryScope=LIVE&lang=EN`,
    ROUNDS,
  ),
);
// Run only to fill the memory, so its times are dropped. 13 pages and 29 days make 377 different
// requests.
await measure((round) => guidePage(url, round % 13, (round % 29) - 14), PAGING_REQUESTS);
/**
 * Must come before the process is killed. The figure from ps is in kilobytes.
 */
const kilobytes = Number(execFileSync('ps', ['-o', 'rss=', '-p', String(program.pid)]));
console.log(
  `Memory after ${PAGING_REQUESTS} pages of the guide: ${(kilobytes / 1024).toFixed(0)} MB`,
);
program.kill();
