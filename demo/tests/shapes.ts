/*
 * Holds the shapes that are used in more than one answer, as plain data for `checkShape`. Small
 * shapes are built into larger ones by reference or by spreading, so a change to `title`, `rights`
 * or `program` reaches every record made from it. The same idea may have another form in another
 * record, such as a time that is ISO text in one and a number in the next, so a field should not
 * be copied across unchecked.
 */
import type { Shape } from './shape.ts';

/** The records that clients read, field by field. */

export const channel = {
  channelId: 'number',
  'logoUrl?': 'address',
  name: 'text',
  hasArchive: 'flag',
};

/**
 * Has no list in it, so it fits `Shape` without `satisfies`.
 */
const person = { fullName: 'text' };

/**
 * `satisfies Shape` makes the compiler read `[person]` as a list of exactly one form; without it
 * the type would be an array of any length, which `Shape` does not accept. The two lists in
 * `programRole` are required but may be empty.
 */
export const program = {
  programId: 'number',
  title: 'text',
  'originalTitle?': 'text',
  'episodeTitle?': 'text',
  'description?': 'text',
  'images?': ['address'],
  'programFlag?': { 'series?': 'flag' },
  'programCategory?': { desc: 'text' },
  programValue: {
    'parentalRating?': 'P7|P12|P15|P18',
    'seriesId?': 'number',
    'episodeId?': 'number',
    'ao?': 'flag',
    'creationYear?': 'number',
  },
  programRole: { actors: [person], directors: [person] },
} satisfies Shape;

/**
 * Times are ISO text here, while `programDetail` gives `start` and `end` as numbers.
 */
export const schedule = {
  scheduleId: 'number',
  startTimeUTC: 'iso',
  endTimeUTC: 'iso',
  'scheduleFlag?': 'object',
  channel: { id: 'number', 'name?': 'text', 'type?': 'text', 'logoUrl?': 'address' },
  program,
} satisfies Shape;

/**
 * Spread into both forms of the programme detail. If `recordingEnabledUntil` is present it must
 * name both platforms, with null allowed for either.
 */
const rights = {
  'channelLogoUrl?': 'address',
  'recordingEnabledUntil?': { go: 'number|null', iptv: 'number|null' },
  'archiveFrom?': 'number',
  'archiveTo?': 'number',
  'hasArchive?': 'flag',
  'seekingForbidden?': 'flag',
  'thumbnailsEnabled?': 'flag',
} satisfies Shape;

/**
 * The flat form of a programme, as channel lists carry it for `live` and `next`: what `program`
 * nests under `programValue` and `programRole` lies here on one level, and actors are plain
 * strings.
 */
export const programDetail = {
  id: 'number',
  programId: 'number',
  name: 'text',
  'originalTitle?': 'text',
  'episodeTitle?': 'text',
  'episodeId?': 'number',
  'seriesId?': 'number',
  start: 'number',
  end: 'number',
  'live?': 'flag',
  'scheduleFlag?': 'object',
  'programFlag?': { 'series?': 'flag' },
  'parentalRating?': 'P7|P12|P15|P18',
  'parentalRatingStr?': 'P7|P12|P15|P18',
  'ao?': 'flag',
  'category?': 'text',
  'longDescription?': 'text',
  'creationYear?': 'number',
  'images?': ['address'],
  'actors?': ['text'],
  'directors?': ['text'],
  channelId: 'number',
  channelname: 'text',
  'channelType?': 'text',
  ...rights,
} satisfies Shape;

/**
 * One record for each platform, so a programme recorded on both appears twice. Its own `startTime`
 * is a number, but the one inside `schedule` is ISO text.
 */
export const recording = {
  id: 'number',
  programId: 'number',
  platform: 'go|iptv',
  type: 'SIMPLE|SERIES',
  status: 'planned|done|archived',
  title: 'text',
  'description?': 'text',
  channelId: 'number',
  channelName: 'text',
  'channelLogo?': 'address',
  startTime: 'number',
  endTime: 'number',
  'validTo?': 'number',
  'thumbnailsEnabled?': 'flag',
  'schedule?': { scheduleId: 'number', startTime: 'iso', 'scheduleFlag?': 'object', program },
} satisfies Shape;

/**
 * The schedule may be missing, for a channel with nothing to show, yet `recordings` must be there
 * and is an empty list when there are none.
 */
export const programmeAnswer = {
  'schedule?': schedule,
  channelname: 'text',
  ...rights,
  recordings: [recording],
} satisfies Shape;

/**
 * Locales are lower case with "cs", whereas the language of a user is written SK, CZ or EN.
 */
