import { t } from '@/base/translations';
import { languageToLocale } from '@/base/translations/locales';
import { ConnectorError, errorResponseMock } from '@/models/failures/connectorError';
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
import { isRefusal, isSuccess } from '../request/parseResponse';
import { parseToken } from '../utils/parseToken';
import { UNINDENTIFIED_CLIENT_ID } from './constants';
import { EMPTY_TOKEN, SessionData } from './sessionData';

const getPackagesHash = (token: SessionToken) =>
  token.accessToken ? parseToken(token.accessToken)?.phv : undefined;

interface TokenRequest {
  /** Of a refresh. */
  body?: string;
  hasEnded: () => boolean;
  confirmed?: Promise<unknown>;
}

/** The one holder of the middleware identity: opens, renews and judges the session. */
export class SessionFetch extends SessionData implements ConnectorSession {
  private lastErrorTimestamp = 0;
  private refreshTokenPromise: Promise<TokenAnswer> | undefined;

  /** Opens a device session, without a user. `confirmed` as for `refreshToken`. */
  async init(
    params: Query & { language: string },
    confirmed?: Promise<unknown>,
  ): Promise<TokenAnswer> {
    const url = this.buildTolvaUrl('/v2/auth/init', params);
    this.locale = languageToLocale(params.language);
    const change = this.startIdentityChange();
    const hasEnded = () => change < this.identity;
    const answer = await this.fetchTokens(url, { hasEnded, confirmed });
    this.saveTokens(answer, change);
    this.readToken();
    return answer;
  }

  /** What the old address still answers is dropped, and its token is none for the new one. */
  override setTolvaOrigin(origin: string): boolean {
    const hasMoved = super.setTolvaOrigin(origin);
    if (hasMoved) this.saveTokens({ token: EMPTY_TOKEN });
    return hasMoved;
  }

  override saveTokens(answer: TokenAnswer, change?: number): void {
    super.saveTokens(answer, change);
    // Nobody may wait for the refresh of a session that has ended.
    this.refreshTokenPromise = undefined;
  }

  /**
   * Renews the held token, one request at a time for all who need it; nothing when there is no
   * refresh token. The answer waits for `confirmed`, where the address is still to be confirmed.
   */
  async refreshToken(
    refresh: string | RefreshBody = this.token.refreshToken,
    confirmed?: Promise<unknown>,
  ): Promise<TokenAnswer | undefined> {
    const body = typeof refresh === 'string' ? { refreshToken: refresh } : refresh;
    if (!refresh) {
      this.raiseError(
        new ConnectorError({ ...errorResponseMock, cause: 'Missing token refresh secret' }),
      );
      return undefined;
    }
    this.refreshTokenPromise ??= this.fetchRefreshToken(body, confirmed);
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

  private async fetchRefreshToken(
    body: RefreshBody,
    confirmed?: Promise<unknown>,
  ): Promise<TokenAnswer> {
    const { identity, token: oldToken } = this;
    const hasEnded = () => identity !== this.identity;
    let answer: TokenAnswer;
    try {
      answer = await this.fetchTokens(this.buildTolvaUrl('/v2/auth/tokens'), {
        body: JSON.stringify(body),
        hasEnded,
        confirmed,
      });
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

  /** The token request itself. What comes once its session has ended is not reported. */
  private async fetchTokens(
    url: string,
    { body, hasEnded, confirmed }: TokenRequest,
  ): Promise<TokenAnswer> {
    const request = { method: 'POST', headers: this.getPostHeaders(), body };
    const response = await fetchWithTimeout(
      url,
      request,
      TOKEN_REQUEST_TIMEOUT,
      false,
      requestTimes.tokenRetryDelay,
    );
    await confirmed;
    const { status } = response;
    const isTokenRefresh = body !== undefined;
    const fail = (error: ConnectorError) => (hasEnded() ? error : this.processError(error));

    let answer: TokenAnswer | undefined;
    let entireErrorMessage: unknown;
    try {
      answer = (await response.json()) as TokenAnswer;
    } catch (error) {
      entireErrorMessage = error;
    }
    if (answer && isSuccess(answer) && answer.token) return { ...answer, status };
    if (answer && isRefusal(answer)) {
      throw fail(new ConnectorError({ ...answer, success: false, status, isTokenRefresh }));
    }
    const { url: address, statusText } = response;
    throw fail(
      new ConnectorError({
        status,
        errorCode: String(status),
        url: address,
        errorMessage: statusText || t('ERROR.UNKNOWN'),
        // What is not in the middleware's form was written by something on the way to it.
        entireErrorMessage: entireErrorMessage ?? answer,
        isTokenRefresh,
      }),
    );
  }
}
