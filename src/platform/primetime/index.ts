import { NativeModules, requireNativeComponent, UIManager } from 'react-native';
import { MissingWebView } from './MissingWebView';
import type { PrimetimeModule, PrimetimePlatform, WebViewComponent } from './types';

const WEB_VIEW = 'IOSNativeWebView';

export const primetime: PrimetimePlatform = {
  module: (NativeModules.AdobePrimetime as PrimetimeModule | null | undefined) ?? undefined,
};

/** Shows a provider's page for signing in. */
export const IOSNativeWebView: WebViewComponent = UIManager.hasViewManagerConfig(WEB_VIEW)
  ? requireNativeComponent(WEB_VIEW)
  : MissingWebView;
