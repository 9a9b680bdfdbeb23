import { t } from '@/base/translations';
import type { ItemModel } from '@/models/items';
import { NavigationService } from '@/state/manager';
import { ConfirmationModal } from '@/ui';
import type { PartnerPress } from './usePartnerPress';

const getNavigation = () => NavigationService.getAppNavigationInstance();

/** Partners know signed-in viewers only. The sign-in leads back to the film. */
export function askToSignIn({ modal }: PartnerPress, item: ItemModel) {
  const close = () => modal.setModalContent(null);
  modal.setModalContent(
    <ConfirmationModal
      icon="warning_yellow_black"
      header={t('NOT_LOGGED_IN_MSG')}
      message={t('NOT_LOGGED_IN_TXT')}
      confirmLabel={t('COMMON.LOGIN')}
      cancelLabel={t('COMMON.CANCEL')}
      onConfirm={() => {
        close();
        getNavigation()?.navigate('Login', {
          onLoginSuccessCallback: () => getNavigation()?.navigate('Details', { item }),
        });
      }}
      onCancel={close}
      onClose={close}
    />,
  );
}
