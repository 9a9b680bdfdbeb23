/*
 * Runs the real notifications module against a mocked expo-notifications. The module hands its
 * listeners to the mock while it loads, and the tests call them to play taps by the system. Most
 * tests share one loaded module and so depend on their order; the one about repeated starts loads
 * fresh copies, which have only the key-value store in common.
 */
import { Platform } from 'react-native';
import { fakes } from '../testing';
import type { Notifications } from './types';

type Listener = (value: unknown) => void;

const NOW = 1_000_000;
/**
 * Empty until the module loads and puts its own listeners here. Each new copy of the module
 * replaces them, so a tap reaches the newest.
 */
const mockListeners: Record<'received' | 'tapped', Listener> = {
  received: () => {},
  tapped: () => {},
};
const mockAnswers = { isExact: false };
const mockCalls = { schedule: jest.fn(async (_: unknown) => 'id'), askExact: jest.fn() };

jest.mock('expo-notifications', () => ({
  SchedulableTriggerInputTypes: { DATE: 'date' },
  setNotificationHandler: () => {},
  // No tap from before the start, so a launch can only come through `tapped`.
  getLastNotificationResponse: () => null,
  clearLastNotificationResponse: () => {},
  addNotificationReceivedListener: (listener: Listener) => {
    mockListeners.received = listener;
  },
  addNotificationResponseReceivedListener: (listener: Listener) => {
    mockListeners.tapped = listener;
  },
  getExactAlarmPermissionsAsync: async () => ({ granted: mockAnswers.isExact }),
  requestExactAlarmPermissionsAsync: mockCalls.askExact,
  scheduleNotificationAsync: mockCalls.schedule,
}));

/**
 * Loaded here and not by an import, which would run before the constants above have their values;
 * the mock reads `mockCalls` as soon as it is made.
 */
const { notifications } = jest.requireActual<{ notifications: Notifications }>('.');

const SENT = { itemId: '7', title: 'Harbour' };
const content = { title: 'Harbour', body: 'Begins soon' };
const local = { type: 'date', value: NOW };

// Has to run first: its question ends the time in which the shared module keeps taps back, and the
// tests below expect theirs to reach the listeners.
test('the tap that starts the app is kept until it is asked for', async () => {
  const request = { identifier: 'a', content: { ...content, data: SENT }, trigger: local };
  mockListeners.tapped({ notification: { request } });
  expect(await notifications.getInitialNotification()).toMatchObject({ id: 'a', data: SENT });
  expect(await notifications.getInitialNotification()).toBeNull();
});

test.each([
  // An iPhone gives the sender's fields of a push message in its payload only.
  ['push, iOS', { content: { ...content, data: null }, trigger: { type: 'push', payload: SENT } }],
  [
    'push, Android',
    {
      content: { ...content, data: null },
      trigger: { type: 'push', remoteMessage: { data: SENT } },
    },
  ],
  [
    'push that Android has shown itself',
    { content: { ...content, data: SENT }, trigger: { type: 'push' } },
  ],
  ['reminder', { content: { ...content, data: SENT }, trigger: local }],
])('a tapped notification tells what it is about: %s', (_, request) => {
  const opened: unknown[] = [];
  const unsubscribe = notifications.addOpenedListener((notification) => opened.push(notification));
  // The rows can share the id 'a' because repeats are dropped on Android alone.
  mockListeners.tapped({ notification: { request: { identifier: 'a', ...request } } });
  unsubscribe();
  expect(opened).toEqual([
    { id: 'a', title: 'Harbour', message: 'Begins soon', data: expect.objectContaining(SENT) },
  ]);
});

test('a reminder that is due already is set late enough for an iPhone to take it', async () => {
  // The last millisecond of a second is the hardest case, as the cut then takes away 999 ms.
  jest.useFakeTimers({ now: NOW + 999 });
  await notifications.schedule({ title: 'Harbour', message: '' }, NOW);
  jest.useRealTimers();
  const [request] = mockCalls.schedule.mock.lastCall ?? [];
  const { trigger } = request as { trigger: { date: number } };
  // The system cuts the date down to a whole second and refuses one that is not to come.
  expect(Math.floor(trigger.date / 1000) * 1000).toBeGreaterThan(NOW + 999 + 500);
});

test('a message that has started the app opens its page once, whatever Android tells later', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  const tap = (identifier: string) => {
    const request = { identifier, content: { ...content, data: SENT }, trigger: { type: 'push' } };
    mockListeners.tapped({ notification: { request } });
  };
  // Plays a new process: the isolated copy starts with its variables unset, so what it knows of
  // earlier messages must come from the store.
  const start = () => {
    let started: Notifications | undefined;
    jest.isolateModules(() => {
      started = jest.requireActual<{ notifications: Notifications }>('.').notifications;
    });
    return started as Notifications;
  };
  const first = start();
  const opened: string[] = [];
  first.addOpenedListener(({ id }) => opened.push(id));
  // Nobody has asked yet, so this tap becomes the launch and isn't told to the listener.
  tap('a');
  expect(await first.getInitialNotification()).toMatchObject({ id: 'a' });
  // The system has made the activity anew, from what started the one before.
  tap('a');
  // Another id than the noted 'a', so it opens and takes its place in the store.
  tap('b');
  expect(opened).toEqual(['b']);
  // It has ended the process, and the viewer comes back through the list of apps.
  const second = start();
  // Kept as the launch of the second start, then recognised by the noted 'b' and answered with
  // null.
  tap('b');
  expect(await second.getInitialNotification()).toBeNull();
  // Gives `Platform.OS` its former value back for the tests that follow.
  jest.restoreAllMocks();
  // The noted id would otherwise reach later tests.
  fakes.keyValueStore.records.clear();
});

test('the viewer is asked once for exact times, and only where they are needed', async () => {
  // Where the permission is there, nothing is noted, so the question further down can still be
  // asked.
  mockAnswers.isExact = true;
  await notifications.askForExactTimes();
  expect(mockCalls.askExact).not.toHaveBeenCalled();
  mockAnswers.isExact = false;
  await notifications.askForExactTimes();
  await notifications.askForExactTimes();
  // The second call stops at the note that the first has left in the store.
  expect(mockCalls.askExact).toHaveBeenCalledTimes(1);
  fakes.keyValueStore.records.clear();
});
