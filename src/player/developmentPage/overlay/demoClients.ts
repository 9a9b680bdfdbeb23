/*
 * Answers requests for content and for the guide from the demo back end, in the shape of the two
 * client interfaces.
 */
import { HOUR } from '@/base/time/units';
import type {
  ContentDataClient,
  PreparedStream,
  SeasonOfEpisodes,
} from '@/kit/clients/clientTypes';
import type { Asset } from '@/kit/guards/asset';
import type { Channel } from '@/kit/guards/channel';
import { DEMO_BACK_END } from '@/platform/demoBackEnd';
import type { EpgDataClient } from '../../data/epgDataClient';

async function ask<Answer>(path: string): Promise<Answer> {
  const response = await fetch(`${DEMO_BACK_END}/kit${path}`);
  // `fetch` does not reject on a status such as 404, so without this check an error's body would
  // be taken for data.
  if (!response.ok) throw new Error(`The demo back end answered ${response.status} to ${path}`);
  return response.json();
}

export const fetchAsset = ({ type, id }: Pick<Asset, 'id' | 'type'>) =>
  ask<Asset>(`/assets/${type}/${id}`);

const RELATED_FILMS = ['1002', '1003', '1004', '1005', '1006', '1007'];

/**
 * The films come in the order of the ids, and one failure fails the whole list.
 */
export const fetchRelated = () =>
  Promise.all(RELATED_FILMS.map((id) => fetchAsset({ type: 'movie', id })));

export const contentClient: ContentDataClient = {
  fetchAsset,
  fetchEpisodes: (seriesId) => ask<SeasonOfEpisodes[]>(`/series/${seriesId}/seasons`),
  fetchContinueWatchingPlaylist: async () => [],
  prepareStream: ({ type, id }) => ask<PreparedStream>(`/streams/${type}/${id}`),
};

export const epgClient: EpgDataClient = {
  // The guide covers two hours either side of the moment, whatever start and count are asked for:
  // for 20:00 it runs from 18:00 to 22:00.
  getEpgData: (_from, _count, moment) => {
    const now = moment.getTime();
    return ask<Channel[]>(`/guide?from=${now - 2 * HOUR}&to=${now + 2 * HOUR}`);
  },
};
