/*
 * Checks, for fixed moments around one showing, what the details of each kind of item offer: what
 * play leads to, how lists are ordered and which buttons appear. Small builders make the items,
 * getDetailModel works out the model, and chooseButtons gets its trailer flag from there. The
 * moment is both passed as an argument and set as the system time, because some of the rules get
 * no time handed to them.
 */
import '@/platform/testing';
import { MINUTE } from '@/base/time/units';
import {
  asRecording,
  type ItemModel,
  ProgramModel,
  ProgramSeriesModel,
  RecordingSeriesModel,
  SeriesModel,
  VODModel,
} from '@/models/items';
import type { MovieRecord } from '@/models/records/catalogue';
import {
  END,
  makeDetail,
  makeMovie,
  makeRecording,
  makeSeries,
  START,
} from '@/models/testing/records';
import { hasRelevantPackage, type UserData } from '@/state/manager';
import { chooseButtons } from '../buttons/chooseButtons';
import { getDetailModel } from './detailModel';

/**
 * Between START and END, while LATER is one minute after the end and so inside the archive window.
 */
const ON_AIR = START + MINUTE;
const LATER = END + MINUTE;
/**
 * Open for ten minutes from the end. LATER is minute 1 and still inside; LATER plus ten minutes is
 * minute 11 and outside.
 */
const ARCHIVE = { archiveFrom: END, archiveTo: END + 10 * MINUTE };

const program = (changes: Parameters<typeof makeDetail>[0] = {}) =>
  new ProgramModel(makeDetail(changes));
/**
 * The id equals the episode number, so the ids in a check show directly which episode was chosen.
 * All belong to season 91.
 */
const episodes = (...numbers: number[]) =>
  numbers.map((episodeNumber) =>
    makeMovie({ id: episodeNumber, episodeNumber, serieSeasonId: 91, trailer: true }),
  );
const series = (...numbers: number[]) => new SeriesModel(makeSeries(), episodes(...numbers));
/**
 * Goes the way the page goes: a programme that holds a recording is turned into one by
 * asRecording. The first argument changes the recording, the second the showing behind it.
 */
const recorded = (changes: Parameters<typeof makeRecording>[0] = {}, detail = {}) => {
  const shown = new ProgramModel(makeDetail(detail), 'sk', undefined, [makeRecording(changes)]);
  return asRecording(shown);
};
const film = (pckg: { id?: number; platform?: string }, changes: Partial<MovieRecord> = {}) =>
  new VODModel(makeMovie({ pckg: pckg as MovieRecord['pckg'], ...changes }));

// Needed for setSystemTime; the real clock is put back after each test.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

// Where plays is left out, only the flag is checked. For series(2, 1) the first episode is found
// by its number and not by its place, and series(2, 3) has none to begin with. A recording that
// the archive still holds becomes a plain programme, hence "tv 700" and not "recording 700".
test.each<[string, ItemModel, number, { canBePlayed: boolean; plays?: string }]>([
  ['a coming programme', program(), START - 1, { canBePlayed: false }],
  ['one on air', program(), ON_AIR, { canBePlayed: true, plays: 'tv 700' }],
  ['one in the archive', program(ARCHIVE), LATER, { canBePlayed: true, plays: 'tv 700' }],
  ['one that has left it', program(ARCHIVE), LATER + 10 * MINUTE, { canBePlayed: false }],
  ['a series', series(2, 1), LATER, { canBePlayed: true, plays: 'episode 1' }],
  ['a series without a first episode', series(2, 3), LATER, { canBePlayed: false }],
  ['a season', series(2, 1).seasons[0] as ItemModel, LATER, { canBePlayed: true }],
  ['a recording', recorded(), LATER, { canBePlayed: true, plays: 'recording 700' }],
  [
    'a recording that the archive has as well',
    recorded({}, ARCHIVE),
    LATER,
    { canBePlayed: true, plays: 'tv 700' },
  ],
  ['one of the set-top box', recorded({ platform: 'iptv' }), LATER, { canBePlayed: false }],
  [
    'recordings of a series',
    new RecordingSeriesModel([makeRecording()]),
    LATER,
    { canBePlayed: false },
  ],
  [
    'showings that are still to come',
    new ProgramSeriesModel([makeDetail()]),
    START - 1,
    { canBePlayed: false },
  ],
])('%s: what a press on play does', (_, item, now, { canBePlayed, plays }) => {
  // itemCanBePlayed is called without a time, so the clock has to agree with the now that is
  // passed along.
  jest.setSystemTime(now);
  const model = getDetailModel(item, now);
  expect(model.canBePlayed).toBe(canBePlayed);
  if (plays) expect(`${model.itemToPlay?.modelType} ${model.itemToPlay?.getId()}`).toBe(plays);
});

