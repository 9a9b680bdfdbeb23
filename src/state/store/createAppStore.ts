import { replaceEqualDeep } from '@tanstack/react-query';
import { createStore, type StoreApi } from 'zustand';
import { APP_CONSTANTS } from '@/base/constants';
import { type DeviceSettingsState, deviceStorageReducer } from '@/base/storage';
import { appManager, type UserData } from '../manager';
import type { StoreContextValue, StoreValues } from './types';

export type AppStore = StoreApi<StoreContextValue>;

const IPTV = 'IPTV';

const makeValues = (): StoreValues => ({
  deviceStorageState: {},
  userData: undefined,
  language: undefined,
  playerData: undefined,
  tolvaConfig: undefined,
  categories: [],
  parentalLockConfig: { ...APP_CONSTANTS.DEFAULT_PARENTAL_CONTROL_SETTINGS },
  packageFilter: 0,
  epgSelectedListMode: '',
  epgFilteredChannels: [],
  epgCategories: [],
  isVideoBlocked: false,
  mySubscriptions: undefined,
  continueWatchingEnabled: false,
  isGracePeriod: false,
  dataSaverValue: false,
});

const describeUser = (userData: UserData | undefined) => ({
  userData,
  isIPTVAvailable: userData && Boolean(userData.platforms?.includes(IPTV)),
});

/**
 * A store of its own, with the given values in place of the first ones. `saveSettings` gets the
 * device settings after each change, but none before the stored ones have been loaded.
 */
export function createAppStore(
  values: Partial<StoreContextValue> = {},
  saveSettings: (settings: DeviceSettingsState) => void = () => {},
): AppStore {
  return createStore<StoreContextValue>()((set, get) => {
    const makeSetter =
      <Name extends keyof StoreValues>(name: Name) =>
      (value: StoreValues[Name]) =>
        set({ [name]: value });
    let areSettingsLoaded = false;

    return {
      ...makeValues(),
      appManager,
      progressInfo: { current: undefined },
      ...describeUser(values.userData),

      deviceStorageDispatch(action) {
        const deviceStorageState = deviceStorageReducer(get().deviceStorageState, action);
        set({ deviceStorageState });
        areSettingsLoaded ||= action.type === 'initState';
        if (areSettingsLoaded) saveSettings(deviceStorageState);
      },
      setUserData(userData) {
        // Start-up and token refreshes often bring the same user again; that redraws nobody.
        const user = replaceEqualDeep(get().userData, userData ?? undefined);
        if (user !== get().userData) set(describeUser(user));
      },
      setLanguage: makeSetter('language'),
      setPlayerData: makeSetter('playerData'),
      setTolvaConfig: makeSetter('tolvaConfig'),
      setCategories: makeSetter('categories'),
      setParentalLockConfig: makeSetter('parentalLockConfig'),
      setPackageFilter: makeSetter('packageFilter'),
      setEpgSelectedListMode: makeSetter('epgSelectedListMode'),
      setEpgFilteredChannels: makeSetter('epgFilteredChannels'),
      setEpgCategories: makeSetter('epgCategories'),
      setIsVideoBlocked: makeSetter('isVideoBlocked'),
      setContinueWatchingEnabled: makeSetter('continueWatchingEnabled'),
      setIsGracePeriod: makeSetter('isGracePeriod'),
      setDataSaverValue: makeSetter('dataSaverValue'),
      ...values,
    };
  });
}
