import { createListeners } from '@/platform/listeners';
import type { DeviceNotification } from '@/platform/notifications/types';

type Handler = (notification: DeviceNotification) => void;

const OPENED = 'notificationData';
const opened = createListeners<DeviceNotification>();
let handlerCount = 0;
/** Tapped while the process ran without its pages, as Android leaves it when it takes the activity. */
let waiting: DeviceNotification | undefined;

/** The process-wide emitter of notifications that the viewer has tapped. */
export const notificationEmitter = {
  emit(_event: typeof OPENED, notification: DeviceNotification) {
    if (handlerCount === 0) waiting = notification;
    else opened.emit(notification);
  },
  addListener(_event: typeof OPENED, handler: Handler) {
    const remove = opened.add(handler);
    handlerCount++;
    if (waiting) {
      handler(waiting);
      waiting = undefined;
    }
    return {
      remove() {
        remove();
        handlerCount--;
      },
    };
  },
};
