/*
 * Loads channel lists, a device's channel order and guide data from the middleware, and turns
 * guide entries into programme models. Both list methods go through `fetchList` and both guide
 * methods through `getEpg`; these two pass their requests to `share`, which lets equal ones run
 * once. If asked to, `fetchList` then gets the channel map of the session's device and sorts by
 * it. Saving a map raises `orderVersion`, a part of the sharing key, so a list asked for
 * afterwards does not join an older request.
 */
import { type ProgramModel, toProgramModels } from '@/models/items';
import type { EpgResult } from '@/models/items/collections';
import type { ChannelMap, Id } from '@/models/records/catalogue';
import type { MiddlewareAnswer } from '@/models/records/home';
import type { Query } from '@/models/records/session';
import type {
  ChannelMapsAnswer,
  ChannelsBriefParams,
  ChannelsBriefResult,
  ChannelsParams,
  ChannelsResult,
  EpgAnswer,
  EpgParams,
  SetChannelMapParams,
} from '@/models/records/television';
import { orderByChannelMap } from '@/models/rules/channelOrder';
import { makeElasticFilter, makeEpgFilter } from '../../utils/filters';
import { SharedRequests } from '../../utils/sharedRequests';
import { MiddlewareFetcher } from '../middlewareFetcher';

const loadedAt = Date.now();

interface CustomEpgParams extends Pick<EpgParams, 'limit' | 'list' | 'offset'> {
  filter: Record<string, string | number>;
}

const DEFAULT_EPG_PARAMS: EpgParams = { list: 'all', offset: 0, limit: 10, from: loadedAt };

/** Channel lists, the user's channel order and the guide. */
export class ChannelsFetch extends MiddlewareFetcher {
  private readonly shared = new SharedRequests();
  /** Grows with every changed order, so that nobody is given a list asked for before the change. */
  private orderVersion = 0;

  /** Without a device id: the maps of all the user's devices. */
  fetchCustomChannelMapList(deviceId?: Id): Promise<ChannelMapsAnswer> {
    return this.get('/v2/television/my-channel-maps', { deviceId });
  }

  async fetchCustomChannelMap(
    deviceId: Id = this.session.deviceId,
  ): Promise<ChannelMap | undefined> {
    const { data } = await this.fetchCustomChannelMapList(deviceId);
    // Compared as text, so that 5 and "5" are the same device. Without a match the result is
    // undefined, and `fetchList` then leaves the order as it came.
    return data.find(({ deviceGoId }) => String(deviceGoId) === String(deviceId));
  }

  async setCustomChannelMap(params: SetChannelMapParams): Promise<MiddlewareAnswer> {
    const query: Query = { ...params };
    // The session's device is filled in only if the caller names neither a device nor a map id.
    const device = params.deviceGoId || params.id ? {} : { deviceGoId: this.session.deviceId };
    try {
      return await this.get('/television/saveCustomChMap', { ...query, ...device });
    } finally {
      // Counts after a failure too: a save whose answer was lost may still have taken effect, and
      // a needless step costs no more than a new request.
      this.orderVersion += 1;
    }
  }

  fetchChannelsBrief(params: ChannelsBriefParams, applyOrder = true): Promise<ChannelsBriefResult> {
    return this.fetchList<ChannelsBriefResult>(
      '/television/channelsBrief',
      { ...params },
      applyOrder && ((item) => item.channelId),
    );
  }

  fetchChannels(params: ChannelsParams, applyOrder = true): Promise<ChannelsResult> {
    const query: Query = { ...params, list: params.list.toUpperCase() };
    // Without a scope this is undefined, and spreading that below adds no key.
    const scope = params.queryScope && { queryScope: params.queryScope.toUpperCase() };
    return this.fetchList<ChannelsResult>(
      '/v2/television/channels',
      { ...query, ...scope },
      applyOrder && ((item) => item.channel.channelId),
    );
  }

  /**
   * The defaults replace a missing argument as a whole. An object that is passed in is not
   * completed with them, so one without `limit` sends none.
   */
  async fetchEpg(params: EpgParams = DEFAULT_EPG_PARAMS): Promise<EpgResult> {
    const { list, channelIds, from, to, offset, limit } = params;
    // Read before the request, so that a language change during the wait does not alter how its
    // answer is converted.
    const { locale, userConfig } = this.session;
    const filter = makeEpgFilter({ channelIds: channelIds ? [channelIds] : undefined, from, to });
    const { items, totalCount, cacheControl } = await this.getEpg({
      filter,
      limit,
      offset,
      list: list?.toUpperCase(),
    });
    return {
      cacheControl,
      totalCount,
      items: items.map(({ channel, programs }) => ({
        channel,
        programs: toProgramModels(programs, locale, channel, userConfig),
      })),
    };
  }

  /** The comparison is part of the filter's keys: `{ 'channel.id=': 5 }` reads "channel.id==5". */
  async fetchEpgWithCustomFilter({ filter, ...params }: CustomEpgParams): Promise<ProgramModel[]> {
    const { locale, userConfig } = this.session;
    const { items } = await this.getEpg({ ...params, filter: makeElasticFilter(filter) });
    return items.flatMap(({ channel, programs }) =>
      toProgramModels(programs, locale, channel, userConfig),
    );
  }

  private async getEpg(query: Query): Promise<EpgAnswer> {
    const path = '/v2/television/epg';
    // The URL serves as the name for sharing. It is built without the language, but `share` adds
    // the locale to the key, so answers in two languages stay apart.
    const answer = await this.share(this.session.buildTolvaUrl(path, query), () =>
      this.get<EpgAnswer>(path, query, this.session.getLanguageString()),
    );
    // One broken record must not cost the viewer the whole guide.
    return { ...answer, items: answer.items.filter((item) => item?.channel) };
  }

  /** Equal requests under way share one answer. */
  private share<Answer>(name: string, start: () => Promise<Answer>): Promise<Answer> {
    const { identity, locale } = this.session;
    return this.shared.run(`${identity} ${locale} ${this.orderVersion} ${name}`, start);
  }

  /** Each caller gets a record of its own. */
  private async fetchList<Result extends { items: unknown[] }>(
    path: string,
    query: Query,
    getChannelId: false | ((item: Result['items'][number]) => number),
  ): Promise<Result> {
    const answer = await this.share(this.session.buildTolvaUrl(path, query), () =>
      this.get<Result>(path, query),
    );
    // The copy is shallow: `items` is still the array that callers of the same shared request have
    // in common.
    if (!getChannelId) return { ...answer };
    // Asked for after the list has arrived, with `orderVersion` read anew, so an order saved in
    // the meantime counts. The fixed name lets different lists share one map request. If it fails,
    // the whole call fails.
    const map = await this.share('channel map', () => this.fetchCustomChannelMap());
    if (!map) return { ...answer };
    return { ...answer, items: orderByChannelMap(answer.items, map.order, getChannelId) };
  }
}
