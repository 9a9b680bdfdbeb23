import { SECOND } from '@/base/time/units';
import type { NotificationsFetch } from '@/data/connector/fetchers/notificationsFetch';
import { sleep } from '@/data/connector/request/retry';
import type { SimpleNotifications } from '@/models/records/notices';

/** For an answer that is wanted when the start has ended. */
const LONGEST_START = 10 * SECOND;

/** The operator's full-screen notices, asked for while the app starts. */
export class Notices {
  private readonly fetcher: NotificationsFetch;
  private asked: Promise<SimpleNotifications> | undefined;

  constructor(fetcher: NotificationsFetch) {
    this.fetcher = fetcher;
  }

  ask(): void {
    this.asked = this.fetcher.getSimpleNotificationsV2(LONGEST_START);
    this.asked.catch(() => {});
  }

  /** Those that the start has asked for, later on new ones. */
  take(): Promise<SimpleNotifications> {
    const { asked = this.fetcher.getSimpleNotificationsV2() } = this;
    this.asked = undefined;
    // The screen waits for them no longer than for a request of its own.
    const none = sleep(this.fetcher.REQUEST_MAX_TIMEOUT_MS).then(() => ({ items: [] }));
    return Promise.race([asked, none]);
  }
}
