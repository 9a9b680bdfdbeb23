import { HOUR, MINUTE } from '@/base/time/units';
import { MemoryStorage } from '@/data/testing/memoryStorage';
import type { ChannelRecord, ProgramDetail } from '@/models/records/catalogue';
import type { ChannelsBriefResult, ChannelsResult, EpgParams } from '@/models/records/television';
import { type APICache, initializeCache } from './apiCache';
import { WRITE_DELAY } from './writeQueue';

const NOW = Date.UTC(2024, 2, 5, 12);
const WINDOW = { from: NOW, to: NOW + 10 * HOUR };

const channel = (channelId: number): ChannelRecord => ({
  channelId,
  name: `Channel ${channelId}`,
  hasArchive: true,
});
const program = (id: number, hour: number, name = `Programme ${id}`) =>
  ({ id, name, start: NOW + hour * HOUR, end: NOW + (hour + 1) * HOUR }) as ProgramDetail;
const row = (channelId: number, ...programs: ProgramDetail[]) => ({
  channel: channel(channelId),
  programs,
});
const brief = (...ids: number[]): ChannelsBriefResult => ({
  items: ids.map(channel),
  totalCount: ids.length,
});

const saveGuide = (cache: APICache, params: EpgParams, ids: number[], totalCount = ids.length) =>
  cache.epg.save({ items: ids.map((id) => row(id, program(id * 100, 1))), totalCount }, params);

const write = () => jest.advanceTimersByTimeAsync(WRITE_DELAY + 50);

let storage: MemoryStorage;
let cache: APICache;

beforeEach(async () => {
  jest.useFakeTimers({ now: NOW });
  storage = new MemoryStorage();
  cache = await initializeCache(storage);
});
afterEach(async () => {
  await cache.close();
  jest.useRealTimers();
});

const restart = async () => {
  await cache.close();
  cache = await initializeCache(storage);
};

