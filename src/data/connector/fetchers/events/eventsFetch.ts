import { isExpiredToken } from '@/models/failures/failureKinds';
import type { ContinueWatchingEvent } from '@/models/records/notices';
import type { ConnectorSession } from '@/models/records/session';
import { NO_NETWORK_REQUEST_COUNT, requestTimes } from '../../request/constants';
import { fetchWithTimeoutAndRefresh } from '../../request/fetchData';
import type { HttpAnswer } from '../../request/fetchWithTimeout';
import { noNetworkRetry } from '../../request/retry';
import { BLogsFetch } from './behavioralLogs';

const getItemKey = ({ eventParams: { movieId, scheduleId } }: ContinueWatchingEvent) =>
  movieId === undefined ? `schedule ${scheduleId}` : `movie ${movieId}`;

/**
 * What the app reports about its use. The answers are not judged: a lost event must neither
 * disturb the viewer nor be sent twice.
 */
export class EventsFetch {
  readonly session: ConnectorSession;
  readonly blogs: BLogsFetch;
  /** Of each item the newest event under way. */
  private readonly newest = new Map<string, ContinueWatchingEvent>();

  constructor(session: ConnectorSession) {
    this.session = session;
    this.blogs = new BLogsFetch(this.sendLogs);
  }

  async setEvent(event: ContinueWatchingEvent): Promise<unknown> {
    const answer = await this.sendWhileNewest(event);
    const body = await answer.json();
    // During a long film nothing else is asked, so nobody else would renew the token.
    if (isExpiredToken(body)) void this.session.refreshToken().catch(() => {});
    return body;
  }

  /** Bound to the instance: the batcher calls it on its own. */
  readonly sendLogs = (url: string, body: string): Promise<HttpAnswer> => this.postText(url, body);

  /**
   * The middleware keeps what comes last, so a repeated event must not overtake a newer one of its
   * item, nor count for whoever has signed in since.
   */
  private async sendWhileNewest(event: ContinueWatchingEvent): Promise<HttpAnswer> {
    const { identity } = this.session;
    const url = this.session.buildTolvaUrl('/events');
    const key = getItemKey(event);
    const isNewest = () => this.newest.get(key) === event;
    this.newest.set(key, event);
    try {
      return await noNetworkRetry(
        () => this.postText(url, JSON.stringify(event), true),
        NO_NETWORK_REQUEST_COUNT,
        requestTimes.retryDelay,
        requestTimes.retryDelay,
        () => isNewest() && identity === this.session.identity,
      );
    } finally {
      if (isNewest()) this.newest.delete(key);
    }
  }

  private postText(url: string, body: string, oneAttempt = false): Promise<HttpAnswer> {
    const { session } = this;
    const request = { method: 'POST', headers: session.getPostHeaders(), body };
    return fetchWithTimeoutAndRefresh(url, session, request, requestTimes.timeout, oneAttempt);
  }
}
