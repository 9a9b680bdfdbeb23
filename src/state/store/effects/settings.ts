import { APP_CONSTANTS } from '@/base/constants';
import type { AppStore } from '../createAppStore';
import { watch } from '../watch';

const { DEFAULT_LIST_MODE, EPG_LIST_TYPES } = APP_CONSTANTS;

/** The caches hold texts of the language before. */
async function renewCaches(store: AppStore): Promise<void> {
  const { appManager } = store.getState();
  await appManager.wipeCache();
  // A start that runs by now sets them up itself.
  if (!appManager.isInitializing) await appManager.setupApi();
}

export const followLanguage = (store: AppStore) =>
  watch(
    store,
    ({ language }) => language,
    (language) => {
      if (!language) return undefined;
      const { deviceStorageState, deviceStorageDispatch } = store.getState();
      const previous = deviceStorageState.language;
      deviceStorageDispatch({ type: 'setLanguage', payload: language });
      if (previous && previous !== language) {
        renewCaches(store).catch((error) => console.warn('The caches were not renewed', error));
      }
      return undefined;
    },
  );

/** Of the guide's list modes only the favourites outlast the app; else it opens with what is live. */
export const keepListMode = (store: AppStore) =>
  watch(
    store,
    ({ epgSelectedListMode: mode, deviceStorageState }) =>
      `${mode}|${deviceStorageState.epgSelectedListMode}`,
    () => {
      const {
        epgSelectedListMode: mode,
        setEpgSelectedListMode,
        deviceStorageState,
        deviceStorageDispatch,
      } = store.getState();
      const stored = deviceStorageState.epgSelectedListMode;
      if (stored === undefined) return undefined;
      if (!mode) {
        setEpgSelectedListMode(stored || DEFAULT_LIST_MODE);
        return undefined;
      }
      const payload = mode === EPG_LIST_TYPES.FAVORITES ? mode : '';
      if (payload !== stored) deviceStorageDispatch({ type: 'setEpgSelectedListMode', payload });
      return undefined;
    },
  );

export const keepDataSaver = (store: AppStore) =>
  watch(
    store,
    ({ dataSaverValue }) => dataSaverValue,
    (payload, previous) => {
      // The first value is no choice of the viewer.
      if (previous === undefined) return undefined;
      store.getState().deviceStorageDispatch({ type: 'setDataSaverValue', payload });
      return undefined;
    },
  );
