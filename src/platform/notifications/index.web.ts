import { standIns } from '../face';
import type { Notifications } from './types';

const noListener = () => () => {};

/** The web layout shows due reminders inside the app only, so every reminder is accepted. */
const browser: Notifications = {
  getPermission: async () => 'authorized',
  requestPermission: async () => 'authorized',
  askForExactTimes: async () => {},
  createChannel: async () => {},
  schedule: async () => '',
  getScheduled: async () => [],
  cancel: async () => {},
  present: async () => '',
  removeDelivered: async () => {},
  getInitialNotification: async () => null,
  addOpenedListener: noListener,
  addPushListener: noListener,
};

export const notifications: Notifications = standIns?.notifications ?? browser;
