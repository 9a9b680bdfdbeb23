// After NotificationScheduler.kt, NotificationsEmitter.kt and their Swift counterparts.
import type { System } from '../phone/devices.ts';
import type { Journal } from '../phone/journal.ts';

interface NotificationRequest {
  identifier: string;
  content: { title: string; body: string; data?: Record<string, unknown> | null };
  trigger: unknown;
}

const TAP = 'expo.modules.notifications.actions.DEFAULT';
const GRANTED = { granted: true, status: 'granted', canAskAgain: true, expires: 'never' };
const DENIED = { ...GRANTED, granted: false, status: 'denied' };

export class Notifications {
  readonly scheduled = new Map<string, NotificationRequest>();
  /** How often the viewer would have been asked. */
  asked = 0;
  /** The same for the page of the settings that allows exact times (NotificationPermissionsModule.kt). */
  askedForExactTimes = 0;
  tell: (name: string, event: unknown) => void = () => {};
  private readonly system: System;
  private readonly journal: Journal;
  private last: unknown = null;

  constructor(system: System, journal: Journal) {
    this.system = system;
    this.journal = journal;
  }

  /** One that the app has scheduled itself. */
  tapReminder(data: Record<string, unknown>): void {
    this.tap({
      identifier: 'reminder',
      content: { title: 'Reminder', body: '', data },
      trigger: this.system === 'ios' ? { type: 'calendar' } : { type: 'date' },
    });
  }

  /**
   * One that a server has sent. The sender's fields come in the trigger on iPhones
   * (NotificationRecords.swift), in the content on Android (NotificationSerializer.java).
   */
  tapPush(fields: Record<string, unknown>): void {
    const isIos = this.system === 'ios';
    this.tap({
      identifier: 'push',
      content: { title: 'News', body: '', data: isIos ? null : fields },
      trigger: { type: 'push', ...(isIos && { payload: { aps: {}, ...fields } }) },
    });
  }

  private tap(request: NotificationRequest): void {
    this.last = { actionIdentifier: TAP, notification: { date: Date.now(), request } };
    this.tell('onDidReceiveNotificationResponse', this.last);
  }

  get modules(): Record<string, object> {
    const { scheduled, journal } = this;
    const android = {
      ExpoNotificationChannelManager: {
        setNotificationChannelAsync: async (id: string, channel: object) => ({ id, ...channel }),
      },
    };
    const exactTimes = {
      getExactAlarmPermissionsAsync: async () => DENIED,
      requestExactAlarmPermissionsAsync: async () => {
        this.askedForExactTimes += 1;
        return DENIED;
      },
    };
    return {
      ...(this.system === 'android' && android),
      ExpoNotificationsEmitter: {
        getLastNotificationResponse: () => this.last,
        clearLastNotificationResponse: () => {
          this.last = null;
        },
      },
      // The app has no push token of the packages' own service.
      NotificationsServerRegistrationModule: { getRegistrationInfoAsync: async () => null },
      ExpoNotificationPermissionsModule: {
        getPermissionsAsync: async () => GRANTED,
        requestPermissionsAsync: async () => {
          this.asked += 1;
          return GRANTED;
        },
        ...(this.system === 'android' && exactTimes),
      },
      ExpoNotificationScheduler: {
        getAllScheduledNotificationsAsync: async () => [...scheduled.values()],
        async scheduleNotificationAsync(
          identifier: string,
          content: NotificationRequest['content'],
          trigger: unknown,
        ) {
          journal.note(`notification for ${JSON.stringify(trigger)}`);
          scheduled.set(identifier, { identifier, content, trigger });
          return identifier;
        },
        cancelScheduledNotificationAsync: async (id: string) => void scheduled.delete(id),
      },
    };
  }
}
