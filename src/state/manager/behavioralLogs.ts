/*
 * Hands behavioural events to the log fetcher and tells it when to send. configureLogs supplies
 * the device and user details, LogBehavioralEvent stamps each event with the current time on its
 * way through, and startAppStateLogger pauses and resumes the sending as the app leaves and
 * returns. The last of these keeps its unsubscribe function at module level, so one listener is
 * active at a time.
 */
import { getAppVersion, getNetInfo, getTolvaDeviceType } from '@/base/device';
import type { BLogsFetch } from '@/data/connector/fetchers/events/behavioralLogs';
import type { BehavioralEvent } from '@/models/records/notices';
import type { AccessTokenData } from '@/models/records/session';
import type { TolvaConfig } from '@/models/records/tolvaConfig';
import { appState } from '@/platform/appState';

/** The time is set when the event is sent. */
export type AppEvent = Omit<BehavioralEvent, 'time'> & { time?: number };
export type LogEvent = (event: AppEvent) => void;

interface LogOwner {
  connector: { events: { blogs: Pick<BLogsFetch, 'logEvent'> } };
}

/** Makes the function through which the app reports what the viewer does. */
export const LogBehavioralEvent =
  (appManager: LogOwner): LogEvent =>
  (event) =>
    appManager.connector.events.blogs.logEvent({ ...event, time: Date.now() });

const getAddress = (details: unknown): string => {
  const address = (details as { ipAddress?: unknown } | null | undefined)?.ipAddress;
  return typeof address === 'string' ? address : '';
};

/**
 * Only undefined becomes empty; a numeric id of 0 stays "0".
 */
const toText = (value: unknown): string => (value === undefined ? '' : String(value));

/**
 * The network details are awaited before setConfig runs, so a failed query rejects here and sets
 * nothing. Without a user both ids are empty text.
 */
export async function configureLogs(blogs: BLogsFetch, user?: AccessTokenData): Promise<void> {
  blogs.setConfig({
    clientId: toText(user?.clientId),
    appversion: getAppVersion(),
    deviceId: toText(user?.deviceId),
    deviceType: getTolvaDeviceType(),
    ipaddress: getAddress((await getNetInfo()).details),
  });
}

let endAppStateLogger: (() => void) | undefined;

/** Nothing is sent from the background; what happened before goes out when the viewer is back. */
export function startAppStateLogger(
  blogs: BLogsFetch,
  url: TolvaConfig['behavioralLogsModuleUrl'],
  interval: TolvaConfig['pushBehavioralLogsEveryXSeconds'],
): void {
  // Drops the listener of an earlier start, which would otherwise report each change a second time
  // with its old url and interval.
  endAppStateLogger?.();
  let isStandingBy = false;
  endAppStateLogger = appState.subscribe((state) => {
    // The flag makes standby and online alternate: a repeated "background" is ignored, and so is
    // an "active" that follows mere inactivity.
    if (state === 'background' && !isStandingBy) {
      isStandingBy = true;
      blogs.logEvent({ type: 'general', subtype: 'standby', time: Date.now() });
      blogs.stopLogging();
    } else if (state === 'active' && isStandingBy) {
      isStandingBy = false;
      blogs.startLogging(url, interval);
      blogs.logEvent({ type: 'general', subtype: 'online', time: Date.now() });
    }
  });
}
