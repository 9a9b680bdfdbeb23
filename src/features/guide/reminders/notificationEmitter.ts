import { createListeners } from '@/platform/listeners';
import type { DeviceNotification } from '@/platform/notifications/types';

type Handler = (notification: DeviceNotification) => void;

const OPENED = 'notificationData';
const opened = createListeners<DeviceNotification>();

/** The process-wide emitter of notifications that the viewer has tapped. */
export const notificationEmitter = {
  emit: (_event: typeof OPENED, notification: DeviceNotification) => opened.emit(notification),
  addListener: (_event: typeof OPENED, handler: Handler) => ({ remove: opened.add(handler) }),
};
