import { MINUTE } from '@/base/time/units';
import type { PlayerInstance } from '../../core/playerInstance';
import { getAdMarkers, getBarGeometry, getProgress, getTarget } from './geometry';
import { getProgressTimeString } from './progressText';

/**
 * Built from local time parts, so the expected clock texts do not depend on the machine's time
 * zone.
 */
const ZERO = new Date(2026, 2, 5, 20).getTime();
/**
 * From 20:30 to 21:30, which is 30 to 90 minutes in the live player's stream time.
 */
const PROGRAM = { start: ZERO + 30 * MINUTE, end: ZERO + 90 * MINUTE };

const range = (start: number, end: number) => ({ start: start * MINUTE, end: end * MINUTE });
const make = (player: object) => player as PlayerInstance;

const film = make({
  live: false,
  duration: 10 * MINUTE,
  seekableRange: range(0, 10),
  getMetadata: () => ({}),
  getUTCTimestamp: () => undefined,
  adBreaks: [5 * MINUTE],
});
/** Two hours of window whose end is an hour after the stream's beginning at 20:00. */
const live = make({
  live: true,
  duration: 60 * MINUTE,
  seekableRange: range(-60, 60),
  timeshiftRange: range(-60, 60),
  // No programme in the metadata, so the bar falls back to the window unless a test passes a
  // programme range.
  getMetadata: () => ({}),
  getUTCTimestamp: (time: number) => new Date(ZERO + time),
});
const inputs = { programRange: null, isSyntheticChannel: false };

test('a film: position, pending steps and target', () => {
  const bar = getBarGeometry({ ...inputs, playerInstance: film });
  expect(getProgress(bar, 2.5 * MINUTE, null, film.duration)).toBe(25);
  // A pending step of half a minute is added to the position: 3 of 10 minutes is 30%.
  expect(getProgress(bar, 2.5 * MINUTE, 0.5 * MINUTE, film.duration)).toBe(30);
  // A duration of 0 makes the fraction 0 / 0, and the resulting NaN is turned into 0.
  expect(getProgress(bar, 0, null, 0)).toBe(0);
  expect(getTarget(bar, 25, film.duration)).toBe(2.5 * MINUTE);
});

test('live without a programme: the bar is the window, or its last part', () => {
  // The override is a length counted back from the window's end: 60 - 30 gives a start of 30, and
  // minute 45 lies halfway.
  const bar = getBarGeometry({ ...inputs, playerInstance: live, dvrWindowOverride: 30 * MINUTE });
  expect(bar.window).toEqual(range(30, 60));
  expect(getProgress(bar, 45 * MINUTE, null, live.duration)).toBe(50);
  expect(getTarget(bar, 50, live.duration)).toBe(45 * MINUTE);
});

test('live with a programme: its beginning can be reached, its future cannot', () => {
  const bar = getBarGeometry({
    ...inputs,
    playerInstance: make({ ...live, timeshiftRange: range(58, 60) }),
    programRange: PROGRAM,
    dvrWindowOverride: PROGRAM.start,
  });
  // The window ends at 21:00, halfway through the programme. Its own two minutes do not limit the
  // start, because the override is a full timestamp and puts the start far before 20:30.
  expect(bar.location).toEqual({ start: 0, end: 50 });
  expect(getProgress(bar, 45 * MINUTE, null, live.duration)).toBe(25);
  expect(getTarget(bar, 0, live.duration)).toBe(30 * MINUTE);
});

test('a programme on air, watched from its beginning: the bar ends with what has been sent', () => {
  const growing = make({
    ...film,
    growing: true,
    duration: 50 * MINUTE,
    seekableRange: range(0, 20),
  });
  const bar = getBarGeometry({ ...inputs, playerInstance: growing });
  // 20 of the planned 50 minutes have been sent, so the window covers 20 / 50 = 40% of the bar.
  expect(bar).toMatchObject({ isOnAir: true, location: { start: 0, end: 40 } });
  expect(getTarget(bar, bar.location.end, growing.duration)).toBe(20 * MINUTE);
});

test('the time above the dot', () => {
  const film10 = { duration: 10 * MINUTE, playerInstance: film };
  expect(getProgressTimeString({ ...film10, progress: 25 })).toBe('00:02:30');
  expect(getProgressTimeString({ ...film10, progress: 25, showHours: 'auto' })).toBe('02:30');
  const onAir = { duration: 0, playerInstance: live, progress: 50 };
  // Half of 20:30 to 21:30 is 21:00. Without the programme, half of the window from -60 to 60 is
  // stream time 0, so 20:00.
  expect(getProgressTimeString({ ...onAir, programRange: PROGRAM })).toBe('21:00');
  expect(getProgressTimeString(onAir)).toBe('20:00');
});

test('ad marks: by the timeline when there is one, even an empty one, else by the break starts', () => {
  const type = 'advertisement';
  // A break start has no length, so its width of 0 is given as undefined.
  expect(getAdMarkers(film)).toEqual([{ start: 5 * MINUTE, left: 50, width: undefined }]);
  expect(getAdMarkers(make({ ...film, timeline: [] }))).toEqual([]);
  const timeline = [
    { type, ...range(1, 2) },
    { type: 'credits', ...range(9, 10) },
  ];
  expect(getAdMarkers(make({ ...film, timeline }))).toEqual([
    { start: MINUTE, left: 10, width: 10 },
  ]);
  const getMetadata = () => ({ programStart: PROGRAM.start, programEnd: PROGRAM.end });
  // This ad runs from 20:00 to 20:10, before the programme begins. Both its ends fall on the bar's
  // left edge, so it gets no mark.
  const before = [{ type, ...range(0, 10) }];
  expect(getAdMarkers(make({ ...live, getMetadata, timeline: before }))).toEqual([]);
});
