import type { ChannelsBriefParams, EpgParams } from '@/models/records/television';
import {
  DEFAULT_EPG_LIMIT,
  DEFAULT_LIST_MODE,
  getDateInterval,
  INITIAL_EPG_OFFSET,
} from '@/models/rules/epgHelpers';

/** First page of the guide as it opens without a choice of the viewer. */
const FIRST_PAGE = {
  list: DEFAULT_LIST_MODE,
  limit: DEFAULT_EPG_LIMIT,
  offset: INITIAL_EPG_OFFSET,
};

interface GuideApi {
  fetchChannelsBrief(params: ChannelsBriefParams): Promise<unknown>;
  fetchEpg(params: EpgParams): Promise<unknown>;
}

/** Fills the cache while the app starts. When it fails, the guide asks for itself. */
export async function preFetchEPG(api: GuideApi): Promise<void> {
  try {
    // The guide cache takes the ids of a page from this list.
    await api.fetchChannelsBrief({ list: FIRST_PAGE.list });
    await api.fetchEpg({ ...FIRST_PAGE, ...getDateInterval() });
  } catch {
    // Nobody waits for it.
  }
}
