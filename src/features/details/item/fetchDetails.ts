import { APP_CONSTANTS } from '@/base/constants';
import { inTime } from '@/base/time/inTime';
import type { Api } from '@/data/api';
import {
  type AnyProgramModel,
  asRecording,
  type ContinueWatchingItem,
  ITEM_TYPES,
  type ItemModel,
  ProgramModel,
  type RecordedProgramModel,
  type RecordingModel,
  type RecordingSeriesModel,
} from '@/models/items';
import type { Id } from '@/models/records/catalogue';
import type { Entitlements, Playouts } from '@/models/records/onDemand';
import { itemHasEnded } from '@/models/rules/assetHelpers';
import {
  defaultRecStorage,
  hasRecordingData,
  isRecordingFinished,
} from '@/models/rules/recordingHelpers';
import type { StoreContextValue } from '@/state/store';
import { fetchEntitlements, fetchPlayouts, getPlatform, PATIENCE } from '../partner';

/** An item as the middleware knows it now. */
export interface FreshDetails {
  item: ItemModel;
  /** This and the next: films of VOYO only, and only where they could be had. */
  playouts?: Playouts;
  entitlements?: Entitlements;
  /** The partner is slow: both follow. */
  offerToCome?: Promise<PartnerOffer>;
}

type PartnerOffer = Pick<FreshDetails, 'playouts' | 'entitlements'>;

interface DetailsRequest {
  item: ItemModel;
  viewer: Pick<StoreContextValue, 'appManager' | 'mySubscriptions'>;
  /** An answer that is still good for as long as the programme runs will do. */
  mayBeKept?: boolean;
}

const { VOYO } = APP_CONSTANTS.PLATFORMS;

/** Films of partners play in the partner's own app or page. */
export const isPartner = (item: ItemModel): boolean =>
  Object.values<string | undefined>(APP_CONSTANTS.PLATFORMS).includes(getPlatform(item));

/** The partner tells what is left of the viewer's package. */
export const countsPlays = (item: ItemModel): boolean => getPlatform(item) === VOYO;

/** Kinds whose tiles hold all there is to know. */
export function isKnownWhole(item: ItemModel): boolean {
  switch (item.modelType) {
    case ITEM_TYPES.SEASON:
      // Opened before the series had its episodes.
      return item.episodes.length > 0;
    case ITEM_TYPES.EPISODE:
    case ITEM_TYPES.TV_SERIES:
      return true;
    case ITEM_TYPES.VOD:
      return !countsPlays(item);
    default:
      return false;
  }
}

async function fetchProgram(api: Api, scheduleId: Id, mayBeKept = false) {
  const program = await api.fetchProgramDetail({ scheduleId }, !mayBeKept);
  if (!program) throw new Error(`The details of ${scheduleId} came without a programme`);
  return program;
}

/** `item`: the film, or an entry that stands for it. */
async function fetchFilm({ viewer, item }: DetailsRequest): Promise<FreshDetails> {
  const platform = getPlatform(item);
  const film = viewer.appManager.getApi().fetchMovie(item.getId() ?? '', platform);
  if (platform !== VOYO) return { item: await film };
  // The film is shown without them too, and a press on play asks again.
  const unknown = () => undefined;
  const offer: Promise<PartnerOffer> = Promise.all([
    fetchPlayouts(viewer, item).catch(unknown),
    viewer.mySubscriptions && fetchEntitlements(viewer, item).catch(unknown),
  ]).then(([playouts, entitlements]) => ({ playouts, entitlements }));
  const [fetched, known] = await Promise.all([film, inTime(offer, PATIENCE)]);
  return known ? { item: fetched, ...known } : { item: fetched, offerToCome: offer };
}

/**
 * Some recordings don't tell which showing they are of, so there is nothing to ask for: what they
 * know of themselves is enough to play and to delete them.
 */
function describeRecording(recording: RecordingModel | RecordedProgramModel): AnyProgramModel {
  // The player's way to the details gives back what came from here.
  if (recording instanceof ProgramModel) return recording;
  const { data, locale } = recording;
  const program = new ProgramModel(
    {
      id: 0,
      programId: data.programId,
      name: data.title,
      series: false,
      longDescription: data.description,
      start: data.startTime,
      end: data.endTime,
      channelId: data.channelId,
      channelname: data.channelName,
      channelLogoUrl: data.channelLogo,
      thumbnailsEnabled: data.thumbnailsEnabled,
    },
    locale,
  );
  program.recordings.push(recording);
  return program;
}

/**
 * All recordings of the series; nothing once they are gone. The item that was opened may hold only
 * some of them, those that are made or those that are planned.
 */
async function getRecSeriesItem(api: Api, series: RecordingSeriesModel) {
  const { items } = await api.fetchAllRecordings({ platform: defaultRecStorage });
  return items.find(
    (item) =>
      item.modelType === ITEM_TYPES.RECORDING_SERIES && item.getSeriesId() === series.getSeriesId(),
  );
}

/** Resolves with nothing for an item that is there no more. */
export async function fetchDetails(request: DetailsRequest): Promise<FreshDetails | undefined> {
  const { viewer, item, mayBeKept } = request;
  const api = viewer.appManager.getApi();
  switch (item.modelType) {
    case ITEM_TYPES.TV:
      return { item: await fetchProgram(api, item.getId(), mayBeKept) };
    case ITEM_TYPES.RECORDING: {
      const program = item.getId()
        ? await fetchProgram(api, item.getId(), mayBeKept)
        : describeRecording(item);
      // While it is on air it is watched on its channel.
      const isFinished = hasRecordingData(program)
        ? isRecordingFinished(program)
        : itemHasEnded(program);
      return { item: isFinished ? asRecording(program) : program };
    }
    case ITEM_TYPES.VOD:
      return isKnownWhole(item) ? { item } : fetchFilm(request);
    case ITEM_TYPES.SERIES:
      return { item: await api.fetchSeries(item.getId()) };
    case ITEM_TYPES.SEASON: {
      if (isKnownWhole(item)) return { item };
      const { seasons } = await api.fetchSeries(item.getSeriesId());
      return { item: seasons.find((season) => season.getId() === item.getId()) ?? item };
    }
    case ITEM_TYPES.RECORDING_SERIES: {
      const series = await getRecSeriesItem(api, item);
      return series && { item: series };
    }
    case ITEM_TYPES.CONTINUE_WATCHING: {
      const { originalModelType } = item as ContinueWatchingItem;
      if (originalModelType === ITEM_TYPES.VOD) {
        return fetchFilm(request);
      }
      const program = await fetchProgram(api, item.getId());
      return { item: originalModelType === ITEM_TYPES.TV ? program : asRecording(program) };
    }
    default:
      return { item };
  }
}
