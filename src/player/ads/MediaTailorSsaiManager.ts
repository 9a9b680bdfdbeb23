/*
 * Opens an ad session for a source, swaps the source's address for the stream that the session
 * names, and turns the session's tracking document into the ad list the base class works with.
 * `load` opens the session and fetches the ads before it hands over; once metadata is there, the
 * document is fetched again and the list rebuilt. Tracking events send the matching beacons, and a
 * finished or skipped ad is remembered by its id so that a rebuilt list still shows it. The
 * `session` number ties the asynchronous steps together: a result is dropped when the number has
 * changed during the wait.
 */
import { secondsToMilliseconds } from '@/base/time/units';
import { ErrorCodes, ISourceTimelineEventType, ITimelineEventPlayed } from '../core/constants';
import { EngineError } from '../core/playerErrors';
import type { PlayerSource, SourceMetadata } from '../core/types';
import {
  askAdService,
  combineUrl,
  extractSessionUrl,
  sendBeacon,
  type TrackingAd,
  type TrackingDocument,
  xmlTimeToMilliseconds,
} from './adSession';
import { BaseSsaiManager } from './BaseSsaiManager';
import { AdTrackingEventName, type SsaiAdvertisement } from './types';

interface MediaTailorAdvertisement extends SsaiAdvertisement {
  trackingAd: TrackingAd;
}

/** VAST's word for a verification that the player doesn't support. */
const NOT_SUPPORTED = '2';

/**
 * Events without an entry here leave the remembered state of an ad as it is.
 */
const FINAL_STATES: Partial<Record<AdTrackingEventName, ITimelineEventPlayed>> = {
  [AdTrackingEventName.COMPLETE]: ITimelineEventPlayed.PLAYED,
  [AdTrackingEventName.SKIP]: ITimelineEventPlayed.SKIPPED,
};

/**
 * Ads that MediaTailor puts into the stream of one viewer. Playback begins with a session, which
 * names the stream to play and a document of its ads, whose beacons are sent as they are watched.
 */
export class MediaTailorSsaiManager extends BaseSsaiManager {
  private trackingUrl: string | null = null;
  private trackingAds: TrackingAd[] = [];
  /** Outlive a new list of the ads. */
  private readonly playedAdIds = new Map<string, ITimelineEventPlayed>();
  private readonly verifiedAdIds = new Set<string>();
  /** The document may still lack ads that the stream has. */
  private trackingIncompleteLoad = false;
  /** Another number, another session: what an earlier one still answers is too late. */
  private session = 0;

  canLoad(source: PlayerSource): boolean {
    return extractSessionUrl(source) !== undefined;
  }

  override async load(source: PlayerSource, metadata?: SourceMetadata): Promise<PlayerSource> {
    const sessionUrl = extractSessionUrl(source);
    if (!sessionUrl) return source;
    // Raised before the first wait, so that an earlier load still waiting finds another number and
    // gives up.
    this.session += 1;
    const { session } = this;
    const { manifestUrl, trackingUrl } = await this.openSession(sessionUrl, source);
    if (session !== this.session) return source;
    this.trackingUrl = trackingUrl;
    this.playedAdIds.clear();
    this.verifiedAdIds.clear();
    // Set before the first fetch and left on after it, because only the reload after the metadata
    // settles whether the list is complete.
    this.trackingIncompleteLoad = true;
    // A failure here rejects the whole load, whereas `reloadTracking` only logs one.
    await this.loadTracking();
    if (session !== this.session) return source;
    return super.load({ ...source, url: manifestUrl }, metadata);
  }

  override unload(): void {
    super.unload();
    this.session += 1;
    this.trackingAds = [];
    this.trackingUrl = null;
    this.playedAdIds.clear();
    this.verifiedAdIds.clear();
    this.trackingIncompleteLoad = false;
  }

  override shouldPostponeInitialSeek(): boolean {
    const isEmpty = this.trackingAds.length === 0;
    // An empty list is worth waiting for only until the reload has answered. It clears the flag on
    // failure too, so a broken document doesn't hold the seek back for good.
    return this.trackingUrl !== null && isEmpty && this.trackingIncompleteLoad;
  }

  protected getAdvertisements(): MediaTailorAdvertisement[] {
    return this.trackingAds.map((ad, index) => this.extractAdvertisement(ad, index));
  }

