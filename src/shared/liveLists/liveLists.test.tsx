import '@/platform/testing';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createStore } from 'zustand';
import { APP_CONSTANTS } from '@/base/constants';
import { getHoursAndMinutes } from '@/base/time/digits';
import { MINUTE } from '@/base/time/units';
import { ProgramModel } from '@/models/items';
import type { ProgramDetail } from '@/models/records/catalogue';
import type { EpgCategory } from '@/models/records/home';
import type { ChannelItem } from '@/models/records/television';
import type { ParentalLockConfig } from '@/models/rules/parentalControlRules';
import { END, makeDetail, START } from '@/models/testing/records';
import { fakes } from '@/platform/testing';
import { ChannelsServiceContext, type ChannelsServiceValue } from '@/state/contexts';
import { createAppStore, StoreContext } from '@/state/store';
import { ConfirmationModalContext } from '@/ui';
import {
  createLiveDescription,
  createNextDescription,
  createProgramDescription,
  NowOnTvList,
  ProgramList,
} from '.';

const LOCKED = 'COMMON.LOCKED_ADULT_CONTENT';
const NO_DATA = 'COMMON.NO_DATA';
const NOW = START + 45 * MINUTE;

const makeLock = (changes: Partial<ParentalLockConfig>): ParentalLockConfig => ({
  ...APP_CONSTANTS.DEFAULT_PARENTAL_CONTROL_SETTINGS,
  rating: -1,
  enabled: true,
  ...changes,
});

beforeEach(() => jest.useFakeTimers({ now: NOW }));
afterEach(() => jest.useRealTimers());

describe('descriptions', () => {
  const film = new ProgramModel(
    makeDetail({ name: 'Film', category: 'Drama', parentalRating: 'P12' }),
  );
  const plain = new ProgramModel(makeDetail({ name: 'News' }));
  const startTime = getHoursAndMinutes(START);

  test.each([
    ['now', createLiveDescription(film), 'Film | Drama'],
    ['now, no category', createLiveDescription(film, true), 'Film'],
    ['next', createNextDescription(film), 'Film | Drama | 12+'],
    ['next, no category', createNextDescription(film, true), 'Film | 12+'],
    ['without a category', createNextDescription(plain), 'News'],
  ])('%s', (_, description, title) => {
    expect(description).toEqual({ startTime, title });
  });

  test('a programme that the back end left out has no texts', () => {
    expect(createLiveDescription(new ProgramModel())).toEqual({ startTime: '', title: '' });
  });

  // The time span and the bar take 14 characters.
  test.each([
    ['16 letters stay', { category: 'x'.repeat(16) }, `| ${'x'.repeat(16)}`],
    ['more are cut', { category: 'x'.repeat(30) }, `| ${'x'.repeat(21)}... `],
    ['no category', {}, getHoursAndMinutes(END)],
  ])('line below a title: %s', (_, changes, ending) => {
    const { subtitle, progress } = createProgramDescription(new ProgramModel(makeDetail(changes)));
    expect(subtitle.startsWith(`${startTime}-`)).toBe(true);
    expect(subtitle.endsWith(ending)).toBe(true);
    expect(progress).toBe(50);
  });
});

