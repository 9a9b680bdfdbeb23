/*
 * Checks how the records of a CMS page become rows, when rows of programmes have to be asked
 * again, and how a chosen package narrows items. The rows come from `createRows` or are built by
 * hand as if loaded at START, so each expected moment is a plain sum from there. The tests share
 * only constants and small makers of records.
 */
import '@/platform/testing';
import { HOUR, MINUTE, SECOND } from '@/base/time/units';
import { ProgramModel, VODModel } from '@/models/items';
import type { PageRow } from '@/models/records/cms';
import { makeDetail, makeMovie, START } from '@/models/testing/records';
import type { CarouselData } from '@/shared/browse';
import { createRows, getNextChange, type LoadedRow, narrowItems } from './pageRows';

const FILMS = 'vod/movies?limit=24&offset=0';
const PROGRAMS = 'v2/television/channels?list=LIVE&limit=15&offset=0';

const makeRow = (changes: Partial<PageRow> = {}): PageRow => ({
  id: 'films',
  type: 'single_row',
  playlistId: FILMS,
  ...changes,
});

test('only rows that can be filled and drawn take part; each knows its place', () => {
  const rows = createRows([
    makeRow({ type: 'grid' }),
    makeRow({ type: 'double_row' }),
    makeRow({ playlistId: 'v3/mosaic' }),
    makeRow({ playlistId: 'vod/promos' }),
    makeRow({ type: 'slider', playlistId: PROGRAMS }),
  ]);
  // Places count the dropped rows too: those at 0, 2 and 3 are gone, yet the others stay 1 and 4.
  expect(rows.map(({ index, isSlider, expectedType }) => [index, isSlider, expectedType])).toEqual([
    [1, false, 'vod'],
    [4, true, 'tv'],
  ]);
});

test('a page that loads anew keeps the items of the rows that it had', () => {
  const data = { title: 'FILMS' } as CarouselData;
  const before = createRows([makeRow()]).map((row) => ({ ...row, isWaiting: false, data }));
  // Both rows have the same type and playlist, so the id alone keeps the new one from taking over
  // the items.
  const [news, films] = createRows([makeRow({ id: 'news' }), makeRow()], before);
  expect(news).toMatchObject({ isWaiting: true, index: 0 });
  expect(films).toMatchObject({ isWaiting: false, index: 1, data });
  expect(films?.source).not.toBe(before[0]?.source);
});

/**
 * This address is not one of a list of channels, so the ends alone decide and the rule for a wrong
 * clock stays out.
 */
const loadPrograms = (loadedAt: number, ...ends: number[]) =>
  ({
    loadedAt,
    retryAt: 0,
    source: { data: {} },
    data: {
      playlistId: 'v2/television/epg?limit=20',
      dataType: 'tv',
      items: ends.map((end) => new ProgramModel(makeDetail({ end }))),
    },
  }) as unknown as LoadedRow;

// An end counts if it is less than 5 seconds before the load: -3 seconds does and gives START + 2
// seconds, -1 minute does not.
test.each([
  ['the earliest end counts', [20 * MINUTE, 5 * MINUTE], 5 * MINUTE],
  ['the archive has nothing to wait for', [-MINUTE, 5 * MINUTE], 5 * MINUTE],
  ['the back end was a little late', [-3 * SECOND, 5 * MINUTE], -3 * SECOND],
  ['only the archive', [-MINUTE], undefined],
])('next change of the programmes: %s', (_, ends, change) => {
  const row = loadPrograms(START, ...ends.map((end) => START + end));
  expect(getNextChange([row])).toBe(change === undefined ? undefined : START + change + 5 * SECOND);
});

test('a failed refresh is tried again after a rest', () => {
  // The end alone would give START + 65 seconds; the later `retryAt` wins.
  const row = loadPrograms(START, START + MINUTE);
  expect(getNextChange([{ ...row, retryAt: START + 2 * MINUTE }])).toBe(START + 2 * MINUTE);
});

test('what is on now is followed by a device with a wrong clock too', () => {
  const row = loadPrograms(START, START - HOUR);
  // With the address of a channel list, a programme that ended an hour before the load means a
  // wrong clock, so a fixed rest of 5 minutes replaces the end.
  const data = { ...row.data, playlistId: PROGRAMS } as CarouselData;
  expect(getNextChange([{ ...row, data }])).toBe(START + 5 * MINUTE);
});

test('a package leaves only what it offers', () => {
  const pckg = { id: 7, platform: 'cinema', packageTransDtoList: [] };
  const offered = new VODModel(makeMovie({ pckg }));
  const items = [offered, new VODModel(makeMovie({ pckg: { ...pckg, id: 8 } })), new VODModel()];
  expect(narrowItems(items, 7)).toEqual([offered]);
  // Without a choice the very same array comes back, not a copy.
  expect(narrowItems(items, 0)).toBe(items);
});
