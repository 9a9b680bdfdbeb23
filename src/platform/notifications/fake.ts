/*
 * Plays a device's notifications without a device. A scheduled entry waits on a timer, moves to
 * the delivered list when it is due outside the foreground, and leaves that list when it is tapped
 * or removed. Changes to this shared state go through `save`, which writes it to the memory and
 * then tells subscribers, so a later fake with the same memory carries on from there.
 */
import { createListeners } from '../listeners';
import type {
  DeviceNotification,
  NotificationContent,
  NotificationPermission,
  Notifications,
  PushMessage,
} from './types';

interface ScheduledEntry extends DeviceNotification {
  date: number;
}

interface DeviceState {
  scheduled: ScheduledEntry[];
  /** Shown in the device's list of notifications until they are tapped or removed. */
  delivered: DeviceNotification[];
  launch: DeviceNotification | null;
}

/** Where a device keeps its notifications while the app is closed. */
export interface NotificationMemory {
  load(): string | null;
  save(state: string): void;
}

const IN_MEMORY: NotificationMemory = { load: () => null, save: () => {} };

function restore(memory: NotificationMemory): DeviceState {
  const text = memory.load();
  // Null and an empty text both give a fresh device.
  return text ? JSON.parse(text) : { scheduled: [], delivered: [], launch: null };
}

export function createFakeNotifications(
  isInForeground: () => boolean,
  memory: NotificationMemory = IN_MEMORY,
) {
  const changes = createListeners<void>();
  const opened = createListeners<DeviceNotification>();
  const pushes = createListeners<PushMessage>();
  const timers = new Map<string, ReturnType<typeof setTimeout>>();
  const channels = new Map<string, string>();
  const state = restore(memory);
  let permission: NotificationPermission = 'undetermined';
  let answer: NotificationPermission = 'authorized';

  function save() {
    memory.save(JSON.stringify(state));
    changes.emit();
  }

  function create({ title, message, data = {} }: NotificationContent): DeviceNotification {
    return { id: `${Date.now()}-${Math.random()}`, title, message, data };
  }

  // Ends the timer along with the entry, for `fire` and `cancel` alike. An unknown id changes
  // nothing and gives undefined.
  function takeScheduled(id: string): ScheduledEntry | undefined {
    clearTimeout(timers.get(id));
    timers.delete(id);
    const entry = state.scheduled.find((other) => other.id === id);
    state.scheduled = state.scheduled.filter((other) => other.id !== id);
    return entry;
  }

  /** The moment has come, or the panel says so. */
  function fire(id: string) {
    const entry = takeScheduled(id);
    // A notification that was cancelled or has fired already is neither delivered again nor saved.
    if (!entry) return;
    const { date: _, ...notification } = entry;
    // In the foreground the entry is dropped without being shown, but its removal is still saved.
    if (!isInForeground()) state.delivered.push(notification);
    save();
  }

  function arm({ id, date }: ScheduledEntry) {
    // A date that has passed gives a delay of 0: due at 5000 with the clock at 8000, -3000 becomes
    // 0. The timer still runs after the current code, so `schedule` has saved the entry before it
    // fires.
    timers.set(
      id,
      setTimeout(() => fire(id), Math.max(date - Date.now(), 0)),
    );
  }

  // Timers don't outlive the app, so restored entries get new ones. What fell due in the meantime
  // fires right after the start.
  for (const entry of state.scheduled) arm(entry);

  function takeDelivered(id: string): DeviceNotification | undefined {
    const notification = state.delivered.find((other) => other.id === id);
    state.delivered = state.delivered.filter((other) => other.id !== id);
    return notification;
  }

  const service: Notifications = {
    getPermission: async () => permission,
    async requestPermission() {
      // The answer counts only for the first question; later requests repeat the permission as it
      // stands.
      if (permission === 'undetermined') permission = answer;
      return permission;
    },
    askForExactTimes: async () => {},
    async createChannel({ id, name }) {
      channels.set(id, name);
    },
    async schedule(content, date) {
      const entry = { ...create(content), date };
      state.scheduled.push(entry);
      arm(entry);
      save();
      return entry.id;
    },
    getScheduled: async () => state.scheduled.map(({ date: _, ...notification }) => notification),
    async cancel(id) {
      takeScheduled(id);
      save();
    },
    async present(content) {
      const notification = create(content);
      // Unlike `fire`, this doesn't ask whether the app is in the foreground.
      state.delivered.push(notification);
      save();
      return notification.id;
    },
    async removeDelivered(ids) {
      for (const id of ids) takeDelivered(id);
      save();
    },
    async getInitialNotification() {
      const { launch } = state;
      state.launch = null;
      // Saved without the launch, or the next start would find the same one again.
      save();
      return launch;
    },
    addOpenedListener: opened.add,
    addPushListener: pushes.add,
  };

  return {
    ...service,
    state,
    channels,
    subscribe: changes.add,
    fire,
    tap(id: string) {
      const notification = takeDelivered(id);
      // Saved before listeners run, so they find the notification already gone.
      save();
      if (notification) opened.emit(notification);
    },
    /** The app was closed: the next start finds this notification as the one that started it. */
    tapToLaunch(id: string) {
      // An unknown id clears an earlier launch.
      state.launch = takeDelivered(id) ?? null;
      save();
    },
    push: pushes.emit,
    /** What the viewer answers, or has answered, to the question of the system. */
    setPermission(next: NotificationPermission) {
      permission = next;
      // Going back to 'undetermined' makes the next request succeed, while 'denied' makes it stay
      // denied.
      answer = next === 'undetermined' ? 'authorized' : next;
    },
    /** Timers end with a test, as they end with a page. */
    stop() {
      // The entries stay in the state, so a new fake with the same memory arms them again.
      for (const timer of timers.values()) clearTimeout(timer);
      timers.clear();
    },
  };
}