const texts = [{ locale: 'sk|cs|en', value: 'text' }] satisfies Shape;
/**
 * The same as `texts`, except that the translated word is in `name` and not in `value`.
 */
const names = [{ locale: 'sk|cs|en', name: 'text' }] satisfies Shape;
const images = [{ type: 'PREVIEW|POSTER', path: 'address' }] satisfies Shape;
const people = { commaDelimitedFullNames: 'text' };

/**
 * Translations go under a different key at each level: `categoryTransList` for the category,
 * `genreTransList` for its genres.
 */
const category = {
  id: 'number',
  'type?': 'text',
  categoryTransList: names,
  genreList: [{ id: 'number', genreTransList: names }],
} satisfies Shape;

export const pckg = {
  id: 'number',
  platform: 'text',
  'imageUrl?': 'address',
  packageTransDtoList: names,
} satisfies Shape;

/**
 * The part that films and series have in common. Only the id and the titles are required.
 */
const title = {
  id: 'number',
  titles: texts,
  'titleOriginal?': 'text',
  'descriptions?': texts,
  'categories?': [category],
  'images?': images,
  'parentalRating?': 'P7|P12|P15|P18',
  'adult?': 'flag',
  'csfdRating?': 'number',
  'releaseYear?': 'number',
  'pckg?': pckg,
} satisfies Shape;

/**
 * Episodes have this form too, as the fields for series, season and episode show; a film simply
 * leaves them out. `trailer` may be a string or a boolean.
 */
export const movie = {
  ...title,
  duration: 'number',
  'trailer?': 'text|flag',
  'licenceFrom?': 'iso',
  'licenceTo?': 'iso',
  'labels?': ['text'],
  'quality?': 'text',
  'productionCountries?': 'text',
  'thumbnailsEnabled?': 'flag',
  'actors?': people,
  'director?': people,
  'dubbedLanguage?': ['text'],
  'subtitles?': ['text'],
  'serieId?': 'number',
  'serieSeasonId?': 'number',
  'seasonNumber?': 'number',
  'episodeNumber?': 'number',
} satisfies Shape;

/**
 * Seasons repeat some fields of `title` but not all, so they are written out and not spread.
 */
export const series = {
  ...title,
  'trailer?': 'text|flag',
  'seasons?': [
    {
      id: 'number',
      'seasonNumber?': 'number',
      titles: texts,
      'titleOriginal?': 'text',
      'descriptions?': texts,
      'images?': images,
      'releaseYear?': 'number',
    },
  ],
} satisfies Shape;

/**
 * Covers three sources in one record, so nearly everything is optional: a title may come as one
 * string in `title` or as translations in `titles`. The rating is any text here, not one of the
 * four fixed values.
 */
export const continueWatching = {
  type: 'VOD|PVR|ARCHIVE',
  id: 'number',
  'scheduleId?': 'number',
  stopTimeInMillis: 'number',
  completedInPercentage: 'number',
  'created?': 'iso',
  'title?': 'text',
  'titles?': texts,
  'episodeId?': 'number',
  'episodeTitle?': 'text',
  'description?': 'text',
  'descriptions?': texts,
  'startTimeUTC?': 'iso',
  'endTimeUTC?': 'iso',
  'duration?': 'number',
  'imageUrl?': 'address',
  'channelName?': 'text',
  'channelLogoUrl?': 'address',
  'category?': 'text',
  'categories?': [category],
  'parentalRating?': 'text',
  'releaseYear?': 'number',
  'productionCountries?': 'text',
  'csfdRating?': 'number',
  'pckg?': pckg,
} satisfies Shape;

export const device = {
  id: 'number',
  name: 'text',
  'category?': 'STB|SMART_TV|MOBILE_TABLET|WEB_BROWSER|OTHER',
};

/**
 * `order` is a list of channel ids in the viewer's own sequence.
 */
export const channelMap = {
  id: 'number',
  name: 'text',
  order: ['number'],
  'deviceGoId?': 'number',
  'iptvDevice?': 'object',
  'ottDevice?': { dsid: 'text', category: 'text' },
} satisfies Shape;

/**
 * `userInfo` is missing while nobody is signed in. `expiresIn` is a point in time in milliseconds
 * and not a length, so a client compares it with the clock.
 */
export const token = {
  accessToken: 'text',
  refreshToken: 'text',
  type: 'text',
  expiresIn: 'number',
  'userInfo?': {
    id: 'number',
    login: 'text',
    'email?': 'text',
    'nickname?': 'text',
    'accountId?': 'text',
    lang: 'SK|CZ|EN',
    platforms: ['IPTV|GO'],
    enforceChangePassword: 'flag',
    showNativeConsentsScreen: 'flag',
  },
} satisfies Shape;
