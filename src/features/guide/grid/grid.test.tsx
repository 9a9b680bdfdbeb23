/*
 * Renders the whole guide grid and checks it as a viewer meets it, by roles, names and presses.
 * The clock stands still at a fixed evening, and setting a flag on the shared Device object
 * chooses between the timeline and the upright phone layout. The tests cover presses, locked
 * titles, the kept time of day, requests for more rows and the notices.
 */
import '@/platform/testing';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Device } from '@/base/device';
import { HOUR } from '@/base/time/units';
import { ProgramModel } from '@/models/items';
import { makeDetail } from '@/models/testing/records';
import { inTimeZone } from '@/models/testing/timeZone';
import { EpgGrid } from './EpgGrid';
import { epgLandscapeTheme, epgPortraitTheme, epgTabletTheme } from './themes';
import type { EpgGridProps } from './types';

/**
 * With films at 19, 20 and 21, this moment has one that is over, one running and one to come.
 */
const NOW = new Date(2024, 2, 5, 20, 15);

/**
 * Three programmes of an hour each, locked on channel 2 only. Ids join channel and hour, so
 * channel 1 at 20 gets 120 and no two programmes share one.
 */
const makeRow = (channelId: number) => {
  const name = `Channel ${channelId}`;
  const programs = [19, 20, 21].map(
    (hour) =>
      new ProgramModel({
        ...makeDetail({
          id: channelId * 100 + hour,
          name: `Film at ${hour}`,
          start: new Date(NOW).setHours(hour, 0),
          end: new Date(NOW).setHours(hour, 0) + HOUR,
          channelId,
          channelname: name,
        }),
        isLocked: channelId === 2,
      }),
  );
  return { channel: { channelId, name, hasArchive: true }, programs };
};

/**
 * The inputs come last and replace the defaults. The props are handed back so that a test can
 * render again with the same ones and change a single value.
 */
const draw = (inputs: Partial<EpgGridProps> = {}) => {
  const props: EpgGridProps = {
    tabletTheme: epgTabletTheme,
    portraitTheme: epgPortraitTheme,
    landscapeTheme: epgLandscapeTheme,
    currentTimeLabelText: 'Now',
    lockedContentTitle: 'Locked',
    timeTabLabel: 'TIME',
    channelTabLabel: 'CHANNEL',
    data: [1, 2].map(makeRow),
    loadingIndicator: () => null,
    onPressCell: jest.fn(),
    onPageChange: jest.fn(),
    selectedDate: NOW,
    dateSelection: 0,
    isFetchingDone: true,
    isLoading: false,
    onVerticalEndReached: jest.fn(),
    ...inputs,
  };
  return { props, ...render(<EpgGrid {...props} />) };
};

beforeEach(() => {
  jest.useFakeTimers({ now: NOW });
});
// Device is one object for all the tests here; without the reset a flag set by one would still
// choose the layout in the next.
afterEach(() => {
  jest.useRealTimers();
  Object.assign(Device, { isPhone: false, isTablet: false });
});

test('the timeline gives the pressed programme, and tells nobody a locked title', () => {
  Device.isTablet = true;
  const { props } = draw();
  const cell = screen.getByRole('button', { name: 'Film at 20, Channel 1, 20:00 – 21:00' });
  fireEvent.press(cell);
  expect(props.onPressCell).toHaveBeenCalledWith(props.data[0]?.programs[1]);

  expect(screen.getByRole('button', { name: 'Locked, Channel 2, 20:00 – 21:00' })).toBeTruthy();
  // Both channels carry a film of this name, so a single match shows that the locked one's title
  // isn't drawn anywhere.
  expect(screen.getAllByText('Film at 20')).toHaveLength(1);
});

