import { replaceEqualDeep } from '@tanstack/react-query';
import { MINUTE } from '@/base/time/units';
import { t } from '@/base/translations';
import type { ProgramModel } from '@/models/items';
import { TITLE_FORMATS } from '@/models/items/titles';
import { getShownTitle } from '@/models/rules/assetHelpers';
import type { ParentalLockConfig } from '@/models/rules/parentalControlRules';
import { createListeners } from '@/platform/listeners';
import { notifications } from '@/platform/notifications';
import type {
  DeviceNotification,
  NotificationPermission,
  PushMessage,
} from '@/platform/notifications/types';
import type { ReminderSchedule, ReminderScheduleMap } from '@/state/contexts/notifications';
import { getNotificationText } from './getNotificationText';
import { notificationEmitter } from './notificationEmitter';

const CHANNEL = { id: 'channel1', name: 'Reminders' };

const changes = createListeners<void>();

const getKey = (item: ProgramModel): string => String(item.getId());

/** What the device gives back of a scheduled reminder; other notifications are none. */
function readReminder({ data }: DeviceNotification): ReminderScheduleMap {
  const [scheduleTime, timeOffsetMin] = [Number(data.scheduleTime), Number(data.timeOffsetMin)];
  return data.itemId && Number.isFinite(scheduleTime) && Number.isFinite(timeOffsetMin)
    ? { [String(data.itemId)]: { scheduleTime, timeOffsetMin } }
    : {};
}

/**
 * Reminders of programmes: a set for as long as the process runs, and behind it the notifications
 * that the device holds while the app is closed.
 */
export class NotificationsService {
  /** Replaced by each change, never written to. */
  static schedules: ReminderScheduleMap = {};

  /** Tells of each change of `schedules`. */
  static subscribe = changes.add;

  static async setup(): Promise<void> {
    await notifications.createChannel(CHANNEL);
    await NotificationsService.setCurrentSchedules();
  }

  /** Tells of each notification that the viewer taps. */
  static subscribeSystemScope(handler: (notification: DeviceNotification) => void) {
    return notificationEmitter.addListener('notificationData', handler);
  }

  /** Shows each message that comes while the app is open, and tells of it. */
  static subscribeAppScope(handler: (message: PushMessage) => void) {
    return notifications.addPushListener((message) => {
      const { id, title, body } = message.notification;
      NotificationsService.forget(id);
      notifications
        .present({ title, message: body ?? '' })
        .then(() => notifications.removeDelivered([id]))
        .catch((error) => console.warn('A message could not be shown', error));
      handler(message);
    });
  }

  /** The notification whose tap started the app; each process gets it once. */
  static async getInitialNotification(handler: (notification: DeviceNotification | null) => void) {
    handler(await notifications.getInitialNotification());
  }

  static getNotification(item: ProgramModel): Pick<ReminderSchedule, 'timeOffsetMin'> | undefined {
    const schedule = NotificationsService.schedules[getKey(item)];
    return schedule && { timeOffsetMin: schedule.timeOffsetMin };
  }

  /** False when the viewer allows no notifications. Takes the place of an earlier reminder. */
  static async scheduleNotification(
    item: ProgramModel,
    timeOffsetMin: number,
    parentalLock: ParentalLockConfig,
  ): Promise<boolean> {
    if (!(await NotificationsService.checkPermissions())) return false;
    try {
      await notifications.askForExactTimes();
    } catch (error) {
      // A reminder that comes late is better than none.
      console.warn('Exact times could not be asked for', error);
    }
    await NotificationsService.cancelScheduledNotification(item);
    const itemId = getKey(item);
    const scheduleTime = item.getStartTime() - timeOffsetMin * MINUTE;
    await notifications.schedule(
      {
        // Whoever looks at the device reads it, long after a PIN was entered.
        title: getShownTitle(
          item,
          { ...parentalLock, unlocked: false },
          TITLE_FORMATS.TITLE_NUMBERING_EPISODE,
        ),
        message: `${getNotificationText(timeOffsetMin)} ${t('NOTIFICATION.SWITCH_SYSTEM_MESSAGE')}`,
        channelId: CHANNEL.id,
        data: { itemId, scheduleTime, timeOffsetMin },
      },
      scheduleTime,
    );
    NotificationsService.add({ [itemId]: { scheduleTime, timeOffsetMin } });
    return true;
  }

  static async cancelScheduledNotification(item: ProgramModel): Promise<void> {
    const itemId = getKey(item);
    NotificationsService.forget(itemId);
    const scheduled = await notifications.getScheduled();
    const own = scheduled.filter(({ data }) => data.itemId === itemId);
    await Promise.all(own.map(({ id }) => notifications.cancel(id)));
  }

  static async checkPermissions(): Promise<boolean> {
    const { checkFirebasePermissions: isPermitted } = NotificationsService;
    try {
      return (
        isPermitted(await notifications.getPermission()) ||
        isPermitted(await notifications.requestPermission())
      );
    } catch {
      return false;
    }
  }

  static checkFirebasePermissions = (status: NotificationPermission): boolean =>
    status === 'authorized' || status === 'provisional';

  /** Brings back what an earlier process has set. */
  static async setCurrentSchedules(): Promise<void> {
    const scheduled = await notifications.getScheduled();
    NotificationsService.add(Object.assign({}, ...scheduled.map(readReminder)));
  }

  /** Takes a reminder out of the set, by the schedule id of its programme. */
  static forget(itemId: string): void {
    const { [itemId]: forgotten, ...others } = NotificationsService.schedules;
    if (forgotten) NotificationsService.replace(others);
  }

  private static add(schedules: ReminderScheduleMap): void {
    NotificationsService.replace({ ...NotificationsService.schedules, ...schedules });
  }

  /** An equal set stays the same one: the guide draws its marks anew for another. */
  private static replace(schedules: ReminderScheduleMap): void {
    const next = replaceEqualDeep(NotificationsService.schedules, schedules);
    if (next === NotificationsService.schedules) return;
    NotificationsService.schedules = next;
    changes.emit();
  }
}
