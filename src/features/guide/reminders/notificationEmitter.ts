import type { DeviceNotification } from '@/platform/notifications/types';

type Handler = (notification: DeviceNotification) => void;

const OPENED = 'notificationData';
const handlers = new Set<Handler>();

/** The process-wide emitter of notifications that the viewer has tapped. */
export const notificationEmitter = {
  emit(_event: typeof OPENED, notification: DeviceNotification) {
    for (const handler of [...handlers]) handler(notification);
  },
  addListener(_event: typeof OPENED, handler: Handler) {
    handlers.add(handler);
    return { remove: () => void handlers.delete(handler) };
  },
};
