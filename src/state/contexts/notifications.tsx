import { type ComponentType, createContext, use } from 'react';
import { t } from '@/base/translations';
import type { ProgramModel } from '@/models/items';

export interface ReminderSchedule {
  /** When the reminder is due, in milliseconds since 1970. */
  scheduleTime: number;
  /** Minutes before the programme's start. */
  timeOffsetMin: number;
}

/** Reminders by the schedule id of their programme. */
export type ReminderScheduleMap = Readonly<Record<string, ReminderSchedule>>;

interface NotificationOption {
  getLabel: () => string;
  /** Minutes before the programme's start. */
  value: number;
}

/** Offsets that a reminder can have. */
export const notificationOptions: readonly NotificationOption[] = [
  { getLabel: () => t('REMINDER.FIRST_OPTION'), value: 0 },
  { getLabel: () => t('REMINDER.SECOND_OPTION'), value: 5 },
  { getLabel: () => t('REMINDER.THIRD_OPTION'), value: 15 },
];

export interface NotificationsValue {
  notificationOptions: readonly NotificationOption[];
  /** A new map after every change. */
  notifications: ReminderScheduleMap;
  /** Whether the reminder was set; the viewer has been told why not. */
  scheduleNotification: (item: ProgramModel, timeOffsetMin: number) => Promise<boolean>;
  getNotificationByItem: (
    item: ProgramModel,
  ) => Promise<Pick<ReminderSchedule, 'timeOffsetMin'> | undefined>;
  cancelNotificationByItem: (item: ProgramModel) => Promise<void>;
}

/** Empty outside the signed-in app. */
export const NotificationsContext = createContext<Partial<NotificationsValue>>({});

export const useNotifications = () => use(NotificationsContext);

export const withNotifications = <Props extends object>(
  Component: ComponentType<Props & Partial<NotificationsValue>>,
) =>
  function WithNotifications(props: Props) {
    return <Component {...props} {...useNotifications()} />;
  };
