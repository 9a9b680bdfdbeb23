import type { ContentType } from 'expo-video';
import { deviceInfo } from '@/platform/deviceInfo';
import { ErrorCodes, MIME_TYPE } from '../../constants';
import type { LoadRequest } from '../../engineDriver';
import { EngineError } from '../../playerErrors';
import type { DrmDescriptor } from '../../types';
import { isHls } from '../hls/description';

const CONTENT_TYPES: Record<string, ContentType> = {
  [MIME_TYPE.DASH]: 'dash',
  [MIME_TYPE.MP4_VIDEO]: 'progressive',
};

function findContentType(request: LoadRequest): ContentType {
  const { url, mimeType } = request;
  if (isHls(request)) return 'hls';
  if (mimeType) return CONTENT_TYPES[mimeType] ?? 'auto';
  return url.includes('.mpd') ? 'dash' : 'auto';
}

interface StreamSource {
  uri: string;
  contentType: ContentType;
  drm?: DrmDescriptor;
}

/** Android ends the whole app over a protection that only iOS has. */
function chooseDrm(descriptors: DrmDescriptor[] = []): DrmDescriptor | undefined {
  const isIos = deviceInfo.os === 'ios';
  const known = descriptors.filter(({ type }) => (type === 'fairplay') === isIos);
  // The engine takes only one, and hardly any phone has PlayReady.
  const chosen = known.find(({ type }) => type === 'widevine') ?? known[0];
  if (chosen || descriptors.length === 0) return chosen;
  throw new EngineError(ErrorCodes.DEVICE_UNSUPPORTED, 'No protection that this system has');
}

/** Fails for a protected stream that this system can't open. */
export function createSource(request: LoadRequest): StreamSource {
  const drm = chooseDrm(request.drm);
  return { uri: request.url, contentType: findContentType(request), ...(drm && { drm }) };
}
