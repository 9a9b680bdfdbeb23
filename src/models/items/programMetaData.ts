import { MINUTE } from '@/base/time/units';
import { modelType } from './kinds';
import {
  getAirDateText,
  getAirTimeText,
  getRatingText,
  getSetFlags,
  toPeople,
  toText,
} from './recordParts';
import type { ContentMetaData, ProgramDetail } from './types';

// The guide makes thousands of these at once, and calling a base class's constructor is the dearest
// part of making one. So programmes, unlike the other kinds, extend nothing.

/** Channels of this type play titles of the catalogue. */
export const ON_DEMAND_CHANNEL = 'VOD';

export class ProgramMetaData implements ContentMetaData {
  readonly modelType = modelType.tv;
  readonly detail: ProgramDetail;

  constructor(detail: ProgramDetail) {
    this.detail = detail;
  }

  getClassName(): string {
    return this.detail.channelType === ON_DEMAND_CHANNEL ? modelType.vod : modelType.tv;
  }
  getMinutesDuration(): number {
    return Math.floor((this.detail.end - this.detail.start) / MINUTE) || 0;
  }
  getParentalRatingString(): string | undefined {
    return getRatingText(this.detail.parentalRatingStr || this.detail.parentalRating);
  }
  getIconsStrings(): string[] {
    return getSetFlags(this.detail.scheduleFlag);
  }
  getAirDateString(): string | undefined {
    return getAirDateText(this.detail.start);
  }
  getAirTimeString(): string | undefined {
    return getAirTimeText(this.detail.start, this.detail.end);
  }
  getGenreString(): string | undefined {
    return this.detail.category;
  }
  getReleaseYearString(): string | undefined {
    return toText(this.detail.creationYear);
  }
  getOriginalTitle(): string | undefined {
    return this.detail.originalTitle;
  }
  getPeople() {
    return toPeople(this.detail.directors, this.detail.actors);
  }
  getChannelName(): string | undefined {
    return this.detail.channelname;
  }
  getChannelLogoUrl(): string | undefined {
    return this.detail.channelLogoUrl;
  }
  /** Rounded up: the player takes any number but 0 as "still running". */
  getRemainingTime(now: number = Date.now()): number | undefined {
    const { start, end } = this.detail;
    return now > start && now < end ? Math.ceil((end - now) / MINUTE) : undefined;
  }
  getHighlightString(): string {
    return '';
  }
  getFiveStarRating(): undefined {
    return undefined;
  }
  getNumberOfEpisodesString(): undefined {
    return undefined;
  }
  getCountryString(): undefined {
    return undefined;
  }
  getQuality(): undefined {
    return undefined;
  }
  getAvailableAudio(): string[] {
    return [];
  }
  getAvailableSubtitles(): string[] {
    return [];
  }
  getSeasonAndEpisodeString(): undefined {
    return undefined;
  }
}
