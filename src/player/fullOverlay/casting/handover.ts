import { millisecondsToSeconds, secondsToMilliseconds } from '@/base/time/units';
import type { Asset } from '@/kit/guards/asset';
import type { CastLoadRequest, CastMediaStatus } from '@/platform/googleCast/types';
import { SeekType } from '../../core/constants';
import type { PlayerInstance } from '../../core/playerInstance';
import type { PlayerSource } from '../../core/types';
import { isLiveTelevision } from '../../data/epgData';
import { getEpisodeSubtitle } from '../../data/getEpisodeSubtitle';

/** Where playback goes on, as the engine host takes it. */
export interface PlaybackStart {
  startPosition: number;
  startPositionType: SeekType;
}

/** Nothing before the stream is there. */
export function readPlayer(player: PlayerInstance | null | undefined): PlaybackStart | undefined {
  if (!player?.isMetadataLoaded) return undefined;
  const { currentTime, timeshiftRange: window } = player;
  if (!window) return { startPosition: currentTime, startPositionType: SeekType.CURRENT_TIME };
  // The two sides count the time of a live stream from different moments, but share its edge.
  const offset = player.isOnLiveEdge() ? 0 : currentTime - window.end;
  return { startPosition: Math.min(0, offset), startPositionType: SeekType.TIMESHIFT };
}

export function readReceiver(status: CastMediaStatus): PlaybackStart {
  const { streamPosition, liveSeekableRange: window, mediaInfo } = status;
  // A receiver that tells no window plays the present.
  if (!window && mediaInfo?.streamType === 'live') {
    return { startPosition: 0, startPositionType: SeekType.TIMESHIFT };
  }
  const position = streamPosition - (window?.endTime ?? 0);
  return {
    startPosition: secondsToMilliseconds(window ? Math.min(0, position) : position),
    startPositionType: window ? SeekType.TIMESHIFT : SeekType.CURRENT_TIME,
  };
}

/** How far behind the live edge a receiver has to go once it knows the window; 0 for none. */
export const getLiveOffset = (asset: Asset, { startPosition }: PlaybackStart): number =>
  isLive(asset) ? millisecondsToSeconds(Math.min(0, startPosition)) : 0;

const isLive = (asset: Asset) => isLiveTelevision(asset) || asset.isLive === true;

/** Title, picture, stream and position for a receiver. */
export function createLoadRequest(
  asset: Asset,
  source: PlayerSource,
  start: PlaybackStart,
): CastLoadRequest {
  const { url, mimeType, drm, posters, metadata } = source;
  const startTime = millisecondsToSeconds(Math.max(0, start.startPosition));
  return {
    mediaInfo: {
      contentId: asset.id,
      contentUrl: url,
      contentType: mimeType,
      streamType: isLive(asset) ? 'live' : 'buffered',
      metadata: {
        type: 'movie',
        title: asset.title || metadata?.title || '',
        subtitle: (asset.subtitle || getEpisodeSubtitle(asset)) ?? undefined,
        images: posters?.slice(0, 1) ?? [],
      },
      customData: { logo: asset.channelLogo ?? undefined },
    },
    ...(!isLive(asset) && { startTime }),
    // Licence addresses may hold tokens.
    ...(drm && { customData: { drm } }),
  };
}
