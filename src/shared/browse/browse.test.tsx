/*
 * Checks rails through the buttons, headers and pictures they draw, and rows of a CMS page through
 * `PageItem` with `getPlaylistItems` mocked. `draw` surrounds an element with a store that holds
 * the parental control settings and with a fake PIN dialog; `drawRail` does so for a `Carousel`.
 * The clock is fake and starts 45 minutes after `START` in each test, which gives progress exact
 * values.
 */
import '@/platform/testing';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps, ReactElement } from 'react';
import { APP_CONSTANTS } from '@/base/constants';
import { HOUR, MINUTE } from '@/base/time/units';
import { ContinueWatchingModel, type ItemModel, ProgramModel, VODModel } from '@/models/items';
import type { ProgramDetail } from '@/models/records/catalogue';
import { getTileImageUrl } from '@/models/rules/assetHelpers';
import type { ParentalLockConfig } from '@/models/rules/parentalControlRules';
import { makeDetail, makeMovie, START } from '@/models/testing/records';
import { fakes } from '@/platform/testing';
import { appManager } from '@/state/manager';
import { createAppStore, StoreContext } from '@/state/store';
import { ConfirmationModalContext, LineIndicator, Picture } from '@/ui';
import { Carousel, PageItem } from '.';

const LOCKED = 'COMMON.LOCKED_ADULT_CONTENT';
const BLOCKED = 'COMMON.LOCKED_CONTENT';

/**
 * The image address is set here so that `findPictures` can tell a tile's own picture from others;
 * `changes` comes last and can replace it.
 */
const makeProgram = (changes: Partial<ProgramDetail> = {}) =>
  new ProgramModel(makeDetail({ images: ['https://i.test/1.jpg'], ...changes }));
const makePrograms = (count: number) =>
  Array.from({ length: count }, (_, id) => makeProgram({ id, name: `Programme ${id}` }));

/**
 * Plays a viewer who enters the right PIN at once: `onSuccess` runs without waiting, and the
 * recorded calls show whether a PIN was asked for.
 */
const setProtectedContent = jest.fn((item: unknown, onSuccess?: (item: unknown) => void) =>
  onSuccess?.(item),
);

/**
 * Later spreads win: the defaults, then a limit of 15, then what the test sets in `lock`. That
 * limit puts P18 on the locked side and P12 on the open one.
 */
function draw(element: ReactElement, lock: Partial<ParentalLockConfig> = {}) {
  const parentalLockConfig = {
    ...APP_CONSTANTS.DEFAULT_PARENTAL_CONTROL_SETTINGS,
    rating: 15,
    ...lock,
  };
  return render(
    <StoreContext value={createAppStore({ parentalLockConfig })}>
      <ConfirmationModalContext value={{ setProtectedContent } as never}>
        {element}
      </ConfirmationModalContext>
    </StoreContext>,
  );
}

const drawRail = (
  items: ItemModel[],
  props: Partial<ComponentProps<typeof Carousel>> = {},
  lock?: Partial<ParentalLockConfig>,
) => draw(<Carousel title="On now" items={items} {...props} />, lock);

/**
 * Matches only the start of the address, because a size such as `?w=336` is added behind it.
 */
const findPictures = () =>
  screen
    .UNSAFE_queryAllByType(Picture)
    .filter(({ props }) => String(props.source).startsWith('https://i.test/1.jpg'));

beforeEach(() => {
  // One mock serves all the tests; without this its calls would add up and the exact counts would
  // fail.
  setProtectedContent.mockClear();
  jest.useFakeTimers({ now: START + 45 * MINUTE });
});
afterEach(() => jest.useRealTimers());

