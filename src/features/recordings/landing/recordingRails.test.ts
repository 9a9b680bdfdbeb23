/*
 * Checks how the rows of a CMS page become rails: which tab a row belongs to, what remains when
 * rows fail, and which page a menu entry refers to. The manager from `makeManager` answers each
 * row with the same single recording and a total of 7, or with `REASON` if the row's label is
 * listed as failing.
 */
import '@/platform/testing';
import { RecordingModel } from '@/models/items';
import type { PageRow } from '@/models/records/cms';
import { makeRecording } from '@/models/testing/records';
import { type AppManager, NavigationService } from '@/state/manager';
import { getPageReference, loadRails } from './recordingRails';

const makeRow = (label: string, type = 'single_row') => ({ id: label, label, type }) as PageRow;

const REASON = new Error('Resting');

/**
 * `failing` is compared with the label as the row has it, before `loadRails` puts it in capitals:
 * 'Plan', not 'PLAN'.
 */
function makeManager(rows: PageRow[], failing: string[] = []) {
  const recordings = [new RecordingModel(makeRecording(), { go: 1, iptv: 2 })];
  return {
    fetchPageData: async () => ({ items: rows }),
    getPlaylistItems: async ({ label = '' }: PageRow) =>
      failing.includes(label)
        ? { items: undefined, total: 0, error: REASON }
        : { items: recordings, total: 7 },
    connector: {
      tv: {
        // Returns the bare `ids`, so the expected items show that `getRecordingData` passed them
        // along with each recording.
        groupSeries: (merged: { ids: object }[]) => merged.map(({ ids }) => ids),
      },
    },
  } as unknown as AppManager;
}

test('rows name the tabs by their place on the page, whatever lies between them', async () => {
  // `loadRails` writes the labels into this shared object; emptied first, it can be compared as a
  // whole at the end.
  NavigationService.globalParams = {};
  // The slider takes place 0, so 'Mine' at 1 gets the second tab and 'Plan' at 2 the third. The
  // first tab gets neither a rail nor a label.
  const rows = [makeRow('Top', 'slider'), makeRow('Mine'), makeRow('Plan')];
  const { rails } = await loadRails(makeManager(rows), 'page', []);
  expect(rails).toEqual([
    expect.objectContaining({
      label: 'MINE',
      routeTo: 'plannedRecordings',
      totalCount: 7,
      items: [{ go: 1, iptv: 2 }],
    }),
    expect.objectContaining({ label: 'PLAN', routeTo: 'iptvRecordings' }),
  ]);
  expect(NavigationService.globalParams).toEqual({
    plannedRecordingsLabel: 'MINE',
    iptvRecordingsLabel: 'PLAN',
  });
});

test('a row that fails stays as it was; only when all fail, the page has', async () => {
  const rows = [makeRow('Mine'), makeRow('Plan')];
  const first = await loadRails(makeManager(rows, ['Plan']), 'page', []);
  expect(first.hasFailed).toBe(false);
  expect(first.rails.map(({ label }) => label)).toEqual(['MINE']);
  // 'Mine' is found among the known rails by its id, 'carousel-Mine-0'. 'Plan' has no earlier rail
  // to fall back on and is left out again.
  const second = await loadRails(makeManager(rows, ['Mine', 'Plan']), 'page', first.rails);
  expect(second).toEqual({ rails: first.rails, hasFailed: true, error: REASON });
});

test.each([
  [[{ slug: 'a', reference: 'sub' }], 'sub'],
  [[{ slug: 'a', reference: 'sub' }, { slug: 'b' }], 'own'],
  [undefined, 'own'],
])('entries %j: the page %s is shown', (items, reference) => {
  expect(getPageReference({ slug: 'section', reference: 'own', items })).toBe(reference);
});
