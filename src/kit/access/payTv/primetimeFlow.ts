import type { PrimetimePlatform } from '@/platform/primetime/types';
import { AUTHORIZATION_STATUS, type PrimetimeAuthState } from '../../constants/primetime';
import type { AuthorizationResult, Mvpd, PrimetimeConfiguration } from './adobePrimetimeContext';
import type { adobePrimetimeLocalConfig } from './localConfig';

/** Adobe's side, and what the application is known by there. */
export type PrimetimeSdk = PrimetimePlatform & typeof adobePrimetimeLocalConfig;

/** Where a flow hands in what Adobe's side answers, in any order. */
export interface FlowResults {
  changeAuthState: (change: Partial<PrimetimeAuthState>) => void;
  setStatus: (authenticated: number, code: string) => void;
  /** Takes the list as it comes. */
  setMvpds: (list: string) => void;
  setMvpdSignInPath: (path?: string) => void;
}

/** The steps of a sign-in: phones take them through a native module, browsers through a script. */
export interface PrimetimeFlow {
  initialise: (configuration: PrimetimeConfiguration) => void;
  checkForAuthentication: () => void;
  /** Phones only: browsers get the providers with the configuration. */
  getMvpds?: () => void;
  /** Browsers only. */
  getAuthentication?: () => void;
  setProvider: (mvpd: Mvpd) => void;
  /** Phones only. */
  onAuthenticationSuccess?: () => void;
  signOut: () => void;
  checkAuthorizationForResource: (resource: string) => Promise<AuthorizationResult>;
}

export const refuse = (code = '', details?: string): AuthorizationResult => ({
  status: AUTHORIZATION_STATUS.FAILURE,
  code: details ? `${code}: ${details}` : code,
});

export const grant = (token: string): AuthorizationResult => ({
  status: AUTHORIZATION_STATUS.SUCCESS,
  code: token,
});
