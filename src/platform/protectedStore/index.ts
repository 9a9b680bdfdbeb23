import * as SecureStore from 'expo-secure-store';
import { keyValueStore } from '../keyValueStore';
import type { ProtectedStore } from './types';

const RECORD = 'login';
const OPTIONS: SecureStore.SecureStoreOptions = {
  keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY,
};

// The iOS keychain outlives the app: without this mark in the ordinary store, a newly installed
// app would be signed in as whoever used the phone before.
const INSTALLATION_MARK = 'protectedStoreInUse';

export const protectedStore: ProtectedStore = {
  isAvailable: true,
  async read() {
    const [mark] = await keyValueStore.getMany([INSTALLATION_MARK]);
    if (!mark) {
      await SecureStore.deleteItemAsync(RECORD, OPTIONS);
      return null;
    }
    try {
      return await SecureStore.getItemAsync(RECORD, OPTIONS);
    } catch (error) {
      // Android loses keys with some updates, and iOS gives none before the device is unlocked. The
      // viewer signs in again; what else is stored must not go with it.
      console.warn('The protected record could not be read', error);
      return null;
    }
  },
  async write(secret) {
    await SecureStore.setItemAsync(RECORD, secret, OPTIONS);
    await keyValueStore.setMany([[INSTALLATION_MARK, 'yes']]);
  },
  remove: () => SecureStore.deleteItemAsync(RECORD, OPTIONS),
};
