/*
 * Asks the middleware's television endpoints and wraps programmes, recordings and stopped
 * positions in models made for the session's locale. Programmes fetched by `fetchProgramDetail` go
 * into `cache`, which later calls with the same schedule id read first; lists of recordings do not
 * pass through it. Adding or deleting a recording leaves the cache as it is, so a caller who wants
 * to see the effect has to fetch the detail again with `force`. An answer that succeeds as a whole
 * can still fail here, when the stream address is missing or one platform refused.
 */
import { t } from '@/base/translations';
import { createErrorResponse } from '@/models/failures/connectorError';
import {
  ContinueWatchingModel,
  groupRecordingsByPlatform,
  ProgramModel,
  v2ScheduleToV1ProgramDetail,
} from '@/models/items';
import type { ContinueWatchingList, FetchedRecordings } from '@/models/items/collections';
import type { Id } from '@/models/records/catalogue';
import type { MiddlewareAnswer } from '@/models/records/home';
import type {
  AddRecordingAnswer,
  AddRecordingParams,
  AdSkippingResponse,
  ContinueWatchingAnswer,
  DeleteRecordingParams,
  PlatformResult,
  ProgramDetailAnswer,
  ProgramDetailParams,
  RecordingsAnswer,
  RecordingsParams,
  SeriesRecordingParams,
  StreamOptions,
  StreamUrlResult,
} from '@/models/records/television';
import { fetchDataWithoutRefresh } from '../../request/fetchData';
import { handleError, isSuccess } from '../../request/parseResponse';
import { DataCache } from '../../utils/dataCache';
import { ChannelsFetch } from './channelsFetch';
import { groupSeries, type MergedRecording, toRecordingModel } from './recordingModels';

/** Without an id, a request to delete would leave it to the middleware what to delete. */
function requireId(id: Id): void {
  // An empty string and 0 count as missing too. The status is 0 because no HTTP answer stands
  // behind this failure.
  if (!id) throw createErrorResponse(0, 'NO_RECORDING_ID', '', t('ERROR.UNKNOWN'));
}

/** Everything about one programme: details, stream, ads, recordings, position. */
export class TVFetch extends ChannelsFetch {
  /** Programmes by schedule id: fetched details, and what the rows of the CMS pages hold. */
  readonly cache = new DataCache<ProgramModel>((item) => String(item.getId()));

  async fetchProgramDetail(
    params: ProgramDetailParams,
    force = false,
  ): Promise<ProgramModel | undefined> {
    // A call by channel alone skips the cache, as what is on there changes with time. A known
    // programme keeps the recordings it had when it was fetched.
    const known = params.scheduleId && !force ? this.cache.findItem(params.scheduleId) : undefined;
    if (known) return known;

    const { locale, userConfig } = this.session;
    const answer = await this.get<ProgramDetailAnswer>(
      '/v2/television/detail',
      { ...params },
      this.session.getLanguageString(),
    );
    // Nothing is stored in this case, so the next call asks again.
    if (!answer.schedule) return undefined;
    const detail = v2ScheduleToV1ProgramDetail(
      answer.schedule,
      undefined,
      answer.channelname,
      answer.channelLogoUrl,
      answer.archiveFrom,
      answer.archiveTo,
      answer.recordingEnabledUntil,
      answer.hasArchive,
      answer.seekingForbidden,
      undefined,
      undefined,
      answer.thumbnailsEnabled,
    );
    const model = new ProgramModel(detail, locale, userConfig, answer.recordings);
    // Stored under the model's own id: if `{ channelId: 1 }` brought programme 70, a later `{
    // scheduleId: 70 }` gets the same object without a request.
    this.cache.addItem(model);
    return model;
  }

  fetchRecordingDetail(
    params: ProgramDetailParams,
    force = false,
  ): Promise<ProgramModel | undefined> {
    return this.fetchProgramDetail(params, force);
  }

  async fetchStreamUrl(options: StreamOptions): Promise<StreamUrlResult> {
    const answer = await this.get<StreamUrlResult>('/v2/television/stream-url', { ...options });
    if (!answer.url) throw createErrorResponse(0, 'NO_STREAM_URL', '', t('ERROR.UNKNOWN'));
    return answer;
  }