describe('tiles', () => {
  test('what parental control locks shows nothing of itself and asks for the PIN', () => {
    const onItemPress = jest.fn();
    const item = makeProgram({ ao: true });
    drawRail([item], { onItemPress });
    expect(screen.queryByText('Harbour')).toBeNull();
    expect(findPictures()).toEqual([]);
    fireEvent.press(screen.getByRole('button', { name: LOCKED }));
    expect(setProtectedContent.mock.calls[0]?.[0]).toBe(item);
    expect(onItemPress).toHaveBeenCalledWith(item);
  });

  // Unlike adult content, a programme above the limit keeps its title and picture; the lock is
  // added to the button's name, as in `Harbour, COMMON.LOCKED_CONTENT`.
  test.each([
    ['above the limit', { parentalRating: 'P18' }, {}, true],
    ['below the limit', { parentalRating: 'P12' }, {}, false],
    ['unlocked', { parentalRating: 'P18' }, { unlocked: true }, false],
  ])('a programme %s keeps its title and picture', (_, changes, lock, isBlocked) => {
    drawRail([makeProgram(changes)], {}, lock);
    expect(screen.getByText('Harbour')).toBeTruthy();
    expect(findPictures()).not.toEqual([]);
    expect(screen.queryByText(BLOCKED) !== null).toBe(isBlocked);
    const name = isBlocked ? `Harbour, ${BLOCKED}` : 'Harbour';
    fireEvent.press(screen.getByRole('button', { name }));
    expect(setProtectedContent).toHaveBeenCalledTimes(isBlocked ? 1 : 0);
  });

  // The rail itself drops the adult programme, through `isContentHidden`, before it makes any
  // entries, so the one button left is the tile of `News`.
  test('hidden programmes are left out', () => {
    drawRail(
      [makeProgram({ ao: true }), makeProgram({ id: 1, name: 'News' })],
      {},
      {
        hideAdultChannels: true,
        lockAdultContent: false,
      },
    );
    expect(screen.getAllByRole('button')).toHaveLength(1);
  });

  test('the line of a long programme moves on', () => {
    // The programme lasts 300 minutes and 45 have passed, which is 15 percent. Five minutes later
    // it is 50 of 300, about 16.7, shown as 17.
    drawRail([makeProgram({ end: START + 5 * HOUR })]);
    const getProgress = () => screen.UNSAFE_getByType(LineIndicator).props.progress;
    expect(getProgress()).toBe(15);
    // One percent takes three minutes: the first of them change nothing.
    act(() => jest.advanceTimersByTime(5 * MINUTE));
    expect(getProgress()).toBe(17);
  });
});

// Width times ratio gives the pixels wanted: 292 × 2 = 584 gets 953, and 400 × 3 = 1200 gets 1280.
// 900 × 3 = 2700 gets no more than 1280 either.
test.each([
  [150, 1, '?w=220'],
  [292, 1, '?w=336'],
  [292, 2, '?w=953'],
  [400, 3, '?w=1280'],
  [900, 3, '?w=1280'],
])('a tile %i wide on a screen of %i pixels for each unit asks for %s', (width, ratio, size) => {
  fakes.window.pixelRatio = ratio;
  expect(getTileImageUrl(makeProgram(), width)).toBe(`https://i.test/1.jpg${size}`);
});

describe('rail', () => {
  // Ten items are the fewest for which a rail offers the whole list by itself. `displayViewAll`
  // offers it for a single item too, and without a handler it isn't offered at all.
  test.each([
    [9, {}, false],
    [10, {}, true],
    [1, { displayViewAll: true }, true],
    [10, { onViewAllPress: undefined }, false],
  ])('of %i items with %p: the whole list is offered: %s', (count, props, isOffered) => {
    drawRail(makePrograms(count), { onViewAllPress: () => {}, ...props });
    expect(screen.queryByTestId('more_On_now') !== null).toBe(isOffered);
  });

  test('tells how many there are', () => {
    drawRail(makePrograms(3), { showCount: true });
    expect(screen.getByRole('header')).toHaveTextContent('On now (3)');
    screen.unmount();
    // The given 57 replaces the 3 items counted; 0 or `false` would fall back to the 3.
    drawRail(makePrograms(3), { showCount: true, overwriteCount: 57 });
    expect(screen.getByRole('header')).toHaveTextContent('On now (57)');
  });

  test('draws only the tiles near the view, and none while it is far away', () => {
    const { unmount } = drawRail(makePrograms(200));
    expect(screen.getAllByRole('button').length).toBeLessThan(8);
    unmount();
    drawRail(makePrograms(200), { isFarAway: true });
    expect(screen.queryAllByRole('button')).toEqual([]);
  });

  // Goes through `parseItemsByDataType`, as a CMS row does, so the rail gets
  // `ContinueWatchingItem`s and not the plain models.
  const makeEntries = (...entries: [id: number, completedInPercentage: number][]) =>
    PageItem.parseItemsByDataType(
      entries.map(
        ([id, completedInPercentage]) =>
          new ContinueWatchingModel({
            id,
            type: 'VOD',
            title: `Film ${id}`,
            stopTimeInMillis: 0,
            completedInPercentage,
          }),
      ),
      'continue-watching',
    );
  // The channel is the position in `ids`: (1, 2) and (1, 3) both give channels 0 and 1, with
  // another programme on channel 1.
  const makeChannels = (...ids: number[]) =>
    ids.map((id, index) => makeProgram({ id, channelId: index, name: `Programme ${id}` }));

  // The first case moves film 3 from last place to first, so a key made from the position would
  // fail. The second puts another programme on the same channel, so a key made from the
  // programme's ID would fail.
  test.each([
    [
      'an item that was watched further and comes first',
      makeEntries([1, 40], [2, 40], [3, 40]),
      'Film 3',
      makeEntries([3, 60], [1, 40], [2, 40]),
      'Film 3',
    ],
    [
      'a channel whose next programme has begun',
      makeChannels(1, 2),
      'Programme 2',
      makeChannels(1, 3),
      'Programme 3',
    ],
  ])('the tile stays, and the focus with it, for %s', (_, items, name, nextItems, nextName) => {
    const { rerender } = render(<Carousel items={items} />);
    const tile = screen.getByRole('button', { name });
    rerender(<Carousel items={nextItems} />);
    // Compared here: printing a tile that differs takes minutes.
    expect(screen.getByRole('button', { name: nextName }) === tile).toBe(true);
  });

  test.each([
    [false, 'select'],
    [true, 'recommendation'],
  ])('reports what is chosen; recommended: %s', (isRecommended, subtype) => {
    // The empty implementation keeps the event from being sent while its arguments are still
    // recorded.
    const log = jest.spyOn(appManager.connector.events.blogs, 'logEvent').mockImplementation();
    drawRail([makeProgram()], { isRecommended });
    fireEvent.press(screen.getByRole('button'));
    expect(log).toHaveBeenCalledWith(
      expect.objectContaining({ subtype, content1: 'On now', content2: '700' }),
    );
  });
});

