/*
 * Fetches the service settings from the demo back end and keeps the viewer's Wi-Fi choice in the
 * key-value store on the device.
 */
import { ASYNC_STORAGE_KEYS } from '@/kit/constants/storageKeys';
import { AppSettingsGuard } from '@/kit/guards/appSettings';
import { decodeApiResponseWith } from '@/kit/guards/guardKit';
import { mergeTrees } from '@/kit/runtime/mergeTrees';
import type { AppSettingsDataClient, ServiceConfig } from '@/kit/settings/AppSettingsData';
import { keyValueStore } from '@/platform/keyValueStore';
import { session } from '../state/session';
import { askDemo } from './askDemo';

const PATH = '/settings';
const WIFI_ONLY = ASYNC_STORAGE_KEYS.ASYNC_STORAGE_STREAM_ONLY_ON_WIFI;

export const settingsClient: AppSettingsDataClient = {
  async fetchServiceConfig() {
    const sent = decodeApiResponseWith(AppSettingsGuard, await askDemo(PATH), PATH);
    // The session's features go in first and the decoded settings second, since the CMS's are to
    // lie over them.
    return mergeTrees({ features: session.get().features }, sent) as ServiceConfig;
  },
  async shouldStreamOverWifiOnly() {
    const [stored] = await keyValueStore.getMany([WIFI_ONLY]);
    // The store holds text, so 'false' and a missing entry both give false.
    return stored === 'true';
  },
};

export const setWifiOnly = (isWifiOnly: boolean): Promise<void> =>
  keyValueStore.setMany([[WIFI_ONLY, String(isWifiOnly)]]);
