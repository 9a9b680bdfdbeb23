/*
 * Holds the settings last fetched and the client that fetches them, and shares both through a
 * context. The provider wraps the given client so that each fetch is merged with the features of
 * the runtime configuration. It doesn't fetch by itself: `useAppConfigQuery` calls the wrapped
 * client and hands the answer back through `setServiceConfigData`, from where `useFeature` and
 * `useSettings` read it.
 */
import { createContext, type ReactNode, use, useState } from 'react';
import type { AppSettingsFeatures } from '../guards/appFeatures';
import type { AppSettings } from '../guards/appSettings';
import { getDummyClient } from '../guards/dummyClient';
import { mergeTrees } from '../runtime/mergeTrees';
import { getRuntimeConfig } from '../runtime/runtimeConfig';
import { overrideClient } from '../utilities/overrideClient';

export type Features = AppSettingsFeatures & {
  /** Sent by the CMS beside the switches that the guard knows. */
  themes?: { defaultThemeId?: string };
};
export type ServiceConfig = AppSettings & { features: Features };

export interface AppSettingsDataClient {
  fetchServiceConfig: () => Promise<ServiceConfig>;
  shouldStreamOverWifiOnly: (userId?: string) => Promise<boolean>;
}

interface ServiceConfigData {
  data: ServiceConfig | null;
  isLoading: boolean;
}

export interface AppSettingsDataValue {
  client: AppSettingsDataClient;
  /** What `useAppConfigQuery` has fetched last. */
  serviceConfigData: ServiceConfigData;
  setServiceConfigData: (data: ServiceConfigData) => void;
}

const NOTHING_YET: ServiceConfigData = { data: null, isLoading: false };

/**
 * Without a provider, reading finds no data, so that features take their fallbacks, while storing
 * throws instead of losing the settings silently.
 */
const AppSettingsDataContext = createContext<AppSettingsDataValue>({
  client: getDummyClient(),
  serviceConfigData: NOTHING_YET,
  setServiceConfigData: () => {
    throw new Error(
      'You are trying to use the AppSettingsDataContext but there is no provider available!',
    );
  },
});

export const useAppSettingsData = () => use(AppSettingsDataContext);

/** The features that the application was started with stand where the CMS sends none. */
async function fetchMergedConfig(client: AppSettingsDataClient): Promise<ServiceConfig> {
  const sent = await client.fetchServiceConfig();
  // The runtime configuration is read at each fetch. If it has no features, this throws and the
  // fetch fails, even though the CMS has answered.
  return mergeTrees(sent, { features: getRuntimeConfig('features') }) as ServiceConfig;
}

interface AppSettingsDataProviderProps {
  client?: AppSettingsDataClient;
  children?: ReactNode;
}

export function AppSettingsDataProvider({ client, children }: AppSettingsDataProviderProps) {
  const [serviceConfigData, setServiceConfigData] = useState(NOTHING_YET);
  // The merging fetch has to call this one; calling the overridden client would lead back to
  // itself.
  const source = client ?? getDummyClient<AppSettingsDataClient>();
  const value = {
    client: overrideClient(source, { fetchServiceConfig: () => fetchMergedConfig(source) }),
    serviceConfigData,
    setServiceConfigData,
  };
  return <AppSettingsDataContext value={value}>{children}</AppSettingsDataContext>;
}
