import { t } from '@/base/translations';
import type { ItemModel } from '@/models/items';
import { NavigationService } from '@/state/manager';
import { ConfirmationModal, type ConfirmationModalProps } from '@/ui';

interface SignInDialogProps extends Pick<ConfirmationModalProps, 'mode'> {
  /** Its details follow the sign-in. */
  item: ItemModel;
  close: () => void;
  /** Closes the dialog, and what lies below it, before a page opens. */
  leaveFor?: (openPage: () => void) => void;
}

const getNavigation = () => NavigationService.getAppNavigationInstance();

/** The item is for signed-in viewers only. */
export function SignInDialog({ item, close, leaveFor, mode }: SignInDialogProps) {
  const closeFor = (open: () => void) => {
    close();
    open();
  };
  const leave = leaveFor ?? closeFor;
  const showItem = () => getNavigation()?.navigate('Details', { item });
  return (
    <ConfirmationModal
      icon="warning_yellow_black"
      header={t('NOT_LOGGED_IN_MSG')}
      message={t('NOT_LOGGED_IN_TXT')}
      confirmLabel={t('COMMON.LOGIN')}
      cancelLabel={t('COMMON.CANCEL')}
      onConfirm={() =>
        leave(() => getNavigation()?.navigate('Login', { onLoginSuccessCallback: showItem }))
      }
      onCancel={close}
      mode={mode}
    />
  );
}
