import { Device } from '@/base/device';
import { setAlarm } from '@/base/time/alarm';
import type { ProgramModel } from '@/models/items';
import { appState } from '@/platform/appState';
import type { DeviceNotification, PushMessage } from '@/platform/notifications/types';
import type { ReminderSchedule } from '@/state/contexts/notifications';
import { NotificationsService } from './notificationsService';
import { openRemindedItem, type ReminderSurroundings } from './openRemindedItem';
import { showReminder } from './showReminder';

/** What a tapped notification opens comes before the reminders that fell due in the background. */
const RETURN_DELAY = 500;

interface FollowerInputs extends ReminderSurroundings {
  reportFailure: (error: unknown) => void;
}

/** A web page shows its dialogs whether it is in front or not. */
const isInFront = () => Device.isWeb || appState.getCurrent() === 'active';

/** Shows reminders when they are due and opens what tapped notifications tell of. Gives its end. */
export function followReminders({ reportFailure, ...surroundings }: FollowerInputs): () => void {
  const { store, modal } = surroundings;
  let alarms: (() => void)[] = [];
  let returning: ReturnType<typeof setTimeout> | undefined;
  let lastShown = Promise.resolve();
  const inHand = new Set<string>();
  let isOver = false;

  /** `act` gets nothing when the middleware knows no such programme. */
  async function withProgram(
    itemId: string,
    act: (item: ProgramModel | undefined) => Promise<void> | void,
  ): Promise<void> {
    inHand.add(itemId);
    try {
      const api = store.getState().appManager.getApi();
      const item = await api.fetchProgramDetail({ scheduleId: itemId });
      if (!isOver) await act(item);
    } catch (error) {
      // The failure's dialog must not take the place of another one either.
      await modal.whenFree();
      if (!isOver) reportFailure(error);
    } finally {
      inHand.delete(itemId);
    }
  }

  function showInTurn(item: ProgramModel, timeOffsetMin: number) {
    lastShown = lastShown
      .then(() => (isOver ? undefined : showReminder(surroundings, item, timeOffsetMin)))
      .catch(reportFailure);
  }

  async function onDue(itemId: string, { scheduleTime, timeOffsetMin }: ReminderSchedule) {
    // The alarms are set anew with each change of the set, and those of the past fire at once.
    if (inHand.has(itemId)) return;
    await withProgram(itemId, (item) => {
      const isSet = NotificationsService.schedules[itemId]?.scheduleTime === scheduleTime;
      // In the background the device shows it, and it comes up again with the app.
      if (!isSet || !isInFront()) return;
      NotificationsService.forget(itemId);
      if (item) showInTurn(item, timeOffsetMin);
    });
  }

  function clearAlarms() {
    for (const stop of alarms) stop();
    alarms = [];
  }

  function arm() {
    clearAlarms();
    alarms = Object.entries(NotificationsService.schedules).map(([itemId, schedule]) =>
      setAlarm(schedule.scheduleTime, () => void onDue(itemId, schedule)),
    );
  }

  function onOpened(notification: DeviceNotification | null) {
    const itemId = notification?.data.itemId;
    if (!itemId) return;
    void withProgram(String(itemId), async (item) => {
      NotificationsService.forget(String(itemId));
      if (item) await openRemindedItem(surroundings, item);
    });
  }

  function onPush({ data: { itemId, timeOffsetMin } }: PushMessage) {
    if (!itemId) return;
    void withProgram(String(itemId), (item) => {
      NotificationsService.forget(String(itemId));
      if (item) showInTurn(item, Number(timeOffsetMin));
    });
  }

  async function begin() {
    try {
      await NotificationsService.setup();
    } catch (error) {
      console.warn('The reminders of the device could not be read', error);
    }
    if (!isOver) await NotificationsService.getInitialNotification(onOpened);
  }

  const opened = NotificationsService.subscribeSystemScope(onOpened);
  const ends = [
    opened.remove,
    NotificationsService.subscribeAppScope(onPush),
    NotificationsService.subscribe(arm),
    appState.subscribe(() => {
      clearTimeout(returning);
      if (appState.getCurrent() === 'active') returning = setTimeout(arm, RETURN_DELAY);
      else if (!isInFront()) clearAlarms();
    }),
  ];
  arm();
  void begin();

  return () => {
    isOver = true;
    for (const end of ends) end();
    clearTimeout(returning);
    clearAlarms();
  };
}
