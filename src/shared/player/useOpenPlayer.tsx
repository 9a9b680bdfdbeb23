import { CONNECTION_TYPE, Device, getNetInfo } from '@/base/device';
import { t } from '@/base/translations';
import { NavigationService } from '@/state/manager';
import { type AppStore, type StoreContextValue, useStoreApi } from '@/state/store';
import { ConfirmationModal, type ConfirmationModalContextValue, useConfirmationModal } from '@/ui';
import { leavePlayerFor } from './leavePlayer';

export type PlayRequest = NonNullable<StoreContextValue['playerData']>;

export interface OpenOptions {
  /** Ask the viewer whether to go on where they stopped the last time. */
  offersResume?: boolean;
}

/** Resolves with whether the player opened. */
type OpenPlayer = (request: PlayRequest, options?: OpenOptions) => Promise<boolean>;

interface Surroundings {
  store: AppStore;
  modal: Pick<ConfirmationModalContextValue, 'setModalContent'>;
}

/**
 * The one way in which playback starts. Who allowed video over Wi-Fi only is led to that setting
 * instead.
 */
export async function openPlayer(
  { store, modal }: Surroundings,
  request: PlayRequest,
  { offersResume = false }: OpenOptions = {},
): Promise<boolean> {
  const { deviceStorageState, setContinueWatchingEnabled, setPlayerData } = store.getState();
  const needsWifi = !Device.isWeb && !deviceStorageState.videoStreamingOverCellular;
  if (needsWifi && (await getNetInfo()).type === CONNECTION_TYPE.CELLULAR) {
    const close = () => modal.setModalContent(null);
    modal.setModalContent(
      <ConfirmationModal
        header={t('COMMON.WIFI_ONLY_IS_SET')}
        message={t('COMMON.WIFI_ONLY_PLAY_DESCRIPTION')}
        confirmLabel={t('COMMON.OPEN_NETWORK_SETTINGS')}
        cancelLabel={t('COMMON.BTN_CANCEL')}
        onCancel={close}
        onConfirm={() => {
          close();
          void leavePlayerFor(store, () =>
            NavigationService.getAppNavigationInstance()?.navigate('NetworkSettings'),
          );
        }}
      />,
    );
    return false;
  }
  if (offersResume) setContinueWatchingEnabled(true);
  setPlayerData(request);
  return true;
}

/** The same for pages. */
export function useOpenPlayer(): OpenPlayer {
  const store = useStoreApi();
  const modal = useConfirmationModal();
  return (request, options) => openPlayer({ store, modal }, request, options);
}
