import { useQuery } from '@tanstack/react-query';
import { useEffect } from 'react';
import { SECOND } from '@/base/time/units';
import { QUERY_KEYS } from '../constants/queryKeys';
import { useAppSettingsData } from './AppSettingsData';

const FRESH_FOR = 100 * SECOND;

/** Fetches the settings of the application and hands them to all who ask for a feature. */
export function useAppConfigQuery() {
  const { client, setServiceConfigData } = useAppSettingsData();
  const {
    data: appSettings,
    isLoading,
    refetch,
  } = useQuery({
    queryKey: [QUERY_KEYS.config],
    queryFn: () => client.fetchServiceConfig(),
    staleTime: FRESH_FOR,
  });
  // Not only after a fetch: a provider drawn anew finds the answer in the cache.
  useEffect(() => {
    if (appSettings) setServiceConfigData({ data: appSettings, isLoading: false });
  }, [appSettings, setServiceConfigData]);
  return { appSettings, isLoading, refetch };
}
