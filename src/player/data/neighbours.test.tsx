/*
 * Runs the series hook and the channel hook against mocked clients and checks what they make of
 * different assets. Each group has its own setUp, which renders the hook inside its provider,
 * waits for the first answers and hands back functions that read the latest result or show another
 * asset. The series group compares ids only. The channel group runs on a fake clock, because both
 * the programmes on air and the renewal of the list depend on the time.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { MINUTE } from '@/base/time/units';
import type { ContentDataClient } from '@/kit/clients/clientTypes';
import { ContentDataProvider } from '@/kit/clients/dataClients';
import type { Asset } from '@/kit/guards/asset';
import type { Channel } from '@/kit/guards/channel';
import { KitHost } from '@/kit/testing/KitHost';
import { EpgDataProvider } from './epgDataClient';
import { getEpisodeSubtitle } from './getEpisodeSubtitle';
import { useEpgDataFilteredForNow, useEpgDataManager } from './useEpgDataManager';
import { useSeriesDataManager } from './useSeriesDataManager';

/**
 * The cast lets a test give only the fields that matter to it.
 */
const make = (type: string, id: string, details: object = {}) =>
  ({ id, type, ...details }) as unknown as Asset;
/**
 * The id doubles as the title; details come last, so they can replace the season or any other
 * default.
 */
const episode = (id: string, episodeNumber: number, details: object = {}) =>
  make('episode', id, { episodeNumber, seasonNumber: 1, seriesId: 's', title: id, ...details });

/**
 * Season 1 lacks an episode 3 on purpose: the gap shows that the next episode is found by its
 * number and not by its place.
 */
const SEASONS = [
  { name: '1', episodes: [episode('1.1', 1), episode('1.2', 2), episode('1.4', 4)] },
  { name: '2', episodes: [episode('2.1', 1)] },
];

describe('the series around what plays', () => {
  // The series "short" has season 2 alone, so its first season is also its last and nothing
  // follows 2.1.
  const fetchEpisodes = jest.fn(async (id: string) =>
    id === 'short' ? SEASONS.slice(1) : SEASONS,
  );
  const fetchAsset = jest.fn(async ({ id }: { id: string }) => make('series', id));
  const client = { fetchEpisodes, fetchAsset } as unknown as ContentDataClient;

  async function setUp(first: Asset) {
    const wrapper = ({ children }: { children: ReactNode }) => (
      <KitHost>
        <ContentDataProvider client={client}>{children}</ContentDataProvider>
      </KitHost>
    );
    const hook = renderHook(useSeriesDataManager, { wrapper, initialProps: first });
    // Lets the mocked requests settle and their results be drawn before anything is read.
    await act(async () => {});
    const read = () => {
      const { series, seasons, currentEpisode, nextEpisode } = hook.result.current;
      // A list of names and not a single one, so a second season marked by mistake would show up;
      // it is undefined while there are no seasons.
      const current = seasons?.filter(({ isCurrent }) => isCurrent).map(({ name }) => name);
      return [series?.id, current, currentEpisode?.id, nextEpisode?.id];
    };
    const show = (asset: Asset) => act(async () => hook.rerender(asset));
    return { read, show };
  }

  test.each<[string, Asset, unknown[]]>([
    ['a series', make('series', 's'), ['s', ['1'], '1.1', '1.2']],
    ['a series of one episode', make('series', 'short'), ['short', ['2'], '2.1', undefined]],
    ['an episode', episode('1.1', 1), ['s', ['1'], '1.1', '1.2']],
    ['an episode before a gap', episode('1.2', 2), ['s', ['1'], '1.2', undefined]],
    ['the last of a season', episode('1.4', 4), ['s', ['1'], '1.4', '2.1']],
    ['the last of all', episode('2.1', 1), ['s', ['2'], '2.1', undefined]],
    ['an episode that no season holds', episode('9.9', 9), ['s', [], undefined, undefined]],
    [
      'a trailer',
      episode('1.1', 1, { isTrailer: true }),
      [undefined, undefined, undefined, undefined],
    ],
    ['a film', make('movie', 's'), [undefined, undefined, undefined, undefined]],
  ])('%s', async (_name, asset, expected) => {
    // The mocks are shared by the whole group and their calls add up, so a test that counts calls
    // has to clear them first.
    expect((await setUp(asset)).read()).toEqual(expected);
  });

  test('the next episode asks for nothing, also after a trailer', async () => {
    const { read, show } = await setUp(episode('1.4', 4));
    fetchEpisodes.mockClear();
    fetchAsset.mockClear();
    // A trailer has no series id, so both queries are skipped while it plays.
    await show(make('clip', 'trailer', { isTrailer: true }));
    await show(episode('2.1', 1));
    expect(read()).toEqual(['s', ['2'], '2.1', undefined]);
    // Both queries are keyed by the series and not by the episode, so 2.1 finds the answers that
    // 1.4 brought.
    expect([fetchEpisodes, fetchAsset].map(({ mock }) => mock.calls.length)).toEqual([0, 0]);
  });

  test('the line under the title', () => {
    // Season 0 counts as no season number, which leaves the title as the only thing to show.
    const special = episode('Pilot', 3, { seasonNumber: 0 });
    expect(getEpisodeSubtitle(episode('Pilot', 3))).toBe('S1 E3 - Pilot');
    expect([getEpisodeSubtitle(special), getEpisodeSubtitle(special, true)]).toEqual([
      undefined,
      'Pilot',
    ]);
    // The fallback to the title is for episodes only; a film gets nothing even when it is asked
    // for.
    expect(getEpisodeSubtitle(make('movie', 'm', { title: 'Film' }), true)).toBeUndefined();
  });
});

