import type { Unsubscribe } from '../listeners';

type NotificationData = Record<string, unknown>;

export interface NotificationContent {
  title: string;
  message: string;
  data?: NotificationData;
  channelId?: string;
}

export interface DeviceNotification {
  id: string;
  title: string;
  message: string;
  data: NotificationData;
}

/** A message from the operator that came while the app was in the foreground. */
export interface PushMessage {
  notification: { id: string; title: string; body: string };
  data: NotificationData;
}

export type NotificationPermission = 'authorized' | 'provisional' | 'denied' | 'undetermined';

export interface Notifications {
  getPermission(): Promise<NotificationPermission>;
  /** Asks the viewer for alerts, badges and sounds where the system still allows the question. */
  requestPermission(): Promise<NotificationPermission>;
  /**
   * Newer Android versions show notifications at their minute only if the viewer allows it on a page
   * of the settings. Opens that page where it is needed, once, and completes when the viewer is back.
   */
  askForExactTimes(): Promise<void>;
  createChannel(channel: { id: string; name: string }): Promise<void>;
  /**
   * Shown at `date` (ms since the epoch), but not while the app is in the foreground. A date that
   * has passed means now. Gives the id that `cancel` takes.
   */
  schedule(content: NotificationContent, date: number): Promise<string>;
  getScheduled(): Promise<DeviceNotification[]>;
  cancel(id: string): Promise<void>;
  /** Shows a notification at once, also in the foreground. */
  present(content: NotificationContent): Promise<string>;
  removeDelivered(ids: readonly string[]): Promise<void>;
  /** The notification whose tap started the app. Only the first question gets it. */
  getInitialNotification(): Promise<DeviceNotification | null>;
  /** Taps while the app runs. */
  addOpenedListener(listener: (notification: DeviceNotification) => void): Unsubscribe;
  addPushListener(listener: (message: PushMessage) => void): Unsubscribe;
}