describe('now on TV', () => {
  const makeChannel = (channelId: number, live: Partial<ProgramDetail> = {}): ChannelItem => ({
    channel: { channelId, name: `Channel ${channelId}`, hasArchive: true },
    live: makeDetail({ id: channelId, name: `Live ${channelId}`, ...live }),
    next: makeDetail({ id: 100 + channelId, name: `Next ${channelId}`, start: END }),
  });

  function open(
    channels: ChannelItem[],
    {
      lock = {},
      categories = [] as EpgCategory[],
      onSelectProgram = jest.fn(),
      highlightedItemId = undefined as number | undefined,
    } = {},
  ) {
    const getChannels = jest.fn(async () => []);
    const service = createStore(
      () =>
        ({ channels, getChannels, channelsAreLoading: false }) as unknown as ChannelsServiceValue,
    );
    const store = createAppStore({ parentalLockConfig: makeLock(lock), categories });
    render(
      <StoreContext value={store}>
        <ChannelsServiceContext value={service}>
          <NowOnTvList onSelectProgram={onSelectProgram} highlightedItemId={highlightedItemId} />
        </ChannelsServiceContext>
      </StoreContext>,
    );
    return { service, store, getChannels };
  }

  test('asks for the whole list once and hands back both programmes', () => {
    const onSelectProgram = jest.fn();
    const { getChannels } = open([makeChannel(1)], { onSelectProgram });
    expect(getChannels.mock.calls).toEqual([
      [{ list: 'live', limit: 0 }, false, false, false, true],
    ]);
    fireEvent.press(screen.getByText(/Next 1/));
    const [live, next] = onSelectProgram.mock.calls[0];
    expect([live.getId(), next.getId()]).toEqual([1, 101]);
  });

  test('a list that failed to load is asked for again with the next network', async () => {
    const { service, getChannels } = open([]);
    act(() => service.setState({ channelsFetchErrored: true }));
    await act(async () => fakes.network.setConnection('none'));
    expect(getChannels).toHaveBeenCalledTimes(1);
    await act(async () => fakes.network.setConnection('wifi'));
    expect(getChannels).toHaveBeenCalledTimes(2);
  });

  test('adult programmes are locked or left out, and come back with the PIN', () => {
    const channels = [makeChannel(1, { ao: true }), makeChannel(2)];
    const { store } = open(channels, { lock: { lockAdultContent: true } });
    expect(screen.getAllByText(new RegExp(LOCKED))).toHaveLength(2);
    expect(screen.queryByText(/Live 1|Next 1/)).toBeNull();

    act(() => store.getState().setParentalLockConfig(makeLock({ hideAdultChannels: true })));
    expect(screen.queryByText(new RegExp(LOCKED))).toBeNull();
    expect(screen.getByText(/Live 2/)).toBeTruthy();

    act(() => store.getState().setParentalLockConfig(makeLock({ unlocked: true })));
    expect(screen.getByText(/Live 1/)).toBeTruthy();
  });

  test('channels of the adult category are left out', () => {
    const categories = [{ id: 1, name: 'Adult', adult: true, channels: [{ channelId: 1 }] }];
    open([makeChannel(1)], {
      lock: { hideAdultChannels: true },
      categories: categories as EpgCategory[],
    });
    expect(screen.getByText(NO_DATA)).toBeTruthy();
  });

  test('rows stay while the service loads anew', () => {
    const { service } = open([makeChannel(1)]);
    act(() => service.setState({ channels: [], channelsAreLoading: true }));
    expect(screen.getByText(/Live 1/)).toBeTruthy();
    act(() => service.setState({ channels: [makeChannel(2)], channelsAreLoading: false }));
    expect(screen.queryByText(/Live 1/)).toBeNull();
    expect(screen.getByText(/Live 2/)).toBeTruthy();
  });

  test('a short list shows what stands above the playing channel', () => {
    open(
      [1, 2, 3].map((id) => makeChannel(id)),
      { highlightedItemId: 3 },
    );
    expect(screen.getByText(/Live 1/)).toBeTruthy();
  });

  test('a channel without programmes shows its name and is never the playing one', () => {
    const { channel } = makeChannel(1);
    open([makeChannel(2), { channel }], { highlightedItemId: 2 });
    expect(screen.getByText('Channel 1')).toBeTruthy();
    expect(screen.getAllByRole('button', { selected: true })).toHaveLength(1);
  });
});

describe('programme list', () => {
  const program = (changes: Partial<ProgramDetail>) => new ProgramModel(makeDetail(changes));

  test('locked programmes ask for the PIN first', () => {
    const setProtectedContent = jest.fn();
    const onSelectProgram = jest.fn();
    const items = [
      program({ id: 1, name: 'Free', parentalRating: 'P12' }),
      program({ id: 2, name: 'Rated', parentalRatingStr: 'P18' }),
      program({ id: 3, name: 'Adult', parentalRating: 'P12', ao: true }),
    ];
    const store = createAppStore({
      parentalLockConfig: makeLock({ rating: 15, lockAdultContent: true }),
    });
    render(
      <StoreContext value={store}>
        <ConfirmationModalContext value={{ setProtectedContent } as never}>
          <ProgramList items={items} onSelectProgram={onSelectProgram} />
        </ConfirmationModalContext>
      </StoreContext>,
    );
    expect(screen.queryByText('Adult')).toBeNull();
    for (const title of ['Free', 'Rated', LOCKED]) fireEvent.press(screen.getByText(title));
    expect(onSelectProgram.mock.calls).toEqual([[items[0]]]);
    expect(setProtectedContent.mock.calls).toEqual([
      [items[1], onSelectProgram],
      [items[2], onSelectProgram],
    ]);
  });

  test('a programme leaves its row, and the focus there, to the next one', () => {
    const makeItems = (id: number) => [new ProgramModel(makeDetail({ id, name: `Live ${id}` }))];
    const { rerender } = render(<ProgramList items={makeItems(1)} />);
    const findRow = () => screen.getByTestId('channel_position_0');
    const row = findRow();
    rerender(<ProgramList items={makeItems(2)} />);
    screen.getByText('Live 2');
    expect(findRow() === row).toBe(true);
  });

  test('tells that there is nothing, but not while it loads', () => {
    const { rerender } = render(<ProgramList isLoading />);
    expect(screen.queryByText(NO_DATA)).toBeNull();
    rerender(<ProgramList />);
    expect(screen.getByText(NO_DATA)).toBeTruthy();
  });
});
