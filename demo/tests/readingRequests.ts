/*
 * Lists read requests with the shape each answer must have, as data for a test to loop over. The
 * shapes used in one answer alone are declared here, while the records that several answers share
 * come from `shapes.ts`. They are written in the notation of `shape.ts`, where a field is required
 * unless its name ends in "?" and an unknown field is an error. Two paths depend on the time at
 * which the module loads, through `from` and `to`.
 */
import type { Shape } from './shape.ts';
import * as shapes from './shapes.ts';

/**
 * The form of a paged answer. `items` is wrapped in a list of one because that is how a `Shape`
 * says "a list of these"; `checkShape` accepts an empty list too, so emptiness has to be judged
 * apart from the shape.
 */
const list = (items: Shape): Shape => ({ items: [items], totalCount: 'number' });
/**
 * No fields at all: `checkRecord` fails on any field the shape does not name, so `success` must be
 * taken out of the answer before it is checked against this.
 */
const nothing: Shape = {};
/**
 * For lists that may come back with no items. 'object' accepts any item that is not null or a
 * primitive, so this checks the frame of the answer and not the records in it.
 */
const emptyList: Shape = list('object');
/**
 * The audio and the subtitle languages answer in the same form under different names, so both
 * requests share this one.
 */
const languages: Shape = [{ name: 'text', playerValues: ['text'] }];

/**
 * Every field is required, so an answer that drops one fails, and so does an answer that gains one
 * until it is added here. 'SK|CZ|EN' lists literal values, since none of them is the name of a
 * kind.
 */
const config: Shape = {
  stringModifications: [{ language: 'SK|CZ|EN', version: 'text' }],
  behavioralLogsModuleUrl: 'address',
  pushBehavioralLogsEveryXSeconds: 'number',
  adsBlocksCdnBaseUrl: 'address',
  archiveSchedulesValidInMillis: 'number',
  allRatings: [{ rating: 'text', name: 'text' }],
  rating: 'text',
  orderingServiceUrl: 'text',
  subscriptionPortalUrl: 'text',
  nativeConsentsEnabled: 'flag',
  thirdPartyAppIds: { canalplus: 'text' },
  hideVod: 'flag',
  hideChannelListTypeAll: 'flag',
};

/**
 * Only the logo may be missing. The `name` of each definition is what a client sends back with its
 * choice, and `mandatory` tells which ones it has to agree to.
 */
const template: Shape = {
  title: 'text',
  titleDescription: 'text',
  bottomDescription: 'text',
  continueButtonText: 'text',
  'logoUrl?': 'address',
  backgroundImageUrlPortrait: 'address',
  backgroundImageUrlLandscape: 'address',
  infoImageUrlPortrait: 'address',
  infoImageUrlLandscape: 'address',
  consentDefinitions: [{ name: 'text', order: 'number', mandatory: 'flag', consentText: 'text' }],
};

/**
 * Unlike `template`, this splits the answer into a popup and a detail part, and its consents carry
 * no `order`.
 */
const partnerConsents: Shape = {
  consentPopup: {
    logoImageUrlPortrait: 'address',
    logoImageUrlLandscape: 'address',
    badgeImageUrlPortrait: 'address',
    badgeImageUrlLandscape: 'address',
  },
  consentDetail: { title: 'text', titleDescription: 'text' },
  consents: [{ name: 'text', mandatory: 'flag', consentText: 'text' }],
};

/**
 * 'number|null' and "?" are different promises: the counts and the renewal date must be present
 * even when they are null, while `type` and the logo may be left out altogether.
 */
const playouts: Shape = {
  'type?': 'TRIAL|TASTING|FULL',
  consent: 'flag',
  'logoUrl?': 'address',
  packageDescriptionString: 'text',
  playoutsActualCount: 'number|null',
  playoutsMaxCount: 'number|null',
  renewalDate: 'iso|null',
};

