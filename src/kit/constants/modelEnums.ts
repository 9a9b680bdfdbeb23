// Values as the CMS and the data APIs send them, letter case included.
import { SECOND } from '@/base/time/units';

/** Layouts of a page's rows. */
export const ROW_TYPES = {
  SINGLE_ROW: 'single_row',
  SINGLE_HIGHLIGHT: 'single_highlight',
  DOUBLE_ROW: 'double_row',
  DOUBLE_HIGHLIGHTED_ROW: 'double_highlighted_row',
  GRID: 'grid',
  SLIDER: 'slider',
  HERO_SLIDER: 'hero_slider',
  HEADER: 'header',
} as const;

export const BLOCKING_REASON_TYPES = {
  PRIMETIME_AUTHZ_ERR: 'PRIMETIME_AUTHZ_ERR',
  GEO_TYPE: 'GEO',
  SUBSCRIPTION_TYPE: 'SUBSCRIPTION',
  MVPD_TYPE: 'MVPD',
  BLOCKED_WINDOW: 'BLOCKED_WINDOW',
  ADULT: 'ADULT',
  AGE: 'AGE',
  REQUIRES_PURCHASE: 'REQUIRES PURCHASE',
  AUTHENTICATION: 'AUTHENTICATION',
} as const;

/** Codes of the error texts that explain a block, by its reason. */
export const BLOCKING_REASON_MESSAGES = {
  [BLOCKING_REASON_TYPES.GEO_TYPE]: 'E05',
  [BLOCKING_REASON_TYPES.AGE]: 'E09',
  [BLOCKING_REASON_TYPES.ADULT]: 'F10',
  [BLOCKING_REASON_TYPES.SUBSCRIPTION_TYPE]: 'E21',
} as const;

/** Answers names by value as well. */
export const ACCESS_MODE = {
  ALL: 0,
  GUEST: 10,
  USER: 20,
  ANONYMOUS_ONLY: 30,
  0: 'ALL',
  10: 'GUEST',
  20: 'USER',
  30: 'ANONYMOUS_ONLY',
} as const;

/** What choosing an item of a row does. */
export const SECTION_ITEMS_ACTION = {
  NAVIGATE_TO_PLAYER: 'player',
  NAVIGATE_TO_DETAILS: 'detail',
} as const;

export const SINGLE_ROW_TYPE = {
  EPISODE_LIST: 'episode_list',
  LIVE_CHANNEL: 'live_channel',
} as const;

export const ASSET_TYPE = {
  EPG: 'epg',
  EPISODE: 'episode',
  LIVE_EVENT: 'live_event',
  TEXT_PAGE: 'textpage',
  MOVIE: 'movie',
  SERIES: 'series',
  CHANNEL: 'channel',
  BROADCAST: 'broadcast',
  HLS: 'hls',
  MP4: 'mp4',
  DASH: 'dash',
  CLIP: 'clip',
  CUSTOM: 'custom_item',
  EXTERNAL: 'external',
  PAGE: 'page',
  PODCAST_SERIES: 'podcast',
} as const;

/** Recordings of the kit's data APIs; the middleware's have states of their own. */
export const RECORDING_STATUS = {
  SCHEDULED: 'scheduled',
  PARTIAL: 'partial',
  COMPLETED: 'completed',
} as const;

/** Lists of what a viewer bought. */
export const PLAYLIST_TYPE = {
  PURCHASED: 'purchased',
  RENTALS: 'rentals',
  EXPIRED_RENTALS: 'expired-rentals',
} as const;

export const AGE_CLASSIFICATION_TYPE = { NICAM: 'NICAM', PEGI: 'PEGI' } as const;

export const ELEMENT_PLACEMENT = { OVER: 'over', BELLOW: 'bellow', ABOVE: 'above' } as const;

export const RATING_SYSTEM = {
  FIVESTARS: '5stars',
  FOURSTARS: '4stars',
  THUMBS: 'thumbs',
  ONEHUNDRED: '100',
  ONETEN: '10',
} as const;

/** Answers names by value as well. */
export const EPG_TYPE = {
  NONE: 0,
  PAST: 1,
  FUTURE: 2,
  0: 'NONE',
  1: 'PAST',
  2: 'FUTURE',
} as const;

/** What the page with a payment's result tells about. */
export const OfferType = {
  SUBSCRIPTION: 'subscription',
  PURCHASE: 'purchase',
  PAYMENT_METHOD: 'paymentMethod',
} as const;

export const SubscriptionStatus = {
  ACTIVE: 'active',
  INACTIVE: 'inactive',
  CANCELLED: 'cancelled',
} as const;

/** Back ends that the application settings configure. */
export const Apis = { CORVANE: 'corvane' } as const;

export const PinProtectionScopes = {
  profileManagement: 'profileManagement',
  adultControl: 'adultControl',
  ageControl: 'ageControl',
} as const;

/** A live event that can be wound back by less than this, in milliseconds, shows no progress bar. */
export const PURE_LIVE_DVR = 30 * SECOND;
