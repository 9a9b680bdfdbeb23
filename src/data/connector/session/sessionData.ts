/*
 * Holds what the requests of a session are built from: token, ids, language and address builders.
 * The address setters replace a config section together with its builder, so the two stay in step.
 * A token taken over by saveTokens brings the number of an identity change with it, which tells
 * late answers from current ones, while holdToken swaps the token under the same identity.
 */
import { getOrigin, isSafeAddress } from '@/base/addresses';
import { localeToLanguage } from '@/base/translations/locales';
import {
  ConnectorError,
  errorResponseMock,
  sessionChanged,
} from '@/models/failures/connectorError';
import type { ConnectorConfig } from '@/models/records/config';
import type {
  AccessTokenData,
  Headers,
  RefreshTokenListener,
  SessionToken,
  TokenAnswer,
} from '@/models/records/session';
import type { TolvaConfig } from '@/models/records/tolvaConfig';
import {
  NO_NETWORK_REQUEST_DELAY,
  REFRESH_MARGIN,
  requestTimes,
  TOKEN_REQUEST_DELAY,
} from '../request/constants';
import { parseToken } from '../utils/parseToken';
import { makeAdSkippingUrlBuilder, makeTolvaUrlBuilder, makeUrlBuilder } from '../utils/query';
import { UNINDENTIFIED_CLIENT_ID } from './constants';

export const EMPTY_TOKEN: Readonly<SessionToken> = {
  accessToken: '',
  refreshToken: '',
  expiresIn: 0,
  type: '',
};

/** State of the session: token, language, addresses and the headers made of them. */
export class SessionData {
  buildTolvaUrl = makeTolvaUrlBuilder('');
  buildAdSkippingUrl = makeAdSkippingUrlBuilder('');
  buildCorvaneUrl = makeUrlBuilder('');

  readonly config: ConnectorConfig;
  readonly onError: (error: ConnectorError) => void;
  refreshTokenListeners: RefreshTokenListener[] = [];
  token: SessionToken = { ...EMPTY_TOKEN };
  clientId = UNINDENTIFIED_CLIENT_ID;
  deviceId = 0;
  accessTokenData: AccessTokenData | undefined;
  locale = 'en';
  userConfig: TolvaConfig | undefined;

  /** The access token that had run out by this device's clock when it came. */
  private tokenOfOtherClock: string | undefined;
  private startedChanges = 0;
  private lastChange = 0;

  constructor(config: ConnectorConfig, onError: (error: ConnectorError) => void) {
    // A shallow copy is enough for the caller's object to stay as it was, since the address
    // setters replace whole sections.
    this.config = { ...config };
    this.onError = onError;

    // These times live in one imported object, so the session constructed last sets them for all.
    // A maxTimeOut of 0 keeps the present time-out, while 0 is accepted for both delays.
    requestTimes.timeout = config.extras?.maxTimeOut || requestTimes.timeout;
    requestTimes.retryDelay = config.extras?.retryDelay ?? NO_NETWORK_REQUEST_DELAY;
    requestTimes.tokenRetryDelay = config.extras?.tokenRetryDelay ?? TOKEN_REQUEST_DELAY;

    const { tolva, adSkipping, corvane } = config;
    if (tolva) this.buildTolvaUrl = makeTolvaUrlBuilder(tolva.baseUrl);
    if (adSkipping) this.buildAdSkippingUrl = makeAdSkippingUrlBuilder(adSkipping.baseUrl);
    if (corvane) this.buildCorvaneUrl = makeUrlBuilder(corvane.baseUrl);
    const missing = Object.entries({ tolva, adSkipping, corvane }).flatMap(([name, section]) =>
      section ? [] : [name],
    );
    // A missing section is reported but does not stop construction; its builder keeps the empty
    // origin. The callback runs before the caller holds the session.
    if (missing.length) {
      onError(
        new ConnectorError({
          ...errorResponseMock,
          errorCode: 'API_URL_CONFIG_FAILED',
          errorMessage: `No address configured for: ${missing.join(', ')}`,
          localizedMessage: '',
        }),
      );
    }
  }

  /**
   * Moves only when saveTokens succeeds, so a request can compare the number it started with to
   * learn whether its session has ended.
   */
  get identity(): number {
    return this.lastChange;
  }

