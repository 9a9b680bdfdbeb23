import { t } from '@/base/translations';
import { ConfirmationModal } from '@/ui';

interface AppConfirmationModalProps {
  errorMessage?: { header?: string; message?: string };
  closeCallback?: () => void;
  mode?: 'portrait' | 'landscape';
}

/** Tells about a failure. */
export function AppConfirmationModal({
  errorMessage: { header, message } = {},
  closeCallback = () => {},
  mode = 'portrait',
}: AppConfirmationModalProps) {
  const fallback = t('COMMON.INFORMATION_MSG');
  return (
    <ConfirmationModal
      header={header ?? fallback}
      message={message ?? fallback}
      icon="warning_yellow_black"
      confirmLabel={t('COMMON.OK')}
      onConfirm={closeCallback}
      onCancel={closeCallback}
      mode={mode}
    />
  );
}
