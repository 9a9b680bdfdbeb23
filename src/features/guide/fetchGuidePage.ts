import { APP_CONSTANTS } from '@/base/constants';
import type { Api } from '@/data/api';
import type { EpgResult } from '@/models/items/collections';
import type { ChannelListName } from '@/models/records/television';
import { getDateInterval } from '@/models/rules/epgHelpers';
import type { ChannelScope, GuideList, GuidePages, LoadResult, PageRequest } from './guidePages';

const { ALL, FAVORITES } = APP_CONSTANTS.EPG_LIST_TYPES;

export type GuideApi = Pick<Api, 'fetchChannelsBrief' | 'fetchEpg'>;

/**
 * The back end knows favourites of the guide only by their ids. Who has none, or is not signed in,
 * sees all channels.
 */
export async function findScope(
  api: GuideApi,
  { listMode, filter }: GuideList,
  isSignedIn: boolean,
): Promise<ChannelScope> {
  const filtered = filter.length > 0 ? filter : undefined;
  if (listMode !== FAVORITES || !isSignedIn) return { channelIds: filtered };
  // Not the stored order itself, which may name channels that are gone.
  const { items: favorites } = await api.fetchChannelsBrief({ list: FAVORITES }, true);
  if (favorites.length === 0) return { channelIds: filtered, favorites };
  const ids = favorites.map(({ channelId }) => channelId);
  return { channelIds: filtered?.filter((id) => ids.includes(id)) ?? ids, favorites };
}

async function fetchPage(
  api: GuideApi,
  { date, listMode }: GuideList,
  { channelIds }: ChannelScope,
  request: PageRequest,
): Promise<EpgResult> {
  // Without ids the back end would take the question for one about every channel.
  if (channelIds?.length === 0) return { items: [], totalCount: 0 };
  const channels = channelIds
    ? { channelIds: channelIds.join(',') }
    : { list: (listMode === FAVORITES ? ALL : listMode) as ChannelListName };
  return api.fetchEpg({ ...channels, ...getDateInterval(date), ...request });
}

/** Asks for the page that is wanted now, and tells the state what came of it. */
export async function loadPage(
  api: GuideApi,
  { list, request, scope: known }: GuidePages,
  isSignedIn: boolean,
): Promise<LoadResult> {
  try {
    const scope = known ?? (await findScope(api, list, isSignedIn));
    const page = await fetchPage(api, list, scope, request);
    return { type: 'pageLoaded', request, scope, page };
  } catch (error) {
    return { type: 'pageFailed', request, error };
  }
}
