/*
 * Builds the ad list from the advertisement events of a timeline, found in the metadata or in the
 * source. `load` and `setMetadata` store the events and the programme start first and then call
 * the base class, which asks for the list through `getAdvertisements`. Each event passes two
 * steps: `toOwnClock` corrects clock times that were written in the wrong form, and
 * `extractAdvertisement` turns them into stream time. Both depend on the inherited `utcOffset`, so
 * the list has to be rebuilt when that becomes known.
 */
import { DAY } from '@/base/time/units';
import { ISourceTimelineEventType, ITimelineEventPlayed, SeekType } from '../core/constants';
import type { PlayerSource, SourceMetadata, SourceTimelineEvent } from '../core/types';
import { BaseSsaiManager } from './BaseSsaiManager';
import type { SsaiAdvertisement } from './types';

/** No programme is so long: what lies further is an instant. */
const LONGEST_DISTANCE = 365 * DAY;

/** Ads that the source's timeline announces. */
export class TimelineSsaiManager extends BaseSsaiManager {
  private events: SourceTimelineEvent[] = [];
  private programStart: number | undefined;

  canLoad(source: PlayerSource, metadata?: SourceMetadata): boolean {
    return this.extractAdvertisementEvents(source, metadata).length > 0;
  }

  override load(source: PlayerSource, metadata?: SourceMetadata): Promise<PlayerSource> {
    this.events = this.extractAdvertisementEvents(source, metadata);
    this.programStart = metadata?.programStart;
    return super.load(source, metadata);
  }

  override setMetadata(metadata: SourceMetadata): void {
    // Metadata without a timeline falls back to the one of the source that is playing.
    this.events = this.extractAdvertisementEvents(this.player.source, metadata);
    this.programStart = metadata.programStart;
    super.setMetadata(metadata);
  }

  override unload(): void {
    this.events = [];
    super.unload();
  }

  /** The first timeline that exists counts, also when it has no ads. */
  extractAdvertisementEvents(
    source: PlayerSource | null | undefined,
    metadata?: SourceMetadata,
  ): SourceTimelineEvent[] {
    // Only null and undefined fall through, so an empty timeline in the metadata hides one in the
    // source.
    const timeline = metadata?.timeline ?? source?.metadata?.timeline ?? source?.timeline ?? [];
    return timeline.filter(({ type }) => type === ISourceTimelineEventType.ADVERTISEMENT);
  }

  protected getAdvertisements(): SsaiAdvertisement[] {
    return this.events.map((event, index) =>
      this.extractAdvertisement(
        {
          ...event,
          start: this.toOwnClock(event.start, event.seekType),
          end: this.toOwnClock(event.end, event.seekType),
          skipOffset: event.skipOffset && this.toOwnClock(event.skipOffset, event.seekType),
        },
        index,
      ),
    );
  }

  /**
   * Times by the clock are instants for a programme on air, and distances from its start for an archived
   * one. Who wrote them went by the device's clock, which may be wrong; the stream itself knows.
   */
  private toOwnClock(time: number, type?: SeekType): number {
    const { programStart, utcOffset } = this;
    // Without a programme start, or before the stream's clock is known, there is nothing to
    // correct by, and the time stays as written.
    if (type !== SeekType.UTC || !programStart || utcOffset === undefined) return time;
    const isInstant = time > LONGEST_DISTANCE;
    // Null means a stream without a clock. With a start S, an instant S + 10 min becomes the
    // distance 10 min.
    if (utcOffset === null) return isInstant ? time - programStart : time;
    // On air, a distance of 10 min becomes S + 10 min. If the stream's position 0 is at S - 5 min,
    // `getCurrentTime` then makes it 15 min.
    return isInstant ? time : time + programStart;
  }

  private extractAdvertisement(event: SourceTimelineEvent, index: number): SsaiAdvertisement {
    const { name, seekType, clickLink } = event;
    // Falls back to the written value when the time isn't finite.
    const start = this.getCurrentTime(event.start, seekType) ?? event.start;
    const end = this.getCurrentTime(event.end, seekType) ?? event.end;
    const skipOffset = this.getCurrentTime(event.skipOffset, seekType);
    return {
      type: ISourceTimelineEventType.ADVERTISEMENT,
      name,
      start,
      end,
      skipOffset,
      startUtc: this.getUtcTime(event.start, seekType),
      endUtc: this.getUtcTime(event.end, seekType),
      skipOffsetUtc: this.getUtcTime(event.skipOffset, seekType),
      played: ITimelineEventPlayed.UNPLAYED,
      canSkip: false,
      canRestart: true,
      adBreak: { adBreakIndex: index, adBreakOffset: start, totalAds: 1 },
      ad: {
        adBreakIndex: index,
        adPosition: 0,
        title: name ?? '',
        description: '',
        duration: end - start,
        skipOffset,
        clickLink,
        inStreamAdvertisement: true,
        canRestart: true,
      },
    };
  }
}
