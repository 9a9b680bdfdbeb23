import { getDeviceName, getTolvaDeviceType } from '@/base/device';
import { ITEM_TYPES } from '../../items/kinds';
import type { AnyProgramModel, ProgramModel } from '../../items/programModel';
import type { RecordingPlatformIds } from '../../items/types';
import type { StreamOptions, StreamService } from '../../records/television';
import { getFirstEpisode } from '../recordingHelpers/firstEpisode';
import {
  getRecordingForItem,
  isRecordingFinished,
  type RecordedItem,
} from '../recordingHelpers/recordings';
import { isLiveTv, itemHasEnded, type TimedItem } from './itemKinds';

interface NumberedEpisode {
  data?: { id?: number; episodeNumber?: number };
}

export interface PlayableItem extends TimedItem, RecordedItem {
  getId?(): number | string | undefined;
  getChannelId?(): number | undefined;
  /** Recordings: their ids on the platforms. */
  ids?: RecordingPlatformIds;
  data?: object;
  /** Written by `playLive`. */
  forceUsingChannelId?: boolean;
  seasons?: readonly { episodes: readonly NumberedEpisode[] }[];
  episodes?: readonly NumberedEpisode[];
}

/** The stream that an item plays as when nobody asks for another. */
export function getStreamTypeByItemType(item: PlayableItem): StreamService {
  if (!isLiveTv(item)) return 'VOD';
  if (item.forceUsingChannelId) return 'LIVE';
  return itemHasEnded(item) ? 'ARCHIVE' : 'LIVE';
}

/**
 * For a programme that the back end says is on air, or a reminder of one that begins: its channel
 * plays live, whatever the clock of the device says. A copy, since the data access keeps the
 * programme, and later its details are to play the archive.
 */
export const playLive = (program: AnyProgramModel): ProgramModel =>
  Object.assign(program.copyWith({}), { forceUsingChannelId: true });

/** Without an episode 1 the lowest-numbered one starts the season. */
function getOpeningEpisode(episodes: readonly NumberedEpisode[] = []): NumberedEpisode | undefined {
  const getNumber = (episode: NumberedEpisode) => episode.data?.episodeNumber ?? Infinity;
  return (
    getFirstEpisode(episodes) ??
    episodes.reduce<NumberedEpisode | undefined>(
      (lowest, episode) => (lowest && getNumber(lowest) <= getNumber(episode) ? lowest : episode),
      undefined,
    )
  );
}

export async function getTvStreamOptions(
  item: PlayableItem,
  service: StreamService = 'LIVE',
): Promise<StreamOptions> {
  const options: StreamOptions = {
    service,
    name: await getDeviceName(),
    devtype: getTolvaDeviceType(),
  };
  if (service === 'ARCHIVE') options.id = item.getId?.();
  else if (service === 'LIVE') options.id = item.getChannelId?.();
  return options;
}

export const getBaseStreamOptions = (
  item: PlayableItem,
  service: StreamService,
): StreamOptions => ({ id: item.getId?.(), service });

export const getSeasonStreamOptions = (
  item: PlayableItem,
  service: StreamService,
): StreamOptions => ({ id: getOpeningEpisode(item.episodes)?.data?.id, service });

export const getSeriesStreamOptions = (
  item: PlayableItem,
  service: StreamService,
): StreamOptions => ({ id: getOpeningEpisode(item.seasons?.[0]?.episodes)?.data?.id, service });

/** Until its end a recording plays as its channel, afterwards from the storage. */
export async function getRecordingStreamOptions(item: PlayableItem): Promise<StreamOptions> {
  if (!itemHasEnded(item) && !isRecordingFinished(item)) return getTvStreamOptions(item, 'LIVE');
  // The recordings pages list recordings themselves, which hold no list of recordings.
  const record = item.data as { id?: number } | undefined;
  const id = getRecordingForItem(item).data?.id ?? item.ids?.go ?? record?.id;
  return { id, service: 'DVR' };
}

async function getOptionsByKind(
  item: PlayableItem,
  service?: StreamService,
): Promise<StreamOptions> {
  const onDemandService = service ?? 'VOD';
  switch (item.modelType) {
    case ITEM_TYPES.TV:
      return getTvStreamOptions(item, service);
    case ITEM_TYPES.SERIES:
      return getSeriesStreamOptions(item, onDemandService);
    case ITEM_TYPES.SEASON:
      return getSeasonStreamOptions(item, onDemandService);
    case ITEM_TYPES.RECORDING:
      return getRecordingStreamOptions(item);
    default:
      return getBaseStreamOptions(item, onDemandService);
  }
}

/** Without a service, programmes play live and titles of the catalogue as such. */
export async function getStreamOptionsByType(
  item: PlayableItem,
  service?: StreamService,
  profile?: string,
): Promise<StreamOptions> {
  const options = await getOptionsByKind(item, service);
  if (profile) options.prof = profile;
  options.ecid = '';
  options.drm = 'verimatrix';
  return options;
}

interface PlayedStream {
  streamType?: string;
}

export const isStreamLive = ({ streamType }: PlayedStream): boolean => streamType === 'LIVE';

/** No stream type stands for timeshift; the player asks this before it knows the type. */
export const isStreamTimeshift = ({ streamType }: PlayedStream): boolean => !streamType;
