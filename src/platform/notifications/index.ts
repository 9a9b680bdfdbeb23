/*
 * Joins the app's notifications to expo-notifications, whose listeners are set up as soon as this
 * module loads. A tap is held in `launch` until `getInitialNotification` is first asked; from then
 * on taps go straight to the opened listeners. On Android, the id of the last opened push is kept
 * in memory and in the key-value store, so that one message doesn't open its page twice.
 */
import * as ExpoNotifications from 'expo-notifications';
import { Platform } from 'react-native';
import { keyValueStore } from '../keyValueStore';
import { createListeners } from '../listeners';
import type {
  DeviceNotification,
  NotificationContent,
  NotificationPermission,
  Notifications,
  PushMessage,
} from './types';

/**
 * `present` puts this mark into the data, the handler looks for it, and `read` takes it out again.
 */
const FOREGROUND_MARK = 'shownInForeground';
// iOS refuses a date that has passed, and cuts dates down to whole seconds.
const SHORTEST_DELAY = 2000;
const EXACT_TIMES_ASKED = 'exactTimesAsked';
const OPENED_PUSH = 'openedPush';

const opened = createListeners<DeviceNotification>();
const pushes = createListeners<PushMessage>();

/**
 * The null check comes first, because `in` throws on null.
 */
function isPush({ trigger }: ExpoNotifications.NotificationRequest): boolean {
  return trigger !== null && 'type' in trigger && trigger.type === 'push';
}

/** iOS keeps the sender's fields in the payload, Android in the remote message or in the content. */
function readSentFields(request: ExpoNotifications.NotificationRequest) {
  if (!isPush(request)) return {};
  const trigger = request.trigger as ExpoNotifications.PushNotificationTrigger;
  // Where both hold a field, the remote message wins.
  return { ...trigger.payload, ...trigger.remoteMessage?.data };
}

function read(request: ExpoNotifications.NotificationRequest): DeviceNotification {
  const { identifier, content } = request;
  // The content's own data wins over the sent fields. Data that is null spreads to nothing.
  const { [FOREGROUND_MARK]: _, ...data } = { ...readSentFields(request), ...content.data };
  return {
    id: identifier,
    title: content.title ?? '',
    message: content.body ?? '',
    data,
  };
}

function readPush(request: ExpoNotifications.NotificationRequest): PushMessage {
  const { id, title, message, data } = read(request);
  return { notification: { id, title, body: message }, data };
}

ExpoNotifications.setNotificationHandler({
  async handleNotification({ request }) {
    // Only what `present` has marked shows in the foreground; reminders and pushes stay silent
    // there.
    const isShown = request.content.data?.[FOREGROUND_MARK] === true;
    return {
      shouldShowBanner: isShown,
      shouldShowList: isShown,
      shouldPlaySound: isShown,
      shouldSetBadge: false,
    };
  },
});

ExpoNotifications.addNotificationReceivedListener(({ request }) => {
  // Local notifications arrive here too and are passed over.
  if (isPush(request)) pushes.emit(readPush(request));
});

// The tap that starts the app arrives before any screen listens: keep it until it is asked for.
let launch = ExpoNotifications.getLastNotificationResponse()?.notification.request ?? null;
let isLaunchAnswered = false;
let openedPush: string | null = null;

/**
 * A message that has started the app is told again with each activity that Android makes in the place
 * of that one, also days later in another process.
 */
function isOpenedAgain(request: ExpoNotifications.NotificationRequest): boolean {
  if (Platform.OS !== 'android' || !isPush(request)) return false;
  const { identifier } = request;
  if (identifier === openedPush) return true;
  // Set before the store is written, so a repeat is recognised in this process even if the writing
  // is slow or fails.
  openedPush = identifier;
  keyValueStore.setMany([[OPENED_PUSH, identifier]]).catch((error) => {
    console.warn('The opened message could not be noted', error);
  });
  return false;
}

ExpoNotifications.addNotificationResponseReceivedListener(({ notification: { request } }) => {
  // A later tap replaces an earlier one that nobody has asked for. Repeats can't be told yet, as
  // the noted id is loaded only with the first question.
  if (!isLaunchAnswered) launch = request;
  else if (!isOpenedAgain(request)) opened.emit(read(request));
});

