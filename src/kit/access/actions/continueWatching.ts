import { type UseQueryOptions, useQuery } from '@tanstack/react-query';
import type { ContinueWatchingItem } from '../../clients/clientTypes';
import { useContentData, useUserData } from '../../clients/dataClients';
import { useStore } from '../../clients/store/mobileStore';
import { QUERY_KEYS } from '../../constants/queryKeys';

type Entries = readonly ContinueWatchingItem[];

function createIndex(entries: Entries) {
  const byId = new Map<string, ContinueWatchingItem>();
  for (const entry of entries) if (!byId.has(entry.id)) byId.set(entry.id, entry);
  return { byId, series: new Set(entries.map(({ series }) => series)) };
}

const indexes = new WeakMap<Entries, ReturnType<typeof createIndex>>();

/** Every tile looks into the list, which stays the same record until it is fetched anew. */
function getIndex(entries: Entries) {
  const index = indexes.get(entries) ?? createIndex(entries);
  indexes.set(entries, index);
  return index;
}

export const isSeriesBegun = (entries: Entries | undefined, seriesId: string): boolean =>
  entries !== undefined && getIndex(entries).series.has(seriesId);

/** How far an item was watched; nothing for one that isn't in the list. */
export function getContinueWatchingOffset(entries: Entries | null | undefined, id: string) {
  const entry = entries ? getIndex(entries).byId.get(id) : undefined;
  return (
    entry && {
      continueWatchingLastTime: entry.continueWatchingLastTime ?? 0,
      continueWatchingOffset: entry.continueWatchingOffset ?? 0,
      duration: entry.duration ?? 0,
    }
  );
}

type ListOptions = Omit<
  UseQueryOptions<ContinueWatchingItem[]>,
  'queryKey' | 'queryFn' | 'enabled'
>;

/** What the viewer has begun to watch. Each viewer has a list of his own. */
export function useContinueWatchingQuery(options?: ListOptions) {
  const users = useUserData();
  const content = useContentData();
  const { userData, selectedProfile } = useStore();
  const { data: user } = useQuery({
    // Asked anew at each sign-in and sign-out.
    queryKey: [QUERY_KEYS.user, userData?.id],
    queryFn: () => users.fetchUser(),
  });
  return useQuery({
    ...options,
    queryKey: [QUERY_KEYS.continueWatchingPlaylist, user?.id, selectedProfile?.id],
    queryFn: () => content.fetchContinueWatchingPlaylist(),
    enabled: Boolean(user),
  });
}
