import {
  type ProgramModel,
  type RecordingModel,
  toProgramModels,
  toRecordingModels,
  VODModel,
} from '@/models/items';
import type { MovieRecord, RecordingRecord, ScheduleRecord } from '@/models/records/catalogue';
import type { MiddlewareAnswer } from '@/models/records/home';
import { quoteFilterText } from '../utils/filters';
import { MiddlewareFetcher } from './middlewareFetcher';

/** ALL: titles that contain the text. CAST: the exact name of an actor or director. */
export type SearchScope = 'ALL' | 'CAST';

export interface SearchParams {
  /** An expression made by `makeSearchQuery`. */
  query: string;
  scope: SearchScope;
}

interface SearchAnswer extends MiddlewareAnswer {
  schedules: ScheduleRecord[];
  movies: MovieRecord[];
  recordings: RecordingRecord[];
}

export interface SearchResult {
  programs: ProgramModel[];
  movies: VODModel[];
  recordings: RecordingModel[];
}

/** The search expression for a typed text, which may itself hold quotes. */
export const makeSearchQuery = (text: string, scope: SearchScope) =>
  quoteFilterText(scope === 'ALL' ? `*${text}*` : text);

export class SearchFetch extends MiddlewareFetcher {
  async fetchSearch(params: SearchParams): Promise<SearchResult> {
    const { session } = this;
    const { schedules, movies, recordings } = await this.get<SearchAnswer>(
      '/v2/search',
      { ...params },
      session.getLanguageString(),
    );
    const { locale } = session;
    return {
      programs: toProgramModels(schedules, locale),
      movies: movies.map((movie) => new VODModel(movie, locale)),
      recordings: toRecordingModels(recordings, locale),
    };
  }
}