describe('row of a page', () => {
  const row = {
    id: '1',
    type: 'single_row',
    label: 'Films',
    playlistId: 'vod/movies?limit=24&offset=0',
  };
  // `undefined` plays a failed request, for which `downloadCarouselData` resolves with false.
  const answerWith = (items: ItemModel[] | undefined) =>
    jest.spyOn(appManager, 'getPlaylistItems').mockResolvedValue({ items, total: 0 });

  test('asks for as many items as it shows, and keeps them when a later request fails', async () => {
    const ask = answerWith([new VODModel(makeMovie())]);
    const item = new PageItem(row);
    expect(await item.downloadCarouselData(3)).toBe(true);
    expect(ask.mock.calls[0]?.[0].playlistId).toBe('vod/movies?limit=20&offset=0');
    // The limit of 24 becomes `PAGE_BY`, 20, only in the copy that `PageItem` makes; `row` is used
    // by the next test too.
    expect(row.playlistId).toContain('limit=24');
    const data = item.getCarouselData();
    expect(data).toMatchObject({
      dataType: 'vod',
      title: 'FILMS',
      testId: 'page-item-single_row-3',
    });

    answerWith(undefined);
    expect(await item.downloadCarouselData(3)).toBe(false);
    // `toBe` asks for the very same object: a failure must not even rebuild what is shown.
    expect(item.getCarouselData()).toBe(data);
  });

  test('keeps the newest answer, whichever comes last', async () => {
    const ask = jest.spyOn(appManager, 'getPlaylistItems');
    const answers: ((ids: number[] | undefined) => void)[] = [];
    ask.mockImplementation(
      () =>
        new Promise((resolve) => {
          // Holds each request open until the test answers it, so answers can come in another
          // order than the requests.
          answers.push((ids) =>
            resolve({ items: ids?.map((id) => new VODModel(makeMovie({ id }))), total: 0 }),
          );
        }),
    );
    const item = new PageItem(row);
    const downloads = [1, 2, 3].map(() => item.downloadCarouselData(0));
    // The third request is answered first and sets `answered` to 3. The other two are then older,
    // so both are dropped, the failed one included, and still resolve with true.
    answers[2]?.([3]);
    answers[0]?.([1]);
    answers[1]?.(undefined);
    expect(await Promise.all(downloads)).toEqual([true, true, true]);
    expect(item.getCarouselData()?.items.map((film) => film.getId())).toEqual([3]);
  });

  // A recording goes by its `scheduleId`, 2, and not by its `id`, 1; the other two kinds go by
  // `id`.
  test.each([
    ['PVR', { id: 1, scheduleId: 2 }, 'recording', 2],
    ['ARCHIVE', { id: 1 }, 'tv', 1],
    ['VOD', { id: 1 }, 'vod', 1],
  ] as const)('continue watching: %s', (type, ids, originalModelType, id) => {
    const model = new ContinueWatchingModel({
      ...ids,
      type,
      stopTimeInMillis: 0,
      completedInPercentage: 40,
    });
    const [entry] = PageItem.parseItemsByDataType([model], 'continue-watching');
    expect(entry).toMatchObject({ modelType: 'continue-watching', originalModelType });
    expect(entry?.getId()).toBe(id);
    expect(entry?.getProgressPercent()).toBe(40);
    // Wrapping a model must leave its own record as it was given.
    expect(model.data.scheduleId).toBe('scheduleId' in ids ? ids.scheduleId : undefined);
  });
});
