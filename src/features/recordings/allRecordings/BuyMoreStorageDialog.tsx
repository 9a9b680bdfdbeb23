import { t } from '@/base/translations';
import { ConfirmationModal } from '@/ui';

/** Tells how to get more storage; nothing can be bought here. */
export const BuyMoreStorageDialog = ({ close }: { close: () => void }) => (
  <ConfirmationModal
    header={t('RECORDINGS.STORAGE_NOTICE.TITLE')}
    message={[
      t('RECORDINGS.STORAGE_NOTICE.GREY_TEXT'),
      t('RECORDINGS.STORAGE_NOTICE.WHITE_TEXT_1'),
      t('RECORDINGS.STORAGE_NOTICE.WHITE_TEXT_2'),
    ]}
    confirmLabel={t('COMMON.RECORDINGS_GOT_IT_BTN')}
    onConfirm={close}
  />
);
