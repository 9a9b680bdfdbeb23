/*
 * Returns a function that merges changes into the session, which keeps them, and into the cached
 * configuration, which shows them to its readers without a fetch.
 */
import { useQueryClient } from '@tanstack/react-query';
import { QUERY_KEYS } from '@/kit/constants/queryKeys';
import { mergeTrees } from '@/kit/runtime/mergeTrees';
import type { Features, ServiceConfig } from '@/kit/settings/AppSettingsData';
import { session } from './session';

/** Changes features of the running application, as its CMS could. */
export function useFeatureSwitch() {
  const queryClient = useQueryClient();
  return (features: Partial<Features>) => {
    session.change({ features: mergeTrees(features, session.get().features) });
    // While no configuration is cached the updater returns undefined, and the query client then
    // leaves the cache as it is.
    queryClient.setQueryData<ServiceConfig>(
      [QUERY_KEYS.config],
      (config) => config && (mergeTrees({ features }, config) as ServiceConfig),
    );
  };
}
