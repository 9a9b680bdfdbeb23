import { APP_CONSTANTS } from '@/base/constants';
import type { Api, RecordingsResult } from '@/data/api';
import type { MiddlewareAnswer } from '@/models/records/home';
import type { AddRecordingAnswer, RecordingStorage } from '@/models/records/television';
import { defaultRecStorage } from '@/models/rules/recordingHelpers';
import { logEvent, useStore } from '../store';

type Id = number | string;

/** A programme or a recording. */
interface RecordableItem {
  getId(): Id | undefined;
  getChannelId(): number | undefined;
  data?: { seriesId?: Id | null };
}

export interface FetchedRecordings {
  items: RecordingsResult['items'];
  plannedItems: RecordingsResult['items'];
  iptv?: RecordingStorage;
  go?: RecordingStorage;
  /** Each recorded programme once; those of a series recording stand together in a list. */
  ids: RecordingsResult['ids'];
}

export interface RecordingCalls {
  /** `storage` names the platforms: "iptv", "go" or "iptv,go". */
  record(series?: boolean, storage?: string): Promise<AddRecordingAnswer>;
  cancelRecording(series?: boolean, storage?: string, ids?: string): Promise<MiddlewareAnswer>;
  deleteRecording(series?: boolean, storage?: string, ids?: string): Promise<MiddlewareAnswer>;
  isRecordingStorageFull(platform: string): Promise<boolean>;
  fetchRecordings(): Promise<FetchedRecordings>;
}

const isFull = (storage?: RecordingStorage): boolean =>
  storage !== undefined &&
  (storage.recordingTimeToUsed / storage.recordingTimeTotal) * 100 >
    APP_CONSTANTS.MAX_USED_RECORDING_SPACE;

export async function fetchRecordings(api: Api): Promise<FetchedRecordings> {
  const [all, planned] = await Promise.all([
    api.fetchAllRecordings({ platform: defaultRecStorage }),
    api.fetchAllRecordings({ platform: defaultRecStorage, planned: true }),
  ]);
  const { items, iptv, go, ids } = all;
  return { items, iptv, go, ids: [...new Set(ids)], plannedItems: planned.items };
}

/** Records, cancels and deletes the recordings of one item. The caller shows what fails. */
export function makeRecordingCalls(api: Api, item?: RecordableItem): RecordingCalls {
  const { tv } = api.corvaneConnector;
  const id = item?.getId() ?? '';
  const seriesId = item?.data?.seriesId ?? '';
  const logDeletion = () => logEvent({ type: 'action', subtype: 'recordingDelete', content1: id });

  return {
    record(series = false, storage = defaultRecStorage) {
      const content2 = series ? 'series' : 'single';
      logEvent({ type: 'action', subtype: 'recordingSet', content1: id, content2 });
      return tv.addProgramRecording({
        scheduleId: id,
        channelID: item?.getChannelId() ?? '',
        type: series ? 'SERIES' : 'SIMPLE',
        storage,
      });
    },
    cancelRecording(series = false, storage = defaultRecStorage, recordingIds = '') {
      logDeletion();
      return series
        ? tv.stopSeriesRecording({ seriesId, storage })
        : tv.deleteRecording({ recordingIds, storage });
    },
    deleteRecording(series = false, storage = defaultRecStorage, recordingIds = '') {
      logDeletion();
      return series
        ? tv.deleteSeriesRecording({ seriesId, storage })
        : tv.deleteRecording({ recordingIds, storage });
    },
    async isRecordingStorageFull(platform) {
      try {
        const { iptv, go } = await api.fetchAllRecordings({ platform, planned: false });
        const platforms = platform.split(',');
        return (
          (platforms.includes('iptv') && isFull(iptv)) || (platforms.includes('go') && isFull(go))
        );
      } catch {
        return false;
      }
    },
    fetchRecordings: () => fetchRecordings(api),
  };
}

export function useRecordingCalls(item?: RecordableItem): RecordingCalls {
  const appManager = useStore((store) => store.appManager);
  return makeRecordingCalls(appManager.getApi(), item);
}
