// Prints how fast the demo back end is: the start with the default data; with the large data a page
// of the guide, the whole live list, and the memory after as many pages as an hour's paging asks for.
import { execFileSync } from 'node:child_process';
import { DAY } from '../../demo/data/durations.ts';
import { startDemo } from '../demoProcess.ts';

const ROUNDS = 200;
const PAGING_REQUESTS = 3_600;

/**
 * Requests run one after another, so the times hold no waiting for each other. The size reported
 * is that of the last answer.
 */
async function measure(address: (round: number) => string, rounds: number) {
  const times: number[] = [];
  let bytes = 0;
  for (let round = 0; round < rounds; round++) {
    const begin = performance.now();
    const response = await fetch(address(round));
    // Reading the body to its end belongs to the measured time; `fetch` itself resolves once the
    // headers are there.
    bytes = (await response.arrayBuffer()).byteLength;
    times.push(performance.now() - begin);
  }
  // Has to be taken before the sort, which reorders the list in place.
  const first = times[0] ?? 0;
  times.sort((one, other) => one - other);
  // For 200 rounds the median is the entry at index 99 and the 95% mark the one at 189.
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
  // Days are counted from midnight in UTC, and the filter takes what overlaps the day, not just
  // what starts in it.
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

const begin = performance.now();
const usual = await startDemo({ size: 'default' });
console.log(`Ready with the default data: ${(performance.now() - begin).toFixed(0)} ms`);
// Stopped before the second start, so that the two do not compete.
await usual.stop();

const { pid, url, stop } = await startDemo({ size: 'large' });
try {
  // Remainders of 12 and 5 give 60 different addresses, so the 200 rounds repeat them.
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
  // Run for its load alone; 13 pages and 29 days make 377 different addresses.
  await measure((round) => guidePage(url, round % 13, (round % 29) - 14), PAGING_REQUESTS);
  // The equals sign drops the heading, which leaves a bare number of kilobytes.
  const kilobytes = Number(execFileSync('ps', ['-o', 'rss=', '-p', String(pid)]));
  console.log(
    `Memory after ${PAGING_REQUESTS} pages of the guide: ${(kilobytes / 1024).toFixed(0)} MB`,
  );
} finally {
  await stop();
}