function readPermission(
  status: ExpoNotifications.NotificationPermissionsStatus,
): NotificationPermission {
  // Comes before `granted`, which would turn a provisional permission into a full one if both are
  // set.
  if (status.ios?.status === ExpoNotifications.IosAuthorizationStatus.PROVISIONAL) {
    return 'provisional';
  }
  if (status.granted) return 'authorized';
  // A refusal counts as 'denied' only once the system won't ask again.
  return status.canAskAgain ? 'undetermined' : 'denied';
}

function contentOf({ title, message, data }: NotificationContent) {
  return { title, body: message, data: data ?? {} };
}

export const notifications: Notifications = {
  getPermission: async () => readPermission(await ExpoNotifications.getPermissionsAsync()),
  requestPermission: async () =>
    readPermission(
      await ExpoNotifications.requestPermissionsAsync({
        ios: {
          allowAlert: true,
          allowBadge: true,
          allowSound: true,
          allowDisplayInCarPlay: true,
        },
      }),
    ),
  async askForExactTimes() {
    const [isAsked] = await keyValueStore.getMany([EXACT_TIMES_ASKED]);
    // A permission that is there already isn't noted as asked, so the question remains open if it
    // is withdrawn later.
    if (isAsked || (await ExpoNotifications.getExactAlarmPermissionsAsync()).granted) return;
    // Noted before the page opens, so an app that ends while the viewer is there doesn't ask
    // again.
    await keyValueStore.setMany([[EXACT_TIMES_ASKED, 'yes']]);
    await ExpoNotifications.requestExactAlarmPermissionsAsync();
  },
  async createChannel({ id, name }) {
    if (Platform.OS !== 'android') return;
    const importance = ExpoNotifications.AndroidImportance.HIGH;
    await ExpoNotifications.setNotificationChannelAsync(id, {
      name,
      importance,
    });
  },
  // At 1,000,999 a passed date becomes 1,002,999, which iOS cuts to 1,002,000, still 1001 ms
  // ahead. A delay of 1000 would leave 1 ms.
  schedule: (content, date) =>
    ExpoNotifications.scheduleNotificationAsync({
      content: contentOf(content),
      trigger: {
        type: ExpoNotifications.SchedulableTriggerInputTypes.DATE,
        date: Math.max(date, Date.now() + SHORTEST_DELAY),
        channelId: content.channelId,
      },
    }),
  getScheduled: async () => (await ExpoNotifications.getAllScheduledNotificationsAsync()).map(read),
  cancel: (id) => ExpoNotifications.cancelScheduledNotificationAsync(id),
  present(content) {
    const { data, ...texts } = contentOf(content);
    // Without a channel the trigger is null, which means at once.
    return ExpoNotifications.scheduleNotificationAsync({
      content: { ...texts, data: { ...data, [FOREGROUND_MARK]: true } },
      trigger: content.channelId ? { channelId: content.channelId } : null,
    });
  },
  async removeDelivered(ids) {
    // One failure rejects the whole, though the other removals have been started.
    await Promise.all(ids.map((id) => ExpoNotifications.dismissNotificationAsync(id)));
  },
  async getInitialNotification() {
    if (isLaunchAnswered) return null;
    // If the store can't be read, the start goes on as if no message had been noted.
    const [noted] = await keyValueStore.getMany([OPENED_PUSH]).catch(() => []);
    // Keeps an id that an overlapping call has set during the wait.
    openedPush ??= noted ?? null;
    // Nothing waits between here and the flag, so a tap lands either in `launch` or with the
    // listeners, and isn't lost in between.
    const answer = launch;
    launch = null;
    isLaunchAnswered = true;
    if (!answer) return null;
    // Otherwise the library could give the same response again when this module is loaded anew.
    ExpoNotifications.clearLastNotificationResponse();
    return isOpenedAgain(answer) ? null : read(answer);
  },
  addOpenedListener: opened.add,
  addPushListener: pushes.add,
};
