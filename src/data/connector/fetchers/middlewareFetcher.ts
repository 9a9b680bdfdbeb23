import type { ConnectorSession, Query } from '@/models/records/session';
import { type Answer, fetchData } from '../request/fetchData';

/** What the fetchers of the middleware's endpoint groups have in common. */
export abstract class MiddlewareFetcher {
  readonly session: ConnectorSession;

  constructor(session: ConnectorSession) {
    this.session = session;
  }

  protected get<T>(path: string, query?: Query, language?: string): Promise<Answer<T>> {
    return fetchData<T>(this.session, this.session.buildTolvaUrl(path, query, language));
  }

  /** Announces JSON, also without a body. */
  protected post<T>(path: string, query?: Query, body?: object): Promise<Answer<T>> {
    const url = this.session.buildTolvaUrl(path, query);
    const text = body && JSON.stringify(body);
    return fetchData<T>(this.session, url, text, 'POST', this.session.getPostHeaders());
  }

  /** For the few changes that the middleware takes without a content type. */
  protected send<T>(method: 'POST' | 'DELETE', path: string, query?: Query): Promise<Answer<T>> {
    return fetchData<T>(this.session, this.session.buildTolvaUrl(path, query), undefined, method);
  }
}
