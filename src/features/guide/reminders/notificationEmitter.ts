import { createListeners } from '@/platform/listeners';
import type { DeviceNotification } from '@/platform/notifications/types';

const OPENED = 'notificationData';
const opened = createListeners<DeviceNotification>();

/** The process-wide emitter of notifications that the viewer has tapped. */
export const notificationEmitter = {
  emit(_event: typeof OPENED, notification: DeviceNotification) {
    opened.emit(notification);
  },
  addListener(_event: typeof OPENED, handler: (notification: DeviceNotification) => void) {
    return { remove: opened.add(handler) };
  },
};
