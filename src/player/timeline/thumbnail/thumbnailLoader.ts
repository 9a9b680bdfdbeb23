/*
 * Turns requested positions into pictures, one load after the other. `request` stores a wish and
 * starts `run` if it is idle; `run` takes wishes until none is left and passes each result to
 * `show`. The record keeps the last image's url and size, so further tiles of the same image need
 * neither a new prefetch nor a new measurement.
 */
import { Image } from 'expo-image';
import type { PlayerInstance } from '../../core/playerInstance';
import type { PlayerThumbnail } from '../../core/types';
import { getThumbnailSize } from '../../overlayState/sizes';

export type ThumbnailPlayer = Pick<PlayerInstance, 'getThumbnails' | 'logger'>;

/** What is remembered of the last image: many pictures lie in one. */
export interface LoaderRecord {
  preloadedUrl?: string;
  cachedUrl?: string;
  cachedWidth?: number;
  cachedHeight?: number;
}

/**
 * Completes a picture whose image size is unknown, measuring only when the url differs from the
 * remembered one or its size is missing. The record is changed in place, and a failed measurement
 * is left to the caller to catch.
 */
export async function includeImageSize(
  record: LoaderRecord,
  thumbnail: PlayerThumbnail,
): Promise<PlayerThumbnail> {
  const { url, imageWidth, imageHeight } = thumbnail;
  if (imageWidth && imageHeight) return thumbnail;
  if (url && (url !== record.cachedUrl || !record.cachedWidth || !record.cachedHeight)) {
    const { width, height } = await getThumbnailSize(url);
    Object.assign(record, { cachedUrl: url, cachedWidth: width, cachedHeight: height });
  }
  if (!url) return thumbnail;
  return { ...thumbnail, imageWidth: record.cachedWidth, imageHeight: record.cachedHeight };
}

/**
 * The end is exclusive: a picture from 0 to 10 covers 9 but not 10. Null covers nothing, so a
 * position without a picture is asked for again.
 */
const covers = (thumbnail: PlayerThumbnail | null, position: number) =>
  thumbnail !== null && thumbnail.start <= position && position < thumbnail.end;

/** Loads one picture at a time; of the positions wished for meanwhile only the newest counts. */
export class ThumbnailLoader {
  readonly record: LoaderRecord = {};
  private readonly show: (thumbnail: PlayerThumbnail | null) => void;
  private active: PlayerThumbnail | null = null;
  private wish: { player: ThumbnailPlayer; position: number } | null = null;
  private isLoading = false;
  private isCancelled = false;

  /** `show` gets null for a position without a picture. */
  constructor(show: (thumbnail: PlayerThumbnail | null) => void) {
    this.show = show;
  }

  start(): void {
    this.isCancelled = false;
  }

  /**
   * The request under way is not aborted; its result is dropped when it returns, unless `start`
   * has been called by then.
   */
  cancel(): void {
    this.isCancelled = true;
    this.wish = null;
  }

  request(player: ThumbnailPlayer, position: number): void {
    if (!Number.isFinite(position) || covers(this.active, position)) return;
    this.wish = { player, position };
    // A running loop finds the new wish by itself after its current load.
    if (!this.isLoading) void this.run();
  }

  private async run(): Promise<void> {
    this.isLoading = true;
    while (this.wish) {
      const { player, position } = this.wish;
      // Cleared before the await: a wish that arrives during the load must survive it.
      this.wish = null;
      const thumbnail = await this.load(player, position);
      if (this.isCancelled) break;
      this.active = thumbnail;
      this.show(thumbnail);
    }
    this.isLoading = false;
  }

  private async load(player: ThumbnailPlayer, position: number): Promise<PlayerThumbnail | null> {
    try {
      const [thumbnail] = await player.getThumbnails([position]);
      if (!thumbnail || this.isCancelled) return null;
      // Not awaited, so the picture need not wait for the download. useThumbnail also reads this
      // url, to stop fetching ahead while hidden.
      if (thumbnail.url && thumbnail.url !== this.record.preloadedUrl) {
        this.record.preloadedUrl = thumbnail.url;
        void Image.prefetch(thumbnail.url, 'memory-disk');
      }
      return await includeImageSize(this.record, thumbnail);
    } catch (error) {
      // A failure counts as a position without a picture, which keeps the loop in `run` going for
      // later wishes.
      player.logger.warn(`Failed to load thumbnail for ${position}`, error);
      return null;
    }
  }
}
