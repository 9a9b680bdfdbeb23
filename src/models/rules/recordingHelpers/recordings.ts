import { ITEM_TYPES, RecordPlatformEnum } from '../../items/kinds';
import type { RecordingModel } from '../../items/recordingModel';
import type { RecordingPlatformIds } from '../../items/types';
import type { PackageRecord, RecordingPlatform } from '../../records/catalogue';
import { itemHasStarted, type TimedItem } from '../assetHelpers/itemKinds';

const ALL_PLATFORMS = 'iptv,go';

export const defaultRecStorage = ALL_PLATFORMS;

/** The middleware's values, and the app's own for an item without a recording. */
export const RECORDING_STATUS = Object.freeze({
  DONE: 'done',
  PLANNED: 'planned',
  ARCHIVED: 'archived',
  NOT_RECORDED: 'notRecorded',
} as const);

export interface RecordedItem {
  recordings?: readonly RecordingModel[];
}

/** Which platforms are chosen. */
type PlatformFlags = Partial<Record<RecordingPlatform, boolean>>;

const LANGUAGE_CODES = new Map([
  ['cze', 'cs'],
  ['cz', 'cs'],
  ['ces', 'cs'],
]);

/** The item's first recording; an empty record when it has none. */
export const getRecordingForItem = (item: RecordedItem): Partial<RecordingModel> =>
  item.recordings?.[0] ?? {};

export const hasRecordingData = (item: RecordedItem): boolean =>
  Boolean(getRecordingForItem(item).data);

export const getRecordingStatus = (item: RecordedItem): string =>
  getRecordingForItem(item).data?.status || RECORDING_STATUS.NOT_RECORDED;

export const getRecordIconByType = (record: { type?: string }) =>
  record.type === 'SIMPLE' ? 'player_record_on' : 'record_series';

/** The middleware says that the item is recorded to its end; the device's clock may be wrong. */
export function isRecordingFinished(item: RecordedItem): boolean {
  const status = getRecordingStatus(item);
  return status === RECORDING_STATUS.DONE || status === RECORDING_STATUS.ARCHIVED;
}

/** Finished recordings of the set-top box play there only. */
const isOnlyOnSetTopBox = (item: RecordedItem): boolean =>
  getRecordingForItem(item).data?.platform === RecordPlatformEnum.Iptv && isRecordingFinished(item);

export function itemCanBePlayed(item: TimedItem & RecordedItem): boolean {
  switch (item.modelType) {
    case ITEM_TYPES.RECORDING_SERIES:
      return false;
    case ITEM_TYPES.TV:
      return itemHasStarted(item);
    case ITEM_TYPES.RECORDING:
      return (itemHasStarted(item) || isRecordingFinished(item)) && !isOnlyOnSetTopBox(item);
    default:
      return true;
  }
}

const joinSet = (values: (string | number | false | undefined)[]): string =>
  values.filter(Boolean).join(',');

/** The `storage` of a recording request; it names "iptv" first, while the id texts begin with "go". */
export const getPlatformsStorageString = ({ go, iptv }: PlatformFlags = {}): string =>
  joinSet([iptv && 'iptv', go && 'go']) || ALL_PLATFORMS;

export const getRecordingIdsString = ({ go, iptv }: RecordingPlatformIds = {}): string =>
  joinSet([go, iptv]);

/** The ids on the chosen platforms; without a choice, those on both. */
export function getRecordingIdsStringByStorage(
  ids: RecordingPlatformIds = {},
  { go, iptv }: PlatformFlags = {},
): string {
  if (!go && !iptv) return getRecordingIdsString(ids);
  return joinSet([go && ids.go, iptv && ids.iptv]);
}

export const getStandardLanguageCode = (code: string): string => LANGUAGE_CODES.get(code) ?? code;

/** The name of the package that offers the item. */
export function getTranslatedPackageName(
  item: { data?: { pckg?: Pick<PackageRecord, 'packageTransDtoList'> } },
  locale: string,
): string {
  const code = getStandardLanguageCode(locale);
  const names = item.data?.pckg?.packageTransDtoList;
  return names?.find((entry) => entry.locale === code)?.name ?? '';
}
