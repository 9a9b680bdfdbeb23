import { APP_CONSTANTS } from '@/base/constants';
import { AutoParentalLockService } from '@/models/rules/autoParentalLockService';
import { getUserId } from '../../manager';
import type { AppStore } from '../createAppStore';
import type { StoreContextValue } from '../types';
import { watch } from '../watch';

const setUnlocked = (store: AppStore, unlocked: boolean) => {
  const { parentalLockConfig, setParentalLockConfig } = store.getState();
  setParentalLockConfig({ ...parentalLockConfig, unlocked });
};

function getRelockInterval({ deviceStorageState, parentalLockConfig }: StoreContextValue) {
  const { enabled, unlocked } = parentalLockConfig;
  return enabled && unlocked ? (deviceStorageState.autoParentalLockInterval ?? 0) : 0;
}

/** Locks again some time after the PIN was entered. */
export const relockAfterInterval = (store: AppStore) =>
  watch(store, getRelockInterval, (minutes) => {
    if (!minutes) return undefined;
    AutoParentalLockService.startTimeout(minutes, () => setUnlocked(store, false));
    return AutoParentalLockService.clearTimeout;
  });

async function loadSettings(store: AppStore): Promise<void> {
  const { appManager, userData } = store.getState();
  try {
    const settings = await appManager.getApi().getParentalLocking();
    const { parentalLockConfig, setParentalLockConfig, userData: current } = store.getState();
    if (getUserId(current) !== getUserId(userData)) return;
    setParentalLockConfig({ ...parentalLockConfig, ...settings });
  } catch {
    // What is known goes on to hold.
  }
}

/** Neither the settings nor the entered PIN of one user hold for the next. */
export const followParentalSettings = (store: AppStore) =>
  watch(
    store,
    ({ userData }) => userData,
    (user, previous) => {
      if (getUserId(user) !== getUserId(previous)) {
        const { DEFAULT_PARENTAL_CONTROL_SETTINGS } = APP_CONSTANTS;
        store.getState().setParentalLockConfig({ ...DEFAULT_PARENTAL_CONTROL_SETTINGS });
      }
      if (user) void loadSettings(store);
      return undefined;
    },
  );
