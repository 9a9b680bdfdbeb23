/*
 * Turns what the kit, the pages and the guide ask for into paths for `askDemo`. `fetchAsset` runs
 * its answer through a guard; the other answers pass on as they come, under the type declared for
 * them. The guide client has no request of its own but goes through `pagesClient`.
 */
import { HOUR } from '@/base/time/units';
import type {
  ContentDataClient,
  ContinueWatchingItem,
  PreparedStream,
  SeasonOfEpisodes,
} from '@/kit/clients/clientTypes';
import { ASSET_TYPE } from '@/kit/constants/modelEnums';
import { type Asset, AssetGuard } from '@/kit/guards/asset';
import type { Channel } from '@/kit/guards/channel';
import { decodeApiResponseWith } from '@/kit/guards/guardKit';
import type { PageSection } from '@/kit/guards/pageSection';
import type { EpgDataClient } from '@/player/data/epgDataClient';
import { askDemo } from './askDemo';
import { getOwnPath } from './userClient';

export interface HomeDocument {
  hero: Asset;
  genres: { id: string; label: string }[];
  sections: PageSection[];
}

/**
 * Encodes the inserted values and leaves the literal texts alone. Without a start value `reduce`
 * begins at index 1, so `values[index - 1]` is the value just before each text:
 * `/assets/${'a/b'}/${7}` becomes `/assets/a%2Fb/7`.
 */
const write = (texts: TemplateStringsArray, ...values: (string | number)[]) =>
  texts.reduce((path, text, index) => path + encodeURIComponent(values[index - 1] ?? '') + text);

const CLIP_TYPES: readonly string[] = [ASSET_TYPE.CLIP];

/**
 * A clip marked as a trailer keeps its own type; any other type so marked is asked for as
 * 'trailer'.
 */
const getStreamType = ({ type, isTrailer }: Asset) =>
  isTrailer && !CLIP_TYPES.includes(type) ? 'trailer' : type;

export const contentClient: ContentDataClient = {
  fetchEpisodes: (seriesId) => askDemo<SeasonOfEpisodes[]>(write`/series/${seriesId}/seasons`),
  async fetchAsset({ id, type }) {
    const path = write`/assets/${type}/${id}`;
    return decodeApiResponseWith(AssetGuard, await askDemo(path), path);
  },
  fetchContinueWatchingPlaylist: () => askDemo<ContinueWatchingItem[]>(getOwnPath('/begun')),
  async prepareStream(asset, assetId) {
    const path = write`/streams/${getStreamType(asset)}/${assetId}`;
    const query = asset.isStartOver ? '?startOver=true' : '';
    const answer = await askDemo<PreparedStream & { refusal?: string }>(path + query);
    // A refusal comes inside a successful reply, so `askDemo` doesn't reject and it has to be
    // turned into an error here.
    if (answer.refusal) throw new Error(answer.refusal);
    return answer;
  },
};

/** What the pages of this application show beside what the kit asks for by itself. */
export const pagesClient = {
  fetchHome: () => askDemo<HomeDocument>('/home'),
  fetchSection: (id: string) => askDemo<PageSection>(write`/sections/${id}`),
  fetchGuide: (from: number, to: number, channelId?: string) =>
    askDemo<Channel[]>(
      `/guide?from=${from}&to=${to}${channelId ? write`&channel=${channelId}` : ''}`,
    ),
};

export const guideClient: EpgDataClient = {
  getEpgData: (_from, hours, moment) => {
    // The window hangs on `moment` alone: 3 hours at 12:00 ask for 11:00 to 15:00.
    const now = moment.getTime();
    return pagesClient.fetchGuide(now - HOUR, now + hours * HOUR);
  },
};
