/*
 * Fills ConfirmationModal with translated texts and passes both handlers through. Since no
 * `onClose` is given, the cross in the corner runs `onCancel` just as the cancel button does; the
 * caller's handlers must take the dialog away.
 */
import { t } from '@/base/translations';
import { ConfirmationModal, type ConfirmationModalProps } from './ConfirmationModal';

interface FullRecordStorageDialogProps {
  onConfirm: () => void;
  onCancel: () => void;
  mode?: ConfirmationModalProps['mode'];
}

/** Asks whether to record although the storage is almost full. */
export const FullRecordStorageDialog = ({
  onConfirm,
  onCancel,
  mode = 'portrait',
}: FullRecordStorageDialogProps) => (
  <ConfirmationModal
    header={t('RECORDINGS.FULL_CAPACITY_WARNING_TITLE')}
    message={t('RECORDINGS.FULL_CAPACITY_WARNING_DESCRIPTION')}
    confirmLabel={t('COMMON.RECORD')}
    cancelLabel={t('COMMON.CANCEL')}
    onConfirm={onConfirm}
    onCancel={onCancel}
    mode={mode}
  />
);
