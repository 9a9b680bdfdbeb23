import { type ReactNode, useState, useSyncExternalStore } from 'react';
import { primetime } from '@/platform/primetime';
import { AdobePrimetimeContext } from './adobePrimetimeContext';
import { adobePrimetimeLocalConfig } from './localConfig';
import type { PrimetimeSdk } from './primetimeFlow';
import { createPrimetimeSession } from './primetimeSession';

const ADOBE: PrimetimeSdk = { ...adobePrimetimeLocalConfig, ...primetime };

interface AdobePrimetimeProviderProps {
  /** Stands in for Adobe's side, with a configuration of its own; read once. */
  sdk?: PrimetimeSdk;
  children?: ReactNode;
}

/** Knows the viewer's sign-in with a pay-TV provider. Nothing begins before the SDK is initialised. */
export function AdobePrimetimeProvider({ sdk = ADOBE, children }: AdobePrimetimeProviderProps) {
  const [{ actions, subscribe, getState }] = useState(() => createPrimetimeSession(sdk));
  const state = useSyncExternalStore(subscribe, getState);
  const value = { ...state, ...actions, displayWebView: Boolean(state.mvpdSignInPath) };
  return <AdobePrimetimeContext value={value}>{children}</AdobePrimetimeContext>;
}
