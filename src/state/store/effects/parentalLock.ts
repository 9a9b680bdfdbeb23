import { APP_CONSTANTS } from '@/base/constants';
import { setAlarm } from '@/base/time/alarm';
import { MINUTE, SECOND } from '@/base/time/units';
import { AutoParentalLockService } from '@/models/rules/autoParentalLockService';
import { appState } from '@/platform/appState';
import { getUserId } from '../../manager';
import type { AppStore } from '../createAppStore';
import { loadParentalControls, restoreParentalControls } from '../parentalControls';
import type { StoreContextValue } from '../types';
import { watch } from '../watch';

/** Between attempts to learn what the family allows; each pause is twice the one before. */
const FIRST_PAUSE = 5 * SECOND;
const LONGEST_PAUSE = 5 * MINUTE;

const lock = (store: AppStore) => {
  const { parentalLockConfig, setParentalLockConfig } = store.getState();
  setParentalLockConfig({ ...parentalLockConfig, unlocked: false });
};

function getRelockInterval({ deviceStorageState, parentalLockConfig }: StoreContextValue) {
  const { enabled, unlocked } = parentalLockConfig;
  return enabled && unlocked ? (deviceStorageState.autoParentalLockInterval ?? 0) : 0;
}

/**
 * Locks again some time after the PIN was entered. The timer stands still while the device sleeps, and
 * the clock can be set back: whichever comes first locks.
 */
export const relockAfterInterval = (store: AppStore) =>
  watch(store, getRelockInterval, (minutes) => {
    if (!minutes) return undefined;
    const time = Date.now() + minutes * MINUTE;
    AutoParentalLockService.startTimeout(minutes, () => lock(store));
    const cancelAlarm = setAlarm(time, () => lock(store));
    // The alarm may ring up to a minute after a sleep: time enough to open what is locked.
    const unsubscribe = appState.subscribe(() => {
      if (Date.now() >= time) lock(store);
    });
    return () => {
      AutoParentalLockService.clearTimeout();
      cancelAlarm();
      unsubscribe();
    };
  });

/** Asks until there is an answer. */
function loadSettings(store: AppStore): () => void {
  let isOver = false;
  let timer: ReturnType<typeof setTimeout>;
  const load = async (pause: number) => {
    try {
      await loadParentalControls(store);
    } catch {
      if (!isOver) timer = setTimeout(load, pause, Math.min(2 * pause, LONGEST_PAUSE));
    }
  };
  void load(FIRST_PAUSE);
  return () => {
    isOver = true;
    clearTimeout(timer);
  };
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
        if (user) void restoreParentalControls(store);
      }
      return user && loadSettings(store);
    },
  );
