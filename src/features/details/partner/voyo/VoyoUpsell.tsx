import { t } from '@/base/translations';
import { ConfirmationModal } from '@/ui';

/** Tells how to order the partner's package. */
export const VoyoUpsell = ({ close }: { close: () => void }) => (
  <ConfirmationModal
    logo="voyo_logo"
    header={t('PARTNER.VOYO.ORDER.PACKAGE2_TITLE_MOBILES')}
    message={t('PARTNER.VOYO.ORDER.PACKAGE2_DESCRIPTION_MOBILES')}
    confirmLabel={t('PARTNER.VOYO.UNDERSTAND_BTN')}
    onConfirm={close}
    onClose={close}
  />
);