/**
 * `continueWatchingInfo` must be there and is null or an object; what the object holds is not
 * looked at here. The same shape serves live channels, films and trailers.
 */
const stream: Shape = {
  url: 'address',
  timeshift: 'number',
  continueWatchingInfo: 'object|null',
  seekingForbidden: 'flag',
};

/**
 * Used for the items of a list that may be empty, so it is checked only for a viewer who has
 * notices.
 */
const notice: Shape = {
  id: 'number',
  smallScreen: { imageUrlPortrait: 'address', imageUrlLandscape: 'address', buttonString: 'text' },
};

/**
 * The type is one of five literal words, and a button may come without an address. `order` is only
 * checked to be a number, not to be unique or in sequence.
 */
const slide: Shape = {
  imagePortrait: 'address',
  imageLandscape: 'address',
  buttons: [
    {
      type: 'PREVIOUS|START_OVER|NEXT|BEGIN|ACTION',
      order: 'number',
      name: 'text',
      'externalUrl?': 'address',
    },
  ],
};

/**
 * `paidTo` is 'text' and not 'iso', so any string passes, whatever form the date in it has.
 */
const subscription: Shape = {
  plans: ['text'],
  packages: ['text'],
  addons: ['text'],
  paidTo: 'text',
};

/**
 * One hour before and one hour after the module loads, as 3,600,000 ms is an hour. The guide
 * request asks for `endTime` at or after `from` and `startTime` at or before `to`, which selects
 * every programme that overlaps these two hours, including one that began earlier. The encoding is
 * needed because an ISO time holds colons and stands inside a query.
 */
const from = encodeURIComponent(new Date(Date.now() - 3_600_000).toISOString());
const to = encodeURIComponent(new Date(Date.now() + 3_600_000).toISOString());
/**
 * The part that all stream requests share. It already has its question mark, so each entry adds
 * `service`, `id` and the rest with "&".
 */
const STREAM = '/v2/television/stream-url?name=Test&devtype=OTT_ANDROID&ecid=&drm=verimatrix';

