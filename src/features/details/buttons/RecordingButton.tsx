/*
 * Shows one button whose icon and title follow the recording status of the item, and opens the
 * matching recording page in the modal. That page reports back through two callbacks: one closes
 * the modal and may leave the details, the other refreshes the item and the shared list of
 * recordings.
 */
import { Device } from '@/base/device';
import { t } from '@/base/translations';
import type { AnyProgramModel } from '@/models/items';
import { getRecordingStatus, RECORDING_STATUS } from '@/models/rules/recordingHelpers';
import { usePageModal } from '@/shared/pages';
import { getPageByStatus, RecordPage } from '@/shared/recordings';
import { useRecordings } from '@/state/contexts';
import { useAppErrorHandler } from '@/state/contexts/appErrorHandler';
import { Button } from '@/ui';

interface RecordingButtonProps {
  item: AnyProgramModel;
  /** Asks for the item anew. */
  updateItem: (isForced: boolean) => void;
  /** Nothing is left of the item. */
  onGone: () => void;
}

/**
 * Without a width, as on phones, the size is left to RecordPage.
 */
const DIALOG_WIDTH = Device.isTabletOrWeb ? 400 : undefined;

const LOOKS: Readonly<Record<string, { iconName: string; titleKey: string }>> = {
  [RECORDING_STATUS.PLANNED]: {
    iconName: 'player_record',
    titleKey: 'RECORDINGS.BTN_CANCEL_RECORDING',
  },
  [RECORDING_STATUS.ARCHIVED]: {
    iconName: 'record_delete',
    titleKey: 'RECORDINGS.DELETE_RECORDING',
  },
  [RECORDING_STATUS.DONE]: { iconName: 'record_delete', titleKey: 'RECORDINGS.DELETE_RECORDING' },
};
/**
 * Used for a status that has no entry in LOOKS.
 */
const NOT_RECORDED = { iconName: 'player_record', titleKey: 'RECORDINGS.TO_RECORD' };

/** Records the item, cancels that or deletes what was recorded. */
export function RecordingButton({ item, updateItem, onGone }: RecordingButtonProps) {
  const { setModalContent } = usePageModal();
  const { setError } = useAppErrorHandler();
  const updateRecordings = useRecordings((recordings) => recordings.updateRecordings);
  const { iconName, titleKey } = LOOKS[getRecordingStatus(item)] ?? NOT_RECORDED;

  // The page is chosen at the press, from the status that the item has then.
  const open = () =>
    setModalContent(
      <RecordPage
        width={DIALOG_WIDTH}
        page={getPageByStatus(item)}
        item={item}
        onClose={(isAllGone) => {
          // The modal is closed first, so it does not stay open over a page that onGone leaves.
          // Only a strict true counts as gone.
          setModalContent(null);
          if (isAllGone === true) onGone();
        }}
        onRecordStateChanged={() => {
          // Both are needed: the first renews this item and with it the look of the button, the
          // second the recordings kept elsewhere. Neither is waited for.
          updateItem(true);
          void updateRecordings();
        }}
        setError={setError}
        setModalContent={setModalContent}
      />,
    );
  return (
    <Button
      isSecondary
      testID="recording_button"
      iconName={iconName}
      title={t(titleKey)}
      onPress={open}
    />
  );
}
