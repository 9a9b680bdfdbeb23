import { DAY } from '@/base/time/units';
import { ProgramModel } from '@/models/items';
import type { EpgItem, EpgResult } from '@/models/items/collections';
import type { ProgramDetail } from '@/models/records/catalogue';
import type { ChannelsBriefResult, EpgParams } from '@/models/records/television';
import type { DefaultCache } from '../cache/defaultCache';
import type { CacheUpdate } from '../cache/types';
import {
  dropBefore,
  type EpgEntry,
  estimateSize,
  getProgramSlice,
  isRangeCached,
  mergePrograms,
  mergeRanges,
} from './epgEntry';

const EPG_VALIDITY = DAY;
/** Channels on a page when the request names no limit. */
const DEFAULT_LIMIT = 20;
/** Entries beyond this (in characters of JSON) are forgotten, the longest unused first. */
const MAX_MEMORY = 24_000_000;

export const makeExpirationDate = () => Date.now() + EPG_VALIDITY;

/** What a restart brings back. */
export interface StoredEpg {
  expiresIn?: number;
  totalCount?: number;
  channels: Map<string, EpgEntry>;
}

interface RequestedChannels {
  /** Ids of the asked page, as text. */
  ids: string[];
  /** Number of channels before paging. */
  total: number;
}

const getRecord = (program: ProgramModel | ProgramDetail) =>
  program instanceof ProgramModel ? program.data : program;

/** Programmes by channel for the windows fetched so far. */
export class EPGCache {
  readonly id: string;
  private readonly onUpdate: CacheUpdate;
  private readonly getOldestMoment: () => number;
  private channelMap: DefaultCache<ChannelsBriefResult> | undefined;
  /** In order of use, the longest unused first. */
  private channels: Map<string, EpgEntry>;
  private readonly sizes = new Map<string, number>();
  private changed = new Set<string>();
  private expiresIn: number;
  private totalCount: number | undefined;
  /** The list that `totalCount` counts; unknown after a restart. */
  private countedList: string | undefined;
  private timer: ReturnType<typeof setTimeout> | undefined;

  constructor(
    id: string,
    onUpdate: CacheUpdate,
    stored: StoredEpg,
    channelMap: DefaultCache<ChannelsBriefResult>,
    getOldestMoment: () => number = () => 0,
  ) {
    this.id = id;
    this.onUpdate = onUpdate;
    this.getOldestMoment = getOldestMoment;
    this.channelMap = channelMap;
    this.channels = new Map(stored.channels);
    this.expiresIn = stored.expiresIn ?? makeExpirationDate();
    this.totalCount = stored.totalCount;
    for (const [key, entry] of this.channels) this.sizes.set(key, estimateSize(entry));
    this.startExpirationTimer();
  }

  checkExpiration(): void {
    if (this.expiresIn < Date.now()) void this.wipeCache();
  }

  /** For a cache that another one replaces: its timer must not empty the store of the new one. */
  close(): void {
    clearTimeout(this.timer);
  }

  async save(
    answer: EpgResult<ProgramModel | ProgramDetail> | undefined,
    params: EpgParams | undefined,
  ): Promise<void> {
    if (!answer?.items || !params) return;
    const { ids } = this.getRequestedChannels(params);
    const window = { from: params.from ?? 0, to: params.to ?? Number.MAX_SAFE_INTEGER };
    const items = new Map(answer.items.map((item) => [String(item.channel.channelId), item]));
    let hasRecorded = false;
    for (const id of ids) {
      const item = items.get(id);
      // Without programmes the channel stays unknown: its guide may only be late, so it is asked for again.
      if (item?.programs.length && this.saveChannel(id, item, window)) hasRecorded = true;
    }
    if (!hasRecorded) return;
    if (answer.totalCount && !params.channelIds) {
      this.totalCount = answer.totalCount;
      this.countedList = params.list;
    }
    this.limitMemory();
    await this.onUpdate(this.id);
  }

  /** The asked page when every channel of it is known for the whole window. */
  load(params: EpgParams): EpgResult | undefined {
    // The timer sleeps while the device does.
    this.checkExpiration();
    const { ids, total } = this.getRequestedChannels(params);
    if (!ids.length) return undefined;
    const window = { from: params.from ?? 0, to: params.to ?? Number.MAX_SAFE_INTEGER };
    const entries = ids.map((id) => this.channels.get(id));
    if (!entries.every((entry) => entry && isRangeCached(entry.range, window))) return undefined;

    const items = (entries as EpgEntry[]).map(({ channel, programs }) => ({
      channel,
      programs: getProgramSlice(programs, window).map((program) => new ProgramModel(program)),
    }));
    for (const [index, id] of ids.entries()) this.touch(id, entries[index] as EpgEntry);
    const isCounted =
      !params.channelIds && this.countedList !== undefined && this.countedList === params.list;
    return { items, totalCount: isCounted ? this.totalCount : total };
  }

  async wipeCache(): Promise<void> {
    this.channels = new Map();
    this.sizes.clear();
    this.changed.clear();
    this.totalCount = undefined;
    this.countedList = undefined;
    this.channelMap = undefined;
    this.expiresIn = makeExpirationDate();
    this.startExpirationTimer();
    await this.onUpdate(this.id, true);
  }

  /** What the next writing has to store; the channels changed since the last one. */
  takeChanges(): StoredEpg {
    const channels = new Map<string, EpgEntry>();
    for (const id of this.changed) {
      const entry = this.channels.get(id);
      if (entry) channels.set(id, entry);
    }
    this.changed = new Set();
    return { expiresIn: this.expiresIn, totalCount: this.totalCount, channels };
  }

  private startExpirationTimer(): void {
    clearTimeout(this.timer);
    this.timer = setTimeout(() => this.wipeCache(), Math.max(0, this.expiresIn - Date.now()));
  }

  private getRequestedChannels({
    channelIds,
    list,
    limit,
    offset = 0,
  }: EpgParams): RequestedChannels {
    if (channelIds) {
      const ids = channelIds.split(',');
      return { ids: ids.slice(offset, limit ? offset + limit : undefined), total: ids.length };
    }
    const channels = this.channelMap?.load(list ?? 'all', false)?.items ?? [];
    const page = channels.slice(offset, offset + (limit ?? DEFAULT_LIMIT));
    return { ids: page.map(({ channelId }) => String(channelId)), total: channels.length };
  }

  private saveChannel(
    id: string,
    item: EpgItem<ProgramModel | ProgramDetail>,
    window: { from: number; to: number },
  ): boolean {
    const old = this.channels.get(id);
    const entry = dropBefore(
      {
        range: mergeRanges(old?.range, window),
        channel: item.channel ?? old?.channel,
        programs: mergePrograms(old?.programs, item.programs.map(getRecord), window),
      },
      this.getOldestMoment(),
    );
    if (!entry) return false;
    this.touch(id, entry);
    this.sizes.set(id, estimateSize(entry));
    this.changed.add(id);
    return true;
  }

  private touch(id: string, entry: EpgEntry): void {
    this.channels.delete(id);
    this.channels.set(id, entry);
  }

  private limitMemory(): void {
    let size = 0;
    for (const length of this.sizes.values()) size += length;
    for (const id of this.channels.keys()) {
      if (size <= MAX_MEMORY) return;
      size -= this.sizes.get(id) ?? 0;
      this.channels.delete(id);
      this.sizes.delete(id);
    }
  }
}
