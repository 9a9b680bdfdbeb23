import type { ContentType, VideoPlayer } from 'expo-video';
import { toWholeMilliseconds } from '@/base/time/units';
import { MIME_TYPE } from '../../constants';
import { type LoadRequest, NO_STREAM, type StreamState } from '../../engineDriver';
import type { DrmDescriptor, PlayerThumbnail } from '../../types';
import { type HlsDescription, isHls } from '../hls/description';
import { HlsPreviews } from '../hls/previews';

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

/** One stream in the engine, with what the engine itself doesn't tell about it. */
export class ExpoStream {
  readonly source: StreamSource;
  readonly life = new AbortController();
  description: HlsDescription | undefined;
  /** The engine has played it, or could. */
  isReady = false;
  /** It has failed once although the server answers. */
  hasFailedByItself = false;
  private readonly player: VideoPlayer;
  private latest = { position: 0, state: NO_STREAM };
  private isBroken = false;
  private readonly previews = new HlsPreviews(
    async () => this.description?.previewsUrl,
    this.life.signal,
  );

  constructor(player: VideoPlayer, request: LoadRequest) {
    this.player = player;
    this.source = {
      uri: request.url,
      contentType: findContentType(request),
      drm: request.drm?.[0],
    };
  }

  /**
   * On Android the position in a live stream counts from the start of a window that moves; the
   * wall clock gives a scale that stays.
   */
  get position(): number {
    if (this.isBroken) return this.latest.position;
    const { live, zeroInstant } = this.description ?? {};
    const instant = live ? this.player.currentLiveTimestamp : null;
    return instant === null || zeroInstant === undefined
      ? toWholeMilliseconds(this.player.currentTime)
      : Math.round(instant - zeroInstant);
  }

  get state(): StreamState {
    if (this.isBroken) return this.latest.state;
    const { growing = false, zeroInstant, windowLength } = this.description ?? {};
    const live = this.description?.live ?? this.player.isLive;
    const duration = toWholeMilliseconds(this.player.duration);
    if (!live) {
      return { live, growing, duration, seekable: { start: 0, end: duration }, zeroInstant };
    }
    const { reserve = 0, readAt = performance.now() } = this.description ?? {};
    // The engine's own distance to the present is counted from the clock of the device.
    const listEnd = (windowLength ?? duration) + Math.round(performance.now() - readAt);
    const end = Math.max(0, listEnd - reserve);
    const start = Math.max(0, listEnd - (windowLength ?? duration));
    return { live, growing: false, duration, seekable: { start, end }, zeroInstant };
  }

  /** The engine forgets position and length when it fails, so they are kept as they were. */
  remember(): void {
    this.latest = { position: this.position, state: this.state };
  }

  hold(): void {
    this.isBroken = true;
  }

  release(): void {
    this.isBroken = false;
  }

  /** False when the engine itself has to move. */
  moveHeld(position: number): boolean {
    if (this.isBroken) this.latest.position = position;
    return this.isBroken;
  }

  getThumbnail(position: number): Promise<PlayerThumbnail | null> {
    return this.previews.getPicture(position);
  }
}
