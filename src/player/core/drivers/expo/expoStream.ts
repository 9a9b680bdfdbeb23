import type { VideoPlayer } from 'expo-video';
import { millisecondsToSeconds, SECOND, toWholeMilliseconds } from '@/base/time/units';
import { deviceInfo } from '@/platform/deviceInfo';
import { type LoadRequest, NO_STREAM, type StreamState } from '../../engineDriver';
import type { PlayerThumbnail } from '../../types';
import { describeHls } from '../hls/description';
import { HlsPreviews } from '../hls/previews';
import { createSource } from './expoSource';
import { StreamList } from './streamList';

/** Between one question for the list and the next. */
const LIST_PAUSE = 10 * SECOND;

interface EnginePlace {
  currentTime: number;
  currentLiveTimestamp: number | null;
  bufferedPosition?: number;
}

/** Missing lengths are 0, endless or below 0, by system. */
const readLength = ({ duration }: VideoPlayer) =>
  duration > 0 && Number.isFinite(duration) ? toWholeMilliseconds(duration) : 0;

/** One stream, whichever engine plays it, with what engines don't tell about it. */
export class ExpoStream {
  readonly source;
  readonly life = new AbortController();
  /** Milliseconds, as the engine told it last: on Android each question stops the script for a while. */
  position = 0;
  /** How much is there beyond the position. */
  ahead = 0;
  /** The engine has played it, or could. */
  isReady = false;
  private list: StreamList | undefined;
  private length = 0;
  private isLive = false;
  private listAskedAt = 0;
  private previewsUrl: string | undefined;
  private readonly previews = new HlsPreviews(async () => this.previewsUrl, this.life.signal);

  constructor(request: LoadRequest) {
    this.source = createSource(request);
  }

  get state(): StreamState {
    if (!this.isReady) return NO_STREAM;
    const { list } = this;
    const live = list?.live ?? this.isLive;
    const growing = list?.growing ?? false;
    const zeroInstant = list?.zeroInstant;
    if (list && (live || growing)) {
      const { seekable } = list;
      return { live, growing, duration: seekable.end, seekable, zeroInstant };
    }
    const duration = list?.finalLength ?? this.length;
    return { live, growing, duration, seekable: { start: 0, end: duration }, zeroInstant };
  }

  /** An address that can't be read is the engine's to report; without a list it still plays. */
  async readList(): Promise<StreamList | undefined> {
    if (this.source.contentType !== 'hls') return undefined;
    this.listAskedAt = performance.now();
    const description = await describeHls(this.source.uri, this.life.signal).catch(() => undefined);
    if (description) {
      this.previewsUrl = description.previewsUrl;
      if (this.list) this.list.renew(description);
      else this.list = new StreamList(description);
    }
    return this.list;
  }

  get needsList(): boolean {
    return Boolean(this.list?.isDoubtful) && performance.now() - this.listAskedAt > LIST_PAUSE;
  }

  /** The engine could play. */
  begin(player: VideoPlayer): void {
    this.isReady = true;
    this.read(player);
    if (this.list || !player.isLive) return;
    // Without a list the engine's own beginning tells where the present is.
    const reached = this.position;
    const instant = player.currentLiveTimestamp;
    const zeroInstant = instant ? instant - reached : undefined;
    const outline = { live: true, growing: false, zeroInstant };
    this.list = new StreamList({ ...outline, windowLength: reached, reserve: 0 });
  }

  /** Reads the place from the engine itself. Only where waiting for the next report won't do. */
  read(player: VideoPlayer): void {
    const { currentTime } = player;
    const currentLiveTimestamp = this.list?.live ? player.currentLiveTimestamp : null;
    this.follow(player, { currentTime, currentLiveTimestamp });
  }

  follow(player: VideoPlayer, place: EnginePlace): void {
    this.length = readLength(player) || this.length;
    this.isLive = player.isLive;
    const position = Math.round(place.currentTime * SECOND + this.getOffset(place));
    if (Number.isFinite(position)) this.position = Math.max(0, position);
    const { bufferedPosition = 0, currentTime } = place;
    this.ahead = Math.max(0, toWholeMilliseconds(bufferedPosition - currentTime) || 0);
  }

  /** Moves the engine. Relative steps would start from where an unfinished seek began. */
  move(player: VideoPlayer, position: number): void {
    const offset = this.list?.live ? this.getOffset(player) : 0;
    player.currentTime = millisecondsToSeconds(position - offset);
  }

  getThumbnail(position: number): Promise<PlayerThumbnail | null> {
    return this.previews.getPicture(position);
  }

  /**
   * Stream time at which the engine's own scale begins. On Android that is the start of a live
   * window, which moves on; the wall clock gives a scale that stays.
   */
  private getOffset(place: EnginePlace): number {
    const { list } = this;
    if (!list?.live) return 0;
    if (list.zeroInstant === undefined) return deviceInfo.os === 'android' ? list.elapsed : 0;
    const { currentTime, currentLiveTimestamp } = place;
    if (!currentLiveTimestamp) return 0;
    return currentLiveTimestamp - currentTime * SECOND - list.zeroInstant;
  }
}