/** Every request that only reads, and the form of its answer beside `success`. */
export const READING_REQUESTS: [path: string, shape: Shape, mayBeEmpty?: true][] = [
  ['/v2/home/config?language=EN', config],
  ['/home/getStrings?culture=cs', { data: [{ id: 'text', value: 'text' }] }],
  [
    '/home/language-settings',
    {
      languageSettings: {
        applicationLanguage: 'SK|CZ|EN',
        preferredAudioLanguage: 'text',
        preferredSubtitlesLanguage: 'text',
      },
    },
  ],
  ['/home/audio-languages', { audioLanguages: languages }],
  ['/home/subtitles-languages', { subtitlesLanguages: languages }],
  [
    '/home/categories?language=EN',
    {
      categories: [
        { id: 'number', name: 'text', adult: 'flag', channels: [{ channelId: 'number' }] },
      ],
    },
  ],
  [
    '/home/my-subscriptions',
    { subscriberType: 'text', packages: [{ platform: 'text', items: [{ id: 'number' }] }] },
  ],
  [
    '/v2/home/my-devices',
    {
      thisDevice: { registered: 'flag', name: 'text', 'category?': 'text' },
      smallScreenDevices: 'object',
      stbAndBigScreenDevices: 'object',
      remainingSmallScreenDevicesCount: 'number',
    },
  ],
  [
    '/v2/auth/parental-locking',
    {
      parentalLocking: {
        enabled: 'flag',
        rating: 'text',
        lockUnratedContent: 'flag',
        hideAdultChannels: 'flag',
        lockAdultContent: 'flag',
      },
    },
  ],
  ['/auth/prepaid-users/my-account', { subscription }],
  [
    '/auth/native-consents',
    {
      consents: [
        {
          name: 'text',
          approval: 'flag',
          consentText: 'text',
          consentDescription: 'text',
          'consentDescriptionUrl?': 'address',
        },
      ],
      backgroundImageUrlPortrait: 'address',
      backgroundImageUrlLandscape: 'address',
    },
  ],
  ['/auth/template-consents?platform=VOYO&language=SK', template],
  ['/v2/auth/consents/CANALPLUS?language=SK', partnerConsents],
  ['/television/channelsBrief?list=all', list(shapes.channel)],
  ['/television/channelsBrief?list=favorites', list(shapes.channel)],
  [
    '/v2/television/channels?list=ALL&offset=0&limit=0&from=1&getTotalCount=true&filter=&lang=SK',
    list({ channel: shapes.channel, 'live?': shapes.programDetail, 'next?': shapes.programDetail }),
  ],
  [
    `/v2/television/epg?filter=endTime%3Dge%3D${from}%3BstartTime%3Dle%3D${to}&limit=0&offset=0&list=ALL&lang=EN`,
    list({ channel: shapes.channel, programs: [shapes.schedule] }),
  ],
  ['/v2/television/detail?channelId=7&lang=EN', shapes.programmeAnswer],
  ['/v2/television/detail?channelId=12&lang=EN', shapes.programmeAnswer],
  ['/v2/television/my-channel-maps', { data: [shapes.channelMap] }],
  [
    '/v2/television/recordings?platform=iptv%2Cgo&lang=CZ',
    {
      items: [shapes.recording],
      totalCount: 'number',
      go: { recordingTimeToUsed: 'number', recordingTimeTotal: 'number' },
      iptv: { recordingTimeToUsed: 'number', recordingTimeTotal: 'number' },
    },
  ],
  ['/v2/television/continue-watching', list(shapes.continueWatching), true],
  [`${STREAM}&service=LIVE&id=1`, stream],
  [`${STREAM}&service=VOD&id=1001&startTime=0`, stream],
  [`${STREAM}&service=VOD&id=1001&trailer=true`, stream],
  [
    '/vod/movies?filter=&sorting=publishDate%3ADESC&offset=0&limit=0&getTotalCount=true&list=all',
    list(shapes.movie),
  ],
  ['/vod/movies?filter=serieId%3D%3D701', list(shapes.movie)],
  ['/vod/movies/1001', { movie: shapes.movie }],
  ['/vod/movies/recommended?movieId=1001', list(shapes.movie)],
  ['/vod/series', list(shapes.series)],
  ['/vod/series/701', { serie: shapes.series }],
  ['/vod/packages', list(shapes.pckg)],
  ['/vod/voyo/movies/2001', { movie: shapes.movie }],
  ['/vod/voyo/carousels/8?lang=EN', list(shapes.movie)],
  ['/vod/canalplus/carousels/2?lang=EN', list(shapes.movie)],
  ['/vod/voyo/playouts', playouts],
  [
    '/vod/voyo/movies/2001/entitlements?packageIds=&subscriberType=x',
    {
      entitled: 'flag',
      action: 'UPSELL_MESSAGE',
      commonTextString: 'text',
      boldTextString: 'text',
    },
  ],
  [
    '/v2/search?query=%22*harbour*%22&scope=ALL&lang=EN',
    { schedules: [shapes.schedule], movies: [shapes.movie], recordings: [shapes.recording] },
  ],
  ['/v2/simple-notifications', list(notice), true],
  ['/wizards/canalplus?language=en', { slides: [slide] }],
  ['/home/landing-page', nothing],
  ['/v2/home/promo?full=false', nothing],
  ['/television/categories', nothing],
  ['/television/stopSeriesRecording?seriesId=1&storage=go', nothing],
  ['/vod/categories', nothing],
  ['/vod/genres', nothing],
  ['/vod/promos', emptyList, true],
  ['/vod/movies/favourites', emptyList, true],
  ['/vod/voyo/movies/2001/deeplink/big-screen', nothing],
  ['/faq/forgotten-login', nothing],
  ['/simple-notifications', emptyList, true],
];
