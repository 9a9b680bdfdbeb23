import { decode, encode } from 'base-64';
import { AppRegistry } from 'react-native';
import { notificationEmitter } from '@/features/guide/reminders/notificationEmitter';
import { notifications } from '@/platform/notifications';
import { AppLoader } from './AppLoader';

let hasNotifications = false;

/** Android runs the entry again whenever it makes the activity anew; the listeners are still there. */
function configureNotifications() {
  if (hasNotifications) return;
  hasNotifications = true;
  notifications.addOpenedListener((notification) =>
    notificationEmitter.emit('notificationData', notification),
  );
  notifications.requestPermission().catch((error) => {
    console.warn('Notifications could not be allowed', error);
  });
}

type AppParameters = Parameters<typeof AppRegistry.runApplication>[1];

/** What runs first when the platform starts the app. */
export function bundleEntry(launchParameters: AppParameters) {
  try {
    configureNotifications();
    globalThis.atob ??= decode;
    globalThis.btoa ??= encode;
    AppRegistry.registerComponent('App', () => AppLoader);
    AppRegistry.runApplication('App', launchParameters);
  } catch (error) {
    console.error('The app could not be started', error);
  }
}