// Sorting in place would change the season's own list, so a copy taken before the call is compared
// with it afterwards.
test('episodes stand in ascending order, and the list of the season stays as it was', () => {
  const season = series(3, 1, 2).seasons[0] as ItemModel & { episodes: unknown[] };
  const before = [...season.episodes];
  const { list } = getDetailModel(season, LATER);
  expect(list?.items.map((item) => item.getId())).toEqual([1, 2, 3]);
  expect(season.episodes).toEqual(before);
});

// The ids are places in numbers: season 1 has id 2, season 2 has id 4 and season 3 has id 1. 0 and
// undefined share the last rank, and the stable sort leaves them as they came, ids 0 and 3. Play
// takes the episode of season id 2, which is 10 + 2 = 12.
test('seasons stand in ascending order, extras last, and play begins with the first', () => {
  const numbers = [0, 3, 1, undefined, 2];
  const seasons = numbers.map((seasonNumber, id) => ({ id, seasonNumber, titles: [] }));
  const records = numbers.map((_, id) =>
    makeMovie({ id: 10 + id, episodeNumber: 1, serieSeasonId: id }),
  );
  const { list, itemToPlay } = getDetailModel(
    new SeriesModel(makeSeries({ seasons }), records),
    LATER,
  );
  expect(list?.items.map((season) => season.getId())).toEqual([2, 4, 1, 0, 3]);
  expect(itemToPlay?.getId()).toBe(12);
});

const OWNER = { packages: [1] } as unknown as UserData;
const FREEMIUM = { packages: [1], benefit: 'MOBILE' } as unknown as UserData;
/**
 * Recording stays possible for an hour after the end, so at LATER the button is still expected.
 */
const RECORDABLE = { recordingEnabledUntil: { go: END + 60 * MINUTE, iptv: null } };

// The last column is the exact row of buttons, in order and parted by spaces. OWNER holds package
// 1 only, so a film of package 2 asks for an upgrade, except on VOYO, where just the badge is
// shown. A planned recording shows no availability although it has a validTo.
test.each<[string, ItemModel, number, UserData | undefined, string]>([
  ['a coming programme', program(RECORDABLE), START - 1, OWNER, 'record showtimes'],
  ['one on air', program(RECORDABLE), ON_AIR, OWNER, 'record restart showtimes'],
  ['for those without the right', program(RECORDABLE), ON_AIR, FREEMIUM, 'restart showtimes'],
  ['for guests', program(RECORDABLE), ON_AIR, undefined, 'restart showtimes'],
  ['on a channel of titles', program({ channelType: 'VOD' }), ON_AIR, OWNER, 'restart'],
  ['one that has ended', program(RECORDABLE), LATER, OWNER, 'record showtimes'],
  ['a recording', recorded({ validTo: LATER }), LATER, OWNER, 'record availability'],
  ['a planned one', recorded({ status: 'planned', validTo: LATER }), LATER, OWNER, 'record'],
  ['a film', film({ id: 1 }, { trailer: true }), LATER, OWNER, 'trailer'],
  ['a film of another package', film({ id: 2 }), LATER, OWNER, 'upgrade'],
  [
    'a film of Canal+',
    film({ id: 2, platform: 'CANALPLUS' }),
    LATER,
    OWNER,
    'upgrade partnerBadge',
  ],
  ['a film of VOYO', film({ id: 2, platform: 'VOYO' }), LATER, OWNER, 'partnerBadge'],
  ['an episode', series(1).seasons[0]?.episodes[0] as ItemModel, LATER, OWNER, 'trailer'],
])('%s: its buttons', (_, item, now, userData, buttons) => {
  jest.setSystemTime(now);
  // Taken from the model and not from the record, as a trailer counts only where the item itself
  // can be played.
  const { hasTrailer } = getDetailModel(item, now);
  const input = {
    item,
    now,
    userData,
    hasTrailer,
    hasPackage: hasRelevantPackage(item as VODModel, userData),
    isUpsellSceneExternal: false,
    isComplete: true,
  };
  expect(chooseButtons(input).join(' ')).toBe(buttons);
});
