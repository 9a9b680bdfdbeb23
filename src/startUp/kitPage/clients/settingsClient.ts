import { ASYNC_STORAGE_KEYS } from '@/kit/constants/storageKeys';
import { AppSettingsGuard } from '@/kit/guards/appSettings';
import { decodeApiResponseWith } from '@/kit/guards/guardKit';
import type { AppSettingsDataClient } from '@/kit/settings/AppSettingsData';
import { keyValueStore } from '@/platform/keyValueStore';
import { askDemo } from './askDemo';

const PATH = '/settings';

export const settingsClient: AppSettingsDataClient = {
  fetchServiceConfig: async () =>
    decodeApiResponseWith(AppSettingsGuard, await askDemo(PATH), PATH),
  async shouldStreamOverWifiOnly() {
    const key = ASYNC_STORAGE_KEYS.ASYNC_STORAGE_STREAM_ONLY_ON_WIFI;
    const [stored] = await keyValueStore.getMany([key]);
    return stored === 'true';
  },
};
