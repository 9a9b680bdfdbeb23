/*
 * Tests the player's interface with a player that runs on a fake driver and a fake clock. `show`
 * sets up the player, draws the interface in a test host, loads the stream and returns what a test
 * needs to let time pass, move the driver and change props. Tests press buttons by their
 * accessible names, then look at the player, the driver's seeks or the params that were asked for.
 * The clock moves only when it is advanced, so steps that lean on timers are followed by a wait.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { HOUR, MINUTE, SECOND } from '@/base/time/units';
import type { Asset } from '@/kit/guards/asset';
import type { Channel } from '@/kit/guards/channel';
import { createPage, KitHost } from '@/kit/testing/KitHost';
import { fakes } from '@/platform/testing';
import type { FakeStream } from '../core/drivers/fake/fakeDriver';
import { setUpPlayer } from '../core/testing';
import { createEpgData } from '../data/epgData';
import { SeekingContainer } from '../timeline/bar/barParts';
import * as livePlace from './footer/useLivePlace';
import { PlayerUI } from './PlayerUI';
import type { PlayerUIProps } from './RegularUI';
import * as streamParts from './useStreamParts';

/**
 * 20:00 local time on 6 May, since months count from 0.
 */
const EVENING = new Date(2024, 4, 6, 20).getTime();
const FILM: FakeStream = { duration: 40 * MINUTE, seekable: { start: 0, end: 40 * MINUTE } };
/**
 * An hour can be sought and place 0 is 19:00, so the end of the range is the present, 20:00.
 */
const LIVE: FakeStream = {
  live: true,
  seekable: { start: 0, end: HOUR },
  zeroInstant: EVENING - HOUR,
};

const film = { id: '1001', type: 'movie', title: 'Harbour' } as Asset;
const episode = { id: '7', type: 'episode', nextEpisodeId: '8', title: 'Fog' } as unknown as Asset;
/**
 * Each channel has two programmes: slot 0 from 19:01 to 20:01 and slot 1 from 20:01 to 21:01. The
 * odd minute puts the change between them just after the tests' present.
 */
const channels = [1, 2, 3].map(
  (number) =>
    ({
      id: String(number),
      type: 'channel',
      number,
      programs: [0, 1].map((slot) => ({
        id: `${number}-${slot}`,
        type: 'broadcast',
        title: `Programme ${slot} of ${number}`,
        channelId: String(number),
        start: EVENING + (slot - 1) * HOUR + MINUTE,
        end: EVENING + slot * HOUR + MINUTE,
      })),
    }) as unknown as Channel,
);

const features = { binge_watching: { enabled: true }, casting_options: { chromecast: 'none' } };

// The clock starts at the evening that the stream and the programmes are built around, so
// `Date.now()` agrees with them.
beforeEach(() => jest.useFakeTimers({ now: EVENING }));
afterEach(() => jest.useRealTimers());

async function show(stream: FakeStream, inputs: Partial<PlayerUIProps> = {}) {
  const parts = setUpPlayer(() => stream, { source: { url: 'stream' } });
  const { player } = parts;
  const params: object[] = [];
  const page = createPage();
  // Records what the interface asks for without applying it, so the asset on screen stays the one
  // that was drawn.
  Object.assign(page.navigation, { setParams: (next: object) => params.push(next) });
  // The inputs are spread last, so a test can put its own asset in place of the film.
  const draw = (next: Partial<PlayerUIProps>) => (
    <KitHost page={page} features={features as never}>
      <PlayerUI playerInstance={player} asset={film} {...next} />
    </KitHost>
  );
  render(draw(inputs));
  await act(() => player.load());
  const wait = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));
  // One millisecond is enough for timers and promises that the load left behind to run.
  await wait(1);
  return {
    ...parts,
    page,
    params,
    wait,
    // Repeats the first inputs, so a change names only what differs. Giving `undefined` outright
    // takes an input away, as the tests do with `blockingReason`.
    change: (next: Partial<PlayerUIProps>) => screen.rerender(draw({ ...inputs, ...next })),
  };
}

/**
 * Throws when the button is missing, so each press also checks that it is there.
 */
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const has = (name: string) => screen.queryByRole('button', { name }) !== null;

