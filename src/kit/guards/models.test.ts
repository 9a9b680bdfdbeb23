/*
 * Checks guards from both sides: a table pairs each of its guards with values it must accept and
 * values it must refuse. Small valid records are spread into the cases, so that a case shows just
 * what it changes. The remaining tests pin the text of one failure and the functions that sort
 * assets by time, block or podcast.
 */
import type * as t from 'io-ts';
import { AssetGuard } from './asset';
import * as kinds from './assetKinds';
import { BroadcastGuard } from './broadcast';
import { ClipGuard } from './clip';
import { EditionGuard } from './edition';
import { EpisodeGuard } from './episode';
import { makeTest } from './guardKit';
import { createMenuItem, MenuItemGuard } from './menuItem';
import { PageSectionGuard } from './pageSection';
import { PersonGuard } from './person';
import { PlaylistGuard } from './playlist';
import { AuthPrimetimeGuard, CheckAuthPrimetimeGuard } from './primetime';
import { ProductGuard } from './product';
import { ManageableProfileGuard } from './profile';
import { PurchaseGuard, RentGuard } from './purchase';
import { RecordingGuard } from './recording';
import { RecordingsFolderGuard } from './recordingsFolder';
import { SubscriptionGuard } from './subscription';
import { UserGuard } from './user';

const asset = { id: 'a', type: 'movie' };
const broadcast = { ...asset, type: 'broadcast', channelId: 'c', start: 1, end: 2 };
/**
 * The type stays 'movie', taken over from asset, so the accepted case also shows that EpisodeGuard
 * doesn't insist on 'episode'.
 */
const episode = { ...asset, episodeNumber: 1, seasonNumber: 1, series: 's', seriesType: 'podcast' };
const product = {
  active: true,
  currency: 'EUR',
  externalAccessType: 'svod',
  externalAccessValue: 'basic',
  id: 'p',
  name: 'Basic',
  price: 5,
};
const subscription = { ...product, type: 'subscription' };
const rental = { ...product, type: 'rental' };
const recording = {
  status: 'partial',
  id: 'r',
  startTime: 1,
  endTime: 2,
  assetId: 'a',
  channelId: 'c',
  expirationTime: 3,
};
const folder = { recordingIds: ['r'], title: 'Series', id: 'f', status: 'completed' };
const icon = { font: 'fontAwesome', name: 'user', color: '#fff', size: 12 };
const menuItem = { name: 'home', title: 'Home', screenTypeToUse: 'OnboardingInfo' };
const edition = {
  id: 'e',
  editionType: 'hd',
  label: 'HD',
  streams: [{ type: 'dash', drm: 'none' }],
};
/**
 * Wraps products as deep as an edition's block holds them, so that block([{}]) tests whether the
 * check reaches down to a single product.
 */
const block = (products: unknown[]) => [{ reason: 'GEO', resolvement: { data: { products } } }];
/**
 * Puts the item two levels below the root, at embeddedMenuItems.0.embeddedMenuItems.0, so a fault
 * in it is found only if the recursion goes past the first level.
 */
const nest = (item: object) => ({
  ...menuItem,
  embeddedMenuItems: [{ ...menuItem, embeddedMenuItems: [item] }],
});

/**
 * A member set to undefined stands for a missing one. A null among the accepted values shows that
 * the member is nullable, and a null among the refused ones that it isn't.
 */
const CASES: [t.Mixed, accepted: unknown[], refused: unknown[]][] = [
  [
    AssetGuard,
    [asset, { ...asset, images: { poster: [{ url: 'a.jpg', size: { width: 1, height: 2 } }] } }],
    [
      { id: 'a', type: 'film' },
      { ...asset, geoblock: null },
      { ...asset, status: null },
    ],
  ],
  [
    BroadcastGuard,
    [broadcast],
    [
      { ...broadcast, start: null },
      { ...broadcast, id: undefined },
    ],
  ],
  [ClipGuard, [{ ...asset, type: 'clip' }], [asset]],
  [EpisodeGuard, [{ ...episode, podcastName: null }], [{ ...episode, seriesType: 'film' }]],
  [PersonGuard, [{ images: [] }, { images: { portrait: [{ url: 'a.jpg' }] } }], [{ images: 'a' }]],
  [
    PageSectionGuard,
    [{}, { type: 'grid', items: [asset] }],
    [{ display: 'wide' }, { type: 'GRID' }],
  ],
  [PlaylistGuard, [{ items: [] }], [{}, { items: [{}] }]],
  [ProductGuard, [product], [{ ...product, price: undefined }]],
  [
    SubscriptionGuard,
    [{ ...subscription, status: null }],
    [product, { ...subscription, status: 'new' }],
  ],
  [
    RentGuard,
    [rental, { ...rental, options: 5 }],
    [
      { ...rental, type: 'purchase' },
      { ...rental, tags: [1] },
    ],
  ],
  [PurchaseGuard, [{ ...product, type: 'purchase' }], [rental]],
  [
    EditionGuard,
    [edition, { ...edition, blocked: block([product]) }],
    [
      { ...edition, streams: [{ type: 'dash' }] },
      { ...edition, blocked: block([{}]) },
    ],
  ],
  [
    ManageableProfileGuard,
    [{ id: 'p' }, { id: 'p', icon }],
    [{ id: 'p', icon: { ...icon, size: null } }],
  ],
  [
    MenuItemGuard,
    [nest(menuItem)],
    [nest({ name: 'home' }), { ...menuItem, screenTypeToUse: 'HOME' }],
  ],
  [UserGuard, [{}, { id: 5, age: null }], [{ age: '5' }]],
  [RecordingGuard, [recording], [{ ...recording, status: 'planned' }]],
  [RecordingsFolderGuard, [folder], [{ ...folder, recordingIds: undefined }]],
  [CheckAuthPrimetimeGuard, [{}], [{ expires: 'soon' }]],
  [AuthPrimetimeGuard, [{ mvpd: 'm', userId: 'u', authenticated: 1 }], [{}]],
];