  getHeaders(): Headers {
    const headers: Headers = {};
    if (this.token.accessToken) headers.Authorization = `Bearer ${this.token.accessToken}`;
    headers['X-ClientId'] = String(this.clientId);
    return headers;
  }

  getPostHeaders(): Headers {
    return { ...this.getHeaders(), 'Content-Type': 'application/json' };
  }

  getCorvaneHeaders(): Headers {
    const locale = this.modifyLocale(this.locale);
    return {
      'X-Service-ID': this.config.corvane?.serviceId ?? '',
      'X-Application-ID': this.config.corvane?.applicationId ?? '',
      'X-Accept-Language': locale,
      'Accept-Language': locale,
    };
  }

  /**
   * Compares origins, so the path does not matter. The log address comes from the loaded user
   * configuration and must pass isSafeAddress as well.
   */
  maySendToken(url: string): boolean {
    const origin = getOrigin(url);
    if (!origin) return false;
    if (origin === getOrigin(this.config.tolva?.baseUrl ?? '')) return true;
    const logs = this.userConfig?.behavioralLogsModuleUrl ?? '';
    return origin === getOrigin(logs) && isSafeAddress(logs);
  }

  /**
   * "cz" is the country's code; the language code for Czech is "cs".
   */
  modifyLocale(locale: string): string {
    return locale === 'cz' ? 'cs' : locale;
  }

  getLanguageString(): string {
    return localeToLanguage(this.locale);
  }

  /** Tells whether that is another address than before. */
  setTolvaOrigin(origin: string): boolean {
    // Compared as text, so a trailing slash alone makes it another address, and SessionFetch then
    // drops the token.
    if (origin === this.config.tolva?.baseUrl) return false;
    this.config.tolva = { baseUrl: origin };
    this.buildTolvaUrl = makeTolvaUrlBuilder(origin);
    return true;
  }

  setAdsOrigin(origin: string | undefined): void {
    if (!origin || !isSafeAddress(origin)) return;
    this.config.adSkipping = { baseUrl: origin };
    this.buildAdSkippingUrl = makeAdSkippingUrlBuilder(origin);
  }

  addRefreshTokenListener(listener: RefreshTokenListener): void {
    if (!this.refreshTokenListeners.includes(listener)) this.refreshTokenListeners.push(listener);
  }

  removeRefreshTokenListener(listener: RefreshTokenListener): void {
    this.refreshTokenListeners = this.refreshTokenListeners.filter((other) => other !== listener);
  }

  /**
   * Draw the number before sending the request. If changes 1 and 2 are started and 2 is saved
   * first, the late answer of 1 is refused by saveTokens.
   */
  startIdentityChange(): number {
    this.startedChanges += 1;
    return this.startedChanges;
  }

  /**
   * Without a number the change counts as the newest and passes.
   */
  saveTokens(answer: TokenAnswer, change: number = this.startIdentityChange()): void {
    if (change < this.lastChange) throw sessionChanged();
    this.lastChange = change;
    this.holdToken(answer.token);
  }

  /**
   * With a device clock that runs ahead every new token looks old. Renewing it would bring the next
   * one of that kind, so such a token serves until the middleware refuses it.
   */
  needsNewToken(): boolean {
    return this.isRunningOut() && this.token.accessToken !== this.tokenOfOtherClock;
  }

  setAccessTokenData(accessToken: string): void {
    const data = parseToken(accessToken);
    // An unreadable token leaves the earlier claims and device id in place.
    if (!data) return;
    this.accessTokenData = data;
    this.deviceId = data.deviceId ?? 0;
  }

  /**
   * A token without userInfo belongs to no user. This does not tell whether the token has run out.
   */
  isLoggedIn(): boolean {
    return this.token.expiresIn !== 0 && this.token.userInfo !== undefined;
  }

  protected holdToken(token: SessionToken): void {
    this.token = { ...token };
    // The token must be assigned first, because isRunningOut reads it. An empty token is not
    // noted, so needsNewToken still asks for a real one.
    this.tokenOfOtherClock =
      token.accessToken && this.isRunningOut() ? token.accessToken : undefined;
  }

  private isRunningOut(): boolean {
    // Here expiresIn is a moment in ms since 1970, not a duration, and the margin makes the token
    // count as old before that moment.
    return this.token.expiresIn - REFRESH_MARGIN <= Date.now();
  }
}