test('a phone held upright opens at the present hour, and turns to a channel', () => {
  // The upright layout also needs a window higher than it is wide, which this test takes from its
  // environment.
  Device.isPhone = true;
  const { props } = draw();
  const isChosen = (name: string) => screen.getByRole('tab', { name, selected: true });
  expect(isChosen('20:00')).toBeTruthy();
  fireEvent.press(screen.getByRole('tab', { name: '21:00' }));
  expect(isChosen('21:00')).toBeTruthy();
  // For an hour tabIndex is the hour itself, here 21; for a channel it is the place in data, so
  // Channel 2 gives 1 further down.
  expect(props.onPageChange).toHaveBeenCalledWith({
    tabIndex: 21,
    time: new Date(2024, 2, 5, 21),
  });

  fireEvent.press(screen.getByRole('tab', { name: 'CHANNEL' }));
  fireEvent.press(screen.getByRole('tab', { name: 'Channel 2' }));
  expect(props.onPageChange).toHaveBeenLastCalledWith({
    tabIndex: 1,
    channel: props.data[1]?.channel,
  });
});

test('a phone keeps its time of day on a day that lacks an hour', () => {
  Device.isPhone = true;
  inTimeZone('Europe/Bratislava', () => {
    jest.setSystemTime(Date.parse('2024-03-30T19:15Z'));
    const { rerender, props } = draw({ selectedDate: new Date() });
    const expectHour = () =>
      expect(screen.getByRole('tab', { name: '20:00', selected: true })).toBeTruthy();
    expectHour();
    // The new date reads 21:15 on local summer clocks, and 20 hours after its midnight it would be
    // 21:00 as well. The tab must still be 20:00: the hour the viewer had is kept as clocks show
    // it.
    rerender(<EpgGrid {...props} selectedDate={new Date('2024-03-31T19:15Z')} />);
    expectHour();
  });
});

test.each(['isPhone', 'isTablet'] as const)(
  'rows are asked for until the view is full (%s)',
  (kind) => {
    Device[kind] = true;
    const onVerticalEndReached = jest.fn();
    const inputs = { isFetchingDone: false, onVerticalEndReached };
    const { rerender, props } = draw(inputs);
    // Each call starts from the first props, so changes don't add up: the failure is gone again
    // once the sixty rows are shown.
    const show = (changes: Partial<EpgGridProps>) => rerender(<EpgGrid {...props} {...changes} />);
    // Two rows don't fill the view, so the first rendering asks for more without any scrolling.
    expect(onVerticalEndReached).toHaveBeenCalledTimes(1);
    show({ isLoading: true });
    // A page whose channels are all hidden from the viewer brings no row.
    show({ isLoading: false });
    // The number of rows is the same as before, so the end of loading itself has to bring the
    // second request.
    expect(onVerticalEndReached).toHaveBeenCalledTimes(2);

    const onRetry = jest.fn();
    show({ failure: { message: 'The guide rests.', onRetry } });
    // A failure stops the requests that come by themselves; from here only the viewer's press on
    // retry goes on.
    expect(onVerticalEndReached).toHaveBeenCalledTimes(2);
    expect(screen.getByText('The guide rests.')).toBeTruthy();
    fireEvent.press(screen.getByText('COMMON.RETRY'));
    expect(onRetry).toHaveBeenCalled();

    const data = Array.from({ length: 60 }, (_, index) => makeRow(index));
    show({ data });
    // Sixty rows fill the view, so nothing more is asked for although isFetchingDone is still
    // false.
    expect(onVerticalEndReached).toHaveBeenCalledTimes(2);
  },
);

test('without rows the grid says whether some may come', () => {
  const { rerender, props } = draw({
    data: [],
    isLoading: true,
    loadingIndicator: () => 'Loading',
  });
  // While loading, empty data isn't an answer yet; the text may appear only once isLoading is
  // false.
  expect(screen.queryByText('COMMON.NO_DATA')).toBeNull();
  rerender(<EpgGrid {...props} isLoading={false} />);
  expect(screen.getByText('COMMON.NO_DATA')).toBeTruthy();
});
