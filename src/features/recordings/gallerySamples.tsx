/*
 * Supplies two gallery sections that show recording screens with made-up data. The downloads
 * sample gives `DownloadsContent` a store in memory whose progress moves on with each `load`, so
 * reading it is what drives the sample. The dialog sample puts `RecordPage` under a store with a
 * fixed viewer and steps through its pages with a button.
 */
import { useState } from 'react';
import { MINUTE } from '@/base/time/units';
import { type GallerySection, LONG_TEXT, PICTURE, Row, Screen } from '@/kit/gallerySamples/frames';
import { ProgramModel, VODModel } from '@/models/items';
import type { RecordingRecord } from '@/models/records/catalogue';
import { type RecordingPage, RecordPage, recordingPages } from '@/shared/recordings';
import { createAppStore, StoreContext } from '@/state/store';
import { Button } from '@/ui';
import { DownloadsContent } from './downloads/Downloads';
import type { DownloadEntry, DownloadStore } from './downloads/downloadStore';

const ignore = () => {};
/**
 * Percent added by one `load` to a running entry: the sample at 8 goes to 15, then 22, and the
 * 14th call caps 99 + 7 at 100.
 */
const STEP = 7;

/** Each look at it finds running downloads further on. */
function createSampleDownloads(): DownloadStore {
  // It began twenty minutes ago and lasts ninety, so the programme is still on when the sample is
  // made, with seventy minutes left.
  const start = Date.now() - 20 * MINUTE;
  const program = new ProgramModel({
    id: 1,
    programId: 1,
    name: LONG_TEXT,
    start,
    end: start + 90 * MINUTE,
    channelId: 1,
    channelname: 'Stanica',
    channelLogoUrl: PICTURE,
  });
  const makeFilm = (id: number, title: string) =>
    new VODModel({
      id,
      titles: [{ locale: 'sk', value: title }],
      duration: 5400,
      images: [{ type: 'POSTER', path: `${PICTURE}#` }],
    });
  let entries: DownloadEntry[] = [
    { id: 'film', progressPercent: 100, progressText: '1,2 GB', item: makeFilm(2, 'Prístav') },
    { id: 'running', progressPercent: 8, item: program },
    { id: 'paused', progressPercent: 55, paused: true, item: makeFilm(3, 'Polárna noc') },
  ];
  return {
    load() {
      // `map` builds a new array on each call, even when no entry moves on, so a caller that
      // compares by reference sees a change each time.
      entries = entries.map((entry) => {
        if (entry.paused || entry.progressPercent >= 100) return entry;
        const progressPercent = Math.min(entry.progressPercent + STEP, 100);
        return { ...entry, progressPercent, progressText: `${progressPercent} %` };
      });
      return entries;
    },
    togglePause(id) {
      // The entry is replaced, not changed in place, so arrays that an earlier `load` handed out
      // stay as they were.
      entries = entries.map((entry) =>
        entry.id === id ? { ...entry, paused: !entry.paused } : entry,
      );
    },
    deleteById(id) {
      entries = entries.filter((entry) => entry.id !== id);
    },
  };
}

function DownloadsSample() {
  const [store, setStore] = useState(createSampleDownloads);
  return (
    <Screen>
      <DownloadsContent
        store={store}
        isShown
        onTvGuidePress={() => setStore(createSampleDownloads())}
      />
    </Screen>
  );
}

const viewer = createAppStore({ userData: { platforms: ['IPTV', 'GO'] } });

/**
 * A programme that is long over, with one recording for each platform: the map gives 'go' the id 1
 * and 'iptv' the id 2.
 */
const recorded = new ProgramModel(
  {
    id: 1,
    programId: 1,
    name: 'Prístav',
    start: 0,
    end: 1,
    channelId: 1,
    channelname: 'Stanica',
    recordingEnabledUntil: { go: Number.MAX_SAFE_INTEGER, iptv: Number.MAX_SAFE_INTEGER },
  },
  'sk',
  undefined,
  (['go', 'iptv'] as const).map(
    (platform, id) => ({ id: id + 1, programId: 1, platform }) as RecordingRecord,
  ),
);

function DialogSample() {
  const [page, setPage] = useState<RecordingPage>('setRecordings');
  const pages = Object.values(recordingPages);
  // The remainder leads from the last page back to the first: of four pages, index 3 gives (3 + 1)
  // % 4 = 0.
  const showNext = () => setPage(pages[(pages.indexOf(page) + 1) % pages.length] ?? page);
  const dialog = { item: recorded, page, onClose: ignore, onRecordStateChanged: ignore };
  return (
    <StoreContext value={viewer}>
      <Button title={page} onPress={showNext} isSecondary />
      <Row>
        <Screen>
          <RecordPage {...dialog} />
        </Screen>
        <Screen isWide>
          <RecordPage {...dialog} orientation="landscape" />
        </Screen>
      </Row>
    </StoreContext>
  );
}

export const recordingSections: GallerySection[] = [
  {
    title: 'Record dialog',
    keywords: 'recording series cancel delete platform',
    render: () => <DialogSample />,
  },
  {
    title: 'Downloads',
    keywords: 'progress pause list delete',
    render: () => <DownloadsSample />,
  },
];
