import { isExpiredToken } from '@/models/failures/failureKinds';
import type { ContinueWatchingEvent } from '@/models/records/notices';
import type { ConnectorSession } from '@/models/records/session';
import { fetchWithTimeoutAndRefresh } from '../../request/fetchData';
import type { HttpAnswer } from '../../request/fetchWithTimeout';
import { BLogsFetch } from './behavioralLogs';

/**
 * What the app reports about its use. The answers are not judged: a lost event must neither
 * disturb the viewer nor be sent twice.
 */
export class EventsFetch {
  readonly session: ConnectorSession;
  readonly blogs: BLogsFetch;

  constructor(session: ConnectorSession) {
    this.session = session;
    this.blogs = new BLogsFetch(this.sendLogs);
  }

  async setEvent(event: ContinueWatchingEvent): Promise<unknown> {
    const url = this.session.buildTolvaUrl('/events');
    const answer = await this.postText(url, JSON.stringify(event));
    const body = await answer.json();
    // During a long film nothing else is asked, so nobody else would renew the token.
    if (isExpiredToken(body)) void this.session.refreshToken().catch(() => {});
    return body;
  }

  /** Bound to the instance: the batcher calls it on its own. */
  readonly sendLogs = (url: string, body: string): Promise<HttpAnswer> => this.postText(url, body);

  private postText(url: string, body: string): Promise<HttpAnswer> {
    const headers = this.session.getPostHeaders();
    return fetchWithTimeoutAndRefresh(url, this.session, { method: 'POST', headers, body });
  }
}
