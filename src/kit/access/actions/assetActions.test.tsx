import { onlineManager } from '@tanstack/react-query';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { fakes } from '@/platform/testing';
import {
  ContentDataProvider,
  EntitlementsProvider,
  PurchaseDataProvider,
  UserDataProvider,
} from '../../clients/dataClients';
import { VEBO_SCREENS } from '../../constants/screenTable';
import type { Asset } from '../../guards/asset';
import { createProfile } from '../../guards/profile';
import { getMergedRuntimeConfig } from '../../runtime/runtimeConfig';
import type { AppSettingsDataClient } from '../../settings/AppSettingsData';
import { createPage, KitHost } from '../../testing/KitHost';
import { getContinueWatchingOffset } from './continueWatching';
import { getActionIcon, type PackshotAction, resolvePackshotAction } from './packshotAction';
import { useAssetActions } from './useAssetActions';
import { useUniversalNavigation } from './useUniversalNavigation';

const HOUR = 3_600_000;
const PLAYER = 'mirelka-screen-player';
const make = (type: string, rest?: object) => ({ id: type, type, ...rest }) as Asset;
const slot = (start: number, end: number) =>
  make('broadcast', { start: Date.now() + start * HOUR, end: Date.now() + end * HOUR });

describe('what a press opens', () => {
  const FILM = make('movie');
  const ANNOUNCED = make('movie', { blocked: [{ reason: 'BLOCKED_WINDOW' }] });
  const only = (...actions: string[]) => ({
    action: { detail: actions.includes('detail'), player: actions.includes('player') },
  });

  test.each<[object, Asset, PackshotAction | undefined, PackshotAction]>([
    [{}, FILM, undefined, 'detail'],
    [{}, FILM, 'player', 'player'],
    [{ movie: only('detail') }, FILM, 'player', 'detail'],
    [{ movie: only('player') }, FILM, 'detail', 'player'],
    [{ movie: only() }, FILM, undefined, 'player'],
    [{ movie: {} }, FILM, undefined, 'detail'],
    [{ catchup: only('player') }, slot(-2, -1), undefined, 'player'],
    [{ catchup: only('player') }, slot(-1, 1), undefined, 'detail'],
    [{ announced_movie: only('detail') }, ANNOUNCED, 'player', 'detail'],
    [{ announced_movie: only('detail') }, FILM, 'player', 'player'],
  ])('with %j, %j asked for "%s" gives "%s"', (assetTypes, asset, requested, action) => {
    getMergedRuntimeConfig({ assetTypes }, {});
    expect(resolvePackshotAction(asset, requested)).toBe(action);
    expect(getActionIcon(asset, requested)).toBe(action === 'player' ? 'play' : undefined);
  });
});

const EPISODES = [1, 2, 3].map((number) => make('episode', { id: `e${number}` }));
const SEASONS = [
  { name: '1', episodes: EPISODES.slice(0, 2) },
  { name: '2', episodes: EPISODES.slice(2) },
];
const ANNA = createProfile({ id: 'anna' });
const BORIS = createProfile({ id: 'boris' });

const content = {
  fetchEpisodes: jest.fn(async (id: string) => (id === 'empty' ? [] : SEASONS)),
  fetchContinueWatchingPlaylist: jest.fn(async () => [{ id: 'e1', series: 'series' }]),
};
const checkForBlocker = jest.fn(async () => ({}));
const purchases = { fetchIsAssetPurchased: async () => ({ isPurchased: true }) };
let isWifiOnly = false;
const settings = {
  shouldStreamOverWifiOnly: async () => isWifiOnly,
} as unknown as AppSettingsDataClient;

let actions: ReturnType<typeof useAssetActions>;
let universal: ReturnType<typeof useUniversalNavigation>;

function Reader() {
  actions = useAssetActions();
  universal = useUniversalNavigation();
  return null;
}

const USER = { id: 7 };

const settle = () => act(async () => {});

async function draw(page = createPage()) {
  const drawAs = (profile: typeof ANNA) => (
    <KitHost page={page} user={USER} profile={profile} settingsClient={settings}>
      <UserDataProvider client={{ fetchUser: async () => USER, validatePin: jest.fn() }}>
        <ContentDataProvider client={content as never}>
          <PurchaseDataProvider client={purchases}>
            <EntitlementsProvider client={{ checkForBlocker }}>
              <Reader />
            </EntitlementsProvider>
          </PurchaseDataProvider>
        </ContentDataProvider>
      </UserDataProvider>
    </KitHost>
  );
  const { rerender } = render(drawAs(ANNA));
  await settle();
  return { ...page, become: (profile: typeof ANNA) => rerender(drawAs(profile)) };
}

beforeEach(() => {
  jest.clearAllMocks();
  isWifiOnly = false;
  fakes.network.setConnection('wifi');
  getMergedRuntimeConfig({}, {});
});

