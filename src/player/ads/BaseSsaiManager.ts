import { ITimelineEventPlayed, SeekType } from '../core/constants';
import type {
  AdBreakInfo,
  AdInfo,
  PlayerEventHandler,
  PlayerEventName,
  PlayerSource,
  SourceMetadata,
} from '../core/types';
import {
  type AdProgress,
  findCrossedQuartiles,
  findPlayedState,
  measureProgress,
} from './adProgress';
import { SsaiSeekManager } from './SsaiSeekManager';
import { AdTrackingEventName, findAdAt, type SsaiAdvertisement } from './types';

/** An ad's state as it was before an evaluation. */
interface Evaluation {
  time: number;
  previousTime: number;
  /** A seek happened since. */
  seeked: boolean;
  /** The previous ad had been reported as started. */
  started: boolean;
  previous: SsaiAdvertisement | null;
  next: SsaiAdvertisement | null;
}

const isSkippableAt = ({ canSkip, skipOffset }: SsaiAdvertisement, time: number) =>
  canSkip || (skipOffset !== undefined && Number.isFinite(skipOffset) && skipOffset <= time);

/** Follows playback through the ads of a stream, reports them, and returns the viewer afterwards. */
export abstract class BaseSsaiManager extends SsaiSeekManager {
  private currentStarted = false;
  private previousTime = -1;
  private shouldSnapback = false;
  /** Told at the very first instant of the ad, from which the next step begins as well. */
  private isStartTold = false;
  private readonly subscriptions: (() => void)[] = [];

  override async load(source: PlayerSource, metadata?: SourceMetadata): Promise<PlayerSource> {
    this.listen('loadedmetadata', () => this.onLoadedMetadata());
    this.listen('timeupdate', () => this.onTimeUpdate());
    this.listen('seeked', ({ from, currentTime, forcedAdvertisement }) => {
      // Being led to a forced ad is no jump of the viewer's.
      if (from !== currentTime && !forcedAdvertisement) this.hasSeeked = true;
    });
    this.listen('pause', () => this.trackCurrentAd(AdTrackingEventName.PAUSE));
    this.listen('play', () => this.trackCurrentAd(AdTrackingEventName.RESUME));
    this.listen('mutedchanged', () => {
      const { MUTE, UNMUTE } = AdTrackingEventName;
      this.trackCurrentAd(this.player.muted ? MUTE : UNMUTE);
    });
    return super.load(source, metadata);
  }

  override unload(): void {
    for (const stopListening of this.subscriptions.splice(0)) stopListening();
    const isBreakOpen = this.currentAdvertisement !== null;
    super.unload();
    this.currentStarted = false;
    this.previousTime = -1;
    this.shouldSnapback = false;
    this.isStartTold = false;
    // Whoever was told of the break is told of its end: no later stream does it for this one.
    if (isBreakOpen) this.player.events.triggerEvent('adbreakended');
  }

  get currentAdBreak(): AdBreakInfo | null {
    return this.currentAdvertisement?.adBreak ?? null;
  }

  get currentAd(): AdInfo | null {
    return this.currentAdvertisement?.ad ?? null;
  }

  get canSkipAd(): boolean {
    const ad = this.currentAdvertisement;
    return ad !== null && isSkippableAt(ad, this.player.currentTime);
  }

  skipAd(): void {
    const ad = this.advertisements[this.currentIndex];
    if (!ad || !isSkippableAt(ad, this.player.currentTime)) return;
    ad.played = ITimelineEventPlayed.SKIPPED;
    this.onAdTracking(ad, AdTrackingEventName.SKIP);
    this.continuousPlayback = false;
    const snapback = this.allowSnapback ? this.snapbackTime : undefined;
    this.snapbackTime = undefined;
    this.player.seek(
      snapback ?? ad.end,
      snapback === undefined ? SeekType.CURRENT_TIME : this.snapbackType,
      { advertisementSnapback: true },
    );
  }

  protected onLoadedMetadata(): void {
    this.updateUtcOffset();
    this.updateAdvertisements();
  }

  /** The one road of all tracking names; ad managers with beacons extend it. */
  protected onAdTracking(advertisement: SsaiAdvertisement, trackingEvent: AdTrackingEventName) {
    if (trackingEvent === AdTrackingEventName.PROGRESS) return;
    const { adBreak, ad } = advertisement;
    this.player.events.triggerEvent('adtracking', { trackingEvent, adBreak, ad });
  }

