import AsyncStorage from '@react-native-async-storage/async-storage';
import { splitLargeValues } from './largeValues';
import type { KeyValueStore } from './types';

export const keyValueStore: KeyValueStore = splitLargeValues({
  keys: () => AsyncStorage.getAllKeys(),
  async getMany(keys) {
    const found = new Map(await AsyncStorage.multiGet(keys));
    return keys.map((key) => found.get(key) ?? null);
  },
  setMany: (entries) => AsyncStorage.multiSet(entries),
  removeMany: (keys) => AsyncStorage.multiRemove(keys),
});
