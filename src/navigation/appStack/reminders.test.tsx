/*
 * Runs the real reminder provider inside the modal and error layers, with fake timers, network,
 * app state and system notifications. Each test opens the page, sets reminders through the context
 * value that Reader captures, moves the clock with pass, then looks at the dialogs, the navigate
 * calls or the player data. The clock starts 20 minutes before START, so a reminder for the start
 * is due after 20 minutes and one set 5 minutes ahead after 15. Fakes and the service's schedules
 * are shared by the tests and are emptied before each.
 */
import '@/platform/testing';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { APP_CONSTANTS } from '@/base/constants';
import { MINUTE } from '@/base/time/units';
import { NotificationsContextProvider } from '@/features/guide/reminders';
import { notificationEmitter } from '@/features/guide/reminders/notificationEmitter';
import { NotificationsService } from '@/features/guide/reminders/notificationsService';
import { ProgramModel } from '@/models/items';
import { END, makeDetail, START } from '@/models/testing/records';
import { fakes } from '@/platform/testing';
import { type NotificationsValue, useNotifications } from '@/state/contexts/notifications';
import { type AppManager, appManager, NavigationService } from '@/state/manager';
import { createAppStore, StoreContext } from '@/state/store';
import { type ConfirmationModalContextValue, useConfirmationModal } from '@/ui';
import { AppModal } from '../appModal';
import { AppErrorHandlerProvider } from '../errors/AppErrorHandlerProvider';

const Stack = createNativeStackNavigator();
const { appState, network, notifications } = fakes;

/**
 * Only the late film carries ao, so the lock on adult content set up in open applies to it and not
 * to the other two.
 */
const PROGRAMS = [
  makeDetail({ id: 1, name: 'Late film', ao: true }),
  makeDetail({ id: 2, name: 'Harbour' }),
  makeDetail({ id: 3, name: 'Lighthouse' }),
].map((detail) => new ProgramModel(detail));
const [lateFilm, harbour, lighthouse] = PROGRAMS as [ProgramModel, ProgramModel, ProgramModel];

/**
 * Reader assigns both on every render, so tests call the latest context values from outside React.
 * They are unset until open has rendered.
 */
let modal: ConfirmationModalContextValue;
let reminders: NotificationsValue;
const fetchProgramDetail = jest.fn();
const navigate = jest.fn();

function Reader() {
  modal = useConfirmationModal();
  reminders = useNotifications() as NotificationsValue;
  return null;
}

const Page = () => (
  <AppModal>
    <AppErrorHandlerProvider logErrorFunction={() => {}}>
      <NotificationsContextProvider>
        <Reader />
      </NotificationsContextProvider>
    </AppErrorHandlerProvider>
  </AppModal>
);

/** What fell due in the background comes up half a second after the app. */
const RETURN = 510;
/**
 * The async variant lets promises settle between timers, so a programme fetched when a timer fires
 * can arrive within the same call.
 */
const pass = (ms = 0) => act(() => jest.advanceTimersByTimeAsync(ms));

async function open() {
  // Only getApi is replaced; the rest of the manager stays real, and programme details come from
  // the mock.
  const manager = { ...appManager, getApi: () => ({ fetchProgramDetail }) };
  const store = createAppStore({
    appManager: manager as unknown as AppManager,
    parentalLockConfig: {
      ...APP_CONSTANTS.DEFAULT_PARENTAL_CONTROL_SETTINGS,
      enabled: true,
      rating: -1,
      lockAdultContent: true,
    },
  });
  render(
    <StoreContext value={store}>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="Page" component={Page} />
        </Stack.Navigator>
      </NavigationContainer>
    </StoreContext>,
  );
  // Lets what the mount has started finish before a test sets its first reminder.
  await pass(1);
  return store;
}

/**
 * minutes is the lead before the start. The result of scheduleNotification comes back through act,
 * so a test can check for false.
 */
const remind = (item: ProgramModel, minutes = 0) =>
  act(() => reminders.scheduleNotification(item, minutes));