describe('a tile', () => {
  test('opens the page about its asset at once, the player after the check', async () => {
    const film = make('movie');
    const { log } = await draw();
    await act(() => actions.handlePackshotPress({ asset: film }));
    expect(checkForBlocker).not.toHaveBeenCalled();
    await act(() => actions.handlePackshotPress({ asset: film, action: 'player' }));
    expect(log).toEqual([
      ['navigate', 'mirelka-screen-details', film],
      ['navigate', PLAYER, { asset: film }],
    ]);
  });

  test('opens nothing once another one was pressed or the page was left', async () => {
    const answers: (() => void)[] = [];
    checkForBlocker.mockImplementation(
      () => new Promise((resolve) => answers.push(() => resolve({}))),
    );
    const { log, navigation } = await draw();
    const press = (id: string) =>
      actions.handlePackshotPress({ asset: make('movie', { id }), action: 'player' });
    const first = press('slow');
    const second = press('quick');
    answers[1]?.();
    await act(() => second);
    answers[0]?.();
    await act(() => first);
    expect(log).toEqual([['navigate', PLAYER, { asset: make('movie', { id: 'quick' }) }]]);

    const third = press('left');
    navigation.isFocused = () => false;
    answers[2]?.();
    await act(() => third);
    expect(log).toHaveLength(1);
    checkForBlocker.mockImplementation(async () => ({}));
  });
});

describe('"Play"', () => {
  test.each<[Asset, object | undefined]>([
    [make('movie'), { asset: make('movie'), isStartOver: true }],
    [make('series'), { asset: EPISODES[0] }],
    [make('podcast'), { asset: EPISODES[2] }],
    [make('textpage'), undefined],
  ])('for %j', async (asset, params) => {
    const { log } = await draw();
    await act(() => actions.startPlayback(asset, true));
    expect(log).toEqual(params ? [['navigate', PLAYER, params]] : []);
  });

  test('says so when a series has no episode, and asks for them once', async () => {
    const { log } = await draw();
    for (const id of ['empty', 'series', 'series']) {
      await act(() => actions.startPlayback(make('series', { id })));
    }
    expect(log).toHaveLength(2);
    expect(content.fetchEpisodes).toHaveBeenCalledTimes(2);
    expect(screen.getByText('Something went wrong')).toBeTruthy();
  });

  test('fails at once without a network, rather than begin when there is one again', async () => {
    onlineManager.setOnline(false);
    const { log } = await draw();
    content.fetchEpisodes.mockRejectedValueOnce(new Error('No network'));
    await act(() => expect(actions.startPlayback(make('series'))).rejects.toThrow('No network'));
    await act(async () => onlineManager.setOnline(true));
    expect(log).toEqual([]);
  });

  test('keeps to Wi-Fi where the viewer wants that, but for trailers', async () => {
    isWifiOnly = true;
    fakes.network.setConnection('cellular');
    const { log } = await draw();
    const trailer = make('clip', { isTrailer: true });
    await act(() => actions.startPlayback(trailer));
    await act(() => actions.startPlayback(make('movie')));
    expect(log).toEqual([['navigate', PLAYER, { asset: trailer }]]);
    expect(screen.getByText(/\(Code F08\)$/)).toBeTruthy();
    fireEvent.press(screen.getByText('Go to settings'));
    expect(log.at(-1)).toEqual(['navigate', 'mirelka-screen-streaming']);
    expect(screen.queryByText('Go to settings')).toBeNull();
  });
});

test('progress of series comes from the list of the viewer who watches', async () => {
  const { become } = await draw();
  const isBegun = () => actions.assetHasProgress(make('series'));
  expect(isBegun()).toBe(true);

  let answer = () => {};
  content.fetchContinueWatchingPlaylist.mockImplementationOnce(
    () =>
      new Promise((resolve) => {
        answer = () => resolve([{ id: 'e9', series: 'other' }]);
      }),
  );
  become(BORIS);
  expect(isBegun()).toBe(false);
  await act(async () => answer());
  expect(isBegun()).toBe(false);
  expect(actions.assetHasProgress(make('series', { id: 'other' }))).toBe(true);
});

test.each([
  [make('movie', { continueWatchingOffset: 5, duration: 10 }), true],
  [make('movie', { continueWatchingOffset: 5 }), false],
  [make('episode', { continueWatchingOffset: 0, duration: 10 }), false],
  [make('broadcast', { progress: 0 }), true],
  [make('broadcast'), false],
  [make('channel', { progress: 0.5 }), false],
])('progress of %j: %s', async (asset, expected) => {
  await draw();
  expect(actions.assetHasProgress(asset)).toBe(expected);
});

test('how far an item was watched', () => {
  const entries = [{ id: 'a', continueWatchingOffset: 5 }, { id: 'a' }];
  expect(getContinueWatchingOffset(entries, 'a')).toEqual({
    continueWatchingLastTime: 0,
    continueWatchingOffset: 5,
    duration: 0,
  });
  expect(getContinueWatchingOffset(entries, 'b')).toBeUndefined();
  expect(getContinueWatchingOffset(undefined, 'a')).toBeUndefined();
});

test('one call navigates and pushes, and says where nothing can be pushed', async () => {
  const { log, navigation } = await draw();
  universal.goTo(VEBO_SCREENS.Streaming, { a: 1 }, { screen: 'inner' });
  universal.goTo(VEBO_SCREENS.Streaming, { a: 1 }, { method: 'push' });
  const id = 'mirelka-screen-streaming';
  expect(log).toEqual([
    ['navigate', id, { screen: 'inner', params: { a: 1 } }],
    ['push', id, { a: 1 }],
  ]);
  navigation.push = undefined;
  expect(() => universal.goTo(VEBO_SCREENS.Streaming, {}, { method: 'push' })).toThrow(
    'current navigator is not the StackNavigator',
  );
});
