import type { EpgCategory } from '../records/home';

const NO_LIMIT = -1;

export interface ParentalLockConfig {
  /** Parental control is on. */
  enabled: boolean;
  /** Age limit: content rated at this age or above is blocked; "-1" means none. */
  rating: string | number;
  lockUnratedContent: boolean;
  hideAdultChannels: boolean;
  /** Adult content asks for the PIN. */
  lockAdultContent: boolean;
  /** The PIN was entered: everything passes until this is cleared. */
  unlocked: boolean;
}

type AdultCategory = Pick<EpgCategory, 'adult' | 'channels'>;

const isInForce = ({ enabled, unlocked }: ParentalLockConfig): boolean => enabled && !unlocked;

/** A rating is a number, a text such as "P12" or a record with a `value`; anything else is none. */
function readAge(rating: unknown): number {
  if (typeof rating === 'number') return rating;
  if (typeof rating === 'string') return Number.parseInt(/\d+/.exec(rating)?.[0] ?? '', 10);
  if (typeof rating === 'object' && rating !== null && 'value' in rating) {
    return Number.parseInt(String(rating.value), 10);
  }
  return Number.NaN;
}

/** Whether the item's age rating blocks it. */
export function isContentBlocked(rating: unknown, config: ParentalLockConfig): boolean {
  if (!isInForce(config)) return false;
  const age = readAge(rating);
  if (!age) return config.lockUnratedContent;
  // A limit that is no number compares false, so it blocks nothing.
  const limit = Number(config.rating);
  return limit !== NO_LIMIT && limit <= age;
}

/** Whether an adult item asks for the PIN. */
export const isContentLocked = (isAdultItem: unknown, config: ParentalLockConfig): boolean =>
  Boolean(isAdultItem) && isInForce(config) && config.lockAdultContent;

/** Whether an adult item is not to be shown at all. */
export const isContentHidden = (isAdultItem: unknown, config: ParentalLockConfig): boolean =>
  Boolean(isAdultItem) && isInForce(config) && config.hideAdultChannels;

const NO_CHANNELS: ReadonlySet<number> = new Set();

/** The channels that are hidden now: those of the adult category while adult channels are hidden. */
export function getHiddenChannelIds(
  categories: readonly AdultCategory[] | undefined,
  config: ParentalLockConfig,
): ReadonlySet<number> {
  if (!isInForce(config) || !config.hideAdultChannels) return NO_CHANNELS;
  const adultCategory = categories?.find((category) => category.adult);
  return adultCategory
    ? new Set(adultCategory.channels.map(({ channelId }) => channelId))
    : NO_CHANNELS;
}

export function filterOutAdultItemsByCategories<
  Item extends { getChannelId(): number | undefined },
>(
  items: Item[],
  categories: readonly AdultCategory[] | undefined,
  config: ParentalLockConfig,
): Item[] {
  const hidden = getHiddenChannelIds(categories, config);
  if (hidden.size === 0) return items;
  return items.filter((item) => !hidden.has(item.getChannelId() ?? Number.NaN));
}

interface RecordingView {
  detail?: {
    schedule?: { program?: { programValue?: { parentalRating?: unknown; ao?: boolean } } };
  };
}

const getProgramValue = (view?: RecordingView) => view?.detail?.schedule?.program?.programValue;

/** An item whose rating may stand in its record or in the schedule of its (first) recording. */
interface RatedModel {
  data?: object;
  metaData?: object;
  metadata?: object;
  /** Seasons are rated as their series. */
  series?: object;
}

export function getParentalRatingByModel(model: RatedModel): unknown {
  const data = model.data as { parentalRating?: unknown; parentalRatingStr?: unknown } | undefined;
  const series = model.metadata as { metaData?: RecordingView } | undefined;
  const seriesOfSeason = model.series as { parentalRating?: unknown } | undefined;
  return (
    // The channel list may rate its programmes by this one alone.
    data?.parentalRatingStr ||
    data?.parentalRating ||
    seriesOfSeason?.parentalRating ||
    getProgramValue(model.metaData as RecordingView | undefined)?.parentalRating ||
    getProgramValue(series?.metaData)?.parentalRating
  );
}

/** Whether the item asks for the PIN, be it for its adult flag or its rating. */
export const needsPin = (
  item: RatedModel & { isAdult(): boolean | undefined },
  config: ParentalLockConfig,
): boolean =>
  isContentLocked(item.isAdult(), config) ||
  isContentBlocked(getParentalRatingByModel(item), config);

/** The adult flag of an item that is backed by a recording. */
export const isAdult = (model: Pick<RatedModel, 'metaData'>): boolean | undefined =>
  getProgramValue(model.metaData as RecordingView | undefined)?.ao;