const press = async (testId: string) => {
  // A dialog takes no presses in its first moment.
  await pass(500);
  fireEvent.press(screen.getByTestId(testId));
  await pass(1);
};
const question = (start: string) => `${start}. NOTIFICATION.SWITCH_QUESTION`;

beforeEach(() => {
  jest.useFakeTimers({ now: START - 20 * MINUTE });
  // Schedules live on the class, not in the component, so unmounting does not clear them.
  NotificationsService.schedules = {};
  Object.assign(notifications.state, { scheduled: [], delivered: [] });
  notifications.setPermission('authorized');
  appState.set('active');
  jest.clearAllMocks();
  NavigationService.setAppNavigationInstance({ navigate, addListener: jest.fn() } as never);
  // Ids are compared as texts, since scheduleId arrives as one: "2" finds Harbour, and an unknown
  // id gives undefined. clearAllMocks above clears calls, not implementations.
  fetchProgramDetail.mockImplementation(async ({ scheduleId }) =>
    PROGRAMS.find((program) => String(program.getId()) === scheduleId),
  );
});
afterEach(() => jest.useRealTimers());

test('reminders wait for an open PIN gate and come one after the other', async () => {
  await open();
  const onGateClosed = jest.fn(() => modal.setModalContent(null));
  await remind(harbour, 5);
  await remind(lighthouse, 5);
  act(() => modal.setProtectedContent(lateFilm, null, false, onGateClosed));
  // 20 minus 5 minutes: both reminders fall due at this moment, while the PIN gate is still open.
  await pass(15 * MINUTE);
  expect(screen.queryByTestId('reminder_watch')).toBeNull();
  expect(reminders.notifications).toEqual({});

  // With the gate gone the first reminder appears by itself, and the second follows once the first
  // is answered.
  act(onGateClosed);
  await pass(1);
  screen.getByText(`Harbour ${question('NOTIFICATION.ALERT 5 COMMON.MINUTES')}`);
  await press('reminder_watch');
  expect(navigate.mock.calls).toEqual([['Details', { item: harbour }]]);
  // By now it has begun.
  await pass(5 * MINUTE);
  screen.getByText(/^Lighthouse/);
  await press('reminder_cancel');
  expect(screen.queryByTestId('reminder_watch')).toBeNull();
});

test('a device that has slept reminds as soon as it is awake', async () => {
  await open();
  await remind(harbour);
  // No timer runs meanwhile.
  jest.setSystemTime(START);
  // The clock has jumped 20 minutes, but timers advance by only one, so a single timer for the
  // whole wait would still be pending.
  await pass(MINUTE);
  screen.getByText(`Harbour ${question('NOTIFICATION.ALERT_STARTING_NOW')}`);
});

test('a locked programme hides its title and asks for the PIN', async () => {
  await open();
  await remind(lateFilm);
  await remind(harbour);
  await pass(20 * MINUTE);
  screen.getByText(`COMMON.LOCKED_ADULT_CONTENT ${question('NOTIFICATION.ALERT_STARTING_NOW')}`);
  // Watching a locked programme must lead to the PIN dialog first; the check on navigate below
  // proves that no page was opened meanwhile.
  await press('reminder_watch');
  await pass(500);
  screen.getByText('COMMON.UNLOCK_PROGRAM_DIALOG_H');
  expect(navigate).not.toHaveBeenCalled();
});

test('an open player switches to the channel of the programme', async () => {
  const store = await open();
  store.getState().setPlayerData({ item: lighthouse });
  await remind(harbour);
  await pass(20 * MINUTE);
  await press('reminder_watch');
  const item = store.getState().playerData?.item;
  expect(item).toMatchObject({ data: { id: 2 }, forceUsingChannelId: true });
  // The flag belongs to the item given to the player. Harbour itself must stay unmarked, so the
  // player has to receive a separate object.
  expect(harbour).not.toHaveProperty('forceUsingChannelId');
});

test('who allowed video over Wi-Fi only is told so in the open player, too', async () => {
  network.setConnection('cellular');
  const store = await open();
  store.getState().setPlayerData({ item: lighthouse });
  await remind(harbour);
  await pass(20 * MINUTE);
  await press('reminder_watch');
  screen.getByText('COMMON.WIFI_ONLY_IS_SET');
  // toBe checks for the very same object: the player keeps what it was showing.
  expect(store.getState().playerData?.item).toBe(lighthouse);
  // beforeEach does not reset the network, so the connection is restored here for the tests that
  // follow.
  network.setConnection('wifi');
});