describe('the channels beside live television', () => {
  // A fixed moment in milliseconds, on which the programmes below meet.
  const NOW = 1_709_668_800_000;
  // Start and end are minutes from NOW, and the start is also the id: programme(-30, 0) has the id
  // "-30".
  const programme = (start: number, end: number) =>
    make('broadcast', `${start}`, { start: NOW + start * MINUTE, end: NOW + end * MINUTE });
  // By default one programme ends at NOW and the next begins at the same instant, which tests the
  // boundary.
  const channel = (number: number, details: object = {}) =>
    make('channel', `c${number}`, {
      number,
      programs: [programme(-30, 0), programme(0, 30)],
      ...details,
    });
  // Out of order on purpose; channel 3 has null for its programmes, and only channel 1 forbids a
  // restart.
  const CHANNELS = [
    channel(7),
    channel(1, { allowsRestart: false }),
    channel(3, { programs: null }),
  ];
  const getEpgData = jest.fn(async () => CHANNELS as Channel[]);

  beforeEach(() => jest.useFakeTimers({ now: NOW }));
  afterEach(() => jest.useRealTimers());

  async function setUp(first: Asset) {
    const wrapper = ({ children }: { children: ReactNode }) => (
      <KitHost>
        <EpgDataProvider client={{ getEpgData }}>{children}</EpgDataProvider>
      </KitHost>
    );
    const hook = renderHook(useEpgDataManager, { wrapper, initialProps: first });
    // Under the fake clock a plain wait would not run timers that are due; advancing by 0 does so
    // and lets promises settle as well.
    await act(() => jest.advanceTimersByTimeAsync(0));
    return {
      current: () => hook.result.current,
      show: (asset: Asset) => act(async () => hook.rerender(asset)),
    };
  }

  test('by number, with what is on air and which one plays', async () => {
    const { current } = await setUp(make('broadcast', 'b', { isLive: true, channelId: 'c7' }));
    const entries = current().channels.map((one) => [
      one.channel.number,
      one.currentProgram?.id,
      one.allowsRestart,
      one.isCurrentlyPlaying,
    ]);
    // At NOW the programme "-30" is already over, since createEpgData leaves the end out, so "0"
    // is the current one. Channel 7 plays because its id is the channelId of the broadcast.
    expect(entries).toEqual([
      [1, '0', false, false],
      [3, undefined, true, false],
      [7, '0', true, true],
    ]);
    const { result } = renderHook(useEpgDataFilteredForNow);
    // Here the end still counts as inside, so both programmes match at NOW and the earlier one is
    // found first. Channel 3 has no programmes and adds no entry, which leaves two.
    expect(result.current(current()).map(({ id }) => id)).toEqual(['-30', '-30']);
  });

  test('a list is renewed every five minutes and stays when that fails; a film has none', async () => {
    const { current, show } = await setUp(make('channel', 'c1'));
    const before = current();
    // Another object with the same id leads to the same query key, so the list stays.
    await show(make('channel', 'c1'));
    const playing = () => current().channels.filter((one) => one.isCurrentlyPlaying).length;
    expect([before.channels.length, playing()]).toEqual([3, 1]);

    // Holds for one call only, the renewal that the next five minutes bring.
    getEpgData.mockResolvedValueOnce([channel(1), channel(2)] as Channel[]);
    await act(() => jest.advanceTimersByTimeAsync(5 * MINUTE));
    expect(current().channels).toHaveLength(2);
    // A failed renewal leaves the data of the last good one in place.
    getEpgData.mockRejectedValueOnce(new Error('down'));
    await act(() => jest.advanceTimersByTimeAsync(5 * MINUTE));
    expect(current().channels).toHaveLength(2);

    // The query is skipped for a film, but its placeholder is still the list of before;
    // createEpgData is what empties it.
    await show(make('movie', 'film'));
    expect(current().channels).toEqual([]);
  });
});