test('the play button works again after the end', async () => {
  const { player, driver, wait } = await show(FILM);
  press('Pause');
  await wait(1);
  expect(player.paused).toBe(true);
  press('Play');
  await wait(1);
  // Moving to the full 40 minutes ends the film, and the player then counts as paused. The press
  // that follows has to start it from there.
  act(() => driver.moveTo(40 * MINUTE));
  expect(player.paused).toBe(true);
  press('Play');
  await wait(1);
  expect(player.paused).toBe(false);
});

test.each([
  ['GEO', 'not available in your location', undefined],
  ['AGE', 'age limit', 'Unlock'],
  ['SUBSCRIPTION', 'not included in your subscriptions', 'More info'],
  ['MVPD', 'Ask your provider', undefined],
] as const)(
  'blocked by %s: the reason, the way past it, and no playback',
  async (reason, text, way) => {
    const unlock = jest.fn();
    const { player, page, wait, change } = await show(FILM, {
      blockingReason: reason,
      blockingMessage: 'Ask your provider',
      onUnlockAction: unlock,
    });
    expect(screen.getByText(new RegExp(text))).toBeOnTheScreen();
    expect(player.paused).toBe(true);
    // Another way leads to playback.
    act(() => player.play());
    await wait(1);
    // A play called on the player itself does not last either, so the block does more than take
    // the button away.
    expect([player.paused, player.playing]).toEqual([true, false]);
    if (way) press(way);
    const isForSale = reason === 'SUBSCRIPTION';
    // Only AGE calls the unlock action. SUBSCRIPTION leads to the page about the asset instead,
    // and the other two offer no button.
    expect(unlock).toHaveBeenCalledTimes(way && !isForSale ? 1 : 0);
    expect(page.log).toEqual(isForSale ? [['navigate', 'mirelka-screen-details', film]] : []);
    // Taking the reason away starts playback without a press. The pause after it must hold, which
    // shows that nothing of the block still steers the player.
    change({ blockingReason: undefined });
    await wait(1);
    expect(player.playing).toBe(true);
    act(() => player.pause());
    await wait(1);
    expect(player.paused).toBe(true);
  },
);

test('live: from channel to channel around the ends, among those with a programme', async () => {
  const playing = { ...channels[0], isLive: true } as Asset;
  const { params } = await show(LIVE, { epgData: createEpgData(playing, channels) });
  expect(has('Previous channel') && !has('10')).toBe(true);
  press('Previous channel');
  press('Next channel');
  // Before channel 1 comes channel 3, around the end. The next one is 2, not 1 again, because the
  // recorded params are never applied and channel 1 stays the starting point.
  expect(params).toEqual([
    expect.objectContaining({ asset: expect.objectContaining({ id: '3', type: 'channel' }) }),
    expect.objectContaining({ asset: expect.objectContaining({ id: '2', type: 'channel' }) }),
  ]);
});

test('the programme follows the place in the stream, and stays while blocked', async () => {
  const programmes: unknown[] = [];
  const onCurrentProgramChange = (one: { id: string } | null) => programmes.push(one?.id ?? null);
  const epgData = createEpgData(channels[0], channels);
  const { driver, wait, change } = await show(LIVE, { epgData, onCurrentProgramChange });
  await wait(2 * SECOND);
  expect(programmes).toEqual([null, '1-0']);
  // Place 1:02:00 is 20:02, a minute into slot 1.
  act(() => driver.moveTo(HOUR + 2 * MINUTE));
  await wait(SECOND);
  expect(programmes.at(-1)).toBe('1-1');
  change({ blockingReason: 'AGE' });
  // Place 30:00 is 19:30, which lies in slot 0. Were the place still followed, the programme would
  // go back to `1-0`.
  act(() => driver.moveTo(30 * MINUTE));
  await wait(SECOND);
  expect(programmes.at(-1)).toBe('1-1');
});

test('a channel whose stream is still to come has a title already', () => {
  const channel = { ...channels[0], isLive: true } as Asset;
  const epgData = createEpgData(channel, channels);
  // The player gets no source and is not loaded, so the title can only come from the asset and the
  // guide. At 20:00 slot 0 is still on air.
  const { player } = setUpPlayer(() => LIVE, {});
  render(
    <KitHost page={createPage()} features={features as never}>
      <PlayerUI playerInstance={player} asset={channel} epgData={epgData} />
    </KitHost>,
  );
  expect(screen.getByTestId('asset_title')).toHaveTextContent('Programme 0 of 1');
});

