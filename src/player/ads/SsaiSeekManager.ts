import { SECOND } from '@/base/time/units';
import { AdsManager, type SsaiSeekAdjustment, type SsaiSeekRequest } from '../core/adsManager';
import { SeekType } from '../core/constants';
import type { PlayerSource, SourceMetadata } from '../core/types';
import { getContentTime, getMediaTime } from './contentTime';
import { adjustSeek, type SeekPoint } from './seekPolicy';
import { findAdAt, type SsaiAdvertisement } from './types';

/** Two lists may place an ad a little differently. */
const SAME_START = SECOND;

/**
 * Ads that are a part of the stream: the list of them, its times, and how a seek is changed so that
 * they are watched. `BaseSsaiManager` adds what happens while they play.
 */
export abstract class SsaiSeekManager extends AdsManager {
  protected advertisements: SsaiAdvertisement[] = [];
  /** Where the position was at the last evaluation; -1 in content. */
  protected currentIndex = -1;
  /** Outlives a rebuild of the list. */
  protected currentAdvertisement: SsaiAdvertisement | null = null;
  /** Where the viewer wanted to go when an ad was forced on them, as they asked for it. */
  protected snapbackTime: number | undefined;
  protected snapbackType: SeekType = SeekType.CURRENT_TIME;
  protected startupAdvertisement = false;
  /** The current ad has been watched without a jump. */
  protected continuousPlayback = false;
  protected hasSeeked = true;
  /** Wall clock minus stream time; null on a stream without a clock, nothing until that is known. */
  protected utcOffset: number | null | undefined;

  protected abstract getAdvertisements(): SsaiAdvertisement[];
  protected abstract onTimeUpdate(): void;

  async load(source: PlayerSource, _metadata?: SourceMetadata): Promise<PlayerSource> {
    this.utcOffset = undefined;
    this.updateAdvertisements();
    return source;
  }

  unload(): void {
    this.advertisements = [];
    this.currentIndex = -1;
    this.currentAdvertisement = null;
    this.snapbackTime = undefined;
    this.snapbackType = SeekType.CURRENT_TIME;
    this.startupAdvertisement = false;
    this.continuousPlayback = false;
    this.hasSeeked = true;
    this.utcOffset = undefined;
  }

  setMetadata(_metadata: SourceMetadata): void {
    // Ads that come while the stream plays already get no "loadedmetadata" any more.
    this.updateUtcOffset();
    this.updateAdvertisements();
  }

  updateAdvertisements(): void {
    this.advertisements = this.getAdvertisements();
    this.findCurrentAgain();
    this.onTimeUpdate();
    this.player.events.triggerEvent('adbreaksrescheduled', {
      loadedAdBreaksOffsets: this.adBreaks,
    });
  }

  get adBreaks(): number[] {
    return this.advertisements.map(({ start }) => start);
  }

  get timelineEvents(): SsaiAdvertisement[] {
    return this.advertisements;
  }

  shouldPostponeInitialSeek(): boolean {
    return false;
  }

  getContentTime(streamTime: number): number {
    return getContentTime(this.advertisements, streamTime);
  }

  getMediaTime(contentTime: number): number {
    return getMediaTime(this.advertisements, contentTime);
  }

  seek(request: SsaiSeekRequest): SsaiSeekAdjustment {
    const options = request.options ?? {};
    const from = this.pointAt(request.from ?? this.player.currentTime);
    const to = this.pointAt(request.currentTime ?? this.player.currentTime);
    if (from.time === to.time) {
      const isHeldBack =
        request.seekingRestricted ||
        request.unskippableAdvertisement ||
        request.forcedAdvertisement;
      if (isHeldBack) this.rememberSnapback(request);
      return {};
    }
    const restrictions = this.player.seekingRestrictions ?? {};
    const ads = this.advertisements;
    const adjusted = adjustSeek({ from, to, ads, options, restrictions });
    if (adjusted.time === to.time) {
      this.snapbackTime = undefined;
      this.hasSeeked = true;
      this.continuousPlayback = false;
      return {};
    }
    if (to.advertisement && adjusted.advertisement === to.advertisement) {
      this.snapbackTime = undefined;
    } else {
      this.rememberSnapback(request);
    }
    if (options.startupPosition) this.startupAdvertisement = true;
    const place = {
      currentTime: adjusted.time,
      adBreakOffset: adjusted.advertisement?.start,
    };
    if (adjusted.time === from.time) return { ...place, unskippableAdvertisement: true };
    this.continuousPlayback = true;
    return { ...place, forcedAdvertisement: true };
  }

  protected get allowSnapback(): boolean {
    return this.player.seekingRestrictions?.advertisementSnapback ?? true;
  }

  protected updateUtcOffset(): void {
    const { currentTime, live, growing } = this.player;
    // A programme on air has its ads by the clock, also when it is watched from its beginning.
    const instant =
      live || growing ? this.player.getUTCTimestamp(currentTime)?.getTime() : undefined;
    this.utcOffset = instant === undefined ? null : instant - currentTime;
  }

  /** Any time as stream time. */
  protected getCurrentTime(time: number | undefined, type?: SeekType): number | undefined {
    if (!Number.isFinite(time) || time === undefined) return undefined;
    const { live, timeshiftRange } = this.player;
    if (type === SeekType.TIMESHIFT && live && timeshiftRange) return timeshiftRange.end + time;
    return type === SeekType.UTC ? time - (this.utcOffset ?? 0) : time;
  }

  /** Any time as epoch milliseconds; nothing when the stream has no clock. */
  protected getUtcTime(time: number | undefined, type?: SeekType): number | undefined {
    if (!Number.isFinite(time) || time === undefined) return undefined;
    if (type === SeekType.UTC) return time;
    const { live, timeshiftRange } = this.player;
    if (!live) return undefined;
    const edge = type === SeekType.TIMESHIFT ? (timeshiftRange?.end ?? 0) : 0;
    return time + (this.utcOffset ?? 0) + edge;
  }

  /** The ad under way goes on in a new list, or it would be reported from its start once more. */
  private findCurrentAgain(): void {
    const current = this.currentAdvertisement;
    if (!current) return;
    const isCurrent = ({ start }: SsaiAdvertisement) =>
      Math.abs(start - current.start) < SAME_START;
    this.currentIndex = this.advertisements.findIndex(isCurrent);
    const again = this.advertisements[this.currentIndex];
    if (!again) return;
    again.played = current.played;
    again.canSkip = current.canSkip;
    this.currentAdvertisement = again;
  }

  private pointAt(time: number): SeekPoint {
    return { time, advertisement: findAdAt(this.advertisements, time) };
  }

  private rememberSnapback({ time, type }: SsaiSeekRequest): void {
    if (!this.allowSnapback) return;
    this.snapbackTime = time;
    this.snapbackType = type;
  }
}
