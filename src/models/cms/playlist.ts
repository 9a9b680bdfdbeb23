import { ContinueWatchingModel } from '../items/continueWatchingModel';
import { ProgramModel } from '../items/programModel';
import { toRecordingModels } from '../items/recordingModel';
import { SeriesModel } from '../items/seriesModel';
import { toProgramModels } from '../items/toProgramModels';
import type { ContentItemModel, Locale } from '../items/types';
import { VODModel } from '../items/vodModel';
import type {
  ContinueWatchingRecord,
  MovieRecord,
  ProgramDetail,
  RecordingRecord,
  SeriesRecord,
} from '../records/catalogue';
import type { PageRow } from '../records/cms';
import type { ChannelItem, EpgRow, RecordingStorage } from '../records/television';
import { getPlaylistType, type PlaylistType } from './playlistType';
import { getNextPrimeHour } from './primeTime';

const TIME_TAG = '{TIME}';

/** The item caches that a resolved row feeds. */
export interface PlaylistCaches {
  tv: { cache: { addItems(items: ProgramModel[]): void } };
  vod: { cache: { addItems(items: VODModel[]): void } };
}

/** The middleware's answer for a row; its kind tells what the items are. */
export interface PlaylistAnswer {
  items: readonly unknown[];
  totalCount?: number;
  go?: RecordingStorage;
  iptv?: RecordingStorage;
}

/** A channel without a programme has nothing to show, so it gets no tile. */
const wrapDetails = (details: readonly (ProgramDetail | undefined)[], locale: Locale) =>
  details.flatMap((detail) => (detail ? [new ProgramModel(detail, locale)] : []));

/** One row of a page with what the middleware answered for it. */
export class Playlist {
  data: PageRow;
  locale: Locale;
  items: ContentItemModel[] = [];
  /** The last answer, until other items are set. */
  response?: PlaylistAnswer;

  constructor(row: PageRow, locale: Locale = 'sk') {
    this.data = row;
    this.locale = locale;
  }

  /** Puts the next prime-time hour in the place of the first time tag. */
  static replaceLabelTags(text = '', hour: number = new Date().getHours()): string {
    return text.replace(TIME_TAG, `${getNextPrimeHour(hour)}:00`);
  }

  getId(): string {
    return this.data.id ?? '';
  }
  getData(): PageRow {
    return this.data;
  }
  getURL(): string {
    return this.data.playlistId;
  }
  getType(): string {
    return this.data.type || 'single_row';
  }
  getPlaylistType(): PlaylistType {
    return getPlaylistType(this.data.playlistId, this.data.label);
  }

  setResponse(answer: PlaylistAnswer, connector: PlaylistCaches): void {
    this.items = this.transformPlaylist(this.getPlaylistType(), answer.items, connector);
    this.response = answer;
  }
  getItems(): ContentItemModel[] {
    return this.items;
  }
  setItems(items: ContentItemModel[], row?: PageRow, locale?: Locale): void {
    this.items = items;
    if (row) this.data = row;
    if (locale) this.locale = locale;
    this.response = undefined;
  }

  /** Keeps the answer without touching the items. */
  setPlaylistResponse(answer: PlaylistAnswer): void {
    this.response = answer;
  }
  getPlaylistResponse(): PlaylistAnswer | undefined {
    return this.response;
  }
  getRecordingStorageInfo(): { go?: RecordingStorage; iptv?: RecordingStorage } {
    return { go: this.response?.go, iptv: this.response?.iptv };
  }
  getTotalCount(): number {
    return this.response?.totalCount ?? 0;
  }

  transformPlaylist(
    type: PlaylistType,
    items: readonly unknown[],
    connector: PlaylistCaches,
  ): ContentItemModel[] {
    const { locale } = this;
    switch (type) {
      case 'tv-channels':
        return wrapDetails(
          (items as ChannelItem[]).map(({ live, next }) => live ?? next),
          locale,
        );
      case 'up-next':
        return wrapDetails(
          (items as ChannelItem[]).map(({ next }) => next),
          locale,
        );
      case 'tv-continue':
        return (items as ContinueWatchingRecord[]).map(
          (record) => new ContinueWatchingModel(record, locale),
        );
      case 'tv':
      case 'tv-today-prime':
      case 'tv-yesterday-prime': {
        const programs = (items as EpgRow[]).flatMap(({ channel, programs: schedules }) =>
          toProgramModels(schedules, locale, channel),
        );
        connector.tv.cache.addItems(programs);
        return programs;
      }
      case 'vod':
      case 'voyo':
      case 'canalplus': {
        const films = (items as MovieRecord[]).map((record) => new VODModel(record, locale));
        connector.vod.cache.addItems(films);
        return films;
      }
      case 'series':
        return (items as SeriesRecord[]).map((record) => new SeriesModel(record, [], locale));
      case 'recording':
      case 'recording_archive':
      case 'recording_planned':
        return toRecordingModels(items as RecordingRecord[], locale);
      case 'promo':
        return [];
    }
  }
}
