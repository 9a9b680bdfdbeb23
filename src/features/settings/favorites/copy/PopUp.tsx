/*
 * Shows a message whose confirming and closing both run the same callback; an empty or missing
 * label becomes the usual OK.
 */
import { t } from '@/base/translations';
import { ConfirmationModal } from '@/ui';

interface PopUpProps {
  title: string;
  confirmLabel?: string;
  onConfirm: () => void;
}

/** Tells one thing. */
export const PopUp = ({ title, confirmLabel, onConfirm }: PopUpProps) => (
  <ConfirmationModal
    header={t('COMMON.INFO')}
    message={title}
    confirmLabel={confirmLabel || t('COMMON.OK')}
    onConfirm={onConfirm}
    onClose={onConfirm}
  />
);
