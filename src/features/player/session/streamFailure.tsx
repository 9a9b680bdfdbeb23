import { getOrientation } from '@/base/device';
import { t } from '@/base/translations';
import { getErrorMessage } from '@/models/failures/errorMessage';
import { toFailure } from '@/models/failures/failureRecord';
import { SignInDialog } from '@/shared/notice/SignInDialog';
import { leavePlayerFor, type PlayRequest } from '@/shared/player';
import { isUserFreemium, NavigationService } from '@/state/manager';
import { type AppStore, logEvent } from '@/state/store';
import {
  ConfirmationModal,
  type ConfirmationModalContextValue,
  type ConfirmationModalProps,
} from '@/ui';
import { DeviceLimitDialog } from '../gates/DeviceLimitDialog';

interface Surroundings {
  store: AppStore;
  setModalContent: ConfirmationModalContextValue['setModalContent'];
  /** Another request came, or the player was closed, while the dialog was being prepared. */
  isOutdated: () => boolean;
}

const BENEFIT_DEVICE_LIMIT = 'BENEFIT_DEVICE_MAX_LIMIT';
const DEVICE_LIMITS = ['DEVICE_MAX_LIMIT', BENEFIT_DEVICE_LIMIT];

const getNavigation = () => NavigationService.getAppNavigationInstance();

/** Tells why there is nothing to play. Every way out of the dialog closes the player. */
export async function showStreamFailure(
  error: unknown,
  playerData: PlayRequest,
  { store, setModalContent, isOutdated }: Surroundings,
): Promise<void> {
  const mode = (await getOrientation()).includes('LANDSCAPE') ? 'landscape' : 'portrait';
  if (isOutdated()) return;
  const errorCode = String(toFailure(error).errorCode ?? '');
  const isFreemium = isUserFreemium(store.getState().userData);
  const close = () => {
    setModalContent(null);
    store.getState().setPlayerData(null);
  };
  const leaveFor = (open: () => void) => {
    setModalContent(null);
    void leavePlayerFor(store, open);
  };

  if (DEVICE_LIMITS.includes(errorCode)) {
    logEvent({ type: 'error', subtype: 'player', error: 'deviceLimitReached', context: 'Player' });
    setModalContent(
      <DeviceLimitDialog
        isFreemium={isFreemium && errorCode === BENEFIT_DEVICE_LIMIT}
        close={close}
        goToDevices={() =>
          leaveFor(() => getNavigation()?.navigate('DeviceManagement', { playerData }))
        }
      />,
      close,
    );
    return;
  }

  const show = (content: ConfirmationModalProps) =>
    setModalContent(
      <ConfirmationModal
        icon="warning_yellow_black"
        mode={mode}
        onCancel={close}
        onClose={close}
        {...content}
      />,
      close,
    );

  if (errorCode === 'NO_LOGGED') {
    setModalContent(
      <SignInDialog item={playerData.item} mode={mode} close={close} leaveFor={leaveFor} />,
      close,
    );
  } else if (errorCode === 'BENEFIT_NO_PACKAGE' && isFreemium) {
    show({
      header: t('LIVE.UPGRADE_PACKAGE_TITLE___PACKAGE.BENEFIT'),
      message: t('LIVE.UPGRADE_PACKAGE_DESCRIPTION___PACKAGE.BENEFIT'),
    });
  } else {
    show({
      header: t('COMMON.INFORMATION_MSG'),
      message: getErrorMessage(error),
      confirmLabel: t('COMMON.OK'),
      onConfirm: close,
    });
  }
}
