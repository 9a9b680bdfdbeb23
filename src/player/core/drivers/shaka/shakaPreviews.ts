import type shaka from 'shaka-player/dist/shaka-player.compiled-es2021';
import { millisecondsToSeconds, toWholeMilliseconds } from '@/base/time/units';
import type { LoadRequest } from '../../engineDriver';
import type { PlayerThumbnail } from '../../types';
import { findPreviewsUrl, isHls } from '../hls/description';
import { HlsPreviews } from '../hls/previews';

/** Preview pictures of one stream. `end` drops what is still on its way. */
export interface StreamPreviews {
  getPicture(position: number): Promise<PlayerThumbnail | null>;
  end(): void;
}

/**
 * For HLS the engine would fetch the list of pictures before the first segment, and every start
 * would wait for it. Other streams name their pictures in the one list that they have.
 */
export function createPreviews(player: shaka.Player, request: LoadRequest): StreamPreviews {
  if (!isHls(request)) {
    return { getPicture: (position) => readPicture(player, position), end: () => {} };
  }
  const life = new AbortController();
  const previews = new HlsPreviews(() => findPreviewsUrl(request.url, life.signal), life.signal);
  return { getPicture: (position) => previews.getPicture(position), end: () => life.abort() };
}

async function readPicture(
  player: shaka.Player,
  position: number,
): Promise<PlayerThumbnail | null> {
  const picture = await player.getThumbnails(null, millisecondsToSeconds(position));
  if (!picture) return null;
  const start = toWholeMilliseconds(picture.startTime);
  return {
    url: picture.uris[0],
    start,
    end: start + toWholeMilliseconds(picture.duration),
    width: picture.width,
    height: picture.height,
    imageWidth: picture.imageWidth,
    imageHeight: picture.imageHeight,
    x: picture.positionX,
    y: picture.positionY,
  };
}
