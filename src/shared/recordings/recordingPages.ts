import { t } from '@/base/translations';
import {
  getRecordingForItem,
  getRecordingStatus,
  RECORDING_STATUS,
  type RecordedItem,
} from '@/models/rules/recordingHelpers';
import type { RadioButtonItem } from './RadioButtonSelectBox';

/** The "Simple" ones are about a single recording; the others also about its whole series. */
export const recordingPages = Object.freeze({
  setRecordings: 'setRecordings',
  cancelRecordings: 'cancelRecordings',
  deleteRecordings: 'deleteRecordings',
  setRecordingsSimple: 'setRecordingsSimple',
  cancelRecordingsSimple: 'cancelRecordingsSimple',
  deleteRecordingSimple: 'deleteRecordingSimple',
} as const);

export type RecordingPage = keyof typeof recordingPages;
export type RecordingAction = 'set' | 'cancel' | 'delete';

export interface RecordPageDescription {
  // Keys of texts.
  title: string;
  buttonTitle: string;
  description?: string;
  footerDescription?: string;
  buttons?: readonly RadioButtonItem[];
}

/** The first one is chosen at first. */
const getOptions = (...options: [id: string, labelKey: string, testID: string][]) =>
  options.map(([id, labelKey, testID], index) => ({
    id,
    label: t(labelKey),
    testID,
    isSelected: index === 0,
  }));

const describeRecording = (hasPlatformSelector: boolean) => ({
  title: 'RECORDINGS.RECORDING_OPTIONS',
  buttonTitle: 'COMMON.RECORD',
  description: hasPlatformSelector ? 'RECORDINGS.SELECT_PLATFORM' : 'RECORDINGS.RECORD_TO_INFO',
});

const CANCELLING = {
  title: 'RECORDINGS.RECORD_CANCEL',
  buttonTitle: 'RECORDINGS.BTN_CANCEL_RECORDING',
};
const DELETING = { title: 'RECORDINGS.DELETE_RECORDING', buttonTitle: 'RECORDINGS.BTN_DELETE' };

export const pageConfig: Readonly<
  Record<RecordingPage, (hasPlatformSelector: boolean) => RecordPageDescription>
> = {
  setRecordings: (hasPlatformSelector) => ({
    ...describeRecording(hasPlatformSelector),
    footerDescription: 'RECORDINGS.SERIES_NOT_REC_DUPLICATES',
    buttons: getOptions(
      ['record-episode', 'RECORDINGS.RECORD_EPISODE', 'episode_record'],
      ['record-series', 'RECORDINGS.RECORD_SERIES', 'series_record'],
    ),
  }),
  cancelRecordings: () => ({
    ...CANCELLING,
    buttons: getOptions(
      ['cancel-episode', 'RECORDINGS.RECORD_CANCEL_EPISODE', 'cancel_episode_record'],
      [
        'cancel-all-episodes',
        'RECORDINGS.RECORD_CANCEL_ALL_EPISODES',
        'cancel_all_episodes_record',
      ],
    ),
  }),
  deleteRecordings: () => ({
    ...DELETING,
    buttons: getOptions(
      ['delete-episode', 'RECORDINGS.RECORD_DELETE_EPISODE', 'delete_episode_record'],
      [
        'delete-all-episodes',
        'RECORDINGS.RECORD_DELETE_ALL_EPISODES',
        'delete_all_episodes_records',
      ],
    ),
  }),
  setRecordingsSimple: describeRecording,
  cancelRecordingsSimple: () => ({
    ...CANCELLING,
    description: 'RECORDINGS.BTN_CANCEL_RECORDING',
    footerDescription: 'RECORDINGS.CANCEL_RECORDING_DESCRIPTION',
  }),
  deleteRecordingSimple: () => ({
    ...DELETING,
    description: 'RECORDINGS.DELETE_RECORDING_QUESTION',
  }),
};

const ACTIONS: Readonly<Record<RecordingPage, RecordingAction>> = {
  setRecordings: 'set',
  setRecordingsSimple: 'set',
  cancelRecordings: 'cancel',
  cancelRecordingsSimple: 'cancel',
  deleteRecordings: 'delete',
  deleteRecordingSimple: 'delete',
};

export const getActionOfPage = (page: RecordingPage): RecordingAction => ACTIONS[page];

/** The page of the dialog that fits what is known of the item's recording. */
export function getPageByStatus(
  item: RecordedItem & { isSeries?: () => boolean | undefined },
): RecordingPage {
  const isSingle = getRecordingForItem(item).data?.type === 'SIMPLE';
  switch (getRecordingStatus(item)) {
    case RECORDING_STATUS.PLANNED:
      return isSingle ? 'cancelRecordingsSimple' : 'cancelRecordings';
    case RECORDING_STATUS.ARCHIVED:
    case RECORDING_STATUS.DONE:
      return isSingle ? 'deleteRecordingSimple' : 'deleteRecordings';
    default:
      return item.isSeries?.() ? 'setRecordings' : 'setRecordingsSimple';
  }
}