test('live: to the beginning from the edge, and back to the edge', async () => {
  const { player, driver, wait } = await show(LIVE);
  press('Restart');
  await wait(SECOND);
  expect(driver.seeks).toEqual([0]);
  press('Go to live');
  await wait(SECOND);
  expect(player.isOnLiveEdge()).toBe(true);
});

test('a programme on air that plays from its beginning: past its end, where the present is', async () => {
  const leave = jest.fn();
  const { player, driver, wait } = await show({ growing: true, seekable: { start: 0, end: HOUR } });
  // Also from the last picture that was sent.
  act(() => driver.moveTo(HOUR - SECOND));
  await wait(SECOND);
  player.addEventListener('seekingoutofdvr', leave);
  press('Go to live');
  await wait(SECOND);
  // The press shows itself in this event and not in a place within the range: the time asked for
  // lies past the end of what can be sought.
  const { time, seekableRange } = leave.mock.calls[0][0];
  expect(time).toBeGreaterThan(seekableRange.end);
});

test('neither the position nor a drag on the seek bar redraws what stands around the bar', async () => {
  // The two hooks serve as counters. A component calls its hooks each time it renders, so the
  // number of calls tells how often the overlay and the footer were drawn.
  const overlay = jest.spyOn(streamParts, 'useStreamParts');
  const footer = jest.spyOn(livePlace, 'useLivePlace');
  const countDrawings = () => [overlay.mock.calls.length, footer.mock.calls.length];
  const { player, wait } = await show(FILM);
  await wait(SECOND);
  const positions = jest.fn();
  player.addEventListener('timeupdate', positions);
  // Taken after a second of playback, so drawings that belong to the start are not counted against
  // the positions.
  const playing = countDrawings();
  await wait(3 * SECOND);
  // Without positions coming in, equal counts would prove nothing.
  expect(positions.mock.calls.length).toBeGreaterThan(10);
  expect(countDrawings()).toEqual(playing);

  const touch = (pageX: number) => ({ nativeEvent: { pageX, locationX: pageX } });
  const bar = screen.UNSAFE_getByType(SeekingContainer);
  // The bar has to know its width before a touch can mean a place. At 100 wide over 40 minutes,
  // letting go at 60 means 24 minutes, past the 20 checked at the end.
  fireEvent(bar, 'layout', { nativeEvent: { layout: { width: 100 } } });
  fireEvent(bar, 'responderGrant', touch(10));
  const dragging = countDrawings();
  // Taking hold of the bar may redraw what is around it. The 49 moves after it may not.
  expect(dragging).not.toEqual(playing);
  for (let place = 11; place < 60; place += 1) fireEvent(bar, 'responderMove', touch(place));
  expect(countDrawings()).toEqual(dragging);
  fireEvent(bar, 'responderRelease', touch(60));
  expect(player.currentTime).toBeGreaterThan(20 * MINUTE);
});

test('who left at the live edge comes back to it; a blocked stream stays where it is', async () => {
  const { player, driver, wait, change } = await show(LIVE);
  const leaveAndReturn = async () => {
    act(() => fakes.appState.set('background'));
    // Paused while away, so that playing after the return is the interface's doing.
    act(() => player.pause());
    await wait(SECOND);
    // The range has moved on meanwhile, from 0 to 1 h to 20 min to 2 h. The place that was the
    // edge no longer is, so coming back must seek to the new end at 2 h.
    driver.stream = { ...driver.stream, seekable: { start: 20 * MINUTE, end: 2 * HOUR } };
    act(() => fakes.appState.set('active'));
    await wait(1);
  };
  await leaveAndReturn();
  expect(driver.seeks.at(-1)).toBe(2 * HOUR);
  expect(player.playing).toBe(true);
  change({ blockingReason: 'AGE' });
  await leaveAndReturn();
  expect(player.paused).toBe(true);
});

