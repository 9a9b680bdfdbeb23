import { STORAGE_KEYS } from '@/base/storage';
import type { ChannelsBriefResult, ChannelsResult } from '@/models/records/television';
import { EPGCache, type StoredEpg } from '../epg/epgCache';
import { EpgStorage } from '../epg/epgStorage';
import { DefaultCache } from './defaultCache';
import { haveChannelsExpired } from './expiry';
import type { CacheStorage } from './types';
import { WriteQueue } from './writeQueue';

/** The ids of the caches are the keys of their records. */
const { CHANNELS_BRIEF, CHANNELS, EPG } = STORAGE_KEYS.API_CACHE;

const NO_EPG: StoredEpg = { channels: new Map() };

interface Stored {
  channelsBrief?: unknown;
  channels?: unknown;
  epg?: StoredEpg;
}

/** The channel lists and the guide as last fetched, with a copy in the device storage. */
export class APICache {
  readonly channelsBrief: DefaultCache<ChannelsBriefResult>;
  readonly channels: DefaultCache<ChannelsResult>;
  readonly epg: EPGCache;
  private readonly storage: CacheStorage;
  private readonly epgStorage: EpgStorage;
  private readonly writes = new WriteQueue();
  private wipes = 0;

  constructor(
    storage: CacheStorage,
    epgStorage: EpgStorage,
    stored: Stored,
    getOldestMoment?: () => number,
  ) {
    this.storage = storage;
    this.epgStorage = epgStorage;
    const onUpdate = (id: string, wiped = false) => (wiped ? this.remove(id) : this.write(id));
    this.channelsBrief = new DefaultCache(CHANNELS_BRIEF, onUpdate, stored.channelsBrief);
    this.channels = new DefaultCache(CHANNELS, onUpdate, stored.channels, haveChannelsExpired);
    this.epg = new EPGCache(
      EPG,
      onUpdate,
      stored.epg ?? NO_EPG,
      this.channelsBrief,
      getOldestMoment,
    );
  }

  /** Grows with every wipe, of a part as well: an answer that was asked for before it must not be saved after it. */
  get generation(): number {
    return this.wipes;
  }

  async wipeCache(): Promise<void> {
    this.wipes += 1;
    await Promise.all([
      this.channelsBrief.wipeCache(),
      this.channels.wipeCache(),
      this.epg.wipeCache(),
    ]);
  }

  /** The guide stays: it is kept by channel, in no order. */
  async forgetChannelLists(): Promise<void> {
    this.wipes += 1;
    await Promise.all([this.channelsBrief.wipeCache(), this.channels.wipeCache()]);
  }

  /** Ends this cache before another one takes over its records. */
  async close(): Promise<void> {
    this.wipes += 1;
    this.epg.close();
    await this.writes.flush();
  }

  private write(id: string): void {
    this.writes.schedule(id, async () => {
      try {
        await this.store(id);
      } catch {
        // Most likely the store is full. The sign-in needs the room more than a copy does.
        await this.clear(id);
      }
    });
  }

  private async store(id: string): Promise<void> {
    if (id === EPG) await this.epgStorage.store(this.epg.takeChanges());
    else {
      const cache = id === CHANNELS ? this.channels : this.channelsBrief;
      await this.storage.setItems([[id, { data: cache.getStored() }]]);
    }
  }

  private remove(id: string): Promise<void> {
    return this.writes.clear(id, () => this.clear(id));
  }

  private async clear(id: string): Promise<void> {
    if (id === EPG) await this.epgStorage.clear();
    else await this.storage.removeItems([id]);
  }
}

/** A cache over what the device storage still holds; one that cannot be read starts empty. */
export async function initializeCache(
  storage: CacheStorage,
  getOldestMoment?: () => number,
): Promise<APICache> {
  const epgStorage = new EpgStorage(storage, EPG);
  try {
    const keys = [CHANNELS_BRIEF, CHANNELS, epgStorage.indexKey];
    const [channelsBrief, channels, index] = await storage.getItems(keys);
    const lists = { channelsBrief: channelsBrief?.data, channels: channels?.data };
    let epg: StoredEpg | undefined = await epgStorage.load(index?.data);
    if (epg.expiresIn !== undefined && epg.expiresIn <= Date.now()) {
      // Gone before the cache is built, so that the first guide of the day is kept again.
      await epgStorage.clear();
      epg = undefined;
    }
    return new APICache(storage, epgStorage, { ...lists, epg }, getOldestMoment);
  } catch {
    return new APICache(storage, epgStorage, {}, getOldestMoment);
  }
}

export async function clearStoredCache(storage: CacheStorage): Promise<void> {
  await storage.removeItems([CHANNELS_BRIEF, CHANNELS]);
  await new EpgStorage(storage, EPG).clear();
}
