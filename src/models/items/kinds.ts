/** The kind that every item model carries in its field `modelType`. */
export const modelType = Object.freeze({
  tv: 'tv',
  tvSeries: 'tvSeries',
  vod: 'vod',
  recording: 'recording',
  series: 'series',
  season: 'season',
  episode: 'episode',
  recordingSeries: 'recordingSeries',
  promo: 'promo',
  continueWatching: 'continueWatching',
} as const);

/**
 * The kinds that screens switch on. `CONTINUE_WATCHING` is not the kind of the continue-watching
 * model: the home page's rail gives it to the entries that it wraps, so the two never match.
 */
export const ITEM_TYPES = Object.freeze({
  TV: 'tv',
  TV_SERIES: 'tvSeries',
  VOD: 'vod',
  SERIES: 'series',
  SEASON: 'season',
  EPISODE: 'episode',
  RECORDING: 'recording',
  RECORDING_SERIES: 'recordingSeries',
  CONTINUE_WATCHING: 'continue-watching',
} as const);

type ItemType = (typeof ITEM_TYPES)[keyof typeof ITEM_TYPES];

export type ModelType = (typeof modelType)[keyof typeof modelType] | ItemType;

export const imageType = Object.freeze({ POSTER: 'POSTER', PREVIEW: 'PREVIEW' } as const);

export const deviceType = Object.freeze({ MOBILE: 'MOBILE', TV: 'TV' } as const);

/** Only "LOW" and "HIGH" have picture sizes. */
export const imageResolution = Object.freeze({
  LOW: 'LOW',
  HIGH: 'HIGH',
  LOWEST_POSSIBLE: 'LOWEST_POSSIBLE',
  HIGHEST_POSSIBLE: 'HIGHEST_POSSIBLE',
  HD: 'HD',
} as const);

export const personType = Object.freeze({ actor: 'actor', director: 'director' } as const);

/** Go: recordings for the apps; Iptv: recordings of the set-top box. */
export const RecordPlatformEnum = Object.freeze({ Go: 'go', Iptv: 'iptv' } as const);
