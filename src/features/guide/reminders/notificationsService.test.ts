/*
 * Runs the reminder service against the fake notifications of the platform and compares its two
 * stores, the static set in memory and the list the device holds. Each test starts with permission
 * granted and without a reminder for the shared programme. The tests then set, replace, restore
 * and cancel reminders, and check which title is shown and what stays behind when setting one
 * fails.
 */
import '@/platform/testing';
import { APP_CONSTANTS } from '@/base/constants';
import { MINUTE } from '@/base/time/units';
import { ProgramModel } from '@/models/items';
import { makeDetail, START } from '@/models/testing/records';
import { fakes } from '@/platform/testing';
import { NotificationsService } from './notificationsService';

const program = new ProgramModel(makeDetail({ id: 7 }));
const OPEN = { ...APP_CONSTANTS.DEFAULT_PARENTAL_CONTROL_SETTINGS, enabled: false };
const { notifications } = fakes;

beforeEach(async () => {
  // An hour before the start, so reminders 15 and 5 minutes ahead both still lie in the future.
  jest.useFakeTimers({ now: START - 60 * MINUTE });
  notifications.setPermission('authorized');
  // The set is static and outlives a test, so the programme is taken out of it and off the device
  // here.
  await NotificationsService.cancelScheduledNotification(program);
});
afterEach(() => jest.useRealTimers());

test('a reminder is set, changed, found again after a restart and cancelled', async () => {
  expect(await NotificationsService.scheduleNotification(program, 15, OPEN)).toBe(true);
  expect(await NotificationsService.scheduleNotification(program, 5, OPEN)).toBe(true);
  const scheduleTime = START - 5 * MINUTE;
  const schedules = { 7: { scheduleTime, timeOffsetMin: 5 } };
  // One entry proves that the second call cancelled the first. The id is the string '7', because
  // the service turns ids into strings before it stores and compares them.
  expect(notifications.state.scheduled).toEqual([
    expect.objectContaining({
      date: scheduleTime,
      title: 'Harbour',
      message: 'NOTIFICATION.ALERT 5 COMMON.MINUTES. NOTIFICATION.SWITCH_SYSTEM_MESSAGE',
      data: { itemId: '7', scheduleTime, timeOffsetMin: 5 },
    }),
  ]);
  expect(NotificationsService.schedules).toEqual(schedules);

  // Emptying the set stands for a new process: setup can then restore it only from the data kept
  // with the device's notifications.
  NotificationsService.schedules = {};
  // Carries no itemId, so setup must not read it as a reminder and cancelling must leave it alone.
  await notifications.schedule({ title: 'Something else', message: '' }, START);
  await NotificationsService.setup();
  expect(NotificationsService.schedules).toEqual(schedules);

  await NotificationsService.cancelScheduledNotification(program);
  expect(NotificationsService.schedules).toEqual({});
  expect(notifications.state.scheduled.map(({ title }) => title)).toEqual(['Something else']);
});

test('a reminder that anybody may see names no adult programme, though the PIN was just entered', async () => {
  const adult = new ProgramModel(makeDetail({ id: 8, ao: true }));
  // The lock is open here, yet the service overrides `unlocked` with false when it makes the
  // title.
  const lock = { ...OPEN, enabled: true, lockAdultContent: true, unlocked: true };
  await NotificationsService.scheduleNotification(adult, 5, lock);
  expect(notifications.state.scheduled.at(-1)?.title).toBe('COMMON.LOCKED_ADULT_CONTENT');
});

test('without a permission or a notification there is no reminder', async () => {
  notifications.setPermission('denied');
  expect(await NotificationsService.scheduleNotification(program, 0, OPEN)).toBe(false);
  notifications.setPermission('authorized');
  // Scheduling fails before the service adds to its set, so the error reaches the caller and no
  // entry is left.
  jest.spyOn(notifications, 'schedule').mockRejectedValueOnce(new Error('full'));
  await expect(NotificationsService.scheduleNotification(program, 0, OPEN)).rejects.toThrow('full');
  expect(NotificationsService.getNotification(program)).toBeUndefined();
});
