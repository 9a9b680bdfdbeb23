/*
 * Checks how a row of the CMS gets its content: its address and label give a type, and an answer
 * is turned into models to suit the address. `resolve` builds a playlist with fresh caches and
 * hands it an answer, so that a test can look at the ids in the row and at what was cached on the
 * way. The choice of a menu and the time tag in labels are checked on their own.
 */
import { DataCache } from '@/data/connector/utils/dataCache';
import type { ProgramModel } from '../items/programModel';
import type { VODModel } from '../items/vodModel';
import { makeDetail, makeMovie, makeRecording, makeSchedule, makeSeries } from '../testing/records';
import { AllMenus } from './allMenus';
import { Playlist } from './playlist';
import { getPlaylistType, RECORDINGS_LABEL } from './playlistType';

const CHANNEL = { channelId: 7, name: 'One', hasArchive: true };

/**
 * The caches are real ones and new for each call, so no test finds the items of another.
 */
const makeConnector = () => ({
  tv: { cache: new DataCache<ProgramModel>((item) => item.getId()) },
  vod: { cache: new DataCache<VODModel>((item) => item.getId()) },
});

test('a menu is chosen by its label', () => {
  const menus = [
    { label: 'MENU_WEB', items: [] },
    { label: 'MENU_MOBILES', items: [] },
  ];
  expect(new AllMenus(menus, 'MENU_MOBILES').items).toBe(menus[1]?.items);
  // The label left out stands for MENU_STV, which neither menu has.
  expect(() => new AllMenus(menus)).toThrow('Menu Error: could not find menu with given label');
});

// The first row shows that the label of recordings outweighs an address of films. The scope counts
// in capitals only: "next" gives plain channels. `planned` is noticed right after the question
// mark, but not behind `platform=go`.
test.each([
  ['vod/movies?limit=5', RECORDINGS_LABEL, 'recording'],
  ['television/epg?filter=startTime=ge=PRIMETIME', '', 'tv-today-prime'],
  ['television/epg?filter=startTime=ge=YESTERDAY_PRIMETIME', '', 'tv-today-prime'],
  ['television/epg?filter=startTime=ge=<yesterday_time@20:00>', '', 'tv-yesterday-prime'],
  ['television/epg?filter=', '', 'tv'],
  ['v2/television/channels?queryScope=NEXT&limit=5', '', 'up-next'],
  ['v2/television/channels?queryScope=next', '', 'tv-channels'],
  ['v2/television/continue-watching', '', 'tv-continue'],
  ['vod/promos', '', 'promo'],
  ['vod/series', '', 'series'],
  ['v2/television/recordings?planned=true&platform=go', '', 'recording_planned'],
  ['v2/television/recordings?planned=false', '', 'recording_archive'],
  ['v2/television/recordings?platform=go&planned=true', '', 'recording'],
  ['vod/canalplus/carousels/1', '', 'canalplus'],
])('%s (%s) is filled with %s', (url, label, type) => {
  expect(getPlaylistType(url, label)).toBe(type);
});

test('an address of no known kind fails', () => {
  expect(() => getPlaylistType('home/promo')).toThrow('unknown playlist type');
});

// The hour 20 already belongs to the next step: 19 gives 20:00, and 20 gives 0:00.
test.each([
  [19, '20:00'],
  [20, '0:00'],
  [3, '6:00'],
])('at %d the time tag stands for %s', (hour, time) => {
  // Only the first tag is replaced; the second stays as it was written.
  expect(Playlist.replaceLabelTags('From {TIME} to {TIME}', hour)).toBe(`From ${time} to {TIME}`);
});

describe('a resolved row', () => {
  // The total of 50 exceeds the length of every list here, so it can be told from a count of the
  // items.
  const resolve = (playlistId: string, items: unknown[]) => {
    const connector = makeConnector();
    const playlist = new Playlist({ playlistId }, 'cs');
    playlist.setResponse({ items, totalCount: 50 }, connector);
    return { connector, playlist, ids: playlist.getItems().map((item) => item.getId()) };
  };

  it('of running programmes takes the next one where nothing runs', () => {
    const rows = [
      { channel: CHANNEL, live: makeDetail(), next: makeDetail({ id: 1 }) },
      { channel: CHANNEL, next: makeDetail({ id: 2 }) },
      { channel: CHANNEL },
    ];
    // 700 is what runs on the first channel. The second has nothing running and gives its next
    // programme, 2, and the third has neither and adds nothing. With the scope NEXT the first
    // channel gives 1, although something is live.
    expect(resolve('television/channels', rows).ids).toEqual([700, 2]);
    expect(resolve('television/channels?queryScope=NEXT', rows).ids).toEqual([1, 2]);
  });

  it('of the guide skips broken programmes and feeds the cache', () => {
    // The entry with nothing but an id is dropped without harm to its neighbours. The limit of 1
    // in the address doesn't shorten the row either: two programmes come out.
    const programs = [makeSchedule(), { scheduleId: 5 }, makeSchedule({ scheduleId: 701 })];
    const { connector, ids } = resolve('television/epg?limit=1', [{ channel: CHANNEL, programs }]);
    expect(ids).toEqual([700, 701]);
    // The cache keeps its items under the id as text, though the row gives numbers.
    expect([...connector.tv.cache.getCache().keys()]).toEqual(['700', '701']);
  });

  it('of films, series, recordings and promotions', () => {
    const films = resolve('vod/voyo/carousels/1', [makeMovie()]);
    expect(films.connector.vod.cache.findItem(40)?.getTitle()).toBe('Přístav');
    expect(resolve('vod/series', [makeSeries()]).ids).toEqual([90]);
    // Two recordings go in and a single one comes out, its id being a text.
    const records = [makeRecording({ platform: 'iptv' }), makeRecording({ id: 2 })];
    expect(resolve('television/recordings', records).ids).toEqual(['700']);
    // An empty promotion adds no item and raises no error.
    expect(resolve('vod/promos', [{}]).ids).toEqual([]);
  });

  it('forgets its answer when it gets other items', () => {
    const { playlist } = resolve('vod/series', [makeSeries()]);
    expect(playlist.getTotalCount()).toBe(50);
    // The total and the storage information belong to the answer, so they must not outlive the
    // items that came with it.
    playlist.setItems([]);
    expect(playlist.getTotalCount()).toBe(0);
    expect(playlist.getRecordingStorageInfo()).toEqual({});
  });
});