describe('guide', () => {
  const page = (offset: number, limit = 2): EpgParams => ({
    list: 'live',
    offset,
    limit,
    ...WINDOW,
  });

  test('answers a page of a list once every channel of it is known for the whole window', async () => {
    expect(cache.epg.load(page(0))).toBeUndefined();
    await saveGuide(cache, page(0), [1, 2], 3);
    expect(cache.epg.load(page(0))).toBeUndefined(); // without the brief list nobody knows whose page it is

    cache.channelsBrief.save(brief(1, 2, 3), 'live', false);
    await saveGuide(cache, page(0), [1, 2], 3);
    const answer = cache.epg.load({ ...page(0), from: NOW + HOUR, to: NOW + 2 * HOUR });
    expect(
      answer?.items.map(({ channel, programs }) => ({
        channelId: channel.channelId,
        programIds: programs.map((program) => program.getId()),
      })),
    ).toEqual([
      { channelId: 1, programIds: [100] },
      { channelId: 2, programIds: [200] },
    ]);
    expect(answer?.totalCount).toBe(3);
    expect(cache.epg.load(page(2))).toBeUndefined();
    expect(cache.epg.load({ ...page(0), to: WINDOW.to + 1 })).toBeUndefined();
  });

  test('a look-up of one channel leaves the paging of the lists alone', async () => {
    cache.channelsBrief.save(brief(1, 2, 3), 'live', false);
    cache.channelsBrief.save(brief(1, 2, 3, 4), 'all', false);
    await saveGuide(cache, page(0), [1, 2], 3);
    await saveGuide(cache, { channelIds: '3', ...WINDOW }, [3], 1);
    expect(cache.epg.load(page(0))?.totalCount).toBe(3);
    expect(cache.epg.load({ ...page(0), list: 'all' })?.totalCount).toBe(4);
  });

  test('pages through named channels and counts all of them', async () => {
    const favourites = { channelIds: '3,1,2', ...WINDOW };
    await saveGuide(cache, favourites, [1, 2, 3]);
    const load = (offset: number) => cache.epg.load({ ...favourites, offset, limit: 2 });
    expect(load(0)?.items.map((item) => item.channel.channelId)).toEqual([3, 1]);
    expect(load(2)?.items.map((item) => item.channel.channelId)).toEqual([2]);
    expect(load(0)?.totalCount).toBe(3);
    expect(load(4)).toBeUndefined();
  });

  test('a channel without programmes is asked for again, with its page', async () => {
    await cache.epg.save(
      { items: [row(1), row(2, program(200, 1))] },
      { channelIds: '1,2', ...WINDOW },
    );
    const load = (channelIds: string) => cache.epg.load({ channelIds, ...WINDOW })?.items.length;
    expect(load('1')).toBeUndefined();
    expect(load('2')).toBe(1);
    expect(load('1,2')).toBeUndefined();
    await cache.epg.save({ items: [row(1, program(100, 2))] }, { channelIds: '1', ...WINDOW });
    expect(load('1,2')).toBe(2);
  });

  test('writes only the channels that changed, joined, and restores them after a restart', async () => {
    await saveGuide(cache, { channelIds: '1,2', ...WINDOW }, [1, 2]);
    await write();
    await saveGuide(cache, { channelIds: '3', ...WINDOW }, [3]);
    await saveGuide(cache, { channelIds: '4', ...WINDOW }, [4]);
    storage.written.length = 0;
    await write();
    expect(storage.written).toEqual([
      ['epgCache-expiresIn', 'epgCache-channelIds', 'epgCache-3', 'epgCache-4'],
    ]);

    await restart();
    expect(cache.epg.load({ channelIds: '1,2,3,4', ...WINDOW })?.items).toHaveLength(4);
  });

  test('a lost record costs that channel only, and the rest still expires', async () => {
    await saveGuide(cache, { channelIds: '1,2', ...WINDOW }, [1, 2]);
    await write();
    storage.texts.delete('epgCache-1');
    storage.texts.delete('epgCache-expiresIn');
    await restart();
    expect(cache.epg.load({ channelIds: '1', ...WINDOW })).toBeUndefined();
    expect(cache.epg.load({ channelIds: '2', ...WINDOW })).toBeDefined();
    await jest.advanceTimersByTimeAsync(24 * HOUR);
    expect(cache.epg.load({ channelIds: '2', ...WINDOW })).toBeUndefined();
  });

  test('lives for a day from its creation, restarts included, and leaves nothing in the store', async () => {
    await saveGuide(cache, { channelIds: '1', ...WINDOW }, [1]);
    await write();
    await jest.advanceTimersByTimeAsync(20 * HOUR);
    await restart();
    expect(cache.epg.load({ channelIds: '1', ...WINDOW })).toBeDefined();
    await jest.advanceTimersByTimeAsync(4 * HOUR);
    expect(cache.epg.load({ channelIds: '1', ...WINDOW })).toBeUndefined();
    expect([...storage.texts.keys()]).toEqual([]);
  });

  test('answers nothing stale when the device slept through its end', async () => {
    await saveGuide(cache, { channelIds: '1', ...WINDOW }, [1]);
    await write();
    jest.setSystemTime(NOW + 25 * HOUR); // the timers have not moved
    expect(cache.epg.load({ channelIds: '1', ...WINDOW })).toBeUndefined();
    await write();
    expect([...storage.texts.keys()]).toEqual([]);
  });

  test('a cache that expired while the app was closed makes room for a working one', async () => {
    await saveGuide(cache, { channelIds: '1', ...WINDOW }, [1]);
    await write();
    await cache.close();
    jest.setSystemTime(NOW + 25 * HOUR);
    cache = await initializeCache(storage);
    expect([...storage.texts.keys()]).toEqual([]);
    cache.channelsBrief.save(brief(1, 2), 'live', false);
    await saveGuide(cache, page(0), [1, 2]);
    expect(cache.epg.load(page(0))).toBeDefined();
  });

  test('the timer of a replaced cache spares the records of the new one', async () => {
    const replaced = cache;
    await jest.advanceTimersByTimeAsync(23 * HOUR);
    await replaced.close();
    storage.texts.clear();
    cache = await initializeCache(storage);
    await saveGuide(cache, { channelIds: '1', ...WINDOW }, [1]);
    await write();
    await jest.advanceTimersByTimeAsync(2 * HOUR);
    expect(storage.texts.has('epgCache-1')).toBe(true);
  });
});

