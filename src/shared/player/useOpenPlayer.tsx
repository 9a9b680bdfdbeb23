import { CONNECTION_TYPE, Device, getNetInfo } from '@/base/device';
import { t } from '@/base/translations';
import { NavigationService } from '@/state/manager';
import { type StoreContextValue, useStoreApi } from '@/state/store';
import { ConfirmationModal, useConfirmationModal } from '@/ui';

export type PlayRequest = NonNullable<StoreContextValue['playerData']>;

export interface OpenOptions {
  /** Ask the viewer whether to go on where they stopped the last time. */
  offersResume?: boolean;
}

/** Resolves with whether the player opened. */
export type OpenPlayer = (request: PlayRequest, options?: OpenOptions) => Promise<boolean>;

/**
 * The one way in which pages start playback. Who allowed video over Wi-Fi only is led to that
 * setting instead.
 */
export function useOpenPlayer(): OpenPlayer {
  const store = useStoreApi();
  const { setModalContent } = useConfirmationModal();

  return async function openPlayer(request, { offersResume = false } = {}) {
    const { deviceStorageState, setContinueWatchingEnabled, setPlayerData } = store.getState();
    const needsWifi = !Device.isWeb && !deviceStorageState.videoStreamingOverCellular;
    if (needsWifi && (await getNetInfo()).type === CONNECTION_TYPE.CELLULAR) {
      const close = () => setModalContent(null);
      setModalContent(
        <ConfirmationModal
          header={t('COMMON.WIFI_ONLY_IS_SET')}
          message={t('COMMON.WIFI_ONLY_PLAY_DESCRIPTION')}
          confirmLabel={t('COMMON.OPEN_NETWORK_SETTINGS')}
          cancelLabel={t('COMMON.BTN_CANCEL')}
          onCancel={close}
          onConfirm={() => {
            close();
            NavigationService.getAppNavigationInstance()?.navigate('NetworkSettings');
          }}
        />,
      );
      return false;
    }
    if (offersResume) setContinueWatchingEnabled(true);
    setPlayerData(request);
    return true;
  };
}
