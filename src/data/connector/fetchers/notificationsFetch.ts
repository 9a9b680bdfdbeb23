import { ConnectorError, errorResponseMock } from '@/models/failures/connectorError';
import type { Id } from '@/models/records/catalogue';
import type { MiddlewareAnswer } from '@/models/records/home';
import type { SimpleNotifications } from '@/models/records/notices';
import { requestTimes } from '../request/constants';
import { type Answer, fetchDataOnce } from '../request/fetchData';
import { MiddlewareFetcher } from './middlewareFetcher';

/** Full-screen notices. The screens wait for them, so each request is sent once and soon given up. */
export class NotificationsFetch extends MiddlewareFetcher {
  readonly REQUEST_MAX_TIMEOUT_MS = 1000;

  getSimpleNotifications(): Promise<MiddlewareAnswer> {
    return this.fetchOnce('GET', '/simple-notifications');
  }

  /** Who asks before a screen waits for the answer may give it more time. */
  getSimpleNotificationsV2(timeout?: number): Promise<SimpleNotifications> {
    return this.fetchOnce('GET', '/v2/simple-notifications', timeout);
  }

  async markSimpleNotification(id: Id, marker: string): Promise<MiddlewareAnswer> {
    if (marker !== 'read') {
      throw new ConnectorError({
        ...errorResponseMock,
        errorMessage: `Argument marker = ${marker} is invalid`,
      });
    }
    const path = `/simple-notifications/${encodeURIComponent(id)}/mark-as-read`;
    // The notice holds the app until this is answered: on a slow line a second would never do.
    return this.fetchOnce('POST', path, requestTimes.timeout);
  }

  private fetchOnce<T>(
    method: string,
    path: string,
    timeout = this.REQUEST_MAX_TIMEOUT_MS,
  ): Promise<Answer<T>> {
    const { session } = this;
    const url = session.buildTolvaUrl(path);
    const headers = session.getHeaders();
    return fetchDataOnce(session, url, undefined, method, headers, timeout);
  }
}