describe('wipe', () => {
  test('has the last word over writes under way and over writes that wait', async () => {
    let release = () => {};
    const setItems = storage.setItems.bind(storage);
    storage.setItems = async (items) => {
      await new Promise<void>((resolve) => {
        release = resolve;
      });
      await setItems(items);
    };
    await saveGuide(cache, { channelIds: '1', ...WINDOW }, [1]);
    await write(); // held up in the store
    cache.channelsBrief.save(brief(1), 'live', false); // waits
    const wiped = cache.wipeCache();
    release();
    await wiped;
    await write();
    expect([...storage.texts.keys()]).toEqual([]);
  });

  test('ends the caching of list pages, which need the list of channels', async () => {
    await cache.wipeCache();
    cache.channelsBrief.save(brief(1), 'live', false);
    await saveGuide(cache, { list: 'live', ...WINDOW }, [1]);
    expect(cache.epg.load({ list: 'live', ...WINDOW })).toBeUndefined();
  });
});

describe('channel lists', () => {
  const live = (end: number): ChannelsResult => ({
    items: [{ channel: channel(1), live: { ...program(1, 0), end } }],
  });

  test('are kept for an hour, or until a programme on air ends', async () => {
    cache.channelsBrief.save(brief(1), 'live', false);
    cache.channels.save(live(NOW + 0.5 * HOUR), 'ends soon', true);
    cache.channels.save(live(NOW + 2 * HOUR), 'ends late', true);
    await write();
    await restart();
    const known = () => ({
      brief: Boolean(cache.channelsBrief.load('live', false)),
      endsSoon: Boolean(cache.channels.load('ends soon', true)),
      endsLate: Boolean(cache.channels.load('ends late', true)),
    });
    expect(known()).toEqual({ brief: true, endsSoon: true, endsLate: true });
    expect(cache.channelsBrief.load('live', true)).toBeUndefined();
    jest.setSystemTime(NOW + 0.5 * HOUR);
    expect(known()).toEqual({ brief: true, endsSoon: false, endsLate: true });
    jest.setSystemTime(NOW + HOUR);
    expect(known()).toEqual({ brief: false, endsSoon: false, endsLate: false });
  });

  test('do not pile up in the store', async () => {
    for (let minute = 0; minute < 300; minute += 1) {
      jest.setSystemTime(NOW + minute * MINUTE);
      cache.channels.save(live(NOW + 100 * HOUR), `from ${minute}`, true);
    }
    await write();
    const stored = JSON.parse(storage.texts.get('channelsCache') ?? '{}');
    expect(Object.keys(stored.data)).toHaveLength(60);
  });

  test('give way when the store is full', async () => {
    cache.channelsBrief.save(brief(1), 'live', false);
    await write();
    storage.setItems = async () => {
      throw new Error('QuotaExceededError');
    };
    cache.channelsBrief.save(brief(1, 2), 'live', false);
    await write();
    expect([...storage.texts.keys()]).toEqual([]);
    expect(cache.channelsBrief.load('live', false)?.items).toHaveLength(2);
  });
});

test('unreadable records count as missing', async () => {
  await storage.setItems([
    ['channelsBriefCache', { data: 'broken' }],
    ['channelsCache', { data: { a: null, b: { item: 1 } } }],
    ['epgCache-channelIds', { data: ['1', '2'] }],
    ['epgCache-1', { data: { range: 'none' } }],
  ]);
  await restart();
  expect(cache.epg.load({ channelIds: '1', ...WINDOW })).toBeUndefined();
  expect(cache.channels.load('b')).toBeUndefined();
});
