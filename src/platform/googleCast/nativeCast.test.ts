/*
 * Runs `createNativeCast` against a hand-made package whose events the tests fire themselves, then
 * checks the snapshot, the last status and the commands that come through. A session is either
 * there from the start, through `setUp`, or arrives with `started`. Promises must run out before a
 * test looks, which `tell` and `settle` see to. The clock is faked, so positions that move with
 * time are exact numbers.
 */
import { createNativeCast } from './nativeCast';

type Listener = (value?: unknown) => void;

const receiver = { deviceId: 'bedroom', friendlyName: 'Bedroom', modelName: 'Chromecast' };
const status = { playerState: 'playing', volume: 0.5, streamPosition: 10 };

/** The package as its source has it; `tell` plays an event of the native side. */
function setUp(current: object | null = null) {
  // One listener for each event name; a second one under the same name would replace the first.
  const listeners: Record<string, Listener> = {};
  const calls: unknown[] = [];
  const on = (name: string) => (listener: Listener) => {
    listeners[name] = listener;
    return { remove() {} };
  };
  const sessions = {
    current,
    // Reads the field at each call, so a test can take the session away halfway.
    getCurrentCastSession: async () => sessions.current,
    endCurrentSession: async (stopCasting: boolean) => void calls.push(stopCasting),
    onSessionStarted: on('started'),
    onSessionResumed: on('resumed'),
    onSessionSuspended: on('suspended'),
    onSessionEnded: on('ended'),
  };
  const cast = createNativeCast({
    CastContext: {
      getSessionManager: () => sessions,
      getDiscoveryManager: () => ({
        getDevices: async () => [receiver],
        onDevicesUpdated: on('devices'),
      }),
      getCastState: async () => 'notConnected',
      onCastStateChanged: on('state'),
    },
    RemoteMediaClient: class {
      onMediaStatusUpdated = on('status');
    },
  } as never);
  const tell = async (name: string, value?: unknown) => {
    listeners[name]?.(value);
    // Runs after the promise callbacks already queued, so what the handler awaits has been
    // answered by then.
    await new Promise(setImmediate);
  };
  return { cast, calls, sessions, tell };
}

const refuse = () => Promise.reject(new Error('No session'));
const createSession = (id: string, client: object = {}) => ({
  id,
  getCastDevice: async () => receiver,
  client: { getMediaStatus: async () => status, getStreamPosition: async () => 25, ...client },
});
const settle = () => new Promise(setImmediate);

// `setImmediate` stays real, or `tell` and `settle` would wait for a clock that nobody moves.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['setImmediate'] }));
afterEach(() => jest.useRealTimers());

test('a session from before the start is taken up where its receiver is by now', async () => {
  const { cast } = setUp(createSession('a'));
  await settle();
  expect(cast.getSnapshot()).toMatchObject({
    castState: 'notConnected',
    devices: [receiver],
    isConnected: true,
    castDevice: receiver,
  });
  // The position asked for, 25, goes before the 10 in the status; five seconds of playing make it
  // 30.
  jest.advanceTimersByTime(5000);
  expect(cast.getLastStatus()?.streamPosition).toBe(30);
});

test('the last position outlives the session, whose end is reported at position 0', async () => {
  const { cast, tell } = setUp();
  // With both questions refused the session still counts as connected, only without a status.
  await tell('started', createSession('a', { getMediaStatus: refuse, getStreamPosition: refuse }));
  expect(cast.getSnapshot()).toMatchObject({ isConnected: true, mediaStatus: null });
  await tell('status', status);
  jest.advanceTimersByTime(5000);
  // The idle report freezes the last position at 10 + 5 = 15, so the five seconds after the end
  // add nothing.
  await tell('status', { ...status, playerState: 'idle', streamPosition: 0 });
  await tell('ended');
  jest.advanceTimersByTime(5000);
  expect(cast.getSnapshot()).toMatchObject({ isConnected: false, mediaStatus: null });
  expect(cast.getLastStatus()?.streamPosition).toBe(15);
  // A new session clears what the earlier one left behind.
  await tell('started', createSession('b', { getMediaStatus: async () => null }));
  expect(cast.getLastStatus()).toBeNull();
});

test('a lost network suspends a session; it ends when it could not be taken up again', async () => {
  const session = createSession('a');
  const { cast, sessions, tell } = setUp(session);
  await settle();
  await tell('suspended');
  // The package still has the session, so this state alone doesn't end it.
  await tell('state', 'notConnected');
  expect(cast.getSnapshot().isConnected).toBe(true);
  await tell('resumed', createSession('a'));
  await tell('suspended');
  // Now the package has none, and the next change of state finds that out.
  sessions.current = null;
  await tell('state', 'noDevicesAvailable');
  expect(cast.getSnapshot().isConnected).toBe(false);
});

test('what has ended on the receiver is given to it anew, unless another phone has chosen since', async () => {
  const loadMedia = jest.fn();
  const play = jest.fn();
  const { cast, tell } = setUp(createSession('a', { loadMedia, play }));
  await settle();
  const media = cast.getRemoteMediaClient();
  const mediaInfo = { contentId: 'film', contentUrl: 'film.mpd' };
  const drm = { drm: { licenseServer: 'licence' } };
  await media.loadMedia({ mediaInfo, startTime: 60, customData: drm });
  await media.play();
  expect([loadMedia, play].map(({ mock }) => mock.calls.length)).toEqual([1, 1]);

  const end = { ...status, playerState: 'idle', idleReason: 'finished' };
  await tell('status', { ...end, mediaInfo });
  await cast.getRemoteMediaClient().play();
  // The start time of 60 is gone, so the film starts from its beginning, while `customData` is
  // handed over again.
  expect(loadMedia).toHaveBeenLastCalledWith({ mediaInfo, customData: drm });
  // 'other' isn't the 'film' that was given, so `play` goes through as it is: two loads and two
  // plays in all.
  await tell('status', { ...end, mediaInfo: { contentId: 'other' } });
  await cast.getRemoteMediaClient().play();
  expect([loadMedia, play].map(({ mock }) => mock.calls.length)).toEqual([2, 2]);
});

test('leaving the receiver stops it; commands without a session are refused', async () => {
  const { cast, calls } = setUp();
  await cast.getSessionManager().endCurrentSession();
  expect(calls).toEqual([true]);
  await expect(cast.getRemoteMediaClient().play()).rejects.toThrow('No receiver');
});