  protected override onLoadedMetadata(): void {
    super.onLoadedMetadata();
    if (this.trackingUrl !== null) void this.reloadTracking();
  }

  protected override onAdTracking(
    advertisement: MediaTailorAdvertisement,
    name: AdTrackingEventName,
  ): void {
    super.onAdTracking(advertisement, name);
    const { adId, trackingEvents = [] } = advertisement.trackingAd;
    // Runs on whichever event comes first for the ad; the set of verified ids keeps later ones
    // from reporting again.
    this.reportVerification(advertisement.trackingAd);
    const finalState = FINAL_STATES[name];
    if (finalState) this.playedAdIds.set(adId, finalState);
    // Progress leaves before the loop, so a tracking event of that type gets no beacon.
    if (name === AdTrackingEventName.PROGRESS) return;
    for (const { eventType, beaconUrls } of trackingEvents) {
      if (eventType === name) for (const url of beaconUrls) void sendBeacon(url);
    }
  }

  private async openSession(sessionUrl: string, { ssai }: PlayerSource) {
    const answer = await askAdService(sessionUrl, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify({ adsParams: ssai?.adsParams ?? {} }),
    });
    // A JSON `null` becomes an empty object here and ends in the EngineError below instead of a
    // TypeError.
    const { manifestUrl, trackingUrl } = (answer ?? {}) as Record<string, unknown>;
    if (typeof manifestUrl !== 'string' || typeof trackingUrl !== 'string') {
      throw new EngineError(ErrorCodes.PLAYER_SOURCE_UNAVAILABLE, 'The ad session names no stream');
    }
    return {
      manifestUrl: combineUrl(sessionUrl, manifestUrl),
      trackingUrl: combineUrl(sessionUrl, trackingUrl),
    };
  }

  private async loadTracking(): Promise<void> {
    const { session, trackingUrl } = this;
    if (trackingUrl === null) return;
    const { avails } = (await askAdService(trackingUrl)) as TrackingDocument;
    // The grouping into avails is lost here: the index runs through all ads, and each becomes a
    // break of its own.
    const ads = avails.flatMap((avail) => avail.ads);
    if (session === this.session) this.trackingAds = ads;
  }

  private async reloadTracking(): Promise<void> {
    const { session } = this;
    this.trackingIncompleteLoad = true;
    let failure: unknown;
    // The error is kept instead of thrown, so that the session check comes first and a late
    // failure isn't even logged.
    await this.loadTracking().catch((error) => {
      failure = error;
    });
    if (session !== this.session) return;
    this.trackingIncompleteLoad = false;
    if (failure) this.player.logger.warn('Failed to load advertisements', failure);
    else this.updateAdvertisements();
  }

  private extractAdvertisement(trackingAd: TrackingAd, index: number): MediaTailorAdvertisement {
    const { adId, adTitle = '', startTimeInSeconds, durationInSeconds } = trackingAd;
    const start = secondsToMilliseconds(startTimeInSeconds);
    const duration = secondsToMilliseconds(durationInSeconds);
    const skipAfter = xmlTimeToMilliseconds(trackingAd.skipOffset ?? '');
    // The document counts the skip point from the start of the ad, the list from the start of the
    // stream: PT5S in an ad at 30 s gives 35000.
    const skipOffset = skipAfter === undefined ? undefined : start + skipAfter;
    return {
      type: ISourceTimelineEventType.ADVERTISEMENT,
      start,
      end: start + duration,
      skipOffset,
      played: this.playedAdIds.get(adId) ?? ITimelineEventPlayed.UNPLAYED,
      canSkip: false,
      trackingAd,
      adBreak: { adBreakIndex: index, adBreakOffset: start, totalAds: 1 },
      ad: {
        adBreakIndex: index,
        adPosition: 0,
        title: adTitle,
        description: '',
        duration,
        skipOffset,
        inStreamAdvertisement: true,
      },
    };
  }

  private reportVerification({ adId, adVerifications = [] }: TrackingAd): void {
    // Marked before sending and by id, so a reloaded document with the same ad sends nothing
    // twice.
    if (this.verifiedAdIds.has(adId)) return;
    this.verifiedAdIds.add(adId);
    for (const { event, uri } of adVerifications.flatMap((one) => one.trackingEvents)) {
      if (event === 'verificationNotExecuted') {
        void sendBeacon(uri.replace('[REASON]', NOT_SUPPORTED));
      }
    }
  }
}
