import { APP_CONSTANTS } from '@/base/constants';
import type { Api } from '@/data/api';
import {
  asRecording,
  type ContinueWatchingItem,
  ITEM_TYPES,
  type ItemModel,
  type RecordingSeriesModel,
} from '@/models/items';
import type { Id } from '@/models/records/catalogue';
import type { MySubscriptions } from '@/models/records/home';
import type { Entitlements, Playouts } from '@/models/records/onDemand';
import { itemHasEnded } from '@/models/rules/assetHelpers';
import { defaultRecStorage } from '@/models/rules/recordingHelpers';

/** An item as the middleware knows it now. */
export interface FreshDetails {
  item: ItemModel;
  /** This and the next: films of VOYO only, and only where they could be had. */
  playouts?: Playouts;
  entitlements?: Entitlements;
}

interface DetailsRequest {
  api: Api;
  item: ItemModel;
  subscriptions: MySubscriptions | undefined;
  /** An answer that is still good for as long as the programme runs will do. */
  mayBeKept?: boolean;
}

const { VOYO } = APP_CONSTANTS.PLATFORMS;

export function getPlatform(item: ItemModel): string | undefined {
  const { data } = item as { data?: { pckg?: { platform?: string } } };
  return data?.pckg?.platform;
}

/** Films of partners play in the partner's own app or page. */
export const isPartner = (item: ItemModel): boolean =>
  Object.values<string | undefined>(APP_CONSTANTS.PLATFORMS).includes(getPlatform(item));

/** Kinds whose tiles hold all there is to know. */
export function isKnownWhole(item: ItemModel): boolean {
  switch (item.modelType) {
    case ITEM_TYPES.SEASON:
    case ITEM_TYPES.EPISODE:
    case ITEM_TYPES.TV_SERIES:
      return true;
    case ITEM_TYPES.VOD:
      return getPlatform(item) !== VOYO;
    default:
      return false;
  }
}

async function fetchProgram(api: Api, scheduleId: Id, mayBeKept = false) {
  const program = await api.fetchProgramDetail({ scheduleId }, !mayBeKept);
  if (!program) throw new Error(`The details of ${scheduleId} came without a programme`);
  return program;
}

async function fetchEntitlements(
  api: Api,
  platform: string,
  id: Id,
  subscriptions: MySubscriptions | undefined,
): Promise<Entitlements | undefined> {
  if (!subscriptions) return undefined;
  const packageIds = subscriptions.packages
    .filter((entry) => entry.platform === platform)
    .flatMap(({ items }) => items.map((item) => String(item.id)));
  return api.corvaneConnector.vod.getMovieEntitlements(
    platform,
    id,
    packageIds,
    subscriptions.subscriberType,
  );
}

async function fetchFilm(
  { api, subscriptions }: DetailsRequest,
  id: Id,
  platform: string | undefined,
): Promise<FreshDetails> {
  if (platform !== VOYO) return { item: await api.fetchMovie(id, platform) };
  // Without what the partner knows the film is shown all the same.
  const unknown = () => undefined;
  const [item, playouts, entitlements] = await Promise.all([
    api.fetchMovie(id, platform),
    api.corvaneConnector.vod.getPlayouts(platform).catch(unknown),
    fetchEntitlements(api, platform, id, subscriptions).catch(unknown),
  ]);
  return { item, playouts, entitlements };
}

/** The series recording that holds one of the recordings; nothing once all of them are gone. */
async function getRecSeriesItem(api: Api, { episodes }: RecordingSeriesModel) {
  const ids = new Set(episodes.map(({ data }) => data.id));
  const { items } = await api.fetchAllRecordings({ platform: defaultRecStorage });
  return items.find((item) =>
    item.modelType === ITEM_TYPES.RECORDING_SERIES
      ? item.episodes.some(({ data }) => ids.has(data.id))
      : ids.has(item.data.id),
  );
}

/** Resolves with nothing for an item that is there no more. */
export async function fetchDetails(request: DetailsRequest): Promise<FreshDetails | undefined> {
  const { api, item, mayBeKept } = request;
  switch (item.modelType) {
    case ITEM_TYPES.TV:
      return { item: await fetchProgram(api, item.getId(), mayBeKept) };
    case ITEM_TYPES.RECORDING: {
      const program = await fetchProgram(api, item.getId(), mayBeKept);
      // While it is on air it is watched on its channel.
      return { item: itemHasEnded(program) ? asRecording(program) : program };
    }
    case ITEM_TYPES.VOD:
      return isKnownWhole(item) ? { item } : fetchFilm(request, item.getId(), getPlatform(item));
    case ITEM_TYPES.SERIES:
      return { item: await api.fetchSeries(item.getId()) };
    case ITEM_TYPES.RECORDING_SERIES: {
      const series = await getRecSeriesItem(api, item);
      return series && { item: series };
    }
    case ITEM_TYPES.CONTINUE_WATCHING: {
      const { originalModelType } = item as ContinueWatchingItem;
      if (originalModelType === ITEM_TYPES.VOD) {
        return fetchFilm(request, item.getId(), getPlatform(item));
      }
      const program = await fetchProgram(api, item.getId());
      return { item: originalModelType === ITEM_TYPES.TV ? program : asRecording(program) };
    }
    default:
      return { item };
  }
}
