import { createContext, use } from 'react';
import {
  AUTHORIZATION_STATUS,
  deafultAuthState,
  type PrimetimeAuthState,
} from '../../constants/primetime';
import type { Asset } from '../../guards/asset';

/** A pay-TV provider. */
export interface Mvpd {
  id: string;
  title: string;
  logoUrl: string;
}

export interface AuthorizationResult {
  status: (typeof AUTHORIZATION_STATUS)[keyof typeof AUTHORIZATION_STATUS];
  /** The token for the asset, or why there is none. */
  code: string;
}

export interface PrimetimeConfiguration {
  requestorId: string;
  tierOneMvpds: readonly Partial<Mvpd>[];
}

export interface AdobePrimetimeValue {
  authState: PrimetimeAuthState;
  mvpds: { tierOneMvpds: readonly Mvpd[]; allMvpds: readonly Mvpd[] };
  /** The provider's page for signing in, while it is to be shown. */
  mvpdSignInPath?: string;
  displayWebView: boolean;
  setMvpdSignInPath: (path?: string) => void;
  initialiseAdobePrimetimeSDK: (configuration: PrimetimeConfiguration) => void;
  selectProvider: (mvpd: Mvpd) => void;
  /** For iOS, when the provider's page in the web view has led back to the application. */
  onSuccessfulAuthentication: () => void;
  signOut: () => void;
  checkAuthorization: (asset: Asset) => Promise<AuthorizationResult>;
}

export const AdobePrimetimeContext = createContext<AdobePrimetimeValue>({
  authState: deafultAuthState,
  mvpds: { tierOneMvpds: [], allMvpds: [] },
  displayWebView: false,
  setMvpdSignInPath: () => {},
  initialiseAdobePrimetimeSDK: () => {},
  selectProvider: () => {},
  onSuccessfulAuthentication: () => {},
  signOut: () => {},
  checkAuthorization: async () => ({ status: AUTHORIZATION_STATUS.FAILURE, code: '' }),
});

export const useAdobePrimetime = () => use(AdobePrimetimeContext);
