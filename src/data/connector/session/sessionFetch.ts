import { t } from '@/base/translations';
import { languageToLocale } from '@/base/translations/locales';
import {
  ConnectorError,
  createErrorResponse,
  errorResponseMock,
} from '@/models/failures/connectorError';
import type { Id } from '@/models/records/catalogue';
import type {
  ConnectorSession,
  MyDevices,
  Query,
  RefreshBody,
  SessionToken,
  TokenAnswer,
} from '@/models/records/session';
import { ERROR_THROTTLE, requestTimes, TOKEN_REQUEST_TIMEOUT } from '../request/constants';
import { type Answer, fetchData } from '../request/fetchData';
import { fetchWithTimeout } from '../request/fetchWithTimeout';
import { isSuccess } from '../request/parseResponse';
import { parseToken } from '../utils/parseToken';
import { UNINDENTIFIED_CLIENT_ID } from './constants';
import { SessionData } from './sessionData';

const getPackagesHash = (token: SessionToken) =>
  token.accessToken ? parseToken(token.accessToken)?.phv : undefined;

/** The one holder of the middleware identity: opens, renews and judges the session. */
export class SessionFetch extends SessionData implements ConnectorSession {
  private lastErrorTimestamp = 0;
  private refreshTokenPromise: Promise<TokenAnswer> | undefined;

  /** Opens a device session, without a user. */
  async init(params: Query & { language: string }): Promise<TokenAnswer> {
    const url = this.buildTolvaUrl('/v2/auth/init', params);
    this.locale = languageToLocale(params.language);
    const change = this.startIdentityChange();
    const answer = await this.fetchTokens(url);
    this.saveTokens(answer, change);
    this.readToken();
    return answer;
  }

  override saveTokens(answer: TokenAnswer, change?: number): void {
    super.saveTokens(answer, change);
    // Nobody may wait for the refresh of a session that has ended.
    this.refreshTokenPromise = undefined;
  }

  /** Renews the held token, one request at a time for all who need it; nothing when there is no refresh token. */
  async refreshToken(
    refresh: string | RefreshBody = this.token.refreshToken,
  ): Promise<TokenAnswer | undefined> {
    const body = typeof refresh === 'string' ? { refreshToken: refresh } : refresh;
    if (!refresh) {
      this.raiseError(
        new ConnectorError({ ...errorResponseMock, cause: 'Missing token refresh secret' }),
      );
      return undefined;
    }
    this.refreshTokenPromise ??= this.fetchRefreshToken(body);
    return this.refreshTokenPromise;
  }

  invalidateAccessToken(): void {
    this.token = { ...this.token, expiresIn: 0, accessToken: '' };
    this.clientId = UNINDENTIFIED_CLIENT_ID;
  }

  parseClientId(accessToken: string): number {
    return parseToken(accessToken)?.clientId || UNINDENTIFIED_CLIENT_ID;
  }

  listDevices(): Promise<Answer<MyDevices>> {
    return fetchData<MyDevices>(this, this.buildTolvaUrl('/v2/home/my-devices'));
  }

  deleteDevice(id: Id): Promise<Answer<object>> {
    return fetchData<object>(this, this.buildTolvaUrl('/home/deleteDevice', { id }));
  }

  raiseError(error: ConnectorError): void {
    const now = Date.now();
    if (now - this.lastErrorTimestamp <= ERROR_THROTTLE) return;
    this.lastErrorTimestamp = now;
    this.onError(error);
  }

  processError(error: ConnectorError): ConnectorError {
    this.onError(error);
    return error;
  }

  private async fetchRefreshToken(body: RefreshBody): Promise<TokenAnswer> {
    const { identity, token: oldToken } = this;
    const hasEnded = () => identity !== this.identity;
    let answer: TokenAnswer;
    try {
      answer = await this.fetchTokens(
        this.buildTolvaUrl('/v2/auth/tokens'),
        JSON.stringify(body),
        hasEnded,
      );
    } catch (error) {
      if (hasEnded()) return { success: true, token: this.token };
      this.refreshTokenPromise = undefined;
      throw error;
    }
    if (hasEnded()) return { success: true, token: this.token };

    this.refreshTokenPromise = undefined;
    this.holdToken(answer.token);
    this.readToken();
    this.tellListeners(answer, oldToken);
    return answer;
  }

  private tellListeners({ token, status = 0 }: TokenAnswer, oldToken: SessionToken): void {
    if (!this.refreshTokenListeners.length || status < 200 || status > 299) return;
    const tokenData = parseToken(token.accessToken);
    const data = {
      token,
      tokenData,
      packagesChanged: getPackagesHash(oldToken) !== tokenData?.phv,
    };
    for (const listener of [...this.refreshTokenListeners]) listener(data);
  }

  /** Everything that follows from the held token. */
  private readToken(): void {
    const { accessToken, userInfo } = this.token;
    this.clientId = this.parseClientId(accessToken);
    if (userInfo) this.locale = languageToLocale(userInfo.lang);
    this.setAccessTokenData(accessToken);
  }

  /** The token request itself; whoever asked decides whether its answer is still wanted. */
  private async fetchTokens(
    url: string,
    body?: string,
    hasEnded = () => false,
  ): Promise<TokenAnswer> {
    const request = { method: 'POST', headers: this.getPostHeaders(), body };
    const response = await fetchWithTimeout(
      url,
      request,
      TOKEN_REQUEST_TIMEOUT,
      false,
      requestTimes.tokenRetryDelay,
    );
    const { status } = response;
    const fail = (error: ConnectorError) => (hasEnded() ? error : this.processError(error));

    let answer: TokenAnswer;
    try {
      answer = (await response.json()) as TokenAnswer;
    } catch (entireErrorMessage) {
      const text = response.statusText || t('ERROR.UNKNOWN');
      throw fail(
        createErrorResponse(status, String(status), response.url, text, { entireErrorMessage }),
      );
    }
    if (!answer || !isSuccess(answer))
      throw fail(new ConnectorError({ ...answer, success: false, status }));
    return { ...answer, status };
  }
}
