import type { DeviceNotification } from '@/platform/notifications/types';
import { notificationEmitter } from './notificationEmitter';

/** Programme reminders. */
export class NotificationsService {
  /** Tells of each notification that the viewer taps. */
  static subscribeSystemScope(handler: (notification: DeviceNotification) => void) {
    return notificationEmitter.addListener('notificationData', handler);
  }
}