test('what fell due in the background comes up once, unless it was tapped or has ended', async () => {
  await open();
  for (const item of [harbour, lighthouse]) await remind(item);
  // Harbour now has a second reminder, at 15 minutes besides the one at 20, yet the keys below
  // hold its id once.
  await act(() => reminders.scheduleNotification(harbour, 5));
  act(() => appState.set('background'));
  await pass(30 * MINUTE);
  expect(Object.keys(reminders.notifications)).toEqual(['2', '3']);

  const tapped = notifications.state.delivered.find(({ title }) => title === 'Harbour');
  // Return and tap share one act, so the tap arrives before the half-second wait is over and
  // Harbour's own dialog is not shown.
  act(() => {
    appState.set('active');
    notificationEmitter.emit('notificationData', tapped as never);
  });
  await pass(RETURN);
  expect(navigate.mock.calls).toEqual([['Details', { item: harbour }]]);
  screen.getByText(`Lighthouse ${question('NOTIFICATION.ALERT_STARTING_NOW')}`);
  await press('reminder_cancel');

  await remind(harbour);
  // The programme is over before the app returns, so no dialog appears and its entry is dropped.
  jest.setSystemTime(END + MINUTE);
  act(() => appState.set('background'));
  act(() => appState.set('active'));
  await pass(RETURN);
  expect(screen.queryByTestId('reminder_watch')).toBeNull();
  expect(reminders.notifications).toEqual({});
});

test('a programme that can not be loaded is reported and tried again', async () => {
  await open();
  await remind(harbour);
  // Only the next request fails; later ones fall back to the implementation set in beforeEach.
  fetchProgramDetail.mockRejectedValueOnce({ localizedMessage: 'Out of order' });
  await pass(20 * MINUTE);
  screen.getByText('Out of order');
  await press('confirm_button');
  // Leaving and returning is what prompts the second attempt, which then succeeds.
  act(() => appState.set('background'));
  act(() => appState.set('active'));
  await pass(RETURN);
  screen.getByText(/^Harbour/);
});

test('messages carry their values as texts, or no programme at all', async () => {
  await open();
  const notification = { id: 'm1', title: 'News', body: '' };
  // Without an itemId the message is delivered as plain text and no programme is requested.
  act(() => notifications.push({ notification, data: {} }));
  await pass(1);
  expect(notifications.state.delivered).toMatchObject([{ title: 'News' }]);
  expect(fetchProgramDetail).not.toHaveBeenCalled();
  // Push data holds texts, so the offset "0" has to be read as zero minutes, which gives the
  // wording for a start right now.
  act(() => notifications.push({ notification, data: { itemId: '2', timeOffsetMin: '0' } }));
  await pass(1);
  screen.getByText(`Harbour ${question('NOTIFICATION.ALERT_STARTING_NOW')}`);
});

test('the notification that started the app opens its programme once', async () => {
  notifications.state.launch = { id: 'n', title: '', message: '', data: { itemId: '2' } };
  await open();
  // The second mount finds the same launch notification in the fake, and still navigate may be
  // called only once in total.
  screen.unmount();
  await open();
  expect(navigate.mock.calls).toEqual([['Details', { item: harbour }]]);
});

test('the viewer learns why a reminder was not set', async () => {
  await open();
  notifications.setPermission('denied');
  expect(await remind(harbour)).toBe(false);
  screen.getByText('NOTIFICATION.SYSTEM_BLOCKED');
  await press('confirm_button');

  notifications.setPermission('authorized');
  // Permission is granted this time and the system call itself fails. The result is false again,
  // but the message is that of the error and no reminder is left behind.
  jest.spyOn(notifications, 'schedule').mockRejectedValueOnce(new Error('No more alarms'));
  expect(await remind(harbour)).toBe(false);
  await pass(1);
  screen.getByText('No more alarms');
  expect(reminders.notifications).toEqual({});
});
