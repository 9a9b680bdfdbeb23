import type { ComponentType } from 'react';

/** `authenticated` is 1 for a viewer who is signed in; otherwise `code` tells why not. */
export type StatusCallback = (authenticated: number, code: string) => void;
/** Asks for a page of the provider to be shown. */
type NavigateCallback = (address: string) => void;
export type RefusalCallback = (resource: string, code: string, details?: string) => void;

/** The native module that phones have around Adobe's software development kit. */
export interface PrimetimeModule {
  initialiseSDK(softwareStatement: string, redirectUrl: string, isEnabled: boolean): void;
  setRequestor(
    requestorId: string,
    addresses: readonly string[],
    done: (initialised: number) => void,
  ): void;
  checkAuthentication(status: StatusCallback): void;
  /** Delivers the providers as JSON. */
  getAuthentication(isForced: boolean, list: (text: string) => void): void;
  setSelectedProvider(mvpd: unknown, navigate: NavigateCallback, status: StatusCallback): void;
  /** iOS only. */
  handleExternalURL(address: string, status: StatusCallback): void;
  logOut(navigate: NavigateCallback, status: StatusCallback): void;
  checkAuthorization(
    resource: string,
    failed: RefusalCallback,
    granted: (token: string, resource: string) => void,
  ): void;
}

/** What Adobe's script offers to a web page. Its answers come through `EnablerCallbacks`. */
export interface AccessEnabler {
  setRequestor(requestorId: string, addresses: readonly string[]): void;
  checkAuthentication(): void;
  getAuthentication(redirectUrl: string): void;
  getSelectedProvider(): void;
  setSelectedProvider(mvpd: unknown): void;
  logout(): void;
  checkAuthorization(resource: string): void;
}

/** The script calls these by name, as functions of the whole page. */
export interface EnablerCallbacks {
  entitlementLoaded(): void;
  /** The configuration is XML and names the providers. */
  setConfig(configuration: string): void;
  setAuthenticationStatus: StatusCallback;
  createIFrame(width: number, height: number): void;
  sendTrackingData(type: string, data: unknown): void;
  selectedProvider(): void;
  displayProviderDialog(): void;
  setToken(resource: string, token: string): void;
  tokenRequestFailed: RefusalCallback;
}

/** The web page in which Adobe's script runs. */
interface EnablerPage {
  getEnabler(): AccessEnabler | undefined;
  setCallbacks(callbacks: EnablerCallbacks): void;
  /** Creates the enabler, and loads its script before that where the page lacks it. */
  load(address: string, softwareStatement: string): void;
  /** False when the browser refuses the window. */
  openFrame(width: number, height: number): boolean;
}

export interface PrimetimePlatform {
  /** Phones, where the app is built with it. */
  module?: PrimetimeModule;
  /** Browsers. */
  page?: EnablerPage;
}

export type WebViewComponent = ComponentType<Record<string, unknown>>;
