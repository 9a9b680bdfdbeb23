// Prints what the data layer costs with the large demo data: 250 channels, 14 days each way.
import { performance } from 'node:perf_hooks';
import { fetchData } from '@/data/connector/request/fetchData';
import { DemoBackEnd, signIn } from '@/data/testing/demoApi';
import { MemoryStorage } from '@/data/testing/memoryStorage';
import { toProgramModels } from '@/models/items/toProgramModels';
import type { EpgAnswer, EpgParams } from '@/models/records/television';
import { getDateInterval } from '@/models/rules/epgHelpers/dateInterval';

const DAY = 24 * 60 * 60 * 1000;
const PAGE = 100;
const QUIET_CHANNEL = 12;
/** The facade asks for every window this much later. */
const EPG_SHIFT = 2 * 60 * 60 * 1000;
/** Longer than the wait before the cache writes. */
const WRITING = 1500;

const print = (name: string, value: string) => process.stdout.write(`${name.padEnd(72)}${value}\n`);
const ms = (value: number) => `${value.toFixed(1)} ms`;
const kb = (value: number) => `${Math.round(value / 1000)} KB`;
const wait = (time: number) => new Promise((resolve) => setTimeout(resolve, time));

const countPrograms = (rows: readonly { programs: readonly unknown[] }[]) =>
  `${rows.length} channels, ${rows.reduce((sum, row) => sum + row.programs.length, 0)} programmes`;

/**
 * Awaiting the outcome lets plain functions and promises share one path. The time runs until a
 * returned promise settles, and a rejection goes on to the caller.
 */
async function measure<T>(run: () => Promise<T> | T): Promise<[result: T, time: number]> {
  const start = performance.now();
  const result = await run();
  return [result, performance.now() - start];
}

/**
 * Sorts the caller's own array in place. With an even number of times it takes the upper of the
 * two middle ones, so 20 runs give index 10 and 5 runs index 2; an empty list gives 0.
 */
function getMedian(times: number[]): number {
  return times.sort((a, b) => a - b)[Math.floor(times.length / 2)] ?? 0;
}

/** Longest stretch of own work in `run` or a write after it. Other programs on the machine don't count. */
async function measureLongestBlock(storage: MemoryStorage, run: () => unknown): Promise<number> {
  const times: number[] = [];
  const setItems = storage.setItems;
  // Times only the synchronous part of the work: if it returns a promise, what follows its first
  // await is not counted.
  const time = <T>(work: () => T): T => {
    const start = performance.now();
    const result = work();
    times.push(performance.now() - start);
    return result;
  };
  // The cache writes later from a timer, so the store's own method is wrapped to time each batch
  // as a separate block. The call passes `storage` on to keep `this`.
  storage.setItems = (entries) => time(() => setItems.call(storage, entries));
  time(run);
  // The original method may come back only after this wait, or the delayed writes would go
  // untimed.
  await wait(WRITING);
  storage.setItems = setItems;
  return Math.max(...times);
}

test('guide cache', async () => {
  const demo = await DemoBackEnd.start('large');
  try {
    const { api } = demo.makeApi({ maxTimeOut: 30_000 });
    await signIn(api, 'collector');
    await api.fetchTolvaConfig();
    const storage = new MemoryStorage();
    await api.setup(storage);

    // Channels without programmes are never answered from the cache.
    const { items } = await api.fetchChannelsBrief({ list: 'all' });
    const ids = items.map(({ channelId }) => channelId).filter((id) => id !== QUIET_CHANNEL);
    // Reads the clock on every call, so the window moves on with the test. The last page is simply
    // shorter, since slice stops at the end of the ids.
    const getPage = (page: number, day = 0): EpgParams => ({
      channelIds: ids.slice(page * PAGE, (page + 1) * PAGE).join(','),
      ...getDateInterval(Date.now() + day * DAY),
    });
    // With 250 channels less the quiet one, 249 ids make three pages of 100, 100 and 49.
    const pages = Array.from({ length: Math.ceil(ids.length / PAGE) }, (_, page) => page);

    const { session } = api.corvaneConnector;
    // Takes what ends from now on and starts within the next 24 hours, so a programme already
    // running is included.
    const filter = `channel.id=in=(${getPage(0).channelIds});endTime=ge=${new Date().toISOString()};startTime=le=${new Date(Date.now() + DAY).toISOString()}`;
    const url = session.buildTolvaUrl('/v2/television/epg', { filter, limit: PAGE });
    // Fetched past the facade, because the conversion below needs the records as the back end
    // sends them.
    const raw = await fetchData<EpgAnswer>(session, url);
    const conversions: number[] = [];
    for (let run = 0; run < 20; run += 1) {
      const convert = () =>
        raw.items.map(({ channel, programs }) => toProgramModels(programs, 'en', channel));
      conversions.push((await measure(convert))[1]);
    }
    print(
      `Models of a guide page (${countPrograms(raw.items)}) from an answer`,
      ms(getMedian(conversions)),
    );

    const answer = await api.fetchEpg(getPage(0), false);
    // Lets writes that the fetch set off finish, so that they don't count in the first round.
    await wait(WRITING);
    const blocks: number[] = [];
    for (let run = 0; run < 5; run += 1) {
      // Emptied in each round, so the records and batches printed below are those of the last save
      // alone.
      storage.written.length = 0;
      const save = () => api.cache?.epg.save(answer, getPage(0));
      blocks.push(await measureLongestBlock(storage, save));
    }
    print(
      `Storing a guide page (${countPrograms(answer.items)})`,
      `longest block ${ms(getMedian(blocks))}`,
    );
    print(
      '  records written, batches',
      `${storage.written.flat().length}, ${storage.written.length}`,
    );

    const times: number[] = [];
    for (let run = 0; run < 20; run += 1) {
      times.push((await measure(() => api.fetchEpg(getPage(0))))[1]);
    }
    print('The same page from the cache', ms(getMedian(times)));

    for (const page of pages) await api.fetchEpg(getPage(page));
    // The size is right only once the delayed writes are in the store.
    await wait(WRITING);
    print('Store after one day of all channels', kb(storage.size));

    // Reset so that the count covers the start-up alone.
    storage.reads = 0;
    // A second setup on the same filled store stands for a restart of the app.
    const [, readTime] = await measure(() => api.setup(storage));
    // Asks the cache directly, so nothing can be fetched in its place. Both ends move by the
    // facade's shift to name the windows it stored; a page counts if the cache returns something
    // for it.
    const known = pages.filter((page) => {
      const { from = 0, to = 0, ...channels } = getPage(page);
      return api.cache?.epg.load({ ...channels, from: from + EPG_SHIFT, to: to + EPG_SHIFT });
    }).length;
    print(
      'Reading it back at start-up',
      `${ms(readTime)}, ${storage.reads} reads, ${known} of ${pages.length} pages`,
    );

    // Both ends are included: 15 days of three pages make 45 requests, one after another.
    for (let day = -7; day <= 7; day += 1) {
      for (const page of pages) await api.fetchEpg(getPage(page, day));
    }
    await wait(WRITING);
    const largest = Math.max(...[...storage.texts.values()].map((text) => text.length));
    print(
      'Store after two weeks of all channels',
      `${kb(storage.size)}, largest record ${kb(largest)}`,
    );
    await api.cache?.close();
  } finally {
    // Runs after a failed step too, so that the demo back end doesn't outlive the test.
    await demo.stop();
  }
}, 120_000);