test('a modal covers the controls, holds the film, and goes with the back key', async () => {
  const audio = ['sk', 'en'].map((language) => ({
    id: language,
    label: language,
    language,
    kind: 'main' as const,
    type: 'audio' as const,
    selected: language === 'sk',
  }));
  // Two audio languages make the button appear; the test after this one shows that it is missing
  // without a choice.
  const { player, wait } = await show({ ...FILM, tracks: { audio, text: [], video: [] } });
  press('Audio & subtitles');
  await wait(1);
  expect(has('Pause')).toBe(false);
  expect(player.paused).toBe(true);
  // The key closes the modal and the film goes on without a press, because it was playing before.
  act(() => fakes.backKey.press());
  await wait(1);
  expect(has('Pause')).toBe(true);
  expect(player.paused).toBe(false);
});

test('one language and no subtitles: nothing to choose', async () => {
  await show(FILM);
  expect(has('Audio & subtitles')).toBe(false);
});

describe('the next episode', () => {
  const open = async (timeline?: object[]) => {
    const next = jest.fn();
    const parts = await show(FILM, { asset: episode, onGoToNextEpisode: next });
    // The same address again, now with a timeline, as `show` starts with a source that has none.
    if (timeline) parts.player.source = { url: 'stream', timeline: timeline as never };
    const playTo = (time: number) => act(() => parts.driver.moveTo(time));
    return { ...parts, next, playTo };
  };

  // The offer comes 15 s before the end, at 39:45 of 40:00, unless credits begin earlier. Credits
  // at 35:00.3 are offered from 35:00 on, so 300 ms ahead is near enough, while 550 ms ahead is
  // not. Credits at 39:50 change nothing, since 39:45 comes first.
  test.each([
    [undefined, 39 * MINUTE + 45 * SECOND],
    [35 * MINUTE + 300, 35 * MINUTE],
    [39 * MINUTE + 50 * SECOND, 39 * MINUTE + 45 * SECOND],
  ])('credits at %s: offered from %i on, and begun after 15 s', async (start, offer) => {
    const credits = start === undefined ? undefined : [{ type: 'credits', start, end: start + 1 }];
    const { player, next, wait, playTo } = await open(credits);
    playTo(offer - 250);
    expect(screen.queryByText(/Next episode in/)).toBeNull();
    playTo(offer);
    expect(screen.getByText('Next episode in 15')).toBeOnTheScreen();
    expect(has('Pause')).toBe(false);
    // Fourteen seconds must pass without a call, and the fifteenth brings it. Going second by
    // second lets the countdown redraw in between.
    for (let second = 0; second < 14; second += 1) await wait(SECOND);
    expect(next).not.toHaveBeenCalled();
    await wait(SECOND);
    // The callback gets the episode that is playing, not the one to come.
    expect(next).toHaveBeenCalledWith(episode);
    expect(player.paused).toBe(true);
  });

  test('closed, it waits for a press; back before the credits it starts anew', async () => {
    const { next, wait, playTo } = await open();
    playTo(39 * MINUTE + 50 * SECOND);
    // At 39:50 only 10 s of the film are left, so the count begins there and not at 15.
    expect(screen.getByText('Next episode in 10')).toBeOnTheScreen();
    press('Close');
    await wait(3 * SECOND);
    // After closing, the count is gone but the offer stays as a plain button beside the usual
    // controls.
    expect(has('Next Episode') && has('Pause')).toBe(true);
    playTo(30 * MINUTE);
    expect(has('Next Episode')).toBe(false);
    // Having been back at 30:00, the closing is forgotten. At 39:52 the offer counts again, from
    // the 8 s that are left.
    playTo(39 * MINUTE + 52 * SECOND);
    press('Next episode in 8');
    expect(next).toHaveBeenCalledTimes(1);
  });

  test('begins after the advertisement that stands behind the credits', async () => {
    const { player, driver, next, wait, playTo } = await open();
    const start = 39 * MINUTE + 55 * SECOND;
    // Puts a break at 39:55, behind the place where the offer is pressed.
    jest.spyOn(player, 'adBreaks', 'get').mockReturnValue([start]);
    playTo(39 * MINUTE + 50 * SECOND);
    press('Next episode in 10');
    await wait(SECOND);
    // The press leads to the break first. The next episode is asked for only once the film has
    // reached its end at 40:00.
    expect(driver.seeks).toEqual([start]);
    expect(next).not.toHaveBeenCalled();
    playTo(40 * MINUTE);
    expect(next).toHaveBeenCalledWith(episode);
  });
});