// The guard's name is put first to fill the %s of the title; the rest pattern carries both lists
// along in their order.
test.each(CASES.map(([guard, ...values]) => [guard.name, guard, ...values] as const))(
  '%s',
  (_name, guard, accepted, refused) => {
    const fits = makeTest(guard);
    // Filtering before the comparison makes a failure print the very values that were judged
    // wrongly, not just a false.
    expect(accepted.filter((value) => !fits(value))).toEqual([]);
    expect(refused.filter(fits)).toEqual([]);
  },
);

// The faulty item lacks both title and screenTypeToUse, but only title is required, so one problem
// is expected. The pattern leaves no room for another between "Details:" and the end of the
// message, nor for numbers of the inner parts of a guard in the path: both zeros are places in
// arrays.
test('the place of a fault reads like the record, however its guard is put together', () => {
  expect(() => createMenuItem(nest({ name: 'home' }))).toThrow(
    /Details: \n MenuItem\.embeddedMenuItems\.0\.embeddedMenuItems\.0\.title: expected string, found undefined$/,
  );
});

describe('kinds of assets', () => {
  // The clock stands still at this moment, so cases one millisecond apart give the same answer on
  // each run.
  const NOW = 1_700_000_000_000;
  beforeEach(() => void jest.useFakeTimers({ now: NOW }));
  // Gives the real clock back, so that the frozen one doesn't outlast its test.
  afterEach(() => void jest.useRealTimers());

  // Both ends of a broadcast belong to it: with start or end equal to NOW it is live, and it turns
  // to catch-up only when its end is a millisecond past. Without times it is of no kind.
  test.each<[string, number | null | undefined, number | null | undefined, string[]]>([
    ['starts now', NOW, NOW + 1, ['live']],
    ['ends now', NOW - 1, NOW, ['live']],
    ['ended a moment ago', NOW - 2, NOW - 1, ['catch-up']],
    ['starts in a moment', NOW + 1, NOW + 2, ['future']],
    ['has no times', undefined, undefined, []],
    ['has empty times', null, null, []],
  ])('a broadcast that %s', (_case, start, end, expected) => {
    const one = { type: 'broadcast', start, end } as const;
    // Each entry is a name or false. Comparing what is left after the filter shows that the
    // expected kind holds and also that the other two don't.
    const answers = [
      kinds.isFuture(one) && 'future',
      kinds.isLive(one) && 'live',
      kinds.isCatchUp(one) && 'catch-up',
    ];
    expect(answers.filter(Boolean)).toEqual(expected);
    // The same times on a movie never count as future, since the type is asked for too.
    expect(kinds.isFuture({ ...one, type: 'movie' })).toBe(false);
  });

  test('announced are those with a window among their blocks', () => {
    // The window comes second, so looking at the first block alone would fail here.
    const blocked = [{ reason: 'GEO' }, { reason: 'BLOCKED_WINDOW' }] as const;
    // The list is spread into a new array because "as const" makes it readonly.
    expect(kinds.isAnnouncedMovie({ type: 'movie', blocked: [...blocked] })).toBe(true);
    // A fitting block isn't enough: the type must be that of the function called.
    expect(kinds.isAnnouncedSeries({ type: 'movie', blocked: [...blocked] })).toBe(false);
    // Without blocks, or without an asset at all, the answer is false and nothing is thrown.
    expect(kinds.isAnnouncedSeries({ type: 'series' })).toBe(false);
    expect(kinds.isAnnouncedEpisode(undefined)).toBe(false);
  });

  test('an episode of a podcast has the name of its podcast', () => {
    const one = { type: 'episode', seriesType: 'podcast' } as const;
    expect(kinds.getIsPodcastEpisode({ ...one, podcastName: 'News' })).toBe(true);
    expect(kinds.getIsPodcastEpisode({ ...one, podcastName: null })).toBe(false);
    // The seriesType is 'podcast' here too, so it is the type that keeps an episode from passing
    // as a series.
    expect(kinds.getIsPodcastSeries(one)).toBe(false);
  });
});