  protected onTimeUpdate(): void {
    const time = this.player.currentTime;
    if (this.player.seeking || time === this.previousTime) return;
    const next = findAdAt(this.advertisements, time) ?? null;
    const isFirst = this.previousTime < 0;
    const evaluation: Evaluation = {
      time,
      previousTime: this.previousTime,
      seeked: this.hasSeeked && !isFirst,
      started: this.currentStarted,
      previous: this.advertisements[this.currentIndex] ?? this.currentAdvertisement,
      next,
    };
    this.shouldSnapback = false;
    this.currentIndex = next ? this.advertisements.indexOf(next) : -1;
    this.currentAdvertisement = next;
    this.previousTime = time;
    this.hasSeeked = false;
    if (isFirst) this.continuousPlayback = true;
    this.reportPreviousAd(evaluation);
    this.reportNewAd(evaluation);
    this.returnViewer(time);
  }

  private reportPreviousAd({ time, previousTime, seeked, started, previous, next }: Evaluation) {
    if (!previous) return;
    let isMovedBack = false;
    if (started || !previous.dataIncomplete) {
      const progress = measureProgress(previous, previousTime, time);
      const isLeft = seeked && previous !== next;
      isMovedBack = isLeft || progress.before > progress.now;
      if (seeked) this.continuousPlayback = false;
      this.reportProgress(isLeft ? { ...progress, now: progress.before, isLeft } : progress);
    }
    if (next) return;
    this.player.events.triggerEvent('adbreakended');
    this.shouldSnapback = this.snapbackTime !== undefined && !isMovedBack;
  }

  private reportNewAd({ time, previousTime, seeked, started, previous, next }: Evaluation) {
    if (!next) return;
    const { events } = this.player;
    if (!previous) events.triggerEvent('adbreakstarted', next.adBreak);
    const isChanged = next !== previous;
    if (isChanged) this.currentStarted = false;
    if (next.dataIncomplete || (!isChanged && started)) return;
    this.currentStarted = true;
    events.triggerEvent('adstarted', next.ad);
    const progress = measureProgress(next, previousTime, time);
    if (seeked) this.continuousPlayback = false;
    this.reportProgress(seeked ? { ...progress, before: progress.now } : progress);
  }

  private reportProgress(progress: AdProgress): void {
    const { ad, before, now, length, isLeft } = progress;
    if (ad.played === ITimelineEventPlayed.UNPLAYED) {
      this.onAdTracking(ad, AdTrackingEventName.IMPRESSION);
    }
    const isAtStart = before === 0;
    if (isAtStart) this.continuousPlayback = true;
    if (isAtStart && !this.isStartTold) this.onAdTracking(ad, AdTrackingEventName.START);
    this.isStartTold = isAtStart && now === 0;
    const { played, isSeen, becomesSkippable } = findPlayedState(progress, this.continuousPlayback);
    ad.played = played;
    if (isSeen) {
      ad.canSkip = this.player.seekingRestrictions?.advertisementSkippablePersists !== false;
    }
    if (becomesSkippable) this.player.events.triggerEvent('adskippable');
    if (before > now) {
      this.onAdTracking(ad, AdTrackingEventName.REWIND);
      return;
    }
    if (now < length) this.onAdTracking(ad, AdTrackingEventName.PROGRESS);
    if (!this.continuousPlayback || isLeft) return;
    for (const name of findCrossedQuartiles(progress)) this.onAdTracking(ad, name);
  }

  /** After a forced ad the viewer gets to where they wanted to go. */
  private returnViewer(time: number): void {
    const { snapbackTime, snapbackType, startupAdvertisement: isStartup, player } = this;
    if (!this.shouldSnapback || !this.allowSnapback || snapbackTime === undefined) return;
    this.snapbackTime = undefined;
    this.startupAdvertisement = false;
    const target = player.getStreamTime(snapbackTime, snapbackType);
    const isInAd = this.advertisements.some(({ start, end }) => start <= target && target < end);
    if (isInAd && target < time) return;
    player.seek(snapbackTime, snapbackType, {
      advertisementSnapback: true,
      startupPosition: isStartup,
      suppressAdvertisements: isStartup,
    });
  }

  private listen<Name extends PlayerEventName>(name: Name, handler: PlayerEventHandler<Name>) {
    this.player.addEventListener(name, handler);
    this.subscriptions.push(() => this.player.removeEventListener(name, handler));
  }

  private trackCurrentAd(name: AdTrackingEventName): void {
    if (this.currentAdvertisement) this.onAdTracking(this.currentAdvertisement, name);
  }
}
