import type { ChannelItem, ChannelsParams, ChannelsResult } from '@/models/records/television';

export type GetChannelsParams = Partial<ChannelsParams>;

export const DEFAULT_PARAMS: ChannelsParams = { list: 'live', offset: 0, limit: 20 };

export interface PageRequest {
  params: ChannelsParams;
  /** Nothing is left to load after it. */
  isLast: boolean;
  append: boolean;
  generation: number;
}

/** Pages may overlap when the player and a list load at the same time. */
function joinRows(rows: readonly ChannelItem[], more: readonly ChannelItem[]): ChannelItem[] {
  const known = new Set(rows.map(({ channel }) => channel.channelId));
  return [...rows, ...more.filter(({ channel }) => !known.has(channel.channelId))];
}

/** Which page of a long list to ask for next, and what the answers so far add up to. */
export class ChannelPages {
  /** In the order in which they were loaded. */
  rows: ChannelItem[] = [];
  total: number | undefined;
  lastParams = DEFAULT_PARAMS;
  /** Grows when the list begins anew, so that an answer for the old one is dropped. */
  generation = 0;

  /** Without `append` the answer replaces the list. */
  plan(params: GetChannelsParams, append: boolean): PageRequest {
    this.lastParams = { ...DEFAULT_PARAMS, ...params, from: params.from ?? this.lastParams.from };
    if (!append) this.generation += 1;
    return { ...this.limitToTotal(this.lastParams), append, generation: this.generation };
  }

  isCurrent({ generation }: PageRequest): boolean {
    return generation === this.generation;
  }

  add({ append }: PageRequest, { items, totalCount }: ChannelsResult): void {
    this.total = totalCount;
    this.rows = append ? joinRows(this.rows, items) : items;
  }

  reset(): void {
    this.generation += 1;
    this.rows = [];
    this.total = undefined;
  }

  /** The last page asks for the rows that remain; without a limit the answer holds all of them. */
  private limitToTotal(params: ChannelsParams): Pick<PageRequest, 'params' | 'isLast'> {
    const { offset, limit } = params;
    const { total } = this;
    if (total === undefined || offset === undefined || offset + (limit ?? 0) <= total) {
      return { params, isLast: !limit };
    }
    return { params: total > offset ? { ...params, limit: total - offset } : params, isLast: true };
  }
}