  fetchAdSkipping(scheduleId: Id, service = 'ARCHIVE'): Promise<AdSkippingResponse> {
    const url = this.session.buildAdSkippingUrl('schedules/ads', { service, scheduleId });
    // The two-second limit of this request counts for each attempt, and a lost connection leads to
    // further attempts, so the whole call can take longer.
    return fetchDataWithoutRefresh(this.session, url);
  }

  async fetchAllRecordings(params: RecordingsParams, group = true): Promise<FetchedRecordings> {
    const { iptv, go, totalCount, items } = await this.get<RecordingsAnswer>(
      '/v2/television/recordings',
      { ...params },
      this.session.getLanguageString(),
    );
    // Merging comes before grouping in both cases. `totalCount` is passed on as the middleware
    // sent it and need not equal the length of `items`.
    const merged = groupRecordingsByPlatform(items);
    return {
      iptv,
      go,
      totalCount,
      items: group
        ? this.groupSeries(merged)
        : merged.map((recording) => toRecordingModel(recording, this.session.locale)),
    };
  }

  groupSeries(recordings: readonly MergedRecording[]): FetchedRecordings['items'] {
    return groupSeries(recordings, this.session.locale);
  }

  /** Fails when one platform refused. `isPartial` of the failure tells that the other one records. */
  async addProgramRecording(params: AddRecordingParams): Promise<AddRecordingAnswer> {
    const answer = await this.get<AddRecordingAnswer>('/television/addProgramRecording', {
      ...params,
    });
    // A platform that was not asked has no result and must not be judged.
    const results = [answer.go, answer.iptv].filter((result) => result !== undefined);
    // If `go` refuses and `iptv` succeeds this is true; if both refuse it is false. It has to be
    // known before the checks, because the failure they throw carries it.
    const isPartial = results.some(isSuccess);
    // The first check to reject fails the whole call, so the answer is returned only when no
    // platform refused.
    await Promise.all(results.map((result) => this.checkRecordingError(result, isPartial)));
    return answer;
  }

  cancelPlannedRecording(params: SeriesRecordingParams): Promise<MiddlewareAnswer> {
    // `storage` stands after the spread and so replaces whatever the caller passed.
    return this.get('/television/stopSeriesRecording', { ...params, storage: 'go' });
  }

  async deleteRecording(params: DeleteRecordingParams): Promise<MiddlewareAnswer> {
    // Inside an async method the error becomes a rejected promise, and the request below is not
    // reached.
    requireId(params.recordingIds);
    return this.get('/television/deleteRecording', { ...params });
  }

  async deleteSeriesRecording(params: SeriesRecordingParams): Promise<MiddlewareAnswer> {
    requireId(params.seriesId);
    // The same endpoint as for single recordings; `seriesId` in place of `recordingIds` makes it a
    // whole series.
    return this.get('/television/deleteRecording', { ...params });
  }

  async stopSeriesRecording(params: SeriesRecordingParams): Promise<MiddlewareAnswer> {
    requireId(params.seriesId);
    return this.send('POST', '/television/stopSeriesRecording', { ...params });
  }

  async fetchContinueWatching(): Promise<ContinueWatchingList> {
    const { locale } = this.session;
    // An answer without `items` counts as an empty list.
    const { items = [] } = await this.get<ContinueWatchingAnswer>(
      '/v2/television/continue-watching',
    );
    return { items: items.map((item) => new ContinueWatchingModel(item, locale)) };
  }

  async deleteContinueWatching(record: object): Promise<void> {
    await this.post('/television/continue-watching/deletion', undefined, record);
  }

  fetchCategories(): Promise<MiddlewareAnswer> {
    return this.get('/television/categories');
  }

  /** A platform's refusal counts like that of a whole request, but there is nothing to send again. */
  async checkRecordingError(result?: PlatformResult, isPartial = false): Promise<void> {
    if (!result || isSuccess(result)) return;
    const { session } = this;
    const { identity } = session;
    const refusal = { ...result, isPartial };
    const fail = () => handleError(session, refusal, { identity });
    // For a token error `handleError` gets a new token and then calls `replay`. Here that is
    // `fail`, which judges the same refusal once more without a replay and so ends in a failure,
    // instead of asking for the recording a second time.
    await handleError(session, refusal, { identity, replay: fail });
  }
}
