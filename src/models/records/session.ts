import type { ConnectorError } from '../failures/connectorError';
import type { ConnectorConfig } from './config';
import type { TolvaConfig } from './tolvaConfig';

export interface UserInfo {
  id: number;
  login: string;
  email?: string;
  nickname?: string;
  accountId?: string;
  /** "SK", "CZ" or "EN". */
  lang: string;
  platforms: string[];
  enforceChangePassword: boolean;
  showNativeConsentsScreen: boolean;
}

export interface SessionToken {
  accessToken: string;
  refreshToken: string;
  /** The moment of expiry in ms since 1970, not a duration; 0 when no token is held. */
  expiresIn: number;
  type: string;
  /** Only for a signed-in user. */
  userInfo?: UserInfo;
}

/** Claims of the access token, kept whole. */
export interface AccessTokenData {
  clientId?: number;
  deviceId?: number;
  /** Hash of the packages: another value means that the subscription changed. */
  phv?: string;
  /** "MOBILE" marks a freemium user. */
  benefit?: string;
  packages?: number[];
  [claim: string]: unknown;
}

export interface RefreshTokenListenerData {
  token: SessionToken;
  tokenData: AccessTokenData | undefined;
  packagesChanged: boolean;
}

export type RefreshTokenListener = (data: RefreshTokenListenerData) => unknown;

export interface TokenAnswer {
  success?: boolean | string;
  status?: number;
  token: SessionToken;
  /** Answer header of the sign-in. */
  consentId?: string;
}

export interface RefreshBody {
  refreshToken: string;
  deviceName?: string;
  deviceType?: string;
  osVersion?: string;
  appVersion?: string;
}

export type QueryValue =
  string | number | boolean | null | undefined | readonly (string | number)[];
export type Query = Readonly<Record<string, QueryValue>>;
/** Query values are encoded here; path parts made from ids go through `encodeURIComponent` first. */
export type UrlBuilder = (path: string, query?: Query) => string;
/** With a language code the key `lang` comes last. */
export type TolvaUrlBuilder = (path: string, query?: Query, language?: string) => string;

export type Headers = Record<string, string>;

export interface DeviceEntry {
  id: number;
  name: string;
  category?: string;
}

export interface MyDevices {
  thisDevice: { registered: boolean; name: string; category?: string };
  smallScreenDevices: Record<string, DeviceEntry>;
  stbAndBigScreenDevices: Record<string, DeviceEntry>;
  remainingSmallScreenDevicesCount: number;
}

/** What every fetcher is built with, and what the request functions need. */
export interface ConnectorSession {
  readonly config: ConnectorConfig;
  readonly buildTolvaUrl: TolvaUrlBuilder;
  readonly buildAdSkippingUrl: UrlBuilder;
  readonly buildCorvaneUrl: UrlBuilder;

  /** The `deviceId` claim of the access token. */
  deviceId: number;
  accessTokenData: AccessTokenData | undefined;
  token: SessionToken;
  clientId: number;
  /** Lower case: "sk", "cs" or "en". */
  locale: string;
  userConfig: TolvaConfig | undefined;

  /** Grows with every sign-in, sign-out and new device session. Part of the key of shared requests. */
  readonly identity: number;

  getHeaders(): Headers;
  getPostHeaders(): Headers;
  getCorvaneHeaders(): Headers;
  /** "SK", "CZ" or "EN": the language code that `buildTolvaUrl` takes. */
  getLanguageString(): string;
  /** An empty or unsafe address leaves the base as it is. */
  setAdsOrigin(origin: string | undefined): void;
  /** True for the middleware and the log address: only they receive the token and the client id. */
  maySendToken(url: string): boolean;
  isLoggedIn(): boolean;
  /** Whether a request has to renew the token first. */
  needsNewToken(): boolean;

  /** To call before a sign-in or sign-out is sent; its result goes to `saveTokens`. */
  startIdentityChange(): number;
  /**
   * Holds the token of a sign-in or sign-out answer. Throws "SESSION_CHANGED" and changes nothing when a
   * later sign-in or sign-out was answered first.
   */
  saveTokens(answer: TokenAnswer, change?: number): void;
  /** Decodes the access token into `accessTokenData` and `deviceId`. */
  setAccessTokenData(accessToken: string): void;
  invalidateAccessToken(): void;
  refreshToken(refresh?: string | RefreshBody): Promise<TokenAnswer | undefined>;

  /** Tells the app, at most once in 5 s. */
  raiseError(error: ConnectorError): void;
  /** Tells the app at once and gives the error back. */
  processError(error: ConnectorError): ConnectorError;
}
